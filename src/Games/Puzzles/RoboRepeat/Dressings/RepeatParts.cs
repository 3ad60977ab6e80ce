/*
 * Draws the tin toys, ducks, platform, belt, hatch and nest as layered paper cuts on a Skia
 * canvas. Tin and Duck paint a whole figure from the same public pieces that the puppets use one
 * at a time, so a change to a piece shows in both. Bodies, heads, beaks and shells count from the
 * ground at y = 0 with negative y going up, while arms and wings count from their own joint. Later
 * cuts lie over earlier ones, so the order of the calls matters.
 */
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Robot pairs, ducks in the nest, puzzle bot.</summary>
static class RepeatParts
{
    /// <summary>The kinds of tin toy.</summary>
    public const string TinKinds = "boiler bell radio top";

    /// <summary>
    /// Tin toy that says something, one of the <see cref="TinKinds"/>; feet at (x, y), 240 x 330. arms = turn (0 hang,
    /// 100 up).
    /// </summary>
    public static void Tin(
        SKCanvas c,
        float x,
        float y,
        float s,
        string kind,
        string col,
        string text,
        Pose p,
        float arms = 20,
        bool hi = false,
        float rot = 0,
        bool shadow = true
    )
    {
        using var _ = c.At(x, y, s, rot);
        if (shadow)
            c.Ground(0, 0, 220);
        // Feet, arms and curl come before the body, which covers the ends that meet it.
        TinFeet(c, kind, col);
        // The turn has the opposite sign on each side: arms = 20 gives 20 on the left and -20 on
        // the right, so both swing alike.
        foreach (int k in new[] { -1, 1 })
            using (c.At(k * ShoulderOf(kind), -176, rot: k * -arms))
                TinArm(c, col, k);
        using (c.At(2, -308))
            Faces.Curl(c, Tone(col, -.26f), .95f);
        TinBody(c, kind, col);
        Faces.WideFace(c, 0, -226, 13.5f, p, 25, 1.6f, .9f);
        if (text != "")
            GameParts.WordTag(c, text, 0, -96, 66, hi, 4);
    }

    /// <summary>How far from the middle its arms hang.</summary>
    public static float ShoulderOf(string kind) => kind == "top" ? 106 : 98;

    /// <summary>Feet, wheels or a point.</summary>
    public static void TinFeet(SKCanvas c, string kind, string col)
    {
        string d = Tone(col, -.26f);
        // The top stands on one point and is done here; the point's upper edge at -62 lies behind
        // the body, which ends at -42. Any kind other than top and radio gets the two feet at the
        // end.
        if (kind == "top")
        {
            c.Cut(Poly(6, -26, -62, 26, -62, 0, 0), Colour.Marigold, 5);
            return;
        }
        foreach (int k in new[] { -1, 1 })
            if (kind == "radio")
            {
                c.Cut(Oval(k * 58, -24, 27), d, 5);
                c.Cut(Oval(k * 58, -24, 13), Colour.Cream, 2);
            }
            else
                c.Cut(D($"M{k * 46 - 34} 0 Q{k * 46 - 34} -32 {k * 46} -32 Q{k * 46 + 34} -32 {k * 46 + 36} 0Z"), d, 4);
    }

    /// <summary>From its brad down to a hand like a spanner; side = -1 left, 1 right.</summary>
    public static void TinArm(SKCanvas c, string col, int side = 1)
    {
        c.Cut(Strip(D($"M0 0 Q{side * 8} 30 0 58"), 19), Tone(col, -.26f), 3);
        // The wedge runs down to 110, past the hand's lower edge at 97, so the jaw is open at the
        // bottom.
        c.Cut(Minus(Oval(0, 74, 23), D("M-9 78 L9 78 L13 110 L-13 110Z")), Colour.Cream, 3);
        c.Brad(0, 0, 6);
    }

    /// <summary>The body with its lid and the window for its face.</summary>
    public static void TinBody(SKCanvas c, string kind, string col)
    {
        string d = Tone(col, -.26f);
        string l = Tone(col, .3f);
        // An unknown kind falls through to the shape of the top here, but gets two feet from
        // TinFeet and the narrower shoulders from ShoulderOf, so a new kind must be added in all
        // of them and in the pattern below.
        SKPath b = kind switch
        {
            "boiler" => D("M-104 -20 V-230 Q-104 -318 0 -318 Q104 -318 104 -230 V-20 Q0 0 -104 -20Z"),
            "bell" => D("M-122 -20 Q-96 -60 -92 -180 Q-90 -312 0 -318 Q90 -312 92 -180 Q96 -60 122 -20 Q0 6 -122 -20Z"),
            "radio" => Box(-116, -310, 232, 284, 46),
            _ => D("M0 -42 Q-40 -60 -124 -150 Q-116 -300 0 -312 Q116 -300 124 -150 Q40 -60 0 -42Z"),
        };
        c.Cut(
            b,
            col,
            8,
            kind switch
            {
                "boiler" => Stripes(l, 6, 40, 90, .4f),
                "bell" => Dots(l, 5, 32, .5f),
                "radio" => Check(l, 36, .25f),
                _ => Stripes(l, 12, 44, 90, .5f),
            }
        );
        // The lid is the part of the body between -330 and -276, so it follows the outline of each
        // kind without a shape of its own.
        c.Cut(And(b, Box(-150, -330, 300, 54, 0)), d, 3, null, .3f);
        foreach (int k in new[] { -1, 0, 1 })
            c.Brad(k * 52, -284, 4.5f);
        c.Cut(Box(-76, -266, 152, 100, 46), Colour.Cream, 3);
        c.Hole(Box(-68, -258, 136, 84, 40), Tone(Colour.Cream, .2f), 6);
    }

