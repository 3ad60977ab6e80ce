/*
 * Builds the jointed figure of the flying heroine and draws what surrounds her flight: the ribbon
 * behind her, the ring that fills up and the balls along it. The figure is assembled once from
 * named parts, each with a parent, a joint position and a drawing function; a pose then supplies
 * dress colour, look direction, eyes and mouth at each drawing. Ribbon, ring and balls are
 * independent of it and take canvas coordinates, so the caller keeps them in step with her. Angles
 * are in degrees and converted where they meet the trigonometric functions.
 */
namespace Corvanta.Look.Games.KiteHeroine;

/// <summary>
/// The heroine: half girl, half paper kite. She flies towards +x; turn the rig with the path and the head
/// back. Shell = dress.
/// </summary>
public static class HeroineParts
{
    public const string Skin = "#C98E62";
    public const string Hair = "#3E2744";
    /// <summary>
    /// One shared figure for all drawings; what varies comes in through the Pose. Skin and Hair are
    /// constants, so Make can use them during static initialisation whatever the order of the
    /// fields.
    /// </summary>
    public static readonly Figure Girl = Make();

    static Figure Make()
    {
        // Drawn hanging down from its joint at (0, 0), so that turning the part swings it about
        // the shoulder. The same function serves both arms, and the sleeve takes the dress colour
        // from the pose.
        void Arm(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q7 40 2 78"), 21), p.Shell, 4);
            Cut(c, Join(Oval(2, 98, 15, 16), Strip(D("M2 94 L-13 84"), 10)), Skin, 3);
            Cut(c, Strip(D("M-9 80 H13"), 9), Colour.Marigold, 2);
            Brad(c, 0, 0, 5);
        }
        void Leg(SKCanvas c, Pose p)
        {
            Cut(c, Strip(D("M0 0 Q4 40 0 76"), 20), Skin, 3);
            Cut(c, D("M-15 66 H13 L15 96 Q36 98 36 116 H-16Z"), Colour.Plum, 4);
            Cut(c, Strip(D("M-15 69 H13"), 9), Colour.Marigold, 2);
        }
        // The root draws nothing; it lets kite and body hang side by side, while limbs and head
        // hang from the body. The last number of a limb is its resting angle: a leg drawn
        // downwards and turned by about 90° points to -x, trailing behind the flight, while -80
        // stretches armN forwards.
        return new Figure()
            .Add("root", null, 0, 0, 0, (c, p) => { })
            .Add(
                "kite",
                "root",
                -36,
                0,
                -5,
                (c, p) =>
                {
                    // A quarter of the sail: a triangle from the crossing at (0, 0) to the tip (a,
                    // b) and the corner (x, y). The four calls share the corners 112, -206 and
                    // ±152, so the quarters meet without gaps.
                    void Q(float a, float b, float x, float y, string k, Print? pr) =>
                        Cut(c, Poly(4, 0, 0, a, b, x, y), k, 8, pr);
                    Q(112, 0, 6, -152, Colour.Coral, Dots(Colour.Cream, 5, 28, .75f));
                    Q(112, 0, 6, 152, Colour.Marigold, null);
                    Q(-206, 0, 6, -152, Colour.Marigold, Stripes(Tone(Colour.Marigold, .5f), 9, 28, 40, .7f));
                    Q(-206, 0, 6, 152, Colour.Coral, Stripes(Tone(Colour.Coral, .3f), 9, 28, -40, .6f));
                    // The spars come after the sails because they cover the seams between the
                    // quarters.
                    Cut(c, Strip(D("M-204 0 H110"), 9), Colour.Kraft, 4);
                    Cut(c, Strip(D("M6 -148 Q-14 0 6 148"), 9), Colour.Kraft, 4);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Poly(4, 4, k * 152, -24, k * 186, 8, k * 198), Colour.Teal, 4);
                        Cut(c, Poly(4, 6, k * 152, 14, k * 198, 40, k * 180), Tone(Colour.Teal, .2f), 4);
                    }
                }
            )
            .Add("legF", "body", -86, -24, -2, Leg, 76)
            .Add("legN", "body", -84, 26, -1, Leg, 104)
            .Add("armF", "body", -14, -30, -3, Arm, 150)
            .Add(
                "body",
                "root",
                0,
                0,
                0,
                (c, p) =>
                {
                    Cut(
                        c,
                        Blob(22, -26, 30, 4, 18, 30, -40, 44, -98, 58, -112, 6, -100, -48, -40, -40),
                        p.Shell,
                        7,
                        Dots(Tone(p.Shell, .45f), 4, 22, .6f)
                    );
                    Cut(c, D("M-86 -50 Q-100 2 -86 58 L-106 62 Q-124 4 -108 -52Z"), Colour.Marigold, 3);
                    Cut(c, Star(-30, 4, 22, 5, .5f, 0), Colour.Cream, 3);
                }
            )
            .Add("armN", "body", 22, 34, 6, Arm, -80)
            .Add(
                "head",
                "body",
                58,
                -14,
                5,
                (c, p) =>
                {
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Leafy(k * 66, -72, 42, 40, 9, 4 + k), Hair, 5, Dots(Tone(Hair, .22f), 3, 16, .5f));
                    }
                    Cut(c, Oval(0, -14, 74, 70), Hair, 5);
                    Cut(c, Blob(0, -66, 44, -56, 64, -12, 48, 34, 0, 50, -48, 34, -64, -12, -44, -56), Skin, 4);
                    foreach (int k in new[] { -1, 1 })
                    {
                        Cut(c, Oval(k * 66, 2, 12, 14), Skin, 3);
                        Cut(c, Oval(k * 52, -54, 11), Colour.Marigold, 3);
                    }
                    // Just the features shift with the look direction, Lx = 0.4 moving them by
                    // 2.4, while ears and hair stay; that is what makes the head seem to turn.
                    float x = p.Lx * 6;
                    float y = p.Ly * 5;
                    Faces.Blush(c, x - 42, y + 18, 11);
                    Faces.Blush(c, x + 42, y + 18, 11);
                    Faces.Eye(c, x - 25, y - 2, 13, p.Eyes);
                    Faces.Eye(c, x + 26, y - 2, 13, p.Eyes);
                    Faces.Lips(c, x, y + 22, 13, p.Mouth);
                    Fill(c, Oval(x, y + 10, 4, 3), Tone(Skin, -.3f), .7f);
                    // Fringe and hairband follow the features so that they lie over the forehead
                    // wherever the face has moved.
                    Cut(c, D("M-66 -10 Q-70 -74 0 -80 Q72 -74 66 -8 Q52 -40 12 -46 Q-20 -22 -66 -10Z"), Hair, 3);
                    Cut(c, Strip(D("M-66 -34 Q-40 -76 0 -76 Q42 -76 67 -32"), 13), Colour.Coral, 3);
                    Cut(c, Star(30, -72, 20, 5, .5f, -80), Colour.Marigold, 4);
                }
            );
    }

    /// <summary>Tail of the kite: a ribbon with bows along the path behind her.</summary>
    public static void Tail(SKCanvas c, SKPath l, string col, string bow)
    {
        Cut(c, Strip(l, 8), col, 4);
        using var m = new SKPathMeasure(l);
        int i = 0;
        // Bows sit every 66 units from 36 on and stop 10 before the end: a path of length 300 gets
        // four, at 36, 102, 168 and 234, and one of 46 or less gets none. The path still belongs
        // to the caller.
        for (float t = 36; t < m.Length - 10; t += 66, i++)
        {
            m.GetPositionAndTangent(t, out var p, out var d);
            At(
                c,
                p.X,
                p.Y,
                1,
                MathF.Atan2(d.Y, d.X) * 57.3f,
                () =>
                {
                    // The frame is turned to the tangent, so local ±y lies across the ribbon and
                    // the two triangles open to its sides.
                    Cut(c, Poly(3, 0, 0, -15, -27, 15, -27), i % 2 == 0 ? bow : Colour.Cream, 4);
                    Cut(c, Poly(3, 0, 0, -15, 27, 15, 27), i % 2 == 0 ? Tone(bow, .15f) : Colour.Cream, 4);
                }
            );
        }
    }

    /// <summary>Ring of the flight: start angle, filled part in degrees (clockwise).</summary>
    public static void Loop(
        SKCanvas c,
        float x,
        float y,
        float r,
        float start,
        float fill,
        string col = Colour.Coral,
        string col2 = Colour.Marigold,
        string track = Colour.Cream
    )
    {
        Cut(c, Minus(Oval(x, y, r + 17), Oval(x, y, r - 17)), track, 8);
        // Dots mark the part still to fly, leaving 10° free after the filled end. With start 150
        // and fill 66 they run from 226° to 498°, 35 dots; from fill 342 on there are none.
        for (float a = start + fill + 10; a < start + 352; a += 8)
            Fill(c, Oval(x + r * MathF.Cos(a / 57.2958f), y + r * MathF.Sin(a / 57.2958f), 4.6f), Colour.Kraft, .75f);
        // An arc sampled every 2° whose radius swings by amp, one wave per 26° or so. The phase
        // counts from the start of the arc, so existing waves stand still while fill grows.
        SKPath Wave(float amp, float ph, float grow)
        {
            var q = new SKPath();
            for (float a = 0; a <= fill; a += 2)
            {
                float t = (start + a) / 57.2958f;
                float k = r + MathF.Sin(a * .24f + ph) * amp;
                var p = new SKPoint(x + k * MathF.Cos(t), y + k * MathF.Sin(t));
                if (a == 0)
                    q.MoveTo(p);
                else
                    q.LineTo(p);
            }
            return q;
        }
        // Up to 2° the arc would have two points at the most, so just track and dots are drawn.
        if (fill > 2)
        {
            // Phase 3.1 is nearly half a wave, so this strand swings against the cream one. The
            // band laid over it next leaves just its outer swings visible.
            Cut(c, Strip(Wave(24, 3.1f, 0), 20), col2, 5);
            Cut(c, Strip(Wave(5, 0, 0), 34), col, 6);
            Cut(c, Strip(Wave(24, 0, 0), 13), Colour.Cream, 4);
        }
    }

    /// <summary>Honeycomb ball with a sound. state 0 waiting, 1 sounding now, 2 done.</summary>
    public static void Ball(SKCanvas c, float x, float y, float r, string col, string t, int state = 0, float top = -40)
    {
        // A top at or below the centre means no thread; callers pass a large value for a ball that
        // does not hang.
        if (top < y)
            Thread(c, x, top, y - r);
        if (state == 1)
            Cut(c, Star(x, y, r * 1.42f, 20, .82f, -84, 5), "#FFE9B0", 7);
        Cut(
            c,
            Oval(x, y, r),
            col,
            11,
            (k, b) =>
            {
                for (int i = -4; i <= 4; i++)
                {
                    // A quadratic curve reaches half as far as its control point, so the outermost
                    // fold, with q near 0.87, bulges to about 0.83r and stays inside the ball.
                    float q = i / 4.6f;
                    Ink(k, D($"M{x} {y - r} Q{x + q * r * 1.9f} {y} {x} {y + r}"), Tone(col, -.3f), 3, .45f);
                    Ink(
                        k,
                        D($"M{x + 3} {y - r} Q{x + 4 + q * r * 1.9f} {y} {x + 3} {y + r}"),
                        Tone(col, .5f),
                        2.4f,
                        .5f
                    );
                }
            }
        );
        Cut(c, Box(x - 17, y - r - 9, 34, 17, 5), Tone(col, -.3f), 3);
        GameParts.LetterDisc(c, t, x, y, r * .7f, state == 1);
        if (state == 2)
            Cut(c, Star(x + r * .72f, y - r * .62f, r * .3f), Colour.Marigold, 5);
    }
}
