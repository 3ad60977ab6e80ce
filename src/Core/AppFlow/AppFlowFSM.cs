using Mirolune.AppFlow.Abs;
using Mirolune.AppFlow.Data;
using Mirolune.AppFlow.Impl.Actions;
using Mirolune.AppFlow.Runtime.Inspection;

namespace Mirolune.AppFlow.Impl;

/// <summary>A state machine for screens, which records all that is done to it.</summary>
public sealed class AppFlowFSM(LogLevel logLevel = LogLevel.Log, string logColour = "")
    : IAppFlow,
        IAppFlowFSM,
        IDisposable
{
    public const string LogTag = "[AppFlowFSM]";

    readonly Dictionary<Type, List<IAppFlowStateController>> controllers = [];
    readonly List<IAppFlowStateController> controllersOfAllStates = [];
    readonly AppFlowActionDatabase actions = new();
    IAppFlowState? current;
    bool isExiting;

    public Type? CurrentState => current?.GetType();

    public void AddController(IAppFlowStateController controller, IAppFlowState? state = null)
    {
        actions.AddAction(new AddControllerAction { Controller = controller, State = state });
        OwnControllers(state).Add(controller);
        Tell($"AddController {NameOf(controller)} to {ScopeOf(state)}.");
    }

    public void AddController(IAppFlowStateController controller, List<IAppFlowState> states)
    {
        foreach (var state in states.DefaultIfEmpty())
            AddController(controller, state);
    }

    public void RemoveController(IAppFlowStateController controller, IAppFlowState? state = null)
    {
        actions.AddAction(new RemoveControllerAction { Controller = controller, State = state });
        OwnControllers(state).Remove(controller);
        Tell($"RemoveController {NameOf(controller)} from {ScopeOf(state)}.");
    }

    public void RemoveController(IAppFlowStateController controller, List<IAppFlowState> states)
    {
        foreach (var state in states.DefaultIfEmpty())
            RemoveController(controller, state);
    }

    public void SwitchState(IAppFlowState? state)
    {
        Tell($"SwitchState to {NameOf(state)}.");
        if (isExiting)
            throw new InvalidOperationException("Cannot change state while exiting another");
        actions.AddAction(new SwitchStateAction { State = state });
        ExitPreviousState();
        Tell($"EnterNewState {NameOf(state)}.");
        current = state;
        WhileTheStateLasts(controller => controller.Enter(state));
    }

    public void TriggerEvent(IAppFlowEvent? flowEvent)
    {
        actions.AddAction(new TriggerEventAction { Event = flowEvent });
        Tell($"TriggerEvent to {NameOf(flowEvent)}.");
        WhileTheStateLasts(controller => controller.OnEventReceived(flowEvent));
    }

    public List<AppFlowAction> GetActions() => actions.GetActions();

    public void Dispose() => AppFlowActionTracker.TellDestroyed(this);

    /// <summary>Those added for exactly this state; for none, those added for all states.</summary>
    internal List<IAppFlowStateController> OwnControllers(IAppFlowState? state)
    {
        if (state == null)
            return controllersOfAllStates;
        controllers.TryAdd(state.GetType(), []);
        return controllers[state.GetType()];
    }

    IAppFlowStateController[] GetAllControllersForState(IAppFlowState? state) =>
        [.. controllersOfAllStates, .. state == null ? [] : OwnControllers(state)];

    void ExitPreviousState()
    {
        Tell($"ExitPreviousState {NameOf(current)}.");
        isExiting = true;
        try
        {
            foreach (var controller in GetAllControllersForState(current))
                controller.Exit(current);
        }
        finally
        {
            isExiting = false;
        }
    }

    void WhileTheStateLasts(Action<IAppFlowStateController> call)
    {
        var state = current;
        foreach (var controller in GetAllControllersForState(state))
            if (ReferenceEquals(current, state))
                call(controller);
    }

    void Tell(string message)
    {
        MRLogger.Log($"{LogTag} {message}", logLevel, logColour);
        AppFlowActionTracker.TellUpdated(this);
    }

    static string ScopeOf(IAppFlowState? state) => state == null ? "all states" : $"state {NameOf(state)}";

    // Never its own text: a state may carry an e-mail address.
    static string? NameOf(object? thing) => thing?.GetType().FullName;
}
