namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The places of one word, in the order of its parts.</summary>
sealed class PivotSet
{
    public List<BlockPivot> Pivots { get; } = [];

    public Vector2 CentreOf(int first, int count) =>
        (Pivots[first].Object.Position + Pivots[first + count - 1].Object.Position).AsVector2() / 2;

    /// <summary>Takes them off the stage, with all that stands on them.</summary>
    public void Clear()
    {
        Pivots.ForEach(pivot => pivot.Object.Destroy());
        Pivots.Clear();
    }
}
