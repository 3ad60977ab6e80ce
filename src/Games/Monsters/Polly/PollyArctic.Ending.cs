using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// The two who were not chosen are hungry still. They come skating, and each says how many fish it wants, too. There are
// more, and it stops by itself: nobody is judged any more. In the end all three take a nap in the snow.
public sealed partial class PollyArctic
{
    const float FriendSize = 1.15f;
    const int MostBites = 3;

    Parrot? guest;

    /// <summary>Whoever is fed now.</summary>
    Parrot Eater => guest ?? Polly;

    Story FallAsleep()
    {
        Celebrate();
        Polly.Play("dance");
        Particles.Burst(ParticleKind.Confetti, Polly.Mouth);
        yield return Wait.Seconds(1.2f);

        List<Parrot> friends = [];
        foreach (var (i, puppet) in Parrots.Where((_, i) => i != Choice).Index())
        {
            friends.Add(Put(puppet.Name, new Parrot(puppet), Ice.SkatersStart).Sized(FriendSize));
            StartRoutine(Skate(friends[i], Ice.Friends[i]));
            yield return Wait.Seconds(0.7f);
        }
        yield return Wait.Seconds(1.4f);
        Polly.Play("wonder");
        guest = friends[0];
        yield return Wait.For(HangUp(Ice.UpperLine, Give));
        Guide.Say(Moment.Task);
        foreach (var (i, friend) in friends.Index())
            // Where nobody is there, Polly shares.
            yield return Wait.For(
                Guide.IsAlone ? FeedFriend(friend) : Serve(friend, Math.Min(MostBites - i, tray.Numbers.Count))
            );
        line.ForEach(fish => fish.Drop());
        sign.Hide();
        tray.SlideOut();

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

    Story Serve(Parrot friend, int bites)
    {
        (guest, wanted) = (friend, bites);
        foreach (var fish in line)
        {
            fish.BelongsTo(friend);
            fish.Role = CueRole.Wanted;
        }
        yield return Guide.Finishes();
        var number = tray.Numbers[bites - 1];
        sign.Show(number);
        friend.Ask(number, times: 2);
        yield return LeaveToChild(Wait.Until(() => HasEnough), () => friend.Ask(number));
        friend.StopWishing();
        if (tray.Count == 0)
            yield return Wait.For(FeedFriend(friend));
        friend.Play("dance");
        Particles.Burst(ParticleKind.Hearts, friend.Mouth);
        yield return Wait.Seconds(1);
        yield return tray.GoBack();
    }

    void Give(Treat fish)
    {
        if (HasEnough || IsEating)
        {
            fish.BounceHome();
            return;
        }
        line.Remove((Fish)fish);
        Advance();
        bite = StartRoutine(Giving(Eater));

        Story Giving(Parrot friend)
        {
            Sounds.PollyEating.Play();
            friend.Play("munch");
            yield return fish.VanishInto(friend);
            fish.Object.Destroy();
            Sounds.FruitEaten.Play();
            friend.Swallow();
            yield return Wait.While(AudioHandler.IsCurriculumPlaying);
            yield return tray.ShowNext();
            if (HasEnough)
                line.ForEach(left => left.Role = CueRole.Wrong);
        }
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

    Story FeedFriend(Parrot friend)
    {
        Sounds.FishMove.Play();
        Polly.Play("ask");
        var fish = Put("Gift", new SpriteRenderer(Ice.Fish[0]) { Order = 60 }, Polly.Mouth).Sized(0.2f);
        fish.ScaleTo(0.9f, 0.3f);
        fish.TurnBy(360, 0.7f);
        yield return fish.JumpTo(friend.Mouth, 2.2f, 0.7f).Eased(Ease.Linear);
        fish.Object.Destroy();
        Sounds.FruitEaten.Play();
        friend.Play("munch");
        yield return Wait.Seconds(0.5f);
    }
}
