namespace Corvanta.Services.StateViewRegistry;

/// <summary>Hears of switches to the states it was added for, after their controllers.</summary>
public interface IStateView
{
    void OnStateChange(IAppFlowState state);
}

/// <summary>Tells views when the main app flow switches to a state they care about.</summary>
public interface IStateViewRegistry
{
    void AddViewForState(IStateView view, Type state);

    void AddViewForStates(IStateView view, params Type[] states);

    void RemoveViewForState(IStateView view, Type state);
}
