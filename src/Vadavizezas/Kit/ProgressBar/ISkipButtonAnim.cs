namespace Corvanta.Utilities.ProgressBar;

/// <summary>How a skip button comes, goes, and answers its press. It can be pressed only while it is all there.</summary>
interface ISkipButtonAnim
{
    bool IsButtonActive { get; }

    void Enable();

    void Disable();

    void Pressed();
}

abstract class SkipButtonAnim(Button button) : ISkipButtonAnim
{
    Tween? moving;

    public bool IsButtonActive => Button.Interactable;

    protected Button Button { get; } = button;

    /// <summary>Tints all its pictures.</summary>
    protected SortingGroup Whole => Button.Object.Get<SortingGroup>() ?? Button.Object.Add(new SortingGroup());

    public void Enable()
    {
        if (IsButtonActive)
            return;
        Button.Object.IsOn = true;
        Begin(Come).Eased(Ease.Linear).Then(() => Button.Interactable = true);
    }

    public void Disable()
    {
        if (IsButtonActive)
            Begin(Go).Eased(Ease.Linear);
    }

    public void Pressed() => Begin(Pop);

    protected abstract Tween Come();

    protected abstract Tween Go();

    protected abstract Tween Pop();

    Tween Begin(Func<Tween> move)
    {
        moving?.Kill();
        Button.Interactable = false;
        return moving = move();
    }
}

sealed class SkipButtonAnimFadingAnimationThroughcode(float seconds, Button button) : SkipButtonAnim(button)
{
    protected override Tween Come()
    {
        Whole.Colour = Whole.Colour.Alpha(0);
        return Whole.FadeTo(1, seconds);
    }

    protected override Tween Go() => Whole.FadeTo(0, seconds);

    protected override Tween Pop() => Button.ScaleTo(1.2f, seconds / 2).Then(Button.ScaleTo(0, seconds / 2));
}

sealed class SkipButtonTransitionAnimationThroughcode : SkipButtonAnim
{
    const float OffScreenX = 100;

    readonly float seconds;
    readonly float finalX;

    public SkipButtonTransitionAnimationThroughcode(float seconds, Button button, float finalX)
        : base(button)
    {
        (this.seconds, this.finalX) = (seconds, finalX);
        button.Panel().Offset = At(OffScreenX);
    }

    protected override Tween Come() => Button.Panel().SlideTo(At(finalX), seconds);

    protected override Tween Go() => Button.Panel().SlideTo(At(OffScreenX), seconds);

    protected override Tween Pop() =>
        Button
            .ScaleTo(1.3f, seconds / 5)
            .Then(Button.ScaleTo(0.5f, seconds * 0.8f))
            .With(Whole.FadeTo(0, seconds * 0.8f))
            .Then(Button.ScaleTo(0));

    Vector2 At(float x) => Button.Panel().Offset with { X = x };
}
