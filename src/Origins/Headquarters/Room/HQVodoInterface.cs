using Corvanta.Look.Cast;

namespace Corvanta.HQ;

/// <summary>Vodo on his table. Each tap has him do something else, in turn.</summary>
public sealed class HQVodoInterface : Component
{
    static readonly SoundTable sounds = SoundTable.Named("HQ.sounds");
    static readonly string[] answers = ["wave", "hop", "surprise", "cheer"];

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Actor vodo = new(Friends.Vodo);
    int tapCount;

    public static Asset[] Needs => [Friends.Vodo, sounds];

    public void Tap()
    {
        vodo.Play(answers[tapCount]);
        effects.Play(sounds[$"{nameof(HQVodoInterface)}._tapSFXs[{tapCount}]"]);
        tapCount = (tapCount + 1) % answers.Length;
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Add(vodo);
    }
}
