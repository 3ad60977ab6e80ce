using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// The two who were not chosen are hungry still. They come skating, get a fish each, and all three take a nap in the snow.
public sealed partial class PollyArctic
{
    const float FriendSize = 1.15f;

    Story FallAsleep()
    {
        Celebrate();
        sign.Hide();
        tray.SlideOut();
        Polly.Play("dance");
        Particles.Burst(ParticleKind.Confetti, Polly.Mouth);
        yield return Wait.Seconds(1.2f);

        List<Actor> friends = [];
        foreach (var (i, puppet) in Parrots.Where((_, i) => i != Choice).Index())
        {
            var friend = Put(puppet.Name, new Actor(puppet) { Order = Parrot.Order + 1 + i }, Ice.SkatersStart);
            friends.Add(friend.Sized(FriendSize));
            friend.With(new Toy(() => Sounds.PollyHappy.Play()));
            StartRoutine(Skate(friend, Ice.Friends[i]));
            yield return Wait.Seconds(0.7f);
        }
        yield return Wait.Seconds(1.4f);
        Polly.Play("wonder");
        foreach (var friend in friends)
            friend.Play("gape");
        yield return Wait.Seconds(0.8f);
        foreach (var (i, friend) in friends.Index())
            yield return Wait.For(FeedFriend(friend, Ice.Fish[i]));

        Polly.Play("dance");
        friends.ForEach(friend => friend.Play("dance"));
        Particles.Burst(ParticleKind.Hearts, Polly.Mouth);
        yield return Wait.Seconds(2);
        Put("Snow", new Particles(Ice.Snow) { PlaysByItself = true, Order = 80 }, Screen.Spot(960, -40));
        Sounds.PollySheepish.Play();
        yield return Polly.Play("shy");
        Polly.Play("sleep");
        foreach (var friend in friends)
        {
            friend.Play("sleep");
            yield return Wait.Seconds(0.5f);
        }
        yield return Wait.Seconds(1.6f);
    }

    // On one leg, round a bend, and with a spin at the end.
    static Story Skate(Actor friend, Vector2 place)
    {
        Sounds.PollyHopIn.Play();
        friend.Play("dance");
        friend.TurnTo(-12, 0.3f);
        yield return friend.MoveTo(place, 1.5f).Eased(Ease.OutSine);
        Particles.Burst(ParticleKind.Dust, place);
        friend.TurnTo(0, 0.3f).Eased(Ease.OutBack);
        for (var turn = 0; turn < 4; turn++)
        {
            friend.FacesLeft = !friend.FacesLeft;
            yield return Wait.Seconds(0.09f);
        }
        friend.Play("idle");
    }

    Story FeedFriend(Actor friend, Sprite look)
    {
        Sounds.FishMove.Play();
        Polly.Play("ask");
        var fish = Put("Gift", new SpriteRenderer(look) { Order = 60 }, Polly.Mouth).Sized(0.2f);
        fish.ScaleTo(0.9f, 0.3f);
        fish.TurnBy(360, 0.7f);
        yield return fish.JumpTo(friend.Pin("mouth").Position.AsVector2(), 2.2f, 0.7f).Eased(Ease.Linear);
        fish.Object.Destroy();
        Sounds.FruitEaten.Play();
        friend.Play("munch");
        yield return Wait.Seconds(0.5f);
    }
}
