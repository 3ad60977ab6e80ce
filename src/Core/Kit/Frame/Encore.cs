namespace Corvanta.Core;

/// <summary>The end of a game is the child's: it goes on while the child plays along, and waits for one that has not begun.</summary>
public static class Encore
{
    const float BetweenCalls = 4;

    /// <summary>From now on, until the child has had enough, or only taps the scenery.</summary>
    /// <param name="toys">What there is to play with. One after the other calls whenever nobody touches anything.</param>
    public static Beat IsOver(params IReadOnlyList<IPlaced> toys) => IsOver(toys, isAllToy: false);

    static Beat IsOver(IReadOnlyList<IPlaced> toys, bool isAllToy)
    {
        var (beganAt, presses, touchedAt, calledAt, calls) = (Clock.Time, Input.Presses, double.NaN, Clock.Time, 0);
        return Wait.Until(() =>
        {
            if (Input.Presses != presses && (isAllToy || double.IsNaN(touchedAt) || !Pastime.IsIdle))
                (touchedAt, calledAt) = (Clock.Time, Clock.Time);
            presses = Input.Presses;
            // Who only taps wants to see what comes next, too.
            if (Clock.Time > beganAt + Patience.Untouched || Clock.Time > touchedAt + Patience.Thinking)
                return true;
            if (Clock.Time > calledAt + BetweenCalls)
            {
                calledAt = Clock.Time;
                CallOne(calls++);
            }
            return false;
        });

        void CallOne(int turn)
        {
            // Some of them may have burst or flown off by now.
            var left = toys.Where(toy => toy.Object.IsActive).ToList();
            if (left.Count > 0)
                Call(left[turn % left.Count]);
        }
    }

    /// <summary>The same, where each touch has something happen once more, wherever it is.</summary>
    public static Story Repeats(Func<Story> once, params IReadOnlyList<IPlaced> toys)
    {
        var end = IsOver(toys, isAllToy: true);
        while (true)
        {
            var presses = Input.Presses;
            yield return Wait.Any(end, Wait.Until(() => Input.Presses != presses));
            if (Input.Presses == presses)
                yield break;
            yield return Wait.For(once());
        }
    }

    static void Call(IPlaced toy)
    {
        toy.PunchScale(0.2f, 0.7f, vibrato: 3);
        // Whoever stands has its place between its feet.
        var middle = toy.Object.GetInChildren<Collider>()?.Bounds.Centre ?? toy.Object.Position.AsVector2();
        Particles.Burst(ParticleKind.Sparkles, middle);
    }
}
