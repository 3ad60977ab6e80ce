namespace Corvanta.Look.Areas;

/// <summary>What all areas share: night, hills, sky, small parts of houses.</summary>
public static partial class AreaParts
{
    [ThreadStatic]
    static bool mask;

    [ThreadStatic]
    internal static int Baking;

    /// <summary>What is being drawn lies in the light of the night: see <see cref="InLight"/>.</summary>
    [field: ThreadStatic]
    public static bool Night { get; internal set; }

    /// <summary>A spoked cart wheel of radius r; turn rolls it.</summary>
    public static void Wheel(SKCanvas c, float x, float y, float r, string col, float turn = 0, int n = 8)
    {
        c.Cut(Minus(Oval(x, y, r), Oval(x, y, r * .75f)), col, 4);
        var sp = new SKPath[n / 2];
        for (int i = 0; i < n / 2; i++)
        {
            float t = (turn + i * 360f / n) / 57.3f;
            float a = MathF.Cos(t) * r * .82f;
            float b = MathF.Sin(t) * r * .82f;
            sp[i] = Strip(Line(x - a, y - b, x + a, y + b), r * .12f);
        }
        c.Cut(Join(sp), Tone(col, .22f), 2);
        c.Cut(Oval(x, y, r * .25f), Tone(col, -.25f), 2);
        c.Brad(x, y, MathF.Max(4, r * .1f));
    }

    /// <summary>Striped cloth with round ends, hanging down from y.</summary>
    public static void Awning(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string a,
        string b,
        int n = 7,
        float flare = .12f
    )
    {
        for (int i = 0; i < n; i++)
        {
            float g = w / n;
            float l = x - w / 2 + i * g;
            float r = l + g;
            float tl = x + (l - x) * (1 - flare);
            float tr = x + (r - x) * (1 - flare);
            float e = y + h;
            float d = e + g * .62f;
            c.Cut(
                D($"M{tl} {y} L{tr} {y} L{r} {e} Q{r} {d} {(l + r) / 2} {d} Q{l} {d} {l} {e}Z"),
                i % 2 == 0 ? a : b,
                5,
                i % 2 == 0 ? null : Dots(a, 2.6f, 17, .3f)
            );
        }
    }

    /// <summary>Paper that shines at night: windows, lanterns. shine 0 … 1.</summary>
    public static void Lit(
        SKCanvas c,
        SKPath p,
        string col = "#FFE3A0",
        float lift = 1.5f,
        float shine = 1,
        Print? pr = null
    )
    {
        if (mask)
            c.Fill(p, Mix("#000000", "#00FF00", shine));
        else
            c.Cut(p, col, lift, pr, .4f);
    }

    /// <summary>The colour of lit paper: full by night, pale by day.</summary>
    public static string GlowColour(string col, float k = 1) =>
        mask && Rgb(col).Red > 235 ? Mix("#000000", "#00FF00", k) : col;

    /// <summary>By night: remembers that this shape gives light, so that it glows over its surroundings.</summary>
    public static void Shine(SKCanvas c, SKPath p, float k)
    {
        if (mask)
            c.Fill(p, Mix("#000000", "#00FF00", k));
    }

    /// <summary>A window with crossbars, w × h; lit at night.</summary>
    public static void Pane(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string frame = Colour.Cream,
        bool round = false
    )
    {
        SKPath P(float g) =>
            round
                ? Arch(x, y + h / 2 + g, w + g * 2, h + g * 2)
                : Box(x - w / 2 - g, y - h / 2 - g, w + g * 2, h + g * 2, 5);
        c.Cut(P(7), frame, 3);
        Lit(c, P(0));
        c.Cut(Join(Box(x - 2.6f, y - h / 2, 5.2f, h, 1), Box(x - w / 2, y - 4, w, 5.2f, 1)), frame, 1.5f);
    }

    /// <summary>A pennant on a pole of height h.</summary>
    public static void Flag(SKCanvas c, float x, float y, float h, string col, float w = 50, float pole = 6)
    {
        c.Cut(Box(x - pole / 2, y - h, pole, h, 2), Colour.Kraft, 3);
        c.Cut(Poly(3, x, y - h, x + w, y - h + MathF.Abs(w) * .3f, x, y - h + MathF.Abs(w) * .62f), col, 3);
    }

