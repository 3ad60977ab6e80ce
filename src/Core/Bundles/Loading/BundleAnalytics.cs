/*
 * Works as a single stopwatch: a start hook notes the time and clears the stop, and the first
 * completion afterwards sets it. Each completion merges its time into the entry of that name and
 * saves the whole record as JSON. Callers reach the component through static hooks, which it joins
 * only while enabled, and scene loads announced by PauseMenuSceneCaller take the same path.
 */
namespace Corvanta.Bundles;

/// <summary>The shortest and the longest time that something took to load, in whole milliseconds.</summary>
public sealed class BundleLoadTime
{
    public string scene = "";
    public float minTime;
    public float maxTime;
}

/// <summary>Times the loading of scenes and of their lessons, for testers. Without one, the hooks do nothing.</summary>
public sealed class BundleAnalytics : Component
{
    /// <summary>
    /// In seconds of Clock.RealTime. There is one pair for all names, so a new start discards a
    /// measurement still running.
    /// </summary>
    double startedAt;
    double? stoppedAt;

    public static Action<string>? OnLoadStart
    {
        get => Theatre.Keep<Hooks>().LoadStart;
        set => Theatre.Keep<Hooks>().LoadStart = value;
    }

    public static Action<string>? OnLoadComplete
    {
        get => Theatre.Keep<Hooks>().LoadComplete;
        set => Theatre.Keep<Hooks>().LoadComplete = value;
    }

    public static Action<string>? OnCurriculumLoadStart
    {
        get => Theatre.Keep<Hooks>().CurriculumLoadStart;
        set => Theatre.Keep<Hooks>().CurriculumLoadStart = value;
    }

    public static Action<string>? OnCurriculumLoadComplete
    {
        get => Theatre.Keep<Hooks>().CurriculumLoadComplete;
        set => Theatre.Keep<Hooks>().CurriculumLoadComplete = value;
    }

    public BundleData Analytics { get; private set; } = new();

    static string RecordPath => Path.Combine(Folders.Data, "BundleLoadTime.json");

    protected override void OnCreated()
    {
        Object.Survive();
        // Leaves the clock stopped at the outset, so a completion without any start records 0 ms
        // instead of counting from the clock's zero.
        stoppedAt = startedAt;
        if (Files.Read(RecordPath, Understand) is { } known)
            Analytics = known;
        else
            Files.Save(RecordPath, "").Forget();
    }

    protected override void OnEnabled()
    {
        OnLoadStart += Start;
        OnLoadComplete += Complete;
        OnCurriculumLoadStart += Start;
        OnCurriculumLoadComplete += CompleteCurriculum;
        PauseMenuSceneCaller.Loading += Time;
    }

    protected override void OnDisabled()
    {
        OnLoadStart -= Start;
        OnLoadComplete -= Complete;
        OnCurriculumLoadStart -= Start;
        OnCurriculumLoadComplete -= CompleteCurriculum;
        PauseMenuSceneCaller.Loading -= Time;
    }

    /// <summary>
    /// Empty text, as OnCreated writes it for a new record, and data without a list both give a
    /// fresh record, so the list can be searched without a null check.
    /// </summary>
    static BundleData Understand(string text) =>
        text != "" && RecordJson.Read<BundleData>(text) is { bundleLoadTime: not null } data ? data : new();

    void Time(SceneLoad load)
    {
        Start(load.SceneName);
        load.Ended += () =>
        {
            // A failed load records nothing, and the clock runs on until the next start or
            // completion.
            if (!load.Failed)
                Complete(load.SceneName);
        };
    }

    void Start(string name) => (startedAt, stoppedAt) = (Clock.RealTime, null);

    void CompleteCurriculum(string game) => Complete($"{game} Curriculum");

    void Complete(string name)
    {
        // A further completion without a new start reuses the first stop, so both names get the
        // same time.
        stoppedAt ??= Clock.RealTime;
        var time = (float)Math.Round((stoppedAt.Value - startedAt) * 1000);
        // Times of 1200 and then 900 ms leave a minimum of 900 and a maximum of 1200.
        if (Analytics.bundleLoadTime.Find(each => each.scene == name) is { scene: not "" } entry)
            (entry.minTime, entry.maxTime) = (Math.Min(entry.minTime, time), Math.Max(entry.maxTime, time));
        else
            Analytics.bundleLoadTime.Add(
                new()
                {
                    scene = name,
                    minTime = time,
                    maxTime = time,
                }
            );
        Files.Save(RecordPath, RecordJson.Write(Analytics, indent: true)).Forget();
    }

    /// <summary>The record, in the order in which its names first came.</summary>
    public sealed class BundleData
    {
        public List<BundleLoadTime> bundleLoadTime = [];
    }

    sealed class Hooks
    {
        public Action<string>? LoadStart;
        public Action<string>? LoadComplete;
        public Action<string>? CurriculumLoadStart;
        public Action<string>? CurriculumLoadComplete;
    }
}
