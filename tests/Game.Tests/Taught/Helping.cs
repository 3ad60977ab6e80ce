namespace Corvanta.Game.Tests;

/// <summary>Watches the helping hand, which does nothing for a child that is only thinking.</summary>
sealed class Helping(FUEHand hand)
{
    public List<string> Faults { get; } = [];

    public void Look()
    {
        if (hand.Acts && hand.IsShowing)
            Faults.Add($"At {Clock.Time:0} s the hand does what the child was about to do.");
    }
}
