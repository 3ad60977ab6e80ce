namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>Where things stand, in every dressing.</summary>
static class Places
{
    /// <summary>From one place of the row to the next, before they slide together.</summary>
    public const float Apart = 3.2f;

    /// <summary>So far the row travels to be out of sight.</summary>
    public const float Away = 12.5f;

    /// <summary>From the middle of a block to its foot.</summary>
    public static readonly Vector2 Foot = new(0, -1.5f);

    /// <summary>The size of what can be touched of a place.</summary>
    public static readonly Vector2 Reach = new(2.7f, 3.2f);

    public static readonly Vector2 Corner = Screen.Spot(0, 0);
    public static readonly Vector2 Conductor = Screen.Spot(190, 1120);
    public static readonly Vector2 Bubble = Screen.Spot(960, 1000);
    public static readonly Vector2 Shore = Screen.Spot(960, 1150);
    public static readonly Vector2 Lift = Screen.Spot(973, 1130);
    public static readonly Vector2 BelowLift = Screen.Spot(973, 1700);

    /// <summary>For whoever plays hide-and-seek.</summary>
    public static readonly Vector2[] Hideouts =
    [
        Screen.Spot(620, 1000),
        Screen.Spot(1300, 1000),
        Screen.Spot(960, 1000),
    ];

    static readonly float[] berths = [-1.2f, 1.4f, -1.4f, 1.2f];

    public static Vector2 InRow(int part, int parts, float step) =>
        Screen.Spot(960, 740) - Foot + new Vector2((part - (parts - 1) / 2f) * step, 0);

    /// <summary>Where a block waits for the child.</summary>
    public static Vector2 Inside(Voice voice) => (Lift - Foot) with { X = berths[voice.Index] };

    public static Vector2 Outside(Voice voice) => Inside(voice) with { X = voice.Index < 2 ? -10 : 10 };

    /// <summary>A step on a drawing, as one in the world.</summary>
    public static Vector2 Step(float right, float down) => new Vector2(right, -down) / Screen.PixelsPerUnit;
}
