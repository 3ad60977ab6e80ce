/*
 * Builds the analytics reports for visits to the worlds. Opened and Tapped differ in where the
 * platform comes from; both go through Send, which adds world, grade and age.
 */
namespace Corvanta.WorldScreens;

/// <summary>What is reported of a child's visits to the worlds.</summary>
static class WorldReports
{
    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    public static void Opened(string name, params (string Name, object? Value)[] more) =>
        Send(name, ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform, more);

    public static void Tapped(string name) => Send(name, Family.CurrentChild?.CurrentPlatform);

    static void Send(string name, string? platform, params (string Name, object? Value)[] more)
    {
        var report = new Dictionary<string, object?> { ["name"] = name };
        // The common fields below are set after these and replace extras of the same name. Without
        // a current child the age is null; without a listener nothing is logged.
        foreach (var (key, value) in more)
            report[key] = value;
        report["world"] = GameConstantsTrainer.CURRENT_WORLD_NAME;
        report["current_platform"] = platform;
        report["grade"] = AnalyticsSystemManager.GetGradeAccordingToOriginsBucket();
        report["age"] = Family.CurrentChild?.age;
        AnalyticsSystemManager.LogAnalyticsProperties?.Invoke(report);
    }
}
