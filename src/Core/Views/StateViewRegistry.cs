/*
 * Passes each switch of the app flow's state on to the views added for it. The constructor
 * registers OnStateChange with the messaging bus, and Dispose undoes that and empties the
 * registry.
 */
namespace Corvanta.Services.StateViewRegistry;

/// <inheritdoc cref="IStateViewRegistry"/>
public sealed class StateViewRegistry : IStateViewRegistry, IDisposable
{
    readonly Dictionary<Type, List<IStateView>> registry = [];

    public StateViewRegistry() => EventMessagingBus.Register(this, nameof(OnStateChange), AppFlowEvent.SwitchState);

    public void AddViewForState(IStateView view, Type state)
    {
        // Keeps a list that is already there. A view added twice for a state is told twice, and
        // one removal takes away one entry.
        registry.TryAdd(state, []);
        registry[state].Add(view);
    }

    public void AddViewForStates(IStateView view, params Type[] states) =>
        Array.ForEach(states, state => AddViewForState(view, state));

    public void RemoveViewForState(IStateView view, Type state) => registry.GetValueOrDefault(state)?.Remove(view);

    public void Dispose()
    {
        EventMessagingBus.DeregisterAll(this);
        registry.Clear();
    }

    [Operation]
    void OnStateChange(AppFlowStateMessage message)
    {
        // Only the exact type of the state counts, not its base types. The copy lets a view add or
        // remove views while it is being told.
        if (message.State is { } state && registry.TryGetValue(state.GetType(), out var views))
            foreach (var view in views.ToArray())
                view.OnStateChange(state);
    }
}
