/*
 * Looks methods up by name on the object's runtime type and calls them through reflection; even
 * the shallow copy is such a call, since MemberwiseClone is protected.
 */
using System.Reflection;

namespace Corvanta;

/// <summary>Copies and calls by name. A method that does not exist answers none.</summary>
public static class ObjectExtensions
{
    /// <summary>A shallow copy.</summary>
    public static T? Clone<T>(this T obj)
        where T : class => obj.ReflectCall<T>(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic);

    public static void ReflectCall(this object target, string method, BindingFlags flags, params object?[] arguments) =>
        target.ReflectCall<object>(method, flags, arguments);

    /// <summary>
    /// A null result, as from a void method, also becomes default, so 0 for an int. An overloaded
    /// name throws as ambiguous.
    /// </summary>
    public static T? ReflectCall<T>(
        this object target,
        string method,
        BindingFlags flags,
        params object?[] arguments
    ) => target.GetType().GetMethod(method, flags)?.Invoke(target, arguments) is { } answer ? (T)answer : default;

    public static Type? GetUnderlyingParameter(this object target, string method, int index, BindingFlags flags) =>
        target.GetType().GetMethod(method, flags)?.GetParameters()[index].ParameterType;
}
