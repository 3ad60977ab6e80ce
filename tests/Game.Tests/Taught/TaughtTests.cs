using Corvanta.Tools;

namespace Corvanta.Game.Tests;

public sealed class TaughtTests
{
    /// <summary>Every game with a lesson, whoever adds it.</summary>
    public static TheoryData<string> Games =>
        [
            .. App.Game.Repertoire.Names.Where(name =>
                name != GamePlayer.SceneName && App.Game.Repertoire.PreparationOf(name) is NeedsLessonAttribute
            ),
        ];

    [Theory]
    [MemberData(nameof(Games))]
    public void A_quiet_child_sees_and_hears_all_that_is_taught_and_is_never_left_alone(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<MiniGame>()!;
        var witness = new Witness(played);

        game.Show.LetPlay(Temper.Quiet);

        var faults = witness.Report();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
