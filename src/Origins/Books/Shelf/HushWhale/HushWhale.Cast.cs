using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Who sleeps in the sea, or would like to.
public static partial class HushWhale
{
    const string Blue = "#35549C";
    const string Belly = "#E8E3DA";
    const string Pink = "#F08A6C";

    static readonly string[] scales =
    [
        Colour.Marigold,
        Colour.Coral,
        Colour.Egg,
        Colour.Lilac,
        Colour.Leaf,
        Colour.Rose,
    ];

    /// <summary>A small fish, looking to the left. 190 × 110.</summary>
    static void Fish(
        SKCanvas c,
        float x,
        float y,
        float s,
        int kind,
        string eyes = "open",
        string mouth = "smile",
        float rot = 0,
        bool flip = false,
        bool cap = false
    )
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        var colour = scales[kind % scales.Length];
        c.Cut(D("M54 0 Q100 -48 118 -40 Q108 0 118 40 Q100 48 54 0Z"), Tone(colour, -.16f), 4);
        c.Cut(D("M-20 -46 Q16 -84 44 -40Z"), Tone(colour, -.16f), 3);
        c.Cut(
            Blob(-78, 0, -56, -42, 0, -54, 52, -30, 70, 0, 52, 30, 0, 54, -56, 42),
            colour,
            5,
            kind % 2 == 0 ? Stripes(Tone(colour, .35f), 12, 36, 0, .8f) : Dots(Tone(colour, .35f), 6, 24, .8f)
        );
        c.Cut(D("M0 14 Q34 20 30 42 Q8 44 -8 24Z"), Tone(colour, -.16f), 3);
        Faces.Eye(c, -50, -8, 12, eyes);
        Faces.Eye(c, -16, -10, 12, eyes);
        Faces.Lips(c, -36, 12, 9, mouth);
        if (cap)
            Nightcap(c, -26, -46, .62f, kind);
    }

    static void Nightcap(SKCanvas c, float x, float y, float s, int kind)
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            D("M-58 10 C-50 -60 20 -90 84 -54 C108 -38 112 -10 104 8 C84 -18 62 -22 56 8 Q0 -8 -58 10Z"),
            kind % 2 == 0 ? Colour.Coral : Colour.Teal,
            4,
            Stripes(Colour.Cream, 9, 26, 24, .8f)
        );
        c.Cut(Oval(104, 16, 15), Colour.Cream, 3);
    }

    /// <summary>The smallest in the sea, and the loudest. She looks to the left. 130 × 130.</summary>
    static void Shrimp(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "open",
        string mouth = "smile",
        float rot = 0,
        bool flip = false,
        float arm = 0
    )
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        foreach (var lean in new[] { -20, 14 })
            c.Ink(D($"M-20 -62 Q{-70 + lean} -120 {-120 + lean * 2} {-100 + lean}"), Tone(Pink, -.2f), 4);
        for (var i = 0; i < 3; i++)
            c.Cut(Strip(D($"M{-4 + i * 15} 6 L{-22 + i * 14} 34"), 7), Tone(Pink, -.2f), 1.5f);
        c.Cut(D("M36 34 L74 44 L62 62 L78 76 L44 70Z"), Tone(Pink, -.15f), 3);
        for (var i = 4; i >= 0; i--)
            c.Cut(
                Oval(12 + 26 * MathF.Sin(i * .62f), -36 + i * 19, 32 - i * 4, 22 - i * 2),
                i % 2 == 0 ? Pink : Tone(Pink, .2f),
                3
            );
        c.Cut(Blob(-50, -60, -30, -92, 14, -90, 34, -54, 6, -26, -36, -30), Pink, 4);
        Faces.Eye(c, -28, -62, 10, eyes);
        Faces.Eye(c, 2, -64, 10, eyes);
        Faces.Lips(c, -16, -44, 8, mouth);
        using (c.At(-20, -20, rot: arm))
            c.Cut(Strip(D("M0 0 Q-20 6 -34 -2"), 8), Tone(Pink, -.1f), 2);
    }

    /// <summary>Whale, looking to the left, his middle at (x, y). 1500 × 620.</summary>
    static void Whale(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eye = "open",
        string mouth = "smile",
        float rot = 0,
        bool cap = false
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(
            D(
                "M560 -60 C660 -120 700 -240 820 -280 C840 -200 800 -140 760 -110 C860 -130 930 -90 960 -20 C860 0 700 0 600 50Z"
            ),
            Tone(Blue, -.12f),
            10
        );
        using var body = D(
            "M-720 60 C-740 -220 -420 -330 -60 -300 C260 -280 460 -160 640 -70 L660 30 C480 120 260 270 -120 280 C-480 290 -700 240 -720 60Z"
        );
        c.Cut(body, Blue, 16, Dots(Tone(Blue, .25f), 9, 70, .5f));
        var chin = mouth == "open" ? 150 : 96;
        c.Cut(
            And(body, D($"M-760 {chin} Q-420 {chin + 70} -120 {chin - 30} Q260 60 700 10 V400 H-760Z")),
            Belly,
            5,
            Stripes(Tone(Belly, -.14f), 7, 44, 12, .8f)
        );
        if (mouth == "open")
            c.Cut(D("M-716 30 Q-420 120 -210 20 Q-260 190 -470 196 Q-700 190 -716 30Z"), "#6B2440", 6);
        else
            c.Ink(D("M-712 96 Q-420 168 -226 56"), Colour.Ink, 10, .8f);
        Faces.Blush(c, -250, 76, 44);
        Faces.Eye(c, -320, -40, 36, eye);
        c.Cut(D("M-60 170 C40 200 160 300 150 400 C40 390 -110 320 -130 220Z"), Tone(Blue, -.12f), 10);
        if (cap)
            Nightcap(c, -330, -262, 3.2f, 0);
    }

    static void Sea(SKCanvas c, string top, string low, Print? print = null) => Backdrop.Sky(c, top, low, 1150, print);

    static void Weed(SKCanvas c, float x, float y, float height, string colour, float sway = 40) =>
        c.Cut(
            Strip(
                D($"M{x} {y} Q{x - sway} {y - height * .3f} {x} {y - height * .55f} T{x + sway * .3f} {y - height}"),
                26
            ),
            colour,
            6
        );

    static void Bubbles(SKCanvas c, float x, float y, int n, float size, int seed)
    {
        var dice = new Random(seed);
        for (var i = 0; i < n; i++)
        {
            var (bx, by, r) = (x + dice.Next(-80, 80), y - i * size * 2.2f, size * (.5f + dice.NextSingle()));
            c.Fill(Oval(bx, by, r), "#CFE8F0", .22f);
            c.Ink(Oval(bx, by, r), "#DDF0F4", 3, .8f);
        }
    }

    static void Shell(SKCanvas c) =>
        c.Cut(
            Blob(-130, -30, -110, 20, 0, 44, 110, 20, 130, -30, 0, -10),
            Tone(Colour.Rose, .3f),
            8,
            Stripes(Colour.Rose, 8, 30, 0, .6f)
        );

    static void Blanket(SKCanvas c, string colour) =>
        c.Cut(
            Blob(-34, -34, 20, -84, 110, -70, 132, -24, 96, 12, 10, 14),
            colour,
            7,
            Leaves(Tone(Colour.Leaf, .3f), 26, .6f)
        );

    /// <summary>A shell to lie in, with a leaf to lie under.</summary>
    static void Bed(
        SKCanvas c,
        float x,
        float y,
        float s,
        int kind,
        string eyes = "shut",
        string mouth = "sleep",
        bool flip = false
    )
    {
        using var _ = c.At(x, y, flip ? -s : s);
        Shell(c);
        c.Cut(Oval(-70, -34, 56, 26), Colour.Cream, 3);
        Fish(c, -20, -48, .9f, kind, eyes, mouth, -6, cap: true);
        Blanket(c, kind % 2 == 0 ? Colour.Moss : Colour.Leaf);
    }

    /// <summary>Who has eight arms, has eight alarm clocks. 400 × 300.</summary>
    static void Octopus(SKCanvas c, float x, float y, float s, string eyes, bool rings = false)
    {
        using var _ = c.At(x, y, s);
        for (var i = 0; i < 8; i++)
        {
            var (ex, ey) = ((i - 3.5f) * 62, i % 2 * 26 - 6f);
            c.Cut(Strip(D($"M{(i - 3.5f) * 14} -70 Q{ex * .9f} -60 {ex} {ey}"), 20), Colour.Plum, 4);
            c.Cut(Oval(ex, ey + 4, 23), i % 2 == 0 ? Colour.Marigold : Colour.Coral, 4);
            c.Cut(Oval(ex, ey + 4, 16), Colour.Cream, 1.5f);
            c.Ink(D($"M{ex} {ey + 4} V{ey - 6} M{ex} {ey + 4} L{ex + 7} {ey + 8}"), Colour.Ink, 3);
            if (rings)
                c.Ink(D($"M{ex - 20} {ey - 30} l-6 -10 M{ex + 20} {ey - 30} l6 -10"), Colour.Cream, 4);
        }
        c.Cut(
            Blob(0, -240, 84, -210, 96, -130, 60, -60, -60, -60, -96, -130, -84, -210),
            "#7E5590",
            7,
            Dots("#9A72AC", 6, 34, .7f)
        );
        Faces.Face(c, 0, -130, 14, Mood(eyes, eyes == "shut" ? "sleep" : "shy"), 2f, 1.9f);
    }
}
