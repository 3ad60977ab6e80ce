/*
 * Holds the neighbours, the cat and the props that the scenes of this book are built from. Each
 * person is a Fellow whose hair, clothes and extras are lambdas; Twin makes two of them that
 * differ only in shirt colour. The static methods paint the cat, the tub, a spoon, towers, a
 * rooftop and stars, back to front. Windows and stars look scattered, but their places come from
 * arithmetic on loop numbers and arguments, so equal arguments give the same positions each time.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// A house full of neighbors, a tub of ice cream, and a cat who waits for her moment.
public static partial class NightLights
{
    const string Dark = "#10153A";
    const string Glow = "#FFD98C";

    /// <summary>
    /// Shoe repeats the skin colour, so her feet look bare; change both together. Jay and the twins
    /// are set up the same way.
    /// </summary>
    static readonly Fellow Maya = new("#9A6243")
    {
        Sleeve = Colour.Marigold,
        Leg = Colour.Marigold,
        Shoe = "#9A6243",
        Eye = 14,
        Behind = (c, _) =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Cut(Leafy(side * 64, -66, 44, 40, 11, side + 3), "#2A1C24", 4);
                c.Cut(Oval(side * 48, -46, 10), Colour.Coral, 2);
            }
        },
        Top = c => c.Cut(D("M0 -72 Q-80 -70 -76 -2 Q-50 -44 0 -46 Q50 -44 76 -2 Q80 -70 0 -72Z"), "#2A1C24", 3),
        Nape = c => c.Cut(Oval(0, -8, 78, 66), "#2A1C24", 3),
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, Colour.Marigold, 2);
            foreach (var (x, y) in new[] { (-26f, -120f), (18f, -104f), (-12f, -80f), (30f, -66f), (-34f, -54f) })
                c.Fill(Star(x, y, 10, 5, .5f, x), Colour.Cream);
        },
    };

    static readonly Fellow Jay = new("#8A5639")
    {
        Tall = 1.6f,
        Eye = 11,
        Sleeve = "#FFFDF6",
        Leg = Colour.Teal,
        Shoe = "#8A5639",
        Behind = (c, back) => c.Cut(Leafy(0, -50, 78, 50, 12, 4), "#2A1C24", 4),
        Top = c =>
        {
            c.Cut(D("M0 -70 Q-74 -66 -70 -16 L-50 -34 H50 L70 -16 Q74 -66 0 -70Z"), "#2A1C24", 3);
            foreach (var side in new[] { -1, 1 })
                c.Cut(Oval(side * 78, 2, 15, 22), Colour.Coral, 3);
        },
        Nape = c => c.Cut(Oval(0, -10, 78, 62), "#2A1C24", 3),
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, "#FFFDF6", 2);
        },
        Front = (c, _) => c.Cut(Star(0, -130, 26, 5, .5f), Colour.Coral, 2),
    };

    static readonly Fellow Grandma = new("#94603F")
    {
        Tall = 1.3f,
        Wide = 1.35f,
        Eye = 10,
        Sleeve = Colour.Lilac,
        Leg = "#94603F",
        Shoe = Colour.Rose,
        Behind = (c, _) =>
        {
            c.Cut(Leafy(0, -76, 58, 46, 12, 2), "#C9C4D6", 4);
            c.Cut(Leafy(0, -16, 94, 70, 14, 5), "#C9C4D6", 4);
        },
        Top = c =>
        {
            c.Cut(D("M0 -72 Q-80 -70 -78 -8 Q-50 -46 0 -50 Q50 -46 78 -8 Q80 -70 0 -72Z"), "#C9C4D6", 3);
            // Each lens has its centre 24 out and a radius of 22, which leaves a gap of 4. The
            // bridge from -3 to 3 spans it with 1 to spare on each side.
            foreach (var side in new[] { -1, 1 })
                c.Ink(Oval(side * 24, 6, 22), Colour.Marigold, 5);
            c.Ink(Line(-3, 4, 3, 4), Colour.Marigold, 5);
        },
        Nape = c => c.Cut(Leafy(0, -10, 84, 70, 13, 6), "#C9C4D6", 3),
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, Colour.Lilac, 2, Check(Colour.Cream, 26, .35f));
        },
        Front = (c, trunk) => c.Cut(And(trunk, Strip(Line(0, -180, 0, 0), 10)), Colour.Rose, 1),
    };

    static readonly Fellow Wright = new("#EFC6A0")
    {
        Tall = 2,
        Wide = .92f,
        Eye = 10,
        Sleeve = "#5F86B8",
        Leg = "#5F86B8",
        Shoe = Colour.Bark,
        Behind = (c, _) =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Cut(Oval(side * 78, 4, 14, 19), "#EFC6A0", 3);
                c.Cut(Leafy(side * 70, -28, 22, 26, 7, 2), "#A8624A", 3);
            }
        },
        Top = c =>
        {
            c.Cut(
                Join(
                    Blob(0, 26, 26, 20, 56, 34, 60, 46, 20, 44, 0, 38),
                    Blob(0, 26, -26, 20, -56, 34, -60, 46, -20, 44, 0, 38)
                ),
                "#A8624A",
                3
            );
            c.Ink(D("M-8 -64 Q0 -92 24 -84"), "#A8624A", 6);
        },
        Clothes = (c, trunk) =>
        {
            c.Cut(trunk, "#5F86B8", 2, Stripes("#8FB0D8", 4, 20, 0, .9f));
        },
        Front = (c, _) =>
        {
            c.Cut(Join(D("M0 -250 L-30 -268 V-232Z"), D("M0 -250 L30 -268 V-232Z")), Colour.Coral, 2);
        },
    };

    static Fellow Twin(string shirt) =>
        new("#F6D3B4")
        {
            Sleeve = shirt,
            Leg = Colour.Cream,
            Shoe = "#F6D3B4",
            Gap = 1.9f,
            Behind = (c, _) =>
            {
                foreach (var side in new[] { -1, 1 })
                    c.Cut(Move(Leafy(0, 0, 40, 20, 8, 2), side * 88, -30, 1, side * 24), "#E2703A", 4);
            },
            Top = c =>
            {
                c.Cut(
                    D(
                        "M0 -76 Q-84 -74 -80 0 Q-64 -10 -58 -34 L-20 -24 L0 -36 L24 -24 L58 -34 Q64 -10 80 0 Q84 -74 0 -76Z"
                    ),
                    "#E2703A",
                    3
                );
                // The step of 2 skips 0, so i is -1 or 1. k places three freckles on each cheek at
                // 38, 46 and 54 from the middle, the second one 7 lower.
                for (var i = -1; i <= 1; i += 2)
                for (var k = 0; k < 3; k++)
                    c.Fill(Oval(i * (38 + k * 8), 26 + k % 2 * 7, 2.6f), "#C98A5E");
            },
            Nape = c => c.Cut(Oval(0, -8, 80, 68), "#E2703A", 3),
            Clothes = (c, trunk) => c.Cut(trunk, shirt, 2, Stripes(Colour.Cream, 8, 28, 90, .9f)),
        };

    static readonly Fellow Tess = Twin(Colour.Leaf);
    static readonly Fellow Tom = Twin(Colour.Rose);

    /// <summary>She sits. How much ice cream is on her nose depends on the page. 230 × 250.</summary>
    static void Cat(
        SKCanvas c,
        float x,
        float y,
        float s,
        bool flip = false,
        string eyes = "open",
        int cream = 0,
        float lx = 0
    )
    {
        using var _ = c.At(x, y, flip ? -s : s);
        const string fur = "#E89A4E";
        c.Cut(Strip(D("M60 -20 Q150 -10 140 -80 Q130 -120 160 -130"), 24), fur, 4, Stripes("#C9743A", 7, 24, 0, .8f));
        using var body = Blob(0, -150, 50, -126, 84, -50, 66, 0, -66, 0, -84, -50, -50, -126);
        c.Cut(body, fur, 6, Stripes("#C9743A", 8, 34, 90, .7f));
        // The belly widens by 4 for each blob of cream: 3 gives 52. At 11 it would reach 84, the
        // body's widest half, so keep cream small.
        c.Cut(Oval(0, -52, 40 + cream * 4, 46), "#FBE3C0", 2);
        foreach (var side in new[] { -1, 1 })
        {
            c.Cut(Oval(side * 26, -6, 22, 13), "#FBE3C0", 3);
            c.Cut(Move(D("M-24 14 L0 -44 L24 14Z"), side * 44, -212, 1, side * 16), fur, 4);
        }
        c.Cut(Blob(0, -234, 56, -222, 76, -178, 50, -140, 0, -130, -50, -140, -76, -178, -56, -222), fur, 5);
        for (var i = -1; i <= 1; i++)
            c.Cut(Strip(Line(i * 16, -230, i * 13, -208), 7), "#C9743A", 1);
        // lx moves the muzzle by 6 per unit but the eyes, nose and mouth by 8, so the face seems
        // to turn rather than just slide.
        c.Cut(Oval(lx * 6, -158, 34, 22), "#FBE3C0", 2);
        Faces.Eye(c, lx * 8 - 28, -184, 12, eyes);
        Faces.Eye(c, lx * 8 + 28, -184, 12, eyes);
        c.Cut(Oval(lx * 8, -168, 8, 6), Colour.Rose, 1);
        c.Ink(
            D($"M{lx * 8 - 14} -154 Q{lx * 8 - 6} -146 {lx * 8} -156 Q{lx * 8 + 6} -146 {lx * 8 + 14} -154"),
            Colour.Ink,
            4
        );
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
                c.Ink(Line(side * 36, -160 + i * 9, side * 92, -168 + i * 20), Colour.Cream, 3);
        // Blobs run 19 apart from x -26, every second one 9 lower; 0 draws none.
        for (var i = 0; i < cream; i++)
            c.Cut(Leafy(-26 + i * 19, -140 + i % 2 * 9, 17, 12, 6, i), i % 2 == 0 ? "#FBD6DC" : Colour.Cream, 2);
    }

    /// <summary>Enough for a house. Foot at (x, y), 220 × 200; the fuller, the higher.</summary>
    static void Tub(SKCanvas c, float x, float y, float s, float full = 1)
    {
        using var _ = c.At(x, y, s);
        // full is meant to run from 0 to 1. Scoops sink by 50 * (1 - full), so .5 lowers them by
        // 25 behind the tub wall drawn next. At 0 there are no scoops, and a dark oval in the
        // opening replaces the drip.
        if (full > 0)
            foreach (
                var (dx, dy, r, k) in new[]
                {
                    (-52f, -172f, 50f, "#FBD6DC"),
                    (50f, -172f, 52f, Colour.Cream),
                    (0f, -206f, 56f, "#C8E6C0"),
                }
            )
                c.Cut(Leafy(dx, dy + (1 - full) * 50, r, r * .9f, 9, (int)dx + 60), k, 5);
        c.Cut(D("M-110 -160 H110 L88 0 H-88Z"), Colour.Cream, 8, Stripes(Colour.Coral, 20, 44, 0, .9f));
        c.Cut(Oval(0, -160, 112, 20), "#F0E0CC", 3);
        if (full > 0)
            c.Cut(D("M-60 -164 q10 60 24 60 q14 0 14 -58Z"), "#FBD6DC", 3);
        else
            c.Cut(Oval(0, -160, 96, 13), "#B9A29A", 1);
    }

    static void Spoon(SKCanvas c, float s = 1, string? scoop = "#FBD6DC")
    {
        // Only a scale is applied, so the caller sets the place. The origin lies on the handle,
        // which runs from 20 below it to 60 above. A null scoop leaves the spoon empty.
        using var _ = c.At(0, 0, s);
        c.Cut(Strip(D("M0 20 V-60"), 9), "#DCE6EE", 3);
        c.Cut(Oval(0, -76, 17, 24), "#DCE6EE", 3);
        if (scoop != null)
            c.Cut(Leafy(0, -84, 21, 19, 7), scoop, 3);
    }

    /// <summary>A tall house; lit is how many of its windows in a hundred. Foot at (x, y).</summary>
    static void Tower(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string colour,
        int lit,
        int seed,
        bool eyes = false
    )
    {
        c.Cut(Box(x, y - h, w, h + 20, 3), colour, 10);
        c.Cut(Box(x - 8, y - h - 12, w + 16, 24, 3), Tone(colour, .1f), 5);
        // Seeds divisible by 3 get a small structure on legs on the roof. Towers narrower than 240
        // shrink it in proportion, so 120 gives half size, and wider ones keep it at 1.
        if (seed % 3 == 0)
            using (c.At(x + w * .5f, y - h, Math.Min(1, w / 240)))
            {
                foreach (var dx in new[] { -38f, 38f })
                    c.Cut(Strip(Line(dx, 0, dx * .8f, -60), 9), Tone(colour, -.2f), 3);
                c.Cut(Box(-52, -150, 104, 96, 4), Tone(colour, .06f), 5, Wood(Dark, 16, .4f, true));
                c.Cut(D("M-64 -146 L0 -200 L64 -146Z"), Tone(colour, .16f), 4);
            }
        // One window column per full 74 of width: 240 gives 3 columns of 80. Under 74 n is 0; the
        // float division then gives infinity rather than an exception, and the column loop does
        // not run.
        var n = (int)(w / 74);
        var step = w / n;
        // Rows go on while row * 96 is below h - 70, so a height of 400 gives four, and 70 or less
        // gives none.
        for (var row = 0; row * 96 < h - 70; row++)
        for (var i = 0; i < n; i++)
        {
            // A fixed number from 0 to 99 per window, as long as seed is not negative. Seed 2, row
            // 1, column 1 gives 129 % 100 = 29, which is on from lit = 30 upwards. Raising lit
            // adds windows without putting out the ones already on.
            var dice = (seed * 31 + row * 17 + i * 43 + row * i * 7) % 100;
            var (wx, wy) = (x + step * (i + .5f), y - h + 62 + row * 96);
            var on = dice < lit;
            c.Cut(
                Box(wx - 21, wy - 27, 42, 56, 3),
                on
                    ? dice % 3 == 0
                        ? "#FFEFC0"
                        : Glow
                    : Tone(colour, -.35f),
                on ? 2 : 0
            );
            // Remainders 0 and 1 get eyes, in dark windows as well as lit ones. An odd dice then
            // adds a second pair 21 above the first.
            if (!eyes || dice % 5 > 1)
                continue;
            for (var k = 0; k <= dice % 2; k++)
                foreach (var side in new[] { -1, 1 })
                {
                    c.Fill(Oval(wx + side * 8, wy + 11 - k * 21, 6.8f), Colour.Cream);
                    c.Fill(Oval(wx + side * 8 + 1, wy + 12 - k * 21, 3.4f), Dark);
                }
        }
    }

    static void Roof(SKCanvas c, float y, string colour = "#34365F")
    {
        // The roof surface drawn next starts at y and covers the lower 20 of this parapet. y has
        // to stay under 1260 for that surface to have any height.
        c.Cut(Box(-20, y - 60, 1960, 80, 4), Tone(colour, .12f), 10, BrickJoints(Dark, 90, 40, .3f));
        c.Cut(Box(-20, y, 1960, 1260 - y, 0), colour, 6, Flecks(Tone(colour, .2f), 70, 9));
    }

    static void Stars(SKCanvas c, int n, float bottom, float s = 1)
    {
        for (var i = 0; i < n; i++)
        {
            // % 1 keeps the fraction, so x spreads over 1920 and y over bottom: star 1 is at x
            // 1449 and .57 of bottom. A larger n only adds stars; the earlier ones stay put.
            var (x, y) = (i * .7548777f % 1 * 1920, i * .5698403f % 1 * bottom);
            // Radii run from 3 to 7, with 9 more for every seventeenth star: star 0 gets 12 and
            // star 17 gets 16, all times s.
            var r = (3 + i * 7 % 5 + (i % 17 == 0 ? 9 : 0)) * s;
            if (i % 4 == 0)
                c.Cut(Star(x, y, r * 1.7f, 5, .5f, i * 13, 1), i % 8 == 0 ? "#FFE9B0" : Colour.Cream, 2);
            else
                c.Fill(Oval(x, y, r * .6f), Colour.Cream, .9f);
        }
    }
}
