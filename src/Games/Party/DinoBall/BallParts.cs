/*
 * Draws the hoop with its board and the ball as layers of cut paper, where later shapes cover
 * earlier ones. Hoop shows a picture if it has one and otherwise the text, fitted to the board.
 * Both methods place themselves by their arguments and keep nothing between calls.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>Word hoops, balls and their players.</summary>
static class BallParts
{
    /// <summary>
    /// Hoop with a board that shows and says the item; (x, y) = middle of the ring. glow = right now hit. 500 ×
    /// 540.
    /// </summary>
    public static void Hoop(
        SKCanvas c,
        float x,
        float y,
        float s,
        string text,
        string? pic = null,
        string board = Colour.Teal,
        bool glow = false
    )
    {
        using var _ = c.At(x, y, s);
        // The star must come first, so that just its rays show around the board.
        if (glow)
            c.Cut(Star(0, -190, 330, 20, .82f, -84, 8), Colour.Marigold, 6);
        c.Cut(Box(-250, -380, 500, 350, 40), board, 12, Stripes(Tone(board, .2f), 18, 60, 45, .35f));
        c.Cut(Box(-216, -346, 432, 282, 26), Colour.Cream, 4);
        if (pic != null)
            c.Sticker(pic, 0, -206, 230, 0, 5);
        else
        {
            using var f = Font(150);
            // The text is measured at size 150 and scaled to a width of 360, with 220 as the
            // limit. A width of 300 gives 180; a width of 200 would give 270 and is held at 220.
            float z = MathF.Min(220, 150 * 360 / f.MeasureText(text));
            c.Word(text, 0, -206 + z * .33f, z, Colour.Coral);
        }
        foreach (int i in new[] { -1, 1 })
        foreach (int j in new[] { -1, 1 })
            c.Brad(i * 232, -205 + j * 156, 7);
        c.Cut(Box(-40, -50, 80, 56, 10), Tone(board, -.3f), 5);
        c.Cut(Oval(0, 10, 134, 32), Tone(Colour.Coral, -.3f), 6);
        c.Cut(Oval(0, 8, 108, 19), "#5B3340", 1);
        // Each pair of strings starts at one point and ends 12 to either side, so neighbours cross
        // as a net. The feet stand 22 apart instead of 36, which narrows it.
        for (int i = -3; i <= 3; i++)
        {
            c.Cut(Strip(D($"M{i * 36} 26 Q{i * 34 + 12} 86 {i * 22 + 12} 150"), 8), Colour.Cream, 2);
            c.Cut(Strip(D($"M{i * 36} 26 Q{i * 34 - 12} 86 {i * 22 - 12} 150"), 8), Tone(Colour.Cream, -.08f), 2);
        }
        // The box keeps the part of the ring below y 8, and Minus takes out the opening: this is
        // the front edge, drawn over the strings.
        c.Cut(Minus(And(Oval(0, 10, 136, 34), Box(-200, 8, 400, 60, 0)), Oval(0, 4, 112, 22)), Colour.Coral, 5);
    }

    /// <summary>A ball with a word or number.</summary>
    public static void Ball(
        SKCanvas c,
        float x,
        float y,
        float r,
        string text,
        string col,
        float rot = 0,
        bool hi = false,
        float lift = 10
    )
    {
        using (c.At(x, y, rot: rot))
            c.Cut(
                Oval(0, 0, r),
                col,
                lift,
                (k, b) =>
                {
                    string d = Tone(col, -.35f);
                    k.Ink(Line(-r, 0, r, 0), d, r * .06f, .7f);
                    k.Ink(Line(0, -r, 0, r), d, r * .06f, .7f);
                    k.Ink(Oval(-r * 1.12f, 0, r * .8f), d, r * .06f, .7f);
                    k.Ink(Oval(r * 1.12f, 0, r * .8f), d, r * .06f, .7f);
                }
            );
        // Drawn after the turned block has ended, so the word stays upright whatever rot is. An
        // empty text gets no tag.
        if (text != "")
            GameParts.WordTag(c, text, x, y, r * .68f, hi, 3);
    }
}
