/*
 * Paints the later scenes of the book, from the two sticks to the snug sleepers, each as one
 * method that gets a canvas and leaves its picture there. A scene begins with its wall or sky and
 * works towards the front, since whatever is drawn later covers what is there. Body, Knitted and
 * Part measure a path in shares from 0 at its start to 1 at its end, so skin, knitting and cuff
 * meet only when their shares agree. Needle and Wool are props for several scenes, and Spiral is
 * the sleeping group that Snug places.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

public static partial class SockForSam
{
    // A ball of wool rises behind her like the sun.
    static void Sticks(SKCanvas c)
    {
        Backdrop.Wall(c, "#3F7F7E", Rays(1350, 700, "#5A9692", 22, .7f));
        // With its centre at y 640 and a radius of 480 the ball reaches down to 1120. The hill
        // that follows has its edge near 960 and hides the foot; drawn in the other order, the
        // ball would lie in front of the hill.
        Wool(c, 1350, 640, 480);
        c.Torn(
            Backdrop.HillShape(200, 1020, 700, 1000, 1300, 960, 1900, 1000),
            Earth,
            12,
            9,
            Flecks(Tone(Earth, .25f), 90, 9)
        );
        // Arms and needles use the same angles with opposite signs, which makes the pose a mirror
        // image.
        Duck.Draw(
            c,
            1350,
            1090,
            2.1f,
            Mood(mouth: "smile", ly: -.4f).Turn("armL", 118).Turn("armR", -118),
            holds: new() { ["armL"] = () => Needle(c, 28), ["armR"] = () => Needle(c, -28) }
        );
        using var line = D("M330 960 C380 1120 180 1160 -60 1120");
        Body(c, line, 110);
        // The head comes after the body, so that it covers the cut end of the line. The sock comes
        // after both and lies on top as a hat.
        Head(c, 340, 880, 1.7f, Mood("wide", "o", lx: 1.2f, ly: -.8f), 10);
        Sock(c, 316, 700, .8f, Colour.Coral, Colour.Cream, 14);
        c.Cut(Strip(D("M900 1000 Q700 1140 560 1090 T420 1160"), 13), Colour.Cream, 4);
    }

    /// <summary>
    /// The stick runs from 70 above the origin to 210 below it, and it turns around the origin. The
    /// caller must therefore have moved the canvas to the point where it is held. The turn lasts
    /// until the method returns.
    /// </summary>
    static void Needle(SKCanvas c, float rot)
    {
        using var _ = c.At(0, 0, rot: rot);
        c.Cut(Strip(D("M0 -70 V210"), 13), Colour.Kraft, 4, Wood(Colour.Bark, 5, .4f, true));
        c.Cut(Oval(0, -74, 15), Colour.Coral, 3);
    }

    static void Wool(SKCanvas c, float x, float y, float r, string colour = Colour.Cream)
    {
        c.Cut(Oval(x, y, r), colour, r * .05f);
        c.Save();
        // The strands run from -1.1 r to 1.1 r, past the rim on both sides, and only this clip
        // trims them to the ball. It holds until Restore, so anything else drawn before that would
        // be trimmed too.
        c.ClipPath(Oval(x, y, r), SKClipOperation.Intersect, true);
        // Four layers of eleven strands, turned by 0, 47, 94 and 141 degrees around the centre.
        // Each layer is also pushed aside by (turn - 1.5) * .3 r: with r at 100 the ends of layer
        // 0 lie from -90 to 0 and those of layer 3 from 0 to 90, so the bundles cross at different
        // places.
        for (var turn = 0; turn < 4; turn++)
        for (var i = -5; i <= 5; i++)
            using (c.At(x, y, rot: turn * 47))
                c.Ink(
                    D(
                        $"M{-r * 1.1f} {i * r * .09f + (turn - 1.5f) * r * .3f} Q0 {i * r * .09f - r * .34f + (turn - 1.5f) * r * .3f} {r * 1.1f} {i * r * .09f + (turn - 1.5f) * r * .3f}"
                    ),
                    Tone(colour, turn % 2 == 0 ? -.22f : -.12f),
                    r * .018f,
                    .75f
                );
        c.Restore();
    }

    // She has run out of wool, and takes the sun.
    static void Sunset(SKCanvas c)
    {
        Backdrop.Sky(c, "#5A4B86", "#F39A62", 860);
        foreach (var (x, y, w) in new[] { (420f, 500f, 300f), (1500f, 430f, 360f), (900f, 610f, 260f) })
            c.Cut(Blob(x - w, y, x - w * .3f, y - 22, x + w, y, x + w * .2f, y + 20), "#D9787A", 4);
        // The sun is a ball of wool, and the strip cut further down has the same yellow, so it
        // reads as a strand pulled from it; change both colours together. The ball reaches down to
        // 1060, and the next hill covers it from about 850.
        Wool(c, 1220, 760, 300, "#F6C052");
        c.Torn(Backdrop.HillShape(200, 860, 700, 820, 1200, 850, 1800, 800), "#6B3A58", 10, 8, null, "#F3B58A");
        Gum(c, 1690, 850, .86f, true, "#4C2F56");
        c.Torn(Backdrop.HillShape(200, 1060, 700, 1000, 1300, 1060, 1900, 1040), "#3F2748", 12, 9, null, "#B5707E");
        c.Cut(Strip(D("M1010 840 Q860 760 780 850 T640 880"), 12), "#F6C052", 3);
        Duck.Draw(
            c,
            560,
            1040,
            1.2f,
            Mood("shut", "smile").Turn("armL", -34).Turn("armR", 34),
            holds: new()
            {
                ["armL"] = () =>
                {
                    // Shrinks the needle around the hand from 280 to 224 long, and Needle adds its
                    // turn inside that. The using ends with the lambda, so the other hand does not
                    // inherit the scale.
                    using var _ = c.At(0, 0, .8f);
                    Needle(c, -120);
                },
                ["armR"] = () =>
                {
                    using var _ = c.At(0, 0, .8f);
                    Needle(c, 120);
                },
            }
        );
        using var line = D("M560 930 C540 1060 700 1090 900 1060 C1130 1030 1290 1110 1960 1120");
        Knitted(c, line, 74, .02f, 1, 26);
        foreach (var (word, x, y, r) in new[] { ("click", 330f, 760f, -12f), ("clack", 800f, 690f, 10f) })
            using (c.At(x, y, rot: r))
                c.Word(word, 0, 0, 54, "#F6C052", lift: 3);
    }

    // Three trees, a truck with three trailers, and who sleeps in the way, is knitted in.
    static void Truck(SKCanvas c)
    {
        Backdrop.Sky(c, "#1F2756", "#5C6FA6", 900);
        Backdrop.HangingStars(c, 11, 8, 60, 40, 980, 220);
        Backdrop.CrescentMoon(c, 1700, 470, 76, -40);
        c.Torn(Backdrop.HillShape(200, 700, 700, 680, 1300, 710, 1900, 680), "#3B4478", 8, 7);
        foreach (var (x, s, sleeps) in new[] { (250f, 1.1f, false), (700f, 1.24f, true), (1180f, 1.05f, false) })
            Gum(c, x, 800, s, sleeps, "#4F7480");
        using var around = D(
            "M-40 700 C160 560 380 620 360 700 C340 780 480 372 700 372 C930 372 880 720 1100 640 C1380 580 1420 720 1300 760"
        );
        // Laid on after the trees, the band passes across all three of them, sleeper and all.
        // Drawn earlier, it would run behind the trunks.
        Knitted(c, around, 84, 0, 1, 30);
        c.Torn(
            Backdrop.HillShape(200, 860, 700, 850, 1300, 870, 1900, 850),
            "#5A4A6E",
            10,
            8,
            Flecks("#76648A", 90, 9)
        );
        c.Cut(Box(-20, 1070, 1960, 160, 0), "#33365C", 6);
        // Trailers start 430 apart and are 406 wide, which leaves gaps of 24. The wheels reach up
        // to 1044 and the box down to 1060, so they overlap by 16 and must be cut after the box to
        // lie in front.
        foreach (var x in new[] { 90f, 520f, 950f })
        {
            c.Ground(x + 200, 1106, 420);
            c.Cut(Box(x, 900, 406, 160, 12), Colour.Egg, 9, Stripes(Tone(Colour.Egg, -.2f), 8, 36, 0, .6f));
            foreach (var wheel in new[] { 70f, 150f, 330f })
                c.Cut(Oval(x + wheel, 1080, 36), Colour.Ink, 5);
        }
        c.Cut(
            D("M1390 1062 V880 Q1390 850 1420 850 H1560 Q1610 860 1626 950 L1700 968 Q1720 976 1720 1062Z"),
            Colour.Coral,
            10
        );
        // The window needs the cab beneath it, and the head has to be drawn before this using
        // ends, while the hole is open.
        using (c.InHole(Poly(12, 1480, 876, 1560, 876, 1596, 954, 1480, 954), "#FBE0A2", 8))
            Wombat.Head(c, 1532, 940, .5f, Mood("wide", "o", lx: -1));
        foreach (var wheel in new[] { 1460f, 1650f })
            c.Cut(Oval(wheel, 1080, 42), Colour.Ink, 5);
        Backdrop.SoftGlow(c, 1760, 1030, 170, "#FFE9A8", .7f);
        using var below = D("M-40 1170 C500 1130 1100 1200 1960 1160");
        Knitted(c, below, 66, 0, 1, 36);
        // Her y of 850 is the top edge of the cab, so Duck and cab have to be moved together.
        Duck.Draw(
            c,
            1560,
            850,
            .62f,
            Mood("happy").Turn("armL", -34).Turn("armR", 34),
            ground: 0,
            holds: new()
            {
                ["armL"] = () =>
                {
                    using var _ = c.At(0, 0, .7f);
                    Needle(c, -120);
                },
                ["armR"] = () =>
                {
                    using var _ = c.At(0, 0, .7f);
                    Needle(c, 120);
                },
            }
        );
    }

    static void Tug(SKCanvas c)
    {
        Backdrop.Sky(c, "#F7C98E", "#FBE7C4", 800);
        c.Cut(Oval(380, 560, 150), "#FFF3D0", 3);
        c.Torn(Backdrop.HillShape(200, 720, 700, 690, 1300, 720, 1900, 690), "#E0A27C", 8, 7);
        c.Torn(
            Backdrop.HillShape(200, 950, 700, 930, 1300, 960, 1900, 930),
            Earth,
            12,
            9,
            Flecks(Tone(Earth, .25f), 90, 9)
        );
        using var line = D(
            "M1560 560 C1500 760 1320 800 1120 770 C900 740 860 860 700 860 C560 860 500 800 330 850 C180 890 60 830 -60 850"
        );
        // The path starts at the head on the right. Skin covers 0 to .34 and knitting .3 to 1, so
        // no gap can open between them. The cuff from .29 to .34 hides the join, being 224 wide
        // against 200 for the knitting and 150 for the skin. To pull the sock higher, lower all
        // these shares together.
        Knitted(c, line, 200, .3f, 1, 17);
        Body(c, line, 150, 0, .34f);
        using (var cuff = Strip(Part(line, .29f, .34f), 224, false))
            c.Cut(cuff, Colour.Coral, 12, Stripes(Tone(Colour.Coral, -.2f), 8, 26, 70));
        Head(c, 1560, 500, 2.5f, Mood("happy", "open"), 8);
        // what is inside looks out at the side
        foreach (var (x, y) in new[] { (520f, 800f), (250f, 830f) })
            c.Cut(Oval(x, y, 66, 44), "#9AA0AE", 5);
        c.Cut(Leafy(250, 748, 32, 30, 8, 2), "#9AA0AE", 4);
        c.Cut(Leafy(366, 746, 32, 30, 8, 2), "#9AA0AE", 4);
        // Cut after the ears, so that the head covers their inner parts.
        c.Cut(Blob(308, 722, 364, 740, 370, 790, 308, 820, 246, 790, 252, 740), "#A9AFBC", 5);
        Faces.Eye(c, 284, 772, 9, "shut");
        Faces.Eye(c, 334, 772, 9, "shut");
        c.Cut(Oval(309, 784, 12, 17), Colour.Ink, 3);
        Roo.Draw(
            c,
            1210,
            1130,
            1.24f,
            Mood("shut", "open").Turn("armL", 120).Turn("armR", -150).Turn("legL", 26),
            rot: -12
        );
        Wombat.Draw(c, 860, 1150, 1.2f, Mood("shut", "o").Turn("armL", 150).Turn("armR", -150));
        Duck.Draw(c, 1700, 1130, 1.3f, Mood(mouth: "open", lx: -1, ly: -.6f).Turn("armL", 110).Turn("armR", -50));
    }

    // From above, as one looks at a bed: there is room for all.
    static void Snug(SKCanvas c)
    {
        Backdrop.Wall(c, "#39305E", Both(Flecks("#544A80", 150, 12), Rays(1060, 640, "#433A6C", 18, .5f)));
        Wool(c, 330, 960, 150);
        // The needles cross at the centre of the ball, 82 degrees apart. At does the turning here,
        // so Needle gets 0.
        foreach (var turn in new[] { 46, 128 })
            using (c.At(330, 960, 1.3f, turn))
                Needle(c, 0);
        // The whole group is shrunk and shifted at once: the snake's head at (1040, 630) lands
        // near (1165, 694). Wall, wool and letters stay outside this using and keep the
        // coordinates of the page.
        using (c.At(250, 140, .88f))
            Spiral(c);
        for (var i = 0; i < 3; i++)
            c.Word("z", 1290 + i * 54, 300 - i * 56, 60 + i * 18, "#F6C98E", lift: 3);
    }

    static void Spiral(SKCanvas c)
    {
        Backdrop.SoftGlow(c, 1060, 620, 900, "#FFC98A", .5f);
        // The line starts in the middle, at the snake's head, and winds outwards, so small shares
        // lie near the head and Duck lies at the far end.
        using var line = D(
            "M1060 610 C1160 500 1290 620 1230 740 C1130 900 860 850 830 640 C800 380 1060 270 1270 340 C1560 440 1600 760 1440 930 C1230 1130 860 1130 640 960 C400 760 420 480 560 330"
        );
        // The shadow is 260 wide and the knitting 196, so 32 of it shows on each side. It has to
        // come first.
        c.Fill(Strip(line, 260), "#1C1538", .5f, 30);
        Knitted(c, line, 196, .05f, 1, 34);
        // Spans .04 to .075 and so hides the edge where the knitting begins at .05. The head
        // follows, because it has to cover the start of the line.
        using (var cuff = Strip(Part(line, .04f, .075f), 214, false))
            c.Cut(cuff, Colour.Coral, 10);
        Head(c, 1040, 630, 2f, Mood("shut", "smile"), -20);
        Duck.Head(c, 566, 350, 1.35f, Mood("shut", "sleep"), rot: -24);
        c.Cut(
            D("M470 430 Q560 380 668 432 Q690 520 640 560 Q540 590 480 540Z"),
            wool[1],
            9,
            Stripes(wool[0], 22, 48, 80)
        );
        Roo.Curled(c, 1400, 690, 1.05f, true);
        Wombat.Curled(c, 760, 1000, 1f);
        Koala(c, 1180, 1010, .92f);
    }
}
