using Sounds = Corvanta.CatchThePet.CatchSounds;

namespace Corvanta.CatchThePet;

// Caught, it comes right up to the child.
public sealed partial class CatchGame
{
    const string CATCH_NEW_PET_ENDING = nameof(CATCH_NEW_PET_ENDING);
    const float UntilSneeze = 1.36f;

    static readonly Sounds[] endings = [Sounds.Ending1, Sounds.Ending2, Sounds.Ending3];

    Story Meet()
    {
        bunny.IsDisguised = true;
        yield return Wait.Seconds(0.4f);
        view.ZoomTo(4.5f, 0.9f).Eased(Ease.InOutSine);
        // The beds go on below for as far as the view is shaken.
        view.MoveTo(new Vector2(0, -0.3f), 0.9f).Eased(Ease.InOutSine);
        yield return bunny.JumpTo(KitchenGarden.Nearest, 2.3f, 0.8f);
        bunny.Actor.Play("sniff");
        bunny.Actor.Play("land");
        Rustle();
        Guide.Say(Moment.Paint);
        yield return Offer(bunny.Tap(), () => Hand.Tap(bunny, at: bunny.Nose));
        yield return Wait.For(Sneeze());
        yield return Wait.For(Rejoice());
    }

    // Ah… ah… choo! The disguise is gone, and nobody in the garden stays where he was.
    Story Sneeze()
    {
        Sounds.BunnySneeze.Play();
        var sneezing = bunny.Actor.Play("sneeze");
        yield return Wait.Seconds(UntilSneeze);
        Sounds.ParticleExplosion.Play();
        bunny.LoseDisguise();
        Particles.Burst(ParticleKind.Leaves with { Burst = 40, Speed = (5, 14), Direction = (0, 360) }, bunny.Nose);
        Particles.Burst(ParticleKind.Confetti, bunny.Nose);
        pellix.Play("surprise");
        view.Shake(0.18f, 0.5f);
        Rustle();
        foreach (var place in places)
            place.LookOut();
        yield return sneezing;
    }

    Story Rejoice()
    {
        Sounds.HQToCatchThePetAppear.Play();
        PlayEnding();
        view.ZoomTo(Camera.UsualSize, 0.8f).Eased(Ease.InOutSine);
        view.MoveTo(Vector2.Zero, 0.8f).Eased(Ease.InOutSine);
        yield return bunny.JumpTo(KitchenGarden.DanceFloor, 1.5f, 0.7f);
        Sounds.BunnyDance.Play();
        bunny.Actor.Play("dance");
        pellix.Play("cheer");
        yield return Wait.Seconds(2.5f);
    }

    // Another line each time.
    void PlayEnding()
    {
        var turn = Settings.GetInt(CATCH_NEW_PET_ENDING, 1);
        Settings.SetInt(CATCH_NEW_PET_ENDING, turn < endings.Length ? turn + 1 : 1);
        if (turn >= 1 && turn <= endings.Length)
            Say(endings[turn - 1]);
    }
}
