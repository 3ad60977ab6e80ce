namespace Corvanta.Kit;

/// <summary>
/// The end of a game that is won. It goes on by itself, unless the child plays with what is left on stage: who touches
/// anything else wants to see what comes next.
/// </summary>
public static class Encore
{
    const float BetweenCalls = 4;

    // In virtual pixels, a fingertip's breadth: a finger beside a toy means the toy.
    const float Nearby = 80;

    /// <summary>
    /// The closing words are heard, and a voice offers the toys: <see cref="Moment.Done"/> and <see cref="Moment.Play"/>. From
    /// then on, until the child has had enough, touches nothing, or taps the scenery.
    /// </summary>
    /// <param name="toys">One after the other calls while nobody touches anything.</param>
    public static Beat IsOver(params IReadOnlyList<IPlaced> toys) => IsOver(toys, isGoingOn: static () => false);

    /// <summary>The same, where each touch of a toy has something happen once more.</summary>
    public static Story Repeats(Func<Story> once, params IReadOnlyList<IPlaced> toys)
    {
        var isGoingOn = false;
        var end = IsOver(toys, () => isGoingOn);
        while (true)
        {
            var presses = Input.Presses;
            yield return Wait.Any(end, Wait.Until(() => Input.Presses != presses && IsPlaying()));
            if (end.IsOver)
                yield break;
            isGoingOn = true;
            yield return Wait.For(once());
            isGoingOn = false;
        }

        // A hand that only comes to rest beside them asks for nothing.
        bool IsPlaying() =>
            !Pastime.IsIdle || toys.Any(static toy => Sight.Extent(toy.Object).Grown(Nearby).Contains(Input.Position));
    }

    /// <summary>The same where no guide is: whoever lives there offers the toys.</summary>
    /// <param name="offer">Is being said.</param>
    public static Beat IsOver(Beat offer, params IReadOnlyList<IPlaced> toys) =>
        IsOver(toys, isGoingOn: () => !offer.IsOver, hush: static () => { });

    static Beat IsOver(IReadOnlyList<IPlaced> toys, Func<bool> isGoingOn)
    {
        var game = Find.First<PlayedGame>()!;
        var offer = game.StartRoutine(Offer(game.Guide));
        return IsOver(
            toys,
            () => offer.IsRunning || isGoingOn(),
            () =>
            {
                offer.Stop();
                game.Guide.FallSilent();
            }
        );
    }

    static Beat IsOver(IReadOnlyList<IPlaced> toys, Func<bool> isGoingOn, Action hush)
    {
        var (presses, quietSince, calledAt, calls) = (Input.Presses, Clock.Time, Clock.Time, 0);
        List<(IPlaced Toy, double SeenAt, Box Box)> places = [];
        // Who hammers on after its last answer, or after a toy that has flown off, has not turned to anything else.
        var (burst, meant) = (Theatre.Keep<Burst>(), Theatre.Keep<Burst>().Number);
        Touch? beside = null;
        var isOver = false;
        // Whoever has waited for it may ask again.
        return Wait.Until(() => isOver = isOver || HasEnded());

        bool HasEnded()
        {
            AudioHandler.KeepMusic();
            // Some fly off faster than small hands follow: where one was a moment ago, it is still meant. So is one that has
            // burst, for as long as there are others: who looks there for more has not had enough.
            var left = toys.Where(static toy => toy.Object.IsActive).ToList();
            var momentAgo = Clock.Time - Patience.AfterTouch;
            places.RemoveAll(place => place.SeenAt < momentAgo && (left.Count == 0 || place.Toy.Object.IsActive));
            places.AddRange(left.Select(static toy => (toy, Clock.Time, Sight.Extent(toy.Object).Grown(Nearby))));
            var isTouched = Input.Presses != presses;
            presses = Input.Presses;
            var isBeside =
                isTouched
                && burst.Number != meant
                && !PauseMenuController.Pause
                && Pastime.IsIdle
                && !places.Exists(static place => place.Box.Contains(Input.Position));
            if (isBeside)
                beside = Input.Main;
            // A hand that only comes to rest there wants nothing.
            if (beside is { IsResting: true })
                beside = null;
            if (beside is { Phase: TouchPhase.Ended, IsResting: false })
            {
                hush();
                return true;
            }
            if (isTouched && !isBeside)
                meant = burst.Number;
            if (beside == null && (isTouched || Input.IsPressed) || isGoingOn())
                (quietSince, calledAt) = (Clock.Time, Clock.Time);
            if (left.Count > 0 && Clock.Time > calledAt + BetweenCalls)
            {
                calledAt = Clock.Time;
                Call(left[calls++ % left.Count]);
            }
            return Clock.Time > quietSince + Patience.Thinking;
        }
    }

    static Story Offer(Guide guide)
    {
        yield return guide.SayOnce(Moment.Done);
        yield return guide.SayOnce(Moment.Play);
    }

    static void Call(IPlaced toy)
    {
        toy.PunchScale(0.2f, 0.7f, vibrato: 3);
        Emphasis.Sparkle(toy.Object);
    }
}
