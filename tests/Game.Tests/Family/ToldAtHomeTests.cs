using Corvanta.ServerSystem;

namespace Corvanta.Game.Tests;

public sealed class ToldAtHomeTests
{
    /// <summary>The hand has done it all for the first. Both have seen the game to its end.</summary>
    [Theory]
    [InlineData(Temper.Watching, false)]
    [InlineData(Temper.Clever, true)]
    public void A_letter_says_only_of_a_child_that_has_answered_itself_what_it_knew(Temper child, bool hasAnswered)
    {
        using var game = new GameRehearsal();
        game.Open("BeetleBots");

        game.Show.LetPlay(child);
        game.Show.Write("After the game", () => { });
        game.Show.Open("After the game");
        game.Show.Play(5);

        var id = ModuleRegistry.Instance.GetModule<IUserDataService>().UserData.AllChildProfiles[0].profID;
        game.Show.Finish(ProfileHandlingBackendMethods.PostInSession(ServerAPI.GeneratePdf, ("childId", id)));
        var plan = File.ReadAllText(Files.List(game.BackEnd.OutboxFolder, "*-plan-*.txt").Single());
        Assert.Contains("after one game", plan);
        Assert.Equal(hasAnswered, plan.Contains("right at once"));
    }
}
