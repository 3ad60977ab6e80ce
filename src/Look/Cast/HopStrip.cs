namespace Corvanta.Look.Cast;

/// <summary>One hop of a bot in eight film frames.</summary>
public static class HopStrip
{
    static float Ease(float a, float b, float t)
    {
        t = Math.Clamp((t - a) / (b - a), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>
    /// One hop, t = 0..1. Works on every rig that has body, arms and curl. Volume stays the same: wide when low,
    /// narrow when tall.
    /// </summary>
    public static (Pose, float lift) Hop(Pose p, float t, float height = 130)
    {
        float crouch = Ease(0, .16f, t) * (1 - Ease(.18f, .26f, t));
        float air = Math.Clamp((t - .24f) / .5f, 0, 1);
        float up = t > .24f && t < .74f ? 4 * air * (1 - air) : 0;
        float land = Ease(.72f, .78f, t) * (1 - Ease(.8f, .95f, t));
        float speed = t > .24f && t < .74f ? MathF.Abs(1 - 2 * air) : 0;
        float sy = 1 - .2f * crouch + .17f * speed - .27f * land;
        float sx = 1 / MathF.Sqrt(sy);
        float late = t > .24f && t < .74f ? 1 - 2 * air : 0;
        float arm = 6 - 16 * crouch + 128 * Ease(.4f, .56f, t) * (1 - Ease(.7f, .77f, t)) - 6 * land; // arms trail: low while rising, high while falling
        p.Turn("body", 0, sx, sy)
            .Turn("footL", 16 * up, 1 + .1f * land, 1)
            .Turn("footR", -16 * up, 1 + .1f * land, 1)
            .Turn("armL", arm)
            .Turn("armR", -arm)
            .Turn("curl", -46 * late + 34 * land - 12 * crouch, 1, 1 - .25f * late + .2f * crouch)
            .Turn("hat", 0, 1, 1, 0, -16 * Math.Max(0, -late) - 5 * up);
        p.Eyes =
            up > .8f ? "happy"
            : land > .4f ? "shut"
            : "open";
        p.Mouth = up > .3f ? "open" : "smile";
        p.Ly = -late * .6f - crouch * .9f;
        return (p, up * height);
    }

    /// <summary>Eight film frames of one hop.</summary>
    [Picture("cast/hop", 640)]
    public static void Strip(SKCanvas c)
    {
        float W = 1920;
        float H = 640;
        Cut(c, Box(-20, -20, W + 40, H + 40, 0), Colour.Ink, 0, Stripes(Colour.Plum, 3, 26, 45, .35f), 0);
        float[] ts = [0, .15f, .27f, .36f, .49f, .68f, .78f, .92f];
        string[] bg = ["#F6DDB4", "#F2C9A0", "#BFDDD0", "#F6DDB4", "#F2C9A0", "#BFDDD0", "#F6DDB4", "#F2C9A0"];
        for (int i = 0; i < 8; i++)
        {
            float x = 24 + i * 235.5f;
            for (int k = 0; k < 5; k++)
            {
                Cut(c, Box(x + 8 + k * 45, 22, 26, 24, 6), Colour.Cream, 0);
                Cut(c, Box(x + 8 + k * 45, H - 46, 26, 24, 6), Colour.Cream, 0);
            }
            c.Save();
            var fr = Box(x, 70, 224, H - 140, 14);
            Hole(
                c,
                fr,
                bg[i],
                9,
                () =>
                {
                    Torn(c, Blob(x - 60, 498, x + 90, 488, x + 290, 500, x + 290, 700, x - 60, 700), Colour.Moss, 6, 5);
                    var (p, up) = Hop(new Pose { Shell = Colour.Coral, Costume = "" }, ts[i], 190);
                    Ground(c, x + 112, 534, 150 * (1 - up / 420), .42f - up / 700);
                    Bots.Front.Draw(c, x + 112, 534 - up, .87f, p);
                }
            );
            c.Restore();
            Word(c, (i + 1).ToString(), x + 26, 106, 26, Colour.Bark, lift: 0);
        }
    }
}
