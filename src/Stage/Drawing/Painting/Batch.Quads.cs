/*
 * Puts textured rectangles into the draw list, each as four corners and two triangles. AddPicture
 * picks a smaller copy of the texture where that is enough and makes room for the renderer's
 * effect. It hands on to AddQuad, which cuts the rectangle into cells when the lamp needs more
 * corners. AddCell comes last: it drops what is clear or out of view and writes the corners
 * through Put, which lights them. Areas have y upwards, texture rectangles have it downwards.
 */
using SkiaSharp;

namespace Corvanta.Stage;

// Rectangles, which is what nearly everything comes to.
public sealed partial class Batch
{
    const int MostCells = 24;

    static ReadOnlySpan<ushort> QuadTriangles => [0, 1, 2, 0, 2, 3];

    // With the renderer's effect, and from a smaller copy of the texture if it is shown small.
    void AddPicture(Texture texture, SKRect source, Box area, in Matrix3x2 toWindow, Vector4 colour, float pixel)
    {
        // If the half has half of each side, 100 by 100 texels on 50 by 50 pixels give 7500 <
        // 10000, so it is taken; its own 2500 texels are then fewer than 7500 and the loop ends.
        while (texture.Half is { } half && IsShownSmall(source, area, toWindow))
        {
            var (x, y) = ((float)half.Width / texture.Width, (float)half.Height / texture.Height);
            source = new SKRect(source.Left * x, source.Top * y, source.Right * x, source.Bottom * y);
            (texture, pixel) = (half, pixel * x);
        }
        var styling = StylingOf(source, pixel);
        if (styling?.Reach is > 0 and var reach)
        {
            // The reach is in texels, so area and source must grow by the same ratio: with a reach
            // of 2, 20 texels become 24 and the area 1.2 times as wide. The source's size is read
            // here, before Inflate changes it.
            area = Box.Around(area.Centre, area.Size * (Vector2.One + new Vector2(2 * reach) / SizeOf(source)));
            source.Inflate(reach, reach);
        }
        AddQuad(texture, source, area, toWindow, colour, styling);
    }

    static bool IsShownSmall(SKRect source, Box area, in Matrix3x2 toWindow) =>
        Math.Abs(area.Width * area.Height * toWindow.GetDeterminant()) * 3 < Math.Abs(source.Width * source.Height);

    static Vector2 SizeOf(SKRect source) => new(source.Width, source.Height);

    // The lamp is only in the corners, so a large rectangle needs more than four.
    void AddQuad(
        Texture texture,
        SKRect source,
        Box area,
        in Matrix3x2 toWindow,
        Vector4 colour,
        in Styling? styling = null
    )
    {
        var sides = new Vector2(
            Vector2.TransformNormal(new Vector2(area.Width, 0), toWindow).Length(),
            Vector2.TransformNormal(new Vector2(0, area.Height), toWindow).Length()
        );
        if (Lamp is not { EvenWithin: var even } || Math.Max(sides.X, sides.Y) <= even)
        {
            AddCell(texture, source, area, toWindow, colour, styling);
            return;
        }
        // Sides of 250 by 80 pixels with an even 100 make 3 by 1 cells.
        var count = Vector2.Min(Vector2.Truncate(sides / even) + Vector2.One, new Vector2(MostCells));
        // Min holds the bottom edge, so that row 0 is the lowest one here as it is in the area.
        var texels = new Box(new Vector2(source.Left, source.Bottom), new Vector2(source.Right, source.Top));
        for (var y = 0; y < count.Y; y++)
        for (var x = 0; x < count.X; x++)
        {
            var (low, high) = CellOf(texels, x, y, count);
            AddCell(
                texture,
                new SKRect(low.X, high.Y, high.X, low.Y),
                CellOf(area, x, y, count),
                toWindow,
                colour,
                styling
            );
        }
    }

    // Neighbours get the very same edge, so no seam opens between them.
    static Box CellOf(Box whole, int x, int y, Vector2 count) =>
        new(
            Vector2.Lerp(whole.Min, whole.Max, new Vector2(x, y) / count),
            Vector2.Lerp(whole.Min, whole.Max, new Vector2(x + 1, y + 1) / count)
        );

    void AddCell(
        Texture texture,
        SKRect source,
        Box area,
        in Matrix3x2 toWindow,
        Vector4 colour,
        in Styling? styling = null,
        bool solid = false
    )
    {
        var a = Vector2.Transform(new Vector2(area.Min.X, area.Max.Y), toWindow);
        var b = Vector2.Transform(area.Max, toWindow);
        var c = Vector2.Transform(new Vector2(area.Max.X, area.Min.Y), toWindow);
        var d = Vector2.Transform(area.Min, toWindow);
        // Taken from all four, since a turned or mirrored place can make any corner the outermost.
        var bounds = new Box(
            Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
            Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d))
        );
        if (colour.W <= 0 || !bounds.Overlaps(visible))
            return;
        // The four corners must be put in the order QuadTriangles counts on, round the rectangle
        // from its upper left. After a negative number none may be written.
        var at = list.AddTriangles(texture, styling, solid, Clip, bounds, 4, QuadTriangles);
        if (at < 0)
            return;
        Put(at, a, new Vector2(source.Left, source.Top), colour);
        Put(at + 1, b, new Vector2(source.Right, source.Top), colour);
        Put(at + 2, c, new Vector2(source.Right, source.Bottom), colour);
        Put(at + 3, d, new Vector2(source.Left, source.Bottom), colour);
    }
}
