namespace Corvanta.Look.Classic.TalkingWindows;

/// <summary>Reference pictures of the houses with talking windows.</summary>
public static class TalkingWindowPictures
{
    /// <summary>Colours: night plum, brick. Moves: Shutters open; neighbour talks.</summary>
    [Picture("classic/tiles")]
    public static void TilesHouse(SKCanvas c)
    {
        Backdrop.Sky(c, "#2C2450", "#7A4A72", 1000, Flecks(Colour.Sand, 90, 5));
        Thread(c, 1660, -40, 180);
        Cut(c, Minus(Oval(1660, 240, 66), Oval(1692, 222, 56)), Colour.Marigold, 8);
        foreach (var (x, y, r) in new[] { (330f, 120f, 17f), (1480f, 130f, 15f) })
        {
            Thread(c, x, -40, y);
            Cut(c, Star(x, y, r), Colour.Sand, 4);
        }
        // neighbours' houses, dark
        foreach (var (x, w, h, k) in new[] { (90f, 330f, 560f, 1), (1800f, 360f, 620f, 0) })
        {
            Props.House(c, x, 1060, w, h, "#51406F", "#3B2E5C", k, Stripes("#5F4C7E", 8, 40, 90, .4f));
            foreach (int j in new[] { 0, 1 })
            {
                float wy = 1060 - h + 130 + j * 210;
                Cut(c, Box(x - 52, wy, 104, 120, 12), "#6C5688", 4);
                Hole(
                    c,
                    Box(x - 40, wy + 12, 80, 96, 8),
                    j == 0 ? "#E9A95B" : "#3A2D58",
                    5,
                    () =>
                    {
                        Ink(c, Line(x, wy, x, wy + 130), "#6C5688", 7);
                        Ink(c, Line(x - 60, wy + 58, x + 60, wy + 58), "#6C5688", 7);
                    }
                );
            }
        }
        // the house of the game: a big dresser of a house
        Cut(
            c,
            D("M290 1080 V330 Q300 220 420 214 Q560 96 960 92 Q1360 96 1500 214 Q1620 220 1630 330 V1080Z"),
            "#B4564A",
            18,
            Both(Prints.Bricks("#C96F5C", 96, 46, .55f), Stripes("#A24A42", 4, 46, 90, .3f))
        );
        Cut(
            c,
            Strip(D("M270 336 Q290 222 412 208 Q560 84 960 80 Q1360 84 1508 208 Q1630 222 1650 336"), 44),
            Colour.Plum,
            10,
            Dots(Colour.Marigold, 6, 38, .7f)
        );
        Cut(c, Box(300, 636, 1320, 26, 6), Tone("#B4564A", .35f), 6);
        WindowParts.Window(
            c,
            640,
            432,
            330,
            320,
            0,
            1,
            () => WindowParts.Speaker(c, 9, 330, 320, true, .4f),
            true,
            false,
            "#F6C978"
        );
        WindowParts.Window(c, 1280, 432, 330, 320, 1, 0);
        WindowParts.Window(c, 640, 852, 330, 320, 6, 0, null, false, false, "#F7D58F", 2.5f);
        WindowParts.Window(
            c,
            1280,
            852,
            330,
            320,
            4,
            1,
            () =>
            {
                Thread(c, 4, -180, -60);
                Sticker(c, "moon", 0, 6, 236, -5, 10);
            },
            true,
            false,
            "#F3B98A"
        );
        WindowParts.SpeechMark(c, 900, 340, 1.15f, Colour.Marigold, -18);
        // street
        TornWide(
            c,
            Blob(-120, 1070, 600, 1056, 1300, 1072, 2040, 1058, 2040, 1300, -120, 1300),
            "#4A3A66",
            12,
            6,
            Stripes("#5A4978", 8, 70, 8, .4f)
        );
        foreach (
            var (x, y, r, k) in new[]
            {
                (60f, 1180f, 120f, 1),
                (250f, 1220f, 84f, 2),
                (1880f, 1184f, 130f, 3),
                (1690f, 1224f, 90f, 4),
            }
        )
            Cut(
                c,
                Leafy(x, y, r * 1.2f, r * .7f, 9, k),
                k % 2 == 0 ? "#2A2A4C" : "#1F3F4A",
                12,
                Leaves(Colour.Teal, 44, .3f)
            );
        Ground(c, 960, 1150, 180);
        Bots.Front.Draw(
            c,
            960,
            1150,
            1.02f,
            new Pose
            {
                Shell = Colour.Marigold,
                Eyes = "wide",
                Mouth = "o",
                Lx = -.6f,
                Ly = -.8f,
            }
                .Turn("armL", 120)
                .Turn("armR", -30)
        );
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .42f, .3f, .8f);
    }

    /// <summary>Colours: apricot, turquoise. Moves: Shutters, wiggle; lizard shakes its maracas.</summary>
    [Picture("classic/dibba")]
    public static void DibbaHouse(SKCanvas c)
    {
        Backdrop.Sky(c, "#F6B98C", "#FBE6BE", 700);
        Props.Sun(c, 1712, 440, 74);
        Backdrop.Hills(c, "#E9A07C", 8, 7, null, 640, 560, 620, 520, 600, 560, 640);
        foreach (var (x, s) in new[] { (60f, 1.1f) })
            At(
                c,
                x,
                1010,
                s,
                () =>
                {
                    Cut(
                        c,
                        Strip(D("M0 10 V-300"), 76),
                        Colour.Moss,
                        8,
                        Stripes(Tone(Colour.Moss, .25f), 5, 20, 0, .5f)
                    );
                    Cut(
                        c,
                        Strip(D("M0 -130 H68 V-230"), 46),
                        Tone(Colour.Moss, .1f),
                        6,
                        Stripes(Tone(Colour.Moss, .35f), 4, 18, 0, .5f)
                    );
                    Cut(c, Scallop(0, -344, 26, 7, .2f), Colour.Coral, 4);
                }
            );
        // flat-roofed house with parapet
        float l = 150;
        float r = 1670;
        Cut(
            c,
            Poly(
                10,
                $"{l} 1040, {l} 236, {l + 130} 236, {l + 130} 190, {l + 330} 190, {l + 330} 144, {r - 330} 144, "
                    + $"{r - 330} 190, {r - 130} 190, {r - 130} 236, {r} 236, {r} 1040"
            ),
            "#5FB0A8",
            18,
            Dots("#7CC3B8", 5, 60, .5f)
        );
        foreach (
            var (a, b, y) in new[]
            {
                (l - 14, l + 140, 232f),
                (r - 140, r + 14, 232f),
                (l + 120, l + 340, 186f),
                (r - 340, r - 120, 186f),
                (l + 320, r - 320, 140f),
            }
        )
            Cut(c, Box(a, y - 14, b - a, 30, 9), Colour.Coral, 6, Stripes(Tone(Colour.Coral, -.2f), 5, 26, 0, .5f));
        for (int i = 0; i < 21; i++)
            Cut(
                c,
                Poly(3, l + 16 + i * 72, 610, l + 52 + i * 72, 584, l + 88 + i * 72, 610, l + 52 + i * 72, 636),
                i % 3 == 0 ? Colour.Marigold
                    : i % 3 == 1 ? Colour.Cream
                    : Colour.Coral,
                3,
                null,
                .4f
            );
        int[] d = [2, 5, 7, 3, 1, 6, 4, 0];
        for (int i = 0; i < 8; i++)
        {
            float x = 348 + i % 4 * 375;
            float y = i < 4 ? 410 : 812;
            float w = 214;
            float h = 244;
            Action? s =
                i == 1 ? () => Sticker(c, "fish", 0, 4, 164, -4, 7)
                : i == 6 ? () => WindowParts.WordCard(c, "fish", w, h)
                : null;
            bool o = s != null;
            WindowParts.Window(
                c,
                x,
                y,
                w,
                h,
                d[i],
                o ? 1 : 0,
                s,
                false,
                o,
                i == 1 ? Colour.Egg : "#F7D58F",
                i == 3 ? 3 : 0
            );
        }
        TornWide(
            c,
            Blob(-120, 1030, 600, 1016, 1300, 1034, 2040, 1018, 2040, 1300, -120, 1300),
            "#E8BE86",
            12,
            6,
            Dots("#D39C66", 5, 44, .5f)
        );
        Ground(c, 1786, 1120, 190);
        WindowParts.Lizard.Draw(
            c,
            1778,
            1122,
            .98f,
            new Pose
            {
                Shell = Colour.Leaf,
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armL", 96)
                .Turn("armR", -110)
                .Turn("head", 5),
            true
        );
        Backdrop.DarkLeaves(c, 1);
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .36f, .2f, .8f);
    }
}
