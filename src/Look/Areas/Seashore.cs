/*
 * Draws the seashore's hiding places and binds them, with the landscape methods, into the
 * AreaTheme in World. Each piece method opens a PieceDrawing, cuts shapes in local coordinates
 * where the ground is y = 0 and up is negative, and returns k.Report(), which runs before the
 * using disposes k. Cutting order is depth order: what comes before k.Hide or k.Hollow lies
 * behind, what comes after lies in front. Movement comes from k.Open and k.T, which feed sizes,
 * angles and offsets.
 */
using static Corvanta.Look.Areas.AreaParts;

namespace Corvanta.Look.Areas;

/// <summary>Seashore: sand and pale water, red and white stripes.</summary>
public static partial class Seashore
{
    /// <summary>
    /// Sky, Hills, Mid and Land share one signature, so swapping two of them here would still
    /// compile. The last argument matches names by exact text: the listed ones give 1100, anything
    /// else, null included, gives 884. Nothing ties those strings to the method names at compile
    /// time, so a rename does not carry over.
    /// </summary>
    public static readonly AreaTheme World = new(
        "seashore",
        [BeachHut, SandCastle, Clam, Parasol, HoodChair, CrabRock, Dinghy, PailAndSpade, GullPost],
        Sky,
        Hills,
        Mid,
        Land,
        Frame,
        Bit,
        n => n is "SandCastle" or "Clam" or "CrabRock" or "PailAndSpade" or "Parasol" ? 1100 : 884
    );

