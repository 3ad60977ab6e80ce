namespace Corvanta.Look;

/// <summary>
/// A jointed puppet: its parts, listed from the root outwards, with their pictures on a sheet. An <see cref="Actor"/>
/// brings it to life; the scene names it among its needs.
/// </summary>
/// <param name="sheet">From <see cref="NewSheet"/>.</param>
public sealed partial class Puppet(string name, Sheet sheet) : Asset
{
    internal const string GroundShadow = "ground";

    readonly List<PuppetPart> parts = [];
    Dictionary<string, Motion>? ownMotions;

    public override string Name => name;

    protected override IEnumerable<Asset> Contents => [sheet];

    public Sheet Sheet => sheet;

    /// <summary>What it turns into for motions that are seen from the side.</summary>
    public Puppet? Profile { get; private set; }

    /// <summary>Every motion it knows.</summary>
    public IEnumerable<Motion> Clips =>
        MotionScript
            .Common.Keys.Union(ownMotions?.Keys.ToArray() ?? [])
            .Where(heading => !heading.Contains('.') || heading.StartsWith(name + '.'))
            .Select(heading => heading.Split('.')[^1])
            .Distinct()
            .Select(Clip);

    internal List<PuppetPart> Parts => parts;

    /// <summary>The parts that show something, back to front.</summary>
    internal PuppetPart[] ByDepth => field ??= [.. parts.Where(part => part.Paint != null).OrderBy(part => part.Z)];

    internal float ShadowWidth { get; private set; } = 150;

    /// <summary>A new sheet for a family of puppets, with their shadow on the ground.</summary>
    /// <param name="zoom">The largest size at which they appear.</param>
    public static Sheet NewSheet(string name, float zoom = 1)
    {
        var sheet = new Sheet(name) { Zoom = zoom };
        sheet.Add(GroundShadow, c => c.Ground(0, 0, 100), area: new(-62, -12, 74, 16));
        return sheet;
    }

    /// <summary>Adds a part. Angles are degrees; for limbs 0 is hanging, 90 level and 180 up, on both sides alike.</summary>
    /// <param name="on">The part it hangs on.</param>
    /// <param name="at">Its pivot on that part.</param>
    /// <param name="z">Higher covers lower.</param>
    /// <param name="looks">The names of its exchangeable pictures, with spaces between; "none" hides it.</param>
    /// <param name="lift">Its height above the paper below.</param>
    /// <param name="rest">Its usual angle.</param>
    /// <param name="limit">Its furthest turns; for the face, how far it moves to gaze.</param>
    /// <param name="late">Seconds that it comes behind a motion.</param>
    /// <param name="loose">How much it trails by inertia.</param>
    /// <param name="sway">Degrees of a gentle endless swing.</param>
    /// <param name="soft">It is squashed together with its parent.</param>
    /// <param name="hop">It jumps off a little, as hats do.</param>
    /// <param name="like">It uses the pictures of this other part.</param>
    public Puppet Part(
        string name,
        string on = "",
        (float X, float Y) at = default,
        int z = 0,
        Action<SKCanvas, string>? draw = null,
        string looks = "",
        float lift = 3,
        float rest = 0,
        (float Min, float Max)? limit = null,
        float late = 0,
        float loose = 0,
        float sway = 0,
        bool soft = false,
        bool hop = false,
        string like = ""
    )
    {
        var part = new PuppetPart(name, parts.Count)
        {
            On = on == "" ? -1 : Need(on).Id,
            At = new Vector2(at.X, at.Y),
            Z = z,
            Rest = rest,
            Min = limit?.Min ?? -200,
            Max = limit?.Max ?? 200,
            Late = late,
            Loose = loose,
            Sway = sway,
            IsSoft = soft,
            Hops = hop,
        };
        parts.Add(
            like != "" ? Twin(part, Need(like))
            : draw != null ? Painted(part, draw, looks.Split(' '), lift)
            : part
        );
        return this;
    }

    /// <summary>The same part left and right: nameL at (-x, y), nameR at (x, y).</summary>
    /// <param name="zR">Of the right one, if it differs.</param>
    /// <param name="twoParents">They hang on a pair themselves, both at (x, y).</param>
    public Puppet Pair(
        string name,
        string on,
        (float X, float Y) at,
        int z,
        Action<SKCanvas, string> draw,
        string looks = "",
        float lift = 3,
        float rest = 0,
        (float Min, float Max)? limit = null,
        float late = 0,
        int? zR = null,
        bool twoParents = false
    )
    {
        var (left, right) = twoParents ? (on + "L", on + "R") : (on, on);
        Part(name + "L", left, (twoParents ? at.X : -at.X, at.Y), z, draw, looks, lift, rest, limit, late);
        return Part(name + "R", right, at, zR ?? z, rest: rest, limit: limit, late: late, like: name + "L");
    }

    /// <summary>The width of its shadow on the ground.</summary>
    public Puppet Ground(float width)
    {
        ShadowWidth = width;
        return this;
    }

    /// <summary>Makes this the side view of another puppet on the same sheet.</summary>
    public Puppet ProfileOf(Puppet front) => front.Profile = this;

    /// <summary>Gives it motions of its own, written as in Motions.txt. They go before the common ones.</summary>
    public Puppet Knowing(string motions)
    {
        ownMotions ??= [];
        foreach (var (heading, motion) in MotionScript.Read(motions))
            ownMotions[heading] = motion;
        return this;
    }

    /// <summary>Its way of doing a motion, for an animator or a timeline.</summary>
    public Motion Clip(string motion) =>
        FindMotion(motion) ?? throw new ArgumentException($"{name} knows no motion \"{motion}\".");

    public bool Has(string part) => IndexOf(part) >= 0;

    internal Motion? FindMotion(string motion) =>
        ownMotions?.GetValueOrDefault($"{name}.{motion}")
        ?? ownMotions?.GetValueOrDefault(motion)
        ?? MotionScript.Common.GetValueOrDefault($"{name}.{motion}")
        ?? MotionScript.Common.GetValueOrDefault(motion);

    /// <summary>The number of the part with this name, or -1.</summary>
    internal int IndexOf(string part)
    {
        for (var i = 0; i < parts.Count; i++)
            if (parts[i].Name == part)
                return i;
        return -1;
    }

    internal PuppetPart Need(string part) =>
        IndexOf(part) is >= 0 and var i ? parts[i] : throw new ArgumentException($"{name} has no part \"{part}\".");

    static PuppetPart Twin(PuppetPart part, PuppetPart other) =>
        part with
        {
            Looks = other.Looks,
            Sprites = other.Sprites,
            Paint = other.Paint,
        };

    PuppetPart Painted(PuppetPart part, Action<SKCanvas, string> draw, string[] looks, float lift)
    {
        return part with { Looks = looks, Paint = draw, Sprites = Array.ConvertAll(looks, SpriteOf) };

        Sprite? SpriteOf(string look) =>
            look == "none"
                ? null
                : sheet.Add($"{name}.{part.Name}.{look}", c => draw(c, look), lift, part.Rest * part.Side);
    }
}
