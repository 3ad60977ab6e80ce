using Corvanta.WorldScreens;

namespace Corvanta.Game.Tests;

public sealed class QuietScreenTests
{
    [Fact]
    public void Who_is_asked_for_silence_before_the_frogs_game_can_hear_it()
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare("WorldBrazilAmazon"));
        game.Show.Open("WorldBrazilAmazon");
        var world = ModuleRegistry.Instance.GetModule<IWorldScreenController>();
        game.Show.PlayUntil(() => world.CanLoadGame);

        new Finger(game.Show).Tap(Find.First<PlayObject>()!);
        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains("both ears")));
        game.Show.Play(0.3f);

        Assert.Equal(0, Mixer.Get("MasterVolume"));
    }
}
