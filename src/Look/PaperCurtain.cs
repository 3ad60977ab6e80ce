namespace Corvanta.Look;

/// <summary>
/// What frames the stage in a window of another shape: <c>new Painter(PaperCurtain.Draw)</c>. Beside it hang tied
/// drapes; above it a pelmet, and below it lies the apron with its footlights.
/// </summary>
public static class PaperCurtain
{
    const float Wide = Screen.Width;
    const float High = Screen.Height;
    const float Pleat = 38;

    static readonly string cloth = Mix(Colour.Plum, Colour.Coral, .24f);
    static readonly string pelmet = Tone(Colour.Plum, -.45f);
    static readonly string gold = Tone(Colour.Marigold, -.16f);

    /// <summary>Draws whichever sides the canvas's clip shows, in the window's pixels.</summary>
    public static void Draw(SKCanvas c, ScreenFit fit)
    {
        c.Save();
        c.Translate(fit.Area.Left, fit.Area.Top);
        c.Scale(fit.Scale);
        var (beside, above) = (fit.Area.Left / fit.Scale, fit.Area.Top / fit.Scale);
        var (seen, wanted) = (c.LocalClipBounds, 2 / fit.Scale);
        if (seen.Left < -wanted)
            Drape(c, beside);
        if (seen.Right > Wide + wanted)
            using (c.At(Wide, 0, -1))
                Drape(c, beside);
        if (seen.Top < -wanted)
            Pelmet(c, above);
        if (seen.Bottom > High + wanted)
            using (c.At(0, High))
                Apron(c, above);
        c.Restore();
    }

    // From the stage's edge to the left.
    static void Drape(SKCanvas c, float width)
    {
        const float tie = 760;
        Card(c, Box(-width - 20, -20, width + 40, High + 40, 0), Tone(cloth, -.6f), 0);
        for (var i = 0; i * Pleat < width + Pleat; i++)
        {
            var x = -8 - i * Pleat;
            var waist = x - 26 * MathF.Pow(.6f, i);
            var edge = $"C{x} 380 {x - 4} 620 {waist} {tie} C{x - 6} 880 {x} 1040 {x} {High + 20}";
            var pleat = D($"M{x - 3 * Pleat} -20 H{x} {edge} H{x - 3 * Pleat}Z");
            Card(c, pleat, Tone(cloth, i % 2 == 0 ? -.08f : -.28f), 6, i % 2 == 0 ? Dots(gold, 2.4f, 46, .4f) : null);
        }
        var sash = D($"M-32 {tie} Q{-width / 2 - 16} {tie + 4 + width * .1f} {-width - 20} {tie - 10 - width * .2f}");
        Card(c, Strip(sash, 20), gold, 5, Stripes(Tone(gold, -.3f), 4, 13, 30, .6f));
        Tassel(c, -48, tie + 4);
        Scallops(c, -width - 40, 0, 84, 72);
        Card(c, Box(-8, -20, 20, High + 40, 0), gold, 0);
    }

    // From the stage's edge upwards.
    static void Pelmet(SKCanvas c, float height)
    {
        for (var i = 0; i * Pleat < Wide; i++)
        {
            var pleat = Box(i * Pleat - 4, -height - 20, Pleat + 8, height + 40, 0);
            Card(c, pleat, Tone(cloth, i % 2 == 0 ? -.08f : -.28f), 0);
        }
        var hem = -Math.Max(44, height * .48f);
        using (c.At(0, -height))
            Scallops(c, 0, Wide, height + hem, 128);
        Card(c, Box(-20, -8, Wide + 40, 20, 0), gold, 0);
        if (height < 90)
            return;
        Card(c, Scallop(Wide / 2, hem - 2, 44, 14, .05f), gold, 5);
        Card(c, Oval(Wide / 2, hem - 2, 34), cloth, 2);
        Card(c, Star(Wide / 2, hem, 26), Colour.Sand, 2);
    }

    // From the stage's edge downwards.
    static void Apron(SKCanvas c, float height)
    {
        const float panel = Wide / 8;
        var wood = Tone(Colour.Bark, -.3f);
        Card(c, Box(-20, -20, Wide + 40, height + 40, 0), Tone(wood, -.25f), 0, Wood(Colour.Ink, 14, .25f));
        for (var x = 0f; x < Wide && height > 80; x += panel)
            Card(c, Box(x + 40, 46, panel - 80, height - 66, 12), Tone(cloth, -.2f), 3, Dots(gold, 2.4f, 26, .45f));
        Card(c, Box(-20, -20, Wide + 40, 46, 0), wood, 7, Wood(Colour.Ink, 8, .3f));
        for (var x = panel; x < Wide; x += panel)
        {
            Card(c, And(Scallop(x, 50, 36, 12, .07f), Box(x - 40, 0, 80, 56, 0)), gold, 4);
            Card(c, Oval(x, 52, 11), Colour.Sand, 2);
        }
    }

    // A band that hangs from y = 0, with round lappets that end at the right.
    static void Scallops(SKCanvas c, float left, float right, float depth, float width)
    {
        SKPath Band(float down)
        {
            var lappets = Enumerable.Repeat($"c-6 32 {6 - width} 32 {-width} 0", (int)((right - left) / width) + 1);
            return D($"M{right} -80 V{down - 14} {string.Join(' ', lappets)} V-80Z");
        }
        Card(c, Band(depth + 9), gold, 8);
        Card(c, Band(depth), pelmet, 2, Dots(gold, 3, 44, .5f));
    }

    static void Tassel(SKCanvas c, float x, float y)
    {
        Card(c, Strip(D($"M{x} {y} q-5 28 0 56"), 5), gold, 3);
        var fringe = Poly(3, x - 8, y + 62, x + 8, y + 62, x + 16, y + 116, x - 16, y + 116);
        Card(c, fringe, gold, 5, Stripes(Tone(gold, -.35f), 2, 7, 0, .7f));
        Card(c, Oval(x, y + 60, 11), Tone(gold, .2f), 3);
    }

    // Without fibre, which hardly shows on dark paper and would take too long to make before the first picture.
    static void Card(SKCanvas c, SKPath shape, string colour, float lift, Print? print = null) =>
        c.Cut(shape, colour, lift, print, wob: 0, shade: .5f, grainy: 0);
}
