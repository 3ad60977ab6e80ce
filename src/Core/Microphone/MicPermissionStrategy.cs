using Corvanta.AnalyticsSystem.Zadarid;

namespace Corvanta.MicPermission;

/// <summary>One platform's way of asking for the microphone.</summary>
public abstract class MicPermissionStrategy
{
    public abstract bool HasUserAuthorization { get; set; }

    public abstract Task RequestUserAuthorizationAsync();

    internal static MicPermissionStrategy For(string platform) =>
        platform switch
        {
            "Android" => new AndroidMicPermissionStrategy(),
            "Editor" => new EditorMicPermissionStrategy(),
            _ => throw new InvalidOperationException($"There is no way to ask for the microphone on {platform}."),
        };
}

/// <summary>A desktop has nobody to ask in the game's place, so the game asks, and keeps a yes for good.</summary>
public sealed class AndroidMicPermissionStrategy : MicPermissionStrategy
{
    internal const string Permission = "android.permission.RECORD_AUDIO";

    Task? asking;

    public override bool HasUserAuthorization
    {
        get => Settings.GetInt(Permission) == 1 || Microphone.Permission == Stage.Permission.Granted;
        set
        {
            Settings.SetInt(Permission, value ? 1 : 0);
            Microphone.Permission = value ? Stage.Permission.Granted : Stage.Permission.Refused;
            AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke(
                value
                    ? AnalyticsSystemEventsConstantOrigins.MicPermissionGiven
                    : AnalyticsSystemEventsConstantOrigins.MicPermissionDenied
            );
        }
    }

    public override Task RequestUserAuthorizationAsync() =>
        HasUserAuthorization ? Task.CompletedTask
        : asking is { IsCompleted: false } ? asking
        : asking = Ask();

    async Task Ask() => HasUserAuthorization = await MicPermissionTestGUI.Ask("May this game listen?");
}

/// <summary>For trying things out: it asks every time, and forgets at the end of the run.</summary>
public sealed class EditorMicPermissionStrategy : MicPermissionStrategy
{
    public override bool HasUserAuthorization { get; set; }

    public override async Task RequestUserAuthorizationAsync() =>
        HasUserAuthorization = await MicPermissionTestGUI.Ask(MicPermissionTestGUI.ObjectName);
}
