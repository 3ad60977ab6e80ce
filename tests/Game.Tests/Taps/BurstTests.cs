using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Small hands tap ten times where once would do.</summary>
public sealed class BurstTests : IDisposable
{
    const int Taps = 14;

    readonly GameRehearsal game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Who_pounds_on_something_wrong_has_erred_once_and_who_then_chooses_another_one_twice()
    {
        var played = Open("_Empty", static cue => cue.Role == CueRole.Wrong);
        var wrong = Sighting.All(static cue => cue.Role == CueRole.Wrong);

        Pound(wrong[0]);
        Assert.Equal(1, played.Errors);

        Pound(wrong[1]);
        Assert.Equal(2, played.Errors);
    }

    [Fact]
    public void Who_has_tapped_twice_on_the_games_icon_answers_by_itself()
    {
        for (var tap = 0; tap < 2; tap++)
            new Finger(game.Show).Tap(new Vector2(960, 600));

        game.Open("Trainer");
        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered > 0);

        Assert.Equal(Doer.Child, Find.First<PlayedGame>()!.DoneBy);
    }

    /// <summary>The sign that says the letter hangs on the slate itself.</summary>
    [Theory]
    [InlineData("Slate/Clue", 0.1f)]
    [InlineData("Slate/Clue", 1.5f)]
    [InlineData("Slate", 0.1f)]
    public void No_hand_writes_for_who_pounds_or_listens(string name, float pause)
    {
        var helping = new Helping(Open("Open The Door", static cue => cue.Gesture is Gesture.Trace).Hand);

        for (var until = Clock.Time + 30; Clock.Time < until; game.Show.Play(pause))
        {
            new Finger(game.Show).Tap(Sighting.All(cue => cue.Object.Path == name)[0].OnScreen);
            helping.Look();
        }

        Assert.Empty(helping.Faults);
    }

    PlayedGame Open(string scene, Predicate<Cue> isThere)
    {
        game.Open(scene);
        var played = Find.First<PlayedGame>()!;
        game.Show.LetPlay(
            Temper.Clever,
            until: () => played.AskedNow != null && InputController.InputAvailable && Sighting.All(isThere).Count > 0
        );
        return played;
    }

    void Pound(Sighting thing)
    {
        for (var tap = 0; tap < Taps; tap++)
        {
            new Finger(game.Show).Tap(thing.OnScreen);
            game.Show.Play(0.1f);
        }
    }
}
