namespace Corvanta.LoadingScreens;

/// <summary>Flies from one edge of the sky towards its middle, turns away, and leaves by the opposite edge.</summary>
/// <param name="currentLoc">The edge it came from: 0 left, 1 right, 2 above, 3 below.</param>
/// <param name="swells">It bursts only when the finger lets go, and grows until then.</param>
sealed class Rocket(Sprite picture, int currentLoc, bool swells) : Component, IPressed, IReleased
{
    const float speed = 3.6f;
    const float rotateSpeed = 5;
    const float distanceFromCenter = 2.2f;
    const float Largest = 2.3f;
    const float SecondsToSwell = 1.3f;

    static readonly Vector2 topLeftPosition = new(-10, 6.6f);
    static readonly Vector2 bottomRightPosition = new(10, -2);

    Vector2 target = new(0, 1);
    int maxChangeInDirection = 1;
    bool hasBurst;
    Tween? swelling;
    double waitsUntil;

    public event Action<Rocket>? Tapped;

    /// <summary>1, or more for one that has swollen.</summary>
    public float Size => Object.LocalScale.X;

    public bool IsWellInSight => Math.Abs(Object.Position.X) < 6 && Object.Position.Y is > -1 and < 4;

    /// <summary>It hovers for a while, trembling: somebody is pointing at it.</summary>
    public void WaitFor(float seconds)
    {
        waitsUntil = Clock.Time + seconds;
        this.ShakeTurn(9, seconds, vibrato: 12, fades: false);
    }

    /// <summary>Just outside the sky.</summary>
    /// <param name="edge">-1 for any.</param>
    public static (Vector2 Position, int Edge) RandomPosition(int edge)
    {
        edge = edge < 0 ? Chance.Range(0, 4) : edge;
        var x = Chance.Range(topLeftPosition.X, bottomRightPosition.X);
        var y = Chance.Range(bottomRightPosition.Y, topLeftPosition.Y);
        return (
            edge switch
            {
                0 => new Vector2(topLeftPosition.X, y),
                1 => new Vector2(bottomRightPosition.X, y),
                2 => new Vector2(x, topLeftPosition.Y),
                _ => new Vector2(x, -7),
            },
            edge
        );
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        if (!swells)
            Burst();
        else if (swelling == null)
        {
            waitsUntil = double.PositiveInfinity;
            swelling = this.ScaleTo(Largest, SecondsToSwell).Eased(Ease.OutQuad).Then(Burst);
        }
    }

    void IReleased.OnReleased(Pointer pointer)
    {
        if (swelling != null)
            Burst();
    }

    void Burst()
    {
        if (!hasBurst)
            Tapped?.Invoke(this);
        hasBurst = true;
    }

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(picture));
        Object.Add(new BoxCollider(2, 2));
        Object.Add(Cue.Tap());
        Object.LocalAngle = Heading;
    }

    protected override void Update()
    {
        if (Clock.Time < waitsUntil)
            return;
        var place = Object.Position.AsVector2();
        if (maxChangeInDirection > 0 && Vector2.Distance(place, target) < distanceFromCenter)
        {
            maxChangeInDirection--;
            target = RandomPosition(currentLoc ^ 1).Position;
        }
        var way = target - place;
        var step = Math.Min(speed * Clock.Delta, way.Length());
        if (step > 0)
            Object.Position += new Vector3(step * Vector2.Normalize(way), 0);
        Object.LocalAngle += Angles.Between(Object.LocalAngle, Heading) * Math.Min(1, rotateSpeed * Clock.Delta);
    }

    // Its picture points up.
    float Heading
    {
        get
        {
            var way = target - Object.Position.AsVector2();
            return float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
        }
    }
}
