using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// From the second word on, singers play hide-and-seek: they do not come by themselves, and are found by ear.
public sealed partial class FrogChoirManager
{
    const int TimesTold = 3;

    // Sounds that follow each other at once are heard as one.
    const float SecondsBetweenBubbles = 0.8f;

    // Who taps again sooner has not listened yet.
    const float BetweenTaps = 1;

    List<Hideout> bubbles = [];
    Routine? singing;
    int timesListened;
    bool isPointedOut;

    // Never twice the same.
    int hidingPlace = Chance.Range(0, Places.Hideouts.Length);

    internal bool IsSeeking => bubbles.Count > 0;

    // What is sought was heard, and not said.
    protected override Beat? ShowTask() => IsSeeking ? LetHear() : null;

    // What is told by ear is heard again: sparkles are no help.
    protected override Beat? Stir() =>
        TakesTaps && Choir.Free.Count() > 1 ? StartRoutine(Compare(waiting!)) : base.Stir();

    bool Hides(IceBlock block) => verse > 0 && Choir.Blocks.TakeLast(Dressing.Hiders).Contains(block);

    Story Seek(IceBlock block)
    {
        Guide.IsHeldBack = true;
        var part = Choir.Word.Parts[Choir.Placed];
        var right = new Hideout(part.Audio);
        var others = Songbook.OthersFor(Choir.Word, part).Take(Places.Hideouts.Length - 1);
        bubbles = GameUtils.ShuffleList(others.Select(other => new Hideout(other.Audio)));
        hidingPlace = (hidingPlace + 1 + Chance.Range(0, bubbles.Count)) % (bubbles.Count + 1);
        bubbles.Insert(hidingPlace, right);
        isPointedOut = false;
        foreach (var (bubble, place) in bubbles.Zip(Places.Hideouts))
            Put("Hideout", bubble, place);
        foreach (var other in bubbles.Where(bubble => bubble != right))
            other.StartRoutine(FindEmpty(other));
        conductor.Play("point");
        LetHear();
        yield return Offer(StartRoutine(Open(right, CueRole.Wanted)), () => StartRoutine(PointOut(right)));
        singing?.Stop();
        Hand.Hide();
        FallSilent();
        right.Pop();
        bubbles.ForEach(other => other.Pop());
        bubbles.Clear();
        Guide.IsHeldBack = false;
        block.Object.IsOn = true;
        yield return Dressing.Fetch(this, block, right.Place);
    }

    // Once all have sung, or have told where their friend is, a tap is an answer. Before that, the first one only listens. Ten
    // quick ones are one, until all is heard.
    Story Open(Hideout bubble, CueRole role)
    {
        yield return bubble.Tap(role);
        while (!bubble.IsChosen && !isPointedOut && bubbles.Count > 1 && bubbles.Exists(each => !each.WasHeard))
        {
            Sing(ListenTo(bubble));
            double tappedAt;
            do
            {
                tappedAt = Clock.Time;
                yield return bubble.Tap(role);
            } while (bubble.IsChosen && singing is { IsRunning: true } && Clock.Time < tappedAt + BetweenTaps);
        }
        bubbles.Remove(bubble);
    }

    Story FindEmpty(Hideout bubble)
    {
        yield return Wait.For(Open(bubble, CueRole.Wrong));
        bubble.LetNoteOut();
        LetHear(Sounds.NobodyThere);
        bubble.Pop();
    }

    internal Routine LetHear(Sounds? words = Sounds.Hiding)
    {
        // Who has listened to one while not all have sung has to listen again.
        bubbles.ForEach(static bubble => bubble.IsChosen = false);
        return Sing(Singing());

        // The place says what belongs there, and then each bubble sings.
        Story Singing()
        {
            var isAlone = bubbles.Count == 1;
            if ((isAlone ? Sounds.InBubble : words) is { } line)
                yield return Say(line);
            if (!isAlone)
            {
                yield return Wait.For(Choir.Read(Choir.Placed));
                yield return Wait.Seconds(SecondsBetweenBubbles);
            }
            foreach (var bubble in bubbles.OrderBy(bubble => bubble.Place.X).ToList())
            {
                yield return Wait.Seconds(SecondsBetweenBubbles);
                yield return Wait.For(bubble.Sing());
            }
            if (!isAlone && words != null && timesListened == 0)
                yield return Say(Sounds.FindSame);
        }
    }

    /// <summary>Who goes on asking the place hears each song to its end, and then only what is sought.</summary>
    internal void LetRead()
    {
        if (singing is not { IsRunning: true })
            Sing(Choir.Read(Choir.Placed));
    }

    Routine Sing(Story song)
    {
        singing?.Stop();
        FallSilent();
        return singing = StartRoutine(song);
    }

    Story ListenTo(Hideout bubble)
    {
        bubbles.ForEach(each => each.IsChosen = each == bubble);
        yield return Wait.For(bubble.Sing());
        yield return Wait.For(Choir.Read(Choir.Placed));
        if (timesListened++ < TimesTold)
            yield return Say(Sounds.SameSound);
    }

    // The others know where their friend is.
    Story PointOut(Hideout right)
    {
        isPointedOut = true;
        Choir.Watch(right);
        bubbles.ForEach(each => each.IsChosen = each == right);
        yield return Wait.For(right.Sing());
        yield return Hand.Tap(right);
    }
}
