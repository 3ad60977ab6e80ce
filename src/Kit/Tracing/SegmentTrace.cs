namespace Corvanta.PerfectTracingTool;

/// <summary>One stroke of a letter, and how far along it a finger has come: it follows the finger, and counts no points.</summary>
public sealed class SegmentTrace
{
    // Where a stroke comes back the way it went, a trembling finger must not be taken for one that has turned.
    const float CostOfHaste = 0.2f;

    readonly Vector2[] line;
    readonly float[] distances;

    /// <param name="line">At least two points, none of them the same as its neighbour.</param>
    public SegmentTrace(Vector2[] line)
    {
        this.line = line;
        distances = new float[line.Length];
        for (var i = 1; i < line.Length; i++)
            distances[i] = distances[i - 1] + Vector2.Distance(line[i - 1], line[i]);
    }

    public IReadOnlyList<Vector2> Line => line;

    public float Length => distances[^1];

    /// <summary>The way that lies behind the finger.</summary>
    public float Done { get; private set; }

    public float Rest => Length - Done;

    public Vector2 Tip => PointAt(Done);

    public Vector2 PointAt(float distance)
    {
        var step = StepAt(distance);
        var share = (distance - distances[step]) / (distances[step + 1] - distances[step]);
        return Vector2.Lerp(line[step], line[step + 1], Math.Clamp(share, 0, 1));
    }

    /// <summary>Where it leads there, with length 1.</summary>
    public Vector2 DirectionAt(float distance)
    {
        var step = StepAt(distance);
        return Vector2.Normalize(line[step + 1] - line[step]);
    }

    /// <summary>From here to the end.</summary>
    public List<Vector2> WayAhead() => [Tip, .. line.Skip(StepAt(Done) + 1)];

    /// <summary>Comes as near to a finger as it can without skipping a part. False if that is not within reach.</summary>
    /// <param name="ahead">So far it may go at once. So far a finger may also have gone back.</param>
    /// <param name="heading">Where the finger is going. Against the writing it leads nowhere, as the wrong way round an o.</param>
    public bool Follow(Vector2 finger, float reach, float ahead, Vector2 heading = default)
    {
        var nearest = Vector2.Distance(finger, Tip);
        var (best, least) = (Done, nearest);
        for (var i = StepAt(Done - ahead); i < line.Length - 1 && distances[i] <= Done + ahead; i++)
        {
            var way = line[i + 1] - line[i];
            var share = Math.Clamp(Vector2.Dot(finger - line[i], way) / way.LengthSquared(), 0, 1);
            var away = Vector2.Distance(finger, line[i] + way * share);
            var place = Math.Max(Done, float.Lerp(distances[i], distances[i + 1], share));
            nearest = Math.Min(nearest, away);
            if (away > reach || Vector2.Dot(way, heading) < 0)
                continue;
            if (away + CostOfHaste * (place - Done) is var cost && cost < least)
                (best, least) = (place, cost);
        }
        if (nearest > reach)
            return false;
        Done = best;
        return true;
    }

    /// <summary>Goes on by itself, or back.</summary>
    public void Advance(float way) => Done = Math.Clamp(Done + way, 0, Length);

    int StepAt(float distance)
    {
        var found = Array.BinarySearch(distances, distance);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, line.Length - 2);
    }
}
