namespace Corvanta.LoadingScreens;

/// <summary>
/// Near the moon. Comets are grains of corn: the longer a finger warms one, the more comes out of it. All of it falls into
/// one bag, which the hero empties at the end.
/// </summary>
[Scene("BlowingUpRocketsReskin")]
public sealed class PoppingComets : Fireworks
{
    protected override IEnumerable<Asset> Needs => [.. base.Needs, CometScenery.Sheet];

    const int MostInTheBag = 46;
    const int InARow = 7;

    static readonly Vector2 bag = Screen.Spot(1540, 1150);

    readonly List<SpriteRenderer> heap = [];

    protected override bool Swell => true;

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

    /// <summary>There is little to hold him down. He takes the popcorn along.</summary>
    protected override Beat Go(Actor hero, float seconds)
    {
        foreach (var (i, corn) in heap.Index())
            corn.JumpTo(hero.Bounds.Centre, 1, 0.5f).After(0.03f * i).Then(corn.Object.Destroy);
        return hero.JumpTo(new Vector2(12, -2), 4, seconds);
    }

    protected override void CastBehindRockets() =>
        Put("Space", new SpriteRenderer(CometScenery.Space), Screen.Spot(0, 0));

    protected override void CastInFront()
    {
        Put("Moon", new SpriteRenderer(CometScenery.Moon), Screen.Spot(0, 0));
        Put("Bag", new SpriteRenderer(CometScenery.Bag) { Order = 20 }, bag);
    }

    protected override void Unfold(Vector2 place, float size)
    {
        for (var piece = 0; piece < MathF.Round(4 * size - 2) && heap.Count < MostInTheBag; piece++)
        {
            var (row, column) = (heap.Count / InARow, heap.Count % InARow);
            var corn = Put("Popcorn", new SpriteRenderer(Chance.Pick(Bursts)) { Order = 10 + row }, place);
            heap.Add(corn.Sized(0.9f));
            var home = bag + new Vector2(0.42f * (column - (InARow - 1) / 2f) * (1 - 0.09f * row), 2.1f + 0.32f * row);
            corn.ScaleTo(0.42f, 0.9f);
            corn.JumpTo(home, Chance.Range(1.2f, 2.4f), Chance.Range(0.8f, 1.2f));
        }
    }

    protected override void Dress(Actor hero) =>
        hero.Pin("head").Put("Helmet", new SpriteRenderer(CometScenery.Helmet));
}
