using static Corvanta.Look.Worlds.WorldParts;

namespace Corvanta.Look.Worlds.Travel;

/// <summary>The passport and its stamps.</summary>
public static class PassportPictures
{
    /// <summary>Postage stamp with perforated edge; a round postmark when it has been used.</summary>
    public static void Stamp(
        SKCanvas c,
        float x,
        float y,
        float s,
        string scene,
        float rot = 0,
        bool marked = false,
        float lift = 5
    )
    {
        using var _ = c.At(x, y, s, rot);
        var p = WorldPlaces.All.First(q => q.Scene == scene);
        var b = Box(-112, -132, 224, 264, 2);
        using var holes = new SKPathBuilder();
        for (int i = 0; i <= 9; i++)
        {
            holes.AddCircle(-112 + i * 24.9f, -132, 8);
            holes.AddCircle(-112 + i * 24.9f, 132, 8);
        }
        for (int i = 1; i <= 10; i++)
        {
            holes.AddCircle(-112, -132 + i * 24, 8);
            holes.AddCircle(112, -132 + i * 24, 8);
        }
        c.Cut(Craft.Minus(b, holes.Detach()), "#FFF8E8", lift, null, .3f);
        c.Cut(
            Box(-90, -110, 180, 168, 8),
            p.Col,
            2,
            Array.IndexOf(WorldPlaces.All, p) % 3 == 0 ? Dots(Tone(p.Col, .25f), 4, 24, .7f)
                : Array.IndexOf(WorldPlaces.All, p) % 3 == 1 ? Stripes(Tone(p.Col, .2f), 7, 24, 40, .6f)
                : Leaves(Tone(p.Col, .25f), 40, .6f)
        );
        c.Save();
        c.ClipPath(Box(-90, -110, 180, 168, 8));
        c.Fill(Oval(0, -18, 74, 62), Colour.Cream, .5f, 14);
        WorldPlaces.Icon(c, scene, 0, -22, .96f);
        c.Restore();
        using (var f = Font(30))
        {
            float w = f.MeasureText(p.Name);
            float z = MathF.Min(30, 30 * 184 / w);
            c.Word(p.Name, 0, 104, z, Colour.Ink, lift: .3f);
        }
        if (marked)
        {
            c.Save();
            // Over its corner: nobody has a mark on the nose.
            c.Translate(98, -112);
            c.RotateDegrees(-16);
            c.Ink(Oval(0, 0, 40), Colour.Plum, 4, .62f);
            c.Ink(Oval(0, 0, 29), Colour.Plum, 3, .62f);
            c.Fill(Star(0, 0, 15), Colour.Plum, .55f);
            for (int i = 0; i < 4; i++)
                c.Ink(D($"M43 {-18 + i * 12} q9 -8 18 0 t18 0"), Colour.Plum, 3.4f, .55f);
            c.Restore();
        }
    }
}
