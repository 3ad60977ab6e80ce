using Corvanta.Look.Cast;

namespace Corvanta.HQ;

/// <summary>Vodo on his table. Each tap has him do another trick, in turn.</summary>
public sealed class HQVodoInterface : Component
{
    static readonly SoundTable sounds = SoundTable.Named("HQ.sounds");
    static readonly string[] answers = ["wave", "cheer", "surprise", "hop"];
    static readonly Vector2 belly = new(0, 1);

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Actor vodo = new(Friends.Vodo);
    StageObject middle = null!;
    int tapCount;

    public static Asset[] Needs => [Friends.Vodo, sounds];

    public void Tap()
    {
        vodo.Play(answers[tapCount]);
        if (tapCount == 1)
            Somersault();
        else if (tapCount == 2)
            Particles.Burst(ParticleKind.Confetti, middle.Position.AsVector2());
        effects.Play(sounds[$"{nameof(HQVodoInterface)}._tapSFXs[{tapCount}]"]);
        tapCount = (tapCount + 1) % answers.Length;
    }

    void Somersault()
    {
        if (Tweens.Of(middle).Count > 0)
            return;
        vodo.HasShadow = false;
        middle.TurnBy(-360, 0.9f);
        middle.JumpTo(belly, 1.3f, 0.9f, local: true).Then(() => vodo.HasShadow = true);
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        middle = new StageObject("Middle", Object) { LocalPosition = new Vector3(belly, 0) };
        middle.Put("Vodo", vodo, -belly);
    }
}
