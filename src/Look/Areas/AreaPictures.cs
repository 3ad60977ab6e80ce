using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>One composition per world. Each has its own ground line, focus and colour mood.</summary>
public static class AreaPictures
{
    const float W = 1920;
    const float H = 1200;

    static void Base(SKCanvas c, AreaTheme w, float x = 0, bool land = true)
    {
        w.Sky(c, x, W);
        w.Hills(c, x, W);
        if (land)
        {
            w.Mid(c, x, W);
            w.Land(c, x, W);
        }
    }

    static void End(SKCanvas c, AreaTheme w, float lx = .3f, float ly = .16f)
    {
        w.Frame(c, W);
        AreaLight(c, W, H, lx, ly);
    }

    static void Bits(SKCanvas c, AreaTheme w, params (float x, float y, int i)[] at)
    {
        foreach (var (x, y, i) in at)
            w.Bit(c, x, y, i);
    }

    /// <summary>Looking into a clearing between dark trunks.</summary>
    public static void ForestPic(SKCanvas c)
    {
        var w = Forest.World;
        Base(c, w, 2600, false);
        TornWide(
            c,
            Blob(-80, 770, 240, 800, 560, 836, 960, 850, 1340, 826, 1660, 776, 2000, 760, 2000, 1300, -80, 1300),
            Tone(Colour.Leaf, .1f),
            12,
            8,
            Leaves(Colour.Moss, 52, .3f)
        );
        Forest.ConeFir(c, 800, 850, .78f, new PieceLook(A: Colour.Moss));
        Forest.MillWheel(c, 1230, 862, .92f, Peek(Colour.Teal, -.6f));
        TornWide(
            c,
            D(
                "M1090 872 Q1040 930 930 950 Q800 990 840 1060 Q900 1140 780 1260 H1180 Q1120 1130 1030 1070 Q950 1010 1050 976 Q1170 940 1180 872Z"
            ),
            "#8CC4BF",
            4,
            5,
            Stripes(Colour.Cream, 4, 22, 84, .35f),
            Colour.Cream
        );
        TornWide(
            c,
            Blob(-80, 950, 150, 930, 420, 960, 640, 1010, 740, 1090, 740, 1300, -80, 1300),
            Tone(Colour.Moss, .04f),
            14,
            9,
            Leaves(Colour.Pine, 56, .35f)
        );
        TornWide(
            c,
            Blob(1190, 1300, 1180, 1110, 1300, 1020, 1500, 972, 1760, 940, 2000, 950, 2000, 1300),
            Colour.Moss,
            14,
            9,
            Leaves(Colour.Pine, 56, .35f)
        );
        Forest.OwlBirch(c, 1600, 1010, 1.32f, new PieceLook(1));
        Forest.ShelfTrunk(c, 120, 1010, 1.5f);
        Forest.Stump(c, 480, 1096, 1.5f, Peek(Colour.Coral, .6f, "happy", "open"));
        Forest.HollowLog(c, 1480, 1116, .86f, Peek(Colour.Marigold, -.5f, "wide", "o"));
        Bits(c, w, (720, 1150, 0), (1250, 1140, 2), (1750, 1060, 0), (640, 900, 0));
        End(c, w, .46f, .22f);
    }

