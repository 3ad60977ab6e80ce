namespace Corvanta.Games.Runners.JumpRun;

/// <summary>The places of the run, whatever land it leads through.</summary>
static class Course
{
    /// <summary>On which everybody stands.</summary>
    public static readonly float Ground = Screen.Spot(0, 1000).Y;

    /// <summary>Beyond the right edge, from where things come.</summary>
    public const float Wings = 9.6f;

    /// <summary>Taps above it are for the tray.</summary>
    public const float TrayEdge = 3.2f;

    public static readonly Vector2 Tray = Screen.Spot(960, 132);
}
