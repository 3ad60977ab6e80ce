namespace Corvanta.ArtApp;

/// <summary>A picture as large as on an easel: its sketch, and the paint that is on it.</summary>
public sealed class SmallPicture(Course course, int activity) : Renderer
{
    static readonly float side = Park.Side / Screen.PixelsPerUnit;

    public Texture? Paint { get; set; }

    public override Box LocalBounds => Box.Around(default, new Vector2(side));

    protected override void Draw(Batch batch)
    {
        Show(course.Sketches.Easel(activity));
        if (Paint is { IsDisposed: false } paint)
            batch.Quad(paint, new(0, 0, paint.Width, paint.Height), LocalBounds, Object.LocalToPlane, Colour);
        if (course.Sketches.Fronts is { } fronts)
            Show(fronts[activity - 1]);

        void Show(Sprite sprite) =>
            batch.Sprite(sprite, LocalBounds, SpriteFill.Stretched, Object.LocalToPlane, Colour, 0);
    }
}
