namespace Corvanta.Games.Words.Wormy;

/// <summary>
/// Reads swipes, wherever they begin. A finger that turns without being lifted has swiped twice, so small children may
/// just draw the way.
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
    int swipes;
    Cue? cue;

    /// <summary>A finger is still on its way.</summary>
    public bool IsPulling => anchor != null;

    /// <summary>
    /// Of the last swipe, as the finger has gone: the worm itself goes only up, down, left and right. None for who has tapped
    /// since.
    /// </summary>
    public Vector2 Way { get; private set; }

    /// <summary>The last pull or tap began on the worm itself.</summary>
    public bool HasHeldWorm { get; private set; }

    /// <summary>It began at its head, and leads that to where it ends.</summary>
    public bool HasHeldHead { get; private set; }

    /// <summary>Whoever slips a little there, or on the worm, has tapped it.</summary>
    public required Func<Vector2, bool> IsLetter { get; init; }

    /// <summary>Somebody has pulled as far as this place.</summary>
    public Action<Vector2>? PulledTo { get; set; }

    /// <summary>Somebody has only tapped there.</summary>
    public Action<Vector2>? Tapped { get; set; }

    /// <summary>Until the child has swiped once more.</summary>
    public Beat Swipe()
    {
        var before = swipes;
        return Wait.Until(() => swipes > before);
    }

    /// <summary>Somebody has swiped this way.</summary>
    public void Turn(Vector2 way)
    {
        swipes++;
        Way = Vector2.Normalize(way);
        worm.Steer(Worm.Along(way));
    }

    /// <summary>Tells the pretend child where the worm is wanted.</summary>
    public void PointTo(StageObject? stone)
    {
        cue?.Destroy();
        cue = stone == null ? null : worm.Object.Add(Cue.Drag(stone));
    }

    void LetGo(Vector2 from)
    {
        var isShort = Vector2.Distance(from, last) <= ShortStroke;
        if (read == default && (isShort || HasHeldWorm || IsLetter(from)))
        {
            Way = default;
            Tapped?.Invoke(from);
            return;
        }
        if (read == default)
            Turn(last - from);
        PulledTo?.Invoke(last);
    }

    protected override void Update()
    {
        var isHeard = InputController.InputAvailable && !PauseMenuController.Pause;
        if (!Input.IsPressed || !isHeard)
        {
            if (isHeard && anchor is { } from)
                LetGo(from);
            (anchor, read) = (null, default);
            return;
        }
        var finger = last = Input.InWorld;
        if (anchor == null)
        {
            HasHeldHead = Vector2.Distance(finger, worm.Place) < Worm.Reach;
            HasHeldWorm = HasHeldHead || worm.LiesOn(finger);
            anchor = finger;
        }
        var way = finger - anchor.Value;
        if (way.Length() < Stroke)
            return;
        anchor = finger;
        var heading = Worm.Along(way);
        // Where it has come to a stop, a finger that goes on pulls it on.
        if (heading == read && worm.IsCrawling)
            return;
        read = heading;
        Turn(way);
    }
}
