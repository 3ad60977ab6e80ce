namespace Corvanta.Look.Widgets;

/// <summary>The pictures and sounds of all widgets, as one asset.</summary>
sealed class WidgetKit : Asset
{
    static readonly List<SoundClip> effects = [];

    public static SoundClip Tap { get; } = Effect("tap");
    public static SoundClip Tick { get; } = Effect("wood-tock");
    public static SoundClip On { get; } = Effect("switch-on");
    public static SoundClip Off { get; } = Effect("switch-off");
    public static SoundClip Unfold { get; } = Effect("paper-unfold");
    public static SoundClip Fold { get; } = Effect("paper-fold");
    public static SoundClip Drop { get; } = Effect("thread-drop");
    public static SoundClip Leave { get; } = Effect("paper-slide-out");

    public override string Name => "widgets";

    protected override IEnumerable<Asset> Contents =>
        [Sign.Sheet, ButtonPaper.Sheet, FormPaper.Sheet, NoticeCard.Sheet, .. effects];

    /// <summary>It is heard to its end even if the widget takes its scene away.</summary>
    public static void Play(SoundClip clip, float volume = 1) => Theatre.Keep<Speaker>().Source.Overlay(clip, volume);

    static SoundClip Effect(string name)
    {
        var effect = SoundClip.At($"Effects/{name}.ogg");
        effects.Add(effect);
        return effect;
    }

    sealed class Speaker
    {
        public SoundSource Source => field = field.OrNone() ?? Make();

        static SoundSource Make()
        {
            var holder = new StageObject("Widget sounds");
            holder.Survive();
            return holder.Add(new SoundSource { Group = Mixer.Effects });
        }
    }
}
