/*
 * Counts frames and derives game time from them; a stopwatch serves real time unless the run is in
 * lock step. Each frame, Theatre.Step calls Advance once, then TakeFixedStep until it answers
 * false, so that fixed steps catch up with the scaled time just reached.
 */
using System.Diagnostics;

namespace Corvanta.Stage;

/// <summary>The one source of the three clocks.</summary>
sealed class Timekeeper(TheatreOptions options)
{
    const double FrameLength = 1.0 / Clock.FramesPerSecond;
    const double FixedLength = 0.02;

    readonly List<IMortal> holders = [];
    readonly long started = Stopwatch.GetTimestamp();
    readonly DateTime firstDate = DateTime.SpecifyKind(options.StartsAt ?? DateTime.Now, DateTimeKind.Local);
    long fixedSteps;
    TimeSpan skipped;

    public long Frame { get; private set; }
    public float Delta { get; private set; }
    public double Time { get; private set; }

    /// <summary>
    /// A living holder makes this read 0, but the value set is kept and shows again once no holder
    /// lives.
    /// </summary>
    public float Scale
    {
        get => holders.Exists(Mortals.IsAlive) ? 0 : field;
        set;
    } = 1;

    public double UnscaledTime => Frame * FrameLength;

    public double RealTime =>
        skipped.TotalSeconds + (options.LockStep ? UnscaledTime : Stopwatch.GetElapsedTime(started).TotalSeconds);

    // A family's date follows the machine's: it sleeps overnight, and summer time comes.
    public DateTime Now =>
        options is { StartsAt: null, LockStep: false } ? DateTime.Now + skipped : firstDate.AddSeconds(RealTime);

    public void Hold(IMortal holder)
    {
        holders.RemoveAll(static each => each.IsDestroyed);
        holders.Add(holder);
    }

    /// <summary>
    /// Takes out every hold of this holder, so one call undoes several.
    /// </summary>
    public void LetGo(IMortal holder) => holders.RemoveAll(each => each == holder);

    public void Advance()
    {
        Frame++;
        Delta = (float)(FrameLength * Scale);
        Time += FrameLength * Scale;
    }

    public bool TakeFixedStep()
    {
        // Steps fall due at multiples of 0.02: at scale 1, frame 2 reaches 0.033, so the step at
        // 0.02 is taken and the one at 0.04 waits.
        if (!Clock.HasCome((fixedSteps + 1) * FixedLength, Time))
            return false;
        fixedSteps++;
        return true;
    }

    public void Skip(TimeSpan span) => skipped += span;
}
