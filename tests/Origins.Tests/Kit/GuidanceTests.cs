using Corvanta.Utilities.FuePellix;

namespace Corvanta.Origins.Tests.Kit;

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

    [Theory]
    [InlineData(0, 0, 0, false)]
    [InlineData(1, 0, 1, true)]
    [InlineData(2, -1, 0, true)]
    [InlineData(3, 0, 0, true)]
    [InlineData(4, 1, 0, true)]
    public void The_classic_hand_swipes_or_taps_as_its_number_says(int direction, int x, int y, bool isSeen)
    {
        var hand = new GlobalConfigData().FueHandPrefab.Copy();
        hand.Need<Animator>().Set("FueHandAnimDirection", direction);
        game.Show.Play(0.4f);
        var finger = hand.Child("Hand")!;
        var (start, size) = (finger.Position, finger.LocalScale.X);
        game.Show.Play(0.6f);

        var way = finger.Position - start;
        Assert.Equal((x, y), (Math.Sign(MathF.Round(way.X)), direction == 3 ? 0 : Math.Sign(MathF.Round(way.Y))));
        Assert.Equal(isSeen, size > 0.5f);
    }

    void Ask(int state, bool fadedBackground, string name) =>
        InGameFuePellix.ShowFuePellix(state, line, fadedBackground, 0, 1, host, () => calledBack.Add(name));
}
