namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Where things stand, alike in all dressings.</summary>
static class Places
{
    /// <summary>Of the robots and ducklings.</summary>
    public const float Size = 0.86f;

    /// <summary>Of those who come back at the end.</summary>
    public const float GuestSize = 0.42f;

    /// <summary>The height of the belts.</summary>
    public const float Edge = 646;

    public static readonly Vector2 Platform = Screen.Spot(960, 990);
    public static readonly Vector2 PlatformBelow = Screen.Spot(960, 1640);

    /// <summary>Of the two places on the platform.</summary>
    public const float FromTheMiddle = 1.35f;

    public static readonly Vector2 Host = Screen.Spot(250, 1150);

    /// <summary>The middle of somebody who stands at (0, 0).</summary>
    public static readonly Vector2 Chest = new(0, 1.4f);

    /// <summary>Whoever is let go here gets on the platform.</summary>
    public static readonly Box Landing = Box.Around(Screen.Spot(960, 860), new Vector2(8.4f, 6));

    /// <summary>High up, in two rows.</summary>
    public static Vector2 Trapeze(int pair, int count) =>
        Screen.Spot(960 + 150 * (pair - (count - 1) / 2f), HangsLow(pair) ? 560 : 370);

    public static bool HangsLow(int pair) => pair % 2 == 1;

    public static Vector2 Waiting(int number, int count, bool isLeft)
    {
        var fromTheEdge = count > 2 ? 115 + 210 * number : 170 + 290 * number;
        return Screen.Spot(isLeft ? fromTheEdge : Screen.Width - fromTheEdge, Edge);
    }
}
