using Corvanta.PetRoom;

namespace Corvanta.Origins.Tests.Pets;

public sealed class CatchGameTests
{
    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    [InlineData(Temper.Tapping)]
    [InlineData(Temper.Watching)]
    public void Every_child_catches_its_bunny_and_takes_it_home(Temper temper)
    {
        using var game = new GameRehearsal();
        game.Open("CatchThePet");
        Assert.True(PetSaveManager.IsItTimeToCatchBunny());

        game.Show.LetPlay(temper);

        Assert.Equal((false, 1), (PetSaveManager.IsItTimeToCatchBunny(), Settings.GetInt(BunnyList.CATCH_NEW_PET)));
        game.Show.PlayUntil(() => Scenes.Active.Name == "PetRoomTransition");
    }

    [Fact]
    public void A_bunny_that_was_left_behind_goes_on_hiding()
    {
        using var game = new GameRehearsal();
        game.Open("CatchThePet");
        game.Show.Play(seconds: 9);

        Find.First<WayOut>()!.Leave();

        game.Show.PlayUntil(() => Scenes.Active.Name == "HQ-3in1");
        Assert.True(PetSaveManager.IsItTimeToCatchBunny());
    }
}
