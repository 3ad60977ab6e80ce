/*
 * Sends the events of the home room, the mission area and the opening experience, and holds the
 * path that game and show events share. A public method names an event and its properties, Send or
 * SendBatch adds the child through ToEvent, and the logger takes the result. Instance puts the
 * manager on a stage object of its own; OnCreated then hooks up server responses and stage
 * upgrades, and Update keeps videos and songs reporting. Timers run from an Enter to its Leave,
 * and the game events use the same set.
 */
using Mirolune.AnalyticsSystem;
using Codes = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsEventCodes;
using Keys = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsKeyConstants;

namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>Builds the newer half's events, under the child who is playing. It outlives all scenes.</summary>
public sealed partial class AnalyticsManager : Component
{
    /// <summary>
    /// A constant because the attribute on PipelineSettings needs one; the logger is given the same
    /// path for its settings.
    /// </summary>
    const string LOGGER_SETTINGS_PATH = "AnalyticsSystem/Scriptables/Vadavizezas_AnalyticsSystemSettingsSO";
    const int GameId = 2;

    readonly AnalyticsEventLogger logger = AnalyticsEventLogger.ForProduction(LOGGER_SETTINGS_PATH);
    readonly AnalyticsEventTimeManager timers = new();

    AnalyticsManager() { }

    /// <summary>Made at the first call.</summary>
    public static AnalyticsManager Instance =>
        Kept.Instance = Kept.Instance.OrNone() ?? new StageObject(nameof(AnalyticsManager)).Add(new AnalyticsManager());

    [BuiltIn(LOGGER_SETTINGS_PATH)]
    internal static AnalyticsSystemSettingsSO PipelineSettings => new();

    static State Kept => Theatre.Keep<State>();

    static Identity Who => Identity.Playing;

    /// <summary>
    /// Sends the events with the session of that login's answer from now on. Whose they are is asked for each time.
    /// </summary>
    public static void SetUserData(string? loginResponse = null)
    {
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        // A missing answer or an empty session_id leaves the earlier session in place. An answer
        // that is not valid JSON throws here, before the session info is loaded.
        if (loginResponse != null && AnalyticsUtils.GetSessionID(loginResponse) is { Length: > 0 } session)
            family.UserData.SessionId = session;
        family.LoadSessionInfo();
    }

    /// <summary>The entry "name" names the event; the others are its properties.</summary>
    public void LogEvent(Dictionary<string, object?> properties) => logger.LogEvent(ToEvent(Who, properties));

    public void LogEventBatchEvent(IEnumerable<Dictionary<string, object?>> batch) => SendBatch(Who, batch);

    /// <summary>Whatever is empty or zero is left out; the grade is the child's own unless one is given.</summary>
    public void AnalyticsSystemEvent(
        string eventName,
        string gamesOffered = "",
        string loadingGame = "",
        string game = "",
        string grade = "",
        float duration = 0
    ) =>
        Send(
            eventName,
            [
                IfAny(Keys.Grade, grade),
                Identity.DeviceType,
                IfAny(Keys.GameOptions, gamesOffered),
                IfAny(Keys.LoadingGame, loadingGame),
                IfAny(Keys.Game, game),
                EventTable.If(duration > 0, (Keys.Duration, duration)),
            ]
        );

    public void OnHomeRoomEnter() => Enter(Codes.HomeRoomStarted);

    /// <summary>
    /// The started code doubles as the timer's name, so it must be the one that the entry passed.
    /// </summary>
    public void OnHomeRoomEnded() => Leave(Codes.HomeRoomStarted, Codes.HomeRoomEnded);

    public void OnMissionAreaEnter() => Enter(Codes.MissionAreaStarted);

    public void OnMissionAreaEnded() => Leave(Codes.MissionAreaStarted, Codes.MissionAreaEnded);

    /// <summary>
    /// Runs at each stage upgrade that DataSystem raises. A child first placed in "B" has the
    /// initial grade "2", so stage "C", grade "3", is reported, while a return to "B" is not.
    /// </summary>
    public void OnStageUpgrade(string stage)
    {
        var grade = AnalyticsUtils.ConvertStageToGrade(stage);
        if (grade != AnalyticsUtils.GetChildInitialGrade(Who.Child))
            AnalyticsSystemEvent(Codes.GradeIncreased, grade: grade);
    }

