using Corvanta.Utilities.FuePellix;

namespace Corvanta.Core.Tests;

public sealed class GuidanceTests : IDisposable
{
    static readonly SoundClip line = SoundClip.At("Lines/empty-game-goodbye-1.ogg");

    readonly GameRehearsal game = GameRehearsal.Started();
    readonly BoxCollider host = new StageObject("Game").Add(new BoxCollider { Size = new(2, 2) });
    readonly List<string> calledBack = [];

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void He_says_his_line_once_and_everybody_who_asked_goes_on(bool fadedBackground)
    {
        Ask(0, fadedBackground, "first");
        Ask(1, true, "second");
        game.Show.Play(1.5f);
        var length = line.Length;

        Assert.NotNull(Assert.Single(Find.All<Look.Actor>()).Voice);
        Assert.Equal(fadedBackground, Picking.Front(Screen.Size / 2)?.Object != host.Object);
        Assert.Equal(length + 0.5f, game.Show.PlayUntil(() => calledBack.Count > 0) / 60f, tolerance: 0.1f);
        Ask(2, true, "neither");
        game.Show.Step(2);
        Assert.Equal(["first", "second", "neither"], calledBack);
        Assert.Null(InGameFuePellix.pellixInGame);
    }

    [Fact]
    public void He_does_not_outstay_whoever_called_him()
    {
        Ask(0, true, "first");
        game.Show.Play(0.5f);

        host.Object.Destroy();
        game.Show.Step();

        Assert.Null(InGameFuePellix.pellixInGame);
    }

    void Ask(int state, bool fadedBackground, string name) =>
        InGameFuePellix.ShowFuePellix(state, line, fadedBackground, 0, 1, host, () => calledBack.Add(name));
}
