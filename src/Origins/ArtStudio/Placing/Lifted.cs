using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>A piece that hangs on a finger, a little larger than it will lie.</summary>
/// <param name="turn">Clockwise, in degrees.</param>
public sealed class Lifted(SKImage image, float turn) : Component
{
    const float RaisedBy = 1.09f;

    readonly Texture picture = Texture.Drawn(
        image.Width,
        image.Height,
        canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default)
    );

    public static Lifted From(PaintLayer page, SKImage image, float turn) =>
        page.Object.Put("Lifted", new Lifted(image, turn));

    public void MoveTo(PaintLayer page, Vector2 pixel) => Object.LocalPosition = new Vector3(page.PlaceOf(pixel), 0);

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(Sprite.Of(picture, pixelsPerUnit: Screen.PixelsPerUnit)) { Order = 2 });
        Object.LocalAngle = -turn;
        Object.LocalScale = new Vector3(RaisedBy, RaisedBy, 1);
    }

    protected override void OnDestroyed() => picture.Dispose();
}
