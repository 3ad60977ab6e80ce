/*
 * Plays hints against the clock and notes when each begins, to check how taps and disabled input
 * shift them.
 */
namespace Corvanta.Attic.Tests;

public sealed class HintTests : IDisposable
{
    readonly Rehearsal show = new();

    public void Dispose() => show.Dispose();

    [Fact]
    public void Hints_keep_their_first_pace_until_a_tap_follows_one_and_a_tap_during_one_spares_the_next()
    {
        show.Write("Game", () => new StageObject("Gate").Add(new InputController()));
        show.Open("Game");
        var (group, heard, began) = (new StageObject("Group"), "", Clock.Time);
        group.ScaffoldingSequence(3, 10, () => Hint("small"), () => Hint("big")).Start();
        show.Play(8.5f);
        InputController.RaiseObjectTapped();
        InputController.DisableInput(2.5f);
        show.Play(14);
        group.Destroy();
        show.Play(30);
        // Small at 3 and big at 4 last a second each, and 3 more seconds give 8. The tap at 8.5
        // spares the next big one. Input is off until 11, and the slower pace of 10 leads to 21.
        Assert.Equal("small 3, big 4, small 8, small 21, big 22, ", heard);

        Story Hint(string which)
        {
            heard += $"{which} {Clock.Time - began:0}, ";
            yield return Wait.Seconds(1);
        }
    }
}
