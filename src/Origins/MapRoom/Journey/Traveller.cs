namespace Corvanta.MapRoom;

/// <summary>Pellix in his box, which hovers over the place where the child is, and flies to the next.</summary>
sealed class Traveller(GlobeRotationHandler globe, Sphere sphere) : Component
{
    // In seconds, and in dots a second.
    const float MoveToStartTime = 1;
    const float TravelSpeed = 330;
    const float MinTravelTime = 4.8f;
    const float MaxTravelTime = 7.5f;

    const float PicturesASecond = 14;
    const float Height = 1.4f;
    const float WingSpan = 1.7f;

    readonly SpriteRenderer box = new(MapRoomScenery.FlyingBox[0]);
    StageObject hovering = null!;
    Collider reach = null!;
    bool isFlying;

    /// <summary>Half of the way is done.</summary>
    public event Action? OnPathHalfWay;

    /// <summary>He hovers before the name of a place. Over his own, he leaves room for it.</summary>
    public bool Hides(GlobeLocation location)
    {
        if (!Object.IsActive || location.Place.Direction == Vector3.Normalize(Object.LocalPosition))
            return false;
        var name = sphere.Ball.ToWorld(location.Place.Direction * MapRoomScenery.GlobeRadius);
        return Vector2.Distance(name.AsVector2(), hovering.Position.AsVector2()) < WingSpan;
    }

    /// <summary>A finger reaches what is behind him.</summary>
    public bool LetsThrough
    {
        set => reach.Enabled = !value;
    }

    /// <summary>Stands still over a place.</summary>
    public void Rest(GlobeLocation location)
    {
        // A flight may have been broken off.
        isFlying = false;
        hovering.LocalPosition = new Vector3(0, Height, 0);
        Object.LocalPosition = location.Place.Direction * (MapRoomScenery.GlobeRadius + 0.1f);
        Appear();
    }

    public void Appear()
    {
        Object.IsOn = true;
        if (isFlying)
            return;
        hovering.LocalScale = new Vector3(0, 0, 1);
        hovering.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }

    public void Disappear() => Object.IsOn = false;

    /// <summary>Along a way, over the globe that turns below. Each dot shows as it is passed.</summary>
    public Story Travel(Vector3[] way, IReadOnlyList<StageObject> dots)
    {
        isFlying = true;
        yield return globe.Show(GlobePlace.Of(way[0]), MoveToStartTime);
        SFXPlayer.Play("Flying", loop: true);
        hovering.MoveTo(new Vector2(0, 0.35f), 0.5f, local: true);
        var seconds = Math.Clamp(way.Length * way.Length / TravelSpeed, MinTravelTime, MaxTravelTime);
        var (begun, passed) = (Clock.Time, 0);
        var views = Views.Of(way);
        for (var share = 0f; share < 1; )
        {
            share = Math.Min(1, (float)(Clock.Time - begun) / seconds);
            var at = share * (way.Length - 1);
            for (; passed <= at; passed++)
            {
                dots[passed].IsOn = true;
                if (passed == way.Length / 2)
                    Guard.Raise(OnPathHalfWay, this);
            }
            Place(Vector3.Lerp(way[(int)at], way[Math.Min((int)at + 1, way.Length - 1)], at % 1));
            globe.Facing = views.At(share);
            yield return Wait.Frame;
        }
        SFXPlayer.Instance?.Stop("Flying");
        isFlying = false;
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = SpherePathRenderer.Above });
        Object.Add(new Standing(sphere, static () => true, risesAt: 0.48f));
        hovering = new StageObject("Float", Object) { LocalPosition = new Vector3(0, Height, 0) };
        hovering.Put("Box", box);
        hovering.Add(new Tappable()).Tapped.Add(Greet);
        reach = hovering.EnsureCollider()!;
    }

    protected override void Update()
    {
        var time = (float)Clock.Time;
        box.Sprite = MapRoomScenery.FlyingBox[(int)(time * PicturesASecond) % MapRoomScenery.FlyingBox.Length];
        box.Object.LocalPosition = new Vector3(0, 0.09f * MathF.Sin(time * 2.6f), 0);
    }

    void Place(Vector3 point)
    {
        var before = Object.Position.X;
        Object.LocalPosition = point;
        var drift = Object.Position.X - before;
        if (MathF.Abs(drift) > 0.002f)
            box.FlipX = drift < 0;
    }

    void Greet()
    {
        SFXPlayer.Play("Beep");
        box.PunchScale(0.15f, 0.5f);
    }
}

/// <summary>What is in front at the start of a journey, half-way and at its end, and smoothly between.</summary>
readonly record struct Views(GlobePlace Start, GlobePlace Middle, GlobePlace End)
{
    public static Views Of(Vector3[] way) =>
        new(GlobePlace.Of(way[0]), GlobePlace.Of(way[way.Length / 2]), GlobePlace.Of(way[^1]));

    public GlobePlace At(float share) => Between(Between(Start, Middle, share), Between(Middle, End, share), share);

    static GlobePlace Between(GlobePlace from, GlobePlace to, float share) =>
        new(
            from.Longitude + Angles.Between(from.Longitude, to.Longitude) * share,
            float.Lerp(from.Latitude, to.Latitude, share)
        );
}
