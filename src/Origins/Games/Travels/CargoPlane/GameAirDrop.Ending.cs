using Sounds = Corvanta.Games.Travels.CargoPlane.OriginAudioDataAirdrop;

namespace Corvanta.Games.Travels.CargoPlane;

// There is one more parcel, and it wiggles.
public sealed partial class GameAirDrop
{
    const float PellixSize = 0.95f;

    // Any wagon will do, and he is heavier than letters. A wagon that the hand only shows there has gone by then.
    const float SecondsToPlump = 1.6f;

    Story CatchPellix()
    {
        Guide.IsHeldBack = true;
        plane.Show(new Item("???", null, null, null), letters: 3);
        Say(Sounds.OneMore);
        yield return Wait.For(plane.Come(loops: true));
        Wagon? lucky = null;
        var falling = Drop("?", Countryside.Landings[0]);
        StartRoutine(Land(falling, wagon => (lucky = wagon) != null, _ => SecondsToPlump));
        var wiggling = StartRoutine(Wiggle());
        Say(Sounds.CatchIt);
        yield return Offer(Wait.Until(() => lucky != null), () => StartRoutine(Show(train.Wagons[1])));
        wiggling.Stop();
        yield return Wait.For(JumpOut(lucky!));
        plane.Go();
        train.Leave();
        Guide.IsHeldBack = false;
        yield return Wait.Seconds(1.5f);
    }

    Story Wiggle()
    {
        while (true)
        {
            Sounds.ParcelWiggles.Play();
            parcel!.Wiggle();
            yield return Wait.Seconds(1.7f);
        }
    }

    Story JumpOut(Wagon wagon)
    {
        var pellix = wagon.Object.Put(
            "Pellix",
            new Actor(Pellix.Front) { Order = Countryside.Train, HasShadow = false }
        );
        pellix.Sized(PellixSize).SpeaksAs("Pellix");
        pellix.Object.Position = new Vector3(parcel!.Place, 0);
        OpenParcel();
        Sounds.Whee.Play();
        pellix.Play("fly");
        yield return pellix.JumpTo(new Vector2(0, TrainParts.Hay), 3.2f, 1.1f, local: true);
        Sounds.Thud.Play();
        wagon.Sag();
        Particles.Burst(ParticleKind.Confetti with { Burst = 40 }, wagon.Hay);
        train.Wagons.ForEach(each => each.TossCargo());
        yield return pellix.Play("flop");
        yield return pellix.Play("rise");
        pellix.Play("cheer");
        train.Pony.Play("laugh");
        Sounds.Horse.Play();
        yield return Say(Sounds.Surprise);
        pellix.Play("wave");
    }
}
