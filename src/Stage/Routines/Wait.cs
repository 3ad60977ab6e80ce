namespace Corvanta.Stage;

/// <summary>The plain beats of a story. Each lasts at least one frame, even for no time or a condition that holds.</summary>
public static class Wait
{
    public static Beat Frame { get; } = new Condition(() => true);

    /// <summary>Until this frame's tweens, animators and late updates are through.</summary>
    public static Beat EndOfFrame { get; } = new Condition(() => true);

    /// <summary>Game time, counted from this call.</summary>
    public static Beat Seconds(float seconds) => Until(Clock.Time + seconds, static () => Clock.Time);

    /// <summary>Real time, counted from this call: it passes during a pause too.</summary>
    public static Beat RealSeconds(float seconds) => Until(Clock.RealTime + seconds, static () => Clock.RealTime);

    public static Beat Until(Func<bool> condition) => new Condition(condition);

    public static Beat While(Func<bool> condition) => new Condition(() => !condition());

    /// <summary>Until the task has ended, well or not: ask it.</summary>
    public static Beat For(Task task) => new Condition(() => task.IsCompleted);

    /// <summary>
    /// Plays another story inside this one: it begins when yielded, is stopped with it, and costs no frame if it
    /// ends in its first step.
    /// </summary>
    public static Beat For(Story story) => new Inline(story);

    public static Beat All(params Beat[] beats) => Together(beats, () => Array.TrueForAll(beats, beat => beat.IsOver));

    public static Beat Any(params Beat[] beats) => Together(beats, () => Array.Exists(beats, beat => beat.IsOver));

    static Condition Until(double moment, Func<double> now) => new(() => Clock.HasCome(moment, now()));

    static Condition Together(Beat[] beats, Func<bool> isOver) =>
        Array.Exists(beats, beat => beat is Inline)
            ? throw new ArgumentException("Stories that play side by side are each started with StartRoutine.")
            : new Condition(isOver);

    sealed class Condition(Func<bool> isOver) : Beat
    {
        public override bool IsOver => isOver();
    }

    internal sealed class Inline(Story story) : Beat
    {
        public Story Story => story;

        public override bool IsOver => throw new InvalidOperationException("An inline story can only be yielded.");
    }
}
