using System.Diagnostics;

namespace Corvanta.App;

/// <summary>The figures of --measure. Frames count from the first one with something on the stage.</summary>
sealed class Meter(bool keepsTimes)
{
    readonly List<double> ownWork = [];
    readonly List<double> wholeFrames = [];
    readonly List<Scene> raised = [];
    readonly List<string> openings = [];
    DateTime? firstPicture;
    long frameBegan;
    double worked;
    double due;
    int dropped;

    public bool HasSeenPicture => firstPicture != null;

    /// <summary>The curtain has risen; the scene's first picture comes at the end of this frame.</summary>
    public void NoteOpening(Scene scene) => raised.Add(scene);

    /// <param name="secondsToNext">Whoever is not shown by then is late.</param>
    public void BeginFrame(double secondsToNext = 1d / Clock.FramesPerSecond) =>
        (frameBegan, due) = (Stopwatch.GetTimestamp(), 1000 * secondsToNext);

    /// <summary>Updates and composing are through; what follows is the driver's drawing.</summary>
    public void EndOwnWork() => worked = Elapsed;

    public void EndFrame(int updates)
    {
        if (firstPicture == null)
            firstPicture = Find.First<Renderer>() == null ? null : DateTime.Now;
        else if (keepsTimes)
        {
            // A frame may have caught up on missed updates.
            ownWork.Add(worked / updates);
            wholeFrames.Add(Elapsed);
            dropped += updates - 1 + (Elapsed > due ? 1 : 0);
        }
        openings.AddRange(raised.Select(scene => $"opening_ms: {scene.Awaited.TotalMilliseconds:0} {scene.Name}"));
        raised.Clear();
    }

    public string Report()
    {
        using var process = Process.GetCurrentProcess();
        return $"""
            first_picture_ms: {(firstPicture - process.StartTime)?.TotalMilliseconds ?? double.NaN:0}
            {string.Join('\n', openings)}
            game_thread_ms: {Percentile(ownWork, 50):0.00}
            frame_ms: {Percentile(wholeFrames, 50):0.00}
            frame_p99_ms: {Percentile(wholeFrames, 99):0.00}
            dropped_frames: {dropped}
            memory_mb: {process.PeakWorkingSet64 / (1024 * 1024)}
            """;
    }

    double Elapsed => Stopwatch.GetElapsedTime(frameBegan).TotalMilliseconds;

    static double Percentile(List<double> times, int percent) =>
        times.Count == 0 ? double.NaN : times.Order().ElementAt((times.Count - 1) * percent / 100);
}
