namespace Corvanta.PetRoom;

/// <summary>
/// A lawn on which bunnies live. The first is the nearest: there they are largest and loudest. Behind its far edge lie the
/// doors of burrows, by which they get to the other lawns.
/// </summary>
public sealed class Meadow
{
    const int OrdersOfAMeadow = 100;
    const int OrdersOfALawn = 60;
    const int LawnAboveDoors = 10;

    // Each is drawn over the one behind it.
    readonly int order;
    readonly Vector2 upperLeft;
    readonly Vector2 upperRight;
    readonly Vector2 lowerLeft;
    readonly Vector2 lowerRight;

    Meadow(
        int index,
        float size,
        (float Left, float Right) far,
        (float Left, float Right) near,
        (float Far, float Near) y
    )
    {
        (Index, Size) = (index, size);
        order = (4 - index) * OrdersOfAMeadow;
        (upperLeft, upperRight) = (Screen.Spot(far.Left, y.Far), Screen.Spot(far.Right, y.Far));
        (lowerLeft, lowerRight) = (Screen.Spot(near.Left, y.Near), Screen.Spot(near.Right, y.Near));
    }

    public static Meadow[] All { get; } =
    [
        new(0, 0.94f, (150, 1780), (120, 1800), (1088, 1164))
        {
            Doors = [Screen.Spot(330, 1048), Screen.Spot(1300, 1044)],
        },
        new(1, 0.76f, (890, 1830), (880, 1846), (792, 856))
        {
            Doors = [Screen.Spot(1030, 762), Screen.Spot(1540, 762)],
        },
        new(2, 0.66f, (890, 1400), (890, 1420), (514, 584)) { Doors = [Screen.Spot(1130, 492)] },
        new(3, 0.38f, (880, 1470), (880, 1480), (438, 448)) { Doors = [Screen.Spot(1370, 432)] },
    ];

    public static Meadow Nearest => All[0];

    public int Index { get; }

    /// <summary>Of all that lives there.</summary>
    public float Size { get; }

    /// <summary>Before each of them a bunny can jump down behind the lawn.</summary>
    public required Vector2[] Doors { get; init; }

    /// <summary>How much is heard from there.</summary>
    public float Volume =>
        Index switch
        {
            0 => 1,
            1 => 0.7f,
            2 => 0.4f,
            _ => 0.1f,
        };

    /// <summary>Of whatever is behind the lawn: burrows, and who goes down into them.</summary>
    public int OrderBehind => order;

    public int OrderOfLawn => order + LawnAboveDoors;

    /// <summary>Who stands further down stands in front.</summary>
    public int OrderAt(float y) =>
        OrderOfLawn + 5 + (int)(OrdersOfALawn * Math.Clamp((upperLeft.Y - y) / (upperLeft.Y - lowerLeft.Y), 0, 1));

    /// <summary>The lawn on which something lies.</summary>
    public static Meadow At(Vector2 place) =>
        All.MinBy(meadow => Math.Abs((meadow.upperLeft.Y + meadow.lowerLeft.Y) / 2 - place.Y))!;

    /// <summary>The lawn on which something comes down that is let go there. The hill is too far away for that.</summary>
    public static Meadow Below(Vector2 place) =>
        Array.FindLast(All, meadow => meadow.Index < 3 && place.Y > meadow.lowerLeft.Y && place.X > meadow.lowerLeft.X)
        ?? Nearest;

    /// <summary>Whether a finger there means this lawn.</summary>
    public bool IsUnder(Vector2 finger) => Vector2.Distance(Keep(finger), finger) < 0.35f;

    /// <summary>From its far left corner to its near right one.</summary>
    public Vector2 Spot(float right, float near) =>
        Vector2.Lerp(Vector2.Lerp(upperLeft, upperRight, right), Vector2.Lerp(lowerLeft, lowerRight, right), near);

    public Vector2 AnySpot() => Spot(Chance.Value, Chance.Value);

    /// <summary>The nearest place on it.</summary>
    public Vector2 Keep(Vector2 place)
    {
        var near = Math.Clamp((upperLeft.Y - place.Y) / (upperLeft.Y - lowerLeft.Y), 0, 1);
        var (left, right) = (Spot(0, near), Spot(1, near));
        return left with { X = Math.Clamp(place.X, left.X, right.X) };
    }

    public Vector2 DoorNear(Vector2 place) => Doors.MinBy(door => Vector2.Distance(door, place));
}
