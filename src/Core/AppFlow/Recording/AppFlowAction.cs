using Mirolune.AppFlow.Impl;

namespace Mirolune.AppFlow.Abs;

/// <summary>Something that was done to a machine, and can be done again.</summary>
public abstract class AppFlowAction
{
    public DateTime TimeStamp { get; set; }

    public abstract void Execute(AppFlowFSM machine);
}
