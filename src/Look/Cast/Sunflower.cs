namespace Corvanta.Look.Cast;

/// <summary>A flower whose heart is a hole for a child's face.</summary>
static class Sunflower
{
    const int Petals = 13;

    // So bright a yellow turns to mud in full shade.
    const float Shade = .45f;

    /// <param name="reach">How far the petals reach from the middle.</param>
    /// <param name="face">What is seen in the hole; without it, it is cut through.</param>
    public static void Head(SKCanvas c, float radius, float reach, Action? face = null)
    {
        Ring(c, radius, reach, 0, Tone(Colour.Marigold, -.1f));
        Ring(c, radius, reach * .93f, .5f, Colour.Marigold);
        // A third row hides the corners of the square picture that lies behind the hole.
        if (face == null)
            c.Cut(Scallop(0, 0, radius * 1.5f, Petals, .05f), Tone(Colour.Marigold, .2f), 8, shade: Shade);
        c.Cut(Scallop(0, 0, radius * 1.14f, 26, .025f), Colour.Bark, radius * .04f, Dots(Colour.Kraft, 4, 24, .7f));
        using var _ = c.InHole(Oval(0, 0, radius), face == null ? "" : Colour.Sand, radius * .05f);
        face?.Invoke();
    }

    static void Ring(SKCanvas c, float radius, float reach, float offset, string colour)
    {
        var (length, half) = (reach - radius, radius * .25f);
        var petal = Blob([
            .. (float[])[0, -reach, half * .8f, -radius - length * .62f, half, -radius - length * .25f],
            .. (float[])[half * .6f, -radius * .9f, -half * .6f, -radius * .9f],
            .. (float[])[-half, -radius - length * .25f, -half * .8f, -radius - length * .62f],
        ]);
        for (var i = 0; i < Petals; i++)
            using (c.At(0, 0, rot: (i + offset) * 360 / Petals))
                c.Cut(petal, i % 3 == 1 ? Tone(colour, .16f) : colour, radius * .035f, shade: Shade);
    }
}
