namespace Mirolune.AppFlow.EMB.Events;

/// <summary>The classic half's names for two events of the main app flow.</summary>
public sealed class AppFlowEvent(string id) : IEvent
{
    public static AppFlowEvent SwitchState => new("AppFlowEvent_SwitchState");

    public static AppFlowEvent TriggerEvent => new("AppFlowEvent_TriggerEvent");

    public EventID GetEventID() => new(id);
}
