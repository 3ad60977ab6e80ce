namespace Corvanta.Games.Words.Windows;

/// <summary>Where things stand in both streets.</summary>
static class StreetPlan
{
    public static readonly Vector2 Corner = Screen.Spot(0, 0);

    /// <summary>Before the middle of the house.</summary>
    public static readonly Vector2 Pavement = Screen.Spot(960, 1150);

    public static readonly Vector2 Right = Screen.Spot(1780, 1130);

    /// <summary>In so many columns.</summary>
    public static Vector2 WindowAt(int column, int columns, bool isUpper) =>
        Screen.Spot(960 + (column - (columns - 1) / 2f) * StepOf(columns), isUpper ? 425 : 825);

    public static float SizeOf(int columns) =>
        columns switch
        {
            <= 2 => 1,
            3 => 0.88f,
            _ => 0.66f,
        };

    static float StepOf(int columns) =>
        columns switch
        {
            <= 2 => 640,
            3 => 440,
            _ => 334,
        };
}
