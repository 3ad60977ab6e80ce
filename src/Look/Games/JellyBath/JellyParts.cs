/*
 * Draws layered jellies, their boss, splats and bath things on a Skia canvas, from fixed shapes in
 * local coordinates where y grows downwards, so heights above a foot are negative. Jelly sets up
 * position and squash and then stacks rays, body, face and letter; the boss has no such wrapper,
 * so its caller places storeys, face and crown by transforming the canvas. Later cuts cover
 * earlier ones, which makes the order of calls part of the picture. No state is kept between
 * calls: scattered shapes come from seeded generators, so equal arguments repeat the same shape in
 * the next frame.
 */
namespace Corvanta.Look.Games.JellyBath;

/// <summary>
/// Bouncing jellies in three dressings: "home" puddings, "ocean" jellyfish, "fairy" drops; the crowned boss,
/// splats and the sponge.
/// </summary>
public static class JellyParts
{
    /// <summary>
    /// Outline of a fluted mould, 2w wide with its foot on y = 0. The sides lean in to 0.7w at
    /// height 0.9h and the n bumps rise about 0.13h above that, so h = 226 peaks near y = -232. The
    /// foot sags 0.07h below zero.
    /// </summary>
    static SKPath Mould(float w, float h, int n)
    {
        using var q = new SKPathBuilder();
        q.MoveTo(-w, 0);
        q.CubicTo(-w * .98f, -h * .4f, -w * .84f, -h * .72f, -w * .7f, -h * .9f);
        // The bumps have to span -0.7w to 0.7w exactly, or the right side would not mirror the
        // left: w = 112 and n = 5 give 31.36 each.
        float st = w * 1.4f / n;
        for (int i = 0; i < n; i++)
            q.RCubicTo(st * .04f, -h * .17f, st * .96f, -h * .17f, st, 0);
        q.CubicTo(w * .84f, -h * .72f, w * .98f, -h * .4f, w, 0);
        q.QuadTo(0, h * .14f, -w, 0);
        q.Close();
        // Detach hands the path to the caller, so it outlives the builder that the using disposes.
        return q.Detach();
    }

    /// <summary>
    /// (x, y) = middle of the foot; 220 wide at s = 1. sq &gt; 0 squashes, &lt; 0 stretches. t = letter on the
    /// belly. 250 × 270.
    /// </summary>
    public static void Jelly(
        SKCanvas c,
        string look,
        float x,
        float y,
        float s,
        string col,
        string t,
        Pose p,
        float sq = 0,
        float rot = 0,
        int state = 0
    )
    {
        using var _ = c.At(x, y, s, rot);
        // Width and height change by inverse factors, which keeps the area: sq = 0.25 gives 1.25
        // wide and 0.8 high. The origin is the foot, so it stays put while the top moves. sq must
        // stay above -1, where the height would divide by zero.
        c.Scale(1 + sq, 1 / (1 + sq));
        // Rays go in before the body so that it covers their middle. Other values of state look
        // alike here.
        if (state == 1)
            c.Cut(Star(0, -92, 160, 20, .85f, -84, 5), "#FFF0C0", 6);
        JellyBody(c, look, col);
        Faces.Face(c, 0, look == "ocean" ? -150 : -138, 14, p, 1.8f, 1.6f, .8f);
        if (t != "")
        {
            c.Save();
            // The inverse scale cancels the squash, so the disc stays round and keeps its height
            // above the foot while the body moves behind it.
            c.Scale(1 / (1 + sq), 1 + sq);
            GameParts.LetterDisc(
                c,
                t,
                0,
                look == "ocean" ? -70
                    : look == "fairy" ? -50
                    : -48,
                look == "home" ? 45 : 42,
                state == 1,
                4
            );
            c.Restore();
        }
    }