    /// <summary>Platform with two places, lights and a lift arm; (x, y) = middle of its upper edge.</summary>
    public static void Platform(SKCanvas c, float x, float y, float w, string col, string trim, bool lit = false)
    {
        // The lift arm goes first so that the tray hides its top. Its foot is at 1260 whatever y
        // is.
        c.Cut(
            Poly(10, x - w * .14f, y + 40, x + w * .14f, y + 40, x + w * .22f, 1260, x - w * .22f, 1260),
            Tone(col, -.3f),
            9,
            Stripes(Tone(col, -.1f), 12, 52, 90, .4f)
        );
        c.Cut(
            D($"M{x - w / 2} {y} H{x + w / 2} L{x + w * .42f} {y + 84} H{x - w * .42f}Z"),
            col,
            12,
            Stripes(Tone(col, .24f), 18, 56, 45, .5f)
        );
        c.Cut(Box(x - w / 2 - 14, y - 12, w + 28, 34, 14), trim, 7);
        // Seven lights around the middle: at w = 700 they are 91 apart, from -273 to 273, which
        // keeps them within the tray's slanting ends.
        for (int i = 0; i < 7; i++)
            c.Cut(Oval(x + (i - 3) * w * .13f, y + 52, 13), lit ? Colour.Marigold : Colour.Cream, 3);
    }

    /// <summary>The same without its wheels.</summary>
    public static void BeltBand(SKCanvas c, float x, float y, float w, string col = "#4A3350", float h = 84)
    {
        c.Cut(Box(x, y, w, h, h / 2), col, 10, Stripes(Tone(col, .3f), 7, 38, 24, .35f));
        // Inset by 13 all round, with the radius smaller by 13 too: 84 high with radius 42 gives
        // 58 with radius 29, so the round ends stay parallel.
        c.Cut(Box(x + 13, y + 13, w - 26, h - 26, h / 2 - 13), Tone(col, .16f), 2);
    }

    /// <summary>
    /// Hatch in the wall with a curtain of strips, where things come out. t = how far the strips swing.
    /// </summary>
    public static void Hatch(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        string frame,
        float t = 0,
        Action? inside = null
    )
    {
        c.Cut(
            D(
                $"M{x - w / 2 - 28} {y} V{y - h + w * .3f} Q{x - w / 2 - 28} {y - h - 30} {x} {y - h - 30} Q{x + w / 2 + 28} {y - h - 30} {x + w / 2 + 28} {y - h + w * .3f} V{y}Z"
            ),
            frame,
            9,
            Stripes(Tone(frame, -.2f), 6, 34, 90, .4f)
        );
        // Held until the method ends, so that inside and the strips are both drawn within the
        // hole.
        using var _ = c.InHole(
            D(
                $"M{x - w / 2} {y} V{y - h + w * .3f} Q{x - w / 2} {y - h} {x} {y - h} Q{x + w / 2} {y - h} {x + w / 2} {y - h + w * .3f} V{y}Z"
            ),
            "#43283E",
            14
        );
        // Drawn before the strips and so behind the curtain; null draws nothing.
        inside?.Invoke();
        // Each strip hangs in the middle of a sixth of the width. At w = 300 the sixths are 50 and
        // the strips about 46, and every second one is turned 3 further.
        for (int i = 0; i < 6; i++)
            using (c.At(x - w / 2 + (i + .5f) * w / 6, y - h - 6, rot: t + i % 2 * 3))
                c.Cut(Box(-w / 13, 0, w / 6.5f, h * .52f, 5), i % 2 == 0 ? Colour.Cream : Colour.Coral, 4);
    }

