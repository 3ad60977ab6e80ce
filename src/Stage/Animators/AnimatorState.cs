namespace Corvanta.Stage;

/// <summary>One state of a <see cref="StateChart"/>.</summary>
public sealed record AnimatorState(string Name, AnimationClip? Clip)
{
    /// <summary>Of its clip; without one, 0.</summary>
    public float Length => Clip?.Length ?? 0;

    internal string? SpeedNumber { get; init; }
    internal Action<Animator>? Entered { get; init; }
    internal Action<Animator>? Left { get; init; }

    public override string ToString() => Name;
}
