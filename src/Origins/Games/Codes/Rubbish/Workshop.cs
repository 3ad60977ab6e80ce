using Corvanta.Look.Classic.TrashSorting;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Zovo's corner, to the right of the beach: what is drawn, and where everything stands.</summary>
static class Workshop
{
    /// <summary>So far the view goes from the beach.</summary>
    public const float Away = Screen.Width / Screen.PixelsPerUnit;

    /// <summary>Orders. The last heap of the beach ends behind its edge.</summary>
    public const int Back = Beach.Sand + 1;
    public const int Robot = 20;
    public const int Display = 30;
    public const int Blocks = 45;
    public const float RobotSize = 0.96f;

    const int FootX = 960;
    const int FootY = 960;

    public static readonly Sheet Sheet = new("workshop");

    public static readonly Sprite Scenery = Sheet.Add("scenery", DrawScenery, area: Sheet.WholeScreen);
    public static readonly Sprite Lever = Sheet.Add("lever", DrawLever, lift: 8);
    public static readonly Sprite Dark = Sheet.Add("dark display", c => DrawDisplay(c, 3, isOn: false));
    public static readonly IReadOnlyDictionary<int, Sprite> Displays = new Dictionary<int, Sprite>
    {
        [3] = Sheet.Add("display of 3", c => DrawDisplay(c, 3)),
        [4] = Sheet.Add("display of 4", c => DrawDisplay(c, 4)),
    };
    public static readonly IReadOnlyList<Sprite> Gifts =
    [
        .. Enumerable
            .Range(0, 7)
            .Select(kind => Sheet.Add($"gift {kind}", c => CoderParts.Gift(c, kind, 0, 0), lift: 6)),
    ];

    static readonly (string Name, string Paper)[] funnels =
    [
        ("red", "#D9473F"),
        ("green", "#7FB04A"),
        ("blue", "#3E86B8"),
        ("purple", "#8A5AA0"),
    ];

    public static readonly IReadOnlyDictionary<string, Sprite> Funnels = funnels.ToDictionary(
        funnel => funnel.Name,
        funnel => Sheet.Add($"{funnel.Name} funnel", c => CoderParts.Funnel(c, 0, 0, 0.84f, funnel.Paper), lift: 6)
    );

    static readonly string[] codes =
    [
        "loop",
        "count",
        "into",
        "find",
        "pile",
        "equals",
        "red",
        "green",
        "blue",
        "purple",
        "newspaper",
        "box",
        "egg box",
        "water bottle",
        "toothbrush",
        "broken duck",
        "drink can",
        "key",
        "spoon",
        "apple core",
        "banana peel",
        "fish bone",
        .. Enumerable.Range(1, 12).Select(number => $"{number}"),
    ];

    public static readonly IReadOnlyDictionary<string, Sprite> Codes = codes.ToDictionary(
        code => code,
        code => Sheet.Add($"block {code}", c => CoderParts.Block(c, code, 0, 0), lift: 8)
    );

    public static readonly Vector2 Corner = At(0, 0);
    public static readonly Vector2 Foot = At(FootX, FootY);
    public static readonly Vector2 Rerorore = At(1790, 1165);
    public static readonly Vector2 Vacuum = At(290, 250);
    public static readonly Vector2 Nozzle = InRobot(-500, -300);
    public static readonly Vector2 Crown = InRobot(0, -880);
    public static readonly Vector2 LeverFoot = InRobot(400, -325);
    public static readonly Vector2 Drawer = InRobot(0, -84);

    public static readonly IReadOnlyList<Vector2> FunnelPlaces = [At(1560, 560), At(1780, 560)];

    /// <summary>Where things lie that Zovo is to take.</summary>
    public static readonly IReadOnlyList<Vector2> Lying =
    [
        .. from y in (int[])[930, 820, 710] from x in (int[])[80, 205, 330, 455] select At(x, y + x % 3 * 8),
    ];

    /// <summary>The same for piles.</summary>
    public static readonly IReadOnlyList<Vector2> Trays = [At(160, 920), At(430, 920)];

    public static Vector2 Socket(int place, int count) => InRobot(place.CenterAlign(count) * 178, -396);

    public static Vector2 Ready(int place, int count) => At(850 + place.CenterAlign(count) * 215, 1090);

    /// <summary>The toys of today stand in a row at the back.</summary>
    public static Vector2 Shelf(int place) => At(110 + 135 * place, 470);

    static Vector2 InRobot(float x, float y) => At(FootX + x * RobotSize, FootY + y * RobotSize);

    static Vector2 At(float x, float y) => Screen.Spot(x, y) + new Vector2(Away, 0);

    static void DrawScenery(SKCanvas c)
    {
        Backdrop.Sky(c, "#3D5A80", "#98B4C8", 760, Flecks(Colour.Cream, 40, 4, 9));
        Thread(c, 420, -40, 130);
        Cut(c, Minus(Oval(420, 200, 74), Oval(454, 178, 62)), "#F6E3B8", 7);
        BinParts.Heap(c, 1720, 800, 700, 300, "#6685A6", 7, 7);
        Backdrop.Hills(c, "#52708F", 11, 8, Dots("#64829F", 6, 60, .5f), 640, 634, 646, 636, 640, 634, 640);
        // A shelf for toys, on two posts.
        foreach (var x in (int[])[70, 540])
            Cut(c, Box(x - 9, 470, 18, 190, 5), Colour.Bark, 5);
        Cut(c, Box(36, 466, 540, 28, 9), Colour.Kraft, 9, Wood(Colour.Bark, 8, .4f));
        Cut(c, Poly(20, 250, 1000, 1450, 996, 1462, 1240, 240, 1240), "#E9D3A8", 14, Dots(Colour.Kraft, 5, 52, .5f));
        LampGlow(c, 1920, 1200);
    }

    static void DrawLever(SKCanvas c)
    {
        Cut(c, Strip(Line(0, 0, 62, -96), 21), "#C9C3D2", 5);
        Cut(c, Oval(72, -112, 66), Colour.Coral, 9);
        Cut(c, Oval(72, -112, 45), Tone(Colour.Coral, .2f), 2);
        Fill(c, Oval(52, -134, 14, 10), Colour.Cream, .8f);
    }

    // In the robot's own measures, from its feet.
    static void DrawDisplay(SKCanvas c, int sockets, bool isOn = true)
    {
        var width = sockets * 178 + 50;
        Cut(c, Box(-width / 2 - 26, -530, width + 52, 268, 40), Colour.Cream, 11);
        Hole(c, Box(-width / 2, -506, width, 220, 24), "#1F4350", 10);
        for (var i = 0; isOn && i < sockets; i++)
            Hole(c, Box(i.CenterAlign(sockets) * 178 - 76, -472, 152, 152, 24), "#0F2A38", 5);
    }
}
