using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvanta.Core;

/// <summary>Tells the two outside services of three milestones, and learns which campaign brought the family here.</summary>
public sealed class AnalyticsScript : Component
{
    const string Conversion = "didReceiveConversionData";
    const string Opening = "onAppOpenAttribution";
    const string OpeningExperienceCompleted = "openingexperience_completed";

    /// <summary>The one that has started last.</summary>
    public static AnalyticsScript? instance => Theatre.Keep<State>().Instance.OrNone();

    /// <summary>The attribution service takes this for the first launch.</summary>
    public bool hasConversionUTMData { get; private set; }

    public string? attributionMedia { get; private set; }

    public string? attributionCampaign { get; private set; }

    ISdkAnalyticsService? AppAnalytics => field ??= ModuleRegistry.Instance.GetModuleOrNull<ISdkAnalyticsService>();

    static string Email => ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.UserData.Username ?? "";

    static Dictionary<string, string> WithEmail => new() { ["email"] = Email };

    [Operation]
    public void OnAppOpen() => Announce("app_open");

    public void LoggedIn() => Announce("LoggedIn");

    public void LogOpeningExperienceComplete()
    {
        Outside.Attribution.SendEvent(OpeningExperienceCompleted, new Dictionary<string, string>());
        AppAnalytics?.LogEvent(OpeningExperienceCompleted, WithEmail);
    }

    public static void SetUserId() => Outside.Attribution.SetCustomerUserId(Email);

    public void onConversionDataSuccess(string data)
    {
        Outside.Attribution.Note(Conversion, data);
        Log.Info($"{Conversion} {data}");
        GetAttributes(data);
        if (!bool.TryParse(Member(data, "is_first_launch"), out var isFirst))
            return;
        hasConversionUTMData |= isFirst;
        Outside.Attribution.Note(Conversion, isFirst ? "first launch" : "not a first launch");
        if (!isFirst)
            Log.Info($"{Conversion} not a first launch");
    }

    public static void onConversionDataFail(string error) => Outside.Attribution.Note($"{Conversion}WithError", error);

    public void onAppOpenAttribution(string data)
    {
        Outside.Attribution.Note(Opening, data);
        GetAttributes(data);
    }

    public static void onAppOpenAttributionFailure(string error) =>
        Outside.Attribution.Note($"{Opening}Failure", error);

    /// <summary>An empty media source keeps what is known; a missing one clears it.</summary>
    public void GetAttributes(string data)
    {
        var (media, campaign) = (Member(data, "media_source"), Member(data, "campaign"));
        Outside.Attribution.Note(Opening, media);
        Outside.Attribution.Note(Opening, campaign);
        Log.Info($"{Opening} {media} : {campaign}");
        if (media != "")
            (attributionMedia, attributionCampaign) = (media, campaign);
    }

    protected override void OnFirstFrame()
    {
        Theatre.Keep<State>().Instance = this;
        Outside.Attribution.Note("initSDK", GameSettings.Current.PackageId);
        Outside.Attribution.Start(GameSettings.Current.AttributionKey, GameSettings.Current.PackageId);
        FetchConversionData().Forget(this);
        CallAfter(nameof(OnAppOpen), 1);
    }

    static string? Member(string data, string key)
    {
        try
        {
            return (JsonNode.Parse(data) as JsonObject)?[key]?.ToString();
        }
        catch (JsonException)
        {
            return null;
        }
    }

    async Task FetchConversionData()
    {
        if (await Outside.Attribution.GetConversionData() is { } data)
            onConversionDataSuccess(data);
        else
            onConversionDataFail("No answer.");
    }

    void Announce(string milestone)
    {
        Outside.Attribution.SendEvent(milestone, WithEmail);
        AppAnalytics?.SetUserProperty("email", Email);
        AppAnalytics?.LogEvent(milestone, WithEmail);
    }

    sealed class State
    {
        public AnalyticsScript? Instance { get; set; }
    }
}
