/*
 * Runs the hints three at a time and compares waits and kinds as one string. xUnit makes a new
 * instance for each case, so the counters start afresh.
 */
namespace Corvanta.Dovodizudud.LetterTap;

public sealed class IdleHintsTests
{
    readonly IdleHints hints = new();

    [Fact]
    public void The_hand_takes_turns_with_the_doors_until_the_first_tap()
    {
        hints.ResetScaffolding();
        Assert.Equal("7 DoorPulse, 7 HandTap, 7 DoorPulse", NextThree());
        hints.NoteTap();
        Assert.Equal("4 DoorPulse, 8 DoorPulse, 8 DoorPulse", NextThree());
    }

    /// <summary>
    /// The last two rows each pass one limit, a share of 0.15 or four dots, and either is enough to
    /// keep the hand away.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "4 DotPulse, 7 HandTrace, 4 DotPulse")]
    [InlineData(2, 0.2f, "4 DotPulse, 4 DotPulse, 4 DotPulse")]
    [InlineData(4, 0.1f, "4 DotPulse, 4 DotPulse, 4 DotPulse")]
    public void The_hand_traces_only_for_a_child_who_has_hardly_begun(int dots, float share, string expected)
    {
        hints.BeginTracing();
        hints.NotePaint(dots, share);
        Assert.Equal(expected, NextThree());
    }

    string NextThree() =>
        string.Join(
            ", ",
            Enumerable
                .Range(0, 3)
                .Select(_ =>
                {
                    // Read before NoteShown, which can change both.
                    var told = $"{hints.Threshold} {hints.Next}";
                    hints.NoteShown(hints.Next);
                    return told;
                })
        );
}
