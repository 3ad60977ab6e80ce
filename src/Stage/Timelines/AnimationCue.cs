namespace Corvanta.Stage;

/// <summary>A clip, with its events. Longer than its clip, it loops or holds as the clip does. Its last pose stays.</summary>
public sealed class AnimationCue(float start, AnimationClip clip) : TrackCue(start)
{
    readonly string firstName = clip.Name;
    Performance? performance;
    double calledUpTo;

    /// <summary>The cue keeps its name when it is given another.</summary>
    public AnimationClip Clip
    {
        get;
        set
        {
            LetGo();
            field = value;
        }
    } = clip;

    /// <summary>Seconds in which it leads over from the pose it finds.</summary>
    public float Blend { get; init; }

    protected override string NaturalName => firstName;

    protected override float NaturalLength => Clip.Length;

    protected internal override IEnumerable<string> CheckWiring() =>
        Track.Object is { } target ? Clip.Faults(target) : [];

    protected override void OnSkipped()
    {
        if (Track.Object is { } target)
            Clip.Sample(target, Length);
    }

    protected override void OnEntered(float time) => calledUpTo = time - AnimationClip.Hair;

    protected override void Show(float time)
    {
        if (Track.Object is not { } target)
            return;
        performance ??= Clip.Enter(target);
        performance.Pose(time, AnimationClip.Weight(time, Blend));
        var after = calledUpTo;
        // A loop that ends with the cue does not begin once more.
        calledUpTo = Clip.Loops && time == Length ? time - AnimationClip.Hair : time;
        Clip.CallEvents(target, after, calledUpTo);
    }

    protected override void OnLeft(bool ranToEnd) => LetGo();

    void LetGo()
    {
        performance?.Leave();
        performance = null;
    }
}
