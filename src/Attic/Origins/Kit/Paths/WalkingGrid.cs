using Cell = (int Column, int Row);

namespace Corvanta.Zadarid;

/// <summary>
/// A floor about its object, in cells. One can walk where nothing of one layer lies; where something of another does is
/// garden. It finds ways and places, and shows them.
/// </summary>
public sealed class WalkingGrid(Vector2 size, float nodeRadius, int unWalkableLayer, int gardenLayer) : Component
{
    // What only touches a cell does not stand in its way.
    const float Slack = 0.1f;

    readonly Dictionary<Cell, StageObject> visuals = [];
    readonly HashSet<Cell> walkable = [];
    readonly HashSet<Cell> garden = [];

    /// <summary>What lies on a cell that is shown. It looks to the right.</summary>
    public Template? cellPrefab { get; init; }

    int Columns => (int)MathF.Round(size.X / (2 * nodeRadius));

    int Rows => (int)MathF.Round(size.Y / (2 * nodeRadius));

    Vector2 Corner => Object.Position.AsVector2() - size / 2;

    /// <summary>Looks again at what lies about.</summary>
    public void UpdateGrid()
    {
        walkable.Clear();
        garden.Clear();
        for (var column = 0; column < Columns; column++)
        for (var row = 0; row < Rows; row++)
        {
            if (!Has(unWalkableLayer, (column, row)))
                walkable.Add((column, row));
            if (Has(gardenLayer, (column, row)))
                garden.Add((column, row));
        }
    }

    /// <summary>None if one can't walk anywhere.</summary>
    public Vector2? GetRandomWalkablePosition() => AnyOf(walkable);

    /// <inheritdoc cref="GetRandomWalkablePosition"/>
    /// <param name="isGarden">In the garden, or outside.</param>
    public Vector2? GetRandomGardenPosition(bool isGarden) =>
        AnyOf(walkable.Where(cell => garden.Contains(cell) == isGarden));

    /// <summary>From cell to cell, without the first; empty if no way leads there.</summary>
    public List<Vector2> FindPath(Vector2 from, Vector2 to) =>
        [.. CellPaths.Find(walkable, [CellAt(from)], [CellAt(to)]).Skip(1).Select(PlaceOf)];

    public void ShowPath(IReadOnlyList<Vector2> path)
    {
        InvisibleAllPaths();
        foreach (var (before, here) in path.Zip(path.Skip(1)))
        {
            var cell = CellAt(here);
            if (!visuals.TryGetValue(cell, out var visual) && cellPrefab != null)
                visual = visuals[cell] = cellPrefab.Copy(Object);
            if (visual == null)
                continue;
            (visual.Position, visual.Angle, visual.IsOn) = (new Vector3(here, 0), Angles.Of(here - before), true);
        }
    }

    public void InvisibleAllPaths()
    {
        foreach (var visual in visuals.Values)
            visual.IsOn = false;
    }

    protected override void OnCreated() => UpdateGrid();

    bool Has(int layer, Cell cell) =>
        Geometry.InCircle(PlaceOf(cell), nodeRadius - Slack, ColliderFilter.OnLayers(layer)).Count > 0;

    Vector2? AnyOf(IEnumerable<Cell> cells) =>
        cells.ToList() is { Count: > 0 } some ? PlaceOf(Chance.Pick(some)) : null;

    Vector2 PlaceOf(Cell cell) => Corner + new Vector2(2 * cell.Column + 1, 2 * cell.Row + 1) * nodeRadius;

    Cell CellAt(Vector2 place) =>
        (
            Math.Clamp((int)MathF.Floor((place.X - Corner.X) / (2 * nodeRadius)), 0, Columns - 1),
            Math.Clamp((int)MathF.Floor((place.Y - Corner.Y) / (2 * nodeRadius)), 0, Rows - 1)
        );
}
