using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// From the second word on, the last singer does not come by itself: it plays hide-and-seek, and is found by ear.
public sealed partial class FrogChoirManager
{
    List<Hideout> bubbles = [];
    Routine? singing;

    internal bool IsSeeking => bubbles.Count > 0;

    // What is sought was heard, and not said.
    protected override Beat? ShowTask() => IsSeeking ? LetHear() : null;

    Story Seek(IceBlock block)
    {
        Guide.IsHeldBack = true;
        var right = new Hideout(Choir.Word.Parts[^1].Audio);
        var others = Songbook.OthersFor(Choir.Word).Take(Places.Hideouts.Length - 1);
        bubbles = GameUtils.ShuffleList([right, .. others.Select(other => new Hideout(other.Audio))]);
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
        if (bubbles.Remove(empty))
            LetHear(isToldAgain: false);
    }

    internal Routine LetHear(bool isToldAgain = true)
    {
        singing?.Stop();
        return singing = StartRoutine(Singing());

        // The place says what belongs there, and then each bubble sings.
        Story Singing()
        {
            var isAlone = bubbles.Count == 1;
            if (isAlone || isToldAgain)
                yield return Say(isAlone ? Sounds.InBubble : Sounds.Hiding);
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
