/*
 * Gathers the groups of tools announced as built in, and picks those whose resolver accepts a
 * given context, keeping their order.
 */
namespace Mirolune.DebugToolkit.Runtime.Data;

/// <summary>All groups of tools.</summary>
public sealed record DebugToolSettingsContainer(IReadOnlyList<DebugToolSettings> Settings)
{
    public static DebugToolSettingsContainer Announced =>
        new([.. BuiltIn.All<DebugToolSettings>().Select(group => group.Value)]);

    public List<DebugToolSettings> GetSettings(IDebugContext context) =>
        [.. Settings.Where(group => group.ContextResolver.Resolve(context))];
}
