namespace Corvanta.LoadingScreens;

/// <summary>Above the roofs of a town. Each rocket draws something else into the night.</summary>
[Scene("CatchingFireworks")]
public sealed class CatchingFireworks : Fireworks
{
    protected override IEnumerable<Asset> Needs => [.. base.Needs, TownScenery.Sheet];

    protected override IReadOnlyList<Sprite> Rockets => TownScenery.Rockets;

    protected override IReadOnlyList<Sprite> Bursts => TownScenery.Drawings;

    protected override SoundClip Bang { get; } = SoundClip.At("Effects/fireworks.ogg");

    protected override ParticleKind Sparks { get; } =
        ParticleKind.Stars with
        {
            Burst = 26,
            Speed = (5, 11),
            Colours = [Colour.Marigold, Colour.Rose, Colour.Egg, Colour.Cream],
        };

    protected override Vector2 Lookout { get; } = new(-0.4f, -4.4f);

    protected override Beat Go(Actor hero, float seconds) => hero.MoveYTo(-9, seconds);

    protected override void CastBehindRockets()
    {
        Put("Sky", new SpriteRenderer(TownScenery.Sky), Screen.Spot(0, 0));
        Put("Town", new SpriteRenderer(TownScenery.Town), Screen.Spot(0, 0));
    }

    protected override void CastInFront() => Put("Roofs", new SpriteRenderer(TownScenery.Roofs), Screen.Spot(0, 0));
}
