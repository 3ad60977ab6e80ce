namespace Corvanta.HQ.Memories;

/// <summary>The picture of a comic. An open one bounces and is told; a locked one shakes its head.</summary>
public sealed class ComicThumbnailButton(Memory memory, bool isEnabled) : Component, IPressed
{
    const float TapSeconds = 0.65f;
    const float TapScale = 1.15f;
    const float ShakeWidth = 0.1f;
    const int Pulses = 5;
    const float PulseSeconds = 0.3f;

    static readonly SoundTable sounds = SoundTable.Named("HQ.sounds");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    Tween? calling;

    public event Action<Memory>? Tapped;

    /// <summary>It was tapped, and is not told yet.</summary>
    public event Action? Refused;

    /// <summary>Unless it is moving already: each pulse grows from the picture's own size.</summary>
    public void PlayAttentionAnimation()
    {
        if (Tweens.Of(Object).Count == 0)
            calling = this.ScaleBy(TapScale, PulseSeconds).Eased(Ease.InOutSine).ThereAndBack().Times(2 * Pulses);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        calling?.Complete();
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
            this.ScaleBy(TapScale, TapSeconds / 2)
                .Eased(Ease.OutSine)
                .ThereAndBack()
                .Then(() => Tapped?.Invoke(memory));
        else
        {
            Shake();
            Guard.Raise(Refused, this);
        }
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
        var way = new Vector2(ShakeWidth, 0);
        this.MoveBy(-way, TapSeconds / 4)
            .Then(this.MoveBy(2 * way, TapSeconds / 2))
            .Then(this.MoveBy(-way, TapSeconds / 4));
    }
}
