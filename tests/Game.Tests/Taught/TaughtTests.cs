using Corvanta.Tools;
using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

public sealed class TaughtTests
{
    const string OnlyAGoodbye = "GameMyReved2";

    /// <summary>Every game of either half that asks something, whoever adds it.</summary>
    public static TheoryData<string> Games =>
        AskedScenes.Among(
            App.Game.Repertoire.Names.Where(name =>
                name is not (GamePlayer.SceneName or OnlyAGoodbye)
                && (
                    App.Game.Repertoire.PreparationOf(name) is NeedsLessonAttribute
                    || typeof(InGame).IsAssignableFrom(App.Game.Repertoire.ClassOf(name))
                )
            )
        );

    [Theory]
    [MemberData(nameof(Games))]
    public void A_quiet_child_sees_and_hears_all_that_is_taught_and_is_never_left_alone(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        var witness = new Witness(played);

        game.Show.LetPlay(Temper.Quiet);

        var faults = witness.Report();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
