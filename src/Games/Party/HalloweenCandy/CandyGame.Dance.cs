using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// Guests bring the last treats, and everybody dances.
public sealed partial class CandyGame
{
    const float DanceSeconds = 5;
    const int Guests = 4;

    Story Celebrate()
    {
        Sounds.SFX_SignboardPopOut.Play();
        eaters.ForEach(eater => eater.Board.Object.MoveBy(new Vector2(0, 11), 0.8f).Eased(Ease.InBack));
        yield return Wait.For(LookIntoBags());

        Sounds.Halloween_Candy_Halloween.FadeOut(1.5f);
        Sounds.SFX_BatsAppear.Play();
        var guests = new List<Guest>();
        for (var i = 0; i < Guests; i++)
        {
            var place = Screen.Spot(330 + i * 400, i % 2 == 0 ? 330 : 210);
            guests.Add(Put("Guest", new Guest(dressing.Guest, Treats.Sweets[i]), place + new Vector2(0, 6)));
            guests[i].Object.MoveTo(place, 1).Eased(Ease.OutBack);
        }
        yield return Wait.Seconds(1);

        Sounds.Halloween_Candy_HalloweenDance.Play();
        (dressing.IsWet ? Sounds.SFX_HippoDance : Sounds.SFX_KidsDancing).Play();
        eaters.ForEach(eater => eater.Play("dance"));
        guests.ForEach(guest => guest.Play("dance"));
        yield return Wait.Seconds(DanceSeconds);

        OpenAll(true);
        foreach (var (i, guest) in guests.Index())
            yield return Wait.For(Receive(guest, eaters[i / 2]));
        Sounds.SFX_BatsLeave.Play();
        guests.ForEach(guest => guest.Object.MoveBy(new Vector2(0, 8), 1).Eased(Ease.InBack));
        Sounds.Halloween_Candy_HalloweenDance.FadeOut(1);
        Sounds.Halloween_Candy_Victory.Play();
        yield return Wait.For(dressing.Rest(eaters));
    }

    static Story Receive(Guest guest, Eater eater)
    {
        Sounds.Halloween_Candy_CandyFly.Play();
        yield return guest.Drop(eater.Mouth.Position.AsVector2());
        Sounds.Halloween_Candy_CandyCollect.Play();
        Particles.Burst(ParticleKind.Stars, eater.Mouth.Position.AsVector2());
    }
}
