namespace Mirolune.AnalyticsSystem;

/// <summary>Knows whether the machine is on a network; not whether anybody answers there.</summary>
public interface INetworkStateMonitor
{
    event Action? OnNetworkAvailable;

    /// <summary>Asks the system, which can take a frame's time.</summary>
    bool IsNetworkAvailable();
}

/// <summary>Looks every ten seconds whether the network has come back.</summary>
public sealed class NetworkStateMonitor : INetworkStateMonitor
{
    Routine? monitoring;

    public event Action? OnNetworkAvailable;

    public bool IsNetworkAvailable() => Device.IsOnNetwork;

    public void StartMonitoring(Component host) => monitoring ??= host.StartRoutine(Monitor());

    public void StopMonitoring()
    {
        monitoring?.Stop();
        monitoring = null;
    }

    Story Monitor()
    {
        for (var wasAvailable = true; ; )
        {
            var isAvailable = Workers.Run(IsNetworkAvailable);
            yield return Wait.For(isAvailable);
            if (isAvailable.Result && !wasAvailable)
                OnNetworkAvailable?.Invoke();
            wasAvailable = isAvailable.Result;
            yield return Wait.Seconds(10);
        }
    }
}