    /// <summary>A long curve of beach; the castle is the middle of the world.</summary>
    public static void SeashorePic(SKCanvas c)
    {
        var w = Seashore.World;
        Base(c, w, 30, false);
        TornWide(
            c,
            Blob(-80, 900, 200, 880, 520, 850, 900, 790, 1260, 730, 1600, 700, 2000, 690, 2000, 1300, -80, 1300),
            "#F7E8C9",
            9,
            14,
            Flecks(Colour.Kraft, 110, 3),
            Colour.Cream
        );
        foreach (
            var (x, y, s, a, b) in new[]
            {
                (1250f, 800f, .66f, Colour.Coral, Colour.Teal),
                (1440f, 812f, .8f, Colour.Marigold, Colour.Coral),
                (1680f, 836f, 1f, Colour.Teal, Colour.Coral),
            }
        )
            Seashore.BeachHut(c, x, y, s, x > 1600 ? Peek(Colour.Lilac, -.6f, a: a, b: b) : new PieceLook(A: a, B: b));
        TornWide(
            c,
            Blob(-80, 1010, 300, 990, 700, 960, 1100, 960, 1500, 930, 2000, 900, 2000, 1300, -80, 1300),
            Tone(Colour.Sand, -.02f),
            12,
            9,
            Both(Flecks(Colour.Kraft, 150, 4), Dots(Colour.Kraft, 3, 62, .25f))
        );
        Thread(c, 690, -40, 330);
        Ink(c, D("M700 470 Q740 700 836 880"), Colour.Cream, 3);
        Turn(
            c,
            690,
            400,
            14,
            () =>
            {
                Cut(c, Poly(5, 0, -96, 74, -10, 0, 118, -74, -10), Colour.Coral, 9);
                Cut(c, Poly(3, 0, -96, 74, -10, 0, -10), Colour.Marigold, 2);
                Cut(c, Poly(3, 0, 118, -74, -10, 0, -10), Colour.Teal, 2);
                Ink(c, D("M0 118 Q-20 190 -34 268"), Colour.Cream, 3);
                for (int i = 1; i < 4; i++)
                    Cut(
                        c,
                        Poly(
                            3,
                            $"{-16 - i * 9} {112 + i * 40}, {16 - i * 9} {134 + i * 40}, "
                                + $"{16 - i * 9} {112 + i * 40}, {-16 - i * 9} {134 + i * 40}"
                        ),
                        i % 2 == 0 ? Colour.Marigold : Colour.Coral,
                        4
                    );
            }
        );
        Seashore.Parasol(c, 330, 1040, 1.2f);
        Seashore.SandCastle(c, 900, 1090, 1.42f, Peek(Colour.Marigold, 0, "happy", "open", "cap", t: 1));
        Seashore.CrabRock(c, 1500, 1090, .95f, new PieceLook(1));
        Bits(c, w, (640, 1130, 0), (1250, 1130, 1), (1730, 1020, 2), (560, 1130, 3), (1330, 960, 2));
        End(c, w, .34f, .2f);
    }

    /// <summary>House fronts close to the eye, the street runs along below them.</summary>
    public static void VillagePic(SKCanvas c)
    {
        var w = Village.World;
        Base(c, w, 400);
        Props.Bunting(c, 640, 500, 1240, 470, 60, 10, 1.05f);
        Village.ClockTower(c, 960, 860, .98f);
        Village.Bakery(c, 410, 884, 1.24f);
        Village.ShutterHouse(c, 1400, 884, 1.2f, Peek(Colour.Lilac, -.8f, "wide", "o"));
        Village.ShutterHouse(c, 1745, 884, 1.04f, new PieceLook(A: "#E6C08A", B: Colour.Teal));
        Village.StreetLamp(c, 1196, 940, -1.06f);
        Village.CatBench(c, 250, 1070, 1.02f);
        Village.ParcelCart(c, 880, 1090, 1.5f, Peek(Colour.Marigold, .2f, "happy", "open"));
        Village.WaterPump(c, 1600, 1070, 1.06f);
        Bits(c, w, (540, 1120, 0), (1330, 1110, 6));
        End(c, w, .3f, .2f);
    }

    /// <summary>One long slope from the upper left to the lower right.</summary>
    public static void SnowPic(SKCanvas c)
    {
        var w = SnowHills.World;
        Base(c, w, 0, false);
        string s1 = "#EEF2F9";
        string s2 = "#FCFAF6";
        TornWide(
            c,
            Blob(-80, 560, 160, 566, 420, 610, 700, 720, 1000, 810, 1400, 850, 2000, 800, 2000, 1300, -80, 1300),
            s1,
            12,
            10,
            Dots("#B9C6DC", 3, 60, .35f),
            "#FFFEFA"
        );
        SnowHills.SnowFir(c, 96, 590, .66f);
        SnowHills.LogCabin(c, 400, 650, 1f);
        SnowHills.SnowFir(c, 700, 744, .58f);
        SnowHills.SnowFir(c, 1250, 838, .5f);
        SnowHills.SnowFir(c, 1790, 840, .86f);
        foreach (var (a, b) in new[] { (690f, 812f), (690f, 836f) })
            Ink(c, D($"M{a - 200} {b - 66} Q{a - 60} {b - 26} {a + 160} {b + 22}"), "#AEBBD8", 6, .6f);
        Turn(
            c,
            960,
            866,
            13,
            () => SnowHills.Sledge(c, 0, 0, 1.3f, Peek(Colour.Marigold, .7f, "happy", "open", "cap"))
        );
        TornWide(
            c,
            Blob(-80, 920, 200, 900, 520, 940, 860, 1030, 1240, 1060, 1600, 1020, 2000, 970, 2000, 1300, -80, 1300),
            s2,
            14,
            10,
            Dots("#C4BEDC", 3.4f, 66, .4f),
            "#FFFEFA"
        );
        SnowHills.Snowman(c, 290, 1080, 1.08f);
        SnowHills.MittenLine(c, 1500, 1100, 1.14f, Peek(Colour.Coral, -.5f, "wide", "o"));
        SnowHills.SealHole(c, 800, 1130, .84f, new PieceLook(1));
        Bits(c, w, (1110, 1130, 1), (500, 1060, 2));
        End(c, w, .28f, .2f);
    }

