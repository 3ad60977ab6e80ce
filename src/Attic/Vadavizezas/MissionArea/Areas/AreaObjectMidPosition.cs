namespace Corvanta.MissionArea;

/// <summary>Stands an element in one of the midground's rows, which count from 1, the farthest first.</summary>
public sealed class AreaObjectMidPosition : Component
{
    const float RowDepth = .01f;
    const float SamePlace = .00001f;
    const float SameColumn = .001f;
    const float GroundMargin = 5;

    // So many spacings to the left: with others at all of these, it draws its row again.
    static readonly int[] repeatsAt = [1, 3, 6];

    public bool useRange { get; init; }
    public MinMax rowRange { get; init; } = new(1, 5);
    public IReadOnlyList<int> rows { get; init; } = [1, 2, 3, 4, 5];
    public int repetitionTry { get; private set; } = 3;
    public float GroundHeight { get; private set; }

    /// <summary>False if another stands at that very place.</summary>
    public bool SetRowValues(IReadOnlyList<float> midValues, float spacing, float groundHeight)
    {
        GroundHeight = groundHeight - GroundMargin;
        var others = Find.All<AreaObjectMidPosition>()
            .Where(other => other != this)
            .Select(other => other.Object.Position)
            .ToList();
        var row = ChooseRow();
        for (; repetitionTry > 0 && CheckRepetitionInSameRow(others, spacing); repetitionTry--)
            row = ChooseRow();
        var place = Object.Position = new(Object.Position.X, midValues[row - 1], -RowDepth * row);
        return others.TrueForAll(other => Vector3.Distance(other, place) > SamePlace);
    }

    int ChooseRow() => useRange ? (int)rowRange.Random() : rows[RandomGenerator.Range(0, rows.Count)];

    bool CheckRepetitionInSameRow(List<Vector3> others, float spacing) =>
        repeatsAt.Sum(steps =>
            others.Count(other => MathF.Abs(Object.Position.X - steps * spacing - other.X) < SameColumn)
        ) >= repeatsAt.Length;
}
