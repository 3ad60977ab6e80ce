namespace Mirolune.DebugToolkit.Runtime.Data;

/// <summary>A group of tools and where it is offered. Announce one as <c>[BuiltIn("its name")]</c>.</summary>
public sealed record DebugToolSettings(IReadOnlyList<IDebugTool> Tools, DebugContextResolver ContextResolver);

/// <summary>Accepts where any of its conditions is met, or else only where all are.</summary>
public sealed class DebugContextResolver(bool matchAny, params IDebugContextData[] data)
{
    public bool Resolve(IDebugContext context) =>
        matchAny ? data.Any(context.SatisfiesCondition) : data.All(context.SatisfiesCondition);
}
