/*
 * Takes a child past the last level and taps "Play again", which must store the grade after the
 * last and remove the ending.
 */
namespace Corvanta.Attic.Tests;

public sealed class LastLevelTests
{
    [Fact]
    public void Who_has_been_through_every_level_may_begin_anew()
    {
        using var game = GameRehearsal.WithFamily(5);
        var child = ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild!;
        ProfileToGameFlow.ProfileToGameFlow.TakeInChild();
        // One above the maximum means that the last level is done too.
        Constants.CURRENT_LEVEL = Constants.MAX_NO_OF_LEVEL + 1;

        ProfileHandlingBackendMethods.CheckWhetherLastLevelCompleted();
        game.Show.Play(2);
        new Finger(game.Show).Tap(Find.Named("Play again")!);
        game.Show.Play(1);

        Assert.Equal((ChildProgress.GradeAfterTheLast, null), (child.level, Find.Named("FinalLevelEnding(Clone)")));
    }
}
