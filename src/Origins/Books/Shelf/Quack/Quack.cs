/*
 * Puts the duck book together: the table with its words and drawings, then the cover, the child's
 * sheet and the first six double pages. Book only holds the drawing methods; they run when a
 * cover, sheet or page is printed, each on a canvas already scaled and moved to its own zero
 * point. A page method draws the picture alone, from the farthest thing to the nearest.
 * PicturePage then prints the text on top and lays the lamplight over both, so each picture has to
 * keep a quiet place for its card.
 */
using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>A lonely duck calls to a hill, and the hill answers. What kind of hill that is, only the last page shows.</summary>
public static partial class Quack
{
    /// <summary>
    /// The order of the entries is the order of the pages. Each gives the text, the left and upper
    /// edge of its card, the drawing and the size of the letters. The hunted letters are "ck": in
    /// "Quack" FindHunted gives 3, in "duck" 2. Jack and Nell are not touched here, only later
    /// inside the drawings, so it does not matter which static field of this class is set first.
    /// </summary>
    public static readonly PictureBook Book = new(
        "Quack",
        "ck",
        Sand,
        Cover,
        Sheet,
        new("Jack is a duck.|He has no pal.", 90, 90, Alone, 104),
        new("“Quack!”|said Jack.", 1290, 880, Calling, 100),
        new("“Quack, quack, quack!”|said the hill.", 30, 60, Answer, 74),
        new("“A duck!” said Jack.|Quick, quick, up he ran.", 40, 60, Climb, 72),
        new("“I am Jack,”|said Jack.", 1140, 90, Bow, 104),
        new("“I am Jack, am Jack,|Jack,” said the hill.", 1010, 900, Cave, 78) { Lamp = (.5f, .45f, .9f) },
        new("“Quit it!” said Jack.|“Quit it, quit it!”|said the hill.", 1010, 50, Stamp, 76),
        new("“Quack?” A duck|got up on the rock.", 50, 860, Rising, 90) { Lamp = (.7f, .4f, .9f) },
        new("“I am Nell,” said|the duck.|“Is it just us?”", 50, 40, Meeting, 84),
        new("“Just us!” said Jack.|“Just us, just us,”|said the hill.", 40, 50, Three, 80) { Lamp = (.6f, .5f, .8f) }
    );

    static void Cover(SKCanvas c)
    {
        // The background must reach beyond 960 × 1200, because the board it is clipped to runs
        // from -6 to 970 across and from -16 to 1216 down. The hills go down to 1300 for the end
        // papers, where the cover is shown at .7 in a round hole: 1300 * .7 - 118 = 792 lies below
        // the hole's edge at 750, while 1200 would end at 722.
        c.Cut(Box(-20, -20, 1000, 1240, 0), "#F2CF8E", 0, Rays(480, 760, "#F8E0AE", 20, .7f), 0, .4f);
        c.Torn(
            Blob(-80, 860, 200, 620, 480, 780, 700, 560, 1040, 760, 1040, 1300, -80, 1300),
            Stone,
            12,
            9,
            Courses(Stone)
        );
        c.Torn(
            Blob(-80, 1050, 300, 1000, 620, 1060, 1040, 1010, 1040, 1300, -80, 1300),
            Sand,
            12,
            9,
            Ripples(Tone(Sand, -.14f), 110, .5f)
        );
        Waves(c, 470, 640, 300, 3, Colour.Coral, -64, 50);
        Jack.Draw(c, 430, 1110, 2.2f, Mood("happy", "open").Turn("armL", 110).Turn("armR", -110));
        c.Word("Quack!", 480, 260, 220, Colour.Ink, lift: 5);
    }

    // He has said something. What?
    static void Sheet(SKCanvas c)
    {
        // Zero is the middle of the sheet's lower edge, 40 above it, so everything stands at
        // negative y; the upper edge is at -1120. The bubble is only an outline and stays empty
        // for the child, its tip pointing down towards Jack.
        c.Ink(
            D(
                "M-330 -860 Q0 -960 330 -860 Q400 -640 300 -500 Q100 -420 -40 -440 L-90 -330 L-130 -446 Q-360 -480 -360 -640 Q-370 -800 -330 -860Z"
            ),
            Colour.Bark,
            9
        );
        Jack.Draw(c, -190, -30, 1.1f, Mood(mouth: "open").Turn("armR", -90));
    }

