using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

// The two who were not chosen are hungry still. One after the other comes skating, and says how many fish it wants, too.
// The child decides when it has had enough, and nobody is judged any more. Only the one that is hungry is awake, and in the
// end all three take a nap in the snow.
public sealed partial class PollyArctic
{
    const float FriendSize = 0.95f;
    const int TooMany = 3;

    static readonly int[] appetites = [3, 4, 2, 1];

    readonly List<Parrot> friends = [];
    Parrot? guest;
    Routine? answer;
    bool isServed;

    private protected override Parrot Eater => guest ?? Polly;

    Story FallAsleep()
    {
        sign.Hide();
        Celebrate();
        Polly.Play("dance");
        Particles.Burst(ParticleKind.Confetti, Polly.Mouth);
        yield return Wait.Seconds(1.2f);
        Polly.Sleep();

        // No more than the child has just learnt to count, and never as many as the one before.
        var most = Math.Max(2, Agenda.Max(question => question.Parts.Count));
        foreach (var (i, puppet) in Parrots.Where((_, i) => i != Choice).Index())
        {
            guest = Put(puppet.Name, new Parrot(puppet), Ice.SkatersStart).Sized(FriendSize);
            friends.Add(guest);
            if (i == 0)
                Guide.Say(Moment.Task);
            yield return Wait.For(Skate(guest, Ice.Friends[i]));
            yield return Guide.Finishes();
            yield return Wait.For(Serve(guest, appetites.First(bites => bites <= most && bites != wanted)));
        }
        tray.SlideOut();

        Polly.Play("dance");
        friends.ForEach(friend => friend.Play("dance"));
        Particles.Burst(ParticleKind.Hearts, Polly.Mouth);
        yield return Wait.Seconds(2);
        Put("Snow", new Particles(Ice.Snow) { PlaysByItself = true, Order = 80 }, Screen.Spot(960, -40));
        Sounds.PollySheepish.Play();
        yield return Polly.Play("shy");
        Polly.Sleep();
        foreach (var friend in friends)
        {
            friend.Sleep();
            yield return Wait.Seconds(0.5f);
        }
        yield return Wait.Seconds(1.6f);
    }

    // It has enough when it has had its number. Who has given it more may try once again.
    Story Serve(Parrot friend, int bites)
    {
        wanted = bites;
        friend.Touched += _ => isServed = fed >= wanted;
        friend.Asked += Explain;
        friend.Answers = () => Answer(friend);
        sign.Show(tray.Numbers[bites - 1]);
        yield return Wait.For(Feast(friend));
        if (tray.Count != wanted && !isByHand)
        {
            friend.Digest();
            yield return tray.GoBack();
            yield return Wait.For(Feast(friend));
        }

        var isExact = tray.Count == wanted;
        hasCounted &= isExact;
        Sounds.PollyHappy.Play();
        friend.Play("dance");
        Particles.Burst(ParticleKind.Hearts, friend.Mouth);
        if (isExact)
            PraiseChild();
        yield return Wait.Seconds(1.4f);
        sign.Hide();
        friend.Sleep();
        yield return tray.GoBack();
    }

    // There are more than it wants, and it eats them all. A tap asks whether it has had enough.
    Story Feast(Parrot friend)
    {
        (fed, isByHand, isServed, bite) = (0, false, false, null);
        friend.Play("beg");
        friend.Ask(tray.Numbers[wanted - 1]);
        yield return Wait.For(HangUp(wanted + TooMany, Give));
        line.ForEach(fish => fish.Role = CueRole.Wanted);
        var end = Wait.Until(() => isByHand || (!IsEating && (isServed || line.Count == 0)));
        yield return Offer(end, friend.AskAgain, Help);
        yield return Wait.For(FeedTheRest());

        friend.StopWishing();
        friend.Role = CueRole.Toy;
        friend.Play("idle");
        DropFish();
        if (tray.Count != wanted)
        {
            Sounds.PollySheepish.Play();
            friend.Play("hiccup");
            yield return Guide.Say(Moment.Miss);
        }
        yield return Wait.For(tray.CountTo(wanted));
    }

    // A guest that was asked too early has its fish counted, and tells that some are missing.
    Beat Answer(Parrot parrot)
    {
        if (answer is not { IsOver: false } && parrot == guest && fed > 0 && fed < wanted)
            return answer = StartRoutine(TellWhatIsMissing());
        return parrot == Eater && IsEating ? parrot.Wonder() : parrot.AskAgain();
    }

    Story TellWhatIsMissing()
    {
        yield return Wait.While(() => IsEating || AudioHandler.IsCurriculumPlaying());
        if (fed < wanted)
            yield return bite = StartRoutine(tray.CountTo(tray.Count));
        if (fed >= wanted)
            yield break;
        tray.ShowMissing(wanted);
        yield return Guide.Say(Moment.Miss);
        if (fed < wanted && !IsEating)
            Eater.AskAgain();
    }

    void Give(Treat fish)
    {
        fed++;
        if (fed >= wanted)
        {
            guest!.StopWishing();
            line.ForEach(static left => left.Role = CueRole.Toy);
        }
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
