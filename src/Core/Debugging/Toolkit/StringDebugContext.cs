using System.Text.RegularExpressions;

namespace Mirolune.DebugToolkit.Runtime.Data;

/// <summary>The scene of this name is open.</summary>
public sealed class StringDebugContext(string context) : IDebugContext
{
    public bool SatisfiesCondition(IDebugContextData? condition) =>
        condition switch
        {
            RegexDebugContextData expression => expression.IsMatch(context),
            StringDebugContextData name => name.Value == context,
            _ => false,
        };
}

/// <summary>In the scene of exactly this name.</summary>
public record StringDebugContextData(string Value) : IDebugContextData;

/// <summary>In every scene in whose name this expression is found.</summary>
public sealed record RegexDebugContextData(string Value) : StringDebugContextData(Value)
{
    public bool IsMatch(string input) => Regex.IsMatch(input, Value);
}
