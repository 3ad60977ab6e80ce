namespace Corvanta.LoadingScreens;

/// <summary>Near the moon. Comets are grains of corn, and everybody knows what becomes of those.</summary>
[Scene("BlowingUpRocketsReskin")]
public sealed class PoppingComets : Fireworks
{
    protected override IEnumerable<Asset> Needs => [.. base.Needs, CometScenery.Sheet];

    protected override IReadOnlyList<Sprite> Rockets => CometScenery.Comets;

    protected override IReadOnlyList<Sprite> Bursts => CometScenery.Popcorn;

    protected override SoundClip Bang { get; } = SoundClip.At("Effects/stretch-pop.ogg");

    protected override ParticleKind Sparks { get; } =
        new([PaperBits.Puff], [Colour.Cream, "#FFE9B0"])
        {
            Burst = 16,
            Size = (0.3f, 0.7f),
            Speed = (4, 9),
            Gravity = 3,
            Spin = 200,
        };

    protected override Vector2 Lookout { get; } = new(-0.4f, -4.5f);

    /// <summary>There is little to hold him down.</summary>
    protected override Beat Go(Actor hero, float seconds) => hero.JumpTo(new Vector2(12, -2), 4, seconds);

    protected override void CastBehindRockets() =>
        Put("Space", new SpriteRenderer(CometScenery.Space), Screen.Spot(0, 0));

    protected override void CastInFront() => Put("Moon", new SpriteRenderer(CometScenery.Moon), Screen.Spot(0, 0));

    protected override void Dress(Actor hero) =>
        hero.Pin("head").Put("Helmet", new SpriteRenderer(CometScenery.Helmet));
}
