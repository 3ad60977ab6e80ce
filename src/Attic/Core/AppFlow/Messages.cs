namespace Mirolune.AppFlow.EMB.Messages;

/// <summary>The main flow reads this as a switch to no state: to be entered, a state goes by <see cref="MainFlow"/>.</summary>
public sealed class SwitchStateMessage(IAppFlowState? value = null) : ValueMessage<IAppFlowState?>(value);

public sealed class TriggerEventMessage(IAppFlowEvent? value = null) : ValueMessage<IAppFlowEvent?>(value);
