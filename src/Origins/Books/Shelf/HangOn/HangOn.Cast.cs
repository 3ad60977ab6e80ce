using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Everybody who wants the mango, and the mango.
public static partial class HangOn
{
    const string Coat = "#A88D74";
    const string Moss = "#8DA65C";
    const string Trunk = "#7B5648";

    static readonly string[] coats = ["#8A5A3C", "#A56B3F", "#6F4A3A", "#B5834E", "#7C5148"];

    static Fellow Monkey(int kind) =>
        new(coats[kind % 5])
        {
            Eye = 12,
            Gap = 1.8f,
            Behind = (c, _) =>
            {
                foreach (var side in new[] { -1, 1 })
                {
                    c.Cut(Oval(side * 80, -4, 28, 30), coats[kind % 5], 4);
                    c.Cut(Oval(side * 80, -2, 17, 19), "#F0C79C", 1.5f);
                }
                if (kind % 3 == 0)
                    c.Cut(
                        Join(Strip(D("M-6 -60 Q-14 -84 -4 -98"), 9), Strip(D("M6 -60 Q16 -82 28 -90"), 9)),
                        coats[kind % 5],
                        2
                    );
            },
            Belly = "#F0C79C",
            Tail = c => c.Ink(D("M0 0 Q70 10 66 -50 Q60 -92 26 -76 Q10 -56 32 -50"), coats[kind % 5], 15),
        };

    /// <summary>A face that has bitten into something sour.</summary>
    static void Sour(SKCanvas c, float x, float y, float s, int kind, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        Monkey(kind).Head(c, 0, 0, 1, Mood("none", "none"));
        foreach (var side in new[] { -1, 1 })
            c.Ink(D($"M{side * 36} -8 L{side * 14} 4 L{side * 36} 14"), Colour.Ink, 7);
        c.Ink(D("M-26 38 Q-18 28 -10 38 T6 38 T22 38"), "#7A2B3C", 7);
    }

    /// <summary>Hanging from a vine by both hands, and not happy.</summary>
    static void Swinging(SKCanvas c, float x, float y, float s, int kind)
    {
        using var _ = c.At(x, y, s, kind * 29 % 30 - 15);
        foreach (var (side, grip) in new[] { (-1, -62), (1, -92) })
        {
            c.Cut(Strip(D($"M{side * 40} 110 Q{side * 84} 0 0 {grip}"), 25), Tone(coats[kind % 5], -.06f), 4);
            c.Cut(Oval(0, grip, 19, 16), coats[kind % 5], 3);
        }
        (Monkey(kind) with { Behind = null }).Draw(
            c,
            0,
            190,
            .9f,
            Mood("none", "none").Turn("armL", 0, 0, 0).Turn("armR", 0, 0, 0).Turn("legL", 30),
            ground: 0
        );
        Sour(c, 0, 24, .96f, kind);
    }

