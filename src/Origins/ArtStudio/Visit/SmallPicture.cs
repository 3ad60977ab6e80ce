namespace Corvanta.ArtApp;

/// <summary>A picture as large as on an easel: its sketch, and the paint that is on it.</summary>
public sealed class SmallPicture(Course course, int activity) : Component
{
    const float Drawn = Sketches.Side * Sketches.OnEasel;

    readonly SpriteRenderer painted = new() { Order = 1 };

    /// <summary>In any size.</summary>
    public Texture? Paint
    {
        set =>
            painted.Sprite =
                value == null ? Example : Sprite.Of(value, pixelsPerUnit: Screen.PixelsPerUnit * value.Width / Drawn);
    }

    // Until the child has begun.
    Sprite? Example => course.Sketches.Examples?[activity - 1];

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup());
        Object.LocalScale = new Vector3(Park.Side / Drawn, Park.Side / Drawn, 1);
        Object.Put("Sketch", new SpriteRenderer(course.Sketches.Easel(activity)));
        Object.Put("Paint", painted);
        painted.Sprite ??= Example;
        if (course.Sketches.Fronts is { } fronts)
            Object.Put("Front", new SpriteRenderer(fronts[activity - 1]) { Order = 2 });
    }
}
