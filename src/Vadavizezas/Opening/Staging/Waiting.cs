namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Waits for a child for as long as it takes.</summary>
static class Waiting
{
    const float UntilFirstHint = 6;
    const float UntilHand = 8;
    const float UntilNextHint = 10;

    /// <summary>After 6 seconds comes the first hint, after 14 the one with the hand. From then on they take turns.</summary>
    public static Story For(Func<bool> answered, Action firstHint, Action hand)
    {
        yield return Answer(UntilFirstHint);
        if (!answered())
            firstHint();
        yield return Answer(UntilHand);
        for (var isHand = true; !answered(); isHand = !isHand)
        {
            (isHand ? hand : firstHint)();
            yield return Answer(UntilNextHint);
        }

        Beat Answer(float seconds) => Wait.Any(Wait.Until(answered), Wait.Seconds(seconds));
    }
}