    /// <summary>For the first times of the opening experience; guard them with <see cref="AnalyticsUtils.IsFirstTime"/>.</summary>
    public void AnalyticsOnboardingEvent(
        string eventName,
        bool wantsAuto = false,
        bool auto = false,
        string game = ""
    ) =>
        Send(
            eventName,
            Identity.DeviceType,
            EventTable.If(wantsAuto, (Keys.Auto, auto ? "1" : "0")),
            IfAny(Keys.Game, game)
        );

    public void AnalyticsOnboardingEvent_PouchSelected(string pouchColour) =>
        Send(Codes.OpeningExperiencePouchChosen, (Keys.PouchColor, pouchColour), Identity.DeviceType);

    public void AnalyticsEvent_OpeningExperienceBotTapped(int botIndex) =>
        Send(Codes.OpeningExperienceBotTapped, (Keys.BotIndex, botIndex), Identity.DeviceType);

    public void AnalyticsEvent_OpeningExperienceGameChosen(int botIndex, string game) =>
        Send(Codes.OpeningExperienceGameChosen, (Keys.BotIndex, botIndex), (Keys.Game, game), Identity.DeviceType);

    protected override void OnCreated()
    {
        // Without this the manager would go with its scene, and the running timers and shows with
        // it.
        Object.Survive();
        logger.OnServerResponse += OnServerResponse;
        DataSystem.OnStageUpgrade += OnStageUpgrade;
    }

    protected override void Update() => playing.Update(Now);

    /// <summary>
    /// Mirrors OnCreated; otherwise DataSystem would go on calling a manager that is gone.
    /// </summary>
    protected override void OnDestroyed()
    {
        logger.OnServerResponse -= OnServerResponse;
        DataSystem.OnStageUpgrade -= OnStageUpgrade;
    }

    static void OnServerResponse(AnalyticsEvent about, ServerResponse response) => Log.Info(response.Report(about));

    static Property IfAny(string key, string? text) => EventTable.If(!string.IsNullOrEmpty(text), (key, text));

    static AnalyticsEvent ToEvent(Identity who, Dictionary<string, object?> table) =>
        EventTable.ToEvent(table, who.ChildId, GameId, who.Email);

    // What one child has left running must not be ended by the next.
    static string Own(Identity who, string name) => $"{who.ChildId}/{name}";

    /// <summary>
    /// Entering again without leaving replaces the timer, so only the time since the last entry
    /// counts.
    /// </summary>
    void Enter(string started)
    {
        AnalyticsSystemEvent(started);
        timers.CreateAndStartTrackerForEvent(Own(Who, started));
    }

    /// <summary>
    /// No timer gives 0 and so no event: a second Leave in a row sends nothing.
    /// </summary>
    void Leave(string started, string ended)
    {
        if (timers.GetAndStopTrackerForEvent(Own(Who, started)) is > 0 and var seconds)
            AnalyticsSystemEvent(ended, duration: seconds);
    }

    /// <summary>
    /// Puts the playing child's usual properties in front. The overload that takes an Identity
    /// sends just the properties it is given.
    /// </summary>
    void Send(string name, params ReadOnlySpan<Property> own) => Send(Who, name, [.. Who.Usual, .. own]);

    void Send(Identity who, string name, ReadOnlySpan<Property> all) =>
        logger.LogEvent(ToEvent(who, EventTable.Of(name, all)));

    void SendBatch(Identity who, IEnumerable<Dictionary<string, object?>> batch)
    {
        // Listed at once, since a lazy batch would otherwise be built once for the count and again
        // for the logger.
        var events = batch.Select(table => ToEvent(who, table)).ToList();
        Log.Info($"batch event count :  {events.Count}");
        logger.LogBatchEvents(events);
    }

    /// <summary>
    /// Lets Theatre hold the instance, so that the class needs no static field for it.
    /// </summary>
    sealed class State
    {
        public AnalyticsManager? Instance { get; set; }
    }
}
