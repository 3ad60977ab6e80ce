using Corvanta.Look.Classic.WordRace;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>An ochre canyon with a violet road, and seven things from the kitchen and the toy box on wheels.</summary>
static class CarCourse
{
    const string Land = "#E2B25F";
    const string Asphalt = "#7A6C93";
    const string Brick = "#B3574A";
    const int Cars = 7;
    const float Lane = 432;
    const float RoadWidth = 3 * Lane + 40;

    // Drawn beyond the screen's edge, where the next stretch lies on it.
    static readonly SKRect stretch = new(0, -3, 1920, 1203);

    static readonly Sheet sheet = new("word race canyon");

    static readonly string[] drivers =
    [
        Colour.Marigold,
        Colour.Teal,
        Colour.Rose,
        Colour.Coral,
        Colour.Leaf,
        Colour.Marigold,
        Colour.Egg,
    ];

    public static readonly RaceLook Look = new("Car")
    {
        Sheet = sheet,
        Ground = sheet.Add("road", DrawRoad, area: stretch),
        Garage = sheet.Add("garage", DrawGarage, area: Sheet.WholeScreen),
        Wall = sheet.Add("wall", DrawWall),
        Inside = sheet.Add("inside", DrawInside),
        Finish = sheet.Add("finish", DrawFinish),
        Racers = [.. Enumerable.Range(0, Cars).Select(kind => (Car(kind, false, 1.5f), Car(kind, true, 0.78f)))],
        Tree = sheet.Add("tree", c => Props.Tree(c, 0, 0, 0.8f, "#D9743C", 0)),
        Animal = sheet.Add("sheep", c => CarParts.Sheep(c, 0, 0, 1.1f, new Pose())),
        Puddle = sheet.Add("puddle", DrawPuddle),
        Ramp = sheet.Add("ramp", DrawRamp),
    };

    static Sprite Car(int kind, bool isFromBehind, float size)
    {
        var driver = new Pose
        {
            Shell = drivers[kind],
            Eyes = "happy",
            Mouth = "open",
        };
        var name = $"{CarParts.Names[kind]} from {(isFromBehind ? "behind" : "the front")}";
        return sheet.Add(name, c => CarParts.Car(c, kind, 0, 0, size, isFromBehind, driver));
    }

    // It meets its own mirror image at both ends.
    static void DrawRoad(SKCanvas c)
    {
        Cut(c, Box(-200, -400, 2320, 2000, 0), Land, 0, null, 0, .6f);
        foreach (var (x, y, r) in new[] { (90f, 210f, 46f), (210f, 760f, 34f), (1800f, 420f, 40f), (1700f, 960f, 48f) })
            Cut(c, Leafy(x, y, r, r * .5f), Tone(Land, -.14f), 2);
        foreach (var side in (int[])[-1, 1])
            Cut(c, Verge(side), Tone(Land, .4f), 5);
        Cut(c, Box(960 - RoadWidth / 2, -400, RoadWidth, 2000, 0), Asphalt, 4);
        foreach (var side in (int[])[-1, 1])
            for (float y = -267; y < 1500; y += 150)
                Cut(c, Box(960 + side * Lane / 2 - 9, y, 18, 84, 6), Colour.Cream, 1.5f);
    }

    static SKPath Verge(int side)
    {
        var points = new List<float> { 960, 1500, 960, -300 };
        for (float y = -300; y <= 1500; y += 60)
        {
            var wave = 14 * MathF.Cos(MathF.Tau * y / 600) + 8 * MathF.Cos(MathF.Tau * y / 240);
            points.AddRange([960 + side * (RoadWidth / 2 + 46 + wave), y]);
        }
        return Poly(6, [.. points]);
    }

    static SKPath Openings(float wider) =>
        Join([.. new[] { -Lane, 0, Lane }.Select(x => Arch(x, 4, 306 + wider, 312 + wider / 2))]);

    static void DrawWall(SKCanvas c)
    {
        Cut(c, Minus(Box(-1000, -520, 2000, 520, 8), Openings(0)), Brick, 10, Prints.Bricks("#CC7763", 104, 50, .6f));
        for (var x = -990; x < 1000; x += 144)
            Cut(c, Box(x, -566, 92, 64, 6), "#C46A58", 7);
        Cut(c, Box(-1000, -512, 2000, 24, 6), Tone(Brick, .4f), 5);
        Cut(c, Minus(Openings(44), Openings(0)), Tone(Brick, .35f), 6);
    }

    static void DrawInside(SKCanvas c)
    {
        Fill(c, Openings(12), "#3A2540");
        foreach (var x in new[] { -Lane, 0, Lane })
            Cut(c, Poly(4, x - 150, 0, x + 150, 0, x + 104, -96, x - 104, -96), "#6C5688", 0);
    }

    static void DrawFinish(SKCanvas c)
    {
        for (var row = 0; row < 3; row++)
        for (var place = 0; place < 24; place++)
            Cut(
                c,
                Box(-RoadWidth / 2 + place * RoadWidth / 24, -row * 54, RoadWidth / 24, 54, 2),
                (row + place) % 2 == 0 ? Colour.Ink : Colour.Cream,
                1
            );
    }

    static void DrawPuddle(SKCanvas c)
    {
        Cut(c, Blob(-560, 0, -300, -62, 60, -44, 380, -70, 580, -6, 330, 54, -40, 40, -340, 60), "#8EC7DA", 1);
        Cut(c, Blob(-380, -6, -200, -34, -20, -10, -210, 12), Tone("#8EC7DA", .5f), 1);
    }

    static void DrawRamp(SKCanvas c)
    {
        Ground(c, 0, 20, 1240);
        Cut(c, Poly(10, -600, 20, 600, 20, 560, -110, -560, -110), Colour.Marigold, 8);
        for (var x = -480; x <= 480; x += 160)
            Cut(c, Poly(5, x - 46, 0, x, -50, x + 46, 0, x + 46, -36, x, -86, x - 46, -36), Colour.Coral, 2);
    }

    static void DrawGarage(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#2E5F69", 0, Stripes("#28545E", 4, 120, 90, .6f), 0, .6f);
        Cut(c, Box(-20, 150, 1960, 34, 4), Colour.Marigold, 6, Stripes("#2B2340", 26, 60, 45, .8f));
        Fill(c, D("M840 150 L470 1010 H1450 L1080 150Z"), "#FFE6A8", .2f, 26);
        Craft.Thread(c, 960, -40, 80);
        Cut(c, D("M838 168 Q850 66 960 60 Q1070 66 1082 168 Q960 146 838 168Z"), Colour.Coral, 13);
        Cut(c, Box(-20, 860, 1960, 400, 0), "#8C5A55", 10, Check("#C98F78", 150, .25f));
        Cut(c, Oval(960, 1012, 430, 96), Colour.Ink, 12);
        Cut(c, Oval(960, 994, 430, 96), Colour.Marigold, 6);
        Cut(c, Oval(960, 990, 356, 72), Colour.Cream, 4);
    }
}
