namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>The ways of a maze in paper, between hedges.</summary>
sealed class Road(Maze maze, Dressing dressing) : Component
{
    const float Width = 1.55f;
    const float RimWidth = 1.95f;
    const int HedgeDepth = 3;
    const float Astray = 0.18f;

    protected override void OnCreated()
    {
        foreach (var (i, place) in Hedges().Index())
        {
            var astray = new Vector2(Chance.Range(-Astray, Astray), Chance.Range(-Astray, Astray));
            Object
                .Put("Hedge", new SpriteRenderer(dressing.Hedges[i % dressing.Hedges.Length]), place + astray)
                .Sized(Chance.Range(0.92f, 1.2f))
                .Object.LocalAngle = i * 75;
        }
        List<Cell[]> ways =
        [
            [.. maze.Way],
        ];
        foreach (var branch in maze.Branches)
            ways.Add([maze.Way.First(cell => Cell.Directions.Contains(cell - branch[0])), .. branch]);
        ways.ForEach(way => Pave(way, RimWidth, dressing.RimColour, order: 1));
        ways.ForEach(way => Pave(way, Width, dressing.RoadColour, order: 2));
        Object.Put("Goal", new SpriteRenderer(BugProps.Goal) { Order = 3 }, maze.Way[^1].Place);
    }

    void Pave(Cell[] way, float width, string colour, int order)
    {
        var line = Object.Put("Way", new PaperLine(width) { Colour = colour, Order = order });
        foreach (var cell in way)
            line.Add(cell.Place);
    }

    // In every free cell near the way, but not on the lawn where the bugs wait.
    IEnumerable<Vector2> Hedges()
    {
        var near = new HashSet<Cell>();
        foreach (var cell in maze.Way)
            for (var x = -HedgeDepth; x <= HedgeDepth; x++)
            for (var y = -HedgeDepth; y <= HedgeDepth; y++)
                near.Add(cell + new Cell(x, y));
        return near.Where(cell => !maze.IsOpen(cell) && cell.Y > 0).Select(cell => cell.Place);
    }
}
