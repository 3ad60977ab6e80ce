using Corvanta.Look.Cast;

namespace Corvanta.HQ;

/// <summary>Vodo on his table. Each tap has him do another trick, in turn.</summary>
public sealed class HQVodoInterface : Component
{
    static readonly SoundTable sounds = SoundTable.Named("HQ.sounds");
    static readonly string[] answers = ["wave", "hop", "surprise", "cheer"];
    static readonly Vector2 flap = new(0, 1);

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Actor vodo = new(Friends.Vodo);
    int tapCount;

    public static Asset[] Needs => [Friends.Vodo, sounds];

    public void Tap()
    {
        vodo.Play(answers[tapCount]);
        if (tapCount == 1)
            Somersault();
        else if (tapCount == 2)
            Particles.Burst(ParticleKind.Confetti, vodo.Object.ToWorld(new Vector3(flap, 0)).AsVector2());
        effects.Play(sounds[$"{nameof(HQVodoInterface)}._tapSFXs[{tapCount}]"]);
        tapCount = (tapCount + 1) % answers.Length;
    }

    void Somersault()
    {
        if (Tweens.Of(vodo.Object).Count > 0)
            return;
        vodo.JumpTo(Vector2.Zero, 1.3f, 0.9f, local: true);
        vodo.TurnBy(-360, 0.9f);
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Put("Vodo", vodo);
    }
}
