namespace Corvanta;

/// <summary>
/// A chain of cubic curves that can be bent while it is travelled, in its object's space: joint, handle, handle, joint,
/// and so on. One that stays as it is, and whatever needs a length, is a <see cref="Route"/>.
/// </summary>
public sealed partial class Spline : Component
{
    readonly List<Vector3> points = [];
    readonly List<ControlPointMode> modes = [];

    /// <param name="controlPoints">Three for each curve and one more; without any, a straight line.</param>
    public Spline(params Vector3[] controlPoints)
    {
        if (controlPoints.Length > 0 && (controlPoints.Length < 4 || controlPoints.Length % 3 != 1))
            throw new ArgumentException($"{controlPoints.Length} points make no whole curves.");
        points.AddRange(controlPoints);
        modes.AddRange(Enumerable.Repeat(ControlPointMode.Free, CurveCount + 1));
        if (points.Count == 0)
            Reset();
    }

    /// <summary>How the two handles of a joint keep to each other.</summary>
    public enum ControlPointMode
    {
        Free,
        Aligned,
        Mirrored,
    }

    public int ControlPointCount => points.Count;

    public int CurveCount => (points.Count - 1) / 3;

    /// <summary>Its last joint is its first.</summary>
    public bool Loop
    {
        get;
        set
        {
            field = value;
            if (!value)
                return;
            modes[^1] = modes[0];
            SetControlPoint(0, points[0]);
        }
    }

    public void Reset()
    {
        points.Clear();
        points.AddRange(Enumerable.Range(1, 4).Select(x => x * Vector3.UnitX));
        modes.Clear();
        modes.AddRange([ControlPointMode.Free, ControlPointMode.Free]);
    }

    public Vector3 GetControlPoint(int index) => points[index];

    /// <summary>A joint takes its handles along.</summary>
    public void SetControlPoint(int index, Vector3 point)
    {
        var delta = point - points[index];
        if (Loop && (index == 0 || index == points.Count - 1))
            (points[0], points[1], points[^2], points[^1]) = (point, points[1] + delta, points[^2] + delta, point);
        else if (index % 3 == 0)
            foreach (var handle in new[] { index - 1, index + 1 }.Where(each => each.Between(0, points.Count - 1)))
                points[handle] += delta;
        points[index] = point;
        EnforceMode(index);
    }

    public ControlPointMode GetControlPointMode(int index) => modes[JointOf(index)];

    public void SetControlPointMode(int index, ControlPointMode mode)
    {
        modes[JointOf(index)] = mode;
        if (Loop && IsEnd(JointOf(index)))
            modes[0] = modes[^1] = mode;
        EnforceMode(index);
    }

    public void AddCurve()
    {
        var last = points[^1];
        points.AddRange(Enumerable.Range(1, 3).Select(x => last + x * Vector3.UnitX));
        modes.Add(modes[^1]);
        EnforceMode(points.Count - 4);
        if (!Loop)
            return;
        (points[^1], modes[^1]) = (points[0], modes[0]);
        EnforceMode(0);
    }

    static int JointOf(int index) => (index + 1) / 3;

    static Vector3 Normalised(Vector3 way) => way.Length() > 0.00001f ? Vector3.Normalize(way) : Vector3.Zero;

    bool IsEnd(int joint) => joint == 0 || joint == modes.Count - 1;

    void EnforceMode(int index)
    {
        var joint = JointOf(index);
        if (modes[joint] == ControlPointMode.Free || (!Loop && IsEnd(joint)))
            return;
        var middle = 3 * joint;
        var (before, after) = (joint == 0 ? points.Count - 2 : middle - 1, middle + 1 < points.Count ? middle + 1 : 1);
        var (leading, following) = index <= middle ? (before, after) : (after, before);
        var tangent = points[middle] - points[leading];
        if (modes[joint] == ControlPointMode.Aligned)
            tangent = Normalised(tangent) * Vector3.Distance(points[middle], points[following]);
        points[following] = points[middle] + tangent;
    }
}
