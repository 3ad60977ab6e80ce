namespace Corvanta.MissionArea;

/// <summary>Moves its own object sideways with the finger, and lets it glide on: scrolling without depths or ends.</summary>
public abstract class SwipeFollower : Component
{
    const float NoX = -1;
    const float MostPower = 15;
    const float AutoPower = 65;

    Vector2 startPos;
    double startTime;
    float oldX;
    float power;
    float glide;

    /// <summary>The power that a glide loses in a second.</summary>
    public float speedSlowDown { get; init; } = 10;

    /// <summary>Units a second for each unit of power.</summary>
    public float speedMovement { get; init; } = 0.02f;

    public bool autoMove { get; set; }
    public bool canMove { get; private set; } = true;

    /// <summary>The finger's x in the world when it last moved; -1 for none.</summary>
    public float lastX { get; set; } = NoX;

    protected virtual bool IsListening => canMove;

    /// <summary>While the child carries something else, nothing is followed.</summary>
    public void StopMoving(bool isInteracting)
    {
        canMove = !isInteracting;
        if (canMove)
            BeginSwipe();
    }

    protected abstract void Announce(float moved);

    /// <summary>Whether a step or a glide to this side is followed.</summary>
    protected virtual bool Follows(int side, bool isGlide) => true;

    protected override void OnCreated() => oldX = Object.Position.X;

    protected override void OnEnabled() => Interactable.OnInteracting += StopMoving;

    protected override void OnDisabled() => Interactable.OnInteracting -= StopMoving;

    protected override void Update()
    {
        Move(((autoMove ? AutoPower : 0) + power * glide) * speedMovement * Clock.Delta);
        power = MathF.Max(0, power - speedSlowDown * Clock.Delta);
        if (!canMove || Object.Position.X == oldX)
            return;
        Announce(oldX - Object.Position.X);
        oldX = Object.Position.X;
    }

    protected override void LateUpdate()
    {
        if (!IsListening)
            return;
        if (Input.PressEnded)
            LetGo();
        if (Input.IsPressed)
            Hold(Input.InWorld.X);
        if (Input.PressBegan)
            BeginSwipe();
    }

    void BeginSwipe() => (startPos, startTime) = (Input.InWorld, Clock.Time);

    void Hold(float x)
    {
        if (lastX != NoX && x != lastX && Follows(MathF.Sign(x - lastX), isGlide: false))
            Move(x - lastX);
        (lastX, power) = (x, 0);
    }

    void LetGo()
    {
        var swipe = Input.InWorld - startPos;
        lastX = NoX;
        if (swipe == Vector2.Zero || !Follows(swipe.X < 0 ? -1 : 1, isGlide: true))
            return;
        var speed = swipe / MathF.Max((float)(Clock.Time - startTime), Clock.UnscaledDelta);
        (power, glide) = (MathF.Min(speed.Length(), MostPower), speed.X);
    }

    void Move(float x) => Object.Position += x * Vector3.UnitX;
}
