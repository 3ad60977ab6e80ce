namespace Corvanta.Look.Classic.WordRace;

/// <summary>Reference pictures of the car and bat races.</summary>
public static class WordRacePictures
{
    /// <summary>Colours: moonlit blue. Moves: Wings flap; tower scrolls.</summary>
    [Picture("classic/bat-race")]
    public static void BatRace(SKCanvas c)
    { // moonlit tower seen from below: three windows, three words
        Backdrop.Sky(c, "#1F2D5A", "#4A5C94", 1200, Flecks("#C9D3EE", 120, 5));
        Thread(c, 300, -40, 150);
        Cut(
            c,
            Oval(300, 330, 176),
            "#F3E3B8",
            10,
            (k, b) =>
            {
                foreach (
                    var (x, y, r) in new[]
                    {
                        (250f, 270f, 34f),
                        (350f, 380f, 44f),
                        (260f, 410f, 20f),
                        (370f, 260f, 18f),
                    }
                )
                    Fill(k, Oval(x, y, r), "#D9C69C", .6f);
            }
        );
        foreach (var (x, y) in new[] { (1700f, 250f), (1600f, 380f) })
        {
            Thread(c, x, -40, y);
            Cut(c, Star(x, y, 17), Colour.Cream, 4);
        }
        foreach (var (x, s) in new[] { (1770f, 1f), (120f, .86f) })
            At(
                c,
                x,
                1010,
                s,
                () =>
                {
                    Cut(c, Box(-100, -380, 200, 700, 6), "#33406F", 10, Prints.Bricks("#43528A", 70, 36, .5f));
                    Cut(c, Poly(6, 0, -610, 136, -370, -136, -370), "#2B2F5C", 9, Stripes("#3D4378", 6, 30, 90, .5f));
                    Hole(c, Arch(0, -190, 66, 110), "#F0B65C", 6);
                }
            );
        // the big tower
        Cut(c, D("M430 1300 L452 250 H1468 L1490 1300Z"), "#5C6BA3", 18, Prints.Bricks("#7686BC", 118, 60, .55f));
        for (int i = 0; i < 6; i++)
            Cut(c, Box(424 + i * 190, 150, 122, 128, 8), "#6B7AB2", 9);
        Cut(c, Box(410, 244, 1100, 40, 8), "#8795C8", 9);
        Cut(c, Box(436, 648, 1048, 26, 6), "#8795C8", 6);
        CarParts.Tunnel(c, "", 630, 640, 200, 190, "#5C6BA3", 0, "hat", "#F2BE68", "#C98A4E");
        CarParts.Tunnel(c, "", 960, 640, 200, 190, "#5C6BA3", 0, "bat", "#F2BE68", "#C98A4E");
        CarParts.Tunnel(c, "", 1290, 640, 200, 190, "#5C6BA3", 0, "bag", "#F2BE68", "#C98A4E");
        BatParts.Bat(c, 1, 556, 830, .56f, new Pose { Eyes = "happy", Mouth = "open" }, -.6f, 660);
        BatParts.Bat(
            c,
            2,
            1370,
            800,
            .54f,
            new Pose
            {
                Eyes = "open",
                Mouth = "smile",
                Lx = -.6f,
            },
            .7f,
            660
        );
        BatParts.Bat(
            c,
            0,
            960,
            862,
            1.14f,
            new Pose
            {
                Eyes = "open",
                Mouth = "open",
                Ly = -.5f,
            },
            .3f
        );
        BatParts.Carry(c, "bat", 960, 1090, 116, 970);
        Backdrop.DarkLeaves(c, 3, "#1C2748", "#2A2A4C");
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74);
        LampLight(c, 1920, 1200, .3f, .24f, .9f);
    }

    /// <summary>Colours: petrol, brick. Moves: Row shifts one place; cars bounce.</summary>
    [Picture("classic/car-pick")]
    public static void CarPick(SKCanvas c)
    {
        // workshop: chequered wall, one lamp, turntable
        Cut(
            c,
            Box(-20, -20, 1960, 1240, 0),
            "#2E5F69",
            0,
            Both(Check("#3F7780", 120, .3f), Stripes("#28545E", 4, 120, 90, .6f)),
            0,
            .6f
        );
        Cut(c, Box(-20, 150, 1960, 34, 4), Colour.Marigold, 6, Stripes("#2B2340", 26, 60, 45, .8f));
        foreach (var (x, a) in new[] { (350f, 0), (480f, 1), (1420f, 2), (1560f, 3) })
        {
            Brad(c, x, 250, 8);
            At(
                c,
                x,
                256,
                1,
                () =>
                {
                    switch (a)
                    {
                        case 0:
                            Cut(
                                c,
                                Minus(
                                    Join(Strip(D("M0 20 V150"), 20), Oval(0, 20, 27), Oval(0, 156, 27)),
                                    Join(Box(-10, -16, 20, 32, 4), Oval(0, 160, 12))
                                ),
                                "#C9BFD0",
                                7
                            );
                            break;
                        case 1:
                            Cut(c, Strip(D("M0 60 V160"), 22), Colour.Kraft, 5);
                            Cut(c, Box(-44, 6, 88, 46, 8), "#8F86A8", 7);
                            break;
                        case 2:
                            Cut(
                                c,
                                Minus(Oval(0, 66, 66), Oval(0, 66, 34)),
                                Colour.Ink,
                                8,
                                Stripes(Tone(Colour.Ink, .3f), 7, 24, 20, .5f)
                            );
                            break;
                        default:
                            Cut(c, Strip(D("M0 70 V170"), 26), Colour.Coral, 5);
                            Cut(c, Strip(D("M0 0 V74"), 12), "#C9BFD0", 5);
                            break;
                    }
                }
            );
        }
        Fill(c, D("M840 150 L470 1010 H1450 L1080 150Z"), "#FFE6A8", .2f, 26);
        Thread(c, 960, -40, 80);
        Cut(
            c,
            D("M838 168 Q850 66 960 60 Q1070 66 1082 168 Q960 146 838 168Z"),
            Colour.Coral,
            13,
            Stripes(Tone(Colour.Coral, -.2f), 7, 34, 0, .5f)
        );
        Cut(
            c,
            Box(-20, 860, 1960, 400, 0),
            "#8C5A55",
            10,
            (k, b) =>
            {
                for (int j = 0; j < 4; j++)
                for (int i = 0; i < 14; i++)
                    if ((i + j) % 2 == 0)
                        Fill(k, Box(-20 + i * 150, 868 + j * 92, 150, 92, 2), "#C98F78", .5f);
            }
        );
        Cut(c, Oval(960, 1012, 430, 96), Colour.Ink, 12);
        Cut(c, Oval(960, 994, 430, 96), Colour.Marigold, 6, Stripes(Tone(Colour.Marigold, -.18f), 16, 60, 0, .5f));
        Cut(c, Oval(960, 990, 356, 72), Colour.Cream, 4);
        CarParts.Picker(
            c,
            7,
            0,
            960,
            1000,
            470,
            1.72f,
            (i, x, y, s) =>
            {
                bool m = s > 1.5f;
                CarParts.Car(
                    c,
                    i,
                    x,
                    y,
                    s,
                    false,
                    new Pose
                    {
                        Shell = new[]
                        {
                            Colour.Marigold,
                            Colour.Teal,
                            Colour.Rose,
                            Colour.Coral,
                            Colour.Leaf,
                            Colour.Marigold,
                            Colour.Egg,
                        }[i],
                        Eyes = m ? "happy" : "open",
                        Mouth = m ? "open" : "smile",
                        Costume = m ? "cap" : "",
                        Lx = Math.Clamp((960 - x) / 500, -1, 1),
                    }
                        .Turn("armL", m ? 128 : 10)
                        .Turn("armR", m ? -128 : -10)
                );
            }
        );
        Button(c, 122, 1084, 92, Colour.Marigold, k => Cut(k, Poly(8, 34, -44, -46, 0, 34, 44), Colour.Ink, 4), 12);
        Button(c, 1798, 1084, 92, Colour.Marigold, k => Cut(k, Poly(8, -34, -44, 46, 0, -34, 44), Colour.Ink, 4), 12);
        Button(
            c,
            1392,
            1070,
            98,
            Colour.Moss,
            k =>
            {
                Cut(k, Strip(D("M-38 4 L-12 32 L40 -28"), 20), Colour.Cream, 4);
            },
            13
        );
        GameParts.HomeButton(c, 100, 150, 74);
        GameParts.SoundButton(c, 1820, 150, 74, Colour.Plum);
        LampLight(c, 1920, 1200, .5f, .2f, .8f);
    }

    static void Road(SKCanvas c, string land, string road, string mark, float w = 930, Print? pr = null)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), land, 0, pr, 0, .6f);
        foreach (int k in new[] { -1, 1 })
            TornWide(
                c,
                k < 0
                    ? Blob(
                        $"{960 - w / 2 - 60} -80, {960 - w / 2 - 40} 300, {960 - w / 2 - 66} 700, "
                            + $"{960 - w / 2 - 44} 1300, 900 1300, 900 -80"
                    )
                    : Blob(
                        $"{960 + w / 2 + 60} -80, {960 + w / 2 + 44} 300, {960 + w / 2 + 66} 700, "
                            + $"{960 + w / 2 + 40} 1300, 900 1300, 900 -80"
                    ),
                Tone(land, .4f),
                6,
                4
            );
        Cut(c, Box(960 - w / 2, -30, w, 1270, 0), road, 4, Flecks(Tone(road, .25f), 300, 5));
        for (int l = -1; l <= 1; l += 2)
        for (float y = 40; y < 1240; y += 150)
            Cut(c, Box(960 + l * w / 6 - 9, y, 18, 84, 6), mark, 1.5f);
    }

    /// <summary>Colours: ochre, violet road. Moves: Road scrolls; sheep jump.</summary>
    [Picture("classic/car-race")]
    public static void CarRace(SKCanvas c)
    {
        Road(c, "#E2B25F", "#7A6C93", Colour.Cream, 1020, Leaves("#CF9A48", 74, .4f));
        // the bridge: three tunnels, the pictures above
        float y0 = 560;
        Cut(c, Box(-30, 214, 1980, 350, 10), "#B3574A", 16, Prints.Bricks("#CC7763", 104, 50, .6f));
        for (int i = 0; i < 14; i++)
            Cut(c, Box(-20 + i * 144, 176, 92, 56, 6), "#C46A58", 8);
        Cut(c, Box(-30, 224, 1980, 26, 6), Tone("#B3574A", .4f), 6);
        CarParts.Tunnel(c, "key", 606, y0, 214, 210, "#B3574A");
        CarParts.Tunnel(c, "bus", 960, y0, 214, 210, "#B3574A");
        CarParts.Tunnel(c, "duck", 1314, y0, 214, 210, "#B3574A");
        foreach (
            var (x, y, s, k) in new[]
            {
                (80f, 800f, .9f, 0),
                (250f, 640f, .52f, 2),
                (1690f, 640f, .56f, 2),
                (1840f, 1010f, 1.05f, 0),
            }
        )
            Props.Tree(c, x, y, s, k == 0 ? "#D9743C" : "#C9893A", k);
        CarParts.Car(c, 2, 620, 830, .58f, true, new Pose { Shell = Colour.Leaf });
        CarParts.Car(c, 3, 1310, 900, .62f, true, new Pose { Shell = Colour.Rose });
        CarParts.Sheep(c, 250, 1010, 1.3f, new Pose { Lx = 1 }, 60, true);
        CarParts.Sheep(c, 1700, 800, 1.05f, new Pose { Lx = -1 });
        CarParts.Sign(c, "bus", 960, 690, 112, 0, 3);
        CarParts.Car(c, 0, 960, 1150, 1.12f, true, new Pose { Shell = Colour.Marigold }, 4);
        Props.Pointer(c, 1160, 1010, .9f, -18);
        GameParts.HomeButton(c, 100, 120, 74);
        GameParts.SoundButton(c, 1820, 120, 74);
        LampLight(c, 1920, 1200, .34f, .16f, .8f);
    }
}
