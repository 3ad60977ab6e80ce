using Mirolune.AppFlow.Impl;

namespace Mirolune.AppFlow.PackageSupport.EMB;

/// <summary>The game's main app flow, driven through the bus.</summary>
public sealed class AppFlowEMBService : IDisposable
{
    readonly AppFlowFSM appFlow = new(LogLevel.Log, "white");

    public AppFlowEMBService() => RegisterEvents();

    public Type? CurrentState => appFlow.CurrentState;

    public void RegisterEvents()
    {
        EventMessagingBus.Register(this, nameof(AddController), AppFlowEvent.AddController);
        EventMessagingBus.Register(this, nameof(RemoveController), AppFlowEvent.RemoveController);
        EventMessagingBus.Register(this, nameof(SwitchState), AppFlowEvent.SwitchState);
        EventMessagingBus.Register(this, nameof(TriggerEvent), AppFlowEvent.TriggerEvent);
    }

    public void DeregisterEvents() => EventMessagingBus.DeregisterAll(this);

    public void Dispose()
    {
        appFlow.Dispose();
        DeregisterEvents();
    }

    [Operation]
    void AddController(AppFlowControllerMessage message)
    {
        if (message.Controller is not { } controller)
            return;
        // Screens bring a new controller each time they come by; side by side these would each open the scene.
        foreach (var state in message.States.DefaultIfEmpty())
        {
            if (appFlow.OwnControllers(state).Find(known => known.GetType() == controller.GetType()) is { } earlier)
                appFlow.RemoveController(earlier, state);
            appFlow.AddController(controller, state);
        }
    }

    [Operation]
    void RemoveController(AppFlowControllerMessage message)
    {
        if (message.Controller is { } controller)
            appFlow.RemoveController(controller, message.States);
    }

    [Operation]
    void SwitchState(AppFlowStateMessage message) => appFlow.SwitchState(message.State);

    [Operation]
    void TriggerEvent(AppFlowEventMessage message) => appFlow.TriggerEvent(message.Event);
}
