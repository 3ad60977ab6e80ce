using Corvanta.Game.Tests;

namespace Corvanta.Dovodizudud.FrogChoir;

public sealed class BubbleTests : IDisposable
{
    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Until all have sung, the first tap on a bubble only listens, and so does the rest of it.</summary>
    [Theory]
    [InlineData("Frog Choir", 1)]
    [InlineData("Frog Choir", 2)]
    [InlineData("Pirate Choir", 5)]
    public void Whoever_taps_a_bubble_several_times_still_only_listens(string scene, int times)
    {
        game.Open(scene);
        game.Show.LetPlay(
            Temper.Clever,
            until: () => Bubbles.Count > 1 && InputController.InputAvailable && !Input.IsPressed
        );
        game.Show.Play(1);
        var before = Bubbles.Count;
        var finger = new Finger(game.Show);
        var at = Bubbles.First(each => each.Cue.Role == CueRole.Wrong).OnScreen;
        for (var tap = 0; tap < times; tap++)
        {
            finger.Press(at);
            game.Show.Step(4);
            finger.Release();
            game.Show.Step(6);
        }
        game.Show.Play(1.5f);

        Assert.Equal(before, Bubbles.Count);
    }

    [Theory]
    [InlineData("Frog Choir")]
    [InlineData("Seal Choir")]
    [InlineData("Pirate Choir")]
    [InlineData("Robot Choir")]
    public void Whoever_has_heard_all_finds_the_singer_with_the_first_tap(string scene)
    {
        game.Open(scene);
        game.Show.LetPlay(Temper.Clever, until: () => Bubbles.Count > 1);
        game.Show.PlayUntil(() => Find.All<Hideout>().TrueForAll(bubble => bubble.WasHeard));
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        game.Show.Play(1);

        new Finger(game.Show).Tap(Bubbles.First(each => each.Cue.Role == CueRole.Wanted).OnScreen);
        game.Show.Play(0.5f);

        Assert.Empty(Bubbles);
    }

    [Theory]
    [InlineData(2f)]
    [InlineData(0.3f)]
    public void Whoever_taps_all_in_turn_for_long_gets_there(float pause)
    {
        game.Open("Frog Choir");
        game.Show.LetPlay(
            Temper.Clever,
            until: () => Bubbles.Count > 1 && InputController.InputAvailable && !Input.IsPressed
        );
        game.Show.Play(1);
        var finger = new Finger(game.Show);

        for (var tap = 0; tap * pause < 80 && Bubbles is [_, ..] all; tap++)
        {
            finger.Tap(all[tap % all.Count].Cue.Object);
            game.Show.Play(pause);
        }

        Assert.Empty(Bubbles);
    }

    [Fact]
    public void Whoever_goes_on_asking_the_empty_place_hears_all_bubbles_and_sees_none_sing_for_another()
    {
        game.Open("Frog Choir");
        game.Show.LetPlay(
            Temper.Clever,
            until: () => Bubbles.Count > 1 && InputController.InputAvailable && !Input.IsPressed
        );
        game.Show.Play(1);
        var (choir, isForAnother) = (Find.First<FrogChoirManager>()!.Choir, false);
        var others = Bubbles.FindAll(each => each.Cue.Role == CueRole.Wrong);
        Theatre.Current.On(
            FrameStage.EndOfFrame,
            () =>
                isForAnother |=
                    AudioHandler.IsSaying(choir.Word.phonemeAudio[choir.Placed])
                    && others.Exists(each => each.Cue.Object.LocalScale.X > 1.3f)
        );

        for (var tap = 0; tap < 8; tap++)
        {
            new Finger(game.Show).Tap(choir.Silhouettes[choir.Placed]);
            game.Show.Play(1.5f);
        }

        Assert.False(isForAnother);
        Assert.All(Find.All<Hideout>(), static bubble => Assert.True(bubble.WasHeard));
    }

    static List<Sighting> Bubbles => Sighting.All(static cue => cue.Object.Name == "Hideout");
}
