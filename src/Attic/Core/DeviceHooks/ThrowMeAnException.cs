namespace Corvanta.Core;

/// <summary>Lets a developer's button try out the reporting of crashes.</summary>
public sealed class ThrowMeAnException : Component
{
    [Operation]
    public static void CrashForMe() => throw new InvalidOperationException("Button press exception");

    protected override void OnCreated() => Outside.CrashReports.Start(GameSettings.Current.CrashReportingId);
}
