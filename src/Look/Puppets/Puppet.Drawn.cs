namespace Corvanta.Look;

// A puppet inside a drawing.
public sealed partial class Puppet
{
    /// <summary>Draws it once, without a stage, as it stands in this pose. The feet are at (x, y).</summary>
    public void Draw(SKCanvas c, float x, float y, float size, Pose pose, bool flip = false, float tilt = 0)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(tilt);
        c.Scale(flip ? -size : size, size);
        var papers = Place(pose);
        foreach (var part in ByDepth)
        {
            if (LookIn(part, pose) is not { } look)
                continue;
            c.Save();
            c.Concat(ForCanvas(papers[part.Id]));
            part.Paint!(c, look);
            c.Restore();
        }
        c.Restore();
    }

    internal static SKMatrix ForCanvas(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    /// <summary>None for a part that is not worn.</summary>
    static string? LookIn(PuppetPart part, Pose pose) =>
        part switch
        {
            { Name: "eyes" } => pose.Eyes,
            { Name: "mouth" } => pose.Mouth,
            { IsColoured: true } => pose.Shell,
            _ when part.Looks.Contains(pose.Costume) => pose.Costume,
            _ => part.Looks[0] == "none" ? null : part.Looks[0],
        };

    Matrix3x2[] Place(Pose pose)
    {
        var bones = new Matrix3x2[parts.Count];
        var papers = new Matrix3x2[parts.Count];
        foreach (var part in parts)
        {
            var joint = pose[part.Name];
            var at = part.At + new Vector2(joint.Dx, joint.Dy);
            if (part.Name == "face")
                at += new Vector2(pose.Lx, pose.Ly * .8f) * part.Max;
            var (onBone, onPaper) =
                part.On < 0 ? (Matrix3x2.Identity, Matrix3x2.Identity) : (bones[part.On], papers[part.On]);
            var turn = Matrix3x2.CreateRotation((joint.Rot + part.Rest * part.Side) * MathF.PI / 180);
            var bone = turn * (part.IsSoft ? onPaper : onBone);
            bone.Translation = Vector2.Transform(at, onPaper);
            bones[part.Id] = bone;
            papers[part.Id] = Matrix3x2.CreateScale(joint.Sx, joint.Sy) * bone;
        }
        return papers;
    }
}
