namespace Corvanta.Kit.Tests;

public sealed class AnsweringTests
{
    // "Pull the train!"
    [Theory]
    [InlineData(2, 0, false, null)]
    [InlineData(2, 0, true, 0.5f)]
    [InlineData(1, 0, true, 0f)]
    [InlineData(1, 1, false, 0.5f)]
    [InlineData(0, 1, true, 0f)]
    public void Where_nothing_can_be_wrong_the_child_has_still_not_known_what_the_hand_has_shown_or_done(
        int byChild,
        int byHand,
        bool wasShown,
        float? share
    ) =>
        Assert.Equal(
            share,
            new Answering
            {
                StepsByChild = byChild,
                StepsByHand = byHand,
                WasShown = wasShown,
            }.Share(chances: 3)
        );
}
