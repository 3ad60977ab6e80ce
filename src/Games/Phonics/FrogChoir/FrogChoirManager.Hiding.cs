using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// From the second word on, the last singer does not come by itself: it plays hide-and-seek, and is found by ear.
public sealed partial class FrogChoirManager
{
    List<Hideout> bubbles = [];
    Routine? singing;

    // Never twice the same, and at first not where it would be heard before all others.
    int hidingPlace;

    internal bool IsSeeking => bubbles.Count > 0;

    // What is sought was heard, and not said.
    protected override Beat? ShowTask() => IsSeeking ? LetHear() : null;

    Story Seek(IceBlock block)
    {
        Guide.IsHeldBack = true;
        var right = new Hideout(Choir.Word.Parts[^1].Audio);
        var others = Songbook.OthersFor(Choir.Word).Take(Places.Hideouts.Length - 1);
        bubbles = GameUtils.ShuffleList(others.Select(other => new Hideout(other.Audio)));
        hidingPlace = (hidingPlace + 1 + Chance.Range(0, bubbles.Count)) % (bubbles.Count + 1);
        bubbles.Insert(hidingPlace, right);
        foreach (var (bubble, place) in bubbles.Zip(Places.Hideouts))
            Put("Hideout", bubble, place);
        foreach (var other in bubbles.Where(bubble => bubble != right))
        {
            other.Tap(CueRole.Wrong);
            other.Tapped.Add(() => TryAgain(other));
        }
        conductor.Play("point");
        LetHear();
        yield return Offer(right.Tap(CueRole.Wanted), () => LookFor(right), () => Hand.Tap(right));
        singing?.Stop();
        FallSilent();
        bubbles.FindAll(bubble => bubble != right).ForEach(other => other.Pop());
        bubbles.Clear();
        Guide.IsHeldBack = false;
        block.Object.IsOn = true;
        yield return Dressing.Fetch(this, block, right.Place);
    }

    // Who taps one may only want to hear it: that is no mistake.
    void TryAgain(Hideout empty)
    {
        empty.LetNoteOut();
        if (bubbles.Remove(empty))
            LetHear(Sounds.NobodyThere);
    }

    internal Routine LetHear(Sounds? words = Sounds.Hiding)
    {
        singing?.Stop();
        return singing = StartRoutine(Singing());

        // The place says what belongs there, and then each bubble sings.
        Story Singing()
        {
            var isAlone = bubbles.Count == 1;
            if ((isAlone ? Sounds.InBubble : words) is { } line)
                yield return Say(line);
            if (!isAlone)
                yield return Wait.For(Choir.Read(Choir.Placed));
            foreach (var bubble in bubbles.OrderBy(bubble => bubble.Place.X).ToList())
                yield return bubble.Sing();
        }
    }

    // The others know where their friend is.
    Beat LookFor(Hideout right)
    {
        Choir.Watch(right);
        return right.Sing();
    }
}