    static void Alone(SKCanvas c)
    {
        Backdrop.Sky(c, "#8CC7C6", "#F6DDA8", 800);
        c.Cut(Oval(790, 580, 84), "#FFF3D0", 3);
        c.Torn(
            Blob(1040, 1300, 1080, 700, 1180, 420, 1360, 300, 1420, 130, 1620, 60, 1800, 120, 2040, 90, 2040, 1300),
            Stone,
            16,
            9,
            Courses(Stone)
        );
        c.Torn(
            Blob(1300, 1300, 1350, 860, 1500, 620, 1760, 560, 2040, 640, 2040, 1300),
            Tone(Stone, .12f),
            12,
            8,
            Courses(Tone(Stone, .12f))
        );
        Dune(c, "#E3B067", 200, 800, 700, 760, 1200, 830, 1900, 800);
        Dune(c, Sand, 200, 960, 700, 1000, 1200, 930, 1900, 980);
        c.Fill(D("M470 1078 L900 1040 L1010 1060 L520 1096Z"), "#7A4B5E", .4f, 8);
        Jack.Draw(c, 430, 1086, .68f, Mood("sad", lx: .8f));
        // Nine footprints lead from Jack back to the left, 44 apart and 10 lower each time. The
        // last stands at x -22, so the trail runs off the page.
        for (var i = 0; i < 9; i++)
            using (c.At(330 - i * 44, 1104 + i * 10, .5f, 60))
                c.Ink(D("M0 0 V26 M0 0 L-18 -22 M0 0 V-26 M0 0 L18 -22"), "#A8743F", 8, .8f);
        Lizard(c, 1460, 1010, .8f, true, "shut");
    }

    static void Calling(SKCanvas c)
    {
        Backdrop.Wall(c, "#3F9A97", null);
        // The cream arcs begin at 566, 46 beyond the others, which is half the step of 92, and so
        // run midway between them. With nine arcs the last radius is 1256 and its line still 6.8
        // wide.
        Waves(c, 560, 700, 520, 9, "#5FB0AB", -60, 120);
        Waves(c, 560, 700, 566, 9, Colour.Cream, -26, 52);
        Dune(c, Sand, 200, 1050, 700, 1090, 1200, 1060, 1900, 1110);
        (Jack with { Snout = (_, _) => { } }).Draw(
            c,
            430,
            1560,
            3.7f,
            Mood("shut", lx: 1.6f, ly: -.8f).Turn("armL", 60).Turn("armR", -140),
            ground: 0
        );
        // Jack was drawn without his Snout, as this wide open beak replaces it. The dark throat
        // comes first, and the upper and lower bill cover its edges.
        c.Cut(D("M640 900 Q800 850 960 880 Q860 930 930 990 Q760 960 650 980Z"), "#7A2B3C", 4);
        c.Cut(D("M610 830 Q800 720 1080 770 Q960 870 640 920Z"), Colour.Marigold, 9);
        c.Cut(D("M640 960 Q800 920 1010 1030 Q820 1080 650 1010Z"), Colour.Marigold, 7);
        Call(c, "Quack!", 1240, 640, 230, -8);
        // Lizard has no rotation of its own, so the canvas is turned for it. That lasts to the end
        // of the method: anything added below would be tilted and enlarged, too.
        using var _ = c.At(1760, 800, 1.5f, 24);
        Lizard(c, 0, 0, 1, true, "wide");
    }

    static void Answer(SKCanvas c)
    {
        Backdrop.Sky(c, "#8CC7C6", "#F6DDA8", 800);
        c.Torn(
            Blob(560, 1300, 700, 760, 860, 420, 1130, 260, 1260, 40, 1560, -60, 1860, 40, 2040, 300, 2040, 1300),
            Stone,
            16,
            9,
            Courses(Stone)
        );
        c.Torn(
            Blob(980, 1300, 1010, 900, 1180, 700, 1560, 600, 2040, 700, 2040, 1300),
            Tone(Stone, .12f),
            12,
            8,
            Courses(Tone(Stone, .12f))
        );
        c.Hole(Blob(1340, 430, 1420, 350, 1560, 360, 1600, 440, 1500, 500, 1380, 500), "#6B3F42", 16);
        Dune(c, Sand, 200, 1000, 700, 1060, 1200, 1040, 1900, 1080);
        // The answer comes down from the hill to Jack, one call for each "quack" in the text. The
        // sizes fall from 190 to 120 and 72, so the sound dies away on its way.
        Call(c, "Quack", 1340, 640, 190, -12, Colour.Cream);
        Call(c, "quack", 930, 860, 120, -10, Colour.Cream);
        Call(c, "quack", 650, 990, 72, -8, Colour.Cream);
        Jack.Draw(c, 360, 1180, 1.9f, new Pose().Turn("armL", 30).Turn("armR", -130).Turn("head", 6), back: true);
        Lizard(c, 1640, 1120, 1.1f, true);
    }

