using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Corvanta.Stage;

/// <summary>What classes are made of, for the <see cref="Copier"/>.</summary>
static class Anatomy
{
    const BindingFlags Own =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> fields = new();
    static readonly ConcurrentDictionary<Type, bool> references = new();

    /// <summary>All its fields, inherited ones too, but none of <see cref="Component"/> itself.</summary>
    public static FieldInfo[] FieldsOf(Type type) =>
        fields.GetOrAdd(
            type,
            static type =>
                type == typeof(Component) || type == typeof(object)
                    ? []
                    : [.. type.GetFields(Own), .. type.BaseType == null ? [] : FieldsOf(type.BaseType)]
        );

    public static bool HasReferences(Type type) =>
        !type.IsValueType
        || (
            !type.IsPrimitive
            && !type.IsEnum
            && references.GetOrAdd(
                type,
                static type => Array.Exists(FieldsOf(type), field => HasReferences(field.FieldType))
            )
        );

    public static bool IsCollection(object value) =>
        value is IEnumerable && value.GetType() is { Namespace: "System.Collections.Generic" };

    /// <summary>What the compiler makes to keep a method's variables for its lambdas.</summary>
    public static bool IsClosure(Type type) =>
        type.Name.Contains("DisplayClass") && type.IsDefined(typeof(CompilerGeneratedAttribute));

    /// <summary>
    /// One of the stage's own hidden classes, which stands for one component elsewhere or remembers what it has worked
    /// out. Records are values.
    /// </summary>
    public static bool IsBackstage(Type type) =>
        !type.IsVisible
        && type.Assembly == typeof(Component).Assembly
        && !type.IsDefined(typeof(CompilerGeneratedAttribute))
        && type.GetMethod("<Clone>$") == null;
}
