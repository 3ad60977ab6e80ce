using System.Text.Json;
using Corvanta.Bundles;
using Corvanta.Services.VersionUpdate.Data;

namespace Corvanta.Services.AwsConfigFetch;

/// <inheritdoc cref="IAwsConfigService"/>
public sealed class AwsCorvantaConfigService(ITextFileDownloadService downloads, IDataService records)
    : IAwsConfigService
{
    // The family sits before a closed curtain meanwhile. What comes later counts at the next start.
    const float Patience = 8;
    const float PatienceOfPlayers = .5f;

    AwsCorvantaConfig? config;

    // Such a family can play without the server, and no card must stand before the child's picture.
    static bool CanPlay => ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.IsLoggedIn == true;

    public async Task FetchConfig()
    {
        var download = Download();
        var patience = Wait.RealSeconds(CanPlay ? PatienceOfPlayers : Patience).AsTask();
        if (await Task.WhenAny(download, patience) != download)
            ReportSilence("No answer in time.");
        else if (await download)
            return;
        config = await records.Load<AwsCorvantaConfig>();
    }

    // A version that is only recommended is offered to a grown-up, and locks nobody out.
    public ForceUpdateConfig? GetVersionUpdateConfig() =>
        PublishedVersion.Read(config?.LatestAndroidVersion) is { Kind: UpdateKind.Forced or UpdateKind.Unsaid } required
            ? new(required.Number, new Version(Device.AppVersion))
            : null;

    public string? GetGameTablesVersion() => config?.LatestGameTablesVersion;

    /// <summary>Answers whether a sound text has come, which is then in force and stored.</summary>
    async Task<bool> Download()
    {
        try
        {
            var answer = await downloads.Fetch<AwsCorvantaConfig>(GameSettings.Current.ConfigurationText);
            if (answer is ServerErrorResponse { ResponseCode: 0 or >= 500 })
                ReportSilence(answer.ErrorMessage);
            var fresh = answer as AwsCorvantaConfig;
            if (fresh == null)
                return false;
            var published = PublishedVersion.Read(fresh.LatestAndroidVersion);
            if (published == null && !string.IsNullOrWhiteSpace(fresh.LatestAndroidVersion))
                throw new JsonException($"\"{fresh.LatestAndroidVersion}\" names no version.");
            config = fresh;
            // Whether five stars lead on to the store's own review.
            _ = int.TryParse(fresh.RatingSys, out var rating);
            Settings.SetInt(nameof(fresh.RatingSys), rating);
            // Each start at which a family passes it over brings the day nearer on which its grown-up hears of it.
            if (CanPlay && published is { Kind: UpdateKind.Recommended, IsNewer: true })
                VersionUpdateChecker.UpdateAndManageSkipCount();
            records.Save(fresh).Forget(this);
            return true;
        }
        catch (JsonException error)
        {
            Log.Warning($"The configuration text is damaged; the stored one is used. {error.Message}");
            ParentNotices.Tell(Trouble.DamagedConfiguration);
            return false;
        }
    }

    static void ReportSilence(string reason)
    {
        Log.Warning($"The configuration text cannot be fetched; the stored one is used. {reason}");
        if (!CanPlay && !ParentNotices.Told.Contains(Trouble.NoBackEnd))
            ParentNotices.Tell(Trouble.NoServer);
    }
}
