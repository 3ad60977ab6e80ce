using Mirolune.AppFlow.Impl.Serialization;

namespace Mirolune.AppFlow.Impl;

/// <summary>Replays an export into a machine.</summary>
public static class AppFlowActionRunner
{
    /// <summary>A text that is no export fails before any action runs.</summary>
    public static void ExecuteActions(AppFlowFSM machine, string actionsJson) =>
        AppFlowActionSerializer.DeserializeActions(actionsJson).ForEach(action => action.Execute(machine));
}
