namespace Corvanta.Look.Cast;

/// <summary>What everybody shares: faces, feathers, the paper curl.</summary>
public static class Faces
{
    /// <summary>
    /// Eyes, mouth and blush for any figure; r = size of an eye, gap = half the distance between the eyes.
    /// </summary>
    public static void WideFace(
        SKCanvas c,
        float x,
        float y,
        float r,
        Pose p,
        float gap = 0,
        float mouthY = 1.8f,
        float mouthW = .9f
    )
    {
        if (gap == 0)
            gap = r * 1.9f;
        x += p.Lx * r * .6f;
        y += p.Ly * r * .5f;
        Blush(c, x - gap - r * 1.2f, y + r * 1.6f, r * .8f);
        Blush(c, x + gap + r * 1.2f, y + r * 1.6f, r * .8f);
        Eye(c, x - gap, y, r, p.Eyes);
        Eye(c, x + gap, y, r, p.Eyes);
        if (mouthW > 0)
            Lips(c, x, y + r * mouthY, r * mouthW, p.Mouth);
    }

    /// <summary>A pose in one line: eyes, mouth, where it looks, shell and hat.</summary>
    public static Pose Mood(
        string eyes = "open",
        string mouth = "smile",
        float lx = 0,
        float ly = 0,
        string shell = Colour.Marigold,
        string costume = ""
    ) =>
        new()
        {
            Eyes = eyes,
            Mouth = mouth,
            Lx = lx,
            Ly = ly,
            Shell = shell,
            Costume = costume,
        };

    /// <summary>
    /// The face everybody shares: (x, y) between the eyes, r = eye size, wide = half distance in eyes. Besides the eyes
    /// that follow, they may be sad.
    /// </summary>
    public static void Face(
        SKCanvas c,
        float x,
        float y,
        float r,
        Pose p,
        float wide = 1.75f,
        float low = 1.7f,
        float mouth = .95f,
        bool blush = true
    )
    {
        x += p.Lx * r * .5f;
        y += p.Ly * r * .45f;
        if (blush)
            foreach (int k in new[] { -1, 1 })
                Blush(c, x + k * r * (wide + 1.25f), y + r * 1.35f, r * .82f);
        Eye(c, x - r * wide, y, r, p.Eyes);
        Eye(c, x + r * wide, y, r, p.Eyes);
        Lips(c, x, y + r * low, r * mouth, p.Mouth);
        if (p.Eyes == "sad")
            foreach (int k in new[] { -1, 1 })
                c.Cut(
                    Strip(
                        Line(x + k * r * (wide + .9f), y - r * 1.35f, x + k * r * (wide - .7f), y - r * 1.95f),
                        r * .3f
                    ),
                    Colour.Ink,
                    .8f
                );
    }

    public const string Eyes = "open happy wide shut";
    public const string Mouths = "smile open o talk sleep";

    /// <summary>One eye of radius r: open, happy, wide, shut or none; anything else is open.</summary>
    public static void Eye(SKCanvas c, float x, float y, float r, string kind)
    {
        if (kind == "none")
            return;
        c.Save();
        c.Translate(x, y);
        switch (kind)
        {
            case "happy":
                c.Cut(Strip(D($"M{-r} {r * .42f} Q0 {-r * 1.15f} {r} {r * .42f}"), r * .48f), Colour.Ink, .8f, null, 0);
                break;
            case "shut":
                c.Cut(Strip(D($"M{-r} {-r * .1f} Q0 {r * .8f} {r} {-r * .1f}"), r * .42f), Colour.Ink, .8f, null, 0);
                break;
            default:
                float k = kind == "wide" ? 1.16f : 1;
                if (kind == "wide")
                    c.Cut(Oval(0, 0, r * 1.5f, r * 1.66f), Colour.Cream, 1.5f, null, 0);
                c.Cut(Oval(0, 0, r * k, r * 1.17f * k), Colour.Ink, 1, null, 0, 1.3f, .6f);
                c.Fill(Oval(-r * .3f, -r * .42f, r * .36f, r * .4f), Colour.Cream);
                c.Fill(Oval(r * .34f, r * .5f, r * .17f), Colour.Rose, .9f);
                break;
        }
        c.Restore();
    }

