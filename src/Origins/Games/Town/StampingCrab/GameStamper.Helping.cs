namespace Corvanta.Games.Town.StampingCrab;

// What the child does beside the words: it taps the sand, or pulls at the coach.
public sealed partial class GameStamper
{
    static readonly string printColour = "#E3A58F";

    const float ReachOfStamp = 1.7f;

    int pulls;

    // He was carried to a word.
    bool StampHere(Vector2 place)
    {
        // What is left waits for the wave.
        if (NextWord == null)
            return false;
        var near = words.FindAll(word => !word.IsTaken).MinBy(word => Vector2.Distance(word.GapPlace, place));
        if (near == null || Vector2.Distance(near.GapPlace, place) > ReachOfStamp)
            return false;
        Choose(near);
        return true;
    }

    void CallWords() => words.FindAll(word => !word.IsTaken).ForEach(word => word.Call().After(0.7f));

    Tween CallNext()
    {
        StampSounds.WordCalls.Play();
        if (words.Count(word => !word.IsTaken && BoardOf(word) != null) == 1)
            Say(StampLines.OneMore);
        var next = NextWord ?? words[0];
        if (BoardOf(next) is { } board)
        {
            board.Call();
            next.Means.Audio.PlayAside();
        }
        var call = next.Object.Add(Cue.Hint());
        return next.Call().Times(3).Finally(call.Destroy);
    }

    void TapSand()
    {
        var place = Input.InWorld;
        StampSounds.Touch.Play();
        Particles.Burst(ParticleKind.Sparks, place);
        if (NextWord != null && !coach.IsBusy && place.Y < Beach.EdgeOfSand)
            coach.Do(StampSand(place));
    }

    /// <summary>The letters alone are nothing to keep.</summary>
    Story StampSand(Vector2 place)
    {
        yield return Wait.For(coach.StampOn(place, leaps[0]));
        group.Audio.PlayAside();
        if (!IsTideIn)
            LeaveLetters(place);
        yield return coach.HopTo(Beach.CoachsHome);
    }

    void LeaveLetters(Vector2 place)
    {
        var print = Put(
            "Print",
            new TextRenderer(group.Text, 0.7f) { Order = Beach.Printed, Colour = printColour },
            place
        );
        print.Object.LocalAngle = Chance.Range(-5f, 5f);
        print.FadeTo(0, 1).After(2).Then(print.Object.Destroy);
    }

    // First he only gets small, and the team points out where there is more to do. Then he is gone until he is needed.
    Story Tickle()
    {
        if (pulls++ == 0)
        {
            coach.Play("shrink");
            StampSounds.CoachLaughs.Play();
            yield return Wait.All(StartRoutine(Point(-1)), StartRoutine(Point(1)));
            yield break;
        }
        yield return Wait.For(coach.LeapAway());
        yield return Say(StampLines.Tickles);
        CallWords();
        if (pulls > 2 && NextWord is { } next)
            yield return Hand.Tap(next);
    }

    Story Point(int side)
    {
        var crab = Put("Crab", new TeamCrab(side + 1), new Vector2(10.5f * side, -0.6f));
        yield return crab.RunTo(new Vector2(7.4f * side, -0.6f));
        StampSounds.CrabPoints.Play();
        CallWords();
        yield return crab.Play("throw");
        crab.RunOff(new Vector2(10.5f * side, -0.6f));
    }
}
