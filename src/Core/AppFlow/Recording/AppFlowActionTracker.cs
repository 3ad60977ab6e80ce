using Mirolune.AppFlow.Impl;

namespace Mirolune.AppFlow.Runtime.Inspection;

/// <summary>Lets a tool watch every machine.</summary>
public static class AppFlowActionTracker
{
    public static event EventHandler<AppFlowFSM>? OnAppFlowUpdated
    {
        add => Theatre.Keep<Watchers>().Updated += value;
        remove => Theatre.Keep<Watchers>().Updated -= value;
    }

    public static event EventHandler<AppFlowFSM>? OnAppFlowDestroyed
    {
        add => Theatre.Keep<Watchers>().Destroyed += value;
        remove => Theatre.Keep<Watchers>().Destroyed -= value;
    }

    internal static void TellUpdated(AppFlowFSM machine) => Theatre.Keep<Watchers>().Updated?.Invoke(machine, machine);

    internal static void TellDestroyed(AppFlowFSM machine) =>
        Theatre.Keep<Watchers>().Destroyed?.Invoke(machine, machine);

    sealed class Watchers
    {
        public EventHandler<AppFlowFSM>? Updated { get; set; }
        public EventHandler<AppFlowFSM>? Destroyed { get; set; }
    }
}
