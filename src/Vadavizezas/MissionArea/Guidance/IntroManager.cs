using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

/// <summary>The first seconds in an area: the view draws back from the door, and slides past it.</summary>
public sealed class IntroManager(BackgroundScroller scroller) : Component
{
    const float CloseUp = 4.5f;
    const float PastTheDoor = 2;

    static readonly STBVariableSettings search = new();

    /// <summary>After either opening.</summary>
    public event Action? OnIntroComplete;

    /// <summary>So far from the door the view comes to rest.</summary>
    public static float WayIn => Screen.Width / Screen.PixelsPerUnit / 2 + PastTheDoor;

    public float IntroZoomTime { get; init; } = search.IntroZoomTime;
    public float IntroWaitAfterZoom { get; init; } = search.IntroWaitAfterZoom;
    public float IntroPanTime { get; init; } = search.IntroPanTime;

    /// <summary>The search does not begin before this holds, however few bots the area has room for.</summary>
    public Func<bool>? AreBotsPlaced { get; set; }

    MADoorController? Door => scroller.Manager.AreaLoader?.ActiveDoor;

    public Story HandleIntroEvent(Action? callback = null)
    {
        SpotTheBotAudioDB.NAME.SFX_IntroCameraZoomOut.Play();
        Camera.Main.Size -= CloseUp;
        yield return AutoZoomCameraBy(CloseUp, IntroZoomTime);
        yield return Wait.Seconds(IntroWaitAfterZoom);
        yield return Wait.Until(() => scroller.Manager.Area is not { Moves.IsThere: false });

        Door?.FadeOut();
        yield return Wait.For(AutoScrollWorldBy(-WayIn, IntroPanTime));
        yield return Wait.Until(() => AreBotsPlaced?.Invoke() ?? true);
        callback?.Invoke();
        OnIntroComplete?.Invoke();
    }

    public Story HandleComingBackFromGameEvent()
    {
        yield return Wait.Frame;
        Door?.FadeOut();
        OnIntroComplete?.Invoke();
    }

    public static Beat AutoZoomCameraBy(float change, float seconds)
    {
        Tweens.Of(Camera.Main).Kill();
        return Camera.Main.ZoomTo(Camera.Main.Size + change, seconds);
    }

    /// <summary>It opens the gate at its end.</summary>
    public Story AutoScrollWorldBy(float x, float seconds, Action? callback = null)
    {
        SpotTheBotAudioDB.NAME.SFX_FirstTimeCameraSlide.Play();
        yield return Wait.For(scroller.ScrollToPositionInDuration(scroller.Manager.BasePostion.X + x, seconds));
        InputController.EnableInput();
        callback?.Invoke();
    }
}
