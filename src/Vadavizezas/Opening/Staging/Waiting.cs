namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Waits for a child for as long as it takes.</summary>
static class Waiting
{
    const float UntilFirstHint = 8;
    const float UntilHand = 8;
    const float BetweenHands = 20;

    /// <summary>After 8 seconds comes the first hint, after 16 the one with the hand, and that again every 20.</summary>
    public static Story For(Func<bool> answered, Action firstHint, Action hand)
    {
        yield return Answer(UntilFirstHint);
        if (!answered())
            firstHint();
        for (var pause = UntilHand; !answered(); pause = BetweenHands)
        {
            yield return Answer(pause);
            if (!answered())
                hand();
        }

        Beat Answer(float seconds) => Wait.Any(Wait.Until(answered), Wait.Seconds(seconds));
    }
}
