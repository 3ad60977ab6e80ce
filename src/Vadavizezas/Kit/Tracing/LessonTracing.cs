/*
 * Turns a game's two difficulties into tracing options: the curriculum one decides dots and going
 * back, the game-play one only thickness.
 */
namespace Corvanta.PerfectTracingTool;

public static class LessonTracing
{
    /// <summary>
    /// Easy gives neither dots nor going back, Medium both, Hard only going back; any other value
    /// gives only dots.
    /// </summary>
    extension(TracingOptions)
    {
        /// <summary>As the lesson's difficulties want it.</summary>
        public static TracingOptions Of(GameData game) =>
            new()
            {
                Dots = game.CurriculumDifficulty.GetCurrentData() is "Easy" or "Hard"
                    ? TraceDots.None
                    : TraceDots.OfStroke,
                GoesBackOnLift = game.CurriculumDifficulty.GetCurrentData() is "Medium" or "Hard",
                Thickness = game.GamePlayDifficulty.GetCurrentData() switch
                {
                    "Medium" => 0.88f,
                    "Hard" => 0.76f,
                    _ => 1,
                },
            };
    }
}