    /// <summary>Both eyes with their blush: one picture.</summary>
    public static Action<SKCanvas, string> Pair(float gap, float r, float blush = 1.75f, float drop = 1.5f) =>
        (c, k) =>
        {
            Blush(c, -gap * blush, r * drop, r * .78f);
            Blush(c, gap * blush, r * drop, r * .78f);
            Eye(c, -gap, 0, r, k);
            Eye(c, gap, 0, r, k);
        };

    /// <summary>A soft rosy cheek.</summary>
    public static void Blush(SKCanvas c, float x, float y, float r) =>
        c.Fill(Oval(x, y, r * 1.2f, r * .85f), Colour.Coral, .42f, r * .12f);

    /// <summary>Pivot at the upper lip, so that talking only stretches it downwards.</summary>
    public static Action<SKCanvas, string> Mouth(float w) =>
        (c, kind) =>
        {
            switch (kind)
            {
                case "open":
                case "talk":
                    var m = D(
                        $"M{-w} 0 Q0 {w * .4f} {w} 0 Q{w * .95f} {w * 1.45f} 0 {w * 1.45f} Q{-w * .95f} {w * 1.45f} {-w} 0Z"
                    );
                    c.Cut(m, "#7A2B3C", .8f, null, 0);
                    c.Fill(And(m, Oval(0, w * 1.4f, w * .66f, w * .5f)), Colour.Coral);
                    break;
                case "o":
                    c.Cut(Oval(0, w * .5f, w * .42f, w * .54f), "#7A2B3C", .8f, null, 0);
                    break;
                case "sleep":
                    c.Cut(Oval(0, w * .4f, w * .26f, w * .3f), "#7A2B3C", .6f, null, 0);
                    break;
                case "sad":
                    c.Cut(
                        Strip(D($"M{-w * .7f} {w * .75f} Q0 {-w * .1f} {w * .7f} {w * .75f}"), w * .26f),
                        Colour.Ink,
                        .8f,
                        null,
                        0
                    );
                    break;
                case "shy":
                    c.Ink(
                        D(
                            $"M{-w * .5f} {w * .3f} Q{-w * .2f} {w * .65f} 0 {w * .35f} Q{w * .25f} {w * .65f} {w * .5f} {w * .25f}"
                        ),
                        Colour.Ink,
                        w * .2f
                    );
                    break;
                case "none":
                    break;
                default:
                    c.Ink(
                        D($"M{-w * .8f} {w * .18f} Q{w * .08f} {w * 1.15f} {w * .8f} {w * .1f}"),
                        Colour.Ink,
                        w * .24f
                    );
                    break;
            }
        };

    /// <summary>A mouth whose middle is at (x, y), 2 × w wide.</summary>
    public static void Lips(SKCanvas c, float x, float y, float w, string kind)
    {
        if (kind == "none")
            return;
        c.Save();
        c.Translate(x, y - w * .3f);
        Mouth(w)(c, kind);
        c.Restore();
    }

    /// <summary>Outline of a feather hanging down from its quill.</summary>
    public static SKPath Feather(float l, float w) =>
        D(
            $"M0 {-w * .4f} C{w * .9f} {l * .1f} {w * .8f} {l * .85f} 0 {l} C{-w * .8f} {l * .85f} {-w * .9f} {l * .1f} 0 {-w * .4f}Z"
        );

    /// <summary>The paper curl that every robot wears.</summary>
    public static void Curl(SKCanvas c, string col, float s = 1) =>
        c.Cut(
            Move(Strip(D("M0 4 C-3 -18 2 -34 16 -42 C34 -51 48 -32 36 -22 C27 -15 16 -25 24 -32"), 9), 0, 0, s),
            col,
            2.5f,
            null,
            .3f
        );

    /// <summary>Print: small feathers or scales.</summary>
    public static Print Scales(string col, float g = 26) =>
        (c, b) =>
        {
            using var p = new SKPaint
            {
                Color = Faint(col, .45f),
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 2.4f,
                StrokeCap = SKStrokeCap.Round,
            };
            int j = 0;
            for (float y = b.Top + g * .5f; y < b.Bottom; y += g * .72f, j++)
            for (float x = b.Left + (j % 2) * g * .5f; x < b.Right; x += g)
            {
                using var a = D($"M{x - g * .2f} {y} q{g * .2f} {g * .22f} {g * .4f} 0");
                c.DrawPath(a, p);
            }
        };
}
