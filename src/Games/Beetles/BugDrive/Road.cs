namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>
/// The ways of a maze in paper, between hedges. They grow other plants behind each leaf, and somebody lives beside it.
/// </summary>
sealed class Road(Maze maze, Dressing dressing) : Component
{
    const float Width = 1.55f;
    const float RimWidth = 1.95f;
    const int HedgeDepth = 3;
    const int LowestRowOfLawn = -1;
    const float Astray = 0.18f;
    const float SizeOfNeighbour = 0.9f;

    static readonly Rgba shade = (Rgba)Colour.Ink with { A = 0.3f };

    readonly Dictionary<int, StageObject> neighbours = [];
    int driven;

    /// <summary>The way that lies behind the bug is closed, and in the shade. Whoever lives there comes to look.</summary>
    public void CloseBehind(Cell bug)
    {
        var step = maze.StepOf(bug);
        var line = Object.Put("Shade", new PaperLine(Width) { Colour = shade, Order = 3 });
        foreach (var cell in maze.Way.Skip(driven).Take(step - driven))
        {
            maze.Close(cell);
            line.Add(cell.Place);
        }
        Bar(maze.Way[step - 1], maze.Way[step]);
        driven = step;
        if (!neighbours.TryGetValue(step, out var neighbour))
            return;
        BugDriveAudioDB.SFX_PopUp.Play();
        Particles.Burst(dressing.Crumbs, neighbour.Position.AsVector2());
        neighbour.ScaleTo(SizeOfNeighbour, 0.5f).Eased(Ease.OutBack);
        neighbour.JumpUp(0.5f, 0.5f);
    }

    /// <summary>Something slides between two places.</summary>
    public SpriteRenderer Bar(Cell one, Cell other)
    {
        BugDriveAudioDB.SFX_LogSliding.Play();
        var place = (one.Place + other.Place) / 2;
        var bar = Object.Put("Bar", new SpriteRenderer(dressing.Barrier) { Order = 7 }, place);
        bar.Object.LocalAngle = one.Y == other.Y ? 90 : 0;
        bar.Object.LocalScale = default;
        bar.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        return bar;
    }

    protected override void OnCreated()
    {
        foreach (var (i, (place, part)) in Hedges().Index())
        {
            var astray = new Vector2(Chance.Range(-Astray, Astray), Chance.Range(-Astray, Astray));
            var hedge = dressing.Hedges[(2 * part + i % 2) % dressing.Hedges.Length];
            Object
                .Put("Hedge", new SpriteRenderer(hedge), place + astray)
                .Sized(Chance.Range(0.92f, 1.2f))
                .Object.LocalAngle = i * 75;
        }
        List<Cell[]> ways =
        [
            [.. maze.Way],
        ];
        foreach (var branch in maze.Branches)
            ways.Add([maze.JunctionOf(branch[0]), .. branch]);
        ways.ForEach(way => Pave(way, RimWidth, dressing.RimColour, order: 1));
        ways.ForEach(way => Pave(way, Width, dressing.RoadColour, order: 2));
        Object.Put("Goal", new SpriteRenderer(BugProps.Goal) { Order = 3 }, maze.Way[^1].Place);
        foreach (var (number, step) in maze.Leaves.Index())
            Settle(dressing.Neighbours[number % dressing.Neighbours.Length], step);
    }

    // Out of sight at first.
    void Settle(Sprite neighbour, int step)
    {
        var free = Cell.Directions.Select(way => maze.Way[step] + way).Where(cell => !maze.IsOpen(cell)).ToList();
        if (free is not [var home, ..])
            return;
        neighbours[step] = Object
            .Put("Neighbour", new SpriteRenderer(neighbour) { Order = 4 }, home.Place)
            .With(new Toy(() => BugDriveAudioDB.SFX_BugWaving.Play()))
            .Object;
        neighbours[step].LocalScale = default;
    }

    void Pave(Cell[] way, float width, string colour, int order)
    {
        var line = Object.Put("Way", new PaperLine(width) { Colour = colour, Order = order });
        foreach (var cell in way)
            line.Add(cell.Place);
    }

    // In every free cell near the way, but not on the lawn where the bugs wait. The part is so many leaves on.
    IEnumerable<(Vector2 Place, int Part)> Hedges()
    {
        var near = new Dictionary<Cell, int>();
        foreach (var (step, cell) in maze.Way.Index())
            for (var x = -HedgeDepth; x <= HedgeDepth; x++)
            for (var y = -HedgeDepth; y <= HedgeDepth; y++)
                near.TryAdd(cell + new Cell(x, y), maze.Leaves.Count(leaf => leaf < step));
        return near.Where(each => !maze.IsOpen(each.Key) && each.Key.Y is > 0 or < LowestRowOfLawn)
            .Select(each => (each.Key.Place, each.Value));
    }
}
