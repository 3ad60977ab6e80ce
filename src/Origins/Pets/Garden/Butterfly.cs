namespace Corvanta.PetRoom;

/// <summary>It flutters through the garden, and all eyes follow it.</summary>
public sealed class Butterfly(PetManager room) : Component, IPressed
{
    const float FlapsASecond = 4;
    const float Speed = 2.6f;

    readonly List<StageObject> wings = [];
    bool isResting;

    public Story FlyAbout()
    {
        Vector2[] places =
        [
            .. Enumerable.Range(0, 4).Select(_ => Screen.Spot(Chance.Range(500, 1700), Chance.Range(330, 900))),
        ];
        yield return this.MoveAlong(places, places.Length * 2.2f).Eased(Ease.Linear);
    }

    /// <summary>For a few seconds, unless that one goes away.</summary>
    public Story SitOn(Bunny bunny)
    {
        var way = Vector2.Distance(Object.Position.AsVector2(), bunny.Head);
        yield return this.MoveTo(TopOf(bunny), way / Speed).Eased(Ease.InOutSine);
        isResting = true;
        yield return Wait.Seconds(3);
        isResting = false;
    }

    public Story FlyAway()
    {
        yield return this.MoveAlong([Object.Position.AsVector2() + new Vector2(1.5f, 1), Screen.Spot(2100, 200)], 4)
            .Eased(Ease.Linear);
        Object.Destroy();
    }

    void IPressed.OnPressed(Pointer pointer)
    {
        room.Play("CloudTapJiggle", 0.6f);
        Particles.Burst(ParticleKind.Sparkles with { Rate = 0, Burst = 8 }, Object.Position.AsVector2());
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = 471 });
        foreach (var side in (int[])[-1, 1])
        {
            var wing = Object.Put("Wing", new SpriteRenderer(GardenScenery.Wing)).Object;
            wing.LocalScale = new Vector3(side, 1, 1);
            wings.Add(wing);
        }
        Object.Add(new BoxCollider(1.2f, 1.2f));
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    protected override void Update()
    {
        var open =
            0.25f + 0.75f * MathF.Abs(MathF.Sin((float)Clock.Time * MathF.PI * FlapsASecond * (isResting ? 0.2f : 1)));
        foreach (var (number, wing) in wings.Index())
            wing.LocalScale = new Vector3(number == 0 ? -open : open, 1, 1);
        room.Happens(Object.Position.AsVector2());
    }

    static Vector2 TopOf(Bunny bunny) => bunny.Head + new Vector2(0, 0.2f * bunny.Meadow.Size);
}
