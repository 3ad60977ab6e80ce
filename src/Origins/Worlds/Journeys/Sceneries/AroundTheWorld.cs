namespace Corvanta.LoadingScreens;

/// <summary>Snow, sand, ice cream, night: a tap is enough.</summary>
[Scene("BackgroundChange")]
public sealed class AroundTheWorld : BackgroundChange
{
    const float FarSpeed = 1.2f;
    const float NearSpeed = 3.6f;

    protected override IEnumerable<Asset> Needs => [.. base.Needs, CountryScenery.Sheet];

    private protected override IReadOnlyList<Scenery> Sceneries => CountryScenery.All;

    protected override Vector2 Exit { get; } = new(0, 15);

    private protected override void Build(StageObject root, Scenery scenery)
    {
        var land = root.Add(new Scrolling(Vector3.UnitX)).Add(scenery.Far, CountryScenery.Length, FarSpeed);
        if (scenery.Heaven != null)
            root.Put("Heaven", new SpriteRenderer(scenery.Heaven), Screen.Spot(1420, 270));
        land.Add(scenery.Near!, CountryScenery.Length, NearSpeed);
    }
}
