namespace Corvanta.Look.Stage;

/// <summary>All keys of one part and channel.</summary>
public sealed record MotionTrack(string Part, Channel Channel, MotionKey[] Keys)
{
    static float Curve(char e, float t) =>
        e switch
        {
            '/' => t,
            '^' => 1 - (1 - t) * (1 - t),
            'v' => t * t, // straight · rising, slows down · falling, speeds up
            '!' => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * (t - 1) * (t - 1), // shoots past and settles
            _ => t * t * (3 - 2 * t),
        }; // soft start, soft end

    /// <summary>The value at a moment.</summary>
    public float At(float t)
    {
        if (t <= Keys[0].Time)
            return Keys[0].Value;
        for (int i = 1; i < Keys.Length; i++)
            if (t < Keys[i].Time)
            {
                var a = Keys[i - 1];
                var b = Keys[i];
                return a.Value + (b.Value - a.Value) * Curve(b.Ease, (t - a.Time) / (b.Time - a.Time));
            }
        return Keys[^1].Value;
    }

    /// <summary>The look at a moment.</summary>
    public string? WordAt(float t)
    {
        string? w = null;
        foreach (var k in Keys)
            if (k.Time <= t)
                w = k.Word;
        return w;
    }
}