    /// <summary>The door swings open. 290 × 400.</summary>
    public static HidingPlace BeachHut(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [40, -30, 4, -28, .8f]);
        string a = k.A(Colour.Teal);
        c.Ground(0, 0, 270);
        foreach (int m in new[] { -1, 1 })
            c.Cut(Box(m * 88 - 9, -40, 18, 44, 4), Colour.Kraft, 4);
        c.Cut(
            Poly(5, -112, -26, -112, -270, 0, -366, 112, -270, 112, -26),
            Colour.Cream,
            9,
            Stripes(a, 22, 45, 0, .95f)
        );
        c.Cut(
            Strip(D("M-132 -262 L0 -376 L132 -264"), 24),
            k.B(Colour.Coral),
            7,
            Stripes(Tone(Colour.Coral, -.25f), 4, 17, 0, .5f)
        );
        c.Cut(Oval(0, -290, 25), Colour.Cream, 4);
        Lit(c, Oval(0, -290, 17));
        c.Cut(Box(-66, -212, 132, 188, 5), Colour.Kraft, 4, Wood(Colour.Bark, 9));
        // The hollow has the same edges as the shut door, -56 to 56 and -204 to -26, so the door
        // cut after it covers it completely. Resize them together.
        k.Hollow(Box(-56, -204, 112, 178, 4), "#3A2540", 10);
        // Visible width of the door. The hinge stays at x = 56 while the free edge moves: Open 0
        // gives 112 and an edge at -56, Open 1 gives about 24.6 and an edge near 31. The free edge
        // also grows 14 up and 18 down, as if it came towards the viewer.
        float o = 112 * (1 - .78f * k.Open);
        c.Cut(
            Poly(4, 56 - o, -204 - 14 * k.Open, 56, -204, 56, -26, 56 - o, -26 + 18 * k.Open),
            Colour.Marigold,
            5,
            Stripes(Tone(Colour.Marigold, -.25f), 4, o / 4 + 4, 0, .5f)
        );
        // Placed as a share of o, so it travels with the free edge, from about -36 shut to 36
        // open.
        c.Brad(56 - o * .82f, -112, 5);
        c.Cut(Box(-124, -34, 248, 15, 5), Colour.Kraft, 5, Wood(Colour.Bark, 6));
        c.Cut(Poly(4, -50, -20, 50, -20, 62, 6, -62, 6), Tone(Colour.Kraft, .1f), 4, Wood(Colour.Bark, 8));
        c.Cut(Star(92, -58, 21, 5, .55f, -70, 5), Colour.Coral, 3);
        return k.Report();
    }

    /// <summary>Flags run up and the towers grow. 400 × 270.</summary>
    public static HidingPlace SandCastle(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-4, -20, -4, -108, .8f]);
        string a = k.A(Tone(Colour.Sand, -.06f));
        string d = Tone(Colour.Kraft, .12f);
        c.Ground(0, 0, 400);
        // Joins shaft, ledge and three battlements into one outline around u, so they are cut as a
        // single piece. The ledge is 14 wider than the shaft, and the battlement step makes the
        // last one end flush with it: for w = 82 the ledge is 96, the step about 36.5 and a
        // battlement about 23, so 73 + 23 = 96.
        SKPath Tower(float u, float w, float h)
        {
            var p = Box(u - w / 2, -h, w, h + 2, 3);
            for (int i = 0; i < 3; i++)
                p = Join(p, Box(u - w / 2 - 7 + i * (w + 14 - w * .28f) / 2, -h - 20, w * .28f, 38, 3));
            return Join(p, Box(u - w / 2 - 7, -h, w + 14, 20, 3));
        }
        Print g = Flecks(Colour.Bark, 90, 3.2f);
        foreach (var (u, w, h, f) in new[] { (-128f, 74f, 190f, Colour.Coral), (128f, 82f, 150f, Colour.Teal) })
        {
            // Drawn before its tower so that the battlements, from -h - 20 to -h + 18, cover the
            // flag's foot at -h - 14. As k.T goes from 0 to 1 the flag's value rises from 46 to
            // 72, while the tower keeps its size.
            Flag(c, u, -h - 14, 46 + 26 * k.T, f, 42);
            c.Cut(Tower(u, w, h), a, 7, g);
            c.Fill(Arch(u, -h * .5f, 20, 34), Colour.Bark, .75f);
        }
        Flag(c, 44, -196, 60 + 26 * k.T, Colour.Marigold, 50);
        c.Cut(Tower(44, 66, 206), Tone(a, -.1f), 5, g);
        c.Fill(Arch(44, -140, 18, 32), Colour.Bark, .75f);
        k.Hide();
        var wall = Box(-112, -96, 224, 100, 3);
        // Battlements start every 48 and are 30 wide, so the fifth ends at 110, just inside the
        // wall's edge at 112. A wider wall needs another count or step.
        for (int i = 0; i < 5; i++)
            wall = Join(wall, Box(-112 + i * 48, -118, 30, 40, 3));
        c.Cut(wall, Tone(a, .12f), 6, g);
        c.Cut(Arch(0, 2, 58, 66), d, 2);
        c.Fill(Arch(0, 2, 46, 58), Colour.Bark, .85f);
        c.Cut(D("M-196 4 Q-160 -40 -110 -30 Q-60 -14 0 2 Q70 -26 130 -24 Q180 -18 202 4Z"), a, 5, g);
        foreach (
            var (u, v, h) in new[] { (-72f, -56f, Colour.Rose), (74f, -56f, Colour.Lilac), (-128f, -20f, Colour.Cream) }
        )
            c.Cut(Scallop(u, v, 14, 7, .12f), h, 3);
        return k.Report();
    }

    /// <summary>The shell opens. 380 × 200.</summary>
    public static HidingPlace Clam(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 10, 0, -52, .82f]);
        string a = k.A(Colour.Rose);
        c.Ground(0, 0, 330);
        // Traces a shell half with n lobes, left to right along a half ellipse above a narrow
        // base. Each lobe is one quadratic curve between neighbouring points, pulled outwards by a
        // control point at 1.16 times the radius at the middle angle. n must be at least 1, since
        // 0 would divide zero by zero.
        SKPath Fan(float w, float h, int n)
        {
            using var p = new SKPathBuilder();
            p.MoveTo(-w * .2f, 0);
            for (int i = 0; i <= n; i++)
            {
                float t = MathF.PI * (1 - i / (float)n);
                float r = 1;
                var e = new SKPoint(MathF.Cos(t) * w * r, -MathF.Sin(t) * h * r - h * .06f);
                if (i == 0)
                    p.LineTo(e);
                else
                {
                    float m = MathF.PI * (1 - (i - .5f) / n);
                    p.QuadTo(MathF.Cos(m) * w * 1.16f, -MathF.Sin(m) * h * 1.16f - h * .06f, e.X, e.Y);
                }
            }
            p.LineTo(w * .2f, 0);
            p.Close();
            return p.Detach();
        }
        // Builds a print of eight lines at ninths of a half turn. Fan with n = 9 joins its lobes
        // at the same angles, so ribs and notches roughly line up; another n needs another divisor
        // here.
        Print Ribs(float w, float h) =>
            (q2, b) =>
            {
                for (int i = 1; i < 9; i++)
                {
                    float t = MathF.PI * i / 9;
                    q2.Ink(Line(0, 0, MathF.Cos(t) * w * 1.2f, -MathF.Sin(t) * h * 1.2f), Tone(a, -.24f), 4, .5f);
                }
            };
        // The lid opens by stretching, from a height of 112 to 208 at Open 1, with a tilt of up to
        // 6 degrees. Past .1 it switches to a lighter paper.
        using (c.At(0, -60, rot: -6 * k.Open))
            c.Cut(Fan(152, 112 + 96 * k.Open, 9), k.Open > .1f ? Tone(a, .35f) : a, 8, Ribs(152, 112 + 100 * k.Open));
        // The pale ball waits until the lid is well up, and stays away while k.Busy is set. The
        // front shell, cut later, covers its lower part.
        if (k.Open > .2f && !k.Busy)
        {
            c.Cut(Oval(0, -74, 37), Colour.Cream, 6);
            c.Fill(Oval(-11, -86, 10), "#FFFFFF", .5f);
        }
        k.Hide();
        using (c.At(0, 4))
            c.Cut(Fan(160, 78, 9), a, 8, Ribs(160, 78));
        c.Cut(
            D("M-190 6 Q-120 -22 -40 -10 Q40 -26 110 -12 Q170 -16 196 6Z"),
            Tone(Colour.Sand, -.04f),
            4,
            Flecks(Colour.Kraft, 40, 3)
        );
        c.Cut(Star(-140, -18, 24, 5, .5f, -80, 6), Colour.Marigold, 3, Dots(Colour.Cream, 2.5f, 10));
        return k.Report();
    }

    /// <summary>The parasol turns. 430 × 450.</summary>
    public static HidingPlace Parasol(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [64, 0, 64, -74, .78f]);
        string a = k.A(Colour.Coral);
        c.Ground(40, 0, 260);
        using (c.At(-10, 0, rot: -9))
        {
            c.Cut(Box(-6, -420, 12, 424, 4), Colour.Cream, 5, Stripes(Colour.Kraft, 6, 22, 90, .7f));
            int n = 6;
            // Turning is shown by colour alone; the panels stay put. Below k.T = .5 the integer
            // part is 0, from .5 it is 1 and the colours swap, and at exactly 1 the remainder
            // brings it back to 0.
            float o = (k.T * 2) % 2;
            for (int i = 0; i < n; i++)
            {
                float l = -1 + 2f * i / n;
                float r = l + 2f / n;
                float W = 216;
                // Maps -1..1 onto -216..216 along a sine, so panels narrow towards the rim as on a
                // round canopy. From the centre to the right, the edges fall near 0, 101, 179 and
                // 216.
                float X(float t) => MathF.Sin(t * 1.45f) / MathF.Sin(1.45f) * W;
                c.Cut(
                    D(
                        $"M0 -432 Q{X(l) * .86f} -410 {X(l)} -272 Q{(X(l) + X(r)) / 2} -244 {X(r)} -272 Q{X(r) * .86f} -410 0 -432Z"
                    ),
                    (i + (int)o) % 2 == 0 ? a : Colour.Cream,
                    7,
                    (i + (int)o) % 2 == 0 ? null : Dots(Colour.Sand, 4, 24)
                );
            }
            c.Cut(Oval(0, -436, 11), Colour.Marigold, 3);
        }
        k.Hide();
        foreach (var u in new[] { -36f, 56f, 148f })
            c.Cut(Box(u - 5, -112, 10, 116, 3), Colour.Kraft, 3);
        c.Cut(
            D("M-40 -98 Q10 -88 56 -98 Q102 -90 152 -98 L150 -8 Q102 0 56 -8 Q10 0 -38 -8Z"),
            k.B(Colour.Teal),
            5,
            Stripes(Colour.Cream, 12, 36, 0, .9f)
        );
        c.Ground(-104, 4, 80);
        c.Cut(Oval(-104, -36, 39), Colour.Marigold, 5);
        // Intersecting with the ball's own oval trims the band where it overshoots on both sides.
        // If the ball moves or changes size, this oval must follow.
        c.Cut(And(Oval(-104, -36, 39), D("M-150 -40 Q-104 -66 -60 -46 V-22 Q-104 -42 -150 -14Z")), Colour.Coral, 1);
        c.Cut(Oval(-112, -62, 8, 5), Colour.Cream, 1);
        return k.Report();
    }

    /// <summary>The awning rolls up. 270 × 350.</summary>
    public static HidingPlace HoodChair(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 60, 0, -66, .9f]);
        c.Ground(0, 0, 270);
        c.Cut(
            D("M-128 -110 V-240 Q-126 -336 0 -340 Q126 -336 128 -240 V-110Z"),
            k.A(Colour.Kraft),
            9,
            Check(Colour.Bark, 20, .4f)
        );
        // Cut before the awning and seat, so that the cushion, from -78 to -26, covers its lower
        // edge at -60. The awning then rolls up through a single value, 66 at Open 0 and 16 at
        // Open 1.
        k.Hollow(D("M-98 -60 V-226 Q-94 -302 0 -304 Q94 -302 98 -226 V-60Z"), "#3D3A6B", 12);
        Awning(c, 0, -322, 220, 66 - 50 * k.Open, k.B(Colour.Coral), Colour.Cream, 9, .3f);
        c.Cut(Box(-136, -122, 26, 86, 8), Tone(Colour.Kraft, .15f), 5, Wood(Colour.Bark, 8));
        c.Cut(Box(110, -122, 26, 86, 8), Tone(Colour.Kraft, .15f), 5, Wood(Colour.Bark, 8));
        c.Cut(Box(-112, -78, 224, 52, 12), Colour.Cream, 5, Stripes(Colour.Coral, 12, 28, 0, .85f));
        c.Cut(Poly(7, -126, -36, 126, -36, 118, 4, -118, 4), Colour.Kraft, 6, Check(Colour.Bark, 20, .4f));
        c.Brad(-122, -96, 6);
        c.Brad(122, -96, 6);
        return k.Report();
    }

    /// <summary>A crab comes up and waves. 330 × 170.</summary>
    public static HidingPlace CrabRock(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [-60, 10, -76, -96, .78f, -8]);
        string a = k.A("#9A8FB2");
        c.Ground(0, 0, 340);
        k.Hide();
        // Smaller y is higher, so the crab's centre climbs from -72 to -108 as k.T goes from 0 to
        // 1.
        float v = 44 - 36 * k.T;
        c.Save();
        // Hides the crab below y = -60; at k.T = 0 its body would reach down to -46. The clip must
        // end at Restore, or the rocks and sand would be cut off too.
        c.ClipRect(new(-300, -400, 300, -60));
        using (c.At(64, -116 + v))
        {
            foreach (int m in new[] { -1, 1 })
            {
                c.Cut(Strip(D($"M{m * 40} 0 Q{m * 72} -14 {m * 62} -46"), 12), Tone(Colour.Coral, -.15f), 3);
                // m mirrors the claw, and its angle grows from 10 to 34 degrees with k.T. This
                // using ends with each pass of the loop, so the transform is undone before the
                // other arm is drawn.
                using var _ = c.At(m * 62, -54, rot: m * (10 + 24 * k.T));
                c.Cut(D("M-18 10 Q-24 -22 -6 -30 L0 -10 L10 -30 Q26 -18 18 10 Q0 20 -18 10Z"), Colour.Coral, 3);
            }
            c.Cut(
                D("M-56 4 Q-50 -42 0 -44 Q50 -42 56 4 Q30 26 0 26 Q-30 26 -56 4Z"),
                Colour.Coral,
                5,
                Dots(Tone(Colour.Coral, .4f), 4, 20)
            );
            Face(c, 0, -18, 9, "open", "smile", 1.7f);
        }
        c.Restore();
        c.Cut(Poly(20, -168, 4, -150, -66, -96, -106, -30, -98, 6, -56, 20, 6), a, 8, Flecks(Colour.Cream, 34, 5));
        // Covers the straight edge left by the clip: across the crab's width this rock rises above
        // -70.
        c.Cut(Poly(18, -30, 6, 0, -70, 60, -92, 130, -80, 172, 4), Tone(a, .18f), 8, Flecks(Colour.Cream, 34, 5));
        c.Cut(
            Blob(-150, -58, -110, -100, -70, -98, -60, -82, -92, -72, -118, -44),
            Colour.Moss,
            4,
            Dots(Colour.Leaf, 3, 14)
        );
        c.Cut(
            Blob(-80, 2, -30, -22, 40, -18, 100, -24, 130, 0, 60, 14, -40, 14),
            Colour.Egg,
            4,
            Stripes(Colour.Cream, 3, 11, 90, .6f)
        );
        c.Cut(Star(112, -48, 20, 5, .5f, -60, 5), Colour.Marigold, 3);
        return k.Report();
    }

    /// <summary>It rocks on the sand. 490 × 320.</summary>
    public static HidingPlace Dinghy(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 20, 10, -84, .85f]);
        string a = k.A(Colour.Teal);
        c.Ground(0, 0, 430);
        // Everything in this block tilts together, from -3 to 4 degrees over k.T. k.Hide is called
        // inside it, between the inner rim and the hull, so the tilt is already on the canvas and
        // the hull is painted over the result.
        using (c.At(0, 0, rot: -3 + 7 * k.T))
        {
            using (c.At(-74, -70, rot: -34))
            {
                c.Cut(Box(-6, -230, 12, 240, 4), Colour.Kraft, 5);
                c.Cut(Box(-19, -300, 38, 86, 17), Colour.Cream, 4, Stripes(Colour.Coral, 14, 200, 90, .9f));
            }
            c.Cut(D("M-206 -116 Q0 -74 214 -132 L180 -92 Q0 -52 -184 -82Z"), Tone(Colour.Bark, -.15f), 3);
            k.Hide();
            c.Cut(
                D("M-214 -118 Q-90 -76 30 -78 Q140 -84 226 -138 Q214 -34 130 2 Q0 16 -128 2 Q-196 -30 -214 -118Z"),
                a,
                9,
                (q2, b) =>
                {
                    // The plank lines run from -230 to 230, wider than the hull, so none stops
                    // short of its edge.
                    for (int i = 1; i < 4; i++)
                        q2.Ink(
                            D($"M-230 {-108 + i * 27} Q0 {-50 + i * 22} 230 {-124 + i * 30}"),
                            Tone(a, -.35f),
                            3.4f,
                            .6f
                        );
                }
            );
            c.Cut(
                D("M-220 -122 Q-90 -78 30 -80 Q140 -86 230 -144 L230 -122 Q140 -64 30 -58 Q-90 -56 -216 -100Z"),
                Colour.Cream,
                4
            );
            c.Cut(Star(126, -50, 18), Colour.Marigold, 2.5f);
        }
        // Cut outside the tilted block, so the sand stays still and covers the foot of the rocking
        // hull.
        c.Cut(D("M-150 8 Q-100 -20 -20 -8 Q70 -20 140 8Z"), Tone(Colour.Sand, -.04f), 4, Flecks(Colour.Kraft, 30, 3));
        return k.Report();
    }

    /// <summary>The pail tips up: somebody sits under it. 280 × 190.</summary>
    public static HidingPlace PailAndSpade(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, 0, 0, 0, .76f]);
        string a = k.A(Colour.Marigold);
        c.Ground(0, 0, 220);
        using (c.At(116, 0, rot: 16))
        {
            c.Cut(Box(-7, -150, 14, 110, 4), Colour.Kraft, 4);
            c.Cut(Box(-26, -164, 52, 20, 8), Colour.Coral, 4);
            c.Cut(
                D("M-36 -62 Q0 -72 36 -62 L32 -6 Q0 20 -32 -6Z"),
                Colour.Coral,
                5,
                Stripes(Tone(Colour.Coral, .3f), 4, 18, 0, .5f)
            );
        }
        k.Hide();
        // The block's origin is the pail's lower left corner, so the pail pivots there and its
        // right side lifts, by 46 degrees at Open 1. It stands upside down, 184 wide at the ground
        // and 136 at the top, and the -92 centres it on x = 0.
        using (c.At(-92, 0, rot: -46 * k.Open))
        {
            c.Cut(Strip(D("M10 -30 Q92 40 174 -30"), 8), Colour.Cream, 3);
            c.Cut(
                Poly(9, 0, 2, 24, -172, 160, -172, 184, 2),
                a,
                8,
                Both(Stripes(Tone(a, .5f), 20, 400, 90, .8f), Dots(Colour.Coral, 9, 44, .9f))
            );
            c.Cut(Box(-8, -20, 200, 24, 9), Tone(a, -.18f), 4);
            c.Cut(Box(18, -182, 148, 16, 7), Tone(a, -.1f), 3);
            c.Cut(Star(92, -92, 32, 5, .55f), Colour.Cream, 3);
        }
        return k.Report();
    }

    /// <summary>The gull turns its head. 260 × 430.</summary>
    public static HidingPlace GullPost(SKCanvas c, float x, float y, float s = 1, PieceLook? q = null)
    {
        using var k = new PieceDrawing(c, x, y, s, q, [0, -10, 56, -8, .74f, 10]);
        c.Ground(0, 0, 130);
        k.Hide();
        c.Cut(
            D("M-24 4 Q-16 -160 -22 -300 L16 -308 Q18 -150 30 4 Q0 -4 -24 4Z"),
            Tone(Colour.Kraft, .1f),
            7,
            Wood(Colour.Bark, 9, .4f, true)
        );
        // m sets direction, tilt and picture at once: 1 points the sign right with a scallop on
        // it, -1 mirrors it to the left with a fish. w is how far the tip reaches from the post's
        // centre.
        foreach (var (v, m, h, w) in new[] { (-232f, 1, Colour.Coral, 128f), (-172f, -1, Colour.Teal, 140f) })
            using (c.At(0, v, rot: m * 4))
            {
                c.Cut(
                    Poly(6, -m * 42, -24, m * (w - 26), -24, m * w, 0, m * (w - 26), 24, -m * 42, 24),
                    h,
                    6,
                    Wood(Colour.Ink, 12, .16f)
                );
                c.Cut(
                    m > 0
                        ? Scallop(40, 0, 13, 7, .15f)
                        : D("M-90 0 Q-64 -18 -36 0 Q-64 18 -90 0Z M-34 0 L-20 -12 V12Z"),
                    Colour.Cream,
                    2
                );
                c.Brad(0, 0, 4);
            }
        // The legs come before the body, which covers their upper ends at -322.
        c.Cut(Strip(D("M-10 -300 V-322 M8 -302 V-322"), 5), Colour.Marigold, 1.5f);
        c.Cut(D("M-76 -352 Q-30 -372 0 -388 Q44 -396 46 -350 Q40 -314 -4 -314 Q-46 -316 -76 -352Z"), Colour.Cream, 5);
        c.Cut(
            D("M-80 -356 Q-30 -380 14 -352 Q-14 -326 -50 -334Z"),
            "#A7A3C0",
            3,
            Stripes(Colour.Cream, 3, 12, 90, .4f)
        );
        using (c.At(28, -380, rot: -14 * k.T))
        {
            // The turn is a switch, not a blend: up to and including .5 the beak and eye are on
            // the right, after that they are mirrored to the left. The tilt runs on smoothly
            // through the change.
            bool f = k.T > .5f;
            c.Cut(Oval(0, -14, 31, 30), Colour.Cream, 4);
            c.Cut(
                f ? D("M-26 -14 Q-54 -10 -58 -2 Q-40 6 -24 -2Z") : D("M26 -14 Q54 -10 58 -2 Q40 6 24 -2Z"),
                Colour.Marigold,
                2.5f
            );
            Faces.Eye(c, f ? -10 : 10, -18, 7, "open");
        }
        return k.Report();
    }
}
