namespace Corvanta.MapRoom;

/// <summary>
/// Lets a finger turn the globe. It follows the finger, spins on after a swipe, leans back when it is left alone, and
/// always turns a little by itself. North stays up.
/// </summary>
public sealed class GlobeRotationHandler : Component, IPressed, IDragged, IReleased
{
    // In degrees, seconds and pixels.
    const float IdleSpeed = 1;
    const float MaxSpeed = 420;
    const float Deceleration = 130;

    // A child looks for a country, and then aims at it.
    const float IdleTimeout = 20;
    const float RestingLatitude = 12;
    const float ClampedLatitude = 58;
    const float LongestStep = 15;
    const float RestSeconds = 0.1f;
    const float Tremble = 45;
    const float LeastSwipe = 1.5f * Screen.PixelsPerUnit;

    /// <summary>So that the place under the finger stays there.</summary>
    const float DegreesPerPixel = 0.112f;

    Tween? showing;
    int? finger;
    Vector2 swipeStart;
    double swipeTime;
    double lastMove;
    double lastTouch = double.NegativeInfinity;
    float speed = IdleSpeed;
    float direction = 1;
    GlobePlace facing = new(0, RestingLatitude);

    /// <summary>A finger came down on the globe, or was lifted from it.</summary>
    public event Action? PointerDownGlobe;

    /// <inheritdoc cref="PointerDownGlobe"/>
    public event Action? PointerUpGlobe;

    /// <summary>The child may turn it. While it may not, it stands still.</summary>
    public bool IsInteractive { get; set; }

    /// <summary>Asked whenever a finger comes down. Without it, every finger may turn the globe.</summary>
    public Func<bool>? MayTouch { get; set; }

    /// <summary>In degrees a second.</summary>
    public float Speed => IsInteractive && finger == null ? speed : 0;

    /// <summary>Nobody has touched it or turned it for a while.</summary>
    public bool IsAlone => finger == null && Clock.Time - lastTouch >= IdleTimeout;

    /// <summary>The place in the middle of what is seen.</summary>
    public GlobePlace Facing
    {
        get => facing;
        set
        {
            facing = new(
                Angles.Between(0, value.Longitude),
                Math.Clamp(value.Latitude, -ClampedLatitude, ClampedLatitude)
            );
            Globe.Ball.LocalRotation = facing.InFront;
        }
    }

    Touch? Holder => Input.Touches.FirstOrDefault(touch => touch.Finger == finger);

    Sphere Globe => field ??= Object.Need<Sphere>();

    /// <summary>Turns a place to the front.</summary>
    public Beat Show(GlobePlace place, float seconds)
    {
        Stop();
        var from = facing;
        var way = new Vector2(
            Angles.Between(from.Longitude, place.Longitude),
            Math.Clamp(place.Latitude, -ClampedLatitude, ClampedLatitude) - from.Latitude
        );
        return showing = Tween
            .Over(this, seconds, share => Facing = new(from.Longitude + way.X * share, from.Latitude + way.Y * share))
            .Eased(Ease.InOutSine)
            .Finally(() => lastTouch = Clock.Time);
    }

    /// <summary>It stands still until it is let go, or left alone.</summary>
    public void Stop()
    {
        showing?.Kill();
        (speed, lastTouch) = (0, Clock.Time);
    }

    /// <summary>It turns by itself again.</summary>
    public void Restart() => speed = IdleSpeed;

    public void OnPressed(Pointer pointer)
    {
        if (!IsInteractive || Holder is { IsResting: false } || MayTouch?.Invoke() == false)
        {
            pointer.Sparkle();
            return;
        }
        finger = pointer.Finger;
        Stop();
        BeginSwipe(pointer.Position);
        SFXPlayer.Play("GlobeTap");
        Guard.Raise(PointerDownGlobe, this);
    }

    public void OnDragged(Pointer pointer)
    {
        if (finger != pointer.Finger || !IsInteractive)
            return;
        var turn = pointer.Delta * DegreesPerPixel;
        Facing = new(facing.Longitude - turn.X, facing.Latitude - Math.Clamp(turn.Y, -LongestStep, LongestStep));
    }

    public void OnReleased(Pointer pointer)
    {
        LetGo(pointer);
        // The sea answers, too.
        if (pointer.Touch is { } touch && Vector2.Distance(touch.Start, touch.Position) < Tremble)
            pointer.Sparkle();
    }

    /// <summary>Of a finger that means what stands on it, and may turn it all the same.</summary>
    public void LetGo(Pointer pointer)
    {
        if (finger != pointer.Finger)
            return;
        finger = null;
        lastTouch = Clock.Time;
        Swipe(pointer.Position - swipeStart, (float)(Clock.Time - swipeTime));
        Guard.Raise(PointerUpGlobe, this);
    }

    protected override void OnFirstFrame() => Facing = facing;

    protected override void Update()
    {
        if (finger != null)
            Watch(Holder);
        else if (IsInteractive && showing is not { IsOver: false })
            Spin(IsAlone);
    }

    // Who rests on the way and then flicks has swiped only since then.
    void Watch(Touch? touch)
    {
        if (touch == null)
            finger = null;
        else if (touch.Delta != Vector2.Zero)
            lastMove = Clock.Time;
        else if (Clock.Time - lastMove > RestSeconds)
            BeginSwipe(touch.Position);
    }

    void BeginSwipe(Vector2 at) => (swipeStart, swipeTime, lastMove) = (at, Clock.Time, Clock.Time);

    void Swipe(Vector2 way, float seconds)
    {
        if (!IsInteractive || MathF.Abs(way.X) < LeastSwipe || MathF.Abs(way.X) < MathF.Abs(way.Y))
            return;
        direction = way.X <= 0 ? 1 : -1;
        speed = Math.Min(MaxSpeed, MathF.Abs(way.X) / Math.Max(Clock.UnscaledDelta, seconds) * DegreesPerPixel);
        SFXPlayer.Play("GlobeSwipe");
        SFXPlayer.Play("GlobeSpin");
    }

    void Spin(bool isAlone)
    {
        var least = isAlone ? Math.Min(IdleSpeed, speed + IdleSpeed * Clock.Delta) : Math.Min(IdleSpeed, speed);
        speed = Math.Max(least, speed - Deceleration * Clock.Delta);
        var upright = isAlone ? (RestingLatitude - facing.Latitude) * Math.Min(1, 1.5f * Clock.Delta) : 0;
        if (speed != 0 || upright != 0)
            Facing = new(facing.Longitude + direction * speed * Clock.Delta, facing.Latitude + upright);
    }
}
