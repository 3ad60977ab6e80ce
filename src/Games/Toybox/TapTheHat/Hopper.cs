namespace Corvanta.Games.Toybox.TapTheHatGame;

/// <summary>A hat or shell with somebody in it. It likes to hop, to hide, and to be caught.</summary>
/// <param name="height">Of all that it can show, in units.</param>
sealed class Hopper(Puppet puppet, float size, float height, ParticleKind trace) : InteractableObject
{
    /// <summary>In front of whatever it can hide behind.</summary>
    public const int InFront = 10;

    // In units a second. Whoever only breathes leaves nothing behind.
    const float Walk = 1;

    readonly Actor paper = new(puppet) { Order = InFront };
    readonly Particles trail = new(trace) { Order = InFront - 1 };
    Vector3 perch;
    Vector3 before;

    public event Action<Hopper>? Touched;

    public float Height => height;

    public Vector2 Middle => Object.Position.AsVector2() + new Vector2(0, height / 4);

    /// <summary>Where its letters come out.</summary>
    public Vector2 Mouth => Object.Position.AsVector2() + new Vector2(0, height / 2);

    public Beat Play(string motion) => paper.Play(motion);

    /// <summary>The child is asked to tap it.</summary>
    public bool IsWanted => Cue.Role == CueRole.Wanted;

    public bool IsAsleep => paper.Doing == "sleep";

    public Tween HopTo(Vector2 place, float height = 1, float seconds = 0.5f)
    {
        paper.FacesLeft = place.X < Object.Position.X;
        return this.JumpTo(place, height, seconds).Eased(Ease.Linear).Then(() => Play("land"));
    }

    public Tween GoHome() => HopTo(perch.AsVector2(), 2, 0.7f);

    /// <summary>Flat as paper, and out of sight, behind this place.</summary>
    public void Hide(Vector2 place, int order)
    {
        Object.Position = new Vector3(place, 0);
        Object.LocalScale = new Vector3(size, Flat, 1);
        paper.Order = order;
    }

    /// <summary>On its perch, behind whoever is playing.</summary>
    public void Sleep()
    {
        paper.Order = 0;
        Play("sleep");
    }

    public Tween FoldUp() => this.ScaleYTo(size, 0.35f).Eased(Ease.OutBack);

    public Tween FoldDown() => this.ScaleYTo(Flat, 0.22f).Eased(Ease.InQuad);

    /// <summary>It is caught in whatever it was doing, and comes to the front.</summary>
    public void Halt()
    {
        Tweens.Of(Object).Kill();
        Object.LocalScale = new Vector3(size, size, 1);
        Object.LocalAngle = 0;
        paper.Order = InFront;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(paper);
        Object.Put("Trail", trail, new Vector2(0, height / 4));
        CoverOpenLid((BoxCollider)Object.EnsureCollider()!);
        perch = before = Object.Position;
        Object.LocalScale = new Vector3(size, size, 1);
    }

    protected override void Update()
    {
        var moves = Vector3.Distance(Object.Position, before) > Walk * Clock.Delta;
        before = Object.Position;
        if (moves && !trail.IsThrowing)
            trail.Play();
        else if (!moves)
            trail.Stop();
    }

    // Lids and heads come up, and are touched there, too.
    void CoverOpenLid(BoxCollider box)
    {
        var bottom = box.Offset.Y - box.Size.Y / 2;
        var top = Math.Max(box.Offset.Y + box.Size.Y / 2, height / size);
        (box.Size, box.Offset) = (new Vector2(box.Size.X, top - bottom), new Vector2(box.Offset.X, (top + bottom) / 2));
    }

    protected override void OnStartPointerDown()
    {
        Touched?.Invoke(this);
        Play("tickled");
    }

    const float Flat = 0.002f;
}
