namespace Corvanta.Core;

/// <summary>Keeps the screen awake, from its first frame until somebody says otherwise.</summary>
public sealed class WakeLockHelper : Component
{
    public static void SetEnabled(bool enabled)
    {
        Device.StaysAwake = enabled;
        Log.Info($"Set Wake Lock: {(enabled ? "Enabled" : "Disabled")}");
    }

    protected override void OnFirstFrame() => SetEnabled(true);
}
