using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>What both close-ups share: they come down on a blue sheet, and a tap on that, or the back button, closes them.</summary>
public abstract class CloseUp(HomeRoomBindings bindings) : ZoomedInFeature
{
    const float Flies = 10.2f;
    const float SecondsToLeave = 0.5f;

    /// <summary>From the tap that opens it to the one that closes it.</summary>
    public bool IsOpen { get; private set; }

    protected HomeRoomBindings Room => bindings;

    protected HomeRoomSettings Tuning => bindings.settings;

    /// <summary>The game time at which the child last drew there.</summary>
    protected virtual double LastDrawn => double.NegativeInfinity;

    Button Back => bindings.backButtons.worldSpaceBackButton;

    /// <summary>The object of a close-up: switched off above the room, with its sheet and the states that move it.</summary>
    public static Animator PutSheet(StageObject room, string name, string down, string up)
    {
        var sheet = new StageObject(name, room) { IsOn = false, LocalPosition = new Vector3(0, Flies, 0) };
        sheet.Add(new SortingGroup { Order = Depth.CloseUp });
        sheet.PutSprite("Backdrop", FeatureScenery.Backdrop, default, -1).With(new RoomInteractable());
        var chart = new StateChart()
            .State("Above")
            .Triggered(new KeyedClip(down).Y((0, Flies), (0.45f, 0, Ease.OutCubic)))
            .Triggered(new KeyedClip(up).Y((0.4f, Flies, Ease.InCubic)));
        return sheet.Add(new Animator(chart));
    }

    public sealed override void FeatureZoomIn()
    {
        if (Object.IsOn)
            return;
        Object.IsOn = IsOpen = true;
        bindings.Voice.Hush();
        bindings.backButtons.ShowWorldScreenBackButton();
        base.FeatureZoomIn();
        Open();
    }

    public sealed override void FeatureZoomOut()
    {
        if (!IsOpen)
            return;
        // Pressed once more, the button would lead out of the room.
        IsOpen = Back.Interactable = false;
        StopAllRoutines();
        bindings.Voice.Hush();
        HomeroomAudioDB.NAME.SlideUp.Play();
        Close();
        base.FeatureZoomOut();
        StartRoutine(Leave());
    }

    protected abstract void Open();

    protected abstract void Close();

    /// <summary>It is out of sight, and about to be switched off.</summary>
    protected abstract void TidyUp();

    protected override void OnCreated() =>
        Object.Child("Backdrop")!.Need<RoomInteractable>().OnTap += () => StartRoutine(CloseAfter(Input.Touches[^1]));

    protected override void OnEnabled() => HomeRoomEventHandler.OnBackButtonPressed += FeatureZoomOut;

    protected override void OnDisabled() => HomeRoomEventHandler.OnBackButtonPressed -= FeatureZoomOut;

    // Who only holds it there, draws on from there, or draws with its other hand, closes nothing.
    Story CloseAfter(Touch touch)
    {
        var pressedAt = Clock.Time;
        yield return Wait.Until(() => touch.IsResting || touch.Phase == TouchPhase.Ended);
        if (touch is { IsResting: false, HasLeft: false } && LastDrawn < pressedAt)
            FeatureZoomOut();
    }

    Story Leave()
    {
        InputController.DisableInput();
        yield return Wait.Seconds(SecondsToLeave);
        TidyUp();
        Back.Interactable = true;
        bindings.backButtons.HideWorldScreenBackButton();
        InputController.EnableInput();
        Object.IsOn = false;
    }
}
