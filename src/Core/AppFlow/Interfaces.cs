namespace Mirolune.AppFlow.Interfaces;

/// <summary>A state of the app flow. Two objects of one class are the same state.</summary>
public interface IAppFlowState;

/// <summary>Something that the controllers of the current state are told.</summary>
public interface IAppFlowEvent;

/// <summary>Does what happens in a state. There is no state before the first switch, or after a switch to none.</summary>
public interface IAppFlowStateController
{
    void Enter(IAppFlowState? state);

    void Exit(IAppFlowState? state) { }

    void OnEventReceived(IAppFlowEvent? flowEvent) { }
}

/// <summary>Keeps the controllers of states. Without a state, or with an empty list, all states are meant.</summary>
public interface IAppFlow
{
    void AddController(IAppFlowStateController controller, IAppFlowState? state = null);

    void AddController(IAppFlowStateController controller, List<IAppFlowState> states);

    void RemoveController(IAppFlowStateController controller, IAppFlowState? state = null);

    void RemoveController(IAppFlowStateController controller, List<IAppFlowState> states);

    void TriggerEvent(IAppFlowEvent? flowEvent);
}

/// <summary>Is in one state at a time.</summary>
public interface IAppFlowFSM
{
    Type? CurrentState { get; }

    /// <exception cref="InvalidOperationException">The controllers of the old state are being exited.</exception>
    void SwitchState(IAppFlowState? state);
}