    /// <summary>Everything turns around the carousel.</summary>
    public static void MarketPic(SKCanvas c)
    {
        var w = Market.World;
        Base(c, w, 170, false);
        w.Mid(c, 170, W);
        foreach (var (r, h) in new[] { (800f, "#E2B980"), (700f, "#F8E6BE"), (630f, "#D99A72"), (590f, "#F8E6BE") })
            Cut(
                c,
                Oval(960, 1020, r, r * .25f),
                h,
                3,
                r is 700 or 590 ? Dots("#E2B980", 7, 60, .35f) : Stripes(Colour.Cream, 5, 60, 0, .35f),
                .5f
            );
        Props.Bunting(c, -20, 250, 960, 330, 90, 14, 1.1f);
        Props.Bunting(c, 960, 330, 1940, 250, 90, 14, 1.1f);
        Market.FruitStall(c, 250, 930, 1.08f);
        Market.BarrelOrgan(c, 1690, 930, 1.08f, new PieceLook(1, B: Colour.Teal));
        Market.CupCarousel(c, 960, 1020, 1.42f, Peek(Colour.Lilac, 0, "happy", "open"));
        Market.PumpkinHeap(c, 1500, 1110, .95f, Peek(Colour.Leaf, -.8f, "wide", "o"));
        Market.FlowerCart(c, 400, 1110, .92f);
        Bits(c, w, (740, 1140, 0), (1180, 1150, 3), (1740, 1070, 1));
        End(c, w, .4f, .2f);
    }

    /// <summary>Round pond, bridge and moon; the lanterns show the way.</summary>
    public static void GardenPic(SKCanvas c)
    {
        var w = LanternGarden.World;
        Base(c, w, 300, false);
        TornWide(c, Ridge(200, W, 800, 34, 71, 420), "#3F7478", 12, 8, Leaves("#2F5F6A", 50, .4f));
        LanternGarden.Pavilion(c, 1060, 800, .66f, new PieceLook(1));
        Cut(
            c,
            D(
                "M300 960 Q420 850 900 846 Q1480 846 1640 950 Q1700 1060 1400 1110 Q1000 1150 620 1110 Q260 1070 300 960Z"
            ),
            "#9FB8B4",
            6,
            Flecks(Colour.Cream, 60, 5)
        );
        Cut(
            c,
            D(
                "M326 962 Q440 868 900 864 Q1460 864 1612 954 Q1660 1050 1390 1092 Q1000 1130 630 1092 Q296 1056 326 962Z"
            ),
            "#2F5583",
            2,
            Stripes("#6F9FBF", 4, 24, 90, .3f)
        );
        LanternGarden.ArchBridge(c, 780, 970, 1.1f, new PieceLook(1, B: "pond"));
        LanternGarden.LilyFrog(c, 1130, 1050, .7f, new PieceLook(.3f, B: "pond"));
        TornWide(
            c,
            Blob(
                "-80 960, 200 980, 420 1070, 700 1130, 1100 1150, 1500 1110, 1700 1010, 2000 960, 2000 1300, "
                    + "-80 1300"
            ),
            "#2A5766",
            14,
            9,
            Leaves("#214758", 56, .4f)
        );
        LanternGarden.LanternTree(c, 270, 1060, 1.62f, Peek(Colour.Coral, .8f, "open", "smile"));
        LanternGarden.StoneLantern(c, 1690, 1040, 1.02f);
        LanternGarden.Moonflower(c, 1400, 1150, 1.2f, Peek(Colour.Marigold, -.5f, "happy", "open"));
        LanternGarden.SnailLamp(c, 720, 1156, .74f);
        Bits(c, w, (500, 1120, 1), (1000, 1160, 4));
        End(c, w, .62f, .22f);
    }

