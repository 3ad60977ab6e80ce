namespace Mirolune.AnalyticsSystem.Utilities;

/// <summary>Measures how long something took.</summary>
public interface ITimeTracker
{
    /// <summary>The seconds that the last <see cref="Stop"/> measured.</summary>
    float Time { get; }

    void Start();

    /// <summary>Without a start, it measures from the start of the game.</summary>
    void Stop();
}

/// <summary>An <see cref="ITimeTracker"/> on the clock that it is given.</summary>
public abstract class TimeTracker(Func<double> clock) : ITimeTracker
{
    double startTime;

    public float Time { get; private set; }

    public void Start() => startTime = clock();

    public void Stop() => Time = (float)(clock() - startTime);
}
