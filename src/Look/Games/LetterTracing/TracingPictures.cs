using Corvanta.Look.Games.LetterDoor;

namespace Corvanta.Look.Games.LetterTracing;

/// <summary>Reference pictures of the letter tracing games.</summary>
public static class TracingPictures
{
    /// <summary>Colours: lime, emerald. Moves: Ladybird follows Draw; leaf doors open; monkey swings.</summary>
    [Picture("games/canopy-trace")]
    public static void Canopy(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#CFE08A", "#FBEFB6", 900, Prints.Sunburst(560, 60, "#FBF3C4", 13, .55f));
        foreach (
            var (x, y, a, b, s, col) in new[]
            {
                (120f, 760f, 330f, 230f, 3, "#B5D285"),
                (620f, 900f, 360f, 260f, 5, "#A9CB7C"),
                (1220f, 800f, 340f, 260f, 8, "#B5D285"),
                (1700f, 700f, 330f, 260f, 11, "#A9CB7C"),
                (330f, 1090f, 420f, 240f, 2, "#6FA658"),
                (980f, 1190f, 420f, 200f, 7, "#5E9A55"),
                (1480f, 1090f, 360f, 250f, 13, "#6FA658"),
            }
        )
            Cut(c, Leafy(x, y, a, b, 12, s), col, 9, Leaves(Tone(col, -.16f), 62, .45f));
        foreach (
            var (x, y, z, k) in new[]
            {
                (110f, 980f, 19f, 0),
                (196f, 1060f, 15f, 1),
                (330f, 1000f, 17f, 1),
                (420f, 1110f, 20f, 0),
                (560f, 1150f, 15f, 1),
                (760f, 1150f, 18f, 1),
                (1010f, 1140f, 16f, 0),
                (1150f, 1080f, 18f, 1),
                (1290f, 960f, 15f, 0),
            }
        )
        {
            Cut(c, Scallop(x, y, z, 5, .2f), k == 0 ? Colour.Cream : Colour.Rose, 3);
            Cut(c, Oval(x, y, z * .36f), Colour.Marigold, 1, null, 0);
        }
        // the old tree: trunk right, one long bough over the stage
        Cut(
            c,
            D(
                "M2000 1260 L1470 1260 Q1560 960 1512 690 Q1474 470 1240 372 Q860 262 400 318 Q150 344 -70 300 L-70 232 Q200 270 420 236 Q900 168 1280 236 Q1480 268 1560 160 Q1600 80 1590 -40 L1860 -40 Q1826 320 1880 640 Q1930 960 2000 1260Z"
            ),
            "#8A5A4C",
            16,
            Wood(Colour.Ink, 24, .24f, true)
        );
        Cut(c, Blob(180, 262, 300, 244, 420, 238, 520, 226, 470, 270, 300, 290), Colour.Moss, 4);
        CanopyParts.LeafDoors(
            c,
            1694,
            700,
            128,
            .78f,
            () =>
            {
                Prints.Sunburst(1694, 700, Colour.Marigold, 12, .3f)(c, default);
                Sticker(c, "mouse", 1694, 706, 190, 0, 9);
            }
        );
        var vine = D("M196 190 Q140 420 172 640");
        Cut(c, Strip(vine, 14), Colour.Moss, 6);
        foreach (var (x, y, t) in new[] { (164f, 330f, 60f), (152f, 420f, -70f), (166f, 600f, 60f) })
            Cut(c, Move(Faces.Feather(44, 13), x, y, 1, t), Colour.Leaf, 3);
        CanopyParts.Monkey.Draw(
            c,
            318,
            880,
            1.16f,
            new Pose
            {
                Shell = "#B5764C",
                Eyes = "happy",
                Mouth = "open",
                Lx = .7f,
            }
                .Turn("armL", 126, 1, 1.5f, -6, -4)
                .Turn("armR", -74)
                .Turn("legL", 26)
                .Turn("legR", -34)
                .Turn("head", 5),
            false,
            4
        );
        CanopyParts.Hoop(c, 880, 690, 372, 190, 690, 1086);
        foreach (
            var (a, k) in new[]
            {
                (200f, 0f),
                (232f, .1f),
                (262f, -.1f),
                (290f, .1f),
                (322f, 0f),
                (344f, -.1f),
                (20f, .1f),
                (160f, -.1f),
            }
        )
        {
            float t = a / 57.3f;
            Cut(
                c,
                Move(
                    Faces.Feather(92, 28),
                    880 + 372 * MathF.Cos(t),
                    690 + 372 * MathF.Sin(t),
                    1,
                    a - 90 + (k > 0 ? 34 : -30)
                ),
                Tone(Colour.Leaf, k),
                6,
                (q, b) => { }
            );
        }
        var (p, r) = LetterPen.Draw(c, "m", 880, 846, 316, 1.56f, "paint", Colour.Coral, "#E4D2A6", Colour.Moss);
        LetterPen.Ladybird(c, p.X, p.Y, 1.06f, r, Colour.Marigold);
        foreach (float x in new[] { 1340f, 1470f })
            Cut(c, Strip(D($"M{x} 1110 L{x + 90} 1220"), 18), Colour.Bark, 6);
        Cut(c, Box(1210, 1094, 340, 34, 9), Colour.Kraft, 12, Wood(Colour.Bark, 8, .45f));
        Ground(c, 1330, 1094, 150, .3f);
        Bots.Front.Draw(
            c,
            1330,
            1096,
            1.0f,
            new Pose
            {
                Shell = Colour.Coral,
                Eyes = "open",
                Mouth = "open",
                Costume = "leafhat",
                Lx = -.8f,
                Ly = -.3f,
            }
                .Turn("armL", 96)
                .Turn("armR", -30)
        );
        foreach (
            var (x, y, a, b, s, col) in new[]
            {
                (70f, 150f, 250f, 150f, 4, Colour.Moss),
                (420f, 80f, 290f, 130f, 6, "#5E9A5C"),
                (900f, 50f, 330f, 126f, 9, Colour.Moss),
                (1330f, 70f, 270f, 120f, 14, "#5E9A5C"),
                (1830f, 110f, 270f, 190f, 15, Colour.Moss),
            }
        )
            Cut(c, Leafy(x, y, a, b, 11, s), col, 12, Leaves(Tone(col, .28f), 56, .45f));
        Backdrop.DarkLeaves(c, 3);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .34f, .14f, .8f);
    }

    /// <summary>Colours: powder blue, brick. Moves: Roller follows; cradle slides; cars pass.</summary>
    [Picture("games/city-trace")]
    public static void City(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#A8D0DE", "#F1EBD2", 760);
        Props.Cloud(c, 440, 210, .9f);
        Props.Cloud(c, 1560, 300, .7f);
        foreach (
            var (x, w, t, k, s) in new[]
            {
                (60f, 170f, 470f, 0, 1),
                (240f, 130f, 380f, 2, 2),
                (400f, 160f, 520f, 1, 3),
                (590f, 150f, 420f, 0, 4),
                (1390f, 150f, 380f, 1, 5),
                (1560f, 140f, 470f, 2, 6),
                (1720f, 170f, 420f, 0, 7),
                (1890f, 150f, 500f, 1, 8),
            }
        )
            CityParts.Tower(c, x, w, t, s % 2 == 0 ? "#B7CFD3" : "#C6D8D2", k, s, 1200, true);
        CityParts.Tower(c, 330, 330, 800, "#D7906E", 0, 11);
        CityParts.Tower(c, 1660, 330, 740, "#8E7BA0", 0, 13);
        CityParts.Tower(c, 96, 250, 690, "#E6BC85", 3, 14);
        CityParts.Tower(c, 1880, 220, 640, "#D7906E", 2, 15);
        CityParts.Tower(c, 1000, 860, 846, "#C25F4B", 0, 12);
        CityParts.Billboard(
            c,
            344,
            796,
            260,
            170,
            Colour.Teal,
            () =>
            {
                Word(c, "cat", 0, 34, 112, Colour.Ink);
            },
            34,
            false
        );
        Cut(c, Star(478, 598, 40), Colour.Marigold, 7);
        CityParts.Billboard(
            c,
            1662,
            736,
            260,
            170,
            Colour.Plum,
            () =>
            {
                Hole(c, Join(LetterPen.Lay("sun", 0, 32, 62, .5f).Select(l => Strip(l, 17)).ToArray()), "#DDB27C", 3);
            },
            34,
            false
        );
        (SKPoint, float) q = default;
        CityParts.Billboard(
            c,
            1000,
            842,
            800,
            430,
            Colour.Marigold,
            () =>
                q = LetterPen.Draw(
                    c,
                    "bus",
                    0,
                    128,
                    186,
                    2.42f,
                    "paint",
                    Colour.Coral,
                    "#DDB27C",
                    Colour.Teal,
                    .33f,
                    .5f
                ),
            90
        );
        float ox = 1000;
        float oy = 842 - 90 - 215;
        var tip = new SKPoint(q.Item1.X + ox, q.Item1.Y + oy);
        // the painter's cradle
        float px = 684;
        float py = 1044;
        foreach (float k in new[] { -140f, 140f })
        {
            Ink(c, Line(px + k, 780, px + k, py), Colour.Cream, 5, .95f);
            Cut(c, Oval(px + k, 784, 14), Colour.Plum, 4);
        }
        CityParts.Painter.Draw(
            c,
            px,
            py,
            .92f,
            new Pose
            {
                Shell = Colour.Leaf,
                Costume = Colour.Coral,
                Eyes = "open",
                Mouth = "open",
                Lx = .8f,
                Ly = -.3f,
            }
                .Turn("armR", -104, 1, 1.42f)
                .Turn("armL", 26)
                .Turn("head", 4)
        );
        Cut(c, Box(px - 170, py - 6, 340, 30, 8), Colour.Kraft, 10, Wood(Colour.Bark, 8, .45f));
        Cut(c, Box(px - 170, py - 84, 340, 12, 5), Colour.Marigold, 6);
        foreach (float k in new[] { -164f, 154f })
            Cut(c, Box(px + k, py - 84, 12, 84, 4), Colour.Marigold, 5);
        LetterDoorParts.Pot(c, px - 110, py - 6, .5f, Colour.Coral);
        LetterPen.Roller(c, tip.X, tip.Y, 1, 24, Colour.Coral, 270);
        Bots.Front.Draw(
            c,
            1316,
            1030,
            .62f,
            new Pose
            {
                Shell = Colour.Marigold,
                Eyes = "happy",
                Mouth = "open",
                Lx = -.6f,
            }
                .Turn("armL", 120)
                .Turn("armR", -110)
        );
        Cut(
            c,
            Box(-20, 1090, W + 40, 140, 0),
            "#6B5A78",
            12,
            (k, b) =>
            {
                for (float x = 30; x < W; x += 170)
                    Fill(k, Box(x, 1148, 90, 12, 4), Colour.Cream, .7f);
            }
        );
        Cut(c, Box(-20, 1076, W + 40, 22, 4), Colour.Sand, 6);
        CityParts.Auto(c, 260, 1134, .92f, 1, Colour.Marigold);
        CityParts.Auto(c, 1320, 1138, 1f, 0, Colour.Coral);
        CityParts.Auto(c, 1700, 1134, .9f, 2, Colour.Teal);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .5f, .3f, .8f);
    }

    /// <summary>Colours: petrol night, gold. Moves: Needle embroiders; wave breathes.</summary>
    [Picture("games/carpet-trace")]
    public static void CarpetRide(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#15485A", "#8CC9AE", 900, Flecks(Colour.Sand, 70, 6, 6));
        Thread(c, 1440, -40, 120);
        Cut(c, Minus(Oval(1430, 250, 140), Oval(1376, 214, 122)), "#FFE7AE", 10);
        foreach (
            var (x, y, r) in new[]
            {
                (300f, 200f, 18f),
                (560f, 130f, 13f),
                (830f, 180f, 17f),
                (1130f, 120f, 13f),
                (1640f, 330f, 16f),
                (1700f, 150f, 12f),
            }
        )
        {
            Thread(c, x, -40, y - r);
            Cut(c, Star(x, y, r), "#FFE7AE", 5);
        }
        Backdrop.Hills(c, "#6DB09F", 8, 8, null, 780, 700, 760, 690, 750, 700, 780);
        Backdrop.Hills(c, "#4F9790", 8, 8, null, 860, 850, 800, 840, 800, 850, 820);
        foreach (
            var (x, y, w, h, a, b, k) in new[]
            {
                (120f, 1100f, 200f, 210f, "#E6BE8C", Colour.Marigold, 1),
                (290f, 1100f, 76f, 330f, "#F0D2A2", Colour.Plum, 2),
                (450f, 1120f, 210f, 150f, "#E6BE8C", "#C4573F", 0),
                (660f, 1130f, 150f, 90f, "#F0D2A2", Colour.Marigold, 1),
                (1250f, 1130f, 150f, 100f, "#F0D2A2", "#C4573F", 1),
                (1440f, 1120f, 220f, 170f, "#E6BE8C", Colour.Marigold, 0),
                (1610f, 1100f, 76f, 360f, "#F0D2A2", Colour.Coral, 2),
                (1790f, 1100f, 230f, 230f, "#E6BE8C", "#C4573F", 1),
            }
        )
            CarpetParts.Dome(c, x, y, w, h, a, b, k);
        Backdrop.Hills(c, "#1B4F5C", 12, 8, Flecks("#6DB09F", 80, 5, 4), 1130, 1110, 1140, 1156, 1140, 1112, 1130);
        foreach (float x in new[] { 420f, 1010f, 1560f })
            Thread(c, x, -40, 420, x + 10);
        (SKPoint p, float r) q = default;
        CarpetParts.Carpet(
            c,
            1010,
            610,
            1060,
            300,
            34,
            "#8E2F45",
            () =>
                q = LetterPen.Draw(
                    c,
                    "star",
                    70,
                    92,
                    176,
                    4.5f,
                    "stitch",
                    Colour.Coral,
                    "#EBD3A4",
                    Colour.Teal,
                    .32f,
                    .56f
                )
        );
        float nx = q.p.X + 1010;
        float ny = q.p.Y + 610;
        CarpetParts.Pilot.Draw(
            c,
            356,
            670,
            1.18f,
            new Pose
            {
                Shell = "#D9A46A",
                Eyes = "happy",
                Mouth = "open",
                Lx = .6f,
            }
                .Turn("armR", -100)
                .Turn("armL", 30)
                .Turn("earL", 10)
                .Turn("earR", -4),
            false,
            -4
        );
        var th = D($"M474 520 C560 330 700 330 800 400 S1000 300 {nx + 76} {ny - 186}");
        c.Save();
        c.Translate(5, 10);
        Ink(c, th, "#23163A", 7, .25f);
        c.Restore();
        Cut(c, Strip(th, 7), Colour.Coral, 3);
        At(
            c,
            474,
            536,
            1,
            12,
            () =>
            {
                Cut(c, Box(-30, -38, 60, 14, 5), Colour.Kraft, 4);
                Cut(c, Box(-22, -28, 44, 52, 5), Colour.Coral, 5, Stripes(Tone(Colour.Coral, .25f), 4, 9, 84, .7f));
                Cut(c, Box(-30, 20, 60, 14, 5), Colour.Kraft, 4);
            }
        );
        LetterPen.Needle(c, nx, ny, 1.04f, 22, "");
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .62f, .2f, .8f);
    }
}
