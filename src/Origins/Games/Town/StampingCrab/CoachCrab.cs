namespace Corvanta.Games.Town.StampingCrab;

/// <summary>He hops about on his stamp, and does one thing after the other. He is ticklish.</summary>
/// <param name="group">The letters on the stamp.</param>
sealed class CoachCrab(Item group) : InteractableObject
{
    const float Size = 0.8f;
    const float Stride = 2.6f;
    const float BetweenHops = 0.28f;
    const float Sky = 8;

    // Who takes him so far and brings him nowhere only pulls at him.
    const float Pull = 1.4f;

    static readonly ParticleKind splash = ParticleKind.Splash with { Burst = 26, Area = new(1.8f, 0.1f) };

    readonly Actor actor = new(CrabPuppets.Coach) { Order = Beach.Coach, HasShadow = false };
    readonly TextRenderer letters = new(group.Text, 0.66f) { Order = Beach.Coach + 1, Colour = Colour.Coral };
    Beat job = Wait.Frame;
    StageObject shadow = null!;
    Routine? hopping;
    Tween? hop;
    bool isPulled;

    public Action? Tapped { get; set; }

    /// <summary>He was carried there: true if there is something to stamp.</summary>
    public Func<Vector2, bool>? Dropped { get; set; }

    public Action? Pulled { get; set; }

    public bool IsBusy => !job.IsOver;

    /// <summary>The tide is in: he splashes.</summary>
    public bool IsInWater { get; set; }

    Vector2 Place => Object.Position.AsVector2();

    /// <summary>After all that he has been told before.</summary>
    public Beat Do(Story task)
    {
        var before = job;
        return job = StartRoutine(Work());

        Story Work()
        {
            yield return before;
            yield return Wait.For(task);
        }
    }

    public Beat Play(string motion) => actor.Play(motion);

    public Beat HopTo(Vector2 place)
    {
        hopping?.Stop();
        return hopping = StartRoutine(Hopping(place));
    }

    /// <summary>A few hops, a great leap, and the letters are in the sand.</summary>
    /// <param name="height">Of the leap. It may lead out of sight.</param>
    /// <param name="landed">What becomes of whoever was there.</param>
    public Story StampOn(Vector2 place, float height, Action? landed = null)
    {
        var way = place - Place;
        if (way.Length() > Stride)
            yield return HopTo(place - Stride * Vector2.Normalize(way));
        hopping?.Stop();
        yield return actor.Play("crouch");
        actor.Play("leap");
        StampSounds.CoachLeaps.Play();
        var seconds = 0.3f + 0.08f * height;
        yield return Fly(place, height, seconds);
        actor.Play("land");
        landed?.Invoke();
        (IsInWater ? StampSounds.StampsInWater : StampSounds.Stamps).Play();
        Particles.Burst(IsInWater ? splash : Beach.Dust, place);
        yield return Wait.Seconds(0.3f);
    }

    /// <summary>Up and away. He comes down again when there is something to stamp.</summary>
    public Story LeapAway()
    {
        hopping?.Stop();
        yield return actor.Play("crouch");
        actor.Play("leap");
        StampSounds.CoachLeaps.Play();
        shadow.ScaleTo(0, 0.5f);
        yield return hop = this.MoveYTo(Sky, 0.6f).Eased(Ease.OutQuad);
    }

    public Tween Call() => letters.PunchScale(0.4f, 0.6f, vibrato: 4);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.LocalScale = new Vector3(Size, Size, 1);
        Object.Add(actor.SpeaksAs("Coach Crab"));
        Object.Add(new BoxCollider { Size = new(3.2f, 3.6f), Offset = new(0, 1.8f) });
        actor.Pin("stamp").Put("Letters", letters, new Vector2(0, 0.48f));
        shadow = new StageObject("Shadow") { LocalPosition = Object.LocalPosition };
        shadow.Add(new SpriteRenderer(Beach.Shadow) { Order = Beach.Coach - 1 });
    }

    protected override void OnStartPointerDown()
    {
        StampSounds.Touch.Play();
        group.Audio.PlayAside();
        Call();
        if (!IsBusy)
            Tapped?.Invoke();
    }

    // He can be carried, but not away from his work.
    protected override void Update()
    {
        Draggable = !IsBusy;
        if (Dragged)
            shadow.Position = Object.Position;
    }

    protected override void OnDragStarted() => actor.Play("leap");

    protected override void OnDragComplete()
    {
        if (Dropped?.Invoke(Place) == true)
            return;
        isPulled = Vector2.Distance(Place, OriginalPosition.AsVector2()) > Pull;
        base.OnDragComplete();
    }

    protected override void OnReturnedToOriginalPosition()
    {
        shadow.Position = Object.Position;
        actor.Play("idle");
        if (isPulled)
            Pulled?.Invoke();
        isPulled = false;
    }

    Story Hopping(Vector2 place)
    {
        var from = Place;
        var hops = (int)MathF.Ceiling(Vector2.Distance(from, place) / Stride);
        for (var number = 1; number <= hops; number++)
        {
            actor.Play("bounce");
            StampSounds.CoachHops.Play();
            yield return Fly(Vector2.Lerp(from, place, number / (float)hops), 0.7f, BetweenHops);
        }
        actor.Play("idle");
    }

    // His shadow stays on the ground.
    Tween Fly(Vector2 place, float height, float seconds)
    {
        hop?.Kill();
        shadow.MoveTo(place, seconds).Eased(Ease.Linear);
        shadow.ScaleTo(1, seconds);
        return hop = this.JumpTo(place, height, seconds);
    }
}
