namespace Corvanta.Games.Travels.WordRace;

/// <summary>Three lanes that run towards the child, and what lies over what.</summary>
static class Course
{
    public const int Lanes = 3;

    /// <summary>The child's and the five others'.</summary>
    public const int Places = 6;
    public const float LaneWidth = 3.6f;

    /// <summary>Orders, back to front.</summary>
    public const int OnGround = 5;
    public const int InsideGate = 10;
    public const int BehindGate = 12;
    public const int Rival = 16;
    public const int Child = 22;
    public const int Gate = 40;
    public const int BeforeGate = 45;
    public const int Sign = 50;
    public const int Card = 60;
    public const int Curtain = 200;

    /// <summary>The road's length until it repeats.</summary>
    public const float Stretch = 10;

    /// <summary>What has rolled so far below the start is out of sight.</summary>
    public const float Behind = 7;

    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>Here the child's racer stays, while the course rolls by.</summary>
    public static readonly Vector2 Start = Screen.Spot(960, 1130);

    /// <summary>Beside it stand the trees.</summary>
    public static bool IsOn(float x) => Math.Abs(x) < 1.55f * LaneWidth;

    public static float MiddleOf(int lane) => (lane - 1) * LaneWidth;

    public static int LaneAt(float x) => Math.Clamp((int)MathF.Round(x / LaneWidth) + 1, 0, Lanes - 1);

    public static Vector3 AtX(this Vector2 start, float x, float ahead) => new(x, start.Y + ahead, 0);

    /// <summary>Nearer to the goal by one step, and never beyond it.</summary>
    public static float Approach(float now, float goal, float step) => now + Math.Clamp(goal - now, -step, step);
}
