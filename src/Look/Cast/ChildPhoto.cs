namespace Corvanta.Look.Cast;

/// <summary>A child's own photo in place of an avatar, for as long as it is held.</summary>
/// <param name="open">Reads the photo anew, on a worker.</param>
public sealed class ChildPhoto(Func<Texture> open) : Asset
{
    const float Zoom = 1.35f;
    const float WindowRadius = 150;
    const float FaceRadius = 100;
    const float PetalsReach = 150;
    const float Stalk = 176;

    public override string Name => "photo";

    /// <summary>Round, as large as an avatar.</summary>
    public Sprite Window { get; } = New("photo in its window");

    /// <summary>The heart of a sunflower, as large as an avatar's <see cref="Bust"/>. The pivot is the foot of its stalk.</summary>
    public Sprite Flower { get; } = New("photo in a flower");

    public byte[] ToPng()
    {
        using var photo = open();
        return photo.ToPng();
    }

    protected override void Load()
    {
        using var photo = open();
        using var image = photo.ToImage();
        const float Around = WindowRadius * 1.16f + 20;
        Window.Cutout = Print(
            new SKRect(-Around, -Around, Around, Around),
            c =>
            {
                c.Cut(Scallop(0, 0, WindowRadius * 1.16f, 16, .03f), Colour.Cream, 8);
                using var _ = c.InHole(Oval(0, 0, WindowRadius), Colour.Sand, 10);
                Show(c, image, WindowRadius);
            }
        );
        Flower.Cutout = Print(
            new SKRect(-180, -Stalk - 180, 180, 0),
            c =>
            {
                c.Cut(Strip(Line(0, 0, 8, -60, 0, -Stalk), 20), Colour.Moss, 4);
                using var _ = c.At(0, -Stalk);
                Sunflower.Head(c, FaceRadius, PetalsReach, () => Show(c, image, FaceRadius));
            }
        );
    }

    protected override void Unload()
    {
        foreach (var sprite in (Sprite[])[Window, Flower])
        {
            var texture = sprite.Texture;
            sprite.Cutout = null;
            texture?.Dispose();
        }
    }

    static Sprite New(string name) => new(name) { PixelsPerUnit = Screen.PixelsPerUnit };

    // The middle, which is what was seen in the hole when it was taken.
    static void Show(SKCanvas c, SKImage photo, float radius)
    {
        var side = Math.Min(photo.Width, photo.Height);
        var middle = SKRect.Create((photo.Width - side) / 2f, (photo.Height - side) / 2f, side, side);
        c.DrawImage(
            photo,
            middle,
            new SKRect(-radius, -radius, radius, radius),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
    }

    static Cutout Print(SKRect area, Action<SKCanvas> draw)
    {
        var (width, height) = ((int)(area.Width * Zoom), (int)(area.Height * Zoom));
        var texture = Texture.Drawn(
            width,
            height,
            c =>
            {
                c.Scale(Zoom);
                c.Translate(-area.Left, -area.Top);
                draw(c);
            },
            "photo"
        );
        var lowerLeft = new Vector2(area.Left, -area.Bottom) / Screen.PixelsPerUnit;
        var upperRight = new Vector2(area.Right, -area.Top) / Screen.PixelsPerUnit;
        return new Cutout(texture, SKRect.Create(width, height), new Stage.Box(lowerLeft, upperRight));
    }
}
