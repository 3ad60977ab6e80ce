using System.Collections.Concurrent;
using System.Reflection;

namespace Corvanta.Stage;

/// <summary>The table of marked operations, class by class.</summary>
public static class Operations
{
    const BindingFlags Declared =
        BindingFlags.Instance
        | BindingFlags.Static
        | BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, ILookup<string, MethodInfo>> tables = new();

    /// <summary>The marked methods of this name, inherited and private ones included.</summary>
    public static IEnumerable<MethodInfo> Named(Type type, string name) => tables.GetOrAdd(type, Tabulate)[name];

    /// <summary>The one that takes this argument; for none, the one that takes nothing.</summary>
    public static MethodInfo? Fitting(Type type, string name, object? argument) =>
        Named(type, name)
            .FirstOrDefault(method =>
                method.GetParameters() switch
                {
                    [] => argument == null,
                    [var only] => only.ParameterType.IsInstanceOfType(argument),
                    _ => false,
                }
            );

    static ILookup<string, MethodInfo> Tabulate(Type type) =>
        Lineage(type)
            .SelectMany(ancestor => ancestor.GetMethods(Declared))
            .Where(method => method.IsDefined(typeof(OperationAttribute)))
            .DistinctBy(method => method.GetBaseDefinition())
            .ToLookup(method => method.Name);

    static IEnumerable<Type> Lineage(Type type) => type.BaseType == null ? [] : [type, .. Lineage(type.BaseType)];
}
