namespace Corvanta.HQ.Memories;

/// <summary>The picture of a comic. An open one bounces and is told; a locked one shakes its head.</summary>
public sealed class ComicThumbnailButton(Memory memory, bool isEnabled) : Component, IPressed
{
    const float _tapAnimationDuration = 0.65f;
    const float _tapAnimationScale = 1.15f;
    const float _tapAnimationNegativeDisplacement = 0.1f;
    const int _attentionAnimationRepeatitions = 5;
    const float PulseSeconds = 0.3f;

    static readonly SoundTable sounds = SoundTable.Named("HQ.sounds");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    Tween? _attentionAnimation;

    public event Action<Memory>? Tapped;

    public void PlayAttentionAnimation() =>
        _attentionAnimation = this.ScaleBy(_tapAnimationScale, PulseSeconds)
            .Eased(Ease.InOutSine)
            .ThereAndBack()
            .Times(2 * _attentionAnimationRepeatitions);

    void IPressed.OnPressed(Pointer pointer)
    {
        _attentionAnimation?.Complete();
        if (Tweens.Of(Object).Count > 0)
            return;
        effects.Play(
            sounds[
                isEnabled
                    ? $"{nameof(ComicThumbnailButton)}._tapAudio"
                    : $"{nameof(ComicThumbnailButton)}._tapNegativeAudio"
            ]
        );
        if (isEnabled)
            this.ScaleBy(_tapAnimationScale, _tapAnimationDuration / 2)
                .Eased(Ease.OutSine)
                .ThereAndBack()
                .Then(() => Tapped?.Invoke(memory));
        else
            Shake();
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Add(new SpriteRenderer(isEnabled ? memory.Picture : Memory.Locked));
        Object.Add(new BoxCollider(1.8f, 1.8f));
        Object.Add(Cue.Tap(isEnabled ? CueRole.Exit : CueRole.Toy));
    }

    void Shake()
    {
        var way = new Vector2(_tapAnimationNegativeDisplacement, 0);
        this.MoveBy(-way, _tapAnimationDuration / 4)
            .Then(this.MoveBy(2 * way, _tapAnimationDuration / 2))
            .Then(this.MoveBy(-way, _tapAnimationDuration / 4));
    }
}