    /// <summary>A jelly without face and letter, its foot at (0, 0). 250 × 270.</summary>
    public static void JellyBody(SKCanvas c, string look, string col)
    {
        string pale = Tone(col, .34f);
        string dark = Tone(col, -.2f);
        // A look that is neither "ocean" nor "fairy" ends in default, so an unknown name draws the
        // pudding instead of failing.
        switch (look)
        {
            case "ocean":
                // Tentacles: a is the x of the root and l sets the reach, ending at y = l - 40, so
                // 60 ends at 20 and 84 at 44. They start at -60, above the rim at -44, and are
                // drawn first so that the bell hides the roots.
                foreach (var (a, l) in new[] { (-70f, 60f), (-34f, 82f), (6f, 70f), (42f, 84f), (76f, 56f) })
                    c.Cut(Strip(D($"M{a} -60 C{a - 18} -30 {a + 20} {l * .2f - 20} {a} {l - 40}"), 17), dark, 4);
                // The six scallops of the rim, 38 + 4 × 37 + 38, add up to the bell's width of 224
                // and lead back to x = -112, where the path began.
                c.Cut(
                    D(
                        "M-112 -44 C-124 -150 -60 -206 0 -206 C60 -206 124 -150 112 -44 q-19 24 -38 0 q-19 24 -37 0 q-19 24 -37 0 q-19 24 -37 0 q-19 24 -38 0Z"
                    ),
                    col,
                    8,
                    Dots(pale, 6, 38, .5f)
                );
                c.Cut(
                    D("M-84 -140 C-70 -184 -30 -196 0 -194 C-40 -176 -60 -150 -66 -122 Q-80 -120 -84 -140Z"),
                    pale,
                    2
                );
                break;
            case "fairy":
                c.Cut(
                    D(
                        "M6 -236 C30 -200 60 -170 88 -110 C120 -40 90 0 0 4 C-90 0 -120 -40 -88 -110 C-62 -160 -24 -180 6 -236Z"
                    ),
                    col,
                    8,
                    Flecks(pale, 40, 8, 5)
                );
                c.Cut(D("M-92 -34 Q-60 -6 0 -6 Q60 -6 94 -34 Q84 2 0 4 Q-84 2 -92 -34Z"), dark, 3);
                c.Cut(Star(10, -232, 22), Colour.Marigold, 4);
                break;
            default:
                c.Cut(Oval(0, -4, 124, 20), Colour.Cream, 5);
                var m = Mould(112, 226, 5);
                c.Cut(
                    m,
                    col,
                    8,
                    (k, b) =>
                    {
                        // Ribs start 31 apart at the top and end 48 apart at the foot, fanning out
                        // as the mould widens.
                        for (int i = -2; i <= 2; i++)
                            k.Ink(D($"M{i * 31} -220 Q{i * 46} -100 {i * 48} 6"), dark, 5, .3f);
                    }
                );
                // Intersecting the wavy sheet with the same mould path m makes the glaze follow
                // the bumps and sides, so a changed mould needs no second edit here.
                c.Cut(
                    And(
                        m,
                        D(
                            "M-140 -300 H140 V-176 q-23 22 -46 0 q-23 22 -47 0 q-23 22 -47 0 q-23 22 -47 0 q-23 22 -47 0 q-23 22 -46 0Z"
                        )
                    ),
                    pale,
                    3,
                    null,
                    .5f
                );
                c.Cut(Oval(0, -228, 21, 19), Colour.Coral, 4);
                break;
        }
    }

    /// <summary>The boss's lower storey, its foot at (0, 0). 540 × 380.</summary>
    public static void BossBelly(SKCanvas c, string look, string col)
    {
        string dark = Tone(col, -.2f);
        if (look == "ocean")
            foreach (var (a, l) in new[] { (-190f, 90f), (-100f, 130f), (0f, 110f), (100f, 132f), (190f, 86f) })
                c.Cut(Strip(D($"M{a} -90 C{a - 40} -40 {a + 40} 0 {a} {l - 60}"), 42), dark, 7);
        // The shoulders of this mould lie at y = -297 and span 378, so the upper storey, 356 wide
        // and placed at -306, stands on them without overhanging.
        c.Cut(
            Mould(270, 330, 6),
            col,
            12,
            (k, b) =>
            {
                for (int i = -3; i <= 3; i++)
                    k.Ink(D($"M{i * 54} -330 Q{i * 84} -150 {i * 86} 20"), dark, 9, .35f);
            }
        );
    }

