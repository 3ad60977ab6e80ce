using Corvanta.Look.Games.ShapeBox;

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
        var p = new SKPath();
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
        return p;
    }

    /// <summary>Draws any picture once, to be cut into pieces.</summary>
    public static SKImage Picture(float w, float h, Action<SKCanvas> draw)
    {
        using var s = SKSurface.Create(
            new SKImageInfo((int)(w * 1.4f), (int)(h * 1.4f), SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        s.Canvas.Scale(1.4f);
        draw(s.Canvas);
        return s.Snapshot();
    }

    /// <summary>One piece; (x, y) = its middle. wrong = red rim.</summary>
    public static void Piece(
        SKCanvas c,
        SKImage img,
        int i,
        int rows,
        int cols,
        float w,
        float h,
        float x,
        float y,
        float rot = 0,
        float lift = 8,
        float s = 1,
        bool wrong = false
    ) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                c.Translate(-(i % cols + .5f) * w, -(i / cols + .5f) * h);
                using var p = Shape(i, rows, cols, w, h);
                if (wrong)
                    Cut(c, Join(p, Strip(p, 18)), Colour.Coral, lift, null, .2f);
                Cut(
                    c,
                    p,
                    Colour.Cream,
                    lift,
                    (k, b) =>
                        k.DrawImage(
                            img,
                            new SKRect(0, 0, w * cols, h * rows),
                            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
                        ),
                    .25f,
                    .6f,
                    .7f
                );
            }
        );

    /// <summary>The board: frame, faded picture, and the pieces that are in place.</summary>
    public static void Board(
        SKCanvas c,
        SKImage img,
        int rows,
        int cols,
        float w,
        float h,
        float x,
        float y,
        int[] placed,
        string frame = Colour.Kraft,
        int glow = -1
    ) =>
        At(
            c,
            x,
            y,
            1,
            () =>
            {
                float W = w * cols;
                float H = h * rows;
                Cut(c, Box(-38, -38, W + 76, H + 76, 30), frame, 13, Wood(Colour.Bark, 16, .35f));
                foreach (int i in new[] { 0, 1 })
                foreach (int j in new[] { 0, 1 })
                    Brad(c, -19 + i * (W + 38), -19 + j * (H + 38), 8);
                Hole(
                    c,
                    Box(0, 0, W, H, 4),
                    "#E9D9C6",
                    9,
                    () =>
                        GameParts.Faded(
                            c,
                            () =>
                            {
                                c.DrawImage(
                                    img,
                                    new SKRect(0, 0, W, H),
                                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
                                );
                                Fill(c, Box(0, 0, W, H, 0), Colour.Cream, .45f);
                            },
                            "#CDBBC6",
                            .5f
                        )
                );
                for (int i = 0; i < rows * cols; i++)
                {
                    using var p = Shape(i, rows, cols, w, h);
                    Ink(c, p, Colour.Bark, 3, .4f);
                }
                if (glow >= 0)
                {
                    using var g = Shape(glow, rows, cols, w, h);
                    Cut(c, Minus(Join(g, Strip(g, 22)), g), Colour.Coral, 3, null, .2f);
                }
                foreach (int i in placed)
                {
                    using var p = Shape(i, rows, cols, w, h);
                    Cut(
                        c,
                        p,
                        Colour.Cream,
                        2,
                        (k, b) =>
                            k.DrawImage(
                                img,
                                new SKRect(0, 0, W, H),
                                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
                            ),
                        .25f,
                        .6f,
                        .7f
                    );
                    Ink(c, p, Colour.Bark, 2.2f, .4f);
                }
            }
        );

    /// <summary>Plan of a bot on blueprint paper: white lines only. 320 × 170.</summary>
    public static void Plan(SKCanvas c, float x, float y, float s, string ink = Colour.Cream, float a = .6f) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                void L(SKPath p, float w = 5) => Ink(c, p, ink, w, a);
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
        );

    /// <summary>The loose parts of a broken bot, laid out. Scale of a normal bot. 280 × 290.</summary>
    public static void Loose(SKCanvas c, float x, float y, float s, string col) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Bots.Front.Draw(
                    c,
                    0,
                    0,
                    1,
                    new Pose
                    {
                        Shell = col,
                        Eyes = "open",
                        Mouth = "shy",
                        Ly = .3f,
                        Lx = .4f,
                    }
                        .Turn("armR", 0, 0, 0)
                        .Turn("footR", 0, 0, 0)
                        .Turn("curl", 0, 0, 0)
                        .Turn("armL", 8),
                    false,
                    -12
                );
                At(
                    c,
                    150,
                    -26,
                    1,
                    74,
                    () =>
                    {
                        Cut(c, Strip(D("M0 0 Q4 18 0 34"), 15), Tone(col, -.22f), 3);
                        Cut(c, Oval(0, 42, 14, 15), Colour.Cream, 3);
                    }
                );
                At(c, -96, -196, 1, -50, () => Faces.Curl(c, Tone(col, -.12f), 1.05f));
                At(
                    c,
                    64,
                    22,
                    1,
                    24,
                    () => Cut(c, D("M-25 0 Q-27 -25 0 -27 Q28 -25 27 0 Q0 4 -25 0Z"), Tone(col, -.34f), 4)
                );
            }
        );

    /// <summary>A loose shape for the shape puzzle and its slot in the board.</summary>
    public static void Slot(SKCanvas c, float x, float y, float r, string kind, string board, bool now = false)
    {
        if (now)
            Cut(
                c,
                Join(ShapeBoxParts.GemShape(kind, x, y, r), Strip(ShapeBoxParts.GemShape(kind, x, y, r), 26)),
                Colour.Coral,
                3
            );
        Hole(c, ShapeBoxParts.GemShape(kind, x, y, r), Tone(board, -.35f), 7);
    }

    /// <summary>A peg that fits a Slot of the same kind.</summary>
    public static void Peg(
        SKCanvas c,
        float x,
        float y,
        float r,
        string kind,
        string col,
        float rot = 0,
        float lift = 9
    ) =>
        At(
            c,
            x,
            y,
            1,
            rot,
            () =>
            {
                Cut(c, ShapeBoxParts.GemShape(kind, 0, 0, r), col, lift, Wood(Tone(col, -.3f), 14, .3f));
                Cut(c, Oval(0, kind == "triangle" ? r * .2f : 0, r * .24f), Colour.Cream, 5);
            }
        );
}
