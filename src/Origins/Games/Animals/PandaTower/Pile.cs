namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>All blocks that stand, lie or fall on the board.</summary>
sealed class Pile(Site site) : Component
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
        if (!blocks.Remove(block))
            return;
        (calm, Changes) = (0, Changes + 1);
        Weigh();
    }

    public void Landed(Block block)
    {
        (calm, Changes) = (0, Changes + 1);
        block.Wobble();
        Weigh();
    }

    /// <summary>Whatever stands now stays so, until somebody adds something or takes it away.</summary>
    public void Settle() => blocks.ForEach(block => block.Settle());

    public void Loosen() => blocks.ForEach(block => block.Loosen());

    /// <summary>
    /// The place for a block over a finger. Where it would just so tip, or just so stand, half a cell beside it is meant;
    /// where it would be half in another block, half a cell over or beside that; and where it would be wholly in one, the
    /// place on top of that.
    /// </summary>
    public Placed Aim(BlockKind kind, Vector2 finger)
    {
        var (place, standing) = (site.Nearest(kind, finger), Standing);
        var isFree = Foreman.IsFree(site.Level, standing, place);
        if (isFree ? !IsOnEdge(place) : Foreman.MeetsLantern(site.Level, place))
            return place;
        var around = ((int[])[0, -1, 1]).Select(way => place with { Column = place.Column + way });
        if (!isFree)
            around = around.Append(place with { Row = place.Row + 1 });
        return around
                .Where(near => Foreman.IsFree(site.Level, standing, near))
                .MinBy(near => (IsOnEdge(near), Vector2.Distance(site.MiddleOf(near), finger)))
            ?? Above(place).FirstOrDefault(over => Foreman.IsFree(site.Level, standing, over))
            ?? place;

        IEnumerable<Placed> Above(Placed place) =>
            Enumerable
                .Range(place.Row, site.Level.Height * Placed.Halves - place.Row)
                .Select(row => place with { Row = row })
                .TakeWhile(over => !Foreman.MeetsLantern(site.Level, over));

        bool IsOnEdge(Placed place) =>
            !standing.Exists(place.Completes) && Balance.IsOnEdge([.. standing, Foreman.Fall(standing, place)]);
    }

    public bool IsFree(Placed place) => Foreman.IsFree(site.Level, Standing, place);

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
        if (IsCalm)
            Settle();
        var standing = Standing;
        // What carries another one stays.
        foreach (var block in blocks)
            block.Draggable =
                !block.IsLoose
                && (
                    block.Place is not { } place
                    || !standing.Exists(above =>
                        above.Row == place.Top && above.Column < place.Right && above.Right > place.Column
                    )
                );
    }

    // What a builder would trust stands like a wall. For all else, weight decides.
    void Weigh()
    {
        var all = blocks.FindAll(block => block.State == BlockState.Standing);
        var places = all.Select(block => block.Place).OfType<Placed>().ToList();
        if (places.Count == all.Count && Balance.Stands(places))
            Settle();
        else
            Loosen();
    }
}
