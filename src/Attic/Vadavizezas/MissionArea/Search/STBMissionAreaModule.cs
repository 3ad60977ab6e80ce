namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>Scrolls the area, for a scene that stages a search of its own.</summary>
public sealed class STBMissionAreaModule(BackgroundScroller backgroundScroller) : Component
{
    /// <summary>By a distance; at its end it opens the gate. For none, nothing happens at all.</summary>
    public void AutoScrollWorldBy(float x, float seconds, Action? callback = null)
    {
        if (x == 0)
            return;
        var goal = backgroundScroller.Manager.BasePostion.X + x;
        StartRoutine(backgroundScroller.ScrollToPositionInDuration(goal, seconds, completed: Arrive));

        void Arrive()
        {
            InputController.EnableInput();
            callback?.Invoke();
        }
    }
}
