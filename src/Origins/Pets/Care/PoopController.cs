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

    readonly List<SpriteRenderer> droppings = [];
    readonly SpriteRenderer whiff = new(ShedDrawings.Whiff) { Order = 8 };
    bool isSwept;

    public Meadow Meadow => meadow;

    public Vector2 Here => Object.Position.AsVector2();

    public int Count => count;

    /// <summary>One after the other, until the broom comes, or all lying there since the last visit.</summary>
    public Story ReleasePoop(bool atOnce)
    {
        for (var number = 0; number < count && !isSwept; number++)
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
        if (isSwept)
            yield break;
        whiff.Object.IsOn = true;
        whiff.MoveYTo(0.62f, 1.6f, local: true).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    /// <summary>Into the dust pan to its right.</summary>
    public Story MoveToBroom(Vector2 pan)
    {
        isSwept = true;
        whiff.Object.IsOn = false;
        foreach (var dropping in droppings)
        {
            dropping.TurnBy(-400, 0.5f);
            dropping.JumpTo(pan + new Vector2(Chance.Range(-0.2f, 0.2f), 0.1f), Chance.Range(0.3f, 0.8f), 0.45f);
            yield return Wait.Seconds(0.04f);
        }
        yield return Wait.Seconds(0.45f);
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
        Object.Put("Whiff", whiff, new Vector2(0.05f, 0.5f)).Object.IsOn = false;
        Object.Add(new BoxCollider(1.3f, 1.1f) { Offset = new(0, 0.35f) });
        Object.Add(Cue.Tap(CueRole.Toy));
    }
}
