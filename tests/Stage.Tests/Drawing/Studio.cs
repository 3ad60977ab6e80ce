using SkiaSharp;

namespace Corvanta.Stage.Tests;

/// <summary>Plain cards to put on the stage, and small photographs to find them in.</summary>
static class Studio
{
    public static readonly Rgba Red = new(1, 0, 0);
    public static readonly Rgba Green = new(0, 1, 0);
    public static readonly Rgba Blue = new(0, 0, 1);
    public static readonly Rgba Bare = "#FFF4DF";

    /// <summary>White, two units square.</summary>
    public static Sprite Square { get; } =
        Sprite.Of(Texture.Drawn(20, 20, canvas => canvas.Clear(SKColors.White)), pixelsPerUnit: 10);

    public static SpriteRenderer Card(Rgba colour, float x = 0, float y = 0, StageObject? parent = null) =>
        Put(new SpriteRenderer(Square) { Colour = colour, IsLit = false }, x, y, parent);

    public static T Put<T>(T component, float x = 0, float y = 0, StageObject? parent = null)
        where T : Component =>
        new StageObject(typeof(T).Name, parent) { LocalPosition = new Vector3(x, y, 0) }.Add(component);

    /// <summary>Two units square: red on the left, blue on the right.</summary>
    public static Texture Flag() =>
        Texture.Drawn(
            20,
            20,
            canvas =>
            {
                canvas.Clear(SKColors.Blue);
                canvas.ClipRect(new SKRect(0, 0, 10, 20));
                canvas.Clear(SKColors.Red);
            }
        );

    /// <summary>A hill, large enough to be drawn in cells.</summary>
    public static Texture Scenery()
    {
        using var paint = new SKPaint { Color = SKColors.Teal, IsAntialias = true };
        return Texture.Drawn(420, 260, canvas => canvas.DrawOval(150, 260, 260, 190, paint));
    }

    /// <summary>Ten pixels to the unit.</summary>
    public static Texture Photograph()
    {
        using var painter = new Painter();
        return painter.Photograph(160, 100);
    }

    /// <summary>The colour seen at a place of the usual camera's world.</summary>
    public static Rgba At(this Texture photograph, float x, float y) =>
        photograph[(int)((x + 8) / 16 * photograph.Width), (int)((y + 5) / 10 * photograph.Height)];

    public static void Sees(params (float X, float Y, Rgba Colour)[] spots)
    {
        using var photograph = Photograph();
        foreach (var (x, y, colour) in spots)
            Near(colour, photograph.At(x, y), $"at {x}, {y}");
    }

    public static void Near(Rgba expected, Rgba seen, string where = "", float within = 0.025f)
    {
        var off = new Vector4(expected.R - seen.R, expected.G - seen.G, expected.B - seen.B, expected.A - seen.A);
        Assert.True(off.Length() < within, $"Expected {expected.ToHtml()} but saw {seen.ToHtml()} {where}");
    }
}
