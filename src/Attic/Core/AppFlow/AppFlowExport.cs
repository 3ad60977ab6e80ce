using Mirolune.AppFlow.Data;

namespace Mirolune.AppFlow.Impl.Serialization;

/// <summary>What was done to a machine, as a text that <see cref="AppFlowActionRunner"/> replays.</summary>
public static class AppFlowExport
{
    extension(AppFlowFSM machine)
    {
        public string ExportActions() => AppFlowActionSerializer.SerializeActions(machine.GetActions());
    }

    extension(AppFlowActionDatabase actions)
    {
        public string ExportActions() => AppFlowActionSerializer.SerializeActions(actions.GetActions());
    }
}
