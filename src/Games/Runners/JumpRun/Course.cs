namespace Corvanta.Games.Runners.JumpRun;

/// <summary>The places of the run, whatever land it leads through.</summary>
static class Course
{
    /// <summary>On which everybody stands.</summary>
    public static readonly float Ground = Screen.Spot(0, 1000).Y;

    /// <summary>Beyond the right edge, from where things come.</summary>
    public const float Wings = 9.2f;

    /// <summary>Where something can just be seen whole.</summary>
    public const float Edge = 6.4f;

    /// <summary>Taps above it are for the tray.</summary>
    public const float TrayEdge = 3.2f;

    /// <summary>Where the figure stands in the end.</summary>
    public static readonly Vector2 Middle = new(0, Ground);

    /// <summary>Behind the figure.</summary>
    public static readonly Vector2 Cart = new(-6.4f, Ground);

    /// <summary>From there to where nobody sees it.</summary>
    public static readonly Vector2 Beyond = new(5, 0);

    public static readonly Vector2 Tray = Screen.Spot(960, 132);
}
