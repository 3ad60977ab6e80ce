using static Corvanta.Look.Cast.Faces;

namespace Corvanta.Look.Cast;

/// <summary>Avatars (0-7 children, 8-15 animals, 16-17 guests for the voices) and little birds.</summary>
public static partial class Folk
{
    static readonly string Night = Tone(Colour.Ink, .06f);
    static readonly string Ginger = "#C9622F";
    static readonly string Grey = Mix(Colour.Lilac, Colour.Moss, .34f);

    /// <summary>
    /// Head and shoulders; (x, y) is the middle of the lower edge, the head's middle lies 118 above. 190 high at
    /// s = 1. 230 × 240.
    /// </summary>
    public static void Bust(
        SKCanvas c,
        float x,
        float y,
        float s,
        int id,
        Pose? pose = null,
        bool flip = false,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        var p = pose ?? new Pose();
        if (id < 8)
            Child(c, id, p);
        else
            Beast(c, id, p);
    }

    /// <summary>An avatar in its round window. The four colours are the wall behind it.</summary>
    public static void Avatar(
        SKCanvas c,
        float x,
        float y,
        float r,
        int id,
        string col,
        Pose? p = null,
        string? frame = null
    )
    {
        c.Cut(Scallop(x, y, r * 1.16f, 16, .03f), frame ?? Colour.Cream, 8);
        using var _ = c.InHole(Oval(x, y, r), Tone(col, .3f), r * .07f);
        Stripes(Tone(col, .55f), r * .16f, r * .4f, 28, .5f)(c, new SKRect(x - r, y - r, x + r, y + r));
        Bust(c, x, y + r * 1.02f, r / 108, id, p);
    }

    static void Face(SKCanvas c, Pose p, string skin, float dy = 0)
    {
        float x = p.Lx * 7;
        float y = p.Ly * 6 + dy;
        Blush(c, x - 45, y + 27, 11);
        Blush(c, x + 45, y + 27, 11);
        Faces.Eye(c, x - 27, y + 7, 12.5f, p.Eyes);
        Faces.Eye(c, x + 27, y + 7, 12.5f, p.Eyes);
        c.Fill(Oval(x, y + 20, 6, 4), Tone(skin, -.3f), .8f);
        Faces.Lips(c, x, y + 34, 12, p.Mouth);
    }

    /// <summary>A paper arm with a mitten, jointed at (x, y); rot 0 hangs down. 40 × 100.</summary>
    public static void Arm(SKCanvas c, float x, float y, float s, float rot, string sleeve, string hand, float len = 62)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Join(Oval(0, len + 8, 17, 18), Strip(D($"M2 {len + 4} L17 {len - 6}"), 11)), hand, 3);
        c.Cut(Strip(D($"M0 0 Q4 {len * .5f} 0 {len - 8}"), 27), sleeve, 4, Stripes(Tone(sleeve, .4f), 6, 18, 90, .5f));
        c.Brad(0, 0, 5);
    }

    /// <summary>
    /// A little singing bird, feet at (x, y), 150 high at s = 1. kind: sit, sing, fly (hang it on a thread),
    /// sleep. 190 × 220.
    /// </summary>
    public static void Bird(
        SKCanvas c,
        float x,
        float y,
        float s,
        string col,
        string kind = "sit",
        string wing = Colour.Plum,
        int crest = 1,
        bool flip = false,
        float rot = 0,
        float lx = .3f
    )
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        bool fly = kind == "fly";
        bool sing = kind is "sing" or "fly";
        string d = Tone(col, -.24f);
        SKPath Feather(float l, float w) =>
            D(
                $"M0 {-w * .4f} C{w * .9f} {l * .1f} {w * .8f} {l * .85f} 0 {l} C{-w * .8f} {l * .85f} {-w * .9f} {l * .1f} 0 {-w * .4f}Z"
            );
        void Wing(float wx, float r)
        {
            using var _ = c.At(wx, -66, rot: r);
            c.Cut(Move(Feather(66, 17), -7, 6, 1, 13), wing, 3);
            c.Cut(Move(Feather(70, 17), 6, 6, 1, -9), Tone(wing, .13f), 3);
            c.Cut(Feather(44, 20), d, 3);
            c.Brad(0, 2, 4.5f);
        }
        c.Cut(Move(Feather(fly ? 62 : 70, 17), 12, -22, 1, -16), wing, 3);
        c.Cut(Move(Feather(fly ? 66 : 76, 17), -6, -22, 1, 6), Tone(wing, .14f), 3);
        if (fly)
        {
            Wing(-44, 128);
            Wing(44, -128);
        }
        if (crest == 1)
        {
            c.Cut(Move(Feather(40, 12), -6, -126, 1, 168), d, 3);
            c.Cut(Move(Feather(34, 12), 6, -126, 1, -156), col, 3);
        }
        else if (crest == 2)
        {
            c.Save();
            c.Translate(0, -128);
            Faces.Curl(c, d, .8f);
            c.Restore();
        }
        else if (crest == 3)
            foreach (float a in new[] { 150f, 180f, 210f })
                c.Cut(Move(Feather(34, 10), 0, -124, 1, a), Colour.Marigold, 2);
        c.Cut(
            Blob(0, -140, 46, -124, 66, -72, 46, -16, 0, -2, -46, -16, -66, -72, -46, -124),
            col,
            6,
            Leaves(d, 24, .35f)
        );
        c.Cut(Blob(4, -58, 36, -46, 34, -16, 4, -4, -30, -14, -34, -44), Colour.Cream, 2);
        float ex = lx * 9;
        Blush(c, ex - 40, -72, 10);
        Blush(c, ex + 38, -72, 9);
        string e =
            kind == "sleep" ? "shut"
            : kind == "sing" ? "happy"
            : "open";
        Faces.Eye(c, ex - 24, -92, 12, e);
        Faces.Eye(c, ex + 23, -92, 12, e);
        if (sing)
        {
            c.Cut(D($"M{ex - 13} -78 Q{ex} -40 {ex + 13} -78Z"), "#7A2B3C", 2, null, 0);
            c.Fill(Oval(ex, -64, 5, 4), Colour.Coral);
        }
        c.Cut(
            D($"M{ex - 15} -78 Q{ex} -98 {ex + 15} -78 Q{ex} {(sing ? -74 : -62)} {ex - 15} -78Z"),
            col == Colour.Marigold ? Colour.Coral : Colour.Marigold,
            3,
            null,
            .3f
        );
        if (!fly)
        {
            Wing(-54, 16);
            Wing(54, kind == "sing" ? -58 : -16);
            foreach (int k in new[] { -1, 1 })
                c.Cut(
                    Join(
                        Strip(D($"M{k * 16 - 8} -2 v9"), 7),
                        Strip(D($"M{k * 16} -4 v12"), 7),
                        Strip(D($"M{k * 16 + 8} -2 v9"), 7)
                    ),
                    col == Colour.Marigold ? Colour.Coral : Colour.Marigold,
                    2
                );
        }
    }
}
