namespace Corvanta.Look.Screens;

/// <summary>Rain and a broken string telephone: no connection.</summary>
public static class OfflineScreen
{
    /// <summary>A drop on a thread. 30 × 45.</summary>
    public static void RainDrop(SKCanvas c, float x, float y, float s, float top, string col)
    {
        Thread(c, x, top, y - 20 * s);
        Cut(c, Move(D("M0 -24 Q20 4 14 14 Q0 28 -14 14 Q-20 4 0 -24Z"), x, y, s), col, 4);
    }

    /// <summary>Paper cup of the string telephone; the string leaves at its bottom. 80 × 95.</summary>
    public static void CanPhone(SKCanvas c, float x, float y, float s, float rot, string col) =>
        At(
            c,
            x,
            y,
            s,
            rot,
            () =>
            {
                Cut(c, Poly(5, -40, -42, 40, -42, 28, 42, -28, 42), col, 6, Stripes(Colour.Cream, 10, 26, 90, .75f));
                Cut(c, Oval(0, -42, 41, 10), Tone(col, -.35f), 1.5f);
                Brad(c, 0, 34, 6);
            }
        );

    /// <summary>
    /// Rain, two roofs, a string telephone with a broken string. grey-blue rain. Drops bob, string ends dangle;
    /// retry ties a knot.
    /// </summary>
    [Picture("screens/offline")]
    public static void Draw(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Backdrop.Sky(c, "#8FA3BC", "#D9DCD8", 900);
        for (int i = 0; i < 20; i++)
        {
            float x = 50 + i * 97;
            float y = 330 + i * 173 % 400;
            RainDrop(c, x, y, .95f + i % 3 * .2f, -20, i % 4 == 0 ? Colour.Teal : "#7489AE");
        }
        foreach (
            var (x, y, s, k) in new[]
            {
                (250f, 170f, 1.25f, "#E3DDE4"),
                (700f, 120f, .95f, "#CFCBDB"),
                (1180f, 150f, 1.3f, "#E3DDE4"),
                (1660f, 130f, 1.15f, "#CFCBDB"),
            }
        )
            Props.Cloud(c, x, y, s, -40, k);
        Craft.Torn(c, Backdrop.HillShape(200, 760, 600, 700, 1000, 770, 1400, 700, 1750, 760), "#A9B7C2", 8, 8);
        foreach (
            var (x, w, h, k) in new[]
            {
                (640f, 150f, 190f, 0),
                (800f, 130f, 240f, 1),
                (960f, 170f, 170f, 0),
                (1120f, 120f, 220f, 1),
                (1270f, 160f, 180f, 0),
            }
        )
            Props.House(c, x, 980, w, h, k == 0 ? "#B9BFCB" : "#A6B2C2", "#8C95AE", k);
        Craft.Torn(
            c,
            Backdrop.HillShape(300, 960, 900, 980, 1500, 960),
            "#8793AA",
            10,
            8,
            (k, b) =>
            {
                for (int i = 0; i < 26; i++)
                    Ink(k, Oval(i * 83 % 1900, 1010 + i * 47 % 150, 34, 8), "#D9DCD8", 4, .5f);
            }
        );
        // roofs
        Props.House(c, 270, 1240, 560, 400, "#C98F7E", Colour.Plum, 2, Stripes(Colour.Cream, 12, 46, 90, .2f));
        Props.House(c, 1670, 1260, 520, 470, "#8FB3AB", Colour.Bark, 2, Check(Colour.Cream, 50, .14f));
        foreach (var (x, y) in new[] { (270f, 1040f), (1670f, 1030f) })
        {
            Cut(c, Oval(x, y, 82), Colour.Cream, 5);
            Hole(
                c,
                Oval(x, y, 64),
                "#FFDD92",
                7,
                () =>
                {
                    Ink(c, Line(x - 80, y, x + 80, y), Colour.Cream, 9);
                    Ink(c, Line(x, y - 80, x, y + 80), Colour.Cream, 9);
                }
            );
        }
        // the two callers
        float ax = 300;
        float ay = 722;
        float bx = 1630;
        float by = 672;
        Bots.Front.Draw(
            c,
            ax,
            ay,
            1.5f,
            new Pose
            {
                Shell = Colour.Marigold,
                Costume = "sailor",
                Eyes = "open",
                Mouth = "o",
                Lx = .9f,
                Ly = .3f,
            }
                .Turn("armR", -104)
                .Turn("armL", 34)
        );
        Pellix.Front.Draw(
            c,
            bx,
            by,
            .98f,
            new Pose
            {
                Eyes = "wide",
                Mouth = "o",
                Lx = -1,
                Ly = .3f,
            }
                .Turn("armL", 96)
                .Turn("armR", -30)
                .Turn("head", -4)
                .Turn("hat", -6, 1, 1, 0, -6)
        );
        CanPhone(c, 488, 540, 1.0f, -76, Colour.Coral);
        CanPhone(c, 1462, 470, 1.0f, 78, Colour.Coral);
        void Str(string d)
        {
            var l = D(d);
            c.Save();
            c.Translate(5, 9);
            Ink(c, l, "#23163A", 9, .2f);
            c.Restore();
            Ink(c, l, Colour.Marigold, 10);
            using var p = new SKPaint
            {
                Color = Rgb(Colour.Coral),
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 10,
                IsAntialias = true,
                PathEffect = SKPathEffect.CreateDash([9, 15], 0),
            };
            c.DrawPath(l, p);
        }
        Str(
            "M528 550 C640 566 700 640 742 700 C772 744 832 730 828 684 C824 646 774 650 776 690 C778 724 812 752 852 752"
        );
        Str(
            "M1422 478 C1310 492 1248 560 1206 622 C1176 668 1116 656 1120 612 C1124 576 1170 580 1168 618 C1166 650 1138 680 1100 688"
        );
        foreach (var (x, y, r) in new[] { (854f, 752f, 0f), (1098f, 688f, 172f) })
            for (int i = -1; i <= 1; i++)
                Ink(
                    c,
                    Line(x, y, x + 30 * MathF.Cos((r + i * 36) / 57.3f), y + 30 * MathF.Sin((r + i * 36) / 57.3f)),
                    i == 0 ? Colour.Coral : Colour.Marigold,
                    5
                );
        // notice
        Cut(c, Box(780, 900, 28, 320, 5), Colour.Kraft, 7, Wood(Colour.Bark, 7, .4f, true));
        Cut(c, Box(1140, 900, 28, 320, 5), Colour.Kraft, 7, Wood(Colour.Bark, 7, .4f, true));
        Cut(c, Box(760, 1040, 428, 30, 8), Colour.Kraft, 8, Wood(Colour.Bark, 8, .4f));
        Cut(c, Controls.Plate(974, 884, 560, 146, 44, 34, 4), Colour.Cream, 12);
        Word(c, "No internet", 974, 910, 78, lift: 1.4f);
        Controls.Round(c, 974, 1056, 112, Colour.Coral, Signs.Again);
        string f1 = "#2C3A55";
        string f2 = "#2A2A4C";
        foreach (var (x, r, k) in new[] { (-10f, 120f, 1), (1930f, 130f, 3), (560f, 74f, 5), (1420f, 80f, 6) })
            Cut(c, Leafy(x, 1220, r * 1.2f, r * .7f, 9, k), k % 2 == 0 ? f1 : f2, 14, Leaves("#5C7590", 44, .4f));
        LampLight(c, W, H, .32f, .2f, .75f);
    }
}
