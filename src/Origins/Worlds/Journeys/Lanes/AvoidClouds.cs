namespace Corvanta.LoadingScreens;

/// <summary>High above the land. The clouds are asleep; bumped into, they turn out to be sheep, and come along.</summary>
[Scene("AvoidClouds")]
public sealed class AvoidClouds() : LaneJourney("GameDB")
{
    const float CloudSpeed = 4.6f;

    const float SecondsBeforeFlock = 1.8f;
    const float SecondsBetweenSheep = 0.42f;
    const float SecondsALeap = 0.44f;
    const int FewSheep = 4;
    const int ManySheep = 9;

    static readonly SoundClip bleat = SoundClip.At("Effects/sheep-bleat.ogg");
    static readonly Vector2 beforeTheFirstLeap = new(-9.6f, -2.6f);
    static readonly Vector2 leap = new(3.2f, 0);

    StageObject flock = null!;

    protected override IEnumerable<Asset> Needs => [.. BoxTraveller.Needs, CloudScenery.Sheet, bleat];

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
        flock = Put("Flock");
        CastLanes(CloudScenery.Awake[0], 0.45f);
        Put("Near", new Scrolling(Vector3.UnitX)).Add(CloudScenery.NearBank, CloudScenery.Length, 3.4f);
    }

    private protected override Cloud NextThing()
    {
        var lane = DrawLane();
        var cloud = new Cloud(Chance.Pick(CloudScenery.Asleep), CloudSpeed) { HasThread = true };
        return Send(cloud, new Vector2(10, lane.Y + Chance.Range(-0.4f, 0.4f)));
    }

    private protected override void OnCaught(Cloud thing) =>
        thing.Picture = CloudScenery.Awake[Array.IndexOf(CloudScenery.Asleep, thing.Picture)];

    protected override void OnFarewell() => StartRoutine(ComeAlong());

    Story ComeAlong()
    {
        yield return Wait.Seconds(SecondsBeforeFlock);
        for (var i = Math.Clamp(Counter.starCount, FewSheep, ManySheep); i > 0; i--)
        {
            StartRoutine(Leap(Chance.Pick(CloudScenery.Awake)));
            yield return Wait.Seconds(SecondsBetweenSheep);
        }
    }

    // From cloud to cloud, all the way.
    Story Leap(Sprite sheep)
    {
        var leaper = flock.Put("Sheep", new SpriteRenderer(sheep), beforeTheFirstLeap);
        SFXMan.Instance?.Play(bleat, 0.5f);
        while (leaper.Object.Position.X < -beforeTheFirstLeap.X)
        {
            leaper.TurnTo(14, SecondsALeap / 2).ThereAndBack();
            yield return leaper.JumpTo(leaper.Object.Position.AsVector2() + leap, Chance.Range(1f, 2), SecondsALeap);
            leaper.PunchScale(0.1f, 0.2f);
        }
        leaper.Object.Destroy();
    }
}
