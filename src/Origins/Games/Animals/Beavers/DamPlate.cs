using static Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>The picture of a dam. It swings on its rope.</summary>
/// <param name="dam">Which of the six it is, counted from 1.</param>
sealed class DamPlate(int dam) : InteractableObject
{
    static readonly Rgba done = "#C9C0BA";

    readonly Springy spring = new();
    readonly SpriteRenderer picture = new(DamPlates.Dams[dam - 1]);
    Tween? calling;

    public int Dam => dam;

    public Vector2 Place => Object.Position.AsVector2();

    public bool IsBuilt { get; private set; }

    public Action<DamPlate>? Touched { get; set; }

    /// <summary>It waits to be chosen, and after a while it says so.</summary>
    public void Call(float after) =>
        calling = picture.ScaleTo(1.07f, 0.55f).After(after).Eased(Ease.InOutSine).ThereAndBack().Forever();

    /// <summary>One was chosen.</summary>
    public void Rest()
    {
        calling?.Kill();
        picture.ScaleTo(1, 0.2f);
    }

    /// <summary>Its dam stands.</summary>
    public void TickOff(bool isNews)
    {
        IsBuilt = true;
        picture.TintTo(done, 0.6f);
        var tick = Object.Put("Tick", new SpriteRenderer(DamPlates.Tick) { Order = 1 }, DamPlates.TickPlace).Object;
        if (!isNews)
            return;
        Ticked.Play();
        tick.LocalScale = new Vector3(3, 3, 1);
        tick.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        spring.Nudge(120);
        Particles.Burst(ParticleKind.Stars, tick.Position.AsVector2());
    }

    /// <summary>One of a full list.</summary>
    public void Shine()
    {
        picture.TintTo(Rgba.White, 0.4f);
        spring.Nudge(60);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SortingGroup { Order = 1 });
        Object.Put("Picture", picture);
        Object.Add(spring);
    }

    protected override void OnStartPointerDown()
    {
        (IsBuilt ? Knock : DamChosen).Play();
        spring.Nudge(70);
        this.PunchScale(0.07f, 0.5f, vibrato: 4);
        Touched?.Invoke(this);
    }
}
