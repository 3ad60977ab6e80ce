using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>A book on its shelf. It tells by a bow, a star or a cloud whether it is new, has been read, or must be fetched.</summary>
public sealed class BookIcon(ListedBook book) : Component, IPressed, IClicked
{
    const float NameSize = 0.34f;

    static readonly Vector2 size = new(2.2f, 2.8f);
    static readonly Vector2 corner = new(0.8f, 0.4f);

    readonly Springy spring = new();
    readonly SpriteRenderer badge = new();
    readonly SpriteRenderer track = new(LibraryScenery.Ribbon) { Colour = Colour.Plum };
    readonly SpriteRenderer filling = new(LibraryScenery.Ribbon) { Colour = Colour.Marigold };

    public ListedBook Book => book;

    /// <summary>It was tapped, and not swept along.</summary>
    public event Action<BookIcon>? Chosen;

    /// <summary>How far it is ready, from 0 to 1; none if nobody waits for it.</summary>
    public float? Progress
    {
        set
        {
            track.Object.IsOn = filling.Object.IsOn = value != null;
            badge.Object.IsOn = value == null;
            filling.Object.LocalScale = new Vector3(Math.Max(0.02f, value ?? 0), 1, 1);
        }
    }

    /// <summary>It calls attention to itself.</summary>
    public void Hop() => spring.Nudge(60);

    void IPressed.OnPressed(Pointer pointer) => spring.Nudge();

    void IClicked.OnClicked(Pointer pointer) => Guard.Raise(Chosen, this, this);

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
        badge.Sprite =
            StoryBook.Find(book) == null ? LibraryScenery.Cloud
            : book.IsRead ? LibraryScenery.Star
            : LibraryScenery.Bow;
        Object.Put("Badge", badge, corner);
        Object.Put("Track", track, new(-0.9f, -0.1f));
        Object.Put("Filling", filling, new(-0.9f, -0.1f));
        Object.Add(new BoxCollider(size.X, size.Y) { Offset = new(0, size.Y / 2) });
        Object.Add(Cue.Tap());
        Progress = null;
    }
}
