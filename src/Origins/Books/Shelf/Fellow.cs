using Corvanta.Look.Cast;

namespace Corvanta.PictureBooks;

/// <summary>
/// Somebody in a book, animal or human: what stays the same from page to page. Feet at (x, y), about 300 high. Joints:
/// body, head, armL, armR, legL, legR; a <see cref="Pose"/> turns them, and moves face and eyes.
/// </summary>
/// <param name="Skin">Of head, hands and, unless it is clothed, the body.</param>
public sealed record Fellow(string Skin)
{
    const float Shoulder = 126;
    const float Hip = 44;

    /// <summary>The paler middle of face and belly of many animals.</summary>
    public string? Belly { get; init; }

    /// <summary>How much longer than a child's the trunk, and how much wider.</summary>
    public float Tall { get; init; } = 1;

    public float Wide { get; init; } = 1;

    /// <summary>The size of an eye, and half the distance between them in eyes.</summary>
    public float Eye { get; init; } = 13;

    public float Gap { get; init; } = 2.1f;

    /// <summary>Sleeves and trousers; without them, they are of skin.</summary>
    public string? Sleeve { get; init; }

    public string? Leg { get; init; }

    /// <summary>Where they are not of skin: wing tips, gloves.</summary>
    public string? Hand { get; init; }

    public string? Shoe { get; init; }

    /// <summary>
    /// In the head's space, whose middle is (0, 0); the head is 156 × 130. Behind it, or before it if it is seen from
    /// behind: ears, long hair.
    /// </summary>
    public Action<SKCanvas, bool>? Behind { get; init; }

    /// <summary>Under the eyes: a snout, a beak. It gets the pose, and draws the mouth too.</summary>
    public Action<SKCanvas, Pose>? Snout { get; init; }

    /// <summary>Over the head: a fringe, glasses, a hat.</summary>
    public Action<SKCanvas>? Top { get; init; }

    /// <summary>What the head looks like from behind, over the bare one.</summary>
    public Action<SKCanvas>? Nape { get; init; }

    /// <summary>Over the trunk, within its outline.</summary>
    public Action<SKCanvas, SKPath>? Clothes { get; init; }

    /// <summary>What of them is not seen from behind: buttons, a bib.</summary>
    public Action<SKCanvas, SKPath>? Front { get; init; }

    /// <summary>Around the place at which it grows.</summary>
    public Action<SKCanvas>? Tail { get; init; }

    SKPath Trunk
    {
        get
        {
            var (w, h) = (Wide, Shoulder * Tall + 18);
            return Blob(
                0,
                -h,
                40 * w,
                -h + 12,
                58 * w,
                -h * .58f,
                54 * w,
                -40,
                0,
                -26,
                -54 * w,
                -40,
                -58 * w,
                -h * .58f,
                -40 * w,
                -h + 12
            );
        }
    }

    /// <param name="holds">What it has in its hands, by "armL" and "armR", around the palm.</param>
    /// <param name="back">Seen from behind.</param>
    public void Draw(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose? pose = null,
        bool flip = false,
        float rot = 0,
        bool back = false,
        float ground = 1,
        Dictionary<string, Action>? holds = null
    )
    {
        var p = pose ?? new Pose();
        if (ground > 0)
            c.Ground(x, y, 190 * s * Wide * ground, .36f);
        using var _ = c.At(x, y, flip ? -s : s, rot);
        Joint(c, p, "legL", -26 * Wide, -Hip, () => DrawLeg(c, -1));
        Joint(c, p, "legR", 26 * Wide, -Hip, () => DrawLeg(c, 1));
        Joint(
            c,
            p,
            "body",
            0,
            -Hip,
            () =>
            {
                using var _ = c.At(0, Hip);
                DrawTrunk(c, p, back, holds);
            }
        );
    }

    /// <summary>Only the head, with its middle at (x, y).</summary>
    public void Head(
        SKCanvas c,
        float x,
        float y,
        float s,
        Pose? pose = null,
        bool flip = false,
        float rot = 0,
        bool back = false
    )
    {
        using var _ = c.At(x, y, flip ? -s : s, rot);
        DrawHead(c, pose ?? new Pose(), back);
    }

