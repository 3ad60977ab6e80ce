namespace Corvanta.Game.Tests;

public sealed class EveryLessonTests
{
    public static TheoryData<string> Games => EveryChildTests.Games;

    /// <summary>Each scene is tried with its first lesson elsewhere; a child meets all the others too.</summary>
    [Theory(Explicit = true, SkipTestWithoutData = true)]
    [MemberData(nameof(Games))]
    public void A_clever_child_plays_every_kind_of_lesson_to_its_end(string scene)
    {
        List<string> faults = [];
        for (var kind = 0; ; kind++)
        {
            using var game = new GameRehearsal();
            game.Show.Finish(Scenes.Prepare(scene));
            if (Lessons.KindsOf(scene).ElementAtOrDefault(kind) is not { } lesson)
                break;
            game.Show.Finish(TrialLesson.HandOver(lesson.Prepare(), scene));
            game.Show.Open(scene);
            if (Record.Exception(() => game.Show.LetPlay(Temper.Clever)) is { } trouble)
                faults.Add($"{lesson.Row.Competency}, {lesson.Row.Skill}, {lesson}: {trouble.Message}");
            faults.AddRange(
                game.Show.Take(Severity.Warning).Select(warning => $"{lesson.Row.Competency}, {lesson}: {warning}")
            );
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
