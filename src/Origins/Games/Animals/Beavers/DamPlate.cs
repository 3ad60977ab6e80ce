using static Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>The picture of a dam. It swings on its rope.</summary>
/// <param name="dam">Which of the six it is, counted from 1.</param>
sealed class DamPlate(int dam) : InteractableObject
{
    readonly Springy spring = new();

    public int Dam => dam;

    public bool IsBuilt { get; private set; }

    public Action<DamPlate>? Touched { get; set; }

    /// <summary>Its dam stands.</summary>
    public void TickOff(bool isNews)
    {
        IsBuilt = true;
        var tick = Object.Put("Tick", new SpriteRenderer(DamPlates.Tick) { Order = 1 }, DamPlates.TickPlace).Object;
        if (!isNews)
            return;
        Ticked.Play();
        tick.LocalScale = new Vector3(3, 3, 1);
        tick.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        spring.Nudge(120);
        Particles.Burst(ParticleKind.Stars, tick.Position.AsVector2());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.Add(new SortingGroup { Order = 1 });
        Object.Put("Picture", new SpriteRenderer(DamPlates.Dams[dam - 1]));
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
