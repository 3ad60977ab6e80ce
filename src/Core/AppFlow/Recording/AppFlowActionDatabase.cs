using Mirolune.AppFlow.Abs;

namespace Mirolune.AppFlow.Data;

/// <summary>All that was done to one machine, in order.</summary>
public sealed class AppFlowActionDatabase
{
    readonly List<AppFlowAction> actions = [];

    public void AddAction(AppFlowAction action)
    {
        action.TimeStamp = Clock.UtcNow;
        actions.Add(action);
    }

    public List<AppFlowAction> GetActions() => actions;
}