    /// <summary>Its upper storey, which stands at (0, -306) of the lower one. 360 × 220.</summary>
    public static void BossHead(SKCanvas c, string col) =>
        c.Cut(
            Mould(178, 190, 5),
            Tone(col, .12f),
            10,
            (k, b) =>
            {
                for (int i = -2; i <= 2; i++)
                    k.Ink(D($"M{i * 48} -190 Q{i * 70} -80 {i * 72} 20"), Tone(col, -.2f), 8, .35f);
            }
        );

    /// <summary>Its face with the brows, for the lower storey. 260 × 170.</summary>
    public static void BossFace(SKCanvas c, string col, Pose p)
    {
        Faces.Face(c, 0, -214, 38, p, 2.1f, 1.4f, .75f);
        // k mirrors the brow about x = 0, from the inner end at ±48 to the outer one at ±116.
        foreach (int k in new[] { -1, 1 })
            c.Cut(Strip(D($"M{k * 48} {-284} Q{k * 84} {-304} {k * 116} {-276}"), 15), Tone(col, -.2f), 3);
    }

    /// <summary>A crown with the middle of its band at (0, 0). 260 × 190.</summary>
    public static void Crown(SKCanvas c)
    {
        c.Cut(
            Poly(6, "-112 22, -128 -100, -66 -42, -30 -128, 0 -56, 34 -128, 68 -42, 128 -100, 112 22"),
            Colour.Marigold,
            9,
            Stripes(Tone(Colour.Marigold, .2f), 8, 36, 0, .4f)
        );
        // These points repeat the four tall tips of the polygon above, shifted up by 4; move a tip
        // and its ball has to move too.
        foreach (var (a, b) in new[] { (-128f, -104f), (-30f, -132f), (34f, -132f), (128f, -104f) })
            c.Cut(Oval(a, b, 15), Colour.Coral, 3, null, .2f);
        c.Cut(Box(-116, -6, 232, 34, 10), Tone(Colour.Marigold, -.16f), 5);
        // The band runs from y = -6 to 28, so 11 is its middle. In C# -1 % 2 is -1, not 0, so the
        // stones at ±1 match in coral.
        for (int i = -2; i <= 2; i++)
            c.Cut(Oval(i * 42, 11, 10), i % 2 == 0 ? Colour.Teal : Colour.Coral, 2, null, .2f);
    }

    /// <summary>A splash of jelly on the wall or over the screen; t = big letter on it.</summary>
    public static void Splat(SKCanvas c, float x, float y, float r, string col, int seed, string t = "")
    {
        // The seed fixes the splat. Three numbers are drawn per arm, so adding, dropping or
        // reordering a draw reshapes the splats of existing seeds.
        var q = new Random(seed);
        int n = 11;
        var ps = new List<SKPath> { Oval(x, y, r * .72f, r * .66f) };
        for (int i = 0; i < n; i++)
        {
            // Each arm keeps to its own eleventh of the circle, about 32.7°, and strays by less
            // than half of it, so arms are uneven but do not bunch up.
            float a = (i + q.NextSingle() * .5f) * MathF.Tau / n;
            float l = r * (.78f + q.NextSingle() * .34f);
            float w = r * (.13f + q.NextSingle() * .1f);
            float e = x + MathF.Cos(a) * l;
            float f = y + MathF.Sin(a) * l;
            ps.Add(Strip(Line(x, y, e, f), w * 1.3f));
            ps.Add(Oval(e, f, w));
        }
        // One drip does not depend on the seed: it runs straight down to 1.1r, and its drop
        // reaches 1.24r below the centre.
        ps.Add(Strip(Line(x - r * .2f, y, x - r * .2f, y + r * 1.1f), r * .14f));
        ps.Add(Oval(x - r * .2f, y + r * 1.14f, r * .1f));
        // Joining the pieces first gives one silhouette with one pattern across it, instead of
        // overlapping cuts.
        c.Cut(Join(ps.ToArray()), col, 5, Dots(Tone(col, .25f), r * .03f, r * .22f, .4f), 1.6f);
        c.Fill(Oval(x - r * .34f, y - r * .34f, r * .16f, r * .09f), Colour.Cream, .7f);
        if (t != "")
        {
            c.Cut(Scallop(x, y, r * .5f, 16, .03f), Colour.Cream, 5);
            c.Word(t, x, y + r * .22f, r * .8f, Colour.Coral);
        }
    }

