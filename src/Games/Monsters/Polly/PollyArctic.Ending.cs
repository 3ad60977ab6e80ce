using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// The two who were not chosen are hungry still. One after the other comes skating, and says how many fish it wants, too.
// There are more, and it stops by itself: nobody is judged any more. Only the one that is hungry is awake, and in the end
// all three take a nap in the snow.
public sealed partial class PollyArctic
{
    const float FriendSize = 1.15f;
    const int MostBites = 3;

    readonly List<Parrot> friends = [];
    Parrot? guest;

    private protected override Parrot Eater => guest ?? Polly;

    Story FallAsleep()
    {
        sign.Hide();
        Celebrate();
        Polly.Play("dance");
        Particles.Burst(ParticleKind.Confetti, Polly.Mouth);
        yield return Wait.Seconds(1.2f);
        Polly.Play("sleep");

        foreach (var (i, puppet) in Parrots.Where((_, i) => i != Choice).Index())
        {
            guest = Put(puppet.Name, new Parrot(puppet), Ice.SkatersStart).Sized(FriendSize);
            friends.Add(guest);
            yield return Wait.For(Skate(guest, Ice.Friends[i]));
            yield return Wait.For(Serve(guest, Math.Min(MostBites - i, tray.Numbers.Count)));
        }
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
        (wanted, fed, isByHand, bite) = (bites, 0, false, null);
        friend.Play("beg");
        if (friends.Count == 1)
            yield return Guide.Say(Moment.Task);
        var number = tray.Numbers[bites - 1];
        sign.Show(number);
        friend.Ask(number, times: 2);
        yield return Wait.For(HangUp(Ice.UpperLine, Give));
        line.ForEach(fish => fish.Role = CueRole.Wanted);
        yield return Offer(Wait.Until(() => HasEnough || isByHand), () => friend.Ask(number), Help);
        yield return Wait.For(FeedTheRest());

        friend.StopWishing();
        sign.Hide();
        DropFish();
        friend.Play("dance");
        Particles.Burst(ParticleKind.Hearts, friend.Mouth);
        yield return Wait.Seconds(1);
        friend.Play("sleep");
        yield return tray.GoBack();
    }

    void Give(Treat fish)
    {
        if (fed == wanted)
        {
            fish.BounceHome();
            return;
        }
        fed++;
        if (!goesByItself)
        {
            NoteWhoFeeds();
            Advance();
        }
        bite = StartRoutine(Eat((Fish)fish, before: bite));
    }

    // Whoever is full looks at the one that is not, and that one asks again.
    void SendOn(Vector2 place)
    {
        if (friends.Prepend(Polly).FirstOrDefault(parrot => parrot != Eater && parrot.IsAt(place)) is not { } full)
            return;
        Eater.AskAgain();
        StartRoutine(Declining());

        Story Declining()
        {
            Sounds.PollyUnimpressed.Play();
            full.LookAt(Eater.Mouth);
            yield return full.Play("wonder");
            full.LookAhead();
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
}
