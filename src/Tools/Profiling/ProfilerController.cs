/*
 * Measures how long frames take and how much is drawn in the scenes that open while this is
 * enabled. OnSceneLoaded fetches the scene's record from ProfilerUtils, empties its two lists and
 * makes it the current one; Update then writes the peak of each second into it until another scene
 * loads. The records gather in _savedProfilerData and go to disk in OnDisabled.
 */
using Corvanta.Tools;
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;

namespace Corvanta.Dovodizudud.Utilities.ProfilerTool;

/// <summary>While its tool is switched on, it measures every scene that opens. The records are saved when it goes off.</summary>
public sealed class ProfilerController : Component
{
    const int Samples = 15;

    static readonly Template template = new("Profiler", made => made.Add(new ProfilerController()));

    readonly Queue<double> frames = [];
    readonly List<GameProfilerData> _savedProfilerData = [];
    readonly double _gameStartTime = Clock.RealTime;
    double _lastUnloadTime = Clock.RealTime;
    double openedAt;
    GameProfilerData? _currentGameProfiler;

    [BuiltIn("Profiler")]
    public static DebugToolSettings Group =>
        new(
            [
                new TemplateDebugTool("Profiler", template),
                new SceneTool("Frame times", ProfilerResultsSelection.SceneName),
            ],
            new(matchAny: false)
        );

    protected override void OnEnabled()
    {
        Scenes.Loaded += OnSceneLoaded;
        Scenes.Unloaded += OnSceneUnloaded;
    }

    protected override void Update()
    {
        // Frames are queued even before a scene has loaded, so the average does not have to start
        // from nothing when a record appears.
        frames.Enqueue(Theatre.Current.LastStep.TotalMilliseconds);
        if (frames.Count > Samples)
            frames.Dequeue();
        if (_currentGameProfiler is not { } record)
            return;
        record.runTime = (float)(Clock.RealTime - _gameStartTime);
        // Averaging spreads a single long frame out: one of 45 ms adds 3 ms to the mean of 15.
        Note(record.cpuSpikes, MathF.Round((float)frames.Sum() / Samples, 2));
        Note(record.drawCallSpikes, Theatre.Current.DrawCalls);
    }

    protected override void OnDisabled()
    {
        Scenes.Loaded -= OnSceneLoaded;
        Scenes.Unloaded -= OnSceneUnloaded;
        _savedProfilerData.ForEach(ProfilerUtils.SaveProfilerData);
    }

    void OnSceneUnloaded(Scene scene) => _lastUnloadTime = Clock.RealTime;

    void OnSceneLoaded(Scene scene)
    {
        Log.Info($"Starting profiler for {scene.Name}");
        openedAt = Clock.RealTime;
        _currentGameProfiler = ProfilerUtils.LoadProfilerData(scene.Name);
        _savedProfilerData.Add(_currentGameProfiler);
        (_currentGameProfiler.cpuSpikes, _currentGameProfiler.drawCallSpikes) = ([], []);
        // With more than one scene in the list this one was opened beside another, so the record
        // keeps the loadTime it came with.
        if (Scenes.All is [_])
            _currentGameProfiler.loadTime = (float)(openedAt - _lastUnloadTime);
    }

    /// <summary>Keeps the highest value of each second since the scene opened.</summary>
    void Note(List<float> spikes, float value)
    {
        // Cut to whole seconds, 2.7 s after the opening gives place 2. Seconds in which no frame
        // ran are filled with 0, so that a place in the list always equals its second.
        var second = (int)(Clock.RealTime - openedAt);
        while (spikes.Count <= second)
            spikes.Add(0);
        spikes[second] = Math.Max(spikes[second], value);
    }
}
