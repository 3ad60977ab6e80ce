using Corvanta.Look.Games.SpaceRockets;
using Corvanta.Look.Games.WordBells;

namespace Corvanta.Look.Games.MonsterNumbers;

/// <summary>Reference pictures of the number monsters.</summary>
public static partial class MonsterNumberPictures
{
    /// <summary>Colours: mint, violet. Moves: Fingers pop out one by one.</summary>
    [Picture("games/monster-finger")]
    public static void Fingers(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Cut(
            c,
            Box(-20, -20, W + 40, H + 40, 0),
            "#B9DCC4",
            0,
            Both(Stripes("#A5CDB4", 46, 120, 0, .55f), Dots(Colour.Cream, 5, 60, .5f)),
            0,
            .5f
        );
        Cut(c, Box(-20, 1010, W + 40, 220, 0), "#E6A98E", 10, Wood(Colour.Bark, 26, .28f));
        Cut(c, Box(-20, 986, W + 40, 34, 4), Colour.Cream, 7);
        // wardrobe
        float x = 1000;
        Ground(c, x, 1086, 900);
        Cut(c, Box(x - 400, 120, 800, 950, 20), Colour.Teal, 16, Stripes(Tone(Colour.Teal, -.12f), 5, 60, 0, .4f));
        Cut(c, Box(x - 440, 92, 880, 62, 16), Tone(Colour.Teal, .16f), 9);
        Cut(c, Scallop(x, 104, 60, 12, .06f), Colour.Marigold, 6);
        Cut(c, GameParts.SymbolShape("heart", x, 104, 28), Colour.Coral, 3);
        Hole(
            c,
            Box(x - 340, 186, 680, 830, 12),
            "#3A2A56",
            18,
            () =>
            {
                Cut(c, Box(x - 340, 236, 680, 16, 4), Colour.Kraft, 4);
                foreach (var (a, col) in new[] { (-250f, Colour.Coral), (250f, Colour.Marigold) })
                {
                    Cut(c, Strip(D($"M{x + a} 246 V280"), 6), Colour.Cream, 2);
                    Cut(
                        c,
                        D($"M{x + a - 60} 300 Q{x + a} 262 {x + a + 60} 300 L{x + a + 72} 560 H{x + a - 72}Z"),
                        Tone(col, -.2f),
                        6,
                        Stripes(Tone(col, .1f), 8, 30, 90, .5f)
                    );
                }
            }
        );
        foreach (int k in new[] { -1, 1 })
        {
            Cut(
                c,
                Poly(6, x + k * 340, 180, x + k * 496, 132, x + k * 496, 1084, x + k * 340, 1026),
                Tone(Colour.Teal, k < 0 ? .12f : -.08f),
                11,
                Stripes(Tone(Colour.Teal, -.2f), 4, 40, 0, .35f)
            );
            Cut(
                c,
                Poly(6, x + k * 368, 232, x + k * 470, 204, x + k * 470, 560, x + k * 368, 562),
                Tone(Colour.Teal, .3f),
                3
            );
            Cut(
                c,
                Poly(6, x + k * 368, 620, x + k * 470, 622, x + k * 470, 1010, x + k * 368, 976),
                Tone(Colour.Teal, .3f),
                3
            );
            Brad(c, x + k * 478, 590, 10);
        }
        string fur = "#9A7CC4";
        foreach (
            var (a, b, d, e) in new[]
            {
                (x - 170, 760f, 390f, 690f),
                (x + 190, 760f, 1570f, 560f),
                (x - 130, 920f, 470f, 1080f),
                (x + 150, 930f, 1520f, 1060f),
            }
        )
        {
            var l = D($"M{a} {b} Q{(a + d) / 2} {MathF.Max(b, e) + 70} {d} {e}");
            Cut(c, Strip(l, 76), Tone(fur, -.16f), 8, Leaves(Tone(fur, -.34f), 40, .4f));
        }
        FingerParts.Shaggy.Draw(
            c,
            x,
            1058,
            1.86f,
            new Pose
            {
                Shell = fur,
                Costume = "2",
                Eyes = "open",
                Mouth = "open",
                Lx = -.7f,
                Ly = -.2f,
            }
                .Turn("armL", 0, 0, 0)
                .Turn("armR", 0, 0, 0)
        );
        FingerParts.CountingHand(c, 390, 744, 1.24f, "monster", fur, ["s", "u", "n"], 2, -4, 1);
        FingerParts.CountingHand(c, 1580, 600, 1f, "monster", fur, ["c", "a", "t"], 0, 8, -1, -1);
        FingerParts.CountingHand(c, 1540, 1120, 1f, "monster", fur, ["p", "i", "g"], 0, 12, -1, -1);
        FingerParts.CountingHand(c, 440, 1140, 1f, "monster", fur, ["b", "e", "d"], 0, -12, -1, 1);
        GameParts.HomeButton(c);
        GameParts.SoundButton(c);
        LampLight(c, W, H, .34f, .3f, .85f);
    }

