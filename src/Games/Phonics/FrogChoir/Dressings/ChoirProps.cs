using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>What is drawn alike for all dressings.</summary>
static class ChoirProps
{
    public static readonly Sheet Sheet = new("choir-props");

    public static readonly Sprite Note = Sheet.Add("note", c => DrawNote(c, Colour.Cream));
    public static readonly Sprite Bubble = Sheet.Add("bubble", c => DrawBubble(c, isHeard: false), lift: 7);
    public static readonly Sprite HeardBubble = Sheet.Add("heard bubble", c => DrawBubble(c, isHeard: true), lift: 7);
    public static readonly Sprite Baton = Sheet.Add(
        "baton",
        c => c.Cut(Join(Strip(D("M0 0 L-20 84"), 7), Oval(0, 0, 9)), Colour.Kraft),
        lift: 3
    );
    public static readonly Sprite Beam = Sheet.Add("beam", DrawBeam, area: new SKRect(-200, -600, 200, 240));

    /// <summary>The hollow that a singer leaves in the paper.</summary>
    public static Sprite AddSilhouette(this Sheet sheet, string colour, bool glows, Action<SKCanvas> block) =>
        sheet.Add(
            $"silhouette {colour} {glows}",
            c => GameParts.Ghost(c, 0, 0, 440, 620, colour, block, glows ? 10 : 0, "#FFE9B0"),
            area: new SKRect(-220, -500, 220, 110)
        );

    /// <summary>A note on a thread of this length.</summary>
    public static Sprite AddNote(this Sheet sheet, string colour, int kind, float thread) =>
        sheet.Add(
            $"note {colour} {kind} {thread}",
            c => GameParts.Note(c, -16, thread, 1.15f, colour, kind, top: 0),
            lift: 6
        );

    /// <summary>Rings of foam around what floats.</summary>
    public static void Foam(SKCanvas c, float y, float width)
    {
        c.Cut(Oval(0, y, width / 2 + 30, 24), Tone(Colour.Egg, -.1f), 2);
        c.Cut(Oval(-4, y - 2, width / 2 + 12, 16), Colour.Cream, 2);
    }

    static void DrawNote(SKCanvas c, string colour) =>
        c.Cut(
            Join(Oval(-14, 26, 20, 15), Strip(D("M2 24 V-34"), 9), D("M-2 -39 Q32 -28 28 8 Q20 -12 -2 -13Z")),
            colour,
            2
        );

    static void DrawBubble(SKCanvas c, bool isHeard)
    {
        c.Cut(Oval(0, 0, 128), isHeard ? Colour.Marigold : Tone(Colour.Egg, .45f), 7);
        c.Cut(Oval(6, 8, 108), Colour.Egg, 2, Dots(Colour.Cream, 4, 34, .4f));
        c.Cut(Strip(D("M-88 -26 Q-76 -74 -30 -90"), 15), Colour.Cream, 2);
        if (isHeard)
            using (c.At(0, 4, 1.7f))
                DrawNote(c, Colour.Coral);
        else
            c.Word("?", 4, 54, 150, Colour.Coral);
        c.Cut(Oval(118, 92, 30), Tone(Colour.Egg, .3f), 4);
        c.Cut(Oval(-122, 96, 19), Tone(Colour.Egg, .45f), 4);
    }

    static void DrawBeam(SKCanvas c)
    {
        c.Fill(D("M-44 -600 H44 L186 186 Q0 250 -186 186Z"), "#FFE9B0", .3f);
        c.Fill(D("M-26 -600 H26 L140 180 Q0 226 -140 180Z"), Colour.Cream, .2f);
    }
}
