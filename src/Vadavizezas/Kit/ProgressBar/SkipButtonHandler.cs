namespace Corvanta.Utilities.ProgressBar;

/// <summary>Offers a skip button for a while: by itself after a wait, or when somebody asks for it.</summary>
public sealed class SkipButtonHandler(SkipButtonData data) : Component
{
    ISkipButtonAnim? animation;
    Tween? hiding;

    /// <summary>While it is not, nobody gets the button to see, however it is asked for.</summary>
    public bool IsOffered { get; set; } = true;

    /// <summary>Shows it, or keeps it for another full delay.</summary>
    [Operation]
    public void EnableSkipButton()
    {
        if (animation == null || !IsOffered)
            return;
        if (!animation.IsButtonActive)
        {
            animation.Enable();
            data.ButtonAppearedEvent.Run(this);
        }
        hiding?.Kill();
        hiding = Tween.Rest(this, data.AutoDisablingTimeDelay).Then(Hide);
    }

    [Operation]
    public void SkipButtonPressed()
    {
        if (animation == null)
            return;
        animation.Pressed();
        data.ButtonPressedEvent.Run(this);
    }

    protected override void OnFirstFrame()
    {
        if (!data.IsSkipButtonNeeded)
            return;
        var button = data.SkipButton;
        animation =
            data.SkipButtonAnimTypeVar == SkipButtonAnimType.SkipButtonFadeInAndOut
                ? new SkipButtonAnimFadingAnimationThroughcode(data.ButtonFadeTime, button)
                : new SkipButtonTransitionAnimationThroughcode(
                    data.ButtonFadeTime,
                    button,
                    data.ButtonFinalTransitInXpos
                );
        (button.Interactable, button.Object.IsOn) = (false, false);
        if (data.SkipButtonTypeVar == SkipButtonType.SkipButtonEnableAutomaticallyAfterSpecificDelay)
            Tween.Rest(this, data.AutoEnablingTimeDelay).Then(EnableSkipButton);
    }

    void Hide()
    {
        animation!.Disable();
        data.ButtonDisappearedEvent.Run(this);
    }
}