    /// <summary>Colours: lime, plum. Moves: Hands grow from pots.</summary>
    [Picture("games/alien-finger")]
    public static void AlienHands(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#8FA63C", "#F1E79A", 760, Flecks(Colour.Cream, 60, 5, 4));
        Thread(c, 1500, -40, 160);
        Cut(c, Oval(1500, 260, 100), "#F9F1BC", 8, Flecks("#C9C46A", 40, 12));
        RocketParts.Planet(c, 420, 230, 46, Colour.Coral, Colour.Cream);
        // glass house of tracing paper
        Fill(c, D("M180 960 V420 Q180 130 960 120 Q1740 130 1740 420 V960Z"), Colour.Cream, .3f);
        foreach (float t in new[] { 180f, 440f, 700f, 960f, 1220f, 1480f, 1740f })
        {
            float u = (t - 960) / 780;
            Cut(
                c,
                Strip(D($"M{t} 980 V{420 + 0} Q{t} {150 + 130 * u * u} {960 + (t - 960) * .25f} 122"), 15),
                Colour.Cream,
                6
            );
        }
        Cut(c, Strip(D("M180 420 Q960 360 1740 420"), 14), Colour.Cream, 6);
        Cut(c, Strip(D("M180 960 V420 Q180 130 960 120 Q1740 130 1740 420 V960"), 24), Tone(Colour.Plum, .1f), 9);
        Cut(c, Oval(960, 112, 30), Colour.Coral, 6);
        Backdrop.Hills(c, "#6B4472", 12, 9, Flecks("#8A5C8E", 120, 7, 9), 930, 940, 900, 910, 900, 940, 930);
        Cut(c, Box(210, 1010, 1500, 44, 10), Colour.Kraft, 13, Wood(Colour.Bark, 9, .45f));
        foreach (float t in new[] { 280f, 1640f })
            Cut(c, Box(t - 17, 1050, 34, 200, 4), Colour.Bark, 7, Wood(Colour.Ink, 8, .3f, true));
        foreach (
            var (px, n, o, col, pot, h) in new[]
            {
                (430f, 1, 1, Colour.Teal, Colour.Coral, -1),
                (900f, 3, 3, Colour.Leaf, Colour.Lilac, 2),
                (1420f, 2, 0, Colour.Rose, Colour.Teal, -1),
            }
        )
        {
            Ground(c, px, 1012, 260);
            FingerParts.CountingHand(
                c,
                px,
                800,
                1.0f,
                "alien",
                col,
                Enumerable.Range(1, n).Select(i => i.ToString()).ToArray(),
                o,
                0,
                h,
                px > 1000 ? -1 : 1,
                110
            );
            Cut(c, Leafy(px, 852, 110, 34, 9, n), "#4A2D46", 4);
            Cut(
                c,
                Poly(12, px - 122, 850, px + 122, 850, px + 88, 1014, px - 88, 1014),
                pot,
                10,
                Stripes(Tone(pot, .3f), 12, 46, 90, .5f)
            );
            Cut(c, Box(px - 136, 834, 272, 40, 12), Tone(pot, -.15f), 7);
        }
        Ground(c, 700, 1190, 200);
        Props.Basket(
            c,
            700,
            1200,
            1f,
            () =>
                Bots.Front.Draw(
                    c,
                    6,
                    -40,
                    .9f,
                    new Pose
                    {
                        Shell = Colour.Coral,
                        Eyes = "open",
                        Mouth = "o",
                        Ly = -.4f,
                    }
                        .Turn("armL", 30)
                        .Turn("armR", -30)
                )
        );
        Ground(c, 1720, 1150, 180);
        MartianParts.Martian.Draw(
            c,
            1716,
            1160,
            1.3f,
            new Pose
            {
                Shell = Colour.Marigold,
                Costume = "2",
                Eyes = "happy",
                Mouth = "open",
            }
                .Turn("armL", 56)
                .Turn("armR", -20)
        );
        GameParts.HomeButton(c);
        GameParts.SoundButton(c, col: Colour.Plum);
        LampLight(c, W, H, .45f, .22f, .8f);
    }
}