    /// <summary>Bath sponge with foam, no face. The cleaned trail follows `wipe`. 300 × 210.</summary>
    public static void Sponge(SKCanvas c, float x, float y, float s, float rot, string col = Colour.Marigold)
    {
        using var _ = c.At(x, y, s, rot);
        foreach (
            var (a, b, r) in new[]
            {
                (-120f, 40f, 30f),
                (-86f, 74f, 40f),
                (-30f, 86f, 34f),
                (30f, 88f, 42f),
                (92f, 72f, 32f),
                (128f, 36f, 24f),
            }
        )
            c.Cut(Oval(a, b, r), Colour.Cream, 4, null, .3f);
        c.Cut(
            Blob(-130, -10, -110, -66, 0, -78, 110, -66, 134, -8, 108, 60, 0, 72, -112, 58),
            col,
            11,
            (k, b) =>
            {
                // A new generator with a fixed seed inside the callback puts the pores in the same
                // places at each drawing.
                var q = new Random(5);
                for (int i = 0; i < 34; i++)
                    k.Fill(
                        Oval(-120 + q.Next(240), -66 + q.Next(130), 4 + q.Next(9), 4 + q.Next(7)),
                        Tone(col, -.26f),
                        .6f
                    );
            }
        );
        // The wet lower part is the sponge's outline below y = 26. The point list repeats the one
        // above and must change together with it, or the teal would leave the edge.
        c.Cut(
            And(
                Blob(-130, -10, -110, -66, 0, -78, 110, -66, 134, -8, 108, 60, 0, 72, -112, 58),
                Box(-160, 26, 320, 60, 0)
            ),
            Colour.Teal,
            3,
            Stripes(Tone(Colour.Teal, .2f), 3, 10, 45, .5f)
        );
    }

    /// <summary>A heap of foam. 250 × 110.</summary>
    public static void Foam(SKCanvas c, float x, float y, float s, int seed = 1)
    {
        var r = new Random(seed);
        for (int i = 0; i < 11; i++)
        {
            // Radius 16 to 41, spread about ±100 by ±30, with s multiplied in by hand; the 3 given
            // to Cut is therefore not scaled along.
            float q = s * (16 + r.Next(26));
            float a = x + s * (r.Next(200) - 100);
            float b = y + s * (r.Next(60) - 30);
            c.Cut(Oval(a, b, q), i % 3 == 0 ? Tone(Colour.Egg, .6f) : Colour.Cream, 3, null, .3f);
            c.Fill(Oval(a - q * .3f, b - q * .3f, q * .2f), "#FFFAEE", .9f);
        }
    }

    /// <summary>A rubber duck. 220 × 140.</summary>
    public static void Duck(SKCanvas c, float x, float y, float s, bool flip = false)
    {
        // flip reaches At just as the sign of the scale, so a negative s would turn its meaning
        // round.
        using var _ = c.At(x, y, flip ? -s : s);
        c.Cut(
            D("M-80 -50 Q-110 -66 -112 -86 Q-70 -70 -20 -72 Q40 -70 60 -40 Q56 4 0 6 Q-70 4 -80 -50Z"),
            Colour.Marigold,
            6
        );
        c.Cut(Oval(36, -94, 42), Tone(Colour.Marigold, .12f), 5);
        c.Cut(D("M66 -104 Q98 -106 104 -92 Q94 -74 66 -80Z"), Colour.Coral, 3);
        Faces.Eye(c, 44, -102, 9, "open");
        Faces.Blush(c, 40, -78, 8);
        c.Cut(D("M-56 -48 Q-20 -64 14 -42 Q4 -14 -26 -16 Q-52 -20 -56 -48Z"), Tone(Colour.Marigold, -.14f), 3);
    }
}
