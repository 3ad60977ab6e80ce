using System.Text.Json;
using Corvanta.Services.AwsConfigFetch;

namespace Corvanta.Bundles;

/// <summary>Asks the content host, once, whether there is a newer game, and tells a grown-up. It holds nothing up.</summary>
/// <param name="popup">Its first child insists on the update, its second recommends it.</param>
public sealed class VersionUpdateChecker(StageObject popup) : Component
{
    const string SkipCountKey = "SkipGameUpdateCount";
    const int SilentChecks = 3;

    /// <summary>With its popup, for a screen on which no child waits.</summary>
    public static Template Template { get; } = new("VersionUpdateChecker", UpdatePopup.Build, UpdatePopup.Needs);

    public static void UpdateAndManageSkipCount() => Settings.SetInt(SkipCountKey, Settings.GetInt(SkipCountKey) + 1);

    public static void ResetSkipCount() => Settings.SetInt(SkipCountKey, 0);

    /// <summary>None, with a warning, if it does not arrive.</summary>
    public static async Task<string?> DownloadFileAsync(string url)
    {
        var answer = await Web.Get(url);
        if (answer.Succeeded)
            return answer.Text;
        Log.Warning($"The version check got no answer: {answer.Error}.");
        return null;
    }

    /// <summary>Clears the way for the new version's content, and opens the store. The login and all progress stay.</summary>
    public static void ButtonCallbackUpdateGameVersion()
    {
        Packages.ClearAll().Forget();
        Outside.Store.OpenPage();
        ResetSkipCount();
    }

    public void ButtonCallbackRemindLaterGameUpdate()
    {
        ResetSkipCount();
        popup.IsOn = false;
    }

    public void ShowForceUpdatePopup() => Show(panel: 0);

    public void ShowRecommendUpdatePopup() => Show(panel: 1);

    public async Task DownloadLatestConfigs()
    {
        if (!GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
            return;
        if (
            await DownloadFileAsync($"{GameSettings.Current.ContentHost}mr_config_live.txt") is not { } text
            || IsDestroyed
        )
            return;
        try
        {
            ParseConfig(GeneralJson.Read<VersionUpdateConfig>(text) ?? throw new FormatException("It is empty."));
        }
        catch (Exception error) when (error is JsonException or FormatException)
        {
            Log.Warning($"The version check cannot read the configuration. {error.Message}");
        }
    }

    protected override void OnFirstFrame() => DownloadLatestConfigs().Forget(this);

    void ParseConfig(VersionUpdateConfig config)
    {
        GameConstantsTrainer.SHOW_LOADING_ANIMATION &= config.LoadingAnimation != "0";
        if (string.IsNullOrEmpty(config.LatestAndroidVersion))
            return;
        var published =
            PublishedVersion.Read(config.LatestAndroidVersion) ?? throw new FormatException("It names no version.");
        if (!published.IsNewer)
            return;
        switch (published.Kind)
        {
            case UpdateKind.Unsaid:
                throw new FormatException("It names no kind of update.");
            case UpdateKind.Forced:
                ShowForceUpdatePopup();
                break;
            case UpdateKind.Recommended when Settings.GetInt(SkipCountKey) >= SilentChecks:
                ShowRecommendUpdatePopup();
                break;
            case UpdateKind.Recommended:
                UpdateAndManageSkipCount();
                break;
        }
    }

    void Show(int panel) => popup.IsOn = popup.Child(panel).IsOn = true;
}
