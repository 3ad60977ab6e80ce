namespace Corvanta.Stage;

/// <summary>A way from one state, or with none from any, to another. All that it asks for must hold.</summary>
sealed record Transition(string? From, string To, float Blend)
{
    public string? Trigger { get; init; }
    public bool AtEnd { get; init; }
    public Predicate<Animator>[] Conditions { get; init; } = [];

    public bool IsOpenTo(Animator animator)
    {
        // From any state, a value that stays set would otherwise start its state again in every frame.
        var leadsOn = From == null ? Trigger != null || To != animator.StateName : From == animator.StateName;
        if (!leadsOn || (Trigger != null && !animator.IsFired(Trigger)) || (AtEnd && animator.Progress < 1))
            return false;
        foreach (var condition in Conditions)
            if (!condition(animator))
                return false;
        return true;
    }
}
