using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Games.Codes.Rubbish;

/// <summary>Zovo's corner, to the right of the beach: where everything stands.</summary>
static partial class Workshop
{
    /// <summary>So far the view goes from the beach.</summary>
    public const float Away = Screen.Width / Screen.PixelsPerUnit;

    /// <summary>From there it can look back: one sees half of each.</summary>
    public const float Glance = Away / 2;

    /// <summary>Orders. The last heap of the beach ends behind its edge.</summary>
    public const int Back = Beach.Sand + 1;
    public const int Robot = 20;
    public const int Display = 30;
    public const int Blocks = 45;
    public const int Forward = Beach.InHand + 10;
    public const float RobotSize = 0.96f;

    const int FootX = 960;
    const int FootY = 960;
    const int BetweenSockets = 178;

    public static readonly Vector2 Corner = At(0, 0);
    public static readonly Vector2 Middle = At(960, 600);
    public static readonly Vector2 Foot = At(FootX, FootY);
    public static readonly Vector2 Rerorore = At(1790, 1165);
    public static readonly Vector2 Vacuum = At(290, 250);
    public static readonly Vector2 Nozzle = InRobot(-500, -300);
    public static readonly Vector2 Crown = InRobot(0, -880);
    public static readonly Vector2 Face = InRobot(0, -730);
    public static readonly Vector2 Belly = InRobot(0, -396);
    public static readonly Vector2 LeverFoot = InRobot(400, -325);
    public static readonly Vector2 Drawer = InRobot(0, -84);
    public static readonly Vector2 Pole = At(52, 730);
    public static readonly Vector2 QuestionMark = At(122, 1096);

    /// <summary>Somebody small stands here, in front of all.</summary>
    public static readonly Vector2 Front = At(700, 1120);

    public static readonly IReadOnlyList<Vector2> FunnelPlaces = [At(1560, 560), At(1780, 560)];

    /// <summary>Where things lie that Zovo is to take.</summary>
    public static readonly IReadOnlyList<Vector2> Lying =
    [
        .. from y in (int[])[930, 820] from x in (int[])[110, 225, 340, 455] select At(x, y + x % 3 * 8),
        .. ((int[])[150, 260, 370]).Select(x => At(x, 714)),
    ];

    /// <summary>The same for piles.</summary>
    public static readonly IReadOnlyList<Vector2> Trays = [At(160, 930), At(430, 930), At(280, 722)];

    /// <summary>Two rows of blocks need more room.</summary>
    public static float BlockSize(int rows) => rows == 1 ? 1 : 0.8f;

    public static Vector2 Socket(int place, int columns, int rows)
    {
        var (apart, column, row) = (BetweenSockets * BlockSize(rows), place % columns, place / columns);
        return InRobot(column.CenterAlign(columns) * apart, -396 + row.CenterAlign(rows) * apart);
    }

    public static Vector2 Ready(int place, int count) =>
        At(850 + place.CenterAlign(count) * Math.Min(215, 1160 / count), 1090);

    static Vector2 InRobot(float x, float y) => At(FootX + x * RobotSize, FootY + y * RobotSize);

    static Vector2 At(float x, float y) => Screen.Spot(x, y) + new Vector2(Away, 0);
}
