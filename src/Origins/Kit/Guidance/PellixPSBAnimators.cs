namespace Corvanta.Core;

/// <summary>The two state machines of a Pellix who pops up in a classic game.</summary>
public sealed class PellixPSBAnimators(Animator body, Animator mouth) : Component
{
    /// <summary>Knows the trigger "PopOut".</summary>
    public Animator PellixPsbAnimator => body;

    /// <summary>Knows the flag "HappyTalk".</summary>
    public Animator PellixPsbMouthAnimator => mouth;
}
