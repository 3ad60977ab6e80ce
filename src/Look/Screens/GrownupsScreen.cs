namespace Corvanta.Look.Screens;

/// <summary>The grown-ups' pages and the check before them.</summary>
public static class GrownupsScreen
{
    /// <summary>
    /// Behind the scenery: raw card, battens, ropes. The look of everything that is for grown-ups.
    /// </summary>
    public static void Backstage(SKCanvas c)
    {
        Cut(
            c,
            Box(-20, -20, 1960, 1240, 0),
            "#C99A6B",
            0,
            (k, b) =>
            {
                for (float y = 0; y < 1240; y += 13)
                    Ink(k, D($"M-20 {y} H1940"), y % 26 == 0 ? "#B78655" : "#DBB286", 3, .28f);
            },
            0,
            .8f
        );
    }

    /// <summary>A wooden batten between two points.</summary>
    public static void Batten(SKCanvas c, float x0, float y0, float x1, float y1, float w = 44) =>
        Cut(
            c,
            Strip(Line(x0, y0, x1, y1), w, false),
            "#E0BC8C",
            9,
            Wood(Colour.Bark, 12, .35f, MathF.Abs(x1 - x0) < MathF.Abs(y1 - y0))
        );

    /// <summary>Rope with a sandbag as counterweight.</summary>
    public static void Sandbag(SKCanvas c, float x, float y, float s, string col)
    {
        Cut(c, Strip(Line(x, -20, x, y), 9), Colour.Sand, 6, Stripes(Colour.Bark, 3, 10, 40, .5f));
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Cut(
                    c,
                    Blob(-12, 0, 12, 0, 34, 40, 56, 110, 36, 162, 0, 170, -36, 162, -56, 110, -34, 40),
                    col,
                    9,
                    Check(Tone(col, -.2f), 14, .3f)
                );
                Cut(c, Strip(D("M-20 26 Q0 36 20 26"), 12), Colour.Coral, 3);
            }
        );
    }

    /// <summary>Ladder leaning against the wall; foot at (x, y). 150 × 25.</summary>
    public static void Ladder(SKCanvas c, float x, float y, float s, float h, float lean) =>
        At(
            c,
            x,
            y,
            s,
            lean,
            () =>
            {
                Ground(c, 0, 0, 170);
                for (int i = 1; i * 92 < h; i++)
                    Cut(c, Box(-62, -i * 92, 124, 22, 6), Colour.Kraft, 6, Wood(Colour.Bark, 7, .4f));
                foreach (int k in new[] { -1, 1 })
                    Cut(c, Strip(Line(k * 64, 2, k * 56, -h), 24), Colour.Marigold, 8, Wood(Colour.Bark, 8, .4f, true));
            }
        );

    /// <summary>A flat cap. 180 × 110.</summary>
    public static void Cap(SKCanvas c, float x, float y, float s, string col, float lean = 1) =>
        At(
            c,
            x,
            y,
            s,
            0,
            lean < 0,
            () =>
            {
                Cut(
                    c,
                    D("M-58 14 Q-60 -48 -8 -66 Q54 -84 92 -24 Q98 -6 88 12 Q62 -24 52 12 Q0 -6 -58 14Z"),
                    col,
                    5,
                    Stripes(Colour.Cream, 11, 30, 62, .75f)
                );
                Cut(c, Scallop(88, 20, 19, 9, .1f), Colour.Cream, 4);
                Cut(c, Strip(D("M-56 10 Q0 -8 54 9"), 21), Colour.Cream, 4);
            }
        );

    /// <summary>
    /// The check: only a long, patient press opens the door. The bots have tried with their own method. raw
    /// card, plum door. Petals open while the key is held (3 s), fold on release; the bot tower wobbles.
    /// </summary>
    [Picture("screens/grownups-check")]
    public static void DrawCheck(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backstage(c);
        foreach (float x in new[] { 90f, 640f, 1800f })
            Batten(c, x, -20, x, 1010);
        Batten(c, -20, 260, 1940, 260, 50);
        // back of a painted tree: its stand
        Sandbag(c, 226, 330, 1, "#9C6A4C");
        Sandbag(c, 560, 250, .8f, "#AF7B58");
        Sandbag(c, 1690, 470, 1.05f, "#9C6A4C");
        Cut(c, Box(-20, 1010, W + 40, 240, 0), "#7A4E43", 10, Wood(Colour.Ink, 24, .22f));
        Cut(c, Box(-20, 996, W + 40, 22, 4), "#E0BC8C", 5);
        Ladder(c, 330, 1096, 1, 820, 9);
        // the stage door
        float dx = 1160;
        float dy = 1024;
        Cut(
            c,
            D($"M{dx - 330} {dy} V330 Q{dx - 330} 60 {dx} 60 Q{dx + 330} 60 {dx + 330} 330 V{dy}Z"),
            Colour.Cream,
            14,
            Stripes(Colour.Sand, 6, 32, 90, .6f)
        );
        Cut(
            c,
            D($"M{dx - 282} {dy} V346 Q{dx - 282} 108 {dx} 108 Q{dx + 282} 108 {dx + 282} 346 V{dy}Z"),
            Colour.Plum,
            5,
            Stripes(Tone(Colour.Plum, -.25f), 5, 70, 0, .6f)
        );
        Controls.Hold(c, dx, 500, 134, .58f, Colour.Teal, Signs.Key);
        Cut(c, Controls.Plate(dx, 836, 500, 196, 44, 30, 3.6f), Colour.Cream, 9);
        Word(c, "For grown-ups", dx, 822, 62, lift: 1);
        Controls.Text(c, "Hold the key until", dx, 874, 40, Colour.Ink, false, true);
        Controls.Text(c, "the flower is full", dx, 914, 40, Colour.Ink, false, true);
        Cut(c, Box(dx - 370, dy - 12, 740, 26, 7), Colour.Kraft, 8, Wood(Colour.Bark, 7));
        // the tower of bots
        float tx = 716;
        float ty = 1130;
        Ground(c, tx, ty, 260);
        var B = Bots.Front;
        B.Draw(
            c,
            tx,
            ty,
            1.36f,
            new Pose
            {
                Shell = Colour.Leaf,
                Eyes = "shut",
                Mouth = "o",
            }
                .Turn("body", 0, 1.05f, .95f)
                .Turn("armL", 34)
                .Turn("armR", -34)
        );
        B.Draw(
            c,
            tx + 12,
            ty - 216,
            1.2f,
            new Pose
            {
                Shell = Colour.Coral,
                Eyes = "wide",
                Mouth = "o",
                Lx = .4f,
                Ly = -.4f,
            }
                .Turn("armL", 62)
                .Turn("armR", -60),
            false,
            3
        );
        B.Draw(
            c,
            tx - 2,
            ty - 404,
            1.06f,
            new Pose
            {
                Shell = Colour.Marigold,
                Mouth = "open",
                Lx = .9f,
                Ly = -.3f,
            }
                .Turn("armR", -84, 1, 1.5f)
                .Turn("armL", 96)
                .Turn("footL", 24),
            false,
            10
        );
        Ground(c, 1590, 1130, 230);
        Robin.Front.Draw(
            c,
            1610,
            1130,
            1.02f,
            new Pose
            {
                Eyes = "happy",
                Mouth = "smile",
                Lx = -.6f,
            }
                .Turn("armL", 24)
                .Turn("foreL", 60)
                .Turn("head", -4)
        );
        Thread(c, 108, -20, 40);
        Controls.Round(c, 108, 112, 78, Colour.Coral, Signs.Home);
        LampLight(c, W, H, .5f, .26f, 1.1f);
    }

    /// <summary>
    /// The area itself: index pages, the week in pencils, a real scroll of words. Same card as the check;
    /// pencils grow, the paper runs over its rollers.
    /// </summary>
    [Picture("screens/grownups")]
    public static void Draw(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backstage(c);
        Batten(c, -20, 40, 1940, 40, 50);
        foreach (float x in new[] { 40f, 1336f, 1886f })
            Batten(c, x, -20, x, 1220);
        Controls.Tabs(
            c,
            74,
            190,
            1210,
            936,
            ["Time", "Words", "Sound", "Help"],
            0,
            [
                k =>
                {
                    Cut(k, Oval(0, 0, 36), Colour.Cream, 3);
                    Cut(k, Strip(D("M0 -22 V0 L15 10"), 8), Colour.Ink, 1, null, 0);
                },
                Signs.Text("Aa", 56),
                Signs.Note,
                Signs.Family,
            ]
        );
        Controls.Text(c, "Mila played 2 h 25 min this week", 128, 276, 46, Colour.Ink, true);
        // seven pencils
        string[] d = ["Mo", "Tu", "We", "Th", "Fr", "Sa", "Su"];
        string[] k =
        [
            Colour.Teal,
            Colour.Teal,
            Colour.Teal,
            Colour.Teal,
            Colour.Teal,
            Colour.Marigold,
            Colour.Marigold,
        ];
        float[] m = [15, 30, 20, 0, 25, 30, 25];
        float by = 700;
        float u = 9.6f;
        foreach (int t in new[] { 15, 30 })
        {
            using var p = new SKPaint
            {
                Color = t == 30 ? Rgb(Colour.Coral) : Faint(Colour.Bark, .5f),
                StrokeWidth = t == 30 ? 6 : 3,
                IsAntialias = true,
                PathEffect = SKPathEffect.CreateDash([12, 10], 0),
                Style = SKPaintStyle.Stroke,
            };
            c.DrawLine(206, by - t * u, 1230, by - t * u, p);
            Controls.Text(c, t.ToString(), 136, by - t * u + 14);
        }
        for (int i = 0; i < 7; i++)
        {
            float x = 274 + i * 142;
            float h = m[i] * u;
            if (h > 0)
            {
                Cut(
                    c,
                    Poly(3, x - 30, by, x - 30, by - h + 54, x, by - h, x + 30, by - h + 54, x + 30, by),
                    Colour.Sand,
                    6
                );
                Cut(c, Poly(2, x - 8, by - h + 15, x, by - h, x + 8, by - h + 15), k[i], 1, null, 0);
                Cut(
                    c,
                    D($"M{x - 30} {by} V{by - h + 56} q15 -12 30 0 q15 -12 30 0 V{by}Z"),
                    k[i],
                    2,
                    Stripes(Tone(k[i], -.22f), 5, 20, 0, .5f)
                );
            }
            Controls.Text(c, d[i], x, by + 62, 40, Colour.Ink, false, true);
        }
        Bots.Front.Draw(
            c,
            274 + 3 * 142,
            by - 2,
            .62f,
            new Pose
            {
                Shell = Colour.Lilac,
                Eyes = "shut",
                Mouth = "smile",
            }.Turn("body", 4)
        );
        Controls.Tip(c, 1096, 272, "Your limit", 1216, by - 30 * u);
        Cut(c, Box(196, by - 4, 1040, 17, 6), Colour.Kraft, 5, Wood(Colour.Bark, 6, .4f));
        void Row(float y, string t, string s, bool on, ControlState st = ControlState.Normal)
        {
            Controls.Text(c, t, 132, y, 44, Colour.Ink, true);
            Controls.Text(c, s, 132, y + 48, 40, "#6B5566");
            Controls.Toggle(c, 1146, y + 6, on, st);
        }
        Row(856, "30 minutes a day", "Then the bots go to bed and the game ends.", true, ControlState.Focus);
        Cut(c, Box(130, 936, 1100, 4, 2), Colour.Sand, 0);
        Row(1002, "Play without internet", "Keeps the pictures on this tablet.", false);
        // profile and word scroll
        SignUpScreen.HangingFrame(
            c,
            1480,
            170,
            70,
            Colour.Teal,
            () => Folk.Avatar(c, 1480, 170, 70, 2, Colour.Marigold)
        );
        Thread(c, 1630, -20, 140);
        Thread(c, 1762, -20, 140);
        Cut(c, Controls.Plate(1696, 172, 224, 92, 34, 27, 3), Colour.Cream, 7);
        Thread(c, 1440, 900, 990);
        Thread(c, 1740, 900, 990);
        Thread(c, 1440, 240, 330, 1446);
        Thread(c, 1740, 220, 330, 1736);
        Word(c, "Mila", 1696, 192, 56, lift: 1);
        string[] w = ["apple", "boat", "moon", "frog", "key", "train", "sun"];
        int[] st = [3, 3, 2, 2, 1, 1, 0];
        Controls.Scroll(
            c,
            1392,
            340,
            392,
            560,
            122,
            7,
            .16f,
            i =>
            {
                Sticker(c, w[i], 56, 61, 80, 0, 3);
                Controls.Text(c, w[i], 108, 76, 46, Colour.Ink, true);
                for (int j = 0; j < 3; j++)
                    Cut(
                        c,
                        Star(268 + j * 34, 62, 16, 5, .52f, -90, 2),
                        j < st[i] ? Colour.Marigold : "#D9C7AC",
                        j < st[i] ? 2 : .5f
                    );
            }
        );
        Controls.Push(c, 1604, 1040, 420, 138, "Leave", Colour.Coral, Signs.Back);
        LampLight(c, W, H, .3f, .2f, .7f);
    }
}
