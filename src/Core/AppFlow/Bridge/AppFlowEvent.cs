namespace Mirolune.AppFlow.PackageSupport.EMB;

/// <summary>The four events by which the main app flow is driven.</summary>
public sealed class AppFlowEvent(string? id = null) : IEvent
{
    public static AppFlowEvent AddController { get; } = new("AppFlowEvent_AddController");
    public static AppFlowEvent RemoveController { get; } = new("AppFlowEvent_RemoveController");
    public static AppFlowEvent SwitchState { get; } = new("AppFlowEvent_SwitchState");
    public static AppFlowEvent TriggerEvent { get; } = new("AppFlowEvent_TriggerEvent");

    public EventID GetEventID() => new(id);
}

/// <summary>A controller and its states; none means all.</summary>
public sealed class AppFlowControllerMessage(
    IAppFlowStateController? controller = null,
    List<IAppFlowState>? states = null
) : IMessageBlob
{
    public IAppFlowStateController? Controller { get; set; } = controller;

    public List<IAppFlowState> States { get; set; } = states ?? [];
}

public sealed class AppFlowStateMessage(IAppFlowState? state = null) : IMessageBlob
{
    public IAppFlowState? State { get; set; } = state;
}

public sealed class AppFlowEventMessage(IAppFlowEvent? flowEvent = null) : IMessageBlob
{
    public IAppFlowEvent? Event { get; set; } = flowEvent;
}
