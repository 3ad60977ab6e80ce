using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Everybody in it, and the bus.
public static partial class BunBus
{
    const string Red = "#D8432F";
    const string Mud = "#8A6350";

    /// <summary>Where its name begins, beside the middle.</summary>
    const float SignAt = 120;

    static readonly Fellow[] Buns =
    [
        Rabbits.Of(Colour.Cream, jumper: Colour.Teal),
        Rabbits.Of("#C98B5A", jumper: Colour.Marigold),
        Rabbits.Of("#9C97AE", jumper: Colour.Coral),
        Rabbits.Of("#6B4A45", jumper: Colour.Egg),
        Rabbits.Of("#E9B98C", jumper: Colour.Plum),
    ];

    static readonly Fellow Driver = Rabbits.Of("#B9B3C6") with
    {
        Sleeve = "#34466E",
        Wide = 1.2f,
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, "#34466E", 2);
        },
        Front = (c, _) =>
        {
            for (var i = 0; i < 3; i++)
                c.Cut(Oval(0, -110 + i * 30, 6), Colour.Marigold, 1.5f);
        },
        Nape = c => c.Cut(Blob(-74, -38, -62, -84, 0, -98, 62, -84, 74, -38, 0, -28), "#34466E", 4),
        Top = c =>
        {
            c.Cut(Blob(-70, -50, -58, -84, 0, -94, 58, -84, 70, -50, 0, -40), "#34466E", 4);
            c.Cut(D("M-64 -48 Q0 -22 64 -48 Q50 -26 0 -20 Q-50 -26 -64 -48Z"), Colour.Ink, 3);
            c.Cut(Oval(0, -66, 10), Colour.Marigold, 2);
        },
    };

    static readonly Fellow Pig = new("#F2AFA8")
    {
        Wide = 1.25f,
        Sleeve = Colour.Marigold,
        Shoe = Colour.Moss,
        Behind = (c, _) =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Cut(Poly(10, side * 20, -58, side * 74, -104, side * 78, -30), "#E08E8A", 3);
        },
        Snout = (c, p) =>
        {
            Faces.Lips(c, 0, 32, 12, p.Mouth);
            c.Cut(Oval(0, 4, 27, 19), "#E08E8A", 3);
            foreach (var side in new[] { -1, 1 })
                c.Fill(Oval(side * 9, 4, 4.5f, 6.5f), "#7A3B45");
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, Colour.Marigold, 2);
            for (var i = 0; i < 3; i++)
                c.Cut(Oval(0, -116 + i * 32, 7), Colour.Cream, 1.5f);
        },
        Tail = c => c.Ink(D("M0 0 q20 -14 20 4 q0 14 -14 8 q-10 -8 8 -16 q16 -4 22 10"), "#E08E8A", 7),
    };

    /// <summary>Whoever knows "The Lost o" has met him before, in bed.</summary>
    static void Bug(SKCanvas c, float x, float y, float s, string eyes = "open", string mouth = "smile") =>
        LostO.Bug(c, x, y, s, eyes, mouth, cap: false);

    /// <summary>A gentleman who has been waiting for this bus for a long time.</summary>
    static void Snail(SKCanvas c, float x, float y, float s, bool reads = true, bool flip = false)
    {
        using var _ = c.At(x, y, flip ? -s : s);
        c.Cut(Blob(-80, 0, -84, -26, -20, -34, 50, -26, 90, 0), Colour.Sand, 4);
        c.Cut(Blob(-92, -24, -90, -90, -56, -92, -44, -24), Colour.Sand, 3);
        Faces.Eye(c, -80, -78, 8, "open");
        Faces.Eye(c, -58, -78, 8, "open");
        c.Cut(Blob(-90, -96, -86, -122, -54, -124, -48, -96), Colour.Ink, 3);
        c.Cut(Box(-102, -100, 66, 9, 4), Colour.Ink, 2);
        c.Cut(Oval(14, -56, 54), "#5D7B9B", 5);
        c.Ink(D("M-20 -50 Q-12 -96 22 -94 Q58 -84 50 -48 Q34 -22 8 -36 Q-8 -54 16 -64"), Colour.Cream, 7, .9f);
        if (!reads)
            return;
        c.Cut(Poly(3, -150, -62, -100, -50, -100, 2, -150, -10), Colour.Cream, 4);
        for (var i = 0; i < 4; i++)
            c.Ink(Line(-142, -48 + i * 11, -108, -40 + i * 11), Colour.Ink, 3, .6f);
    }

    /// <summary>A roll with a shine, as round as can be.</summary>
    static void Roll(SKCanvas c, float x, float y, float r, float rot = 0, int bites = 0)
    {
        using var _ = c.At(x, y, rot: rot);
        var roll = D(
            $"M{-r} 0 C{-r} {-r * 1.16f} {r} {-r * 1.16f} {r} 0 Q{r * 1.04f} {r * .4f} {r * .7f} {r * .42f} H{-r * .7f} Q{-r * 1.04f} {r * .4f} {-r} 0Z"
        );
        for (var i = 0; i < bites; i++)
            roll = Minus(roll, Oval(r * (i % 2 == 0 ? .92f : -.92f), -r * (.1f + .2f * (i / 2)), r * .3f));
        c.Cut(roll, "#C9803C", r * .06f);
        c.Cut(
            And(roll, D($"M{-r} {r * .06f} V{-r} H{r} V{r * .06f} Q0 {r * .2f} {-r} {r * .06f}Z")),
            "#E2A253",
            r * .03f
        );
        c.Fill(Oval(-r * .3f, -r * .56f, r * .3f, r * .1f), "#FFF3D0", .5f, r * .04f);
        var seeds = new Random(3);
        for (var i = 0; i < 16; i++)
            using (c.At(r * (seeds.NextSingle() * 1.3f - .65f), -r * (.2f + .5f * seeds.NextSingle()), rot: i * 50))
                c.Fill(Oval(0, 0, r * .05f, r * .025f), Colour.Cream);
    }

    /// <summary>
    /// The bus from the side, front to the right; it stands on (x, y). Somebody looks out of each of its ten windows,
    /// around the middle of its lower edge. 1560 × 860.
    /// </summary>
    static void Bus(SKCanvas c, float x, float y, float s, Action<int> passenger)
    {
        using var _ = c.At(x, y, s);
        c.Ground(0, 0, 1600);
        c.Cut(D("M-770 -90 V-760 Q-770 -830 -700 -830 H690 Q760 -830 772 -760 L790 -90Z"), Red, 16);
        c.Cut(Box(-770, -470, 1552, 92, 4), Colour.Cream, 4);
        c.Word("Bun Bus", SignAt, -398, 84, Red, lift: 2, center: false);
        for (var i = 0; i < 10; i++)
        {
            var (left, top) = (-720 + i % 5 * 268, i < 5 ? -770 : -340);
            c.Cut(Box(left - 10, top - 10, 248, 270 - (i < 5 ? 0 : 50), 26), Colour.Cream, 5);
            using (c.InHole(Box(left, top, 228, 250 - (i < 5 ? 0 : 50), 20), "#FBE0A2", 14))
            using (c.At(left + 114, top + 250 - (i < 5 ? 0 : 50)))
                passenger(i);
        }
        c.Cut(Box(-780, -120, 1576, 46, 8), Tone(Red, -.3f), 5);
        foreach (var wheel in new[] { -480, 500 })
        {
            c.Cut(Oval(wheel, -80, 112), Colour.Ink, 8);
            c.Cut(Oval(wheel, -80, 62), Colour.Marigold, 4);
            c.Cut(Oval(wheel, -80, 20), Colour.Cream, 2);
        }
        c.Cut(Oval(772, -170, 34), "#FFF0B8", 5);
    }

    static void Rain(SKCanvas c, int drops, float a = .5f)
    {
        for (var i = 0; i < drops; i++)
        {
            var (x, y) = (i * 211 % 1980, i * 137 % 1160);
            c.Ink(Line(x, y, x - 14, y + 56), "#E3ECF2", 4, a);
        }
    }

    static void Puddle(SKCanvas c, float x, float y, float w)
    {
        c.Cut(Oval(x, y, w, w * .16f), "#A9BCCB", 2);
        c.Ink(Oval(x + w * .1f, y, w * .5f, w * .07f), Colour.Cream, 3, .7f);
    }

    static void Umbrella(SKCanvas c, float x, float y, float s, string colour, float rot = 0)
    {
        using var _ = c.At(x, y, s, rot);
        c.Cut(Strip(D("M0 -150 V0 Q0 24 -22 20"), 8), Colour.Bark, 3);
        c.Cut(
            D(
                "M-130 -130 Q-110 -240 0 -248 Q110 -240 130 -130 Q98 -156 65 -130 Q32 -156 0 -130 Q-32 -156 -65 -130 Q-98 -156 -130 -130Z"
            ),
            colour,
            7,
            Dots(Tone(colour, .4f), 6, 30, .8f)
        );
    }
}
