namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>Walls and floors that nobody sees. Small jellies live a little further back, so their floor is higher.</summary>
sealed class Room : Component
{
    /// <summary>The layers of jellies by size, each with a floor of its own.</summary>
    public const int Big = 12;
    public const int Small = 13;

    const int BigFloor = 14;
    const int SmallFloor = 15;

    const float Thick = 10;
    const float Tall = 100;

    // From a corner of the screen to beyond the button there.
    static readonly Vector2 buttonCorner = new(1.7f, 1.7f);

    /// <summary>Where the big ones land.</summary>
    public static readonly float Floor = Screen.Spot(0, 1085).Y;

    static readonly float floorOfSmall = Screen.Spot(0, 1035).Y;

    // Jellies are a little wider than what is hard in them.
    static readonly Vector2 half = Screen.Spot(Screen.Width - 18, 0);

    /// <summary>The nearest place at which something of this size has room.</summary>
    public static Vector2 Inside(Vector2 place, float radius) =>
        Vector2.Clamp(
            place,
            new Vector2(radius - half.X, Floor + radius),
            new Vector2(half.X - radius, half.Y - radius)
        );

    /// <summary>So far from the middle it can come down without landing on a button.</summary>
    public static float BetweenButtons(float radius) => half.X - buttonCorner.X - radius;

    /// <summary>The nearest place to which the buttons leave room.</summary>
    public static Vector2 BelowButtons(Vector2 place, float radius) =>
        Math.Abs(place.X) < BetweenButtons(radius)
            ? place
            : place with
            {
                Y = Math.Min(place.Y, half.Y - buttonCorner.Y - radius),
            };

    protected override void OnCreated()
    {
        Geometry.Ignore(Big, SmallFloor);
        Geometry.Ignore(Small, BigFloor);
        Put("Floor", new Vector2(0, Floor - Thick / 2), new Vector2(40, Thick), BigFloor);
        Put("Floor behind", new Vector2(0, floorOfSmall - Thick / 2), new Vector2(40, Thick), SmallFloor);
        foreach (var side in new[] { -1, 1 })
        {
            Put("Wall", new Vector2(side * (half.X + Thick / 2), 0), new Vector2(Thick, Tall), layer: 0);
            // Who taps a jelly there would leave the game.
            Put("Button", new Vector2(side * half.X, half.Y), 2 * buttonCorner, layer: 0);
        }
    }

    protected override void OnDestroyed()
    {
        Geometry.Ignore(Big, SmallFloor, ignored: false);
        Geometry.Ignore(Small, BigFloor, ignored: false);
    }

    void Put(string name, Vector2 middle, Vector2 size, int layer)
    {
        var wall = Object.Put(name, new BoxCollider(size.X, size.Y), middle).Object;
        wall.Layer = layer;
        wall.Add(new Body(BodyKind.Fixed));
    }
}