    /// <summary>The caravan walks along the ridge against the sun.</summary>
    public static void DesertPic(SKCanvas c)
    {
        var w = Desert.World;
        Base(c, w, 0, false);
        TornWide(
            c,
            Blob(-80, 800, 220, 740, 560, 700, 900, 712, 1240, 770, 1560, 790, 2000, 720, 2000, 1300, -80, 1300),
            "#F2BE86",
            12,
            8,
            (p, b) => Desert.Waves(p, b, "#D98F5C")
        );
        Ink(c, D("M570 640 Q620 680 680 620 M842 580 Q880 640 900 590"), Colour.Cream, 3);
        Desert.Camel(c, 1030, 760, 1.06f, Peek(Colour.Teal, .5f, "happy", "open"));
        Desert.Camel(c, 710, 722, .74f, new PieceLook(.4f, A: "#C98F62", B: Colour.Coral));
        Desert.Camel(c, 480, 722, .52f, new PieceLook(0, A: "#E6BE8A", B: Colour.Plum));
        TornWide(
            c,
            Blob(-80, 960, 260, 900, 620, 900, 900, 980, 1200, 1000, 1560, 900, 2000, 850, 2000, 1300, -80, 1300),
            "#DC8F66",
            14,
            9,
            (p, b) => Desert.Waves(p, b, "#B9674A")
        );
        Desert.CaravanTent(c, 1530, 1020, 1.2f, Peek(Colour.Marigold, -.6f));
        Desert.DatePalm(c, 180, 990, 1.12f);
        Desert.ClayJars(c, 580, 1080, 1.06f, Peek(Colour.Lilac, .7f, "wide", "o"));
        Bits(c, w, (960, 1100, 0), (1130, 1070, 1), (380, 1100, 4), (860, 1050, 2));
        End(c, w, .42f, .28f);
    }

    /// <summary>The train crosses the valley on its bridge.</summary>
    public static void RailwayPic(SKCanvas c)
    {
        var w = Railway.World;
        Base(c, w, 0, false);
        TornWide(
            c,
            Blob(-80, 830, 400, 850, 800, 880, 1200, 870, 1600, 810, 2000, 780, 2000, 1300, -80, 1300),
            "#8DB567",
            12,
            8,
            Leaves(Colour.Moss, 50, .3f)
        );
        TornWide(
            c,
            D("M640 880 Q700 1000 680 1060 Q640 1140 660 1260 H1240 Q1190 1120 1200 1040 Q1210 950 1190 870Z"),
            "#8CC3D0",
            4,
            6,
            Stripes(Colour.Cream, 4, 24, 90, .35f),
            Colour.Cream
        );
        var deck = Box(-40, 640, 1700, 350, 0);
        for (int i = 0; i < 6; i++)
            deck = Minus(deck, Arch(90 + i * 262, 1000, 196, 290));
        Cut(c, deck, "#B8A9C6", 10, SmallBricks(Colour.Cream, 46, 24, .35f));
        foreach (float u in new[] { 745f, 1007f })
            Harbour.Wash(c, u, 984, 170, "#8CC3D0");
        TornWide(
            c,
            Blob(1440, 680, 1540, 636, 1740, 632, 2000, 632, 2000, 1300, 1500, 1300, 1420, 1000),
            "#7FAE6B",
            12,
            8,
            Leaves(Colour.Moss, 50, .35f)
        );
        Railway.Tunnel(c, 1730, 646, 1.2f);
        Cut(c, Box(-40, 626, 1590, 26, 5), "#D3C7DC", 6);
        c.Save();
        c.ClipRect(new(0, 0, 1864, H));
        Railway.Track(c, 0, W, 612);
        c.Restore();
        Railway.Engine(c, 1150, 612, 1f, Peek(Colour.Marigold, .6f, "happy", "open", "cap", t: 1));
        Railway.HayWagon(c, 732, 612, 1f, Peek(Colour.Lilac, .7f));
        Railway.HayWagon(c, 346, 612, 1f, new PieceLook(0, A: Colour.Teal, B: Colour.Coral));
        TornWide(
            c,
            Blob(-80, 930, 200, 890, 440, 900, 580, 980, 660, 1100, 680, 1300, -80, 1300),
            Colour.Moss,
            14,
            9,
            Leaves(Colour.Pine, 56, .35f)
        );
        TornWide(
            c,
            Blob(1170, 1300, 1180, 1060, 1270, 940, 1480, 900, 1700, 900, 2000, 900, 2000, 1300),
            Tone(Colour.Moss, -.04f),
            14,
            9,
            Leaves(Colour.Pine, 56, .35f)
        );
        Railway.GoatRock(c, 350, 1080, 1f);
        Railway.Luggage(c, 1470, 1090, 1.06f, Peek(Colour.Teal, -.8f, "wide", "o"));
        Bits(c, w, (570, 1120, 0), (1240, 1130, 4));
        End(c, w, .3f, .18f);
    }

