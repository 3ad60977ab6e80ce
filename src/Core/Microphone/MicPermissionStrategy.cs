using Corvanta.AnalyticsSystem.Zadarid;

namespace Corvanta.MicPermission;

/// <summary>One platform's way of asking for the microphone.</summary>
public abstract class MicPermissionStrategy
{
    public abstract bool HasUserAuthorization { get; }

    public abstract Task RequestUserAuthorizationAsync();

    /// <summary>For a grown-up who may have changed its mind.</summary>
    public abstract Task AskAgain();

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

    public override bool HasUserAuthorization =>
        Settings.GetInt(Permission) == 1 || Microphone.Permission == Stage.Permission.Granted;

    public override Task RequestUserAuthorizationAsync() => HasUserAuthorization ? Task.CompletedTask : AskAgain();

    public override Task AskAgain() => asking is { IsCompleted: false } ? asking : asking = Ask();

    static async Task Ask()
    {
        var isAllowed = await MicPermissionTestGUI.Ask("May this game listen?");
        Settings.SetInt(Permission, isAllowed ? 1 : 0);
        Microphone.Permission = isAllowed ? Stage.Permission.Granted : Stage.Permission.Refused;
        AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke(
            isAllowed
                ? AnalyticsSystemEventsConstantOrigins.MicPermissionGiven
                : AnalyticsSystemEventsConstantOrigins.MicPermissionDenied
        );
    }
}

/// <summary>For trying things out: it asks every time, and forgets at the end of the run.</summary>
public sealed class EditorMicPermissionStrategy : MicPermissionStrategy
{
    bool _isAuthorized;

    public override bool HasUserAuthorization => _isAuthorized;

    public override async Task RequestUserAuthorizationAsync() =>
        _isAuthorized = await MicPermissionTestGUI.Ask(MicPermissionTestGUI.ObjectName);

    public override Task AskAgain() => RequestUserAuthorizationAsync();
}
