using System.Numerics;

namespace Corvanta.Look.Stage;

/// <summary>
/// A jointed puppet: parts listed from the root outwards. Everything a puppet is stands in one place.
/// </summary>
public sealed class Puppet(string name, Sheet sheet)
{
    public readonly string Name = name;
    public readonly Sheet Sheet = sheet;
    public readonly List<PuppetPart> Parts = [];
    public PuppetPart[] ByDepth = [];
    public float Width = 150; // of the shadow on the ground

    /// <summary>
    /// On: parent · at: pivot on the parent · z: who covers whom · looks: exchangeable pictures ("none" hides) ·
    /// lift: height above the sheet below rest: usual angle · limit: furthest turn · late: seconds behind the
    /// keys · loose: follows by inertia · sway: gentle endless swing soft: squashed together with its parent ·
    /// hop: jumps off a little (hats) · like: uses the pictures of another part.
    /// </summary>
    public Puppet Part(
        string name,
        string on = "",
        (float x, float y) at = default,
        int z = 0,
        Action<SKCanvas, string>? draw = null,
        string looks = "",
        float lift = 3,
        float rest = 0,
        (float, float)? limit = null,
        float late = 0,
        float loose = 0,
        float sway = 0,
        bool soft = false,
        bool hop = false,
        string like = ""
    )
    {
        int side = name.EndsWith('R') ? -1 : 1;
        var (min, max) = limit ?? (-200, 200);
        var p = new PuppetPart
        {
            Name = name,
            Id = Parts.Count,
            On = on == "" ? -1 : Index(on),
            At = new(at.x, at.y),
            Z = z,
            Side = side,
            Rest = rest,
            Min = min,
            Max = max,
            Late = late,
            Loose = loose,
            Sway = sway,
            Soft = soft,
            Hop = hop,
        };
        if (on != "" && p.On < 0)
            throw new ArgumentException($"{Name}: {name} hangs on unknown part {on}");
        if (like != "")
        {
            var o = Parts[Index(like)];
            p.Looks = o.Looks;
            p.Images = o.Images;
            p.Paint = o.Paint;
        }
        else if (draw != null)
        {
            p.Paint = draw;
            p.Looks = looks == "" ? [""] : looks.Split(' ');
            p.Images =
            [
                .. p.Looks.Select(k =>
                    k == "none" ? null : Sheet.Add($"{Name}.{name}.{k}", c => draw(c, k), lift, rest * side)
                ),
            ];
        }
        Parts.Add(p);
        ByDepth = [.. Parts.Where(q => q.Images.Any(i => i != null)).OrderBy(q => q.Z)];
        return this;
    }

    /// <summary>The same part left and right: nameL at (-x, y), nameR at (x, y).</summary>
    public Puppet Pair(
        string name,
        string on,
        (float x, float y) at,
        int z,
        Action<SKCanvas, string> draw,
        string looks = "",
        float lift = 3,
        float rest = 0,
        (float, float)? limit = null,
        float late = 0,
        int zR = int.MinValue,
        bool twoParents = false
    )
    {
        Part(
            name + "L",
            twoParents ? on + "L" : on,
            (twoParents ? at.x : -at.x, at.y),
            z,
            draw,
            looks,
            lift,
            rest,
            limit,
            late
        );
        return Part(
            name + "R",
            twoParents ? on + "R" : on,
            at,
            zR == int.MinValue ? z : zR,
            rest: rest,
            limit: limit,
            late: late,
            like: name + "L"
        );
    }

    /// <summary>
    /// Draws the puppet once, without a stage, as it stands in this pose. The feet are at (x, y).
    /// </summary>
    public void Draw(SKCanvas c, float x, float y, float size, Pose pose, bool flip = false, float tilt = 0)
    {
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(tilt);
        c.Scale(flip ? -size : size, size);
        var bones = new Matrix3x2[Parts.Count];
        var papers = new Matrix3x2[Parts.Count];
        foreach (var p in Parts)
        {
            var joint = pose[p.Name];
            var at = p.At + new Vector2(joint.Dx, joint.Dy);
            if (p.Name == "face")
                at += new Vector2(pose.Lx, pose.Ly * .8f) * p.Max;
            var on =
                p.On < 0 ? Matrix3x2.Identity
                : p.Soft ? papers[p.On]
                : bones[p.On];
            var bone = Matrix3x2.CreateRotation((joint.Rot + p.Rest * p.Side) * MathF.PI / 180) * on;
            bone.Translation = Vector2.Transform(at, p.On < 0 ? Matrix3x2.Identity : papers[p.On]);
            bones[p.Id] = bone;
            papers[p.Id] = Matrix3x2.CreateScale(joint.Sx, joint.Sy) * bone;
        }
        foreach (var p in ByDepth)
        {
            if (p.Paint == null || LookIn(p, pose) is not { } look)
                continue;
            var m = papers[p.Id];
            c.Save();
            c.Concat(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
            p.Paint(c, look);
            c.Restore();
        }
        c.Restore();
    }

    /// <summary>The look of a part in a pose; null = the part is not worn.</summary>
    static string? LookIn(PuppetPart p, Pose pose)
    {
        if (p.Name == "eyes")
            return pose.Eyes;
        if (p.Name == "mouth")
            return pose.Mouth;
        if (p.Coloured)
            return pose.Shell;
        if (p.Looks.Contains(pose.Costume))
            return pose.Costume;
        return p.Looks[0] == "none" ? null : p.Looks[0];
    }

    /// <summary>Width of its shadow on the ground.</summary>
    public Puppet Ground(float width)
    {
        Width = width;
        return this;
    }

    /// <summary>Number of the part with this name, or -1.</summary>
    public int Index(string part) => Parts.FindIndex(p => p.Name == part);
}
