namespace Corvanta.Look.Games.PuzzleBot;

/// <summary>Jigsaw pieces, pegs and the broken bot.</summary>
public static class PuzzleParts
{
    /// <summary>
    /// Piece i (row by row) of an r x q jigsaw, w x h each, at its own place when (0, 0) is the board's corner.
    /// </summary>
    public static SKPath Shape(int i, int rows, int cols, float w, float h)
    {
        int R = i / cols;
        int C = i % cols;
        float x = C * w;
        float y = R * h;
        using var p = new SKPathBuilder();
        p.MoveTo(x, y);
        void Edge(float ax, float ay, float bx, float by, int sign)
        {
            if (sign == 0)
            {
                p.LineTo(bx, by);
                return;
            }
            float dx = bx - ax;
            float dy = by - ay;
            float nx = dy * sign;
            float ny = -dx * sign;
            SKPoint P(float t, float n) => new(ax + dx * t + nx * n, ay + dy * t + ny * n);
            p.LineTo(P(.36f, 0));
            p.CubicTo(P(.46f, .01f), P(.34f, .1f), P(.34f, .15f));
            p.CubicTo(P(.34f, .28f), P(.66f, .28f), P(.66f, .15f));
            p.CubicTo(P(.66f, .1f), P(.54f, .01f), P(.64f, 0));
            p.LineTo(bx, by);
        }
        int H(int r, int q) => (r * 7 + q * 3) % 2 == 0 ? 1 : -1;
        int V(int r, int q) => (r * 5 + q * 11 + 1) % 2 == 0 ? 1 : -1;
        Edge(x, y, x + w, y, R == 0 ? 0 : -H(R - 1, C));
        Edge(x + w, y, x + w, y + h, C == cols - 1 ? 0 : V(R, C));
        Edge(x + w, y + h, x, y + h, R == rows - 1 ? 0 : H(R, C));
        Edge(x, y + h, x, y, C == 0 ? 0 : -V(R, C - 1));
        p.Close();
        return p.Detach();
    }

    /// <summary>Plan of a bot on blueprint paper: white lines only. 320 × 170.</summary>
    public static void Plan(SKCanvas c, float x, float y, float s, string ink = Colour.Cream, float a = .6f)
    {
        using var _ = c.At(x, y, s);
        void L(SKPath p, float w = 5) => c.Ink(p, ink, w, a);
        L(Oval(0, -88, 80, 68));
        L(Oval(0, -88, 56));
        L(Oval(0, -88, 46), 3);
        L(Box(-27, -168, 54, 18, 7));
        L(D("M2 -170 C-3 -188 2 -204 16 -212 C34 -221 48 -202 36 -192 C27 -185 16 -195 24 -202"));
        foreach (int k in new[] { -1, 1 })
        {
            L(D($"M{k * 30 - 25} 0 Q{k * 30 - 27} -25 {k * 30} -27 Q{k * 30 + 28} -25 {k * 30 + 27} 0Z"));
            L(Line(k * 78, -92, k * 116, -66));
            L(Oval(k * 128, -58, 15));
            L(Oval(k * 20, -94, 11), 4);
            L(Line(k * 160, -168, k * 160, 0), 2.5f);
            L(Line(k * 150, -168, k * 170, -168), 2.5f);
            L(Line(k * 150, 0, k * 170, 0), 2.5f);
        }
        L(D("M-10 -72 Q0 -62 10 -72"), 4);
        L(Line(-80, 26, 80, 26), 2.5f);
    }
}
