using Corvanta.PetFoodInventory;

namespace Corvanta.PetRoom;

/// <summary>A piece of food that was thrown out of the shed, until a bunny has eaten it up.</summary>
public sealed class FoodPiece(string name) : Component, IPressed
{
    const float Size = 0.8f;
    const float FlyingSeconds = 0.8f;

    readonly SortingGroup group = new() { Order = 470 };
    readonly SpriteRenderer paper = new(Foods.Picture(name));

    public string Name => name;

    public float Value => FoodDB.GetFoodByName(name)?.Nutrition ?? 1;

    public Meadow Meadow { get; private set; } = Meadow.Nearest;

    public Vector2 Here { get; private set; }

    /// <summary>It has landed.</summary>
    public bool IsReady { get; private set; }

    public Bunny? TakenBy { get; set; }

    /// <summary>In an arc, and then it bounces.</summary>
    public Story FallTo(Vector2 place)
    {
        (Here, Meadow) = (place, Meadow.At(place));
        this.TurnBy(Chance.Pick([-360f, 360f]), FlyingSeconds);
        yield return this.JumpTo(place, 1, FlyingSeconds);
        yield return this.JumpTo(place, 0.3f, 0.25f);
        group.Order = Meadow.OrderAt(place.Y);
        IsReady = true;
    }

    /// <summary>Into somebody's paws.</summary>
    public void GoInto(StageObject paws, Vector2 place)
    {
        Tweens.Of(Object).Kill();
        Object.SetParent(paws);
        group.Order = 10;
        this.MoveTo(place, 0.15f, local: true);
    }

    public void Bite(int bites)
    {
        paper.Sprite = Foods.Picture(name, bites);
        Particles.Burst(ParticleKind.Leaves with { Burst = 3, Size = (0.12f, 0.22f) }, Object.Position.AsVector2());
        if (bites == Foods.Bites)
            paper.Enabled = false;
    }

    void IPressed.OnPressed(Pointer pointer) => paper.PunchTurn(12, 0.5f, vibrato: 6);

    protected override void OnCreated()
    {
        Object.Add(group);
        Object.Put("Paper", paper, new Vector2(0, 0.3f)).Sized(Size);
        Object.Add(new BoxCollider(0.9f, 0.9f) { Offset = new(0, 0.3f) });
    }
}
