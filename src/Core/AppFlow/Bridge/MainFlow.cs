namespace Corvanta.Core;

/// <summary>Drives the main app flow from anywhere, by the messages that <see cref="AppFlowEMBService"/> hears.</summary>
public static class MainFlow
{
    /// <summary>A controller given takes the place of an earlier one of its class for that state.</summary>
    public static void SwitchTo(IAppFlowState state, IAppFlowStateController? controller = null)
    {
        if (controller != null)
            EventMessagingBus.SendMessage(
                AppFlowEvent.AddController,
                new AppFlowControllerMessage(controller, [state])
            );
        EventMessagingBus.SendMessage(AppFlowEvent.SwitchState, new AppFlowStateMessage(state));
    }

    public static void Trigger(IAppFlowEvent flowEvent) =>
        EventMessagingBus.SendMessage(AppFlowEvent.TriggerEvent, new AppFlowEventMessage(flowEvent));
}
