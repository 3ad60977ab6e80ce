using Mirolune.AppFlow.Abs;

namespace Mirolune.AppFlow.Impl.Actions;

public sealed class AddControllerAction : AppFlowAction
{
    public required IAppFlowStateController Controller;
    public IAppFlowState? State;

    public override void Execute(AppFlowFSM machine) => machine.AddController(Controller, State);
}

public sealed class RemoveControllerAction : AppFlowAction
{
    public required IAppFlowStateController Controller;
    public IAppFlowState? State;

    public override void Execute(AppFlowFSM machine) => machine.RemoveController(Controller, State);
}

public sealed class SwitchStateAction : AppFlowAction
{
    public IAppFlowState? State;

    public override void Execute(AppFlowFSM machine) => machine.SwitchState(State);
}

public sealed class TriggerEventAction : AppFlowAction
{
    public IAppFlowEvent? Event;

    public override void Execute(AppFlowFSM machine) => machine.TriggerEvent(Event);
}
