using Corvanta.HQ;
using Corvanta.Look;
using Corvanta.Look.Widgets;
using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>The library: two shelves full of books, and Pellix, who knows them all.</summary>
public sealed class InGameLibraryScreen : Component
{
    static readonly Vector2 edgeOfShelf = new(0, 0.08f);

    static readonly SoundTable sounds = SoundTable.Named("StoryBook.Library");
    static readonly SoundTable worlds = SoundTable.Named("StoryBook.Worlds");

    readonly List<BookIcon> icons = [];
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly SoundSource voice = new();
    readonly Silence silence = new();
    readonly PellixInHQ pellix = new();
    BookScroller scroller = null!;
    Button back = null!;
    BookIcon? chosen;

    public static Asset[] Needs =>
        [LibraryScenery.Sheet, WorldFlags.Sheet, Covers.Sheet, Widget.Kit, sounds, worlds, .. PellixInHQ.Needs];

    static bool HasJustRead => SceneBefore.Name == StoryBookDummyLoading.SceneName;

    /// <summary>Until the child has taken a book, which is then held, or leaves: that is none.</summary>
    public Story Choose(Action<StoryBook?> taken)
    {
        var leaving = back.Click();
        yield return pellix.PopIn();
        scroller.IsOpen = true;
        pellix.Say(sounds["Welcome"]);
        var calls = StartRoutine(Call());
        for (var isChoosing = true; isChoosing; )
        {
            chosen = null;
            yield return Wait.Any(Wait.Until(() => chosen != null), leaving);
            if (chosen is not { } icon)
            {
                // The next visit begins at the first shelf.
                BookScroller.Forget();
                break;
            }
            if (StoryBook.Find(icon.Book) is not { } book)
            {
                Fetch(icon).Forget();
                continue;
            }
            isChoosing = false;
            scroller.IsOpen = false;
            back.Interactable = false;
            icon.IsComing = true;
            StoryBookDummyLoading.LastRead = icon.Book.Folder;
            yield return Wait.For(Workers.Run(book.Hold));
            taken(book);
        }
        calls.Stop();
    }

    protected override void OnCreated()
    {
        Object.Put("Attic", new SpriteRenderer(LibraryScenery.Attic), Screen.Spot(0, 0));
        var books = BookTable.Read(GameConstantsTrainer.CURRENT_WORLD_NAME);
        var pages = (books.Count + LibraryScenery.BooksOnAPage - 1) / LibraryScenery.BooksOnAPage;
        var isAllRead = books.All(book => book.IsRead);
        scroller = Object.Put("Shelves", new BookScroller(pages, effects));
        foreach (var (place, book) in books.Index())
        {
            var icon = scroller.Object.Put(
                book.Folder,
                new BookIcon(book, isMeant: !HasJustRead && (isAllRead || !book.IsRead)),
                LibraryScenery.PlaceOf(place)
            );
            icon.Chosen += OnChosen;
            icons.Add(icon);
            if (WorldFlags.Of(book.World) is { } flag)
                PutFlag(flag, worlds.Find(book.World), LibraryScenery.PlaceOf(place) - edgeOfShelf);
        }
        for (var place = books.Count; place < pages * LibraryScenery.BooksOnAPage; place++)
            PutKeepsake(Covers.Keepsakes[place % Covers.Keepsakes.Count], LibraryScenery.PlaceOf(place));
        Object.Add(effects);
        Object.Add(voice);
        Object.Add(silence);
        Object.Put("Pellix", pellix, Screen.Spot(1740, 1290)).Sized(0.8f);
        if (!HasJustRead && !isAllRead && icons.TrueForAll(icon => icon.Book.IsRead || PageOf(icon) != scroller.Page))
            scroller.MeantPage = PageOf(icons.First(icon => !icon.Book.IsRead));
        var canvas = Object.Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        back = canvas.PutRoundButton(Sign.Home, Canvas.Spot(104, 108), radius: 62);
        back.TakesEscape = true;
        scroller.PutArrows(canvas);
        Bakery.Shared.BakeAhead(Bookshelf.Books.Select(book => new PrintedBook(book)));
    }

    int PageOf(BookIcon icon) => icons.IndexOf(icon) / LibraryScenery.BooksOnAPage;

    // Touched, it swings, and he says whose it is.
    void PutFlag(Sprite sprite, SoundEntry? name, Vector2 place)
    {
        var flag = scroller.Object.Put("Flag", new SpriteRenderer(sprite), place).Object;
        flag.Add(new BoxCollider(1.3f, 0.8f) { Offset = new(0, -0.25f) });
        flag.Add(new Tappable()).Tapped.Add(Answer);

        void Answer()
        {
            flag.PunchTurn(16, 1, vibrato: 3);
            if (name != null && !Ducking.IsAnyoneHeard())
                pellix.Say(name);
        }
    }

    void PutKeepsake(Sprite sprite, Vector2 place)
    {
        var spring = new Springy();
        var thing = scroller.Object.Put(sprite.Name, new SpriteRenderer(sprite), place).With(spring).Object;
        thing.Add(new BoxCollider(2.2f, 2) { Offset = new(0, 1) });
        thing.Add(
            new Tappable { Tapped = { () => spring.Nudge(60), () => effects.Overlay(sounds["IconTap"].Next().Clip) } }
        );
    }

    void OnChosen(BookIcon icon)
    {
        if (!scroller.IsOpen)
            return;
        effects.Overlay(sounds["IconTap"].Next().Clip);
        chosen = icon;
    }

    /// <summary>
    /// The book hops whose title is read, one after the other. Who has just read may like to go home. To a child that only
    /// looks, nobody goes on talking.
    /// </summary>
    Story Call()
    {
        if (HasJustRead)
        {
            yield return Wait.Seconds(Patience.Thinking);
            pellix.Remark("Home");
            back.Nod();
            back.Object.Add(Cue.Hint());
        }
        silence.BeginAnew();
        for (var turn = 0; icons.Count > 0; turn++)
        {
            yield return Wait.For(silence.Next());
            var open = icons
                .Skip(scroller.Page * LibraryScenery.BooksOnAPage)
                .Take(LibraryScenery.BooksOnAPage)
                .ToList();
            if (open.Exists(each => !each.Book.IsRead))
                open.RemoveAll(each => each.Book.IsRead);
            var icon = open[turn % open.Count];
            icon.Hop();
            scroller.Beckon();
            if (!silence.MaySpeak)
                continue;
            if (SoundTable.IfThere($"StoryBook.{icon.Book.Id}.Audio") is { } title)
                yield return voice.Play(title.Entries[0]);
            if (turn % 3 == 2)
                pellix.PointAt((IPlaced?)scroller.WayToMeant ?? icon);
        }
    }

    /// <summary>Meanwhile the child may look at others. Once it is there, it is as if it were chosen again.</summary>
    async Task Fetch(BookIcon icon)
    {
        if (icon.IsComing)
            return;
        icon.IsComing = true;
        var delivery = await StoryBookDownloadThread.Fetch(icon.Book.Folder);
        if (IsDestroyed)
            return;
        icon.IsComing = false;
        if (delivery == Delivery.Whole)
            OnChosen(icon);
        else if (delivery == Delivery.Broken)
            _ = pellix.Say(sounds["NotYet"]);
        else
            ModuleRegistry.Instance.GetModule<INetworkCheckManager>().ShowInternetConnectionPopup(null);
    }
}
