using Corvanta.Look.Games.LetterChoir;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The four kinds of singer, each in the colours of the four voices.</summary>
static class SingerPuppets
{
    public static Puppet Seal(Sheet sheet)
    {
        var cut = Cutter(
            Singers.Seal,
            [Tone(Colour.Plum, .22f), "#A9814F", Tone(Colour.Lapis, .4f), Tone(Colour.Lilac, -.1f)],
            [Colour.Coral, Colour.Teal, Colour.Rose, Colour.Marigold]
        );
        return Begin("Choir seal", sheet, SingerMotions.Seal)
            .Part("tail", "root", (66, -22), -2, cut("tail"), Voice.Looks, loose: 1, sway: 5)
            .Part("body", "root", (0, 0), 0, cut("body"), Voice.Looks)
            .Pair("arm", "body", (66, -100), 3, cut("finL"), Voice.Looks, rest: 26, late: .05f)
            .Part("head", "body", (0, -140), 4, cut("head"), Voice.Looks)
            .Part("scarf", "body", (0, -136), 5, cut("scarf"), Voice.Looks)
            .WithFace("head", (0, -68), Eyes(36, 14), mouthBelow: 41, Faces.Mouth(13));
    }

    public static Puppet Frog(Sheet sheet)
    {
        var cut = Cutter(Singers.Frog, [Colour.Leaf, Tone(Colour.Teal, .12f), Colour.Lilac, Colour.Marigold]);
        return Begin("Choir frog", sheet, SingerMotions.Frog)
            .Part("haunches", "root", (0, 0), -1, cut("legs"), Voice.Looks)
            .Part("body", "root", (0, 0), 0, cut("body"), Voice.Looks)
            .Part("cape", "body", (0, -110), -2, DrawCape, "none prince", soft: true)
            .Pair("arm", "body", (54, -92), 3, cut("armL"), Voice.Looks, rest: 30, late: .05f)
            .Part("throat", "body", (0, -122), 4, DrawThroat)
            .Part("head", "body", (0, -108), 4, cut("head"), Voice.Looks)
            .Part(
                "hat",
                "head",
                (0, -93),
                5,
                (c, _) => Singers.Frog.DrawPart(c, "crown", new Pose { Costume = Colour.Marigold }),
                "none prince",
                hop: true
            )
            .WithFace("head", (0, -92), DrawFrogEyes, mouthBelow: 48, Faces.Mouth(25));
    }

    public static Puppet Octopus(Sheet sheet)
    {
        var cut = Cutter(
            Singers.Octopus,
            [Colour.Lilac, Colour.Rose, Colour.Egg, Colour.Marigold],
            [Colour.Plum, Colour.Teal, Colour.Lapis, Colour.Coral]
        );
        return Begin("Choir octopus", sheet, SingerMotions.Octopus)
            .Part("back", "root", (0, -20), -2, cut("back"), Voice.Looks)
            .Part("body", "root", (0, 0), 0, cut("body"), Voice.Looks)
            .Pair("arm", "body", (74, -54), 3, cut("armL"), Voice.Looks, rest: 62, limit: (-60, 140), late: .08f)
            .Part("scarf", "body", (0, -150), 4, cut("hat"), Voice.Looks, soft: true)
            .WithFace("body", (0, -92), Eyes(35, 16), mouthBelow: 28, Faces.Mouth(16));
    }

    public static Puppet Robot(Sheet sheet)
    {
        string[] coats = [Colour.Teal, Colour.Moss, Colour.Marigold, Colour.Coral];
        return Begin("Choir robot", sheet, SingerMotions.Robot)
            .Part("soles", "root", (0, 0), -3, (c, look) => BlockRobot.Feet(c, Coat(look)), Voice.Looks)
            .Part("body", "root", (0, 0), 0, (c, look) => BlockRobot.Body(c, Faceless(Coat(look))), Voice.Looks)
            .Part(
                "curl",
                "body",
                (4, -306),
                -2,
                (c, look) => Faces.Curl(c, Tone(Coat(look), -.1f), 1.15f),
                Voice.Looks,
                loose: 1,
                sway: 4
            )
            .Pair(
                "arm",
                "body",
                (118, -170),
                -1,
                (c, look) => BlockRobot.Arm(c, Coat(look), -1),
                Voice.Looks,
                rest: 22,
                late: .05f
            )
            .WithFace("body", (0, -248), Eyes(30, 15), mouthBelow: 18, Faces.Mouth(13));

        string Coat(string look) => coats[Voice.IndexOf(look)];
    }

    static Puppet Begin(string name, Sheet sheet, string motions) =>
        new Puppet(name, sheet).Knowing(SingerMotions.Common + motions).Part("root");

    public static Puppet WithFace(
        this Puppet puppet,
        string on,
        (float, float) at,
        Action<SKCanvas, string> eyes,
        float mouthBelow,
        Action<SKCanvas, string> mouth
    ) =>
        puppet
            .Part("face", on, at, 6, limit: (-9, 9), soft: true)
            .Part("eyes", "face", (0, 0), 6, eyes, Faces.Eyes, lift: 0, soft: true)
            .Part("mouth", "face", (0, mouthBelow), 6, mouth, Faces.Mouths, lift: 0, soft: true);

    /// <summary>For the name of a figure's part, what draws it for each voice.</summary>
    static Func<string, Action<SKCanvas, string>> Cutter(Figure figure, string[] coats, string[]? scarves = null) =>
        part =>
            (c, look) =>
                figure.DrawPart(c, part, Faceless(coats[Voice.IndexOf(look)], scarves?[Voice.IndexOf(look)] ?? ""));

    static Pose Faceless(string coat, string scarf = "") =>
        new()
        {
            Shell = coat,
            Costume = scarf,
            Eyes = "none",
            Mouth = "none",
        };

    public static Action<SKCanvas, string> Eyes(float gap, float radius) =>
        (c, mood) =>
        {
            Faces.Eye(c, -gap, 0, radius, mood);
            Faces.Eye(c, gap, 0, radius, mood);
        };

    static void DrawFrogEyes(SKCanvas c, string mood)
    {
        if (mood is "open" or "wide")
            c.Cut(Join(Oval(-50, -2, 23, 24), Oval(50, -2, 23, 24)), Colour.Cream, 2, null, .3f);
        Eyes(50, 15)(c, mood);
    }

    // Behind the chin, until it swells.
    static void DrawThroat(SKCanvas c, string look) =>
        c.Cut(Oval(0, 0, 42, 27), Tone(Colour.Rose, .3f), 4, Dots(Colour.Rose, 3, 16, .7f));

    static void DrawCape(SKCanvas c, string look)
    {
        c.Cut(
            D("M-70 -10 H70 Q128 40 146 108 H-146 Q-128 40 -70 -10Z"),
            Colour.Coral,
            5,
            Dots(Colour.Marigold, 4, 30, .8f)
        );
        c.Cut(Strip(D("M-144 104 H144"), 22), Colour.Cream, 3, Dots(Colour.Ink, 3, 22, .7f));
    }
}
