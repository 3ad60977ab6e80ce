namespace Corvanta.LoadingScreens;

/// <summary>Along the reef, above the water and below it. A whale has the last word.</summary>
[Scene("AusReefTravel")]
public sealed class AusReefTravel() : LaneJourney("GameDB_AusReefTravel")
{
    const float WaterLine = 0.35f;
    const float FishSpeed = 4.2f;
    const float SecondsOnFountain = 1.3f;

    static readonly SoundTable words = SoundTable.Named("GameDB_AusReefTravel");

    readonly SoundSource voice = new();
    readonly Particles bubbles = new(ParticleKind.Bubbles with { Lifetime = (0.5f, 0.9f) });
    StageObject whale = null!;

    protected override IEnumerable<Asset> Needs => [.. BoxTraveller.Needs, ReefScenery.Sheet];

    protected override Vector2 TopLane { get; } = new(-4, 2.5f);

    protected override Vector2 BottomLane { get; } = new(-4, -1.9f);

    protected override float BetweenThings => 0.95f;

    protected override void Cast()
    {
        Timer.SetTimer(18, 8.2f);
        Put("Sky", new SpriteRenderer(ReefScenery.Sky), Screen.Spot(0, 0));
        Put("Islands", new Scrolling(Vector3.UnitX)).Add(ReefScenery.Islands, ReefScenery.Length, 0.7f);
        Put("Sea", new SpriteRenderer(ReefScenery.Sea), Screen.Spot(0, 0));
        Put("Far reef", new Scrolling(Vector3.UnitX)).Add(ReefScenery.FarReef, ReefScenery.Length, 1.3f);
        // In front of a whale, it would cut through the fin.
        Put("Wave", new Scrolling(Vector3.UnitX)).Add(ReefScenery.Wave, ReefScenery.Length, 2.4f);
        whale = Put("Whale", new SpriteRenderer(ReefScenery.Whale), new Vector2(-13, -2.4f)).Object;
        CastLanes(ReefScenery.Swimmers[0], 0.45f);
        Hero.Object.Put("Bubbles", bubbles, new(0.4f, 0.9f));
        Put("Reef", new Scrolling(Vector3.UnitX)).Add(ReefScenery.Reef, ReefScenery.Length, 3.4f);
        Object.Add(voice);
    }

    protected override void OnCreated()
    {
        bubbles.Play();
        StartRoutine(Narrate());
    }

    private protected override Cloud NextThing()
    {
        var lane = DrawLane();
        var kinds = lane == TopLane ? ReefScenery.Flyers : ReefScenery.Swimmers;
        return Send(new Cloud(Chance.Pick(kinds), FishSpeed), new Vector2(10, lane.Y + Chance.Range(-0.5f, 0.5f)));
    }

    protected override void OnSwitched()
    {
        if (IsOnTop)
            bubbles.Stop();
        else
            bubbles.Play();
        Splash();
    }

    protected override void OnFarewell() => whale.MoveXTo(Hero.Object.Position.X + 0.2f, 4).Eased(Ease.OutSine);

    /// <summary>The whale lifts him out of the water, and blows. On a fountain one can dance.</summary>
    protected override Story TakeOff()
    {
        Hero.SteerTo(new Vector2(-4, 1.75f), 0.4f);
        yield return whale.MoveYTo(0.4f, 0.45f).Eased(Ease.OutBack);
        Splash();
        var spout = Hero.Object.Put("Spout", new SpriteRenderer(ReefScenery.Spout), new(0, -0.7f)).Object;
        spout.LocalScale = new Vector3(1, 0, 1);
        spout.ScaleYTo(1, 0.25f);
        Hero.Pellix.Play("cheer");
        Sound("acPellixMoveOut");
        SFXMan.Instance?.Play(ReefScenery.Whee);
        yield return Hero.MoveYTo(2.8f, 0.4f).Eased(Ease.OutBack);
        yield return Hero.JumpTo(new Vector2(-4, 2.8f), -0.5f, SecondsOnFountain, hops: 3);
        spout.ScaleYTo(0, 0.4f);
        whale.MoveYTo(-8, 1.2f).Eased(Ease.InSine);
        yield return Hero.FlyOff(1.4f);
    }

    void Splash()
    {
        Sound("acWaterSplash");
        Particles.Burst(ParticleKind.Splash, new Vector2(Hero.Object.Position.X, WaterLine));
    }

    Story Narrate()
    {
        var whole = Timer.gameOverTimer;
        yield return Wait.Seconds(0.1f * whole);
        voice.Play(words["acIntroDialogue"]);
        yield return Wait.Seconds(0.3f * whole);
        voice.Play(words["acTravellingDialogue"]);
        yield return Wait.Seconds(0.43f * whole);
        voice.Play(words["acArrivingDialogue"]);
    }
}
