/*
 * Carries the marker on or back without a finger: each routine moves the segment by one frame's
 * share, then waits for the next frame. While isGliding is set, PointOut lays no cue and
 * TakeBackIfLeft starts nothing. AutoCompletion ends by completing the segment, TakeBack by laying
 * its dots afresh.
 */
namespace Corvanta.PerfectTracingTool;

// What the marker does by itself.
public sealed partial class PerfectTracingMain
{
    const float GlidingSpeed = 6.2f;
    const float BeforeTakingBack = 2;

    bool isGliding;
    double liftedAt;

    /// <summary>The marker goes the rest of the way by itself.</summary>
    Story AutoCompletion()
    {
        isGliding = true;
        PointOut();
        Guard.Raise(OnTraceStart, this);
        while (Segment is { Rest: > 0 } segment)
        {
            var before = segment.Done;
            segment.Advance(GlidingSpeed * Clock.Delta);
            Current!.Draw(before);
            yield return Wait.Frame;
        }
        // Must be off before CompleteSegment, or PointOut would lay no cue for the next stroke.
        isGliding = false;
        Guard.Raise(OnTraceEnd, this);
        CompleteSegment();
    }

    void TakeBackIfLeft()
    {
        if (
            Options.GoesBackOnLift
            && !isGliding
            && Segment is { Done: > 0 }
            && Clock.Time - liftedAt > BeforeTakingBack
        )
            StartRoutine(TakeBack());
    }

    Story TakeBack()
    {
        isGliding = true;
        PointOut();
        while (Segment is { Done: > 0 })
        {
            // Twice the usual speed: 3.1 units are wound back in a quarter of a second.
            Current!.TakeBack(2 * GlidingSpeed * Clock.Delta);
            yield return Wait.Frame;
        }
        isGliding = false;
        Current?.Clear(Options.Dots);
        PointOut();
    }
}
