namespace Corvanta.Accounts;

/// <summary>A form's way to the server: one errand at a time, and without a connection the popup, and then the errand.</summary>
public sealed class OneErrand
{
    Task? running;

    public bool IsRunning => running is { IsCompleted: false };

    public void Run(Component form, Func<Task> errand)
    {
        if (IsRunning || !form.IsRunning)
            return;
        var network = ModuleRegistry.Instance.GetModule<INetworkCheckManager>();
        if (network.IsConnected)
            (running = errand()).Forget(form);
        else
            network.ShowInternetConnectionPopup(() => Run(form, errand));
    }
}
