using System.Reflection;

namespace Mirolune.EventHandling;

/// <summary>One listener: an <see cref="OperationAttribute">operation</see> bound to its target.</summary>
public sealed class EventDelegate
{
    readonly Action<object?[]> call;
    readonly Type? parameter;

    EventDelegate(Action<object?[]> call, Type? parameter) => (this.call, this.parameter) = (call, parameter);

    /// <summary>The method's name.</summary>
    public required string Callback { get; init; }

    /// <summary>Empty if the method takes nothing.</summary>
    public string MessageType => parameter?.FullName ?? "";

    /// <summary>Seconds of game time before each call.</summary>
    public float Delay { get; set; }

    public static EventDelegate Create(Action<object?[]> call, Type? messageType, float delay, string methodName) =>
        new(call, messageType) { Delay = delay, Callback = methodName };

    /// <summary>Binds an instance method of an object, or a static one if the target is a <see cref="Type"/>.</summary>
    /// <exception cref="ArgumentException">There is not exactly one such operation, or it does not fit.</exception>
    public static EventDelegate BuildFrom(object target, string methodName)
    {
        var type = target as Type ?? target.GetType();
        var named = Operations
            .Named(type, methodName)
            .Where(method => target is Type ? method.IsStatic && method.DeclaringType == type : !method.IsStatic);
        if (named.ToList() is not [var only] || only.ReturnType != typeof(void) || only.GetParameters().Length > 1)
            throw new ArgumentException(
                $"{type.Name} needs exactly one [Operation] {methodName} without a result and with at most one parameter."
            );
        return Create(
            arguments => only.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null),
            only.GetParameters().FirstOrDefault()?.ParameterType,
            delay: 0,
            methodName
        );
    }

    /// <summary>A listener that declares another class than the message's gets an empty one of its own class.</summary>
    public async Task Invoke(IMessageBlob? message)
    {
        if (Delay > 0)
            await Wait.Seconds(Delay);
        call(parameter == null ? [] : [ArgumentFor(parameter, message)]);
    }

    static object? ArgumentFor(Type declared, IMessageBlob? message)
    {
        if (declared == typeof(IMessageBlob))
            return message;
        ArgumentNullException.ThrowIfNull(message);
        return declared == message.GetType() ? message
            : declared.IsInterface ? null
            : Empty(declared);
    }

    // A constructor whose parameters all have defaults counts as one without.
    static object? Empty(Type type) =>
        type.GetConstructors()
            .Select(each => each.GetParameters())
            .FirstOrDefault(all => all.All(one => one.IsOptional))
            is { Length: > 0 } optional
            ? ((ConstructorInfo)optional[0].Member).Invoke([.. optional.Select(each => each.DefaultValue)])
            : Activator.CreateInstance(type);
}
