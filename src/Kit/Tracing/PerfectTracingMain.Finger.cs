using Sounds = Corvanta.PerfectTracingTool.PerfectTracingAudioDB;

namespace Corvanta.PerfectTracingTool;

// Following the finger that has the marker, or the hand that writes in the child's place.
public sealed partial class PerfectTracingMain : IPressed
{
    const float LongestRest = 0.05f;
    const float Still = 0.15f;

    // Of the reach: a shorter way is only trembling.
    const float ClearWay = 0.5f;
    const int MostWrongTraces = 3;
    const int MostTaps = 3;

    readonly Burst burst = Theatre.Keep<Burst>();
    int burstOfTap = -1;
    Touch? holder;
    bool isHeld;
    bool hasRunAhead;
    bool hasJustFinished;
    int wrongAnswerCounter;
    int taps;

    // On this stroke. What was taken back is no way forward the second time.
    float farthest;
    Vector2 cameFrom;
    Vector2 heading;
    float stillFor;

    bool TakesStrokes => Segment != null && !isGliding && InputController.InputAvailable && Clock.Scale > 0;

    /// <summary>A finger beside the marker is shown where that is.</summary>
    void IPressed.OnPressed(Pointer pointer)
    {
        if (Segment is not { } segment)
            pointer.Sparkle();
        else if (Vector2.Distance(Local(pointer.InWorld), segment.Tip) > reach)
            Beckon();
    }

    protected override void Update()
    {
        var touch = TakesStrokes ? Input.Follow(isHeld ? holder : null, FromMarker, reach) : null;
        var before = Segment?.Done;
        if (touch != null)
            Lead(touch);
        if (touch is not { Phase: not TouchPhase.Ended })
            Lift();
        if (isHeld || isGliding)
            marker.Follow(Segment!.Tip, Segment.DirectionAt(Segment.Done));
        stillFor = before != Segment?.Done ? 0 : stillFor + Clock.Delta;
        Hum((isHeld || isGliding) && stillFor < Still);
    }

    protected override void OnDisabled() => LetGo();

    static void Hum(bool isOn)
    {
        if (isOn && !Sounds.Tracing.IsPlaying())
            Sounds.Tracing.Play();
        else if (!isOn && Sounds.Tracing.IsPlaying())
            Sounds.Tracing.Stop();
    }

    void Lead(Touch touch)
    {
        var (path, from) = (touch.Path, At(touch.Path[0]));
        if (touch != holder)
            (holder, heading, cameFrom) = (touch, default, from);
        if (path.Count == 1)
            Lead(from);
        for (var i = 1; i < path.Count; i++)
        {
            var to = At(path[i]);
            var steps = Math.Max(1, (int)MathF.Ceiling(Vector2.Distance(from, to) / (0.1f * reach)));
            for (var step = 1; step <= steps; step++)
                Lead(Vector2.Lerp(from, to, (float)step / steps));
            from = to;
        }
    }

    void Lead(Vector2 finger)
    {
        if (Segment is not { } segment || isGliding)
            return;
        if (Vector2.Distance(finger, cameFrom) >= ClearWay * reach)
            (heading, cameFrom) = (finger - cameFrom, finger);
        var before = segment.Done;
        if (!isHeld && !Takes(segment, finger))
            return;
        if (!segment.Follow(finger, reach, ahead: 2 * reach, heading))
        {
            Stray();
            return;
        }
        if (segment.Rest <= Math.Max(LongestRest * segment.Length, 0.3f * reach))
            segment.Advance(segment.Rest);
        if (segment.Done > before)
            Current!.Draw(before);
        if (segment.Rest == 0)
            CompleteSegment();
    }

    // A finger that has not been lifted since the last stroke must come close to the marker, or it would go on by chance.
    // Who has cut a corner is caught up with, as soon as the finger is on the line again. To a tap on the next dot it comes.
    bool Takes(SegmentTrace segment, Vector2 finger)
    {
        if (
            Vector2.Distance(finger, segment.Tip) > (hasJustFinished ? 0.35f * reach : reach)
            && !(hasRunAhead && CatchesUp(segment, finger, ahead: segment.Length / 2))
            && (hasJustFinished || !CatchesUp(segment, finger, ahead: 2 * reach))
        )
            return false;
        if (holder != Input.Help)
            StopDemonstration();
        (isHeld, marker.IsHeld) = (true, true);
        Sounds.Tap.Play();
        Guard.Raise(OnTraceStart, this);
        return true;
    }

    bool CatchesUp(SegmentTrace segment, Vector2 finger, float ahead)
    {
        var before = segment.Done;
        return segment.Follow(finger, reach / 2, ahead, heading) && segment.Done > before;
    }

    void Lift()
    {
        var isNearlyDone = isHeld && Segment!.Rest <= Math.Min(0.3f * Segment.Length, 0.6f * reach);
        var hasComeNearer = isHeld && Segment!.Done - farthest >= 0.2f * reach;
        if (hasComeNearer)
            (taps, farthest) = (0, Segment!.Done);
        else if (isHeld && burstOfTap != burst.Number)
            (taps, burstOfTap) = (taps + 1, burst.Number);
        LetGo();
        if (hasComeNearer)
            Guard.Raise(OnComeNearer, this);
        // Behind a closed gate, a finger may still rest where it has finished.
        (hasRunAhead, hasJustFinished) = (false, hasJustFinished && holder is { Phase: not TouchPhase.Ended });
        if (taps >= MostTaps)
            GoOnAfterTaps();
        else if (isNearlyDone)
            StartRoutine(AutoCompletion());
        else
            TakeBackIfLeft();
    }

    // A child that only taps gets there, too, and has not written it.
    void GoOnAfterTaps()
    {
        (taps, HasGoneOnAlone) = (0, true);
        Guard.Raise(OnGoneOnAlone, this);
        StartRoutine(AutoCompletion());
    }

    void LetGo()
    {
        if (!isHeld)
            return;
        (isHeld, marker.IsHeld, liftedAt) = (false, false, Clock.Time);
        PointOut();
        Guard.Raise(OnTraceEnd, this);
    }

    void Stray()
    {
        LetGo();
        hasRunAhead = true;
        Sounds.BugJiggle.Play();
        marker.Jiggle();
        Current!.WaveDots();
        Guard.Raise(ThisWordIsNotTracedAccurately, this);
        if (++wrongAnswerCounter >= MostWrongTraces)
            StartRoutine(AutoCompletion());
    }

    float FromMarker(Vector2 pixel) => Vector2.Distance(At(pixel), Segment!.Tip);

    Vector2 At(Vector2 pixel) => Local(Picking.ToWorld(pixel, Object) ?? default);

    Vector2 Local(Vector2 world) => Object.ToLocal(new Vector3(world, Object.Position.Z)).AsVector2();
}
