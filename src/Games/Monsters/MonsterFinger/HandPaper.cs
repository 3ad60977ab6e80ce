using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>What a kind of hand is cut from. All is drawn around its wrist, with the fingers up.</summary>
sealed class HandPaper
{
    /// <summary>From the knuckle to the plate at its tip.</summary>
    public required float Reach { get; init; }

    /// <summary>Between two fingers, at the knuckles.</summary>
    public required float Gap { get; init; }

    public required Sprite Palm { get; init; }

    /// <summary>None where fingers are counted, or there would be one too many.</summary>
    public Sprite? Thumb { get; init; }

    /// <summary>On the palm, until all fingers are awake.</summary>
    public required Sprite Asleep { get; init; }

    /// <summary>In its place from then on.</summary>
    public Sprite? Awake { get; init; }

    public required Sprite Finger { get; init; }
    public required Sprite Knuckle { get; init; }

    /// <summary>Two of them hide how many fingers there are. None where these are only asleep.</summary>
    public Sprite? Leaf { get; init; }

    /// <summary>For sounds that are written with several letters.</summary>
    public required Sprite Plate { get; init; }

    /// <summary>Of soft fur.</summary>
    public static HandPaper Furry(Sheet sheet, string name, string fur)
    {
        var dark = Tone(fur, -.2f);
        return new()
        {
            Reach = 178,
            Gap = 62,
            Palm = sheet.Add($"{name} palm", c => DrawPalm(c), lift: 9),
            Thumb = sheet.Add($"{name} thumb", c => c.Cut(Strip(Line(0, 20, 0, -84), 82), dark, 5), lift: 5),
            Asleep = sheet.Add($"{name} folded thumb", c => DrawFoldedThumb(c, dark), lift: 6),
            Finger = sheet.Add($"{name} finger", c => DrawFinger(c), lift: 7),
            Knuckle = sheet.Add($"{name} knuckle", c => DrawKnuckle(c, fur), lift: 6),
            Plate = sheet.Add($"{name} plate", c => c.Cut(Scallop(0, 0, 62, 16, .03f), Colour.Cream, 4), lift: 4),
        };

        void DrawPalm(SKCanvas c)
        {
            c.Cut(Shaggy.Fur(0, -84, 132, 112, 18, .07f), fur, 9, Leaves(dark, 40, .35f));
            c.Cut(Oval(0, -42, 62, 42), Tone(fur, .34f), 3, Dots(fur, 4, 22, .5f));
        }

        void DrawFinger(SKCanvas c)
        {
            c.Cut(Strip(Line(0, 50, 0, -178), 92), fur, 7, Leaves(dark, 36, .35f));
            c.Cut(D("M-30 -206 Q0 -270 30 -206 Q0 -190 -30 -206Z"), Colour.Marigold, 4);
        }
    }

    /// <summary>Of spotted stalks with a ball at each tip.</summary>
    public static HandPaper Stalky(Sheet sheet, string name, string skin)
    {
        var (dark, pale) = (Tone(skin, -.2f), Tone(skin, .34f));
        return new()
        {
            Reach = 220,
            Gap = 50,
            Palm = sheet.Add($"{name} palm", c => DrawPalm(c), lift: 9),
            Asleep = sheet.Add($"{name} asleep", c => DrawFace(c, "shut", "sleep"), lift: 0),
            Awake = sheet.Add($"{name} awake", c => DrawFace(c, "happy", "smile"), lift: 0),
            Finger = sheet.Add($"{name} finger", c => DrawFinger(c), lift: 7),
            Knuckle = sheet.Add($"{name} bud", c => DrawBud(c), lift: 6),
            Plate = sheet.Add($"{name} plate", c => c.Cut(Scallop(0, 0, 52, 16, .03f), Colour.Cream, 4), lift: 4),
            Leaf = sheet.Add($"{name} leaf", DrawLeaf, lift: 7),
        };

        void DrawPalm(SKCanvas c)
        {
            c.Cut(Strip(Line(0, 120, 0, -20), 74), dark, 6, Stripes(Tone(skin, .1f), 12, 34, 90, .5f));
            c.Cut(
                Blob(0, -170, 84, -150, 104, -80, 66, -6, 0, 10, -66, -6, -104, -80, -84, -150),
                skin,
                9,
                Dots(Tone(skin, .25f), 4, 28, .5f)
            );
            c.Cut(Oval(0, -54, 62, 40), pale, 3, Dots(skin, 4, 22, .5f));
        }

        void DrawFinger(SKCanvas c)
        {
            c.Cut(Strip(Line(0, 50, 0, -220), 46), skin, 7);
            c.Cut(Oval(0, -220, 68), pale, 6, Dots(Tone(skin, .1f), 3, 20, .6f));
        }

        void DrawBud(SKCanvas c)
        {
            c.Cut(Strip(Line(0, 50, 0, -40), 42), skin, 6);
            c.Cut(Oval(0, -48, 34), pale, 5, Dots(Tone(skin, .1f), 3, 20, .6f));
        }
    }

    static void DrawLeaf(SKCanvas c)
    {
        var leaf = D("M0 14 Q-70 -46 -56 -120 Q-42 -170 4 -204 Q54 -164 58 -104 Q58 -40 0 14Z");
        c.Cut(leaf, Colour.Moss, 7, Stripes(Tone(Colour.Moss, .16f), 5, 26, 60, .5f));
        c.Cut(Strip(D("M0 0 Q-8 -90 4 -176"), 7), Tone(Colour.Moss, .34f), 2);
    }

    static void DrawFoldedThumb(SKCanvas c, string colour)
    {
        c.Cut(Strip(D("M96 -36 Q60 -40 14 -52"), 68), colour, 6);
        c.Cut(Oval(14, -52, 20, 18), Colour.Marigold, 2.5f);
    }

    static void DrawFace(SKCanvas c, string eyes, string mouth)
    {
        foreach (var x in new[] { -28, 28 })
            Faces.Eye(c, x, -64, 14, eyes);
        Faces.Lips(c, 0, -42, 13, mouth);
    }

    // A finger that is asleep: bent forward over the palm.
    static void DrawKnuckle(SKCanvas c, string fur)
    {
        c.Cut(Box(-37, -22, 74, 96, 35), Tone(fur, .18f), 6);
        c.Cut(Oval(0, 52, 23, 20), Colour.Marigold, 2.5f);
    }
}
