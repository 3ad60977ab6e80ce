namespace Corvanta.Dovodizudud.HalloweenCandy;

/// <summary>Where things stand, on the street and in the pond.</summary>
static class Places
{
    /// <summary>The orders of what is in front of the two who wait, and of what is carried.</summary>
    public const int Eaters = 20;
    public const int Belt = 40;
    public const int Riding = 60;
    public const int Carried = 200;

    /// <summary>So many treats of each can be shown at once.</summary>
    public const int MostInRows = 9;

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2[] Waiting = [Screen.Spot(410, 925), Screen.Spot(1400, 925)];
    public static readonly Vector2[] Boards = [Screen.Spot(730, 470), Screen.Spot(1090, 470)];

    /// <summary>From a board to a treat that is compared with it.</summary>
    public static readonly Vector2 BelowBoard = new(0, -2.1f);

    /// <summary>Where treats ride, from their entrance to the end of the belt.</summary>
    public static readonly Vector2 Entrance = Screen.Spot(-150, 828);
    public static readonly Vector2 Exit = Screen.Spot(1760, 828);

    /// <summary>From here on it has time.</summary>
    public const float Between = -2.4f;

    /// <summary>For what nobody wants, and all that nobody has taken.</summary>
    public static readonly Vector2 Basket = Screen.Spot(1770, 1180);
    public static readonly Vector2 IntoBasket = Screen.Spot(1770, 1060);

    /// <summary>Where the two look at a treat together.</summary>
    public static readonly Vector2 Middle = Screen.Spot(910, 690);

    /// <summary>In units, from one treat in a row to the next.</summary>
    public const float InRow = 1.58f;

    /// <summary>Over their heads, three in a row, and well apart from those of the other.</summary>
    public static Vector2 InRows(int side, int number) =>
        Screen.Spot(side == 0 ? 330 : 1110, 190) + InRow * new Vector2(number % 3, -(number / 3));
}
