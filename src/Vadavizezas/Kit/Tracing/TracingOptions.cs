namespace Corvanta.PerfectTracingTool;

/// <summary>How much help a lesson gives: the easiest draws thick lines, which stay when the finger is lifted.</summary>
public sealed record TracingOptions
{
    /// <summary>Otherwise there are only a few.</summary>
    public bool HasManyDots { get; init; } = true;

    /// <summary>A line that is left unfinished goes back to its start, once.</summary>
    public bool GoesBackOnLift { get; init; }

    /// <summary>Of the line, as a share of the widest.</summary>
    public float Thickness { get; init; } = 1;

    public static TracingOptions Of(GameData game) =>
        new()
        {
            HasManyDots = !(game.CurriculumDifficulty.GetCurrentData() is "Easy" or "Hard"),
            GoesBackOnLift = game.CurriculumDifficulty.GetCurrentData() is "Medium" or "Hard",
            Thickness = game.GamePlayDifficulty.GetCurrentData() switch
            {
                "Medium" => 0.88f,
                "Hard" => 0.76f,
                _ => 1,
            },
        };
}
