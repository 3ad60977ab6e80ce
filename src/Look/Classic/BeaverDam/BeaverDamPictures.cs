namespace Corvanta.Look.Classic.BeaverDam;

/// <summary>Reference pictures of the beaver game.</summary>
public static class BeaverDamPictures
{
    /// <summary>Colours: birch cream, pale green. Moves: Plates swing; tick drops on.</summary>
    [Picture("classic/dam-pick")]
    public static void Choice(SKCanvas c)
    { // white birches, pale green light, one rope with three plates
        Backdrop.Sky(c, "#E4EBC2", "#C5D9A2", 1000);
        foreach (
            var (x, w) in new[] { (240f, 50f), (520f, 40f), (800f, 54f), (1120f, 44f), (1400f, 50f), (1690f, 42f) }
        )
            Cut(c, Box(x, -40, w, 1100, 6), "#D9E2BC", 5, null, 1.6f);
        Backdrop.Hills(c, "#A9C47C", 9, 8, Leaves("#93B267", 56, .5f), 830, 790, 830, 780, 820, 800, 830);
        DamParts.Birch(c, 92, 170, 1020);
        DamParts.Birch(c, 1832, 184, 1040);
        Backdrop.Hills(
            c,
            Tone(Colour.Moss, .16f),
            14,
            9,
            Leaves(Colour.Moss, 60, .5f),
            960,
            990,
            1000,
            985,
            1000,
            990,
            950
        );
        var rope = D("M40 232 Q960 320 1880 226");
        Ink(c, Move(rope, 5, 10), "#23163A", 16, .2f);
        Cut(c, Strip(rope, 18), Colour.Kraft, 5, Stripes(Colour.Bark, 5, 15, 30, .6f));
        foreach (
            var (x, d, done, lit) in new[] { (480f, 1, true, false), (960f, 2, false, true), (1440f, 3, false, false) }
        )
        {
            float y = 540;
            float r = d == 2 ? 196 : 172;
            foreach (int k in new[] { -1, 1 })
                Cut(c, Strip(Line(x + k * 70, 268, x + k * 96, y - r * .84f), 9), Colour.Bark, 4);
            DamParts.Icon(c, d, x, y, r, done, lit);
        }
        Ground(c, 320, 1124, 290);
        DamParts.Beaver.Draw(
            c,
            320,
            1124,
            1.14f,
            new Pose
            {
                Costume = "barbara",
                Mouth = "open",
                Lx = .7f,
                Ly = -.5f,
            }
                .Turn("armR", -64)
                .Turn("armL", 26)
                .Turn("head", 4)
        );
        DamParts.TickList(c, 204, 1030, .92f, 1, -9);
        Ground(c, 1480, 1124, 300);
        DamParts.Beaver.Draw(
            c,
            1480,
            1124,
            1.14f,
            new Pose
            {
                Costume = "frank",
                Eyes = "happy",
                Mouth = "smile",
                Lx = -.6f,
            }
                .Turn("armL", -14)
                .Turn("armR", 14)
                .Turn("head", -3),
            true
        );
        DamParts.Log(c, "a", 1480, 1052, 'r', false, -4, s: .86f);
        Ground(c, 1726, 1092, 130);
        DamParts.Skunk.Draw(
            c,
            1726,
            1090,
            1f,
            new Pose
            {
                Eyes = "open",
                Mouth = "smile",
                Lx = -.8f,
            }.Turn("armL", 80)
        );
        Props.Mushroom(c, 730, 1096, .6f);
        Props.Mushroom(c, 800, 1110, .36f, Colour.Marigold);
        Props.Grass(c, 1180, 1110, 1, Colour.Moss);
        Props.Rocks(c, 960, 1130, .5f);
        Backdrop.DarkLeaves(c, 1, "#1F3F4A", "#2F5246");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .34f, .16f, .8f);
    }

    /// <summary>Colours: rust, bottle green. Moves: Logs bob downstream, snap into gaps.</summary>
    [Picture("classic/dam")]
    public static void River(SKCanvas c)
    { // rust-red autumn, bottle-green water; the wall stands across the picture
        Backdrop.Sky(c, "#E9D9D2", "#F6E3C4", 420);
        Backdrop.Hills(c, "#D9B7A0", 8, 7, null, 250, 170, 230, 150, 220, 170, 250);
        foreach (
            var (x, s, k, q) in new[]
            {
                (250f, .9f, 1, "#C9683F"),
                (400f, .7f, 2, "#D98E3F"),
                (700f, .62f, 0, "#D0763F"),
                (1180f, .66f, 2, "#D98E3F"),
                (1330f, .8f, 0, "#BF5A3C"),
                (1560f, .84f, 1, "#C9683F"),
            }
        )
            Props.Tree(c, x, 340, s, q, k, "#7A4B3C");
        Backdrop.WaveEdge(c, 330, "#7FA89C", 230, 7, 40, 8, Prints.Ripples("#B5CFC0", 70, .6f));
        // the wall
        foreach (
            var (y, x, w, r) in new[]
            {
                (430f, 700f, 1500f, -.5f),
                (430f, 1560f, 900f, .6f),
                (690f, 520f, 1300f, .4f),
                (690f, 1420f, 1100f, -.5f),
            }
        )
            At(
                c,
                x,
                y,
                1,
                r,
                () =>
                {
                    Cut(
                        c,
                        Box(-w / 2, -52, w, 104, 40),
                        "#8E5E43",
                        12,
                        Both(Wood("#5C3C33", 15, .55f), Stripes("#A8734C", 3, 60, 90, .3f))
                    );
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * (w / 2 - 22), 0, 19, 42), Colour.Sand, 3);
                        Ink(c, Oval(k * (w / 2 - 22), 0, 10, 26), Colour.Kraft, 3);
                    }
                }
            );
        Cut(c, Box(-30, 464, 1980, 196, 8), "#6B4638", 5, Wood("#4A3034", 14, .5f));
        float x0 = -(DamParts.LogWidth(2) + DamParts.LogWidth(1) * 2) / 2 - 18;
        float a = x0 + DamParts.LogWidth(2) / 2;
        float b = x0 + DamParts.LogWidth(2) + DamParts.LogWidth(1) / 2 + 18;
        float e = b + DamParts.LogWidth(1) + 18;
        At(
            c,
            960,
            562,
            1.28f,
            () =>
            {
                DamParts.Gap(c, 1, b, 0, 'm', true);
                DamParts.Gap(c, 1, e, 0, 'e');
                DamParts.Log(c, "sh", a, 0, 's');
            }
        );
        foreach (var (x, t) in new[] { (350f, -5f), (1572f, 4f) })
            Cut(c, Move(Box(-27, -140, 54, 300, 20), x, 560, 1, t), "#7A4F3A", 11, Wood("#4A3034", 11, .5f, true));
        // water below, three lanes
        Backdrop.WaveEdge(c, 742, "#2F6F66", 260, 11, 60, 12, Prints.Ripples("#5F9A8A", 80, .6f));
        Backdrop.WaveEdge(c, 980, "#245B57", 280, 12, 190, 11, Prints.Ripples("#4A8478", 80, .6f));
        void Float(string t, float x, float y, float r, bool hi = false)
        {
            c.Save();
            c.ClipPath(
                D(
                    $"M{x - 220} {y - 200} H{x + 220} V{y + 40} q-38 16 -73 2 q-38 -16 -74 0 q-38 16 -73 0 q-38 -16 -74 0 q-38 16 -73 0 q-38 -16 -73 -2Z"
                ),
                SKClipOperation.Intersect,
                true
            );
            DamParts.Log(c, t, x, y - 12, 'm', hi, r, s: 1.28f);
            c.Restore();
            for (int i = 0; i < 2; i++)
                Ink(
                    c,
                    D(
                        $"M{x - 140 - i * 26} {y + 46 + i * 16} q{34 + i * 7} 16 {65 + i * 13} 0 q{34 + i * 7} -16 {65 + i * 13} 0 q{34 + i * 7} 16 {65 + i * 13} 0 q{34 + i * 7} -16 {65 + i * 13} 0"
                    ),
                    "#B5DCCB",
                    5 - i * 1.5f,
                    .9f - i * .4f
                );
        }
        Float("a", 540, 1060, -3);
        Float("i", 930, 900, 3);
        Float("t", 1290, 1084, 4);
        // banks with the two beavers
        TornWide(
            c,
            Blob(-140, 800, 60, 790, 210, 850, 300, 980, 280, 1120, 330, 1320, -140, 1320),
            "#C98A4E",
            14,
            8,
            Leaves("#B0703C", 54, .5f)
        );
        TornWide(
            c,
            Blob(1640, 1320, 1640, 1100, 1600, 960, 1690, 840, 1850, 780, 2060, 790, 2060, 1320),
            "#C98A4E",
            14,
            8,
            Leaves("#B0703C", 54, .5f)
        );
        Ground(c, 420, 392, 190);
        DamParts.Beaver.Draw(
            c,
            420,
            392,
            .94f,
            new Pose
            {
                Costume = "barbara",
                Eyes = "open",
                Mouth = "open",
                Lx = .7f,
                Ly = .5f,
            }
                .Turn("armR", -70)
                .Turn("armL", 20)
        );
        DamParts.TickList(c, 326, 318, .62f, 1, -8);
        Ground(c, 1790, 1070, 280);
        DamParts.Beaver.Draw(
            c,
            1790,
            1070,
            1.12f,
            new Pose
            {
                Costume = "frank",
                Eyes = "happy",
                Mouth = "open",
                Lx = -.7f,
            }
                .Turn("armL", 78)
                .Turn("armR", -40)
                .Turn("head", -4)
        );
        DamParts.Log(c, "p", 1546, 896, 'e', false, -8, s: 1.2f);
        Props.Pointer(c, 1010, 956, .95f, -12);
        Props.BigLeaf(c, -30, 1260, .9f, 34, "#4A2D3E");
        Props.BigLeaf(c, 130, 1300, .6f, 52, "#2A2A4C");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .32f, .16f, .8f);
    }
}
