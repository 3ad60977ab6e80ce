namespace Corvanta.Look.Paper;

/// <summary>What a puppet does right now: turns of its joints, eyes, mouth, where it looks.</summary>
public sealed class Pose
{
    public readonly Dictionary<string, JointPose> Joints = [];
    public string Eyes = "open";
    public string Mouth = "smile";
    public float Lx;
    public float Ly;
    public string Shell = Colour.Marigold;
    public string Costume = "";

    /// <summary>Turns, stretches and moves one part; returns the same pose.</summary>
    public Pose Turn(string part, float rot, float sx = 1, float sy = 1, float dx = 0, float dy = 0)
    {
        Joints[part] = new JointPose(rot, sx, sy, dx, dy);
        return this;
    }

    public JointPose this[string n] => Joints.TryGetValue(n, out var j) ? j : new JointPose(0);
}
