namespace Corvanta.LoadingScreens;

/// <summary>High above the land. The clouds are asleep; bumped into, they turn out to be sheep.</summary>
[Scene("AvoidClouds")]
public sealed class AvoidClouds() : LaneJourney("GameDB")
{
    const float CloudSpeed = 4.6f;

    readonly LaneDice lanes = new(maxSameRandomLimit: 2);

    protected override IEnumerable<Asset> Needs => [.. BoxTraveller.Needs, CloudScenery.Sheet];

    protected override Vector2 TopLane { get; } = new(-4, 2);

    protected override Vector2 BottomLane { get; } = new(-4, -1.9f);

    protected override float BetweenThings => 0.8f;

    protected override void Cast()
    {
        Timer.SetTimer(16, 6.2f);
        Put("Sky", new SpriteRenderer(CloudScenery.Sky), Screen.Spot(0, 0));
        Put("Far", new Scrolling(Vector3.UnitX))
            .Add(CloudScenery.Hills, CloudScenery.Length, 0.5f)
            .Add(CloudScenery.FarBank, CloudScenery.Length, 1.2f);
        CastLanes(CloudScenery.Awake[0], 0.28f);
        Put("Near", new Scrolling(Vector3.UnitX)).Add(CloudScenery.NearBank, CloudScenery.Length, 3.4f);
    }

    private protected override Cloud NextThing()
    {
        var lane = lanes.IsOnTop(Chance.Range(0, 2)) ? TopLane : BottomLane;
        var cloud = new Cloud(Chance.Pick(CloudScenery.Asleep), CloudSpeed) { HasThread = true };
        return Send(cloud, new Vector2(10, lane.Y + Chance.Range(-0.4f, 0.4f)));
    }

    private protected override void OnCaught(Cloud thing) =>
        thing.Picture = CloudScenery.Awake[Array.IndexOf(CloudScenery.Asleep, thing.Picture)];
}
