/*
 * Forwards to EventDelegate.BuildFrom, so that a listener is bound either to a given object or,
 * through the type argument, to a type.
 */
namespace Mirolune.EventHandling.Extensions;

/// <summary>Binds listeners from their target's side.</summary>
public static class EventHandlingExtensions
{
    public static EventDelegate BuildFrom(this object target, string methodName) =>
        EventDelegate.BuildFrom(target, methodName);

    public static EventDelegate BuildFrom<T>(string methodName) => EventDelegate.BuildFrom(typeof(T), methodName);
}
