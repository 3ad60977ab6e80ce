using Corvanta.Look.Games.LetterChoir;

namespace Corvanta.Look.Games.PollyParrot;

/// <summary>Reference pictures of Polly's games.</summary>
public static class PollyParrotPictures
{
    /// <summary>Colours: salmon, lagoon. Moves: Ring swings; jaw opens; fruit swings.</summary>
    [Picture("games/polly")]
    public static void Island(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#F79F8C", "#FDE6B4", 620);
        Cut(c, Oval(540, 500, 290), "#FCE3A6", 6, null, 1, .5f);
        Cut(c, Oval(540, 500, 220), "#FFF0C8", 2, null, 1, .4f);
        Props.Cloud(c, 760, 210, .8f, -40, "#FBE3D0");
        At(
            c,
            1560,
            610,
            1,
            () =>
            {
                Cut(
                    c,
                    Poly(26, -330, 40, -200, -170, -90, -210, 0, -330, 110, -300, 200, -160, 360, 40),
                    "#E08C86",
                    9,
                    Leaves("#D07A7C", 60, .4f)
                );
            }
        );
        Backdrop.WaveEdge(c, 600, "#53BDB4", 240, 8, 30, 8, Prints.Ripples(Colour.Cream, 80, .5f));
        Backdrop.WaveEdge(c, 720, "#3BA8A6", 270, 10, 140, 9, Prints.Ripples(Colour.Cream, 90, .4f));
        Backdrop.WaveEdge(c, 860, "#2F918F", 300, 11, 60, 9, Prints.Ripples(Colour.Egg, 90, .4f));
        foreach (
            var (x, y, a, b, k, col) in new[]
            {
                (60f, 700f, 260f, 240f, 3, "#3B7F62"),
                (250f, 820f, 200f, 130f, 5, "#4F9A6A"),
                (1900f, 860f, 260f, 200f, 6, "#3B7F62"),
            }
        )
            Cut(c, Leafy(x, y, a, b, 11, k), col, 12, Leaves(Tone(col, .25f), 56, .4f));
        Backdrop.Hills(
            c,
            "#F8DFA6",
            12,
            10,
            Flecks(Colour.Kraft, 200, 5, 9),
            960,
            990,
            1060,
            1110,
            1100,
            1060,
            1010,
            980
        );
        (int, float, float, string)[] fruit =
        [
            (2, 1130, 540, "n"),
            (1, 1360, 690, "s"),
            (4, 1590, 540, "t"),
            (3, 1770, 800, "a"),
        ];
        foreach (var (k, x, y, t) in fruit)
            Cut(c, Strip(D($"M{x + 6} {(k == 2 ? 222 : 196)} V{y - 120}"), 8), Colour.Moss, 4);
        // the fruit bough from the right
        Cut(
            c,
            D(
                "M2000 250 Q1700 170 1440 224 Q1240 262 1010 236 Q980 226 1006 212 Q1230 214 1430 168 Q1720 96 2000 160Z"
            ),
            Colour.Bark,
            12,
            Wood(Colour.Ink, 14, .3f)
        );
        foreach (
            var (x, y, r, k) in new[]
            {
                (1010f, 220f, 66f, .1f),
                (1090f, 214f, 130f, 0f),
                (1250f, 200f, 160f, -.1f),
                (1420f, 168f, 140f, .1f),
                (1560f, 140f, 200f, 0f),
                (1700f, 132f, 150f, -.1f),
                (1640f, 196f, 30f, .1f),
                (1330f, 240f, 20f, 0f),
                (1150f, 244f, 40f, -.1f),
            }
        )
            Cut(
                c,
                Move(Faces.Feather(130, 38), x, y, 1, r),
                Tone(Colour.Moss, k),
                7,
                Stripes(Tone(Colour.Moss, .25f), 3, 18, 0, .3f)
            );
        foreach (var (k, x, y, t) in fruit)
            ParrotParts.Fruit(c, k, x, y, 1.24f, t, k % 2 == 0 ? 4 : -4);
        float px = 540;
        float py = 560;
        ParrotParts.Ring(c, px, py, 390, -40);
        ParrotParts.Polly.Draw(
            c,
            px,
            py + 376,
            1.5f,
            new Pose
            {
                Shell = "#3FA36B",
                Costume = Colour.Coral,
                Eyes = "open",
                Mouth = "open",
                Lx = .8f,
                Ly = .2f,
            }
                .Turn("wingL", 40)
                .Turn("wingR", -74)
                .Turn("head", 6)
                .Turn("crest", 8)
                .Turn("tail", 6)
        );
        ParrotParts.Fruit(c, 0, 880, 740, 1.36f, "m", -8, 1, 17);
        Props.Pointer(c, 940, 806, 1.14f, -13);
        Ground(c, 1340, 1120, 160);
        Bots.Front.Draw(
            c,
            1340,
            1120,
            1.0f,
            new Pose
            {
                Shell = Colour.Lilac,
                Eyes = "happy",
                Mouth = "open",
                Costume = "leafhat",
                Lx = -.5f,
            }
                .Turn("armL", 110)
                .Turn("armR", -100)
        );
        Backdrop.DarkLeaves(c, 7);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .36f, .2f, .75f);
    }

    /// <summary>Colours: ice white, coral. Moves: Pegs empty; tray fills.</summary>
    [Picture("games/polly-arctic")]
    public static void Ice(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#CFE6E4", "#FBF6E6", 640, Flecks(Colour.Cream, 90, 8, 5));
        Thread(c, 620, -40, 190);
        Cut(c, Oval(620, 270, 80), "#FCE9B8", 8);
        foreach (var (x, y, s, k) in new[] { (420f, 620f, 1.3f, 0), (820f, 610f, .9f, 1), (1240f, 620f, 1.2f, 0) })
            ChoirPictures.Iceberg(c, x, y, s, "#B9DAD9", k);
        Backdrop.Hills(c, "#E6F3EF", 9, 9, null, 620, 600, 590, 620, 600, 610, 590);
        // ice throne right
        Cut(
            c,
            Poly(30, 1250, 1020, 1290, 760, 1420, 700, 1760, 690, 1900, 760, 1990, 1020),
            "#A9D3D2",
            14,
            (k, b) =>
            {
                Fill(k, D("M1290 760 L1420 700 L1400 1020 H1250Z"), Colour.Cream, .45f);
                Fill(k, D("M1760 690 L1900 760 L1990 1020 H1800Z"), Colour.Teal, .18f);
            }
        );
        Cut(
            c,
            Blob(
                "1270 760, 1400 690, 1580 672, 1780 680, 1920 740, 1880 790, 1800 740, 1740 800, 1660 744, "
                    + "1560 790, 1480 748, 1400 800, 1340 760"
            ),
            Colour.Cream,
            7
        );
        Backdrop.Hills(c, "#FFFBF0", 13, 9, Flecks("#C9DEDC", 120, 7, 5), 900, 880, 900, 930, 950, 980, 990);
        // the line with fish
        foreach (float x in new[] { 130f, 1160f })
        {
            Ground(c, x, 930, 90);
            Cut(c, Box(x - 12, 296, 24, 640, 6), Colour.Kraft, 8, Wood(Colour.Bark, 7, .4f, true));
            Cut(c, Oval(x, 292, 20), Colour.Coral, 5);
        }
        var l = D("M130 340 Q645 410 1160 340");
        Cut(c, Strip(l, 7), Colour.Bark, 5);
        var l2 = D("M130 624 Q645 694 1160 624");
        Cut(c, Strip(l2, 7), Colour.Bark, 5);
        string[] fc = [Colour.Coral, Colour.Teal, Colour.Marigold, Colour.Lilac, Colour.Rose, "#4F9AA8"];
        for (int i = 0; i < 12; i++)
        {
            using var m = new SKPathMeasure(i < 6 ? l : l2);
            m.GetPosition(m.Length * (.09f + i % 6 * .164f), out var p);
            bool gone = i is 2 or 5 or 7 or 11;
            if (!gone)
                At(
                    c,
                    p.X,
                    p.Y,
                    1,
                    i % 2 == 0 ? 4 : -4,
                    () =>
                    {
                        c.RotateDegrees(-90);
                        c.Translate(-120, 0);
                        c.Scale(1.08f);
                        ParrotParts.Fish(c, 0, 0, 1, fc[(i * 5 + i / 6) % 6], 0, "open", i % 3);
                    }
                );
            Cut(c, Box(p.X - 8, p.Y - 16, 16, 40, 5), Colour.Kraft, 4);
        }
        ParrotParts.Polly.Draw(
            c,
            1560,
            716,
            1.46f,
            new Pose
            {
                Shell = "#3E8FB0",
                Costume = "ice" + Colour.Marigold,
                Eyes = "open",
                Mouth = "open",
                Lx = -.8f,
                Ly = .1f,
            }
                .Turn("wingL", 70)
                .Turn("wingR", -30)
                .Turn("head", -5)
                .Turn("tail", 0, .7f, .3f)
        );
        ParrotParts.Fish(c, 1250, 700, 1.12f, "#4F9AA8", 10);
        Props.Pointer(c, 1270, 726, 1.14f, -8);
        GameParts.WordBoard(c, "4", 140, 1140, 124, 1, Colour.Bark, 40);
        ParrotParts.Tray(c, 820, 1084, 1080, 12, 3, "#7FB9BC");
        Ground(c, 1640, 1120, 170);
        Bots.Front.Draw(
            c,
            1640,
            1124,
            1.04f,
            new Pose
            {
                Shell = Colour.Coral,
                Eyes = "happy",
                Mouth = "open",
                Costume = "sailor",
            }
                .Turn("armL", 100)
                .Turn("armR", -60)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .36f, .3f, .3f);
    }
}