    /// <summary>Lina's head; upside down it is the same smile. 170 × 150.</summary>
    static void Head(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "open",
        string mouth = "smile",
        float rot = 0,
        float lx = 0,
        int flowers = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Leafy(0, -4, 92, 78, 13, 5), Coat, 6);
        c.Cut(Blob(0, -50, 56, -36, 66, 10, 44, 46, 0, 56, -44, 46, -66, 10, -56, -36), "#F1DDBC", 3);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Move(Blob(-26, -8, -6, -20, 24, -8, 38, 16, 10, 14), 0, 0, 1, 0, side < 0), "#6E5648", 1.5f);
        var x0 = lx * 6;
        Faces.Blush(c, x0 - 46, 26, 11);
        Faces.Blush(c, x0 + 46, 26, 11);
        Faces.Eye(c, x0 - 25, 0, 11, eyes == "open" ? "happy" : eyes);
        Faces.Eye(c, x0 + 25, 0, 11, eyes == "open" ? "happy" : eyes);
        c.Cut(Oval(x0, 17, 13, 9), Colour.Ink, 2);
        Faces.Lips(c, x0, 33, 17, mouth);
        for (var i = 0; i < flowers; i++)
        {
            c.Cut(Scallop(-60 + i * 40, -66 + i % 2 * 8, 15, 5, .24f), i % 2 == 0 ? Colour.Rose : Colour.Cream, 3);
            c.Fill(Oval(-60 + i * 40, -66 + i % 2 * 8, 5), Colour.Marigold);
        }
    }

    /// <summary>A long arm or leg along a line, with three claws at its end.</summary>
    static void Limb(SKCanvas c, string way, float width = 62)
    {
        using var line = D(way);
        using var measure = new SKPathMeasure(line);
        measure.GetPositionAndTangent(measure.Length, out var end, out var along);
        for (var i = -1; i <= 1; i++)
        {
            var aside = new SKPoint(-along.Y * i * width * .3f, along.X * i * width * .3f);
            c.Cut(
                Strip(
                    Line(
                        end.X + aside.X,
                        end.Y + aside.Y,
                        end.X + aside.X * 1.3f + along.X * width * .95f,
                        end.Y + aside.Y * 1.3f + along.Y * width * .95f
                    ),
                    width * .2f
                ),
                Colour.Cream,
                3
            );
        }
        using var limb = Strip(line, width);
        c.Cut(limb, Coat, 7, Leaves(Tone(Coat, .16f), 30, .6f));
    }

    /// <summary>Moss grows on those who do not hurry.</summary>
    static void Back(SKCanvas c, SKPath shape, int growth)
    {
        c.Cut(shape, Coat, 10, Leaves(Tone(Coat, .16f), 34, .6f));
        var box = shape.Bounds;
        for (var i = 0; i < growth; i++)
            c.Cut(
                And(
                    shape,
                    Leafy(
                        box.Left + box.Width * (.2f + i * 37 % 60 * .01f),
                        box.Top + box.Height * (.15f + i * 53 % 70 * .01f),
                        46,
                        30,
                        8,
                        i
                    )
                ),
                Moss,
                3,
                Dots(Tone(Moss, .3f), 4, 16)
            );
    }

    static void Mango(SKCanvas c, float x, float y, float s, float ripe, float top = float.NaN, float rot = 0)
    {
        var colour = ripe < .5f ? Mix("#6F9B45", "#E8B24A", ripe * 2) : Mix("#E8B24A", "#F07F7A", ripe * 2 - 1);
        if (!float.IsNaN(top))
            c.Ink(D($"M{x} {top} Q{x + 10 * s} {(top + y) / 2} {x} {y - 60 * s}"), Colour.Bark, 9 * s);
        using var _ = c.At(x, y, s, rot);
        c.Cut(Blob(-8, -78, 50, -58, 74, 0, 50, 62, -6, 84, -60, 56, -70, -6, -48, -60), colour, 9);
        c.Fill(Oval(24, 26, 44, 50), ripe > .5f ? "#F3B04E" : "#A9C25C", .35f, 16);
        c.Fill(Oval(-30, -34, 14, 22), Colour.Cream, .6f, 4);
        c.Cut(Move(Backdrop.LeafShape(78, 22), 4, -70, 1, 64), Colour.Moss, 4);
    }

    /// <summary>Toucan from the side, bill to the right; after the landing it is no longer what it was. 320 × 260.</summary>
    static void Toucan(
        SKCanvas c,
        float x,
        float y,
        float s,
        string eyes = "open",
        bool bent = false,
        bool bandage = false,
        float rot = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Move(Faces.Feather(130, 34), -60, -50, 1, 60), Colour.Ink, 4);
        c.Cut(Blob(-80, -30, -50, -120, 20, -170, 74, -130, 60, -50, 10, 0, -50, 0), "#34304C", 6);
        c.Cut(Blob(6, -126, 62, -140, 70, -90, 40, -50, 4, -70), Colour.Cream, 3);
        c.Cut(Blob(-62, -50, -20, -100, 26, -70, 0, -24, -50, -14), "#4A4468", 4);
        if (bent)
            c.Cut(
                D(
                    "M56 -140 L92 -150 L100 -116 L132 -138 L142 -100 L172 -120 L182 -80 L196 -66 L170 -62 L160 -84 L132 -66 L122 -100 L92 -84 L60 -96Z"
                ),
                Colour.Coral,
                6,
                Stripes(Colour.Marigold, 9, 24, 70, .9f)
            );
        else
            c.Cut(
                D("M54 -146 Q150 -180 222 -120 Q232 -96 214 -84 Q150 -110 58 -94Z"),
                Colour.Coral,
                6,
                Stripes(Colour.Marigold, 12, 46, 60, .9f)
            );
        if (bandage)
        {
            c.Cut(D("M108 -168 L150 -170 L152 -92 L112 -94Z"), Colour.Cream, 5, Stripes("#D9CFC0", 3, 12, 86));
            c.Cut(Oval(130, -170, 14), Colour.Cream, 3);
        }
        Faces.Eye(c, 34, -122, 13, eyes);
        foreach (var foot in new[] { -16, 12 })
            c.Cut(Strip(D($"M{foot} -6 V16"), 9), Colour.Teal, 2);
    }

    /// <summary>Starts with the number 2, and is faster than one thinks.</summary>
    internal static void Snail(
        SKCanvas c,
        float x,
        float y,
        float s,
        float rot = 0,
        bool flip = false,
        bool flag = false
    )
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        c.Cut(Blob(-66, 0, -72, -20, -20, -26, 44, -20, 70, 0), Colour.Sand, 3);
        foreach (var dx in new[] { -64, -48 })
        {
            c.Cut(Strip(D($"M{dx} -16 L{dx - 6} -50"), 7), Colour.Sand, 2);
            c.Fill(Oval(dx - 6, -52, 6), Colour.Ink);
        }
        c.Cut(Oval(14, -44, 42), Colour.Lilac, 4);
        c.Cut(Oval(14, -44, 25), Colour.Cream, 2);
        c.Word("2", 14, -30, 38, Colour.Ink, lift: 1);
        if (!flag)
            return;
        c.Cut(Strip(D("M50 -70 V-170"), 7), Colour.Bark, 3);
        c.Cut(Box(52, -172, 76, 50, 4), Colour.Cream, 3, Check(Colour.Ink, 24, .9f));
    }

    static void Jungle(SKCanvas c, string top, string low, string leaf)
    {
        Backdrop.Sky(c, top, low, 1000, Leaves(Tone(low, -.1f), 90, .4f));
        for (var i = 0; i < 9; i++)
            Props.BigLeaf(c, 20 + i * 240, -70, .8f, 180 + (i % 3 - 1) * 16, i % 2 == 0 ? leaf : Tone(leaf, .12f));
    }
}
