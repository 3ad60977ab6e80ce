using Corvanta.Bundles;
using Corvanta.Dovodizudud.AnalyticsSystem;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Holds a game's data while its scene loads, hands it to the scene, and tells the curriculum how the game went.</summary>
public sealed partial class DataHandler : Component
{
    /// <summary>A setting: 1 while a game is loaded again from its start, so that it gets the same data.</summary>
    public const string RestartingKey = PauseMenuController.RestartingKey;

    readonly AnalyticsData analyticsData = new();
    bool isLeft;

    /// <summary>The one in use, made at the first call unless a scene has brought one. It outlives all scenes.</summary>
    public static DataHandler Instance => Kept.Instance ?? new StageObject(nameof(DataHandler)).Add(new DataHandler());

    public GameData? game { get; private set; }
    public string[]? keys { get; private set; }
    public Dictionary<string, Dynamic>? data { get; private set; }
    public Dictionary<string, Dynamic>? distractorData { get; private set; }

    static State Kept => Theatre.Keep<State>();

    public static void ClearDataEvents()
    {
        DataEvents.OnDataEvent.RemoveAllListeners();
        DataEvents.OnColorEvent.RemoveAllListeners();
        DataEvents.OnDistractorEvent.RemoveAllListeners();
    }

    /// <summary>Songs, and games that bring their own content, need no data.</summary>
    public static bool IsCurriculumDataInvalid(GameData? game, string[]? keys, Dictionary<string, Dynamic>? data) =>
        game is not ({ Game: "ABC Song" or "Heads And Shoulders Song" } or { Template: "GameOnly" })
        && Complain(
            game == null ? "GameData is null "
            : keys is not [_, ..] ? "keys is null or empty"
            : data is not { Count: > 0 } ? "Dictionary is null or empty"
            : HasNoQuestions(data) ? $"\"{game.Game}\" has nothing to ask."
            : null
        );

    public static bool IsCurriculumDistractorInvalid(Dictionary<string, Dynamic>? distractorData) =>
        Complain(distractorData is { Count: > 0 } ? null : "Distractor Dictionary is null or empty");

    /// <summary>For the game whose scene is loaded next. Call it before that load begins, which decodes the data's media.</summary>
    public void SetData(
        string[]? keys,
        Dictionary<string, Dynamic>? data,
        Dictionary<string, Dynamic>? distractorData,
        GameData? game
    ) => (this.keys, this.data, this.distractorData, this.game) = (keys, data, distractorData, game);

    public void ClearData() => SetData(null, null, null, null);

    public AnalyticsData GetAnalyticsData() => analyticsData;

    protected override void OnCreated()
    {
        if (Kept.Instance != null)
        {
            Enabled = false;
            Object.Destroy();
            return;
        }
        Kept.Instance = this;
        Object.Survive();
        Scenes.FurtherNeeds += MediaFor;
        Scenes.Loaded += OnSceneLoaded;
        Scenes.Unloaded += OnSceneUnloaded;
    }

    protected override void OnEnabled() => AnalyticsData.OnGameCompletion += OnGameCompletion;

    protected override void OnDisabled() => AnalyticsData.OnGameCompletion -= OnGameCompletion;

    protected override void OnDestroyed()
    {
        Scenes.FurtherNeeds -= MediaFor;
        Scenes.Loaded -= OnSceneLoaded;
        Scenes.Unloaded -= OnSceneUnloaded;
        if (Kept.Instance == this)
            Kept.Instance = null;
    }

    void OnGameCompletion(string gameName, bool isComplete)
    {
        if (Kept.Instance == this)
            DataSystem.curriculumController?.OnGameCompletion(gameName, isComplete);
    }

    List<Asset> MediaFor(string sceneName) => game?.Game == sceneName ? QuestionMedia.Of(data, distractorData) : [];

    void OnSceneLoaded(Scene scene)
    {
        if (game is not { } played || played.Game != scene.Name)
            return;
        Log.Info($"GameSceneLoaded {played.Game}");
        DataSystem.curriculumController?.GameSceneLoaded(played.Game, played.Game == CurriculumController.PuzzleBot);
        isLeft = false;
        Find.First<WayOut>()?.Leaving += () => isLeft = true;
        analyticsData.StartSession(SessionRecord.Of(played, data));
        Log.Info($"GameSceneLoaded OnDataEvent {played.Game}");
        if (IsSentBack(played))
            return;
        DataEvents.OnDataEvent.Invoke(played, keys ?? [], data ?? []);
        DataEvents.OnColorEvent.Invoke(DataSystem.GetColorCode(played.Game));
        if (played.Distractor == "yes")
            DataEvents.OnDistractorEvent.Invoke(played, keys ?? [], distractorData ?? []);
        Resources.CheckLoadedResources();
    }

    void OnSceneUnloaded(Scene scene)
    {
        if (game is not { } played || played.Game != scene.Name)
            return;
        // Who has answered something has not refused the game: it is offered again, as after a cut. Who has only tried could
        // not do it. The last deed may be judged while the cover closes.
        if (isLeft && !played.Mark.HasAnswered)
            OnGameCompletion(played.Game, isComplete: false);
        AnalyticsData.ProcessSessionEnd();
        if (Settings.GetInt(RestartingKey) == 0)
            ClearData();
        Settings.SetInt(RestartingKey, 0);
        ClearDataEvents();
    }

    bool IsSentBack(GameData played)
    {
        var fault =
            IsCurriculumDataInvalid(played, keys, data) ? "curriculum error"
            : NeedsDistractors(played) && IsCurriculumDistractorInvalid(distractorData) ? "curriculum  distractor error"
            : null;
        if (fault == null)
            return false;
        var wayBack = Find.First<IWayBack>();
        Log.Warning(
            wayBack == null ? "curriculum error no back button found" : $"going back to mission area on {fault}"
        );
        wayBack?.OnBackToMissionArea();
        return wayBack != null;
    }

    static bool NeedsDistractors(GameData game) => game is { Distractor: "yes", Template: not "GameOnly" };

    static bool HasNoQuestions(Dictionary<string, Dynamic> data) =>
        (data.GetValueOrDefault("List_Text") ?? data.GetValueOrDefault("List_Audio"))
            is { val: null or System.Collections.IList { Count: 0 } };

    static bool Complain(string? fault)
    {
        if (fault != null)
            Log.Warning(fault);
        return fault != null;
    }

    sealed class State
    {
        public DataHandler? Instance { get; set; }
        public bool IsWarm { get; set; }
    }
}
