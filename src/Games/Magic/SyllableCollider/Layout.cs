namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>
/// Where the parts of the machine are. Drawings of it count pixels from the middle of its foot; it has one socket for
/// each part of a word, and a strip of its window above each.
/// </summary>
static class Layout
{
    public const int MostParts = 4;
    public const float Height = 830;
    public const float WindowTop = -782;
    public const float WindowHeight = 388;
    public const float LabelMiddle = -372;
    const float BetweenSockets = 236;
    public const float SocketFoot = -58;
    public const float Size = 0.86f;

    public static readonly Vector2 MachinePlace = Screen.Spot(960, 846);
    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 HostPlace = Screen.Spot(228, 1010);

    /// <summary>From this place to both sides the pieces stand in front of the machine.</summary>
    static readonly Vector2 board = Screen.Spot(1000, 1128);

    public static float WidthOf(int parts) => parts * BetweenSockets + 76;

    public static float WindowOf(int parts) => MathF.Min(WidthOf(parts) - 92, 500);

    public static float SocketX(int part, int of) => (part - (of - 1) / 2f) * BetweenSockets;

    public static Vector2 BoardPlace(int piece, int of) => board + new Vector2((piece - (of - 1) / 2f) * 2.5f, 0);

    /// <summary>A point of a drawing of the machine, on its object.</summary>
    public static Vector2 On(float x, float y) => new Vector2(x, -y) / Screen.PixelsPerUnit;
}