    /// <summary>A flower pot with n blossoms. 75 × 100.</summary>
    public static void Pot(SKCanvas c, float x, float y, float s, string pot, string bloom, int n = 3)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(s);
        c.Ground(0, 0, 60);
        for (int i = 0; i < n; i++)
            using (c.At(0, -38, rot: (i - (n - 1) / 2f) * 26))
                Props.Flower(c, 0, 0, 1, i % 2 == 0 ? bloom : Colour.Cream);
        c.Cut(Leafy(0, -44, 30, 15, 7, 3), Colour.Moss, 3);
        c.Cut(Poly(4, -27, -40, 27, -40, 20, 0, -20, 0), pot, 4, Dots(Tone(pot, .6f), 3, 13));
        c.Cut(Box(-31, -46, 62, 12, 4), Tone(pot, -.18f), 3);
        c.Restore();
    }

    /// <summary>A small sitting bird. 110 × 70.</summary>
    public static void Bird(SKCanvas c, float x, float y, float s, string col)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(s, MathF.Abs(s));
        c.Ground(0, 0, 40);
        c.Cut(Strip(D("M-4 0 V-14 M8 0 V-14"), 4), Colour.Coral, 1.5f);
        c.Cut(D("M-52 -34 Q-20 -54 8 -50 Q34 -44 28 -20 Q10 -4 -14 -12 Q-36 -18 -52 -34Z"), col, 4);
        c.Cut(Oval(24, -52, 17), Tone(col, .15f), 3);
        c.Cut(D("M38 -56 L56 -50 L38 -45Z"), Colour.Marigold, 2);
        c.Cut(D("M-34 -36 Q-8 -48 12 -34 Q0 -18 -18 -22Z"), Tone(col, -.2f), 2);
        c.Fill(Oval(28, -56, 3.6f), Colour.Ink);
        c.Restore();
    }

    /// <summary>The face all animals share.</summary>
    public static void Face(
        SKCanvas c,
        float x,
        float y,
        float r,
        string eyes = "open",
        string mouth = "smile",
        float wide = 1.9f
    )
    {
        c.Fill(Oval(x - r * wide * 1.55f, y + r * 1.3f, r * 1.05f, r * .75f), Colour.Coral, .4f, r * .12f);
        c.Fill(Oval(x + r * wide * 1.55f, y + r * 1.3f, r * 1.05f, r * .75f), Colour.Coral, .4f, r * .12f);
        Faces.Eye(c, x - r * wide, y, r, eyes);
        Faces.Eye(c, x + r * wide, y, r, eyes);
        Faces.Lips(c, x, y + r * 1.5f, r * .85f, mouth);
    }

    /// <summary>Print: growth rings of cut wood.</summary>
    public static Print Rings(string col, float x, float y, float rx, float ry, int n = 4, float a = .45f) =>
        (c, b) =>
        {
            for (int i = 1; i <= n; i++)
                c.Ink(Oval(x, y, rx * i / (n + 1f), ry * i / (n + 1f)), col, 2.4f, a);
        };

    /// <summary>Print: small bricks with gaps.</summary>
    public static Print SmallBricks(string col, float w = 46, float h = 22, float a = .4f) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 8; y < b.Bottom; y += h, j++)
            for (float x = b.Left - w + j % 2 * w * .5f; x < b.Right; x += w)
                if ((int)(x * 3 + y * 7) % 3 != 0)
                    c.Fill(Box(x + 3, y + 3, w - 6, h - 6, 4), col, a * (.6f + .4f * MathF.Sin(x + y * 2)));
        };

    /// <summary>Print: rounded roof tiles.</summary>
    public static Print RoofTiles(string col, float g = 34, float a = .5f) =>
        (c, b) =>
        {
            int j = 0;
            for (float y = b.Top + 8; y < b.Bottom; y += g * .7f, j++)
            for (float x = b.Left - g + j % 2 * g / 2; x < b.Right; x += g)
                c.Ink(D($"M{x} {y} q{g / 2} {g * .6f} {g} 0"), col, 3, a);
        };

    public static readonly string Snow = Mix(Colour.Cream, "#E6EEFF", .6f);
}
