namespace Corvanta.Zadarid;

/// <summary>Lets events and buttons light up the animator beside it, which is not started anew by what it is doing already.</summary>
public sealed class ButtonHighlight : Component
{
    [Operation]
    public void Highlight() => GoTo("Highlight");

    [Operation]
    public void HighlightLoop() => GoTo("LoopHighlight");

    [Operation]
    public void Idle() => GoTo("Idle");

    [Operation]
    public void PlaySound() => Object.Need<SoundSource>().Play();

    void GoTo(string state)
    {
        var animator = Object.Need<Animator>();
        if (animator.StateName != state)
            animator.Fire(state);
    }
}