    /// <summary>Between the quay and the open sea.</summary>
    public static void HarbourPic(SKCanvas c)
    {
        var w = Harbour.World;
        Base(c, w, 90, false);
        Harbour.FishingBoat(c, 750, 716, .52f, new PieceLook(.8f, A: Colour.Plum, B: Colour.Marigold));
        TornWide(
            c,
            Blob(1240, 800, 1420, 742, 1640, 700, 2000, 690, 2000, 1300, 1300, 1300, 1240, 960),
            "#9A8FB2",
            12,
            8,
            Flecks(Colour.Cream, 60, 5)
        );
        Cut(
            c,
            Blob(1440, 744, 1640, 700, 2000, 690, 2000, 760, 1640, 780),
            Colour.Moss,
            5,
            Leaves(Colour.Leaf, 34, .4f)
        );
        Harbour.Lighthouse(c, 1640, 760, 1.12f, new PieceLook(Night ? 1 : 0));
        for (int i = 0; i < 2; i++)
        {
            var p = new SKPath();
            float t = 880 + i * 120;
            float g = 150 + i * 40;
            p.MoveTo(-80, 1320);
            p.LineTo(-80, t);
            for (float u = -80 - i * 60; u < W + 120; u += g)
            {
                p.LineTo(u, t);
                p.QuadTo(u + g * .5f, t + 34, u + g, t);
            }
            p.LineTo(W + 140, 1320);
            p.Close();
            TornWide(c, p, i == 0 ? "#3A757C" : "#2A5C68", 12, 7, Stripes(Colour.Egg, 4, 36, 90, .13f), "#F4E6D6");
            if (i == 0)
                Harbour.FishingBoat(c, 1120, 1040, 1.5f, Peek(Colour.Marigold, -.2f, "happy", "open", "sailor"));
        }
        Cut(c, Box(-40, 1000, 720, 260, 0), "#A7868F", 10, SmallBricks("#C9A6A4", 92, 40, .6f));
        foreach (float u in new[] { 230f, 470f, 640f })
            Cut(c, Box(u, 1020, 36, 260, 6), Colour.Bark, 7, Wood(Colour.Ink, 11, .35f, true));
        Cut(
            c,
            Box(-40, 976, 740, 50, 5),
            "#C99A78",
            10,
            (p, b) =>
            {
                for (float u = -40; u < 720; u += 74)
                    Ink(p, Line(u, 970, u - 10, 1030), Colour.Bark, 4, .5f);
            }
        );
        Harbour.JibCrane(c, 250, 984, 1.2f, Peek(Colour.Coral, .7f, "wide", "o"));
        Bits(c, w, (620, 982, 6), (540, 982, 1));
        End(c, w, .36f, .24f);
    }

    /// <summary>Toys as big as houses around one surprise.</summary>
    public static void ToyPic(SKCanvas c)
    {
        var w = ToyMeadow.World;
        Base(c, w, 0, false);
        TornWide(
            c,
            Blob(-80, 840, 260, 770, 620, 760, 960, 800, 1300, 770, 1640, 760, 2000, 830, 2000, 1300, -80, 1300),
            "#A6C76E",
            12,
            8,
            Dots("#C3DA8E", 5, 46, .7f)
        );
        ToyMeadow.BlockGate(c, 1290, 830, .92f, Peek(Colour.Lilac, -.4f));
        ToyMeadow.PullDuck(c, 600, 856, .84f, new PieceLook(.3f));
        Cut(
            c,
            D(
                "M1290 832 Q1290 900 1120 920 Q860 960 900 1040 Q940 1120 760 1240 H1240 Q1240 1110 1130 1050 Q1080 990 1240 950 Q1390 920 1370 832Z"
            ),
            "#F6DFB8",
            4,
            Check(Colour.Rose, 46, .28f)
        );
        TornWide(
            c,
            Blob(-80, 970, 220, 940, 520, 990, 780, 1090, 800, 1300, -80, 1300),
            "#7FB06A",
            14,
            9,
            Dots("#9CC584", 6, 56, .6f)
        );
        TornWide(
            c,
            Blob(1160, 1300, 1180, 1090, 1420, 1000, 1700, 960, 2000, 970, 2000, 1300),
            "#7FB06A",
            14,
            9,
            Dots("#9CC584", 6, 56, .6f)
        );
        ToyMeadow.RingTower(c, 260, 1080, 1.36f);
        ToyMeadow.RockingHorse(c, 1570, 1090, 1.3f, Peek(Colour.Teal, -.5f, "open", "smile"));
        ToyMeadow.JackBox(c, 900, 1110, 1.4f, Peek(Colour.Coral, 0, "happy", "open", "party"));
        Bits(c, w, (600, 1120, 1), (1210, 1150, 0), (500, 1140, 4));
        End(c, w, .4f, .18f);
    }
}
