namespace Corvanta.ArtApp;

/// <summary>A frame on the wall. Its picture comes from the disk, and goes when another takes its place.</summary>
public sealed class Exhibit(Sprite frame) : Component
{
    const float Inside = Museum.Side / Screen.PixelsPerUnit;

    readonly SpriteRenderer photo = new();
    Texture? shown;

    /// <summary>None: the frame is empty.</summary>
    public string? File { get; private set; }

    public SortingGroup Group { get; } = new();

    public void Show(string? file)
    {
        File = file;
        Take(null);
        if (file != null)
            Load(file).Forget(this);
    }

    protected override void OnCreated()
    {
        Object.Add(Group);
        Object.Put("Frame", new SpriteRenderer(frame));
        Object.Put("Photo", photo);
        Object.Add(new BoxCollider(Inside + 0.6f, Inside + 0.6f));
    }

    protected override void OnDestroyed() => shown?.Dispose();

    async Task Load(string file)
    {
        var picture = await Workers.Run(() =>
            Portfolio.Read(file) is { } bytes ? Texture.Decode(bytes, "finished work") : null
        );
        if (IsDestroyed || File != file)
        {
            picture?.Dispose();
            return;
        }
        Take(picture);
        photo.Colour = Rgba.White with { A = 0 };
        _ = photo.FadeTo(1, 0.3f);
    }

    void Take(Texture? picture)
    {
        photo.Sprite =
            picture == null
                ? null
                : Sprite.Of(picture, pixelsPerUnit: Math.Max(picture.Width, picture.Height) / Inside);
        shown?.Dispose();
        shown = picture;
    }
}
