namespace Corvanta.HQ.Memories;

/// <summary>How so many pictures hang on their lines: few are large, many hang in two rows.</summary>
readonly record struct MemoryWall(int Count, int InARow, float Size)
{
    const int MostInARow = 6;
    const int MostInOneRow = 4;
    const float Room = 1800;

    public static MemoryWall For(int count)
    {
        var inARow = count <= MostInOneRow ? count : Math.Clamp((count + 1) / 2, MostInOneRow, MostInARow);
        return new(count, inARow, count <= MostInOneRow ? 2.1f : 0.6f + 4.4f / inARow);
    }

    public int Rows => (Count - 1) / InARow + 1;

    public Vector2 LineOf(int row) => Screen.Spot(960, MiddleOf(row)) + new Vector2(0, Memory.BelowLine * Size);

    public Vector2 PlaceOf(int index)
    {
        var (row, place) = (index / InARow, index % InARow);
        var inThisRow = Math.Min(InARow, Count - row * InARow);
        var apart = Room / InARow;
        return Screen.Spot(960 + (place - (inThisRow - 1) / 2f) * apart, MiddleOf(row) + (place % 2 == 0 ? 0 : 16));
    }

    float MiddleOf(int row) => Rows == 1 ? 500 : 330 + row * 370;
}
