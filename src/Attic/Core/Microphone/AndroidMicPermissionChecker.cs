using Corvanta.MicPermission;

namespace Corvanta.Core;

/// <summary>The classic half's way: it asks for the microphone at most once, and stores the answer as 1 or 0.</summary>
public static class AndroidMicPermissionChecker
{
    public const string Key = "VedudPermission";

    /// <summary>A grown-up is about to be asked; this is reported as "micpermission_requested".</summary>
    public static event Action Requested
    {
        add => Kept.Requested += value;
        remove => Kept.Requested -= value;
    }

    static State Kept => Theatre.Keep<State>();

    /// <summary>The callback is called only if a grown-up had to be asked, and only the one that was given last.</summary>
    public static void CheckPermission(Action<bool>? callback)
    {
        Kept.permissionCallback = callback;
        if (Settings.GetInt(Key, -1) is 0 or 1 || Kept.Asking is { IsCompleted: false })
            return;
        Tell("Do not Lunch vedud! - PERMISSION_NEVER_ASKED");
        if (MicPermissionHandler.HasUserAuthorization)
            Store(granted: true);
        else
            (Kept.Asking = Ask()).Forget();
    }

    static async Task Ask()
    {
        Guard.Raise(Kept.Requested);
        AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke(
            AnalyticsSystemEventsConstantOrigins.MicPermissionRequested
        );
        await MicPermissionHandler.RequestUserAuthorizationAsync();
        var granted = MicPermissionHandler.HasUserAuthorization;
        var answer = granted ? "PermissionGranted" : "PermissionDenied";
        Log.Info($"{AndroidMicPermissionStrategy.Permission} PermissionCallbacks_{answer}");
        Store(granted);
        Kept.permissionCallback?.Invoke(granted);
    }

    static void Store(bool granted)
    {
        Tell(granted ? "Mic Permission granted!" : "Mic Permission needed!");
        Settings.SetInt(Key, granted ? 1 : 0);
        Tell(granted ? "Lunch vedud!" : "Do not Lunch vedud!");
    }

    static void Tell(string news) => Log.Info($"<color=red>{news}</color>");

    sealed class State
    {
        public Action<bool>? permissionCallback;
        public Action? Requested;
        public Task? Asking;
    }
}
