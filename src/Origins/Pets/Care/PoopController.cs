namespace Corvanta.PetRoom;

/// <summary>A pile that a bunny has left on the lawn.</summary>
public sealed class PoopController(PetManager room, Meadow meadow, int count) : Component, IPressed
{
    static readonly Vector2[] places =
    [
        new(-0.28f, 0),
        new(0.28f, 0.02f),
        new(0, -0.02f),
        new(-0.14f, 0.2f),
        new(0.15f, 0.21f),
    ];

    static readonly Vector2 panPlace = new(1.3f, 0);

    readonly List<SpriteRenderer> droppings = [];
    readonly SpriteRenderer whiff = new(ShedDrawings.Whiff) { Order = 8 };
    readonly SpriteRenderer dustPan = new(ShedDrawings.DustPan);

    public Meadow Meadow => meadow;

    public Vector2 Here => Object.Position.AsVector2();

    public int Count => count;

    public bool IsSwept { get; private set; }

    /// <summary>One after the other, until the broom comes, or all lying there since the last visit.</summary>
    public Story ReleasePoop(bool atOnce)
    {
        for (var number = 0; number < count && !IsSwept; number++)
        {
            var sprite = ShedDrawings.Droppings[number % ShedDrawings.Droppings.Length];
            var place = places[number % places.Length];
            var dropping = Object.Put(
                "Poop",
                new SpriteRenderer(sprite) { Order = number < 3 ? 2 : 1 + number },
                place
            );
            droppings.Add(dropping);
            if (atOnce)
                continue;
            dropping.Object.LocalPosition = new Vector3(-0.5f, 0.5f, 0);
            dropping.JumpTo(place, 0.25f, 0.3f, local: true);
            yield return Wait.Seconds(Chance.Range(0.1f, 0.2f));
        }
        if (IsSwept)
            yield break;
        whiff.Object.IsOn = true;
        whiff.MoveYTo(0.62f, 1.6f, local: true).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    /// <summary>The dust pan waits to its right, for as long as the broom is there.</summary>
    public void ShowPan(bool isThere)
    {
        if (dustPan.Object.IsOn == isThere || IsSwept)
            return;
        dustPan.Object.IsOn = isThere;
        if (isThere)
            dustPan.Sized(0.3f).ScaleTo(1, 0.25f).Eased(Ease.OutBack);
    }

    /// <summary>All of it jumps into the pan, and is gone.</summary>
    public Story MoveToBroom()
    {
        ShowPan(true);
        IsSwept = true;
        whiff.Object.IsOn = false;
        foreach (var dropping in droppings)
        {
            dropping.TurnBy(-400, 0.5f);
            var place = panPlace + new Vector2(Chance.Range(-0.2f, 0.2f), 0.1f);
            dropping.JumpTo(place, Chance.Range(0.3f, 0.8f), 0.45f, local: true);
            yield return Wait.Seconds(0.04f);
        }
        yield return Wait.Seconds(0.45f);
        Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 8 }, dustPan.Object.Position.AsVector2());
        room.Poops.Remove(this);
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        droppings.ForEach(dropping => dropping.PunchScale(0.14f, 0.4f, vibrato: 6));
        room.Play("BunnyPoop", 0.5f);
        if (room.IsInGame)
            room.Poops.Touched(this);
    }

    protected override void OnCreated()
    {
        Object.LocalScale = new Vector3(meadow.Size, meadow.Size, 1);
        Object.Add(new SortingGroup { Order = meadow.OrderAt(Here.Y) });
        Object.Put("Dust pan", dustPan, panPlace).Object.IsOn = false;
        Object.Put("Whiff", whiff, new Vector2(0.05f, 0.5f)).Object.IsOn = false;
        Object.Add(new BoxCollider(1.3f, 1.1f) { Offset = new(0, 0.35f) });
        Object.Add(Cue.Tap(CueRole.Toy));
    }
}
