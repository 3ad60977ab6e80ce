namespace Corvanta.Look.Worlds.Travel;

/// <summary>What is stamped into the passport.</summary>
public static class PassportPictures
{
    /// <summary>A world's postage stamp with its postmark, around (0, 0). 235 × 280.</summary>
    public static void Stamp(SKCanvas c, string world)
    {
        using var _ = c.At(0, 0, 1.04f);
        var place = WorldPlaces.Of(world);
        var window = Box(-90, -110, 180, 168, 8);
        c.Cut(Craft.Minus(Box(-112, -132, 224, 264, 2), Perforation()), "#FFF8E8", 5, null, .3f);
        var print = (Array.IndexOf(WorldPlaces.All, place) % 3) switch
        {
            0 => Dots(Tone(place.Col, .25f), 4, 24, .7f),
            1 => Stripes(Tone(place.Col, .2f), 7, 24, 40, .6f),
            _ => Leaves(Tone(place.Col, .25f), 40, .6f),
        };
        c.Cut(window, place.Col, 2, print);
        c.Save();
        c.ClipPath(window);
        c.Fill(Oval(0, -18, 74, 62), Colour.Cream, .5f, 14);
        WorldPlaces.Icon(c, world, 0, -22, .96f);
        c.Restore();
        using var font = Font(30);
        c.Word(place.Name, 0, 104, MathF.Min(30, 30 * 184 / font.MeasureText(place.Name)), lift: .3f);
        DrawPostmark(c);
    }

    static SKPath Perforation()
    {
        using var holes = new SKPathBuilder();
        for (var i = 0; i < 10; i++)
        {
            var (across, down) = (-112 + i * 24.9f, -108 + i * 24);
            holes.AddCircle(across, -132, 8);
            holes.AddCircle(across, 132, 8);
            holes.AddCircle(-112, down, 8);
            holes.AddCircle(112, down, 8);
        }
        return holes.Detach();
    }

    // Over a corner, so that it covers nobody's face.
    static void DrawPostmark(SKCanvas c)
    {
        using var _ = c.At(98, -112, rot: -16);
        c.Ink(Oval(0, 0, 40), Colour.Plum, 4, .62f);
        c.Ink(Oval(0, 0, 29), Colour.Plum, 3, .62f);
        c.Fill(Star(0, 0, 15), Colour.Plum, .55f);
        for (var line = 0; line < 4; line++)
            c.Ink(D($"M43 {-18 + line * 12} q9 -8 18 0 t18 0"), Colour.Plum, 3.4f, .55f);
    }
}
