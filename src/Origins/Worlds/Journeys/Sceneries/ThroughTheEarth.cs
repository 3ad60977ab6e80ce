namespace Corvanta.LoadingScreens;

/// <summary>Straight down, with a drill under the box. Right in the middle the earth is made of cheese.</summary>
[Scene("BackgroundChangeReskin")]
public sealed class ThroughTheEarth : BackgroundChange
{
    const float Speed = -3.4f;
    const float SecondsATurn = 0.09f;
    const float Rattle = 0.05f;

    readonly DrillParticles crumbs = new(EarthScenery.Crumbs);
    SpriteRenderer drill = null!;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, EarthScenery.Sheet];

    private protected override IReadOnlyList<Scenery> Sceneries => EarthScenery.All;

    protected override Vector2 Exit { get; } = new(0, -15);

    private protected override void Build(StageObject root, Scenery scenery) =>
        root.Add(new Scrolling(Vector3.UnitY))
            .Add(scenery.Far, EarthScenery.Length, Speed)
            .Add(EarthScenery.Seam(scenery), EarthScenery.Length, Speed, new Vector2(0, EarthScenery.Length / 2));

    protected override void OnCreated()
    {
        // Both lie behind the box, which comes later.
        Hero.Object.Put("Shaft", new SpriteRenderer(EarthScenery.Shaft), new(0, -0.7f));
        drill = Hero.Object.Put("Drill", new SpriteRenderer(EarthScenery.Drill), new(0, -0.4f));
        drill.Object.Put("Crumbs", crumbs, new(0, -1.1f));
    }

    protected override void ChangeBackground()
    {
        base.ChangeBackground();
        crumbs.Show(curBackgroundIndex);
    }

    protected override void Update()
    {
        drill.FlipX = Clock.Time % (2 * SecondsATurn) < SecondsATurn;
        drill.Object.LocalPosition = new Vector3(Rattle * MathF.Sin(60 * (float)Clock.Time), -0.4f, 0);
    }
}
