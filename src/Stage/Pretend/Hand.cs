namespace Corvanta.Stage;

/// <summary>The pretend child's hand: it moves the mouse at a child's speed, and types. Places are virtual pixels.</summary>
sealed class Hand
{
    const float ReachingSpeed = 2000;
    const float DraggingSpeed = 900;
    const float TracingSpeed = 500;
    const float TapSeconds = 0.08f;
    const float SecondsALetter = 0.06f;
    const int OtherHand = 1;
    const float SecondsToLean = 1.2f;

    static readonly Vector2 edge = new(Screen.Width - 20, 20);

    bool isLeaning;

    public Vector2 Position { get; private set; } = new(Screen.Width / 2f, 0);

    public bool IsDown { get; private set; }

    /// <summary>The hand's own time, which no pause stops.</summary>
    public static Beat Rest(float seconds)
    {
        var until = Clock.UnscaledTime + seconds;
        return Wait.Until(() => Clock.HasCome(until, Clock.UnscaledTime));
    }

    /// <summary>Follows a place that may move, until it is there or the place is none.</summary>
    public Beat Reach(Func<Vector2?> place) => Wait.For(Travel(place, ReachingSpeed));

    /// <param name="share">Below 1, a drag or a stroke is given up on the way.</param>
    public Beat Make(Gesture gesture, StageObject on, float share = 1) =>
        Wait.For(
            gesture switch
            {
                Gesture.Drag drag => Drag(drag.To, share),
                Gesture.Trace trace => Trace(on, trace.Points, share),
                Gesture.Write write => Write(write.Text),
                Gesture.Press press => Press(press.Seconds),
                _ => throw new ArgumentException($"No hand can {gesture}."),
            }
        );

    public Beat Tap() => Wait.For(Press(0));

    /// <summary>With whatever lies under the finger.</summary>
    public Beat DragTo(Vector2 goal, float speed) => Wait.For(Take(goal, speed));

    public void Lift()
    {
        if (IsDown)
            Input.Feed(new PointerUp(Position));
        IsDown = false;
    }

    /// <summary>The other hand comes to rest on the edge of the screen.</summary>
    public Beat Lean()
    {
        isLeaning = true;
        Input.Feed(new PointerDown(edge, OtherHand));
        return Rest(SecondsToLean);
    }

    /// <summary>Both hands are taken away.</summary>
    public void Leave()
    {
        Lift();
        if (isLeaning)
            Input.Feed(new PointerUp(edge, OtherHand));
        isLeaning = false;
    }

    Story Press(float seconds)
    {
        yield return Lower();
        if (seconds > 0)
            yield return Rest(seconds);
        Lift();
    }

    Story Take(Vector2 goal, float speed)
    {
        yield return Lower();
        yield return Wait.For(Travel(() => goal, speed));
        Lift();
    }

    Story Drag(StageObject to, float share)
    {
        var from = Position;
        yield return Lower();
        yield return Wait.For(Travel(Place, DraggingSpeed));
        yield return Rest(TapSeconds);
        Lift();

        Vector2? Place() => Sight.IsInView(to) ? Vector2.Lerp(from, Sight.Centre(to), share) : null;
    }

    Story Trace(StageObject on, IReadOnlyList<Vector2> points, float share)
    {
        var left = share < 1 ? share * Length() : float.PositiveInfinity;
        yield return Lower();
        for (var next = 1; next < points.Count && left > 0 && on.IsActive; left -= Stride(TracingSpeed))
        {
            // Points that lie close together do not slow the finger down.
            for (var stride = Math.Min(left, Stride(TracingSpeed)); stride > 0 && next < points.Count; )
                if ((stride -= StepTowards(Sight.PointOf(on, points[next]), stride)) > 0)
                    next++;
            yield return Wait.Frame;
        }
        Lift();

        float Length() =>
            points.Zip(points.Skip(1), (a, b) => Vector2.Distance(Sight.PointOf(on, a), Sight.PointOf(on, b))).Sum();
    }

    Story Write(string text)
    {
        yield return Tap();
        yield return Rest(TapSeconds);
        Strike(Key.A, KeyModifiers.Control);
        Strike(Key.Backspace, KeyModifiers.None);
        foreach (var letter in text.EnumerateRunes())
        {
            Input.Feed(new TextTyped(letter.ToString()));
            yield return Rest(SecondsALetter);
        }
    }

    Story Travel(Func<Vector2?> place, float speed)
    {
        while (place() is { } goal && StepTowards(goal, Stride(speed)) >= Stride(speed))
            yield return Wait.Frame;
    }

    /// <summary>Answers how far it went: less than the stride only if it has arrived.</summary>
    float StepTowards(Vector2 goal, float stride)
    {
        var distance = Vector2.Distance(Position, goal);
        Position = distance <= stride ? goal : Vector2.Lerp(Position, goal, stride / distance);
        Input.Feed(new PointerMove(Position));
        return Math.Min(distance, stride);
    }

    Beat Lower()
    {
        IsDown = true;
        Input.Feed(new PointerDown(Position));
        return Rest(TapSeconds);
    }

    static float Stride(float speed) => speed * Clock.UnscaledDelta;

    static void Strike(Key key, KeyModifiers modifiers)
    {
        Input.Feed(new KeyDown(key, modifiers));
        Input.Feed(new KeyUp(key, modifiers));
    }
}
