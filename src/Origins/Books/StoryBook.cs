using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>A book that lies on the device. While it is held, it can be opened; its further pages follow.</summary>
public abstract class StoryBook(ListedBook listed) : Asset
{
    public ListedBook Listed => listed;

    public override string Name => listed.Folder;

    /// <summary>Shut, it lies to the right of its place, the middle of the spine.</summary>
    public abstract Sprite Cover { get; }

    public abstract IReadOnlyList<BookPage> Pages { get; }

    /// <summary>Of the cover, and of each page.</summary>
    public abstract IReadOnlyList<Narration> Narrations { get; }

    /// <summary>For a drawing of the child's own; none if there is no such sheet.</summary>
    public abstract Sprite? Sheet { get; }

    /// <summary>What lies open behind the last page.</summary>
    public virtual Sprite End => ReaderScenery.End;

    /// <summary>The colour of its binding.</summary>
    public virtual Rgba Cloth => Look.Paper.Colour.Bark;

    /// <summary>It need not be fetched.</summary>
    public static bool IsHere(ListedBook listed) =>
        Bookshelf.Find(listed.Folder) != null || BookFolder.IsHere(listed.Folder);

    /// <summary>None if the book must first be fetched.</summary>
    public static StoryBook? Find(ListedBook listed) =>
        Bookshelf.Find(listed.Folder) is { } drawn ? new DrawnBook(listed, drawn)
        : BookFolder.IsWhole(listed.Folder) ? new FetchedBook(listed)
        : null;
}

/// <summary>One that came with the game.</summary>
sealed class DrawnBook(ListedBook listed, PictureBook drawn) : StoryBook(listed)
{
    readonly PrintedBook printed = new(drawn);

    public override Sprite Cover => printed.Cover;

    public override IReadOnlyList<BookPage> Pages => printed.Pages;

    public override IReadOnlyList<Narration> Narrations { get; } = Read(listed, drawn);

    public override Sprite? Sheet => printed.Sheet;

    public override Sprite End => printed.End;

    public override Rgba Cloth => drawn.Cloth;

    protected override IEnumerable<Asset> Contents => [printed];

    static Narration[] Read(ListedBook listed, PictureBook drawn)
    {
        var recordings = SoundTable.Named($"StoryBook.{listed.Id}.Audio");
        string[] texts = [listed.Name, .. drawn.Pages.Select(page => page.Text)];
        return
        [
            .. texts.Select((text, page) => Narration.Of(recordings.Find($"{page + 1}.mp3"), text.Split('|', ' '))),
        ];
    }
}
