namespace Corvanta.Dovodizudud.Utilities;

/// <summary>Tells the log how long a named piece of work took, by the clock on the wall.</summary>
public static class TimeTracker
{
    static Dictionary<string, double> Begun => Theatre.Keep<State>().Begun;

    /// <exception cref="ArgumentException">This key is being tracked.</exception>
    public static void StartTrack(string key) => Begun.Add(key, Clock.RealTime);

    /// <summary>A key that is not tracked is passed over.</summary>
    public static void StopTrack(string key)
    {
        if (Begun.Remove(key, out var start))
            $"Time taken for {key} {Math.Floor((Clock.RealTime - start) * 1000 + .001)}".Log();
    }

    sealed class State
    {
        public Dictionary<string, double> Begun { get; } = [];
    }
}
