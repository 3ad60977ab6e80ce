namespace Corvanta.Stage;

/// <summary>The pretend child's hand, for a story that decides by itself what to touch.</summary>
public sealed class PretendHand
{
    const float SecondsBetweenLooks = 0.1f;

    readonly Hand hand = new();

    /// <summary>Taps a thing as soon as a finger can reach it, or gives up after so many seconds.</summary>
    public Beat Tap(StageObject thing, float patience = 10) => Wait.For(Touch(thing, patience));

    Story Touch(StageObject thing, float patience)
    {
        for (var until = Clock.UnscaledTime + patience; Clock.UnscaledTime < until && thing.IsAlive(); )
        {
            if (thing.IsActive && Sight.Reach(thing) is { } spot)
            {
                yield return hand.Reach(() => spot);
                // It may have gone on meanwhile.
                if (thing.IsAlive() && Sight.Touches(spot, thing))
                {
                    yield return hand.Tap();
                    yield break;
                }
            }
            yield return Hand.Rest(SecondsBetweenLooks);
        }
    }
}
