using System.Text.Json;
using Corvanta.Services.VersionUpdate.Data;

namespace Corvanta.Services.AwsConfigFetch;

/// <inheritdoc cref="IAwsConfigService"/>
public sealed class AwsCorvantaConfigService(ITextFileDownloadService downloads, IDataService records)
    : IAwsConfigService
{
    // The family sits before a closed curtain meanwhile.
    const float Patience = 8;

    AwsCorvantaConfig? config;

    public async Task FetchConfig()
    {
        var download = Download();
        if (await Task.WhenAny(download, Wait.RealSeconds(Patience).AsTask()) != download)
            ReportSilence("No answer in time.");
        else if (await download is { } fresh)
        {
            config = fresh;
            records.Save(fresh).Forget(this);
            return;
        }
        config = await records.Load<AwsCorvantaConfig>();
    }

    public ForceUpdateConfig? GetVersionUpdateConfig() =>
        Version.TryParse(VersionTextOf(config), out var required)
            ? new(required, new Version(Device.AppVersion))
            : null;

    public string? GetGameTablesVersion() => config?.LatestGameTablesVersion;

    async Task<AwsCorvantaConfig?> Download()
    {
        try
        {
            var answer = await downloads.Fetch<AwsCorvantaConfig>(GameSettings.Current.ConfigurationText);
            if (answer is ServerErrorResponse { ResponseCode: 0 or >= 500 })
                ReportSilence(answer.ErrorMessage);
            var fresh = answer as AwsCorvantaConfig;
            if (VersionTextOf(fresh) is { Length: > 0 } version && !Version.TryParse(version, out _))
                throw new JsonException($"\"{version}\" is no version.");
            return fresh;
        }
        catch (JsonException error)
        {
            Log.Warning($"The configuration text is damaged; the stored one is used. {error.Message}");
            ParentNotices.Tell(Trouble.DamagedConfiguration);
            return null;
        }
    }

    static void ReportSilence(string reason)
    {
        Log.Warning($"The configuration text cannot be fetched; the stored one is used. {reason}");
        // A family that is logged in can play without the server, and no card must stand before the child's picture.
        var canPlay = ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>()?.IsLoggedIn == true;
        if (!canPlay && !ParentNotices.Told.Contains(Trouble.NoBackEnd))
            ParentNotices.Tell(Trouble.NoServer);
    }

    static string? VersionTextOf(AwsCorvantaConfig? config) => config?.LatestAndroidVersion?.Split(',')[0].Trim();
}
