using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

/// <summary>Notices a child who keeps pulling at an end of the area.</summary>
public sealed class ScreenBoundsEventDispatcher
{
    const int PullsBeforeHelp = 5;

    /// <summary>It is time to show the way to a bot: true at the left end.</summary>
    public event Action<bool>? HelpWanted;

    /// <summary>With the counts of the left and the right end.</summary>
    public static event Action<int, int>? OnScreenEdgeDragged
    {
        add => Events.Of<Action<int, int>?>(null) += value;
        remove => Events.Of<Action<int, int>?>(null) -= value;
    }

    public int LeftBoundDragCount { get; private set; }
    public int RightBoundDragCount { get; private set; }

    /// <summary>It goes on counting, and asks for no help.</summary>
    public bool DisableDispatch { get; set; }

    public void UpdateBoundDragCounts(bool left, bool right)
    {
        if (InputController.InputAvailable && !SpotTheBotAudioDB.NAME.ScreenEdge.IsPlaying())
            SpotTheBotAudioDB.NAME.ScreenEdge.Play();
        LeftBoundDragCount += left ? 1 : 0;
        RightBoundDragCount += right ? 1 : 0;
        Events
            .Of<Action<int, int>?>(null, nameof(OnScreenEdgeDragged))
            ?.Invoke(LeftBoundDragCount, RightBoundDragCount);
        LeftBoundDragCount = AfterHelp(LeftBoundDragCount, isLeft: true);
        RightBoundDragCount = AfterHelp(RightBoundDragCount, isLeft: false);
    }

    int AfterHelp(int pulls, bool isLeft)
    {
        if (DisableDispatch || pulls < PullsBeforeHelp)
            return pulls;
        HelpWanted?.Invoke(isLeft);
        return 0;
    }

    static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
