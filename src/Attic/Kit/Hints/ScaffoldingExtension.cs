namespace Corvanta.Dovodizudud;

/// <summary>
/// Hints for a child who does nothing: <c>StartRoutine(this.ScaffoldingSequence(6, 10, Wiggle, ShowHand))</c>. Time
/// counts only while the gate is open, and begins anew with every tap on something.
/// </summary>
public static class ScaffoldingExtension
{
    /// <summary>One hint, unless the gate closes or the condition fails first; another if the child taps during it.</summary>
    public static Story SingleSequence(this IPlaced owner, Func<bool> condition, float timeout, Func<Story> mainRoutine)
    {
        var left = timeout;
        InputController.OnObjectTapped += BeginAnew;
        try
        {
            while (InputController.InputAvailable && left > 0 && condition())
            {
                left -= Clock.Delta;
                yield return left > 0 ? Wait.Frame : Wait.For(mainRoutine());
            }
        }
        finally
        {
            InputController.OnObjectTapped -= BeginAnew;
        }

        void BeginAnew() => left = timeout;
    }

    /// <summary>Hints for as long as the owner lives. The second routine follows the first, unless the child has acted.</summary>
    /// <param name="timeoutRegular">Counts once the child has tapped after a hint.</param>
    public static Story ScaffoldingSequence(
        this IPlaced owner,
        float timeoutFirst,
        float timeoutRegular,
        Func<Story> mainRoutine,
        Func<Story>? nextRoutine = null
    )
    {
        var (timeout, left) = (timeoutFirst, timeoutFirst);
        bool hasHinted = false,
            wasTapped = false;
        InputController.OnObjectTapped += BeginAnew;
        try
        {
            while (!owner.IsDestroyed)
            {
                left = InputController.InputAvailable ? left - Clock.Delta : timeout;
                if (left <= 0 && InputController.InputAvailable)
                    yield return Wait.For(Hint());
                yield return Wait.Frame;
            }
            Log.Info("Exiting Visual Hint Loop");
        }
        finally
        {
            InputController.OnObjectTapped -= BeginAnew;
        }

        Story Hint()
        {
            wasTapped = false;
            yield return Wait.For(mainRoutine());
            left = timeout;
            if (wasTapped || !InputController.InputAvailable)
                yield break;
            hasHinted = true;
            if (nextRoutine != null)
                yield return Wait.For(nextRoutine());
        }

        void BeginAnew()
        {
            left = timeout = hasHinted ? timeoutRegular : timeout;
            wasTapped = true;
        }
    }
}
