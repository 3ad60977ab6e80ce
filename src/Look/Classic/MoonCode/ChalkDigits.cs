using Corvanta.Look.Games.LetterTracing;

namespace Corvanta.Look.Classic.MoonCode;

/// <summary>Digits to write, used by moon code and pyramid.</summary>
public static class ChalkDigits
{
    /// <summary>
    /// What the finger leaves: chalk along the strokes. at = finished strokes + part of the next.
    /// </summary>
    public static SKPoint Chalk(
        SKCanvas c,
        string t,
        float x,
        float y,
        float xh,
        float at,
        string col = Colour.Cream,
        float w = .2f,
        float a = 1
    )
    {
        var ls = LetterPen.Lay(t, x, y, xh);
        SKPoint tip = default;
        for (int i = 0; i < ls.Count; i++)
        {
            float k = Math.Clamp(at - i, 0, 1);
            if (k <= 0)
                break;
            using var m = new SKPathMeasure(ls[i]);
            using var q = new SKPath();
            m.GetSegment(0, m.Length * k, q, true);
            Ink(c, q, col, w * xh, a * .9f);
            Ink(c, Move(q, -w * xh * .1f, -w * xh * .12f), Colour.Cream, w * xh * .3f, a * .5f);
            m.GetPosition(m.Length * k, out tip);
        }
        return tip;
    }
}