    /// <summary>
    /// Jack's legs are a blur: nine feet, 40 degrees apart, make a full wheel behind him. His own
    /// legs take the brown of his trunk, so that they do not stand out against the wheel.
    /// </summary>
    static void Climb(SKCanvas c)
    {
        Backdrop.Wall(c, "#F4CE8A", Rays(1800, 100, "#F9DEA8", 20, .7f));
        // The stairs are drawn from the top step, at 1740, 330, down to the left. Each box is far
        // larger than its step and covers the lower part of the one before, which leaves 122 of it
        // to be seen. In the opposite order the top box would hide the steps to its right and
        // below.
        for (var step = 0; step < 9; step++)
        {
            var (x, y) = (1740 - step * 236, 330 + step * 122);
            c.Cut(
                Box(x, y, 2200, 1400, 6),
                Tone(Stone, .16f - step * .04f),
                12,
                Courses(Tone(Stone, .1f - step * .04f))
            );
            if (step % 3 == 1)
                Props.Grass(c, x + 120, y + 4, .7f, "#8FA05A");
        }
        // there are more feet than a duck has
        for (var i = 0; i < 9; i++)
            using (c.At(1020, 720, rot: i * 40))
                c.Cut(
                    Join(Strip(D("M0 0 V96"), 12), Blob(-26, 122, -20, 92, 20, 92, 26, 122, 0, 112)),
                    Tone(Colour.Marigold, i % 2 * .25f),
                    3
                );
        (Jack with { Leg = "#8B6B52", Shoe = "#8B6B52" }).Draw(
            c,
            1030,
            760,
            1.7f,
            Mood("wide", "open", lx: 1, ly: -.6f)
                .Turn("armL", 80)
                .Turn("armR", -130)
                .Turn("legL", 0, .1f, .1f)
                .Turn("legR", 0, .1f, .1f),
            rot: 20,
            ground: 0
        );
        // Puffs of dust trail down the stairs behind him. They shrink from 60 to 40 in half width,
        // and each second one is raised by 50, so the heights go 850, 840, 930, 920.
        for (var i = 0; i < 6; i++)
            c.Cut(Oval(820 - i * 84, 850 + i * 40 - i % 2 * 50, 60 - i * 4, 44 - i * 3), Tone(Sand, .5f), 4);
        Lizard(c, 1780, 326, .9f, true, "wide");
    }

    static void Bow(SKCanvas c)
    {
        Backdrop.Sky(c, "#7FC0C2", "#F7E2B4", 900);
        c.Torn(
            Blob(-80, -80, 520, -80, 640, 200, 580, 460, 760, 640, 800, 860, 700, 1300, -80, 1300),
            Stone,
            18,
            9,
            Courses(Stone)
        );
        // The hollow comes after the cliff it is sunk into, and the ledge after both, so that the
        // cliff seems to rise from behind it.
        c.Hole(Blob(120, 470, 240, 380, 420, 400, 500, 520, 430, 660, 230, 680), "#5E363E", 26);
        c.Torn(
            Blob(-80, 960, 500, 940, 900, 980, 1300, 950, 1700, 990, 1780, 1300, -80, 1300),
            Tone(Stone, .14f),
            14,
            9,
            Courses(Tone(Stone, .14f))
        );
        foreach (var (x, y, s) in new[] { (1500f, 760f, .5f), (1700f, 690f, .36f) })
            Props.Cloud(c, x, y, s, -40);
        Jack.Draw(
            c,
            1180,
            960,
            1.7f,
            Mood("shut", "smile").Turn("body", -34).Turn("head", -22).Turn("armL", 84).Turn("armR", 30)
        );
        Lizard(c, 700, 946, 1f, false);
        Call(c, "Jack", 640, 560, 70, -6, Colour.Cream);
    }

    // From inside: the words come in, and go out again.
    static void Cave(SKCanvas c)
    {
        Backdrop.Wall(c, "#F6DDA8", Rays(960, 560, "#FBEBC4", 22, .8f));
        Dune(c, Sand, 200, 800, 700, 770, 1200, 790, 1900, 760);
        c.Torn(
            Blob(400, 1300, 520, 850, 960, 810, 1400, 850, 1560, 1300),
            Tone(Stone, .16f),
            10,
            8,
            Courses(Tone(Stone, .16f))
        );
        Jack.Draw(c, 800, 880, 1.15f, Mood("wide", "o").Turn("armL", 10).Turn("armR", -10));
        // The rock is one sheet with the mouth of the cave cut out. It must come after the desert
        // and Jack, who are seen through the opening, and before the words and bats, which are
        // inside with the reader.
        using var rock = Minus(
            Box(-40, -40, 2000, 1300, 0),
            Blob(
                330,
                760,
                380,
                420,
                640,
                200,
                960,
                150,
                1300,
                220,
                1540,
                460,
                1560,
                760,
                1380,
                960,
                960,
                1000,
                520,
                960
            )
        );
        c.Cut(rock, "#6E4347", 26, Courses("#6E4347"));
        // Each echo is smaller than the last, from 104 down to 60, and its colour comes closer to
        // that of the rock. The words follow the text on the card.
        Call(c, "I am Jack", 330, 230, 104, -20, "#F3D9AC");
        Call(c, "am Jack", 1550, 190, 86, 18, "#E5BE95");
        Call(c, "Jack", 190, 720, 76, -62, "#D2A181");
        Call(c, "Jack", 1730, 640, 60, 70, "#B98470");
        // Three bats hang along the upper rim of the opening, at x 740, 950 and 1160, the middle
        // one 34 lower.
        for (var i = 0; i < 3; i++)
            using (c.At(740 + i * 210, 110 + i % 2 * 34))
            {
                c.Cut(D("M-70 0 Q-40 -50 0 -14 Q40 -50 70 0 Q40 -8 22 18 Q0 0 -22 18 Q-40 -8 -70 0Z"), "#3A2540", 4);
                Faces.Eye(c, -9, 2, 5, "happy");
                Faces.Eye(c, 9, 2, 5, "happy");
            }
    }
}