    /// <summary>Duckling; sits on y. shell = still wears its egg. text on a bib. 270 × 380.</summary>
    public static void Duck(
        SKCanvas c,
        float x,
        float y,
        float s,
        string text,
        Pose p,
        string col = Colour.Marigold,
        bool shell = true,
        float wing = 20,
        bool hi = false,
        bool flip = false
    )
    {
        // A negative scale mirrors the duck from left to right.
        using var _ = c.At(x, y, flip ? -s : s);
        DuckBody(c, col);
        foreach (int k in new[] { -1, 1 })
            using (c.At(k * 92, -112, rot: k * -wing))
                DuckWing(c, col);
        DuckHead(c, col);
        Faces.WideFace(c, 0, -232, 15, p, 38, 0, 0);
        DuckBeak(c, p.Mouth is "open" or "o");
        if (shell)
            DuckShell(c);
        // The curl starts 4 below the top of the shell, or 4 below the top of the bare head.
        using (c.At(0, shell ? -340 : -300))
            Faces.Curl(c, Tone(col, -.1f), .7f);
        if (text != "")
            GameParts.WordTag(c, text, 0, -82, 66, hi, 4);
    }

    /// <summary>With its tail.</summary>
    public static void DuckBody(SKCanvas c, string col)
    {
        c.Cut(Move(Faces.Feather(70, 26), 74, -74, 1, -112), Tone(col, -.1f), 4);
        c.Cut(
            Blob(0, -176, 70, -150, 108, -82, 84, -16, 0, 0, -84, -16, -108, -82, -70, -150),
            col,
            8,
            Flecks(Tone(col, .4f), 26, 5)
        );
    }

    /// <summary>Down from its brad.</summary>
    public static void DuckWing(SKCanvas c, string col)
    {
        c.Cut(Faces.Feather(78, 32), Tone(col, -.12f), 4);
        c.Brad(0, 2, 5);
    }

    public static void DuckHead(SKCanvas c, string col) =>
        c.Cut(Blob(0, -304, 64, -290, 92, -226, 70, -166, 0, -148, -70, -166, -92, -226, -64, -290), col, 7);

    public static void DuckBeak(SKCanvas c, bool isOpen)
    {
        // The dark mouth goes first; the beak then covers its upper edge, since the beak reaches
        // down to -198 and the mouth starts at -204.
        if (isOpen)
            c.Cut(D("M-26 -204 Q0 -170 26 -204Z"), "#7A2B3C", 2, null, 0);
        c.Cut(D("M-36 -208 Q-20 -224 0 -222 Q20 -224 36 -208 Q20 -198 0 -198 Q-20 -198 -36 -208Z"), Colour.Coral, 4);
    }

    /// <summary>The half of its egg that it wears as a hat.</summary>
    public static void DuckShell(SKCanvas c) =>
        c.Cut(
            D(
                "M-80 -252 L-56 -266 L-38 -248 L-16 -268 L4 -248 L26 -268 L44 -248 L62 -266 L80 -250 Q74 -342 0 -344 Q-74 -342 -80 -252Z"
            ),
            Colour.Cream,
            6,
            Dots(Colour.Egg, 7, 34, .8f)
        );

    /// <summary>
    /// Nest of twigs, 860 wide at s = 1: call once before (front = false) and once after the ducks. 840 × 180.
    /// </summary>
    public static void Nest(SKCanvas c, float x, float y, float s, bool front, string col = Colour.Bark)
    {
        using var _ = c.At(x, y, s);
        // The back is only the dark hollow. Ducks drawn after it and before the front seem to sit
        // inside.
        if (!front)
        {
            c.Cut(Oval(0, -150, 420, 88), Tone(col, -.4f), 8);
            return;
        }
        // The fixed seed gives the same twigs at every draw. Each twig takes four numbers in turn,
        // so a call added, removed or moved changes the twigs after it.
        var r = new Random(4);
        c.Cut(D("M-440 -150 Q0 -20 440 -150 Q400 60 0 70 Q-400 60 -440 -150Z"), col, 11, Wood(Colour.Ink, 13, .35f));
        for (int i = 0; i < 26; i++)
        {
            float a = (i - 12.5f) * 32;
            // Follows the sagging rim: before the random shift, twigs lie near -14 in the middle
            // and near -95 at the ends, where a is 400 either way.
            float b = -66 + 40 * MathF.Cos(a / 260) * 1.3f + r.Next(-34, 34) - a * a / 5200;
            c.Cut(
                Strip(D($"M{a - 90} {b + r.Next(-20, 20)} Q{a} {b + 30} {a + 90} {b + r.Next(-24, 16)}"), 13),
                Tone(i % 3 == 0 ? Colour.Kraft : col, r.Next(-10, 26) / 100f),
                4
            );
        }
        foreach (
            var (a, b, k) in new[] { (-330f, -60f, Colour.Rose), (300f, -40f, Colour.Cream), (-60f, 20f, Colour.Cream) }
        )
        {
            c.Cut(Move(Faces.Feather(64, 20), a, b, 1, -60), Colour.Leaf, 3);
            c.Cut(Scallop(a, b, 25, 6, .2f), k, 4);
            c.Cut(Oval(a, b, 9), Colour.Marigold, 1.5f);
        }
    }
}
