using System.Collections.Concurrent;
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// The pieces of a picture as images, each drawn once for each colour: cut paper with its shadow is far too slow to draw under
/// a finger.
/// </summary>
public sealed class Stamps(IReadOnlyList<Piece> pieces)
{
    const float RoomForShadow = 14;

    // Small fingers land beside a twig, and mean it.
    const int Reach = 20;
    const int BetweenPoints = 5;

    // Its shadow is no part of it.
    const byte LeastSolid = 128;

    readonly ConcurrentDictionary<(Piece, string), SKImage> images = [];
    readonly SKPaint plain = new();

    // Blue on yellow is green, and red on yellow orange. However many lie on top of each other, they never turn black.
    readonly SKPaint sheer = new() { BlendMode = SKBlendMode.Darken, Color = SKColors.White.WithAlpha(184) };
    readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public Piece? Find(string tool) => pieces.FirstOrDefault(piece => piece.Tool.Name == tool);

    /// <summary>Has it ready before it is wanted.</summary>
    public void Prepare(Piece piece, string colour) =>
        Workers
            .Run(() =>
            {
                ImageOf(piece, colour);
            })
            .Forget();

    /// <summary>On any thread. A piece of a tool that is gone leaves its place empty.</summary>
    public void Lay(SKCanvas canvas, DotsData data)
    {
        if (Find(data.ridavID) is not { } piece)
            return;
        var image = ImageOf(piece, data.col.Html);
        var at = PixelOf(data);
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.RotateDegrees(-data.rot.z);
        canvas.Scale(data.scale.x, data.scale.y);
        canvas.DrawImage(image, -image.Width / 2f, -image.Height / 2f, smooth, piece.IsSheer ? sheer : plain);
        canvas.Restore();
    }

    /// <summary>The part of the picture that it covers.</summary>
    public SKRect PartOf(DotsData data)
    {
        var at = PixelOf(data);
        var reach = (RadiusOf(data) + RoomForShadow) * 1.05f;
        return new SKRect(at.X - reach, at.Y - reach, at.X + reach, at.Y + reach);
    }

    public float RadiusOf(DotsData data) => (Find(data.ridavID)?.Radius ?? 0) * Math.Abs(data.scale.y);

    /// <summary>A finger that comes down there takes hold of it.</summary>
    public bool IsAt(DotsData data, Vector2 place)
    {
        var away = place - PixelOf(data);
        if (Find(data.ridavID) is not { } piece || away.Length() > RadiusOf(data))
            return false;
        var image = ImageOf(piece, data.col.Html);
        using var pixels = image.PeekPixels();
        var at = Vector2.Transform(away, Matrix3x2.CreateRotation(float.DegreesToRadians(data.rot.z)));
        at /= new Vector2(data.scale.x, data.scale.y);
        for (var x = -Reach; x <= Reach; x += BetweenPoints)
        for (var y = -Reach; y <= Reach; y += BetweenPoints)
            if (
                x * x + y * y <= Reach * Reach
                && IsSolid((int)at.X + x + image.Width / 2, (int)at.Y + y + image.Height / 2)
            )
                return true;
        return false;

        bool IsSolid(int x, int y) =>
            x >= 0 && y >= 0 && x < image.Width && y < image.Height && pixels.GetPixelColor(x, y).Alpha >= LeastSolid;
    }

    public static Vector2 PixelOf(DotsData data) =>
        new(
            data.pos.x * Screen.PixelsPerUnit + Sketches.Side / 2f,
            Sketches.Side / 2f - data.pos.y * Screen.PixelsPerUnit
        );

    public static Triple PlaceOf(Vector2 pixel) =>
        new(
            MathF.Round((pixel.X - Sketches.Side / 2f) / Screen.PixelsPerUnit, 3),
            MathF.Round((Sketches.Side / 2f - pixel.Y) / Screen.PixelsPerUnit, 3),
            0
        );

    /// <summary>In that colour, with its shadow.</summary>
    public SKImage ImageOf(Piece piece, string colour) =>
        images.GetOrAdd((piece, colour), static key => Draw(key.Item1, key.Item2));

    static SKImage Draw(Piece piece, string colour)
    {
        var side = 2 * (int)(piece.Radius + RoomForShadow);
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(side / 2f, side / 2f);
        piece.Draw(surface.Canvas, colour);
        return surface.Snapshot();
    }
}
