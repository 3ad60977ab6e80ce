namespace Corvanta.Zadarid;

/// <summary>
/// Invites a child to touch something: again and again its silhouette swells out from behind it. It belongs on an object
/// of its own, below the button or picture that it is for.
/// </summary>
public abstract class Ripple : Component
{
    const float Swell = 1.3f;
    const float Seconds = 0.9f;
    const float Loudness = 0.15f;

    static readonly SoundClip throb = SoundClip.At("Effects/tap.ogg");

    readonly SoundSource sound = new() { Group = Mixer.Effects, Volume = Loudness };
    Vector3 size;

    private protected Ripple() { }

    public float AnimationDelay { get; init; } = 2;

    /// <summary>None for a ripple without end.</summary>
    public int? NumberOfRepeats { get; init; }

    public bool AnimateFromStart { get; init; } = true;

    public SoundClip ThrobSFX { get; init; } = throb;

    public void InitiateAnimation()
    {
        CancelCalls(nameof(ShowAnimation));
        Object.IsOn = true;
        if (NumberOfRepeats is not { } repeats)
            CallEvery(nameof(ShowAnimation), AnimationDelay);
        for (var time = 0; time < NumberOfRepeats; time++)
            CallAfter(nameof(ShowAnimation), time * AnimationDelay);
    }

    [Operation]
    public void ShowAnimation()
    {
        Rest();
        sound.Play(ThrobSFX);
        Object.ScaleBy(Swell, Seconds / 2).Eased(Ease.InOutSine).ThereAndBack();
    }

    /// <summary>The child has understood.</summary>
    [Operation]
    public void ButtonTapped() => StopAnimatition();

    public void StopAnimatition()
    {
        CancelCalls(nameof(ShowAnimation));
        Rest();
    }

    protected override void OnCreated()
    {
        size = Object.LocalScale;
        Object.Add(sound);
        CopyLook(Object.Parent!);
        if (AnimateFromStart)
            InitiateAnimation();
    }

    private protected abstract void CopyLook(StageObject shown);

    void Rest()
    {
        Tweens.Of(Object).Kill();
        Object.LocalScale = size;
    }
}

/// <summary>For a button on a canvas.</summary>
public sealed class ButtonAnimationRipple : Ripple
{
    private protected override void CopyLook(StageObject shown)
    {
        var picture = shown.Need<Image>();
        Object.Add(new Image(picture.Sprite) { Catches = false, Colour = picture.Colour });
        if (shown.Get<Panel>() is { } panel)
            Object.Get<Panel>()?.Size = panel.Size;
        // Below the button's sign.
        Object.SiblingIndex = 0;
    }
}

/// <summary>For a picture on the stage.</summary>
public sealed class ButtonAnimationRippleForTransform : Ripple
{
    private protected override void CopyLook(StageObject shown)
    {
        var picture = shown.Need<SpriteRenderer>();
        Object.Add(
            new SpriteRenderer(picture.Sprite)
            {
                FlipX = picture.FlipX,
                FlipY = picture.FlipY,
                Order = picture.Order - 1,
            }
        );
    }
}
