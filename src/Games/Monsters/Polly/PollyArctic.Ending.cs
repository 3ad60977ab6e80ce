using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// The two who were not chosen come skating, and all three take a nap in the snow.
public sealed partial class PollyArctic
{
    const float FriendSize = 0.95f;

    Story FallAsleep()
    {
        sign.Hide();
        tray.SlideOut();
        Put("Drift", new SpriteRenderer(Ice.Drift) { Order = Parrot.Order + 1 }, Screen.Spot(0, 240))
            .MoveTo(Screen.Spot(0, 0), 0.8f)
            .Eased(Ease.OutCubic);
        Celebrate();
        Polly.Play("dance");
        Particles.Burst(ParticleKind.Confetti, Polly.Mouth);
        List<Parrot> parrots = [Polly];
        foreach (var (i, puppet) in Parrots.Where((_, i) => i != Choice).Index())
        {
            var friend = Put(puppet.Name, new Parrot(puppet), Ice.SkatersStart).Sized(FriendSize);
            parrots.Add(friend);
            yield return Wait.For(Skate(friend, Ice.Friends[i]));
        }

        parrots.ForEach(parrot => parrot.Play("dance"));
        Particles.Burst(ParticleKind.Hearts, Polly.Mouth);
        yield return Wait.Seconds(2);
        Put("Snow", new Particles(Ice.Snow) { PlaysByItself = true, Order = 80 }, Screen.Spot(960, -40));
        Sounds.PollySheepish.Play();
        yield return Polly.Play("shy");
        foreach (var parrot in parrots)
        {
            parrot.Play("sleep");
            yield return Wait.Seconds(0.5f);
        }
        yield return Wait.Seconds(1.6f);
    }

    // On one leg, round a bend, and with a spin at the end.
    static Story Skate(Parrot friend, Vector2 place)
    {
        Sounds.PollyHopIn.Play();
        friend.Play("dance");
        friend.TurnTo(-12, 0.3f);
        yield return friend.MoveTo(place, 1.5f).Eased(Ease.OutSine);
        Particles.Burst(ParticleKind.Dust, place);
        friend.TurnTo(0, 0.3f).Eased(Ease.OutBack);
        for (var turn = 0; turn < 4; turn++)
        {
            friend.TurnRound();
            yield return Wait.Seconds(0.09f);
        }
        friend.Play("idle");
    }
}
