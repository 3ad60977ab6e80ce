namespace Corvanta.Game.Tests;

/// <summary>
/// Small hands tap twice where once would do, and slip a little while they tap. Whoever only taps must not need more of them
/// than in a twin theatre where each one is clean.
/// </summary>
public sealed class TwiceTests
{
    const int MostTaps = 20;
    const int FramesDown = 5;
    const int FramesBetween = 7;

    // As wide as a fingertip. Whoever goes further has begun to carry.
    const float Slip = 80;

    // In seconds. A question may go on with something else than carrying.
    const int LongestPause = 12;

    [Theory(SkipTestWithoutData = true)]
    [MemberData(nameof(EveryChildTests.Games), MemberType = typeof(EveryChildTests))]
    public void A_tap_is_a_tap_also_when_it_comes_twice_or_slips(string scene)
    {
        var clean = Play(scene, times: 1, slip: 0);

        Assert.InRange(clean.Taps, 0, MostTaps - 1);
        // Where nothing is carried, there is nothing to compare.
        if (clean.Taps > 0)
            Assert.All([Play(scene, times: 2, slip: 0), Play(scene, times: 1, Slip)], IsNoWorse);

        void IsNoWorse((int Taps, bool IsAnswered) clumsy)
        {
            Assert.InRange(clumsy.Taps, 0, clean.Taps);
            Assert.Equal(clean.IsAnswered, clumsy.IsAnswered);
        }
    }

    /// <summary>
    /// Taps the first thing that is to be carried, and then its place, until the question is answered or nothing is left.
    /// </summary>
    static (int Taps, bool IsAnswered) Play(string scene, int times, float slip)
    {
        using var game = new GameRehearsal();
        EveryChildTests.Open(game, scene, place: 0);
        var played = Find.First<PlayedGame>()!;
        var finger = new Finger(game.Show);
        game.Show.LetPlay(Temper.Clever, until: () => IsAnswered() || ToCarry() != null);
        // It may still be on its way onto the stage.
        game.Show.Play(1);

        var taps = 0;
        for (var pause = 0; !IsAnswered() && pause < LongestPause; pause += 2)
        {
            if (ToCarry() is { Cue.Gesture: Gesture.Drag { To: var place } } thing)
            {
                if (taps++ == MostTaps)
                    break;
                Tap(thing.OnScreen);
                game.Show.Play(1);
                Tap(Sight.Reach(place) ?? Sight.Centre(place));
                pause = 0;
            }
            game.Show.Play(2);
        }
        return (taps, IsAnswered());

        bool IsAnswered() => played.Done.Count > 0 || played.IsComplete;

        Sighting? ToCarry() =>
            played.AskedNow == null || !InputController.InputAvailable || Input.IsPressed
                ? null
                : Sighting
                    .All(static cue => cue is { Role: CueRole.Wanted, Gesture: Gesture.Drag })
                    .Cast<Sighting?>()
                    .FirstOrDefault();

        void Tap(Vector2 at)
        {
            for (var tap = 0; tap < times; tap++)
            {
                finger.Press(at);
                finger.MoveTo(at + new Vector2(slip, 0), FramesDown);
                finger.Release();
                game.Show.Step(FramesBetween);
            }
        }
    }
}
