namespace Corvanta.Kit;

/// <summary>A line from corner to corner, along which one can go.</summary>
sealed class MeasuredLine
{
    readonly Vector2[] corners;
    readonly float[] travelled;

    /// <param name="corners">One at least.</param>
    public MeasuredLine(IEnumerable<Vector2> corners)
    {
        this.corners = [.. corners];
        travelled = new float[this.corners.Length];
        for (var i = 1; i < travelled.Length; i++)
            travelled[i] = travelled[i - 1] + Vector2.Distance(this.corners[i - 1], this.corners[i]);
        Size = this.corners.Aggregate(Vector2.Max) - this.corners.Aggregate(Vector2.Min);
    }

    public float Length => travelled[^1];

    public Vector2 Size { get; }

    /// <summary>For who walks along it in steps of about this length, straight from one to the next.</summary>
    public float LengthInSteps(float step)
    {
        var steps = Math.Max(1, (int)MathF.Round(Length / MathF.Max(step, 1e-6f)));
        return Enumerable
            .Range(0, steps)
            .Sum(i => Vector2.Distance(At(Length * i / steps), At(Length * (i + 1) / steps)));
    }

    /// <summary>Outside its length, its ends.</summary>
    public Vector2 At(float distance)
    {
        var found = Array.BinarySearch(travelled, distance);
        var next = found >= 0 ? found : ~found;
        if (next == 0 || next == corners.Length)
            return corners[Math.Min(next, corners.Length - 1)];
        var piece = travelled[next] - travelled[next - 1];
        return Vector2.Lerp(corners[next], corners[next - 1], piece > 0 ? (travelled[next] - distance) / piece : 0);
    }
}
