namespace Corvanta.Stage;

/// <summary>In cells of one size, as one reads. Each child keeps its own size in the middle of its cell.</summary>
public sealed class Grid(Vector2 cell, Vector2 gap = default) : Layout
{
    /// <summary>Unless set, as many as fit.</summary>
    public int? Columns { get; init; }

    private protected override (Vector2[], Vector2) Plan(List<Panel> panels, Vector2 room)
    {
        var step = cell + gap;
        var columns = Math.Max(1, Columns ?? (int)((room.X + gap.X) / step.X + 0.001f));
        var used = new Vector2(Math.Min(columns, panels.Count), (panels.Count + columns - 1) / columns);
        Vector2[] centres = [.. panels.Select((_, i) => new Vector2(i % columns, i / columns) * step + cell / 2)];
        return (centres, Vector2.Max(Vector2.Zero, used * step - gap));
    }
}
