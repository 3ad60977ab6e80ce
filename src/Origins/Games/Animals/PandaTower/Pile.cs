namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>All blocks that stand, lie or fall on the board.</summary>
sealed class Pile(TowerLevel level) : Component
{
    const float CalmSeconds = 0.35f;

    readonly List<Block> blocks = [];
    float calm;

    /// <summary>A block has come down, or has been taken away.</summary>
    public int Changes { get; private set; }

    public IReadOnlyList<Block> Blocks => blocks;

    /// <summary>Nothing has moved for a moment.</summary>
    public bool IsCalm => calm >= CalmSeconds;

    /// <summary>Those that stand where blocks belong.</summary>
    public List<Placed> Standing => [.. blocks.Select(block => block.Place).OfType<Placed>()];

    public void Add(Block block)
    {
        blocks.Add(block);
        calm = 0;
    }

    public void Remove(Block block)
    {
        if (blocks.Remove(block))
            (calm, Changes) = (0, Changes + 1);
    }

    public void Landed(Block block)
    {
        (calm, Changes) = (0, Changes + 1);
        block.Wobble();
    }

    public bool IsFree(Placed place) => Foreman.IsFree(level, Standing, place);

    /// <summary>The half that this one would complete.</summary>
    public Block? HalfFor(Placed place) => blocks.Find(block => block.Place is { } other && place.Completes(other));

    /// <summary>Neither leaning, nor on a lantern or a slope.</summary>
    public bool IsSound(Block block) =>
        block.Place is { } place
        && (
            place.Row == 0
            || Standing.Exists(below =>
                below.Top == place.Row && below.Column < place.Right && below.Right > place.Column
            )
        );

    protected override void Update()
    {
        calm = blocks.TrueForAll(block => block.IsAtRest) ? calm + Clock.Delta : 0;
        var standing = Standing;
        // What carries another one stays.
        foreach (var block in blocks)
            block.Draggable =
                block.Place is not { } place
                || !standing.Exists(above =>
                    above.Row == place.Top && above.Column < place.Right && above.Right > place.Column
                );
    }
}
