namespace Corvanta.Look.Screens;

/// <summary>Name and age of a new player, with a birthday cake.</summary>
public static class SignUpScreen
{
    /// <summary>Birthday cake with n candles: shows an age without reading. 200 × 100.</summary>
    public static void Cake(SKCanvas c, float x, float y, float s, int n) =>
        At(
            c,
            x,
            y,
            s,
            () =>
            {
                Ground(c, 0, 0, 200);
                string[] k =
                [
                    Colour.Coral,
                    Colour.Teal,
                    Colour.Marigold,
                    Colour.Lilac,
                    Colour.Leaf,
                    Colour.Coral,
                    Colour.Teal,
                ];
                for (int i = 0; i < n; i++)
                {
                    float a = (i - (n - 1) / 2f) * 116 / MathF.Max(n - 1, 4);
                    Cut(c, Box(a - 5, -126, 10, 46, 3), k[i % k.Length], 2, Stripes(Colour.Cream, 4, 11, 60, .7f));
                    Cut(c, D($"M{a} -152 Q{a + 11} -132 {a} -126 Q{a - 11} -132 {a} -152Z"), Colour.Marigold, 1.5f);
                }
                Cut(c, Box(-78, -86, 156, 82, 16), Colour.Rose, 5, Stripes(Tone(Colour.Rose, -.12f), 5, 20, 90, .5f));
                Cut(
                    c,
                    D(
                        "M-80 -66 Q-80 -92 -56 -92 H56 Q80 -92 80 -66 Q78 -42 62 -50 Q48 -28 30 -48 Q14 -26 -4 -48 Q-22 -30 -36 -48 Q-56 -32 -62 -50 Q-80 -44 -80 -66Z"
                    ),
                    Colour.Cream,
                    3
                );
                Cut(c, Box(-98, -9, 196, 14, 7), Colour.Teal, 3);
            }
        );

    /// <summary>Round picture frame on a nail.</summary>
    public static void HangingFrame(SKCanvas c, float x, float y, float r, string wood, Action pic, float top = -40)
    {
        Thread(c, x - r * .5f, top, y - r * .9f, x - 8);
        Thread(c, x + r * .5f, top, y - r * .9f, x + 8);
        Cut(c, Scallop(x, y, r * 1.3f, 20, .04f), wood, 13, Dots(Tone(wood, .4f), r * .035f, r * .17f, .6f));
        pic();
    }

    /// <summary>A green room, still empty.</summary>
    public static void Room(SKCanvas c)
    {
        string wall = Mix(Colour.Leaf, Colour.Cream, .52f);
        Cut(
            c,
            Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0),
            wall,
            0,
            Both(Stripes(Tone(wall, .45f), 44, 104, 0, .5f), Leaves(Colour.Moss, 104, .2f)),
            0,
            .4f
        );
        Cut(c, Box(-20, 968, Screen.Width + 40, 140, 0), Colour.Moss, 8, Stripes(Colour.Pine, 4, 70, 0, .4f));
        Cut(c, Box(-20, 954, Screen.Width + 40, 24, 4), Colour.Cream, 6);
        Cut(c, Box(-20, 1090, Screen.Width + 40, 140, 0), "#8A5A4A", 8, Wood(Colour.Ink, 22, .2f));
    }

    /// <summary>
    /// Sign-up sheet for grown-ups, on a drawing board; the child sees its portrait and the cake. leaf green,
    /// cream sheet. Candles follow the age; Pellix writes along.
    /// </summary>
    [Picture("screens/sign-up")]
    public static void Draw(SKCanvas c)
    {
        float W = 1920;
        float H = 1200;
        Room(c);
        // the board on its easel
        foreach (int k in new[] { -1, 1 })
            Cut(
                c,
                Strip(Line(676 + k * 380, 700, 676 + k * 520, 1230), 40, false),
                Colour.Bark,
                9,
                Wood(Colour.Ink, 9, .3f, true)
            );
        Cut(c, Box(40, 92, 1274, 1056, 22), Colour.Kraft, 16, Wood(Colour.Bark, 18, .32f));
        Cut(c, Box(70, 116, 1214, 1004, 10), Colour.Cream, 6);
        foreach (var (x, y) in new[] { (96f, 142f), (1258f, 142f), (96f, 1094f), (1258f, 1094f) })
            Brad(c, x, y, 10);
        Controls.Field(c, 132, 224, 660, "Child's name", "Mila", true, null, ControlState.Focus);
        Controls.Drop(c, 872, 224, 350, "Age", ["5 years"], 0);
        Cake(c, 1130, 219, .6f, 5);
        Controls.Field(c, 132, 410, 1090, "Grown-up's name", "Hanna Berg");
        Controls.Field(c, 132, 596, 1090, "E-mail", "hanna.berg@post", false, "This address has no ending yet.");
        Controls.Text(c, "Play time each day", 136, 830, 40, Colour.Ink, true);
        Controls.Text(c, "30 minutes", 1222 - Controls.Width("30 minutes", 46), 832, 46, "#B13C25", true);
        Controls.Slider(
            c,
            190,
            926,
            970,
            1 / 3f,
            Colour.Marigold,
            k =>
            {
                Cut(k, Scallop(0, 0, 44, 12, .12f), Colour.Cream, 3);
                Cut(k, Oval(0, 0, 25), Colour.Coral, 2);
            },
            4,
            ControlState.Normal,
            50
        );
        string[] m = ["15", "30", "45", "60"];
        for (int i = 0; i < 4; i++)
            Controls.Text(c, m[i], 190 + i * 970 / 3f, 1024, 40, i == 1 ? "#B13C25" : Colour.Ink, i == 1, true);
        // portrait
        HangingFrame(
            c,
            1612,
            372,
            168,
            Colour.Teal,
            () => Folk.Avatar(c, 1612, 372, 168, 2, Colour.Marigold, new Pose { Mouth = "open" }),
            -20
        );
        Controls.Round(c, 1796, 520, 76, Colour.Plum, Signs.Pencil);
        // Pellix at the counter that is the button
        Pellix.Front.Draw(
            c,
            1560,
            1108,
            .96f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Lx = -.9f,
                Ly = .2f,
            }
                .Turn("armL", 96)
                .Turn("armR", -18)
                .Turn("head", -5)
        );
        At(
            c,
            1366,
            962,
            1.1f,
            62,
            () =>
            {
                Cut(
                    c,
                    Poly(3, -12, -118, 12, -118, 12, 20, 0, 48, -12, 20),
                    Colour.Marigold,
                    6,
                    Stripes(Tone(Colour.Marigold, -.2f), 4, 12)
                );
                Cut(c, Poly(2, -12, -118, 12, -118, 12, -98, -12, -98), Colour.Rose, 2);
                Cut(c, Poly(2, -11, 20, 11, 20, 0, 48), Colour.Cream, 1);
                Fill(c, D("M-4 38 H4 L0 48Z"), Colour.Ink);
            }
        );
        Ground(c, 1612, 1168, 560);
        Cut(c, Box(1396, 1024, 432, 138, 12), Colour.Bark, 10, Wood(Colour.Ink, 14, .3f));
        Controls.Push(c, 1612, 1088, 408, 142, "Done", Colour.Coral, Signs.Check);
        Props.Valance(c, W, 52, "#1F3F4A", 17);
        LampLight(c, W, H, .3f, .2f, .85f);
    }
}
