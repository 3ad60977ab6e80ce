namespace Corvanta.ArtApp;

/// <summary>A frame on the wall. Its picture comes from the disk, and goes when another takes its place.</summary>
public sealed class Exhibit(Sprite frame) : Component
{
    const float Inside = Museum.Side / Screen.PixelsPerUnit;

    readonly Photo photo = new();

    /// <summary>None: the frame is empty.</summary>
    public string? File { get; private set; }

    public SortingGroup Group { get; } = new();

    public void Show(string? file)
    {
        File = file;
        photo.Shown?.Dispose();
        photo.Shown = null;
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

    protected override void OnDestroyed() => photo.Shown?.Dispose();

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
        photo.Shown = picture;
        photo.Colour = Rgba.White with { A = 0 };
        _ = photo.FadeTo(1, 0.3f);
    }

    sealed class Photo : Renderer
    {
        public Texture? Shown { get; set; }

        public override Box LocalBounds => Box.Around(default, new Vector2(Inside));

        protected override void Draw(Batch batch)
        {
            if (Shown is { IsDisposed: false } it)
                batch.Quad(it, new(0, 0, it.Width, it.Height), LocalBounds, Object.LocalToPlane, Colour);
        }
    }
}
