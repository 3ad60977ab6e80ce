namespace Corvanta.Games.Words.Wormy;

/// <summary>
/// Reads swipes, wherever they begin. A finger that turns without being lifted has swiped twice, so small children may
/// just draw the way. Who carries a letter does not swipe.
/// </summary>
sealed class Steering(Worm worm) : Component
{
    /// <summary>So far a finger has to go.</summary>
    const float Stroke = 0.8f;

    // Or so far, if it is lifted then: the next letter may lie just beside the worm.
    const float ShortStroke = 0.4f;

    Vector2? anchor;
    Vector2 last;
    Vector2 read;
    bool isLeading;
    bool isCarrying;

    /// <summary>A finger steers, and is still on its way.</summary>
    public bool IsPulling => read != default;

    /// <summary>From where to where. Who pulls at the worm's head always begins there.</summary>
    public required Action<Vector2, Vector2> Swiped { get; init; }

    /// <summary>The paper hand does a step that the child has long tried in vain: nobody pulls the worm away from it.</summary>
    public required Func<bool> IsLed { get; init; }

    protected override void Update()
    {
        var isHeard = InputController.InputAvailable && !PauseMenuController.Pause && !IsLed();
        if (!Input.IsPressed || !isHeard)
        {
            if (isHeard && !isCarrying && anchor is { } from)
                LetGo(from);
            (anchor, read) = (null, default);
            return;
        }
        last = Input.InWorld;
        if (anchor == null)
        {
            anchor = last;
            isCarrying = Picking.Front(Input.Position)?.Object.Get<Stone>() != null;
            isLeading = Vector2.Distance(last, worm.Place) < Worm.Reach;
        }
        var way = last - anchor.Value;
        if (isCarrying || way.Length() < Stroke)
            return;
        anchor = last;
        // Where it has come to a stop, a finger that goes on pulls it on.
        if (Worm.Along(way) != read || !worm.IsCrawling)
            Swipe(last - way);
    }

    // Whoever slips a little on the worm has tapped it.
    void LetGo(Vector2 from)
    {
        if (IsPulling && isLeading)
            Swiped(worm.Place, last);
        else if (!IsPulling && Vector2.Distance(from, last) > ShortStroke && !worm.LiesOn(from))
            Swipe(from);
    }

    void Swipe(Vector2 from)
    {
        read = Worm.Along(last - from);
        worm.Steer(read);
        Swiped(isLeading ? worm.Place : from, last);
    }
}
