using Sounds = Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

// Once at each dam, Frank takes hold of something that is no log. It swims about and is good for a laugh.
public sealed partial class GameDamBeavers
{
    static readonly (Sprite Look, Sounds Voice, ParticleKind Burst)[] oddments =
    [
        (Valley.Boot, Sounds.Plop, ParticleKind.Splash with { Burst = 22, Speed = (6, 10), Direction = (75, 105) }),
        (Valley.BathDuck, Sounds.Quack, ParticleKind.Hearts with { Burst = 4 }),
        (Valley.Bottle, Sounds.Ticked, ParticleKind.Confetti with { Burst = 24, Speed = (5, 10) }),
    ];

    bool hasJoked;

    Story ThrowOddment()
    {
        hasJoked = true;
        var (look, voice, burst) = oddments[DamsDone % oddments.Length];
        frank.Play("throw");
        var oddment = dam!.Object.Put("Oddment", new SpriteRenderer(look) { Order = Valley.InHand });
        oddment.Object.Position = new Vector3(Valley.FranksHands, 0);
        oddment.Object.LocalScale = new Vector3(0.4f, 0.4f, 1);
        oddment.ScaleTo(1.3f, 0.5f);
        yield return Wait.Seconds(0.32f);
        Sounds.Throws.Play();
        oddment.TurnBy(-360, 1);
        yield return oddment.JumpTo(Valley.OddPlace, 2.6f, 1);
        Sounds.Splash.Play();
        Particles.Burst(ParticleKind.Splash, Valley.OddPlace);
        oddment.Order = Valley.Afloat - 1;
        // The water stays where it is, whatever turns in it.
        dam.Object.Put("Ripple", new SpriteRenderer(Valley.Ripple) { Order = Valley.Afloat }, Valley.OddPlace)
            .Sized(1.3f);
        oddment.MoveBy(new Vector2(0, 0.12f), 1.1f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        oddment.With(new Toy(Answer));
        barbara.LookAt(Valley.OddPlace);
        if (!Ducking.IsAnyoneHeard())
            Say(Sounds.NoLog);

        void Answer()
        {
            voice.Play();
            Particles.Burst(burst, oddment.Object.Position.AsVector2() + new Vector2(0, 0.5f));
            oddment.TurnBy(360, 0.7f).Eased(Ease.OutQuad);
        }
    }
}