    /// <summary>Rolled up asleep, head to the left, as animals lie. About 240 × 130.</summary>
    public void Curled(SKCanvas c, float x, float y, float s, bool flip = false, string mouth = "sleep")
    {
        c.Ground(x, y, 230 * s, .36f);
        using var _ = c.At(x, y, flip ? -s : s);
        if (Tail != null)
            using (c.At(108, -44, rot: 30))
                Tail(c);
        using var trunk = Blob(-70, -4, -96, -50, -40, -104, 40, -112, 104, -70, 112, -20, 70, 0);
        c.Cut(trunk, Skin, 6);
        Clothes?.Invoke(c, trunk);
        Front?.Invoke(c, trunk);
        c.Cut(Blob(30, -6, 60, -30, 100, -22, 104, -4, 70, 2), Tone(Shoe ?? Skin, -.05f), 3);
        using (c.At(-62, -50, .86f, -14))
            DrawHead(c, Mood("shut", mouth), false);
    }

    static void Joint(SKCanvas c, Pose pose, string name, float x, float y, Action draw)
    {
        var joint = pose[name];
        c.Save();
        c.Translate(x + joint.Dx, y + joint.Dy);
        c.RotateDegrees(joint.Rot);
        c.Scale(joint.Sx, joint.Sy);
        draw();
        c.Restore();
    }

    void DrawLeg(SKCanvas c, int side)
    {
        c.Cut(Strip(D($"M0 0 V{Hip - 14}"), 26), Leg ?? Tone(Skin, -.06f), 3);
        c.Cut(
            Blob(
                -17 + side * 4,
                Hip - 4,
                -15 + side * 4,
                Hip - 22,
                12 + side * 6,
                Hip - 24,
                22 + side * 8,
                Hip - 6,
                10 + side * 6,
                Hip + 2
            ),
            Shoe ?? Skin,
            3
        );
    }

    void DrawArm(SKCanvas c, string name, Dictionary<string, Action>? holds)
    {
        c.Cut(Oval(0, 66, 16, 17), Hand ?? Skin, 3);
        c.Cut(Strip(D("M0 2 Q4 28 0 50"), 27), Sleeve ?? Tone(Skin, -.04f), 4);
        if (holds?.GetValueOrDefault(name) is { } held)
            using (c.At(0, 70))
                held();
    }

    void DrawTrunk(SKCanvas c, Pose p, bool back, Dictionary<string, Action>? holds)
    {
        if (Tail != null && !back)
            using (c.At(40 * Wide, -58, rot: 20))
                Tail(c);
        using var trunk = Trunk;
        c.Cut(trunk, Skin, 6);
        if (Belly != null && !back)
            c.Cut(And(trunk, Oval(0, -70, 36 * Wide, 50 * Tall)), Belly, 2);
        Clothes?.Invoke(c, trunk);
        if (!back)
            Front?.Invoke(c, trunk);
        if (Tail != null && back)
            using (c.At(0, -56))
                Tail(c);
        var shoulder = -Shoulder * Tall;
        Joint(
            c,
            p,
            "armL",
            -46 * Wide,
            shoulder + 10,
            () =>
            {
                using var _ = c.At(0, 0, rot: 16);
                DrawArm(c, "armL", holds);
            }
        );
        Joint(
            c,
            p,
            "armR",
            46 * Wide,
            shoulder + 10,
            () =>
            {
                using var _ = c.At(0, 0, rot: -16);
                DrawArm(c, "armR", holds);
            }
        );
        Joint(
            c,
            p,
            "head",
            0,
            shoulder - 2,
            () =>
            {
                using var _ = c.At(0, -56);
                DrawHead(c, p, back);
            }
        );
    }

    void DrawHead(SKCanvas c, Pose p, bool back)
    {
        if (!back)
            Behind?.Invoke(c, back);
        using var head = Blob(0, -66, 50, -54, 78, -6, 62, 46, 0, 64, -62, 46, -78, -6, -50, -54);
        c.Cut(head, Skin, 5);
        if (back)
        {
            Behind?.Invoke(c, back);
            Nape?.Invoke(c);
            return;
        }
        if (Belly != null)
            c.Cut(
                And(head, Blob(p.Lx * 10, 6, 46 + p.Lx * 8, 12, 50, 50, 0, 74, -50, 50, -46 + p.Lx * 8, 12)),
                Belly,
                1.5f
            );
        Faces.Face(c, 0, 6, Eye, p, Gap, 1.9f, Snout == null ? .95f : 0);
        if (Snout != null)
            using (c.At(p.Lx * Eye * .8f, 6 + p.Ly * Eye * .5f + Eye * 1.7f))
                Snout(c, p);
        Top?.Invoke(c);
    }
}
