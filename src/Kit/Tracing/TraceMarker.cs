/*
 * Moves and animates the marker on nested objects, so that its motions do not disturb each other.
 * The outer object has the place, the heading and the scale of IsThere; the body in it bobs,
 * tilts, swells in a hand and takes the punches. HopTo leaps to a stroke's start, Follow goes
 * after a finger call by call, and both kill a running hop first. IsHeld and IsPlain reach into
 * objects that OnCreated makes, so they can be set only after it.
 */
using Corvanta.Look.Strokes;

namespace Corvanta.PerfectTracingTool;

/// <summary>What the child pulls along a letter. It hops from stroke to stroke, and asks to be taken.</summary>
sealed class TraceMarker(TracingAssets look) : Component
{
    const float Hurry = 30;
    const float StepsInUnit = 1.6f;
    const float Waddle = 5;
    const float PlainSize = 0.6f;

    readonly SpriteRenderer plain = new(TracingDots.Start);
    StageObject body = null!;
    StageObject figure = null!;
    Tween? hop;
    /// <summary>
    /// The whole way followed so far. It sets the phase of the steps, so the marker waddles by
    /// distance and not by time.
    /// </summary>
    float walked;

    /// <summary>It is in a hand, and grows by a tenth.</summary>
    public bool IsHeld
    {
        get;
        set
        {
            // Only a change starts a tween, so setting the same value again does not restart it.
            if (field != value)
                body.ScaleTo(value ? 1.1f : 1, 0.12f);
            field = value;
        }
    }

    public bool IsThere
    {
        get;
        set
        {
            if (field != value)
                this.ScaleTo(value ? 1 : 0, 0.3f).Eased(value ? Ease.OutBack : Ease.InBack);
            field = value;
        }
    }

    /// <summary>A dot, which has no ways of its own.</summary>
    public bool IsPlain
    {
        get;
        set => (field, figure.IsOn, plain.Object.IsOn) = (value, !value, value);
    }

    Vector2 Place => Object.LocalPosition.AsVector2();

    /// <summary>In one leap, with what it looks at next.</summary>
    public void HopTo(Vector2 place, Vector2 heading)
    {
        hop?.Kill();
        // If it was gone, it appears on the spot instead of leaping over from its old place.
        if (!IsThere)
            Object.LocalPosition = new Vector3(place, 0);
        var far = Vector2.Distance(Place, place);
        hop = Object.JumpTo(place, 0.3f + 0.15f * far, 0.25f + 0.04f * far, local: true);
        Turn(heading, 1);
        IsThere = true;
    }

    /// <summary>Keeps up with a finger, however it runs.</summary>
    public void Follow(Vector2 place, Vector2 heading)
    {
        hop?.Kill();
        var way = place - Place;
        // At most 0.5 units in a frame of 1/60 s, and never beyond the finger.
        var stride = Math.Min(way.Length(), Hurry * Clock.Delta);
        // Normalizing a way of length 0 would give NaN and spoil the position.
        if (stride > 0)
            Object.LocalPosition += new Vector3(Vector2.Normalize(way) * stride, 0);
        walked += stride;
        // Crosses zero every 0.625 units. Its absolute value lifts the body once for each step,
        // while its sign tilts it to either side in turn.
        var step = IsPlain ? 0 : float.SinPi(walked * StepsInUnit);
        body.LocalPosition = new Vector3(0, look.MarkerHops * MathF.Abs(step), 0);
        body.LocalAngle = Waddle * step;
        // A share that fits the frame's length, about 0.26 at 1/60 s, so it turns equally fast at
        // any frame rate.
        Turn(heading, 1 - MathF.Exp(-18 * Clock.Delta));
    }

    public void TapOnMe() => body.PunchScale(0.3f, 0.6f, vibrato: 3);

    public void Jiggle()
    {
        if (!IsPlain)
            body.PunchTurn(16, 0.5f, vibrato: 5);
    }

    protected override void OnCreated()
    {
        body = new StageObject("Body", Object);
        Object.Add(new SortingGroup { Order = 100 });
        figure = new StageObject("Figure", body);
        figure.Add(look.Marker());
        body.Put("Plain", plain).Sized(PlainSize);
        IsPlain = false;
        // Matches IsThere, which starts as false.
        Object.LocalScale = Vector3.UnitZ;
    }

    void Turn(Vector2 heading, float share)
    {
        if (!look.MarkerTurns || IsPlain || heading == default)
            return;
        var goal = float.RadiansToDegrees(MathF.Atan2(heading.Y, heading.X));
        // The remainder picks the shorter way round: from 350 to 10 degrees it turns by 20, not by
        // -340.
        Object.LocalAngle += share * MathF.IEEERemainder(goal - Object.LocalAngle, 360);
    }
}
