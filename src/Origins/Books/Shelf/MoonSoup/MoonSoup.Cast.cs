/*
 * Holds the figures and props that the pages of this book share. The figures are Fellow values
 * whose drawing steps are lambdas: Child builds Mei and the cousins with one cut of hair and
 * jacket, while Grandpa is spelled out by hand. The props are static methods that paint back to
 * front on the canvas they are given. Soup works straight from the page position and radius it
 * receives; the others shift the canvas with At and then draw in local coordinates.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

// Two cooks, many cousins, and one who watches from above.
public static partial class MoonSoup
{
    const string Light = "#FBE29A";
    const string Broth = "#E0A04A";
    const string Hair = "#2A2130";

    static readonly Fellow Mei = Child(
        "#F1CBA0",
        Colour.Coral,
        c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Cut(Oval(side * 58, -62, 27, 25), Hair, 4);
                c.Cut(Oval(side * 48, -44, 9), Colour.Marigold, 2);
            }
        }
    );

    /// <summary>
    /// The sleeve colour, the trunk colour in Clothes and the skin colour are repeated by hand in
    /// Waiting, where his arm is drawn separately, so change them together.
    /// </summary>
    static readonly Fellow Grandpa = new("#E3B488")
    {
        Tall = 1.3f,
        Wide = 1.2f,
        Eye = 11,
        Sleeve = "#3D5C8C",
        Leg = Colour.Ink,
        Shoe = Colour.Ink,
        Snout = (c, p) =>
        {
            c.Cut(
                D("M-50 4 Q-20 -8 0 4 Q20 -8 50 4 Q44 60 0 96 Q-44 60 -50 4Z"),
                "#F4F0F2",
                4,
                Stripes("#D9D2DC", 3, 13, 0, .8f)
            );
            Faces.Lips(c, 0, 22, 10, p.Mouth);
        },
        Top = c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Cut(Strip(D($"M{side * 14} -18 Q{side * 28} -30 {side * 44} -18"), 9), "#F4F0F2", 1.5f);
        },
        Behind = (c, _) =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Cut(Oval(side * 76, -6, 16, 24), "#E9E3EA", 3);
        },
        Nape = c => c.Cut(And(Oval(0, 10, 78, 52), Box(-90, 0, 180, 80, 0)), "#E9E3EA", 2),
        Clothes = (c, trunk) => c.Cut(trunk, "#3D5C8C", 2),
        Front = (c, _) =>
        {
            for (var i = 0; i < 4; i++)
                c.Cut(
                    Join(Oval(-8, -160 + i * 34, 5), Oval(8, -160 + i * 34, 5), Box(-10, -163 + i * 34, 20, 6, 3)),
                    Colour.Cream,
                    1
                );
        },
    };

    /// <summary>
    /// Cousins picks these by index and pairs each with a place, arm angles and, for index 1, empty
    /// hands, so keep the order. The entries with a with block are copies from Child that have some
    /// settings replaced, such as Gap going from 2 to 2.4.
    /// </summary>
    static readonly Fellow[] cousins =
    [
        Child(
            "#EFC596",
            Colour.Teal,
            c => c.Cut(Poly(3, -70, -40, -64, -96, -34, -74, -10, -108, 14, -76, 44, -100, 66, -40), Hair, 3)
        ),
        Child("#F3D2AC", Colour.Marigold, c => c.Cut(Oval(0, -88, 32, 28), Hair, 4)),
        Child("#E6B98A", Colour.Plum, null) with
        {
            Tall = 1.35f,
            Wide = 1.15f,
            Gap = 2.4f,
            Eye = 11,
        },
        Child(
            "#F1CBA0",
            Colour.Leaf,
            c =>
            {
                foreach (var side in new[] { -1, 1 })
                {
                    c.Cut(Strip(D($"M{side * 66} -10 Q{side * 110} 20 {side * 104} 76"), 24), Hair, 3);
                    c.Cut(Oval(side * 106, 60, 15, 11), Colour.Coral, 2);
                }
            }
        ),
        Child("#F3D2AC", "#5FA0C8", null) with
        {
            Tall = .8f,
            Eye = 15,
            Snout = (c, _) => c.Cut(Oval(0, 24, 17), Colour.Coral, 3),
        },
    ];

    static Fellow Child(string skin, string jacket, Action<SKCanvas>? hairdo) =>
        new(skin)
        {
            Gap = 2,
            Sleeve = jacket,
            Leg = Colour.Ink,
            Shoe = Colour.Coral,
            Behind = (c, back) =>
            {
                // Extra hair goes down first so that the head-sized oval can overlap its roots; a
                // null hairdo adds nothing. Seen from behind, that oval is left out.
                hairdo?.Invoke(c);
                if (!back)
                    c.Cut(Oval(0, -10, 86, 74), Hair, 4);
            },
            Nape = c => c.Cut(Oval(0, -6, 82, 74), Hair, 3),
            Top = c =>
                c.Cut(
                    D("M0 -74 Q-84 -76 -82 16 Q-66 6 -62 -20 L-20 -14 L24 -18 L62 -16 Q66 8 82 16 Q84 -76 0 -74Z"),
                    Hair,
                    3
                ),
            Clothes = (c, trunk) =>
            {
                c.Cut(trunk, jacket, 2, Dots(Tone(jacket, .35f), 5, 26, .7f));
                // And keeps only the part of the trim that lies on the trunk, so it cannot stick
                // out whatever trunk shape is passed in.
                c.Cut(And(trunk, Strip(D("M-20 -160 Q20 -110 10 -20"), 7)), Colour.Cream, 1.5f);
            },
        };

    /// <summary>The moon. On it lives a rabbit, who sees all of this.</summary>
    static void Moon(SKCanvas c, float x, float y, float r, string doing = "look", string eyes = "open")
    {
        Backdrop.SoftGlow(c, x, y, r * 2.1f, Light, .5f);
        c.Cut(Oval(x, y, r), Light, 5, Dots("#F3D27C", r * .07f, r * .5f, .5f));
        // The rabbit is laid out for a radius of 190: there s is 1, and a radius of 95 gives .5.
        // Its foot stays at 150/190 of the radius below the centre at every size.
        var s = r / 190;
        using var _ = c.At(x, y + 150 * s, s);
        // Of the doing words, gasp, point and up change the pose. Look, or a word not tested here,
        // falls through to the resting arms, a smile and an ly of 1.
        const string fur = "#E9C469";
        (
            Rabbits.Of(fur) with
            {
                Eye = 11,
                Behind = (k, back) =>
                {
                    using (k.At(-34, -46, rot: -14))
                        k.Cut(D("M-20 8 C-34 -50 -22 -100 0 -104 C22 -100 34 -50 20 8Z"), fur, 1.5f);
                    using (k.At(34, -44, rot: 24))
                        k.Cut(D("M-20 8 C-34 -50 -22 -100 0 -104 C22 -100 34 -50 20 8Z"), fur, 1.5f);
                },
            }
        ).Draw(
            c,
            0,
            0,
            .82f,
            Mood(eyes, doing == "gasp" ? "o" : "smile", ly: doing == "up" ? 0 : 1)
                .Turn(
                    "armL",
                    doing == "gasp" ? 150
                        : doing == "point" ? 50
                        : 10
                )
                .Turn("armR", doing == "gasp" ? -150 : -10),
            ground: 0
        );
    }

    internal static void Pot(SKCanvas c, float x, float y, float s, bool moon = false)
    {
        // The origin is the bottom of the pot and the rim lies 270 above it, so at s = 1.25 the
        // rim is about 337 over y. The handles come before the belly, which hides their inner
        // halves.
        using var _ = c.At(x, y, s);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Minus(Oval(side * 250, -190, 56, 44), Oval(side * 250, -190, 28, 20)), Tone(Colour.Coral, -.15f), 6);
        c.Cut(
            D("M-250 -270 H250 Q262 -20 150 0 H-150 Q-262 -20 -250 -270Z"),
            Colour.Coral,
            12,
            Dots(Colour.Cream, 17, 84, .85f)
        );
        c.Cut(Oval(0, -270, 262, 50), Tone(Colour.Coral, .12f), 5);
        c.Cut(Oval(0, -268, 236, 38), Broth, 2);
        if (moon)
            c.Cut(Oval(30, -266, 84, 20), Light, 3);
    }

    /// <summary>The soup from above, and what floats in it.</summary>
    static void Soup(SKCanvas c, float x, float y, float r, int leaves = 14)
    {
        c.Cut(Oval(x, y, r * 1.14f), Colour.Coral, 18, Dots(Colour.Cream, r * .04f, r * .2f, .85f));
        c.Cut(Oval(x, y, r * 1.03f), Tone(Colour.Coral, -.25f), 4);
        using var _ = c.InHole(Oval(x, y, r), Broth, r * .05f);
        for (var i = 1; i < 5; i++)
            c.Ink(Oval(x, y, r * i * .24f), Tone(Broth, .25f), r * .016f, .6f);
        for (var i = 0; i < leaves; i++)
        {
            // The remainder runs from 0 to 43, so d lies between .5 and .93 of r; for i = 2 it is
            // 74 % 44 = 30, giving .8. With the leaf's own .05 added, the outermost edge stays
            // inside the bowl. The angle step of 2.4 radians, about 137.5 degrees, keeps
            // successive leaves apart.
            var (a, d) = (i * 2.4f, r * (.5f + i * 37 % 44 * .01f));
            c.Cut(
                Minus(
                    Oval(x + d * MathF.Cos(a), y + d * MathF.Sin(a), r * .05f),
                    Oval(x + d * MathF.Cos(a), y + d * MathF.Sin(a), r * .025f)
                ),
                Colour.Leaf,
                3
            );
        }
    }

    static void Spoon(SKCanvas c, float x, float y, float s, float rot)
    {
        // The stem ends 420 above the origin, which lies in the bowl of the spoon. Passing y = 420
        // * s therefore puts the end of the stem at 0, which is how the hand-held spoons are
        // placed: 210 at .5, 109 at .26.
        using var _ = c.At(x, y, s, rot);
        c.Cut(Strip(D("M0 -60 V-420"), 30), "#DCE6EE", 8);
        c.Cut(D("M-18 -96 C-80 -40 -72 74 0 76 C72 74 80 -40 18 -96Z"), "#DCE6EE", 8);
        c.Cut(D("M0 -62 C-52 -30 -50 54 0 56 C50 54 52 -30 0 -62Z"), "#B9CADA", 2);
    }

    static void Steam(SKCanvas c, float x, float y, float s, float a = .55f)
    {
        for (var i = -1; i <= 1; i++)
            using (c.At(x + i * 80 * s, y - Math.Abs(i) * 10, s))
                c.Cut(Strip(D("M0 0 Q-46 -60 0 -120 T0 -240"), 24), "#FFF6E6", 2, null, .4f, 0, a);
    }

    static void Lantern(SKCanvas c, float x, float y, float s, float top)
    {
        // top is a height in the caller's coordinates, so the thread has to be drawn before At
        // moves and scales the canvas.
        c.Thread(x, top, y - 60 * s);
        Backdrop.SoftGlow(c, x, y, 170 * s, "#FFC98A", .5f);
        using var _ = c.At(x, y, s);
        c.Cut(Oval(0, 0, 62, 50), Colour.Coral, 6, Stripes(Tone(Colour.Coral, .25f), 6, 22, 0, .9f));
        foreach (var side in new[] { -1, 1 })
            c.Cut(Box(-26, side * 48 - 6, 52, 12, 4), Colour.Marigold, 3);
        c.Cut(Strip(D("M0 54 V96"), 7), Colour.Marigold, 2);
    }

    /// <summary>A house with a bent roof. 700 wide.</summary>
    static void House(SKCanvas c, float x, float y, float s, string wall = "#7C4A5E")
    {
        using var _ = c.At(x, y, s);
        c.Cut(Box(-280, -260, 560, 264, 4), wall, 10, Stripes(Tone(wall, .12f), 12, 60, 0, .6f));
        // Before scaling, the eaves run from -400 to 400 over walls 560 wide, so at s = .8 the
        // roof covers 640. It is drawn after the walls and hides their top edge.
        c.Cut(
            D(
                "M-400 -230 Q-330 -260 -300 -330 Q-200 -420 0 -424 Q200 -420 300 -330 Q330 -260 400 -230 Q300 -236 0 -240 Q-300 -236 -400 -230Z"
            ),
            "#2F5560",
            12,
            Stripes("#3F6A74", 12, 40, 0, .8f)
        );
        foreach (var side in new[] { -1, 1 })
            using (c.InHole(Box(side * 170 - 60, -190, 120, 110, 6), "#FFD98C", 8))
            {
                c.Ink(Line(side * 170, -190, side * 170, -80), wall, 7);
                c.Ink(Line(side * 170 - 60, -136, side * 170 + 60, -136), wall, 7);
            }
        c.Hole(Arch(0, 4, 120, 200), "#FFE6B0", 10);
    }
}
