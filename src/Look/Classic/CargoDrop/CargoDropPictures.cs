namespace Corvanta.Look.Classic.CargoDrop;

/// <summary>Reference picture of the plane that drops syllables.</summary>
public static class CargoDropPictures
{
    /// <summary>Colours: wheat, clear blue. Moves: Crate sways down; train slides; propeller spin.</summary>
    [Picture("classic/air-drop")]
    public static void AirDrop(SKCanvas c)
    {
        Backdrop.Sky(c, "#8EC7DA", "#F1EBCF", 760);
        Props.Cloud(c, 1300, 500, 1f);
        Props.Cloud(c, 330, 560, .86f);
        Props.Cloud(c, 1690, 560, .8f);
        Backdrop.Hills(c, "#D9D9B4", 8, 8, null, 740, 690, 720, 670, 700, 680, 730);
        // fields like a patched blanket
        (string, Print?)[] f =
        [
            ("#EBC26E", Stripes("#D8A653", 8, 24, 62, .5f)),
            ("#C9CF86", Dots("#A9B868", 5, 26, .6f)),
            ("#F2D48D", Stripes("#E0B468", 6, 20, -50, .5f)),
            ("#E0A65A", Check("#F2D48D", 34, .35f)),
            ("#B9C77E", Stripes("#9DB264", 8, 26, 20, .5f)),
            ("#F0CB7C", Dots("#D8A653", 4, 22, .6f)),
        ];
        float[] xs = [-140, 260, 560, 960, 1290, 1640, 2080];
        for (int i = 0; i < 6; i++)
            Cut(
                c,
                Poly(
                    10,
                    xs[i] + 30,
                    752 + i * 37 % 30,
                    xs[i + 1] + 36,
                    746 + i * 53 % 32,
                    xs[i + 1] - 60,
                    1000,
                    xs[i] - 66,
                    1000
                ),
                f[i].Item1,
                7,
                f[i].Item2,
                1.6f
            );
        At(
            c,
            1330,
            772,
            .5f,
            () =>
            {
                Props.House(c, 0, 0, 250, 190, Colour.Cream, Colour.Coral, 0);
                Cut(c, Box(-40, -110, 80, 116, 6), Colour.Teal, 4);
                Props.Tree(c, -220, 20, .9f, Colour.Moss, 2);
                Props.Tree(c, -310, 24, .7f, Tone(Colour.Leaf, -.1f), 2);
            }
        );
        Props.Tree(c, 640, 790, .42f, Colour.Moss, 0);
        Props.Tree(c, 700, 800, .32f, Tone(Colour.Moss, .1f), 0);
        // embankment, rails
        TornWide(
            c,
            Blob(-120, 1010, 500, 996, 1200, 1008, 2040, 996, 2040, 1300, -120, 1300),
            "#A98C6C",
            12,
            7,
            Flecks("#D3B48A", 500, 11)
        );
        for (float x = -10; x < 1940; x += 74)
            Cut(c, Box(x, 1064, 46, 34, 4), Colour.Bark, 3);
        Cut(c, Box(-20, 1060, 1960, 14, 3), "#8F86A8", 5);
        Thread(c, 1390, -40, 160);
        Thread(c, 1500, -40, 170);
        CargoParts.Banner(c, "cat", 740, 206, 560, 206, 1, 1170, 222);
        CargoParts.Plane(
            c,
            1410,
            222,
            .96f,
            24,
            () =>
            {
                c.Save();
                c.ClipRect(new SKRect(-200, -400, 200, 30));
                Pellix.Front.Draw(
                    c,
                    2,
                    104,
                    .6f,
                    new Pose
                    {
                        Eyes = "happy",
                        Mouth = "open",
                        Lx = .6f,
                    }
                        .Turn("head", 4)
                        .Turn("armL", 120)
                        .Turn("armR", -20)
                );
                c.Restore();
            }
        );
        float y = 1062;
        CargoParts.Wagon(c, "ig", 396, y, 1.02f, Colour.Teal);
        CargoParts.Wagon(c, "at", 802, y, 1.02f, "#C4573F");
        CargoParts.Wagon(c, "op", 1208, y, 1.02f, Colour.Moss);
        At(
            c,
            1558,
            y,
            1,
            () =>
            {
                Ground(c, 0, 0, 250);
                CargoParts.Pony(
                    c,
                    0,
                    -206,
                    1.02f,
                    new Pose
                    {
                        Eyes = "open",
                        Mouth = "open",
                        Lx = -.8f,
                    }
                );
                Cut(
                    c,
                    Poly(10, -132, -176, 132, -176, 116, -54, -116, -54),
                    Colour.Plum,
                    9,
                    Dots(Tone(Colour.Plum, .25f), 6, 32, .6f)
                );
                Cut(c, Box(-140, -186, 280, 24, 8), Tone(Colour.Plum, .2f), 5);
                foreach (int k in new[] { -1, 1 })
                {
                    Cut(c, Oval(k * 70, -34, 39), Colour.Ink, 6);
                    Cut(c, Oval(k * 70, -34, 27), Colour.Rose, 3);
                    foreach (var (a, b) in new[] { (-8f, -8f), (8f, -8f), (-8f, 8f), (8f, 8f) })
                        Fill(c, Oval(k * 70 + a, -34 + b, 4.4f), Colour.Ink);
                }
            }
        );
        CargoParts.Crate(c, "c", 826, 690, .84f, 5);
        Button(c, 112, 1088, 92, Colour.Coral, k => Cut(k, Poly(8, 34, -44, -46, 0, 34, 44), Colour.Cream, 4), 12);
        Button(c, 1808, 1088, 92, Colour.Coral, k => Cut(k, Poly(8, -34, -44, 46, 0, -34, 44), Colour.Cream, 4), 12);
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74, Colour.Plum);
        LampLight(c, 1920, 1200, .3f, .14f, .9f);
    }
}
