namespace Corvanta.Core;

/// <summary>Lets a developer's button try out the reporting of crashes, which go to the log and nowhere else.</summary>
public sealed class ThrowMeAnException : Component
{
    [Operation]
    public static void CrashForMe() => throw new InvalidOperationException("Button press exception");

    protected override void OnCreated() =>
        Log.Info($"Crashes are reported to the log. Id: \"{GameSettings.Current.CrashReportingId}\"");
}
