using Corvanta.Services.Analytics;

namespace Corvanta.Accounts;

/// <summary>Tells the analytics service what a family does on these screens.</summary>
static class Report
{
    public static void That(string name, params (string Key, object Value)[] properties)
    {
        var table = new Dictionary<string, object?> { ["name"] = name };
        foreach (var (key, value) in properties)
            table[key] = value;
        ModuleRegistry.Instance.GetModule<IAnalyticsService>().LogEvent(table);
    }
}
