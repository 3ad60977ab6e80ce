using Corvanta.HQ;
using Corvanta.Look.Widgets;
using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>The library: two shelves full of books, and Pellix, who knows them all.</summary>
public sealed class InGameLibraryScreen : Component
{
    const float SecondsBetweenCalls = 9;

    static readonly SoundTable sounds = SoundTable.Named("StoryBook.Library");

    readonly List<BookIcon> icons = [];
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SoundSource voice = new();
    readonly PellixInHQ pellix = new();
    BookScroller scroller = null!;
    Button back = null!;
    BookIcon? chosen;

    public static Asset[] Needs => [LibraryScenery.Sheet, Covers.Sheet, Widget.Kit, sounds, .. PellixInHQ.Needs];

    /// <summary>Until the child has taken a book, which is then held, or leaves: that is none.</summary>
    public Story Choose(Action<StoryBook?> taken)
    {
        yield return pellix.PopIn();
        scroller.IsOpen = true;
        pellix.Say(sounds["Welcome"]);
        var calls = StartRoutine(Call());
        var leaving = back.Click();
        for (StoryBook? book = null; book == null; )
        {
            chosen = null;
            yield return Wait.Any(Wait.Until(() => chosen != null), leaving);
            if (chosen is not { } icon)
                break;
            calls.Stop();
            (scroller.IsOpen, back.Interactable) = (false, false);
            var fetching = TakeDown(icon);
            yield return Wait.For(fetching);
            book = fetching.Result;
            (scroller.IsOpen, back.Interactable) = (book == null, true);
            taken(book);
        }
        calls.Stop();
    }

    protected override void OnCreated()
    {
        Object.Put("Attic", new SpriteRenderer(LibraryScenery.Attic), Screen.Spot(0, 0));
        var books = BookTable.Read(GameConstantsTrainer.CURRENT_WORLD_NAME);
        var pages = (books.Count + LibraryScenery.BooksOnAPage - 1) / LibraryScenery.BooksOnAPage;
        scroller = Object.Put("Shelves", new BookScroller(pages, effects));
        foreach (var (place, book) in books.Index())
        {
            var icon = scroller.Object.Put(book.Folder, new BookIcon(book), LibraryScenery.PlaceOf(place));
            icon.Chosen += OnChosen;
            icons.Add(icon);
        }
        Object.Add(effects);
        Object.Add(voice);
        Object.Put("Pellix", pellix, Screen.Spot(1740, 1290)).Sized(0.8f);
        var canvas = Object.Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        back = canvas.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62);
        back.TakesEscape = true;
        scroller.PutArrows(canvas);
    }

    void OnChosen(BookIcon icon)
    {
        if (!scroller.IsOpen)
            return;
        effects.Overlay(sounds["IconTap"].Next().Clip);
        chosen = icon;
    }

    /// <summary>The book hops whose title is read, one after the other.</summary>
    Story Call()
    {
        for (var turn = 0; ; turn++)
        {
            yield return Wait.Seconds(SecondsBetweenCalls);
            var open = icons
                .Skip(scroller.Page * LibraryScenery.BooksOnAPage)
                .Take(LibraryScenery.BooksOnAPage)
                .ToList();
            var icon = open[turn % open.Count];
            icon.Hop();
            yield return voice.Play(SoundTable.Named($"StoryBook.{icon.Book.Id}.Audio").Entries[0]);
            if (turn % 3 == 2)
                pellix.PointAt(icon);
        }
    }

    static async Task<StoryBook?> TakeDown(BookIcon icon)
    {
        (icon.Progress, StoryBookDummyLoading.LastRead) = (0, icon.Book.Folder);
        if (StoryBook.Find(icon.Book) == null && !await Fetch(icon))
            return null;
        var book = StoryBook.Find(icon.Book)!;
        await Workers.Run(() => book.Hold());
        icon.Progress = null;
        return book;
    }

    static async Task<bool> Fetch(BookIcon icon)
    {
        var isThere = await StoryBookDownloadThread.Fetch(icon.Book.Folder);
        icon.Progress = null;
        if (!isThere)
            ModuleRegistry.Instance.GetModule<INetworkCheckManager>().ShowInternetConnectionPopup(null);
        return isThere;
    }
}
