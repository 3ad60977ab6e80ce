using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>A book on its shelf. It tells by a bow, a star or a cloud whether it is new, has been read, or must be fetched.</summary>
/// <param name="isMeant">The child has come to read.</param>
public sealed class BookIcon(ListedBook book, bool isMeant) : Component, IPressed, IClicked
{
    const float NameSize = 0.34f;
    const float RunnerShare = 0.35f;

    static readonly Vector2 size = new(2.2f, 2.8f);
    static readonly Vector2 corner = new(0.8f, 0.4f);

    readonly Springy spring = new();
    readonly SpriteRenderer badge = new();
    readonly SpriteRenderer photo = new() { Order = 1 };
    readonly SpriteRenderer track = new(LibraryScenery.Ribbon) { Colour = Colour.Plum };
    readonly SpriteRenderer runner = new(LibraryScenery.Ribbon) { Colour = Colour.Marigold };

    public ListedBook Book => book;

    /// <summary>It was tapped, and not swept along.</summary>
    public event Action<BookIcon>? Chosen;

    /// <summary>It is being fetched or opened: a ribbon runs along the shelf under it.</summary>
    public bool IsComing
    {
        get;
        set
        {
            field = value;
            badge.Sprite =
                !StoryBook.IsHere(book) ? LibraryScenery.Cloud
                : book.IsRead ? LibraryScenery.Star
                : LibraryScenery.Bow;
            (badge.Object.IsOn, track.Object.IsOn) = (!value, value);
            if (!value && photo.Sprite == null)
                ShowCover().Forget(this);
        }
    }

    /// <summary>It calls attention to itself.</summary>
    public void Hop() => spring.Nudge(60);

    public void Choose() => Guard.Raise(Chosen, this, this);

    void IPressed.OnPressed(Pointer pointer) => spring.Nudge();

    void IClicked.OnClicked(Pointer pointer) => Choose();

    protected override void OnCreated()
    {
        Object.Add(spring);
        Object.Add(new SpriteRenderer(Covers.Of(book.Folder) ?? Covers.Blank));
        if (Covers.Of(book.Folder) == null)
            Object.Put(
                "Name",
                new TextRenderer(book.Name.Replace('|', '\n'), NameSize) { Colour = Colour.Cream },
                new(0, 1.7f)
            );
        Object.Put("Photo", photo, new(0, Covers.Size.Y / 2));
        Object.Put("Badge", badge, corner);
        Object.Put("Track", track, new(-0.9f, -0.1f));
        track.Object.Put("Runner", runner);
        runner.Object.LocalScale = new Vector3(RunnerShare, 1, 1);
        runner
            .MoveXTo(LibraryScenery.RibbonWidth / Screen.PixelsPerUnit * (1 - RunnerShare), 0.7f, local: true)
            .Eased(Ease.InOutSine)
            .ThereAndBack()
            .Forever();
        Object.Add(new BoxCollider(size.X, size.Y) { Offset = new(0, size.Y / 2) });
        Object.Add(Cue.Tap(isMeant ? CueRole.Wanted : CueRole.Exit));
        IsComing = false;
    }

    protected override void OnDestroyed() => photo.Sprite?.Texture?.Dispose();

    // A fetched book brings one along, in any size. Before that there is only its name.
    async Task ShowCover()
    {
        if (Covers.Of(book.Folder) != null || BookFolder.Cover(book.Folder) is not { } file)
            return;
        var picture = await Workers.Run(() => Texture.Load(file));
        if (IsDestroyed || photo.Sprite != null)
        {
            picture.Dispose();
            return;
        }
        var perUnit = Math.Max(picture.Width / Covers.Size.X, picture.Height / Covers.Size.Y);
        photo.Sprite = Sprite.Of(picture, pixelsPerUnit: perUnit);
    }
}
