using Sounds = Corvanta.PerfectTracingTool.PerfectTracingAudioDB;

namespace Corvanta.PerfectTracingTool;

// Showing the way, to children of both kinds.
public sealed partial class PerfectTracingMain
{
    Cue? cue;
    Routine? demonstration;

    /// <summary>A first hint: the marker asks to be taken, and the dots swell in the order of their turn.</summary>
    public Beat Invite() => Show(Inviting());

    /// <summary>A stronger one: the hand leads the marker along, with a line that does not stay.</summary>
    public Beat Demonstrate(FUEHand hand) => Show(Demonstrating(hand));

    void Beckon()
    {
        Sounds.IconTapOnMe.Play();
        marker.TapOnMe();
        Current?.WaveDots();
    }

    void StopDemonstration() => demonstration?.Stop();

    Beat Show(Story story)
    {
        StopDemonstration();
        if (!TakesStrokes || isHeld)
            return Wait.Frame;
        return demonstration = StartRoutine(story);
    }

    Story Inviting()
    {
        var hint = Object.Add(Cue.Hint());
        try
        {
            Beckon();
            yield return Wait.Seconds(0.3f);
            Sounds.DotScaling.Play();
            yield return Wait.Seconds(0.9f);
        }
        finally
        {
            hint.Destroy();
        }
    }

    Story Demonstrating(FUEHand hand)
    {
        var segment = Segment!;
        var line = word!.Put("Demonstration", new PaperLine(0.4f * reach) { Colour = look.Line, Order = 20 });
        var way = segment.WayAhead().Where((_, i) => i % 8 == 0).Append(segment.PointAt(segment.Length));
        List<Vector2> places = [.. way.Select(point => Vector2.Transform(point, Object.LocalToPlane))];
        // A hand that acts leads the marker as a finger does, and the line stays.
        var shown = hand.Trace(this, places, hand.Acts ? null : Carry);
        try
        {
            yield return shown;
        }
        finally
        {
            if (!shown.IsOver && !hand.IsDestroyed)
                hand.Hide();
            if (!line.IsDestroyed)
                line.FadeTo(0, 0.3f).Finally(line.Object.Destroy);
            if (Segment == segment && !isHeld && !hand.Acts)
                marker.HopTo(segment.Tip, segment.DirectionAt(segment.Done));
        }

        void Carry(Vector2 finger)
        {
            line.Add(Local(finger));
            marker.Follow(Local(finger), default);
        }
    }

    // What a child sees of its turn, the pretend one is told.
    void PointOut()
    {
        cue?.Destroy();
        cue = null;
        if (!IsDestroyed && !Object.IsDestroyed && Segment is { } segment && !isGliding)
            cue = Object.Add(Cue.Trace(segment.WayAhead()).While(() => TakesStrokes));
    }
}
