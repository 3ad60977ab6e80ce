namespace Corvanta;

/// <summary>Something that happens in a scene, for listeners who need not know who makes it happen.</summary>
public sealed class GameEvent
{
    public List<SimpleGameEventListener> Listeners { get; } = [];

    /// <summary>From the last listener to the first.</summary>
    public void Raise()
    {
        foreach (var listener in Enumerable.Reverse(Listeners).ToList())
            Guard.Run(listener.OnEventRaised, listener);
    }

    public void RegisterListener(SimpleGameEventListener listener, bool first = false) =>
        Listeners.Insert(first ? 0 : Listeners.Count, listener);

    public void DeregisterListener(SimpleGameEventListener listener) => Listeners.Remove(listener);
}
