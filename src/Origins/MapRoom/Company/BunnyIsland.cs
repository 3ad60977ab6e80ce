namespace Corvanta.MapRoom;

/// <summary>
/// The island of the hungry bunnies, which hangs beside the globe. When a child comes back from feeding them, they thank
/// it, in five ways by turns.
/// </summary>
sealed class BunnyIsland(MapRoomHandler room) : Component, IPressed
{
    const string _bunnyAnimIndex = "bunnyAnimIndex";
    const int Endings = 5;
    const float SecondsOfAnEnding = 5;

    readonly SpriteRenderer burrow = new(MapRoomScenery.Burrow);

    public void OnPressed(Pointer pointer)
    {
        burrow.PunchTurn(5, 0.8f, vibrato: 5);
        if (!room.SelectCountry(GlobeLocationData.GetGlobeLocation("BunnyIsland")!))
            pointer.Sparkle();
    }

    /// <summary>The bunnies come out.</summary>
    public Story Thank()
    {
        var ending = Settings.GetInt(_bunnyAnimIndex, 1);
        SFXPlayer.Play($"BunnyIsland{ending}");
        var pictures = ending < Endings ? MapRoomScenery.Bunnies : MapRoomScenery.SleepyBunnies;
        var bunnies = pictures.Index().Select(PutBunny).ToList();
        foreach (var bunny in bunnies)
        {
            yield return bunny.MoveBy(new Vector2(0, 1.1f), 0.25f).Eased(Ease.OutBack);
            Play(bunny, ending);
        }
        yield return Wait.Seconds(SecondsOfAnEnding);
        bunnies.ForEach(bunny => bunny.Object.Destroy());
        Settings.SetInt(_bunnyAnimIndex, ending >= Endings ? 1 : ending + 1);
    }

    protected override void OnCreated()
    {
        Object.Put("Burrow", burrow);
        Object.Add(new BoxCollider(3, 2.2f));
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    SpriteRenderer PutBunny((int Seat, Sprite Picture) bunny) =>
        Object.Put("Bunny", new SpriteRenderer(bunny.Picture), new Vector2(0.95f * (bunny.Seat - 1), -1.5f));

    static void Play(SpriteRenderer bunny, int ending)
    {
        var here = bunny.Object.Position.AsVector2();
        var _ = ending switch
        {
            1 => bunny.JumpTo(here, 0.6f, 3, hops: 6),
            2 => bunny.PunchScale(new Vector2(0.08f, -0.08f), 4, vibrato: 5),
            3 => bunny.JumpTo(here, 1.1f, 3.2f, hops: 4),
            4 => bunny.PunchTurn(12, 4, vibrato: 6),
            _ => bunny.ScaleTo(new Vector2(1.04f, 0.96f), 1).ThereAndBack().Times(4),
        };
    }
}
