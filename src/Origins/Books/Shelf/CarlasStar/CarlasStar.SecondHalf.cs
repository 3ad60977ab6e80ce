/*
 * Paints the second half of the story, from the rain to the party. Each page method gets a canvas
 * and lays down sky or wall, then props, people and the dog, since later cuts cover earlier ones.
 * Rain and Soft share Drops, and Rain also calls Porch. What has become of the star is told by
 * each page's own numbers, not by a stored value: Pinata with wet .15 in Rain and 1 in Soft, an
 * opened star built on the spot in Flop, then five loose arms, which hang about in Stove and
 * return as hats in Party.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class CarlasStar
{
    static void Drops(SKCanvas c, int n, float slant = -14, float a = .55f)
    {
        for (var i = 0; i < n; i++)
        {
            // Multiplying and taking the remainder scatters the drops without chance, so the page
            // comes out the same each time: i = 10 gives (130, 160).
            var (x, y) = (i * 211 % 1980f, i * 137 % 1210f);
            c.Ink(Line(x, y, x + slant, y + 62), "#DCE9EC", 4.5f, a);
        }
    }

    static void Porch(SKCanvas c)
    {
        c.Cut(Box(-20, 250, 700, 720, 0), "#C2703E", 10);
        using (c.InHole(Box(230, 470, 230, 470, 8), "#FFDC94", 14))
            c.Fill(Oval(345, 640, 150, 240), "#FFF0C0", .7f, 30);
        c.Cut(D("M-60 240 L770 240 L700 120 L-60 120Z"), "#8A4630", 14, Stripes("#A85A3E", 22, 60, 0, .9f));
        foreach (var x in new[] { 40f, 650f })
            c.Cut(Box(x, 236, 44, 740, 6), Colour.Cream, 9);
        c.Cut(Box(-30, 940, 790, 70, 6), "#8A4630", 9);
        foreach (var x in new[] { 150f, 560f })
        {
            c.Thread(x, 230, 330);
            Backdrop.SoftGlow(c, x, 360, 150, "#FFD98C", .7f);
            c.Cut(Oval(x, 360, 34, 42), Colour.Marigold, 5, Stripes(Colour.Coral, 5, 18, 90, .6f));
        }
    }

    static void Rain(SKCanvas c)
    {
        Yard(c, "#3B4474", "#6B6C98", "#6E5A70", "#4E4A66");
        Backdrop.SoftGlow(c, 350, 700, 560, "#FFD98C", .5f);
        Porch(c);
        c.Thread(1560, -20, 400);
        Pinata(c, 1560, 520, .86f, 6, .15f);
        // The rain comes after the star and the porch but before the puddles and the people, so no
        // streak crosses a face.
        Drops(c, 110);
        foreach (var (x, y, r) in new[] { (880f, 1120f, 130f), (1560f, 1040f, 170f), (1180f, 1170f, 90f) })
        {
            c.Fill(Oval(x, y, r, r * .2f), "#8C92BE", .7f);
            c.Ink(Oval(x, y, r * .6f, r * .11f), "#B9C0E0", 4, .8f);
        }
        Lupe.Draw(c, 330, 940, 1.15f, Mood("open", "open", lx: 1).Turn("armR", -140).Turn("armL", 10), ground: 0);
        Rosa.Draw(
            c,
            560,
            1060,
            1.12f,
            Mood("shut", "laugh", lx: -1).Turn("armL", 160).Turn("armR", -160).Turn("legL", 26).Turn("legR", -30),
            rot: -8
        );
        // The pot over Rosa has its place on the page and is not handed to her through holds, so
        // it must be moved by hand when she is.
        c.Cut(Oval(548, 560, 110, 24), "#8A4F3A", 6, Zig(Colour.Cream, 8, 26));
        Beto.Draw(
            c,
            760,
            1120,
            1.25f,
            Mood("happy", "laugh", lx: -1).Turn("armL", 100).Turn("armR", -100).Turn("legL", 40).Turn("legR", -40),
            rot: -12
        );
        Marco.Draw(
            c,
            1080,
            1110,
            1.25f,
            Mood("wide", "o", lx: -1).Turn("armL", 110).Turn("armR", -60).Turn("legL", 40).Turn("legR", -34),
            rot: -10
        );
        Luz.Draw(
            c,
            1260,
            1080,
            1.2f,
            Mood("open", "open", lx: -1).Turn("armL", 60).Turn("armR", -80).Turn("legL", 36).Turn("legR", -40),
            rot: -10
        );
        // one has thought of an umbrella. Whose it was, we don't ask.
        Dog(
            c,
            1750,
            1170,
            .95f,
            true,
            true,
            "happy",
            () =>
            {
                c.Cut(Strip(D("M0 30 L0 -210"), 11), Colour.Bark, 3);
                c.Cut(
                    D(
                        "M-190 -190 Q-160 -330 0 -338 Q160 -330 190 -190 Q150 -216 112 -190 Q60 -218 0 -190 Q-60 -218 -112 -190 Q-150 -216 -190 -190Z"
                    ),
                    Colour.Rose,
                    9,
                    Dots(Colour.Cream, 11, 56, .9f)
                );
            }
        );
    }

    // Like a wet sock.
    static void Soft(SKCanvas c)
    {
        Backdrop.Sky(c, "#2B3060", "#565A8C", 1200);
        c.Cut(Box(-20, 180, 800, 1080, 0), "#6A4A58", 12, Flecks("#7E5C6A", 60, 9));
        // The three inside have their feet at 880 to 960, well below the opening's lower edge at
        // 740, so the window frames only their upper parts.
        using (c.InHole(Box(110, 260, 540, 480, 12), "#FFDC94", 18))
        {
            c.Fill(Oval(380, 500, 260, 220), "#FFF0C0", .6f, 30);
            Marco.Draw(c, 200, 880, 1.35f, Mood("open", "shy", lx: 1), ground: 0);
            Luz.Draw(c, 575, 890, 1.35f, Mood("wide", "o", lx: 1), ground: 0);
            Carla.Draw(c, 390, 960, 1.75f, Mood("sad", "sad", lx: 1).Turn("armL", 150).Turn("armR", -150), ground: 0);
        }
        c.Ink(Line(380, 260, 380, 330), Colour.Bark, 15);
        c.Cut(Box(80, 730, 600, 44, 6), Colour.Cream, 9);
        Backdrop.SoftGlow(c, 1360, 560, 460, "#FFC98A", .35f);
        c.Ink(D("M1350 -20 Q1346 120 1360 270"), Colour.Cream, 7);
        Pinata(c, 1360, 470, 1.5f, 3, 1);
        Drops(c, 90, -6, .45f);
        foreach (var (x, y) in new[] { (1240f, 960f), (1380f, 1010f), (1500f, 930f), (1330f, 1090f), (1450f, 1080f) })
            c.Cut(D($"M{x} {y - 34} Q{x + 26} {y + 10} {x} {y + 18} Q{x - 26} {y + 10} {x} {y - 34}Z"), "#B9C6E2", 4);
        c.Fill(Oval(1370, 1170, 330, 40), "#8C92BE", .7f);
        c.Ink(Oval(1370, 1170, 170, 20), Colour.Cream, 5, .6f);
        Dog(
            c,
            1790,
            1190,
            .9f,
            true,
            true,
            "wide",
            hat: () =>
            {
                using var _ = c.At(-6, -50, rot: -10);
                Slipper(c);
            }
        );
    }

    static void Flop(SKCanvas c)
    {
        Backdrop.Sky(c, "#37407C", "#8A7FB0", 1200, Rays(960, 330, "#5A5C98", 26, .7f));
        Backdrop.SoftGlow(c, 960, 420, 760, "#FFD98C", .6f);
        c.Cut(Box(-20, 980, 1960, 260, 0), "#5A5474", 8, FloorTiles("#6C6688", 160, 6, .6f));
        // five petals, and no middle
        c.Ink(Line(1230, -30, 1230, 200), Colour.Cream, 7);
        using (c.At(1230, 400, 1.3f, 6))
        {
            for (var i = 0; i < 5; i++)
                using (c.At(0, 0, rot: i * 72))
                {
                    c.Cut(D("M-60 -50 Q-130 -190 0 -262 Q130 -190 60 -50Z"), Red, 9);
                    // Fringe gets other numbers than in Arm, for a petal is broader: half widths
                    // of 76, 62 and 48 with 7, 6 and 5 teeth.
                    for (var k = 0; k < 3; k++)
                        c.Cut(Fringe(76 - k * 14, -104 - k * 42, 7 - k), k % 2 == 0 ? "#EE6A50" : Red, 3);
                }
            c.Cut(Scallop(0, 0, 118, 20, .1f), Colour.Marigold, 8);
            // The hole has to come after the yellow disc, of which a ring about 34 wide is left.
            c.Hole(Oval(0, 0, 84), "#5A2A22", 9);
        }
        for (var i = 0; i < 58; i++)
        {
            // As t grows, the treats lie lower, larger and more widely spread. For i = 29, t is .5
            // and the sway goes up to 420 to either side; x comes to about 1426, y to about 817
            // and the scale to 1.15.
            var t = i / 58f;
            var x = 1230 + MathF.Sin(i * 2.4f) * (60 + 720 * t);
            // Treats that would land at 1860 or beyond, too near the right edge, are left out. The
            // left needs no such check: the widest sway is about 768, which ends at x 462.
            if (x is < 1860)
                Treat(c, x, 390 + 640 * MathF.Pow(t, .8f) + i * 31 % 60, .8f + t * .7f, i, i * 47);
        }
        (Fellow Who, float X)[] all = [(Luz, 200), (Marco, 570), (Beto, 1130), (Carla, 1480)];
        foreach (var (i, (who, x)) in all.Index())
            who.Draw(
                c,
                x,
                1120,
                1.45f,
                Mood(i % 2 == 0 ? "wide" : "happy", "open", ly: -1).Turn("armL", 150).Turn("armR", -150)
            );
        // he catches what he can
        Dog(c, 830, 1190, .95f, mouth: () => Treat(c, 24, 10, 1.1f, 0, 0));
    }

    static void Stove(SKCanvas c)
    {
        Backdrop.Wall(c, "#B9603E", Both(Flecks("#CB7650", 90, 9), Stripes("#C56C48", 60, 240, 0, .4f)));
        c.Cut(Box(-20, 1040, 1960, 220, 0), "#7A3F34", 8, FloorTiles("#8C4E40", 170, 7, .7f));
        // stove
        Backdrop.SoftGlow(c, 420, 860, 460, "#FFB45E", .6f);
        c.Cut(Box(330, -20, 110, 560, 4), "#3A3238", 10);
        c.Cut(Box(170, 520, 430, 560, 20), "#3A3238", 14);
        using (c.InHole(Box(240, 760, 290, 220, 16), "#5A2A22", 12))
        {
            // h is how far a flame's tip stands above 980, the lower edge of the opening, so the
            // tips are at 860, 790 and 850. The outlines run on down to 1000, past that edge.
            foreach (
                var (x, h, k) in new[]
                {
                    (310f, 120f, Colour.Coral),
                    (385f, 190f, Colour.Marigold),
                    (460f, 130f, Colour.Coral),
                }
            )
                c.Cut(D($"M{x} {980 - h} Q{x + 60} 930 {x} 1000 Q{x - 60} 930 {x} {980 - h}Z"), k, 4);
        }
        c.Cut(D("M230 520 Q220 430 300 420 H420 Q500 430 490 520Z"), Colour.Teal, 8, Dots(Colour.Cream, 7, 34, .8f));
        c.Ink(D("M-20 150 Q480 250 980 130"), Colour.Cream, 6);
        // Three arms hang here, Carla holds one and the dog has the last: together the five of the
        // page's text. Add or take away one and the count breaks.
        foreach (var (i, x) in new[] { 130f, 290f, 620f }.Index())
        {
            // This is a sine set near the cord, not read from it: at x 290 it gives about 205,
            // while the cord lies near 191. The peg reaches 18 above y, to about 187, and so still
            // grips it. A new cord needs new numbers here.
            var y = 182 + 28 * MathF.Sin(x / 940 * MathF.PI);
            using (c.At(x, y - 30, .9f, 180 + i * 4 - 4))
                Arm(c);
            c.Cut(Box(x - 8, y - 18, 16, 46, 3), Colour.Bark, 3);
            for (var k = -1; k <= 1; k += 2)
                c.Cut(Strip(D($"M{x + k * 50} {y + 60} q-16 -30 0 -56"), 9), "#FFF6E6", 1, null, .3f, 0, .4f);
        }
        Carla.Draw(
            c,
            800,
            1130,
            1.75f,
            Mood("happy", "open", lx: 1).Turn("armR", -98).Turn("armL", 10),
            holds: new()
            {
                ["armR"] = () =>
                {
                    using var _ = c.At(0, 40, .8f, 96);
                    Arm(c);
                },
            }
        );
        Beto.Draw(c, 1180, 1130, 1.6f, Mood("wide", "open", lx: -1).Turn("armL", 110).Turn("armR", -20));
        Marco.Draw(c, 1440, 1110, 1.6f, Mood("happy", "smile", lx: -1).Turn("armL", 30).Turn("armR", -150));
        // the fifth
        Dog(
            c,
            1800,
            1180,
            1.15f,
            true,
            true,
            "happy",
            () =>
            {
                using var _ = c.At(20, 40, .8f, 30);
                Arm(c);
            }
        );
    }

    // And there it all is again: paper, slipper, stick, taco, umbrella, orange.
    static void Party(SKCanvas c)
    {
        Backdrop.Sky(c, "#232A60", "#5A4E8A", 700);
        Backdrop.HangingStars(c, 5, 8, 1000, 20, 1900, 160);
        c.Cut(Box(-20, 520, 1960, 460, 0), "#A8643E", 10, Flecks("#BA7850", 60, 9));
        c.Cut(Box(-20, 500, 1960, 44, 6), "#7E4632", 6);
        c.Cut(Box(-20, 930, 1960, 320, 0), "#54486E", 8, FloorTiles("#665A82", 160, 6, .6f));
        Picado(c, -40, 330, 980, 330, 60, 8, 1.1f);
        Picado(c, 960, 330, 1980, 250, 60, 8, 1.1f);
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (110 + i * 245f, 560 + i % 2 * 46f);
            c.Thread(x, 380, y - 30);
            Backdrop.SoftGlow(c, x, y, 130, "#FFD98C", .6f);
            c.Cut(Oval(x, y, 32, 38), i % 2 == 0 ? Colour.Marigold : Colour.Coral, 5);
        }
        (Fellow Who, float X, float S)[] row =
        [
            (Luz, 230, 1.45f),
            (Beto, 500, 1.5f),
            (Carla, 770, 1.55f),
            (Marco, 1120, 1.5f),
        ];
        foreach (var (i, (who, x, s)) in row.Index())
        {
            // up is 0, 70, 0, 70 along the row, so Beto and Marco are in the air. Their puddles
            // stay at 1130 and get no splash, since they have not landed.
            var up = i % 2 * 70f;
            c.Fill(Oval(x, 1130, 150, 26), "#8C8AC0", .7f);
            for (var k = -2; k <= 2; k++)
                if (up == 0)
                    c.Cut(
                        D(
                            $"M{x + k * 60} 1120 q{k * 10 + 8} -{60 - Math.Abs(k) * 12} {k * 16} -{70 - Math.Abs(k) * 14} q-16 30 {-k * 16} {70 - Math.Abs(k) * 14}Z"
                        ),
                        "#B9C0E8",
                        3
                    );
            // with makes a copy, so the shared Fellow keeps a bare head on the other pages. The
            // new Top calls the old one through who, not through hatted, which would call itself
            // without end, and adds the hat after the hair. Top may be null, hence the question
            // mark.
            var hatted = who with
            {
                Top = k =>
                {
                    who.Top?.Invoke(k);
                    Hat(k, 1, i * 5 - 8);
                },
            };
            hatted.Draw(
                c,
                x,
                1130 - up,
                s,
                Mood("happy", "laugh")
                    .Turn("armL", 130 - i * 14)
                    .Turn("armR", -120 - i * 8)
                    .Turn("legL", up > 0 ? 30 : 6)
                    .Turn("legR", up > 0 ? -30 : -6),
                rot: i % 2 * 8 - 4,
                ground: 0
            );
        }
        // From here to the end of the method everything is placed in this frame, so the heap and
        // the dog on it can be moved as one. The pieces repeat what the dog had in its mouth
        // before: stick, umbrella, red paper, slipper, orange and taco. Stick, Slipper and Treat
        // are shared methods, but umbrella, paper and taco are drawn anew, so a change to them on
        // their own pages has to be made here as well.
        using var _ = c.At(1650, 1130, 1.1f);
        Stick(c, Line(-250, -30, 200, -70));
        c.Cut(
            D("M-220 -10 Q-200 -150 -70 -170 Q70 -150 90 -10 Q50 -34 12 -10 Q-60 -36 -110 -10 Q-170 -34 -220 -10Z"),
            Colour.Rose,
            9,
            Dots(Colour.Cream, 11, 56, .9f)
        );
        c.Cut(Strip(D("M120 10 Q180 -60 140 -110 Q120 -150 190 -160"), 17), Red, 4);
        using (c.At(150, -10, 1.2f, -8))
            Slipper(c);
        Treat(c, -170, 14, 1.2f, 0, 0);
        c.Cut(D("M10 34 Q30 -36 90 -16 Q130 14 116 44Z"), "#F0C860", 5);
        c.Cut(Leafy(64, -4, 46, 14, 7), Colour.Leaf, 3);
        // The fifth hat, after the four in the row. Inside the heap's frame (-60, -140) is about
        // (1584, 976) on the page, and the dog's scale is 1.1 times 1.1, or 1.21.
        Dog(c, -60, -140, 1.1f, true, true, "happy", hat: () => Hat(c, .9f, -8));
    }
}
