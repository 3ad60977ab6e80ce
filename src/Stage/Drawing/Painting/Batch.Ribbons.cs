/*
 * Draws a set of ribbons as one thing: one tint, one width, and shadows that lie beneath all of
 * them. Ribbons decides whether the set can go straight into the list or has to be drawn opaque
 * and thinned as a whole. AddRibbons orders shadows before paper, and AddRibbon writes one
 * ribbon's corners or has its print lay them again.
 */
namespace Corvanta.Stage;

// Strips of paper that may cross themselves.
public sealed partial class Batch
{
    /// <summary>Its shadow falls as from so many units high.</summary>
    internal void Ribbons(ReadOnlySpan<Ribbon> ribbons, float width, in Matrix3x2 place, Rgba colour, float lift)
    {
        // Stays null if there are no ribbons, and then nothing is drawn.
        Box? around = null;
        foreach (var ribbon in ribbons)
            around = around?.Including(ribbon.Bounds) ?? ribbon.Bounds;
        var tint = Tinted(colour);
        if (around is not { } bounds || tint.W <= 0 || !Shows(bounds.Grown(lift), place))
            return;
        var pixels = width * PixelsPerUnit(place);
        // A mask's tint is opaque whatever the colour, so masks take this way too.
        if (tint.W >= 1)
        {
            AddRibbons(ribbons, pixels, place, tint, lift);
            return;
        }
        // Drawn whole and then thinned, or it would be darker wherever it crosses itself.
        list.BeginMasked(Clip);
        // The shadows go in at their usual strength and are thinned together with the paper.
        AddRibbons(ribbons, pixels, place, tint with { W = 1 }, lift);
        list.BeginShapes(Masking.Inside);
        AddCell(
            Texture.White,
            Texture.White.Info.Rect,
            bounds.Grown(2 * lift),
            place * View,
            Vector4.One with
            {
                W = tint.W,
            }
        );
        list.EndMasked();
    }

    void AddRibbons(ReadOnlySpan<Ribbon> ribbons, float pixels, in Matrix3x2 place, Vector4 tint, float lift)
    {
        // All shadows come before any paper, or one ribbon's shadow would darken the ribbon drawn
        // before it.
        if (lift > 0 && !IsMask)
        {
            var (shadow, fallen) = (RibbonPaper.For(pixels, isShadow: true), Fallen(place, lift) * View);
            foreach (var ribbon in ribbons)
                AddRibbon(ribbon, ribbon.ShadowPrint, shadow, fallen, shade);
        }
        foreach (var ribbon in ribbons)
            AddRibbon(ribbon, ribbon.Print, RibbonPaper.For(pixels), place * View, tint);
    }

    void AddRibbon(Ribbon ribbon, RibbonPrint print, Texture paper, in Matrix3x2 toWindow, Vector4 tint)
    {
        var corners = ribbon.Corners;
        var bounds = ribbon.Bounds.Transformed(toWindow);
        if (ribbon.Triangles.IsEmpty || !bounds.Overlaps(visible))
            return;
        var at = list.AddTriangles(paper, null, false, Clip, bounds, corners.Length, ribbon.Triangles);
        // The same transform, tint, paper and presence of a lamp let the print stand in for the
        // loop below; otherwise Take gets the new corners together with those values.
        if (print.IsOf(toWindow, tint, Lamp != null, paper))
        {
            print.Lay(list, at);
            return;
        }
        // From the middle of its clear first row to that of its last.
        var (size, margin) = (new Vector2(paper.Height, paper.Height - 1), new Vector2(0, 0.5f));
        // On paper 32 texels high, a Texel.Y of 0 becomes 0.5 and one of 1 becomes 31.5. Texel.X
        // counts in heights of the paper.
        for (var i = 0; i < corners.Length; i++)
            Put(at + i, Vector2.Transform(corners[i].Position, toWindow), corners[i].Texel * size + margin, tint);
        print.Take(list, at, corners.Length, toWindow, tint, Lamp != null, paper);
    }
}
