using System.Runtime.InteropServices;
using SkiaSharp;

namespace Corvanta.Stage;

/// <summary>Hands the calls of a list to Skia. Masks are layers, so no stencil buffer is needed.</summary>
static unsafe class Replay
{
    const string Skia = "libSkiaSharp";

    static readonly SKPaint keepInside = new() { BlendMode = SKBlendMode.DstIn };
    static readonly SKPaint keepOutside = new() { BlendMode = SKBlendMode.DstOut };

    /// <param name="part">The pixels of the window that the canvas has.</param>
    /// <param name="pixels">The same pixels, if they can be written to directly, which is faster.</param>
    /// <param name="first">The first call that can be seen there.</param>
    public static void OnCanvas(DrawList list, SKCanvas canvas, SKRectI part, PixelArea? pixels = null, int first = 0)
    {
        var calls = list.Calls;
        var layers = 0;
        for (var i = first; i < calls.Length; i++)
        {
            ref readonly var call = ref calls[i];
            switch (call.Kind)
            {
                case CallKind.BeginShapes:
                    canvas.SaveLayer(call.Masking == Masking.Inside ? keepInside : keepOutside);
                    break;
                case CallKind.EndMasked:
                    canvas.RestoreToCount(canvas.SaveCount - 3);
                    layers--;
                    break;
                case var _ when !call.Area.IntersectsWith(part):
                    i += call.Length;
                    break;
                case CallKind.BeginMasked:
                    canvas.Save();
                    canvas.ClipRect(call.Area);
                    canvas.SaveLayer(null);
                    layers++;
                    break;
                case CallKind.Triangles when pixels is { } direct && layers == 0 && call.Styling == null:
                    Rasteriser.Draw(list, call, direct);
                    break;
                default:
                    Draw(list, call, canvas);
                    break;
            }
        }
    }

    static void Draw(DrawList list, in DrawCall call, SKCanvas canvas)
    {
        var before = canvas.Save();
        canvas.ClipRect(call.Clip);
        if (call.Kind == CallKind.Triangles)
            DrawTriangles(list, call, canvas);
        else if (call.Kind == CallKind.Canvas)
            LetDraw(list, call, canvas);
        else
            canvas.DrawColor(
                new SKColorF(call.Colour.R, call.Colour.G, call.Colour.B, call.Colour.A),
                SKBlendMode.SrcOver
            );
        canvas.RestoreToCount(before);
    }

    static void LetDraw(DrawList list, in DrawCall call, SKCanvas canvas)
    {
        var place = call.Place;
        canvas.Concat(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
        try
        {
            lock (list.Turn)
                call.Drawing!.Draw(canvas, call.Colour);
        }
        catch (Exception error)
        {
            list.Failure = error;
        }
    }

    // SKVertices wants whole arrays and is an object for the collector; Skia's own functions want neither.
    static void DrawTriangles(DrawList list, in DrawCall call, SKCanvas canvas)
    {
        fixed (
            Vector2* positions = &list.Positions[call.FirstCorner],
                texels = &list.Texels[call.FirstCorner]
        )
        fixed (SKColor* colours = &list.Colours[call.FirstCorner])
        fixed (ushort* indices = &list.Indices[call.FirstIndex])
        {
            var vertices = MakeVertices(
                SKVertexMode.Triangles,
                call.Corners,
                positions,
                texels,
                colours,
                call.Indices,
                indices
            );
            DrawVertices(canvas.Handle, vertices, SKBlendMode.Modulate, call.Paint!.Handle);
            FreeVertices(vertices);
        }
    }

    [DllImport(Skia, EntryPoint = "sk_vertices_make_copy")]
    static extern nint MakeVertices(
        SKVertexMode mode,
        int corners,
        void* positions,
        void* texels,
        void* colours,
        int indexCount,
        ushort* indices
    );

    [DllImport(Skia, EntryPoint = "sk_canvas_draw_vertices")]
    static extern void DrawVertices(nint canvas, nint vertices, SKBlendMode mode, nint paint);

    [DllImport(Skia, EntryPoint = "sk_vertices_unref")]
    static extern void FreeVertices(nint vertices);
}
