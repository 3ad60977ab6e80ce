using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Paper;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.ABCSong;

static class Icon
{
    [BuiltIn("Game Icons/ABC Song.png")]
    public static GameIcon AbcSong { get; } = new("ABC Song", Colour.Plum, "#B9A4D2", DrawSinger);

    static void DrawSinger(SKCanvas c)
    {
        c.Ink(D("M-170 -128 Q0 -84 170 -128"), Colour.Cream, 5);
        DrawFlag(c, "A", -88, -112, 8, Colour.Marigold);
        DrawFlag(c, "B", 0, -106, 0, Colour.Teal);
        DrawFlag(c, "C", 88, -112, -8, Colour.Rose);
        Bots.Front.Draw(c, 0, 152, 1, Faces.Mood("open", "o").Turn("armL", 60).Turn("armR", 60));
    }

    static void DrawFlag(SKCanvas c, string letter, float x, float y, float tilt, string colour)
    {
        using var _ = c.At(x, y, rot: tilt);
        c.Cut(Poly(6, -39, 0, 39, 0, 39, 76, 0, 88, -39, 76), colour, 4);
        c.Word(letter, 0, 60, 66, Colour.Cream);
    }
}
