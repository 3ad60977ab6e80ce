namespace Corvanta.Stage;

/// <summary>Game time, which <see cref="Scale"/> slows and stops; unscaled time; and real time. All in seconds.</summary>
public static class Clock
{
    public const int FramesPerSecond = 60;
    public const float UnscaledDelta = 1f / FramesPerSecond;
    public const float FixedDelta = 0.02f;
    public const float MaxScale = 5;

    static Timekeeper Keeper => Theatre.Current.Time;

    /// <summary>The number of the running frame; 0 before the first.</summary>
    public static long Frame => Keeper.Frame;

    /// <summary>The game time that this frame is worth.</summary>
    public static float Delta => Keeper.Delta;

    public static double Time => Keeper.Time;

    /// <summary>Frames played, in seconds, whatever the scale.</summary>
    public static double UnscaledTime => Keeper.UnscaledTime;

    /// <summary>Since the start, including the time that a slow machine dropped.</summary>
    public static double RealTime => Keeper.RealTime;

    /// <summary>The local date and time.</summary>
    public static DateTime Now => Keeper.Now;

    public static DateTime UtcNow => Now.ToUniversalTime();

    /// <summary>This theatre's date for those who know no theatre, on any thread.</summary>
    public static TimeProvider Provider => new TheatreTime(Keeper);

    /// <summary>
    /// The speed of game time, from 0 to <see cref="MaxScale"/>, and 0 while anybody holds it. It counts from the next frame on.
    /// </summary>
    public static float Scale
    {
        get => Keeper.Scale;
        set => Keeper.Scale = Math.Clamp(value, 0, MaxScale);
    }

    /// <summary>Game time stands until the holder lets go or is destroyed. It may have several.</summary>
    public static void Hold(IMortal holder) => Keeper.Hold(holder);

    public static void LetGo(IMortal holder) => Keeper.LetGo(holder);

    /// <summary>Moves real time and the date on, as if the machine had slept.</summary>
    public static void Skip(TimeSpan span) => Keeper.Skip(span);

    /// <summary>Whether a moment has come; sums of sixtieths never meet a round number exactly.</summary>
    internal static bool HasCome(double moment, double now) => now >= moment - 1e-6;

    sealed class TheatreTime(Timekeeper keeper) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => keeper.Now.ToUniversalTime();
    }
}
