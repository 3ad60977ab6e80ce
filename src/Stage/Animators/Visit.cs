namespace Corvanta.Stage;

/// <summary>One stay of an animator in a state.</summary>
sealed class Visit(AnimatorState state, StageObject target, float from, float blend) : IOwnState
{
    readonly Performance? performance = state.Clip?.Enter(target);
    double time = from * state.Length;
    double calledUpTo = from * state.Length - AnimationClip.Hair;
    float blended;

    public AnimatorState State => state;

    public bool HasEnded { get; private set; }

    public float Progress =>
        state.Length == 0 ? 1
        : !Clock.HasCome(state.Length, time) ? (float)(time / state.Length)
        : state.Clip!.Loops ? Math.Max(1, (float)(time / state.Length))
        : 1;

    /// <summary>A clip that does not loop, or takes no time, will get no further.</summary>
    public bool HasReached(float share) =>
        Progress >= share || (Progress == 1 && state.Clip is not { Loops: true, Length: > 0 });

    /// <param name="layer">Of a layer over others, its weight.</param>
    public void Advance(float seconds, float? layer)
    {
        time = Math.Max(0, time + seconds);
        blended += Math.Abs(seconds);
        performance?.Layer = layer;
        performance?.Pose((float)time, AnimationClip.Weight(blended, blend));
        var after = calledUpTo;
        calledUpTo = time;
        state.Clip?.CallEvents(target, after, time);
    }

    public void End()
    {
        HasEnded = true;
        performance?.Leave();
    }
}
