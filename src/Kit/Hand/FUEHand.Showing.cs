namespace Corvanta;

// Whole demonstrations. Who waits for one goes on when the hand has left, or was sent away.
public sealed partial class FUEHand
{
    const float TracingSpeed = 1.8f;
    const float WritingSpeed = 2.6f;
    const float Yielding = 0.14f;
    const float YieldingSeconds = 0.6f;
    const float ShortestWay = 1;

    Routine? showing;
    Cue? hint;

    /// <summary>A demonstration begins: who leads the child by words says them now.</summary>
    public Action? Shown { get; set; }

    public bool IsShowing => showing is { IsRunning: true };

    /// <param name="touched">
    /// Called as the finger comes down, for what has an answer of its own. Anything else gives in a little: a child that sees
    /// nothing happen does not learn what tapping is for.
    /// </param>
    /// <param name="move">Or <see cref="HandMoves.TapAndHold"/>.</param>
    /// <param name="at">Where in the world it is touched; if not told, where a finger reaches it.</param>
    public Beat Tap(IPlaced target, Action? touched = null, string move = HandMoves.Tap, Vector2? at = null) =>
        Show(
            target,
            at ?? PlaceOf(target.Object),
            Tapping(move, touched ?? (() => Answer(target.Object, isWhole: at == null)))
        );

    /// <summary>Takes a thing along to a place in the world, as a finger does, and has it go home again.</summary>
    /// <param name="moved">
    /// For what no finger can carry: is told where the fingertip is, in every frame from the grip to the release.
    /// </param>
    public Beat Drag(IPlaced thing, Vector2 to, float seconds = 1.5f, Action<Vector2>? moved = null)
    {
        var from = moved == null ? PlaceOf(thing.Object) : thing.Object.Position.AsVector2();
        var goal = to + from - thing.Object.Position.AsVector2();
        // A finger that hardly moves only taps: what lies right before its place is lifted into it.
        var isNear = moved == null && Vector2.Distance(from, goal) < ShortestWay;
        Vector2[] corners = isNear ? [from, from + ShortestWay * Vector2.UnitY, goal] : [from, goal];
        var way = Route.Straight([.. corners.Select(corner => new Vector3(corner, 0))]);
        return Show(thing, from, Dragging(HandMoves.Drag, null, [way], way.Length / seconds, moved));
    }

    /// <summary>Along points of the world, at a pace that a child can follow.</summary>
    /// <param name="move">It says "follow the dots", unless this is one of the <see cref="HandMoves"/> that drag.</param>
    public Beat Trace(IPlaced thing, IReadOnlyList<Vector2> path, Action<Vector2>? moved = null, string? move = null)
    {
        var way = Route.Through([.. path.Select(point => new Vector3(point, 0))]);
        var words = move == null ? TraceDialogue : null;
        return Show(thing, path[0], Dragging(move ?? HandMoves.Write, words, [way], TracingSpeed, moved));
    }

    /// <summary>Whole letters: it lifts its finger from the end of one stroke to the beginning of the next.</summary>
    public Beat Write(IPlaced thing, IEnumerable<IEnumerable<Vector2>> strokes, Action<Vector2>? moved = null)
    {
        List<Route> ways =
        [
            .. strokes.Select(stroke => Route.Through([.. stroke.Select(point => new Vector3(point, 0))])),
        ];
        var writing = Dragging(HandMoves.Write, TraceDialogue, ways, WritingSpeed, moved);
        return Show(thing, ways[0].At(0).AsVector2(), writing);
    }

    /// <summary>The child has understood: the hand falls silent and slips away.</summary>
    public void Hide()
    {
        audioSource.Stop();
        Withdraw();
    }

    /// <summary>It slips away, but finishes its sentence.</summary>
    public void Withdraw()
    {
        showing?.Stop();
        if (Object.IsActive)
            Animator.Play(HandMoves.Away);
    }

    /// <summary>Tells the pretend child what is meant. Only for who plays the animator's states themselves.</summary>
    public void Means(IPlaced target)
    {
        hint?.Destroy();
        var hand = Object.Child(HandMoves.Hand)!;
        var paper = hand.Need<Renderer>();
        hint = hand.Add(Cue.Hint(target.Object).While(() => paper.Enabled));
    }

    // Where the hand has to be, if another camera shows the thing.
    Vector2 PlaceOf(StageObject thing) =>
        (Sight.Reach(thing) ?? OnScreen(thing)) is { } place && Picking.ToWorld(place, Object) is { } seen
            ? seen
            : thing.Position.AsVector2();

    Beat Show(IPlaced target, Vector2 at, Story demonstration)
    {
        showing?.Stop();
        Object.IsOn = true;
        Object.Position = new Vector3(at, Object.Position.Z);
        Means(target);
        Guard.Raise(Shown, this);
        return showing = StartRoutine(demonstration);
    }

    // What it really taps answers by itself. Of something as large as a road, only the place is meant.
    void Answer(StageObject touched, bool isWhole)
    {
        if (Acts || touched.IsDestroyed)
            return;
        if (isWhole && Sight.Extent(touched).Size.X < Screen.Width / 2)
            touched.PunchScale(Yielding, YieldingSeconds, vibrato: 3);
        else
            Particles.Burst(ParticleKind.Sparks, Object.Position.AsVector2());
    }

    Story Tapping(string move, Action touched)
    {
        callActionTapEvent += touched;
        if (Acts)
            callActionTapEvent += Touch;
        try
        {
            yield return Animator.Play(move);
        }
        finally
        {
            callActionTapEvent -= touched;
            callActionTapEvent -= Touch;
            Lift(isDone: false);
        }
    }

    Story Dragging(string move, List<Take>? words, List<Route> ways, float speed, Action<Vector2>? moved)
    {
        Tween? travel = null;
        insteadOfUsual = words;
        try
        {
            yield return Animator.Play(move, until: HandMoves.Grip);

            // However long the way, the finger stays down.
            Animator.Speed = 0;
            if (Acts || move == HandMoves.Drag)
                Touch(isReal: moved == null);
            foreach (var (i, way) in ways.Index())
            {
                if (i > 0)
                {
                    Lift(isDone: Acts);
                    yield return travel = Object.JumpTo(way.At(0).AsVector2(), 0.5f, 0.4f);
                    if (Acts)
                        Touch(isReal: moved == null);
                }
                var seconds = way.Length / speed;
                yield return travel = Tween.Over(this, seconds, share => Follow(way, share)).Eased(Ease.InOutSine);
            }
            yield return Wait.Seconds(0.25f);
            Lift(isDone: Acts);
            Animator.Speed = 1;
            yield return Animator.Play(move, from: HandMoves.Release);
        }
        finally
        {
            travel?.Kill();
            Lift(isDone: false);
            (insteadOfUsual, Animator.Speed) = (null, 1);
        }

        void Follow(Route way, float share)
        {
            Object.Position = way.At(share) with { Z = Object.Position.Z };
            Slide();
            moved?.Invoke(Object.Position.AsVector2());
        }
    }
}
