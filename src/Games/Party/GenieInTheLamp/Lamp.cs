namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>Dusty at first, and rubbed clean by a finger. Then it shows what it wants, and says it when it is tapped.</summary>
/// <param name="wish">On the plate of its belly.</param>
sealed class Lamp(Emblem wish) : InteractableObject
{
    const float FingerWidth = 0.5f;

    readonly SpriteRenderer dusty = new(LampShop.DustyLamp);
    readonly SpriteRenderer clean = new(LampShop.CleanLamp);
    readonly BrushableMaterialDrawer cloth = new();
    readonly Springy spring = new();
    readonly DraggableSlot opening = new() { SlotActive = false };
    readonly List<DustPatch> dust = [];
    Vector2 last;

    public event Action? Touched;

    /// <summary>A finger rubs it.</summary>
    public event Action? Rubbed;

    /// <summary>One more patch of dust is gone.</summary>
    public event Action<DustPatch>? Dusted;

    /// <summary>
    /// While something is carried, it can be brought here as well as to the genie. Who taps the lamp wants to hear it.
    /// </summary>
    public bool IsOpen
    {
        set => opening.SlotActive = value;
    }

    public IReadOnlyList<DustPatch> Dust => dust;

    public bool IsDusty => dust.Count > 0;

    /// <summary>The next patch to rub.</summary>
    public DustPatch Patch => dust[0];

    /// <summary>Where things fly in.</summary>
    public Vector2 Spout => Object.ToWorld(new Vector3(LampShop.Spout, 0)).AsVector2();

    public Beat Jiggle()
    {
        spring.Nudge(130);
        return Wait.Seconds(0.8f);
    }

    public Beat HopIn(Vector2 place) => Object.JumpTo(place, 1.4f, 0.8f).Then(Squash);

    public void Squash()
    {
        // A punch that began in the middle of another would leave it out of shape.
        Tweens.Of(Object).Named(spring).Complete();
        this.PunchScale(new Vector2(0.12f, -0.12f), 0.6f, vibrato: 5).Named(spring);
    }

    /// <summary>Joined to the point before, if that is near.</summary>
    public void Rub(Vector2 point)
    {
        if (!IsDusty)
            return;
        var from = Vector2.Distance(last, point) < 2 ? last : point;
        var steps = (int)MathF.Ceiling(Vector2.Distance(from, point) / (FingerWidth / 2)) + 1;
        for (var step = 1; step <= steps; step++)
            cloth.AddPoint(Vector2.Lerp(from, point, (float)step / steps));
        last = point;
        if (from != point)
            Rubbed?.Invoke();
        foreach (var patch in dust.FindAll(patch => patch.Rub(from, point)))
        {
            Remove(patch);
            Dusted?.Invoke(patch);
        }
    }

    /// <summary>This patch was rubbed off at an earlier visit.</summary>
    public void Clean(DustPatch patch)
    {
        patch.Way.ForEach(cloth.AddPoint);
        patch.Object.IsOn = false;
        Remove(patch);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(spring);
        Object.Put("Dusty", dusty);
        Object.Put("Clean", clean).With(cloth);
        cloth.Initialize(clean, clean.LocalBounds, FingerWidth);
        Object.Put("Wish", wish, LampShop.Belly);
        Object.Put("Opening", opening, LampShop.Belly).With(new BoxCollider(3, 3));
        foreach (var place in LampShop.DustyPlaces)
            dust.Add(Object.Put($"Dust {dust.Count}", new DustPatch(), place));
    }

    protected override void Update()
    {
        if (IsDusty && InputController.InputAvailable && Input.Main is { } finger)
            foreach (var spot in finger.Path)
                if (Picking.ToWorld(spot, Object) is { } point)
                    Rub(point);
    }

    void Remove(DustPatch patch)
    {
        dust.Remove(patch);
        if (!IsDusty)
            (clean.RevealedBy, dusty.Object.IsOn) = (null, false);
    }

    protected override void OnStartPointerDown()
    {
        spring.Nudge();
        Touched?.Invoke();
    }
}
