namespace Corvanta.Stage;

/// <summary>A PNG, JPG or WebP file that a scene needs. It stands wherever a sprite is wanted.</summary>
/// <param name="address">In the content folder, as in "CurriculumImages/Flashcards/cat.webp", or a full path.</param>
public sealed class PictureFile(string address, Vector2? pivot = null, float pixelsPerUnit = Sprite.UsualPixelsPerUnit)
    : Asset
{
    public override string Name => Sprite.Name;

    /// <summary>The same object, however often the file is loaded.</summary>
    public Sprite Sprite { get; } = new(Path.GetFileNameWithoutExtension(address)) { PixelsPerUnit = pixelsPerUnit };

    public static implicit operator Sprite(PictureFile file) => file.Sprite;

    protected override void Load() =>
        Sprite.Cutout = Sprite.Cut(Texture.Load(ContentFolder.PathOf(address)), pivot, pixelsPerUnit);

    protected override void Unload()
    {
        var texture = Sprite.Texture;
        Sprite.Cutout = null;
        texture?.Dispose();
    }
}
