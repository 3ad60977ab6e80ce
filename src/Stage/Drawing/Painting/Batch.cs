using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>A corner of a mesh. Its texel counts the texture's pixels from the upper left.</summary>
public readonly record struct MeshCorner(Vector2 Position, Vector2 Texel, Rgba Colour);

/// <summary>
/// What renderers draw into, back to front. Each <c>place</c> leads from the space of what is given to the world.
/// Neighbours on one texture become one call; what is off the screen is dropped.
/// </summary>
public sealed partial class Batch
{
    readonly DrawList list;
    Box visible;

    internal Batch(DrawList list) => this.list = list;

    /// <summary>From the world to window pixels.</summary>
    internal Matrix3x2 View { get; set; }

    internal SKRectI Clip
    {
        get;
        set
        {
            field = value;
            visible = new Box(new Vector2(value.Left, value.Top), new Vector2(value.Right, value.Bottom));
        }
    }

    internal Rgba Tint { get; set; } = Rgba.White;
    internal Lamp? Lamp { get; set; }

    /// <summary>Whose effect is put on what is drawn.</summary>
    internal Renderer? Renderer { get; set; }

    /// <summary>Only shapes count: no colours, no shadows.</summary>
    internal bool IsMask { get; set; }

    /// <summary>A plain rectangle.</summary>
    public void Fill(Box area, in Matrix3x2 place, Rgba colour) =>
        AddQuad(Texture.White, new SKRect(0, 0, 1, 1), area, place * View, Tinted(colour));

    /// <summary>A part of a texture, counted in pixels from the upper left, on a rectangle.</summary>
    public void Quad(Texture texture, SKRect source, Box area, in Matrix3x2 place, Rgba colour) =>
        AddPicture(texture, source, area, place * View, Tinted(colour), pixel: 1);

    /// <summary>Triangles, three corner numbers each. Without a texture they have the colours of their corners.</summary>
    public void Mesh(
        Texture? texture,
        ReadOnlySpan<MeshCorner> corners,
        ReadOnlySpan<ushort> triangles,
        in Matrix3x2 place
    )
    {
        if (triangles.IsEmpty)
            return;
        if (
            corners.Length is 0 or > ushort.MaxValue
            || triangles.Length % 3 != 0
            || triangles.ContainsAnyExceptInRange((ushort)0, (ushort)(corners.Length - 1))
        )
            throw new ArgumentException("The triangles do not fit the corners.", nameof(triangles));
        var toWindow = place * View;
        var around = new Box(corners[0].Position, corners[0].Position);
        foreach (var corner in corners)
            around = around.Including(new Box(corner.Position, corner.Position));
        var bounds = around.Transformed(toWindow);
        if (!bounds.Overlaps(visible))
            return;
        var styling = texture == null ? null : StylingOf(texture.Info.Rect, pixel: 1);
        var at = list.AddTriangles(texture ?? Texture.White, styling, false, Clip, bounds, corners.Length, triangles);
        for (var i = 0; at >= 0 && i < corners.Length; i++)
            Put(at + i, Vector2.Transform(corners[i].Position, toWindow), corners[i].Texel, Tinted(corners[i].Colour));
    }

    /// <summary>Lets somebody draw straight on the canvas, within these bounds of their own space.</summary>
    public void Canvas(ICanvasDrawing drawing, Box bounds, in Matrix3x2 place, Rgba colour)
    {
        var toWindow = place * View;
        var inWindow = bounds.Transformed(toWindow);
        var tint = Lit(Tinted(colour), inWindow.Centre);
        if (tint.W <= 0 || !inWindow.Overlaps(visible))
            return;
        list.Add(
            new DrawCall
            {
                Kind = CallKind.Canvas,
                Drawing = drawing,
                Place = toWindow,
                Colour = Unsafe.BitCast<Vector4, Rgba>(tint),
                Bounds = inWindow.Grown(1),
                Clip = Clip,
            }
        );
    }

    internal void Wash(Rgba colour) =>
        list.Add(
            new DrawCall
            {
                Kind = CallKind.Wash,
                Colour = colour,
                Bounds = visible,
                Clip = Clip,
            }
        );

    /// <summary>An opaque picture as it is, on these pixels of the window.</summary>
    internal void Hang(SKRectI area, Texture picture)
    {
        (Clip, Lamp) = (area, null);
        var flipped = new Box(new Vector2(area.Left, area.Bottom), new Vector2(area.Right, area.Top));
        AddCell(picture, picture.Info.Rect, flipped, Matrix3x2.Identity, Vector4.One, solid: true);
    }

    Vector4 Tinted(Rgba colour) => IsMask ? Vector4.One : Unsafe.BitCast<Rgba, Vector4>(colour * Tint);

    Vector4 Lit(Vector4 colour, Vector2 pixel) => Lamp is { } lamp ? colour * lamp.At(pixel) : colour;

    Styling? StylingOf(SKRect source, float pixel) =>
        Renderer?.Effect is { } effect ? new Styling(effect, Renderer, Renderer.ValuesVersion, source, pixel) : null;

    void Put(int corner, Vector2 pixel, Vector2 texel, Vector4 colour)
    {
        var bytes = Vector4.ClampNative(Lit(colour, pixel), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        list.Positions[corner] = pixel;
        list.Texels[corner] = texel;
        list.Colours[corner] = new SKColor((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)bytes.W);
    }
}
