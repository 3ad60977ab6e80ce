using Mirolune.AnalyticsSystem;

namespace Corvanta.Services.Analytics;

/// <summary>Adds child and parent to each event, and hands it to a pipeline of its own.</summary>
public sealed class AnalyticsService : IAnalyticsService
{
    const string SettingsPath = "AnalyticsSystemSettings";
    const int GameId = 1;

    readonly IUserDataService family = ModuleRegistry.Instance.GetModule<IUserDataService>();
    AnalyticsEventLogger? logger;

    [BuiltIn(SettingsPath)]
    internal static AnalyticsSystemSettingsSO PipelineSettings => new();

    public void InitLogger()
    {
        logger = AnalyticsEventLogger.ForProduction(SettingsPath);
        logger.OnServerResponse += OnServerResponse;
    }

    public void LogEvent(Dictionary<string, object?> properties)
    {
        var childId = family.UserData.AllChildProfiles.Count > 0 ? family.CurrentChild?.profID : "";
        var happening = EventTable.ToEvent(properties, childId, GameId, family.UserData.Username ?? "");
        if (logger == null)
            InitLogger();
        logger!.LogEvent(happening);
        ModuleRegistry.Instance.GetModuleOrNull<IAnalyticsSystemManager>()?.ClearPsPointData(happening.Name);
        Log.Info("[A] Event sent to Server: ");
    }

    public void SendAnalyticsEvent(string eventName) => LogEvent(EventTable.Of(eventName));

    static void OnServerResponse(AnalyticsEvent about, ServerResponse response) =>
        Log.Info($"[A] {response.Report(about)}");
}
