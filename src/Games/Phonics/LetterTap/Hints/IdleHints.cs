/*
 * Works out from a few counters how long to wait and which hint to give. The caller reads
 * Threshold and Next, then reports the hint by NoteShown, which moves the counter on; taps and
 * strokes come in by NoteTap and NotePaint. While tracing is set the tracing counter decides,
 * otherwise the door counter.
 */
namespace Corvanta.Dovodizudud.LetterTap;

enum Hint
{
    DoorPulse,
    HandTap,
    DotPulse,
    HandTrace,
}

/// <summary>Which hint is due, and after how many idle seconds.</summary>
sealed class IdleHints
{
    /// <summary>Who has painted so many dots, or this share of them, needs no hand to show how.</summary>
    const int DotsUnderstood = 4;
    const float ShareUnderstood = 0.15f;

    /// <summary>
    /// Below zero the long initial time holds: unless reset or tapped, four pulses count it up from
    /// -4 to 0.
    /// </summary>
    int doorScaffoldingIndex = -4;
    int tracingScaffoldingIndex;

    public float InitialDoorScaffoldingTime { get; init; } = 10;

    public float MechanicScaffoldingTime { get; init; } = 7;

    public float TracingMechanicScaffoldingTime { get; init; } = 7;

    public float[] DoorScaffoldingTimings { get; init; } = [4, 8];

    public float[] TracingScaffoldingTime { get; init; } = [4, 8];

    public bool DoorTapped { get; private set; }

    public bool tracing { get; set; }

    public int DotsPainted { get; private set; }

    public float TracePercentage { get; private set; }

    /// <summary>
    /// After a tap the waits are 4, 8, 8: IndexBounded keeps to the last entry once the index runs
    /// past it.
    /// </summary>
    public float Threshold =>
        tracing ? TracingThreshold
        : doorScaffoldingIndex < 0 ? InitialDoorScaffoldingTime
        : DoorTapped ? DoorScaffoldingTimings.IndexBounded(doorScaffoldingIndex)
        : MechanicScaffoldingTime;

    public Hint Next =>
        tracing ? (NeedsTracingHand ? Hint.HandTrace : Hint.DotPulse)
        : DoorTapped || doorScaffoldingIndex < 1 ? Hint.DoorPulse
        : Hint.HandTap;

    /// <summary>
    /// At index 0 the dots are due first; 1 means they were shown and too little was painted.
    /// </summary>
    bool NeedsTracingHand => DotsPainted < DotsUnderstood && tracingScaffoldingIndex != 0;

    float TracingThreshold =>
        NeedsTracingHand
            ? TracingMechanicScaffoldingTime
            : TracingScaffoldingTime.IndexBounded(tracingScaffoldingIndex);

    public void ResetScaffolding() => doorScaffoldingIndex = 0;

    public void NoteTap() => (doorScaffoldingIndex, DoorTapped) = (0, true);

    public void BeginTracing() => (tracing, tracingScaffoldingIndex, DotsPainted, TracePercentage) = (true, 0, 0, 0);

    /// <summary>
    /// The share keeps its highest value, so a hand once ruled out by it stays out until
    /// BeginTracing.
    /// </summary>
    public void NotePaint(int dots, float share)
    {
        (DotsPainted, TracePercentage) = (dots, Math.Max(share, TracePercentage));
        if (TracePercentage >= ShareUnderstood)
            tracingScaffoldingIndex = 0;
    }

    public void NoteShown(Hint hint)
    {
        // Before the first tap pulse and hand alternate: a pulse raises the index from 0 to 1, the
        // hand sets it back.
        if (hint is Hint.DoorPulse or Hint.HandTap)
            doorScaffoldingIndex = hint == Hint.DoorPulse ? doorScaffoldingIndex + 1 : 0;
        else if (DotsPainted < DotsUnderstood)
            tracingScaffoldingIndex = hint == Hint.DotPulse && TracePercentage < ShareUnderstood ? 1 : 0;
    }
}
