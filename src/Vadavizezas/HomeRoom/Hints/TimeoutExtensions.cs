namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Countdowns of a child's doing nothing. They count only while the input gate is open.</summary>
public static class TimeoutExtensions
{
    /// <summary>Calls back once. A closed gate begins the count anew; a tap does not.</summary>
    public static Story FixedTimeout(this StageObject owner, float timeout, Action? callback)
    {
        using var count = new Count(timeout, heedsTaps: false);
        while (!owner.IsDestroyed)
        {
            if (count.Tick(InputController.InputAvailable))
            {
                callback?.Invoke();
                yield break;
            }
            yield return Wait.Frame;
        }
    }

    /// <summary>After each such wait it plays the main routine and, if the child has not stirred, the next one.</summary>
    public static Story TimeoutPair(
        this StageObject owner,
        Func<bool> condition,
        float timeout,
        Func<Story> mainRoutine,
        Func<Story> nextRoutine,
        Func<bool>? terminationCondition = null
    )
    {
        using var count = new Count(timeout);
        do
        {
            if (count.Tick(InputController.InputAvailable && condition()))
            {
                var taps = count.Taps;
                yield return Wait.For(mainRoutine());
                if (InputController.InputAvailable && count.Taps == taps)
                    yield return Wait.For(nextRoutine());
                count.Reset();
            }
            yield return Wait.Frame;
        } while (!owner.IsDestroyed && terminationCondition?.Invoke() != true);
    }

    /// <summary>
    /// Plays the routine after one such wait, and again only if a tap came meanwhile. It gives up as soon as the gate
    /// closes or the condition fails.
    /// </summary>
    public static Story TimeoutSingle(
        this StageObject owner,
        Func<bool> condition,
        float timeout,
        Func<Story> mainRoutine,
        Func<bool>? terminationCondition = null
    )
    {
        using var count = new Count(timeout);
        while (!owner.IsDestroyed && InputController.InputAvailable && count.Remaining > 0 && condition())
        {
            yield return count.Tick(counts: true) ? Wait.For(mainRoutine()) : Wait.Frame;
            if (terminationCondition?.Invoke() == true)
                yield break;
        }
    }

    sealed class Count : IDisposable
    {
        readonly float timeout;

        public Count(float timeout, bool heedsTaps = true)
        {
            Remaining = this.timeout = timeout;
            if (heedsTaps)
                InputController.OnObjectTapped += NoteTap;
        }

        public float Remaining { get; private set; }

        public int Taps { get; private set; }

        /// <summary>Another frame. Answers whether the time is up.</summary>
        public bool Tick(bool counts)
        {
            Remaining = counts ? Remaining - Clock.Delta : timeout;
            return counts && Remaining <= 0;
        }

        public void Reset() => Remaining = timeout;

        public void Dispose() => InputController.OnObjectTapped -= NoteTap;

        void NoteTap()
        {
            Taps++;
            Reset();
        }
    }
}
