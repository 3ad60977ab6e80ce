using Mirolune.AnalyticsSystem.Utilities;
using Mirolune.DeviceUtilities.Runtime.Services;

namespace Corvanta.AnalyticsSystem.Zadarid;

/// <summary>Builds the classic half's events. Screens and games raise one of its channels; it adds what all events tell.</summary>
public sealed partial class AnalyticsSystemManager(float videoProgressEventInterval = 5)
    : Component,
        IAnalyticsSystemManager,
        IConnectionPopupListener
{
    // The value of a property that cannot be known now.
    static readonly object unknown = new();

    readonly IAnalyticsService service = Modules.GetModule<IAnalyticsService>();
    readonly IUserDataService family = Modules.GetModule<IUserDataService>();
    readonly IPlatformDataService platform = Modules.GetModule<IPlatformDataService>();
    readonly string deviceType = Modules.GetModule<DeviceInfoService>().GetScreenTypeStr();
    readonly EventProgressTracker videos = new(videoProgressEventInterval);

    [BuiltIn(nameof(AnalyticsSystemManager))]
    public static Template Template { get; } =
        new(
            nameof(AnalyticsSystemManager),
            made =>
            {
                made.Add(new AnalyticsSystemManager());
                made.Add(new AnalyticsScript());
            }
        );

    public string CurrentGameName { get; set; } = "";

    public string CurrentRewardName { get; set; } = "";

    /// <summary>As last told. Events take parent and child from the login, which is never behind.</summary>
    public string Email { get; private set; } = "";

    /// <inheritdoc cref="Email"/>
    public string ChildProfId { get; private set; } = "";

    static ModuleRegistry Modules => ModuleRegistry.Instance;

    static AnalyticsSystemManager? Running =>
        Modules.GetModuleOrNull<IAnalyticsSystemManager>() is AnalyticsSystemManager { IsRunning: true } it ? it : null;

    static IClassicProgress? Progress => Modules.GetModuleOrNull<IClassicProgress>();

    static AnalyticsActivityPsPointTracker PointTracker => Theatre.Keep<AnalyticsActivityPsPointTracker>();

    static float Now => (float)Clock.RealTime;

    static Property World => ("world", GameConstantsTrainer.CURRENT_WORLD_NAME);
    static Property Points => ("ps_points", Progress is { HasLoadedData: true } it ? it.CurrentPoints : unknown);
    static Property Level => ("ps_level", Progress is { HasLoadedData: true } it ? it.CurrentLevel : unknown);
    Property Platform => ("current_platform", platform.CurrentPlatform);
    Property OwnPlatform => ("current_platform", family.CurrentChild?.CurrentPlatform ?? unknown);
    Property Grade => ("grade", family.CurrentChild == null ? unknown : GetGradeAccordingToOriginsBucket());
    Property Age => ("age", family.CurrentChild?.age ?? unknown);
    Property ProfileId => ("profID", family.CurrentChild?.profID ?? unknown);
    Property DeviceType => ("signup_device_type", deviceType);

    /// <summary>What this use of an activity is worth. Nothing, and nothing is counted, until the progression has begun.</summary>
    public static int GetPsPointsCollected(string activityName, int category) =>
        Progress is { HasLoadedData: true, IsStarted: true } ? PointTracker.GetPsPoint(activityName, category) : 0;

    public static int GetGradeAccordingToOriginsBucket() => GradeOf(Modules.GetModule<IUserDataService>().CurrentChild);

    /// <summary>0 without a child, or if its stage is neither a letter from a to f nor a number.</summary>
    public static int GradeOf(ChildProfileData? child)
    {
        var stage = child?.InitialStageAssigned ?? "";
        return int.TryParse(stage, out var firstLevel) ? firstLevel + child!.level - 1
            : int.TryParse(new AnalyticsGradeResolver().ResolveGrade(stage), out var grade) ? grade
            : 0;
    }

    public void LogEvent(Dictionary<string, object?> properties) => service.LogEvent(properties);

    public void ClearPsPointData(string eventName)
    {
        if (eventName == AnalyticsSystemEventsConstantOrigins.GradeIncreased)
            PointTracker.ClearActivityPsPointData();
    }

    public void OnPopupShown()
    {
        if (Scenes.Active.Name == "ResourceCheckBeforeMapRoom")
            AnalyticsEventDownloadScreen(AnalyticsSystemEventsConstantOrigins.CogScreen, isOver: true, status: 0);
    }

    protected override void OnCreated()
    {
        if (!Modules.RegisterModuleIfNone<IAnalyticsSystemManager>(this))
        {
            Object.Destroy();
            return;
        }
        Object.Survive();
        service.InitLogger();
    }

    protected override void OnEnabled() => Traces.Deleted += Steps.Forget;

    protected override void Update() => videos.Update(Now);

    protected override void OnDisabled() => Traces.Deleted -= Steps.Forget;

    protected override void OnDestroyed() => Modules.UnregisterModuleIfRegistered<IAnalyticsSystemManager>(this);

    void SetEmailId(string email) => Email = email;

    void SetProfileId(string id) => ChildProfId = id;

    bool Send(string name, params ReadOnlySpan<Property> properties)
    {
        var table = EventTable.Of(name, properties);
        var isWhole = !table.ContainsValue(unknown);
        if (isWhole)
            LogEvent(table);
        else
            Log.Warning($"The event \"{name}\" is not sent: no child is selected, or its progression is not loaded.");
        return isWhole;
    }
}
