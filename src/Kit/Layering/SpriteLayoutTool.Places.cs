namespace Corvanta;

// Where each copy stands.
public sealed partial class SpriteLayoutTool
{
    int StackWidth => (int)MathF.Round(MathF.Sqrt(Math.Max(0, AmountToGenerate - 1)));

    Vector3? PlaceOf(Seat seat)
    {
        if (Layout == SpriteLayouts.Custom)
            return Object.ToWorld(CustomPositions.Looped(seat.Index % Math.Max(1, CustomPositions.Count)));
        var row = InRow(seat);
        var offset = Layout switch
        {
            SpriteLayouts.Horizontal => row with { Y = 0 },
            SpriteLayouts.Vertical => row with { X = 0 },
            SpriteLayouts.Diagonal => -row,
            SpriteLayouts.DiagonalReversed => new Vector2(
                row.X - 2 * seat.Growth * (seat.Scale.X + seat.Index),
                -row.Y
            ),
            SpriteLayouts.Circle => OnCircle(seat),
            SpriteLayouts.Stack => InStack(seat),
            _ => InGrid(seat),
        };
        return offset is { } found ? Object.Position + new Vector3(found, 0) : null;
    }

    Vector2 InRow(Seat seat) => seat.Cell * (seat.Index - AmountToGenerate / 2) + seat.Drift + seat.Gap * seat.Index;

    Vector2 OnCircle(Seat seat) =>
        -Angles.Direction(360f * seat.Index / AmountToGenerate) * (seat.Gap.X + (seat.Cell.X + seat.Cell.Y) / 2);

    // The pile grows by slopes: each begins on the ground, right of the one before, and leans on it.
    Vector2 InStack(Seat seat)
    {
        var (slope, step) = (0, seat.Index);
        while (step > slope)
            step -= ++slope;
        var pitch = seat.Cell + seat.Gap;
        return pitch * new Vector2(slope - step / 2f, step / 2f)
            - seat.Drift
            - StackWidth * new Vector2(pitch.X, seat.Gap.Y) / 2;
    }

    Vector2? InGrid(Seat seat)
    {
        if (GridSize.X < 1 || GridSize.Y < 1 || seat.Index >= GridSize.X * GridSize.Y)
            return null;
        var (outer, inner) = Math.DivRem(seat.Index, GridSize.Y);
        var byColumns = GridSorting == GridSorts.Horizontal;
        var (column, row) = byColumns ? (outer, inner) : (inner, outer);
        var way = Layout == SpriteLayouts.GridReversed ? -1 : 1;
        var gaps = seat.Gap * new Vector2(column, -row) * (byColumns ? new Vector2(way, 1) : new Vector2(1, way));
        var step = seat.Cell * new Vector2(way, -1);
        return step * new Vector2(column - GridSize.X / 2, row - GridSize.Y / 2)
            - seat.Growth * (seat.Scale - step + new Vector2(outer, inner))
            + gaps;
    }

    readonly record struct Seat(int Index, Vector2 Cell, Vector2 Gap, float Growth, Vector2 Scale)
    {
        /// <summary>The room that growing copies take.</summary>
        public Vector2 Drift => Growth * (Cell + Scale + new Vector2(Index));
    }
}
