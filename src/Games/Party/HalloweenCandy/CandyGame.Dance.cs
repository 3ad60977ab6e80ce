using Sounds = Corvanta.Dovodizudud.HalloweenCandy.HalloweenCandyAudioDB.Clips;

namespace Corvanta.Dovodizudud.HalloweenCandy;

// Whoever has more gives some away, guests bring the last treats, and everybody dances.
public sealed partial class CandyGame
{
    const float DanceSeconds = 5;
    const int Guests = 4;

    Story Celebrate()
    {
        Sounds.SFX_SignboardPopOut.Play();
        eaters.ForEach(eater => eater.Board.Object.MoveBy(new Vector2(0, 11), 0.8f).Eased(Ease.InBack));
        Sounds.Halloween_Candy_Halloween.FadeOut(1.5f);
        yield return Wait.For(Share());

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

    // One more or less is nothing to be sad about.
    Story Share()
    {
        var (poor, rich) =
            eaters[0].Eaten.Count <= eaters[1].Eaten.Count ? (eaters[0], eaters[1]) : (eaters[1], eaters[0]);
        var given = (rich.Eaten.Count - poor.Eaten.Count) / 2;
        if (given == 0)
            yield break;
        Sounds.Halloween_Candy_KidSad.Play();
        yield return poor.Play("wonder");
        poor.Open(true);
        foreach (var look in rich.Eaten.Take(given))
        {
            Sounds.Halloween_Candy_CandyFly.Play();
            var treat = Put(
                "Gift",
                new SpriteRenderer(look) { Order = Places.Carried },
                rich.Mouth.Position.AsVector2()
            );
            treat.Sized(0.7f);
            yield return treat.Object.JumpTo(poor.Mouth.Position.AsVector2(), 3, 0.8f);
            treat.Object.Destroy();
        }
        poor.Voice.Yum.Play();
        yield return Wait.All(poor.Play("eat"), rich.Play("happy"));
    }
}
