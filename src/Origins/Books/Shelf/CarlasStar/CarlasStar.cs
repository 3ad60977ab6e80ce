/*
 * Defines the book, which pairs each page's text with the method that paints it, and paints the
 * cover, the sheet and the pages up to the children sitting under the star. Book is given
 * delegates; a page method called with a canvas draws from back to front, using the people and
 * props of the cast. The pages share no changing state, but they do share a thread: the dog
 * carries something off in Kitchen, Ladder, Swing and Mouths, and Party brings those things back,
 * so the order of the pages and the props belong together.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>A paper star full of treats, and nobody hits it. A dog needs one thing from every page.</summary>
public static partial class CarlasStar
{
    /// <summary>
    /// Method groups are passed, not the people themselves. That matters because C# sets no order
    /// between static fields spread over several parts of a class: naming Luz or Carla in this
    /// initializer could find her not yet made. Stick here is the page, as the other Stick wants a
    /// path too.
    /// </summary>
    public static readonly PictureBook Book = new(
        "CarlasStar",
        "ar",
        "#D8412F",
        Cover,
        Sheet,
        new("Carla made a star from paper.|It was big and red,|and it had five arms.", 15, 40, Kitchen, 59),
        new("“It is for my party,” she said.|“It is full of treats!”|They hung it up in the yard.", 15, 30, Ladder, 58),
        new("Marco found a stick.|“Now we hit it hard!”", 20, 40, Stick, 78),
        new("“Not my star!” said Carla.|She put both arms around it.", 1000, 950, Swing, 60),
        new("“But the treats are in there,”|said Marco. They sat under|the star and looked up.", 15, 40, Mouths, 60),
        new("It got dark. Plip! Plop! Rain!|They all ran for the porch.", 1000, 50, Rain, 60)
        {
            Lamp = (.2f, .6f, .7f),
        },
        new("“My star!” said Carla.|The star got soft. The star|got heavy. And then…", 15, 830, Soft, 66)
        {
            Lamp = (.7f, .4f, .6f),
        },
        new("Flop! It opened like a flower, and|treats rained down on the yard.", 15, 40, Flop, 54),
        new(
            "Five red arms were left.|“One for you,” said Carla,|“and one for you,|and one for you…”",
            1010,
            40,
            Stove,
            64
        ),
        new("They were the best|party hats by far.", 20, 40, Party, 74) { Lamp = (.5f, .6f, .6f) }
    )
    {
        Otherwise = "around",
    };

    static void Cover(SKCanvas c)
    {
        Backdrop.Wall(c, Ochre, Rays(480, 760, "#F0BA66", 26, .8f));
        Picado(c, -60, -10, 1020, -10, 30, 9, 1);
        c.Thread(480, 0, 620);
        Pinata(c, 480, 800, 1.2f, -6);
        c.Word("Carla’s", 480, 260, 150, Colour.Ink, lift: 4);
        c.Word("Star", 480, 420, 170, Red, lift: 4);
        Dog(c, 170, 1190, .9f, sits: true, eyes: "open");
    }

    // One arm of the star. Who puts it on?
    static void Sheet(SKCanvas c)
    {
        c.Ink(D("M-190 -330 L0 -900 L190 -330"), Colour.Coral, 11);
        // Starts and ends at the same two points as the line above, (-190, -330) and (190, -330),
        // so that the curve closes the cone; move both together.
        c.Ink(D("M-190 -330 Q0 -270 190 -330"), Colour.Coral, 11);
    }

    static void Kitchen(SKCanvas c)
    {
        Backdrop.Wall(c, Sea, FloorTiles("#47A3A6", 150, 7, .8f));
        // The tiles are 146 wide at steps of 150, which leaves gaps of 4; thirteen reach from -5
        // to 1941, past the edge. The rays need each tile's middle: -5 + 73 = 68 across and 560 +
        // 73 = 633 down.
        for (var i = 0; i < 13; i++)
            c.Cut(
                Box(i * 150 - 5, 560, 146, 146, 4),
                i % 2 == 0 ? Colour.Cream : Ochre,
                4,
                Rays(i * 150 + 68, 633, i % 2 == 0 ? "#8FC3C4" : "#F4D08E", 8, .8f)
            );
        // window: it is still early
        using (c.InHole(Box(1440, 80, 380, 380, 8), "#FBE3B4", 14))
        {
            c.Cut(Oval(1560, 360, 60), Colour.Marigold, 5);
            Cactus(c, 1730, 470, .7f);
        }
        c.Ink(Line(1630, 80, 1630, 460), Colour.Bark, 13);
        c.Cut(Box(-20, 1010, 1960, 240, 0), "#B55A3C", 8, FloorTiles("#C96F4E", 170, 7, .7f));
        Rosa.Draw(
            c,
            1640,
            1060,
            1.62f,
            Mood("happy", "smile", lx: -1).Turn("armL", 66),
            ground: 0,
            holds: new() { ["armL"] = () => c.Cut(Strip(D("M0 -20 Q30 60 -10 150"), 12), Colour.Bark, 4) }
        );
        c.Cut(
            D("M1300 760 H1560 Q1566 900 1520 920 H1340 Q1294 900 1300 760Z"),
            "#8A4F3A",
            10,
            Zig(Colour.Cream, 14, 40)
        );
        c.Cut(Strip(D("M1400 770 Q1360 700 1410 640 Q1440 580 1400 520"), 17), "#EE6A50", 3);
        c.Cut(Box(1260, 916, 330, 130, 8), "#3A3238", 9);
        // paper wherever one looks
        for (var i = 0; i < 34; i++)
        {
            // Remainders scatter the strips without chance: i = 5 gives (85, 835). They lie over
            // Rosa and the stove but under Carla and the table, which come later.
            var (x, y) = (i * 397 % 1900f, 720 + i * 211 % 470f);
            var tone = new[] { Red, "#EE6A50", Colour.Rose, Colour.Marigold }[i % 4];
            // The four bends repeat after 5, 7, 3 and 4 strips, so the same shape would return
            // only after 420, and there are 34.
            c.Cut(
                Strip(D($"M{x} {y} q{30 + i % 5 * 9} {i % 7 * 14 - 40} {70 + i % 3 * 22} {i % 4 * 12 - 16}"), 15),
                tone,
                4
            );
        }
        Carla.Draw(c, 460, 1010, 1.9f, Mood("happy", "open", lx: .8f).Turn("armR", -96), ground: 0);
        c.Cut(Box(60, 940, 1080, 50, 8), Colour.Bark, 10, Wood(Colour.Ink, 12, .25f));
        foreach (var x in new[] { 110f, 1050f })
            c.Cut(Box(x, 980, 44, 240, 5), Colour.Bark, 7);
        Pinata(c, 820, 660, 1.12f, 8);
        c.Cut(Join(Box(196, 856, 80, 90, 8), Box(214, 824, 44, 40, 5)), Colour.Cream, 6);
        c.Cut(Strip(D("M238 830 L270 730"), 11), Colour.Bark, 3);
        Dog(c, 700, 1190, .86f, true, mouth: () => c.Cut(Strip(D("M10 10 Q50 60 10 120 Q-20 160 30 190"), 17), Red, 4));
    }

    static void Ladder(SKCanvas c)
    {
        Yard(c, "#5DB4D0", "#BFE3DC", Ochre, "#C97A4E");
        c.Cut(Strip(D("M-60 170 Q500 60 1000 130 Q1400 190 1980 60"), 40), Colour.Bark, 10, Wood(Colour.Ink, 14, .3f));
        for (var i = 0; i < 12; i++)
            c.Cut(
                Leafy(i * 176 - 10, 40 + i * 31 % 70, 140, 76, 10, i),
                i % 2 == 0 ? "#5C9150" : "#7DB06C",
                9,
                Leaves("#8FC07C", 40, .6f)
            );
        Picado(c, 1480, 250, 2020, 330, 30, 4, 1.2f);
        Cactus(c, 120, 960, 1.2f);
        // The thread starts at 150 because the branch passes x 1300 at about y 149; bend the
        // branch and this has to move.
        c.Thread(1300, 150, 330);
        Pinata(c, 1300, 470, 1.1f, -12);
        foreach (var side in new[] { -1, 1 })
            c.Cut(Strip(Line(820 + side * 50, 360, 820 + side * 96, 1130), 24), "#8A5A3C", 8);
        // The rungs widen with the rails: their half width is 54 at y 450 and 90 at y 1062, where
        // the rails are about 55 and 92 from the middle line at x 820.
        for (var i = 0; i < 7; i++)
            c.Cut(Strip(Line(766 - i * 6, 450 + i * 102, 874 + i * 6, 450 + i * 102), 19), "#A87048", 5);
        Carla.Draw(c, 826, 660, 1.25f, Mood("happy", "open", lx: 1.2f).Turn("armR", -112).Turn("armL", 14), ground: 0);
        Rosa.Draw(c, 590, 1130, 1.4f, Mood("open", "shy", lx: .8f, ly: -1).Turn("armR", -84));
        Lupe.Draw(c, 1060, 1110, 1.2f, Mood("shut", "shy").Turn("armL", 88), ground: 0);
        Dog(
            c,
            330,
            1180,
            .95f,
            true,
            mouth: () =>
            {
                using var _ = c.At(20, 24, 1.1f, 20);
                Slipper(c);
            }
        );
    }

    // Everybody else has understood that he cannot see.
    static void Stick(SKCanvas c)
    {
        Yard(c, "#6FC0D0", "#D9EBD0", Ochre, "#C97A4E");
        // late sun throws long shadows
        c.Save();
        // The clip is set before the shift, so it stays put on the page: 444 is the lower edge of
        // the wall's coping, and no shadow gets up into the sky. The 1200 is a bottom edge, not a
        // height. Without the Restore below, the star and the people would be clipped and shifted
        // as well.
        c.ClipRect(new(0, 444, 1920, 1200));
        c.Translate(130, -30);
        c.Fill(Join(Oval(1180, 590, 130), Strip(Line(1290, 520, 1540, 250), 34)), "#B9702E", .5f, 6);
        c.Fill(Blob(1060, 980, 1070, 760, 1180, 690, 1300, 760, 1320, 980), "#B9702E", .5f, 6);
        c.Restore();
        c.Thread(600, -20, 420);
        Pinata(c, 600, 560, .92f, 14);
        c.Cut(Strip(Line(1780, 420, 1780, 900), 22), Colour.Bark, 6);
        Luz.Draw(c, 1600, 1010, 1.15f, Mood("wide", "o", lx: -1).Turn("armL", 130).Turn("armR", -130));
        Beto.Draw(c, 1780, 1020, 1.15f, Mood("happy", "laugh", lx: -1).Turn("armL", 20));
        Marco.Draw(
            c,
            1130,
            1180,
            2.2f,
            Mood("none", "laugh", lx: .6f).Turn("armR", -134).Turn("armL", 40).Turn("body", 6),
            holds: new() { ["armR"] = () => Stick(c, D("M0 -50 L6 260")) }
        );
        // a scarf over his eyes
        using (c.At(1170, 780, 2.2f, 6))
        {
            // The scarf is not part of Marco: it takes his scale of 2.2 and the 6 degrees of his
            // body turn, but its place at (1170, 780) is fixed on the page. Move him and the scarf
            // stays behind.
            c.Cut(D("M-80 -16 Q0 -4 80 -16 L78 16 Q0 28 -78 16Z"), Colour.Rose, 4, Dots(Colour.Cream, 5, 22, .9f));
            c.Cut(Join(D("M76 -6 L116 -30 L108 4Z"), D("M76 0 L112 34 L84 30Z")), Colour.Rose, 3);
        }
        Carla.Draw(c, 260, 1150, 1.35f, Mood("wide", "o", lx: 1).Turn("armR", -80).Turn("armL", 120));
        Dog(c, 690, 1190, 1.05f, sits: true, eyes: "wide");
    }

    // Now he can't hit it any more: for two reasons.
    static void Swing(SKCanvas c)
    {
        Backdrop.Sky(c, "#F2A25E", "#FBE0A8", 1100, Rays(820, -100, "#F6B876", 22, .6f));
        Picado(c, 1100, 60, 2000, 190, 40, 7, 1.3f);
        c.Cut(Box(-20, 1010, 1960, 230, 0), "#C97A4E", 8, FloorTiles("#D68E62", 160, 6, .7f));
        Cactus(c, 1800, 900, 1.1f);
        for (var i = 0; i < 3; i++)
            c.Ink(
                D($"M{1080 - i * 30} {560 + i * 90} Q{1180 - i * 20} {500 + i * 84} {1250 - i * 10} {400 + i * 80}"),
                Colour.Cream,
                9,
                .7f
            );
        // The rope leans about 35 degrees, 280 across on 400 down, and the star's turn of 34 goes
        // with it.
        c.Ink(Line(880, -40, 600, 360), Colour.Cream, 7);
        Pinata(c, 560, 430, 1.35f, 34);
        Carla.Draw(
            c,
            860,
            950,
            1.75f,
            Mood("shut", "open").Turn("armL", 176).Turn("armR", -176).Turn("legL", -34).Turn("legR", -66),
            rot: -32,
            ground: 0
        );
        // The same place, scale and turn as in the Draw above, so that the hands and sleeves cut
        // here land on Carla; change both together. The hands come first, and the sleeves lie over
        // them.
        using (c.At(860, 950, 1.75f, -32))
        {
            foreach (var side in new[] { -1, 1 })
            {
                c.Cut(Oval(side * 48, -352, 18, 19), Tan, 4);
                c.Cut(Strip(D($"M{side * 44} -116 Q{side * 140} -220 {side * 62} -340"), 28), Colour.Cream, 5);
            }
        }
        Marco.Draw(c, 1500, 900, 1.5f, Mood("wide", "o", lx: -1, ly: -.5f).Turn("armL", 50).Turn("armR", -60), rot: 8);
        Dog(c, 220, 1160, 1.15f, true, mouth: () => Stick(c, Line(-130, 30, 170, -10)));
    }

    // What the star sees.
    static void Mouths(SKCanvas c)
    {
        Backdrop.Wall(c, "#C97A4E", FloorTiles("#D68E62", 210, 8, .7f));
        c.Cut(
            Oval(1010, 760, 860, 620),
            Colour.Teal,
            10,
            Both(Stripes(Colour.Cream, 16, 130, 0, .5f), Stripes(Colour.Rose, 12, 130, 90, .5f))
        );
        (Fellow Who, float X, float Y, float R)[] ring =
        [
            (Carla, 420, 640, -60),
            (Marco, 560, 1000, -130),
            (Lupe, 1140, 1050, 170),
            (Beto, 1540, 950, 128),
            (Luz, 1600, 560, 70),
            (Rosa, 1280, 260, 22),
        ];
        // r turns each body so that it points away from the star: Lupe at (1140, 1050) has 170,
        // nearly straight down, with the star at (1010, 690).
        foreach (var (who, x, y, r) in ring)
        {
            var a = (r - 90) * MathF.PI / 180;
            // seen from above, a body is short
            using var _ = c.At(x, y, 1.5f, r);
            c.Cut(
                Blob(-66, 10, -84, -60, 0, -120, 84, -60, 66, 10),
                who.Sleeve ?? who.Skin,
                8,
                Dots(Tone(who.Sleeve ?? who.Skin, .2f), 5, 26)
            );
            // The head is turned a further 180, so its crown points inwards to the star; it is cut
            // after the body and covers the body's near end.
            who.Head(c, 0, 0, 1, Mood("wide", "open", ly: -.2f), rot: 180);
        }
        Pinata(c, 1010, 690, 1.05f, 10);
        Dog(
            c,
            1810,
            1190,
            1,
            true,
            mouth: () =>
            {
                c.Cut(D("M-10 30 Q10 -40 70 -20 Q110 10 96 50Z"), "#F0C860", 5);
                c.Cut(Leafy(44, -8, 46, 14, 7), Colour.Leaf, 3);
            }
        );
    }
}
