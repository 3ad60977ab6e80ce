using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Town.WordPop;

/// <summary>Space, sky and park, which lie one below the other: what is drawn, where it stands, and who is in front.</summary>
static partial class Heavens
{
    public const int Stages = 3;
    public const float Height = 10;

    /// <summary>Orders, back to front.</summary>
    public const int Farthest = -10;
    public const int Threads = 8;
    public const int InTheWay = 10;
    public const int Boss = 30;
    public const int Swings = 40;
    public const int Vodo = 50;
    public const int Boards = 100;
    public const int InTheAir = 200;

    static readonly SKRect wide = new(-60, -240, 1980, 1260);

    public static readonly Sheet Sheet = new("word pop");

    public static readonly Sprite[] Backdrops =
    [
        Sheet.Add("space", DrawSpace, area: wide),
        Sheet.Add("sky", DrawSky, area: wide),
        Sheet.Add("park", DrawPark, area: wide),
    ];

    /// <summary>In front of the park.</summary>
    public static readonly Sprite Lines = Sheet.Add("lines", DrawLines, area: new SKRect(140, 130, 1780, 1000));

    public static readonly Sprite Thread = Sheet.Add("thread", c => c.Thread(0, -1300, 0));
    public static readonly Sprite Swing = Sheet.Add("swing", DrawSwing, lift: 8);
    public static readonly Sprite Wing = Sheet.Add("wing", DrawWing, lift: 5);
    public static readonly Sprite Rainbow = Sheet.Add("rainbow", DrawRainbow);
    public static readonly Sprite LittleStar = Sheet.Add("little star", DrawLittleStar, lift: 6);
    public static readonly Sprite Parachute = Sheet.Add("parachute", DrawParachute, lift: 6);

    static readonly string[] rockColours = ["#7E88B8", "#C08A62", "#8FA88C"];
    static readonly string[] cloudColours = [Colour.Cream, "#DDEBEA", "#E4D8EA"];

    public static readonly (Sprite Whole, Sprite Cracked, Rgba Colour)[] Rocks =
    [
        .. rockColours.Select(colour =>
            (
                Sheet.Add($"rock {colour}", c => DrawRock(c, 92, colour, 0, "open"), lift: 8),
                Sheet.Add($"cracked rock {colour}", c => DrawRock(c, 92, colour, 2, "wide"), lift: 8),
                (Rgba)colour
            )
        ),
    ];
    public static readonly (Sprite Asleep, Sprite Awake)[] Clouds =
    [
        .. cloudColours.Select(colour =>
            (
                Sheet.Add($"cloud {colour}", c => DrawCloud(c, colour, "shut"), lift: 8),
                Sheet.Add($"woken cloud {colour}", c => DrawCloud(c, colour, "wide"), lift: 8)
            )
        ),
    ];
    public static readonly Sprite Crow = Sheet.Add("crow", c => DrawCrow(c, 0, "open"), lift: 5);
    public static readonly Sprite[] FlyingCrow =
    [
        Sheet.Add("crow, wings up", c => DrawCrow(c, -62, "happy"), lift: 10),
        Sheet.Add("crow, wings down", c => DrawCrow(c, 20, "happy"), lift: 10),
    ];

    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>The feet of whoever is the last in the way.</summary>
    public static readonly Vector2 BossPlace = Screen.Spot(880, 690);

    /// <summary>Vodo hovers there while the way is cleared.</summary>
    public static readonly Vector2 BelowAll = Screen.Spot(960, 1165);

    /// <summary>From the top of the screen, on which a swing hangs.</summary>
    public const float SwingLength = 5.1f;

    public static readonly Vector2[] SwingPlaces = [Screen.Spot(160, -30), Screen.Spot(1760, -30)];

    /// <summary>For the eighteen things in the way, from left to right and from above.</summary>
    public static Vector2 PlaceInTheWay(int number, int stage)
    {
        var (row, column) = (number / 6, number % 6);
        // Clouds drift. Nothing hides behind the bunnies.
        var (first, apart) = stage == 1 ? (280 + 100 * (row % 2), 232) : (360, 240);
        // Crows sit on their lines.
        var wave = stage == 2 ? 0 : 26 * MathF.Sin(2.3f * number);
        return Screen.Spot(first + apart * column, stage == 2 ? LineAt(row) - 40 : 215 + 230 * row + wave);
    }

    // The washing lines of the park.
    static float LineAt(int row) => 235 + 228 * row;
}
