namespace Corvanta.LoadingScreens;

/// <summary>A row of little lights that follows the hero, and shines on.</summary>
sealed class LightLine : Component
{
    /// <summary>The least distance from one light to the next.</summary>
    const float dense = 0.42f;

    const float PopSeconds = 0.25f;
    const float FlightSeconds = 0.3f;

    readonly List<StageObject> dots = [];
    Vector2? lastHit;

    public void GoOnTo(Vector2 place)
    {
        if (lastHit is { } last && Vector2.Distance(last, place) < dense)
            return;
        lastHit = place;
        var colour = NightScenery.Lights[dots.Count / 6 % NightScenery.Lights.Length];
        var dot = Object.Put("Dot", new SpriteRenderer(colour), place).Object;
        dot.LocalScale = default;
        dot.ScaleTo(1, PopSeconds).Eased(Ease.OutBack);
        dots.Add(dot);
    }

    /// <summary>From its newest end on, light after light.</summary>
    public Beat SlurpInto(Actor eater, float seconds) => StartRoutine(Slurp(eater, seconds));

    Story Slurp(Actor eater, float seconds)
    {
        var begun = Clock.Time;
        var count = dots.Count;
        while (dots.Count > 0)
        {
            // At its own pace, however long it is.
            var due = count - (int)(count * Math.Min(1, (Clock.Time - begun) / seconds));
            for (; dots.Count > due; dots.RemoveAt(dots.Count - 1))
                Swallow(dots[^1], eater);
            yield return Wait.Frame;
        }
        yield return Wait.Seconds(Math.Max(FlightSeconds, seconds - (float)(Clock.Time - begun)));
    }

    static void Swallow(StageObject dot, Actor eater) =>
        dot.MoveTo(eater.PlaceOf("mouth"), FlightSeconds).Eased(Ease.InSine).Then(dot.Destroy);
}
