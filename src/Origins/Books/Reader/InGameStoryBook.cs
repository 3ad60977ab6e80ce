using Corvanta.Look.Widgets;
using Corvanta.PictureBooks;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>
/// A book on the breakfast table. The child has it read, and every word lights up in its turn; or it reads by itself, and
/// taps the words that it does not know.
/// </summary>
public sealed partial class InGameStoryBook(StoryBook story) : Component
{
    const float BookHeight = 0.2f;

    // Whoever follows the words keeps its finger below them.
    const float BelowWords = 0.3f;

    static readonly SoundTable sounds = SoundTable.Named("StoryBook.Reader");

    readonly PageTurner book = new([story.Cover, .. story.Pages.Select(page => page.Picture), story.End], story.Cloth);
    readonly LitWord lit = new();
    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly List<BookPage> ready = [];
    readonly int bookmark = Math.Min(story.Listed.Bookmark, story.Pages.Count);
    Activity? activity;
    FUEHand hand = null!;

    public static Asset[] Needs => [ReaderScenery.Sheet, Widget.Kit, sounds, FUEHand.Template];

    /// <summary>Each page is read aloud. Otherwise the child reads by itself.</summary>
    public bool readittome { get; private set; }

    /// <summary>0 is the cover. Behind the last page there is one more card.</summary>
    public int pageCounter => book.Card;

    bool IsOnPage => pageCounter > 0 && pageCounter <= story.Pages.Count;

    bool IsAtEnd => pageCounter > story.Pages.Count;

    /// <summary>Until the child leaves the book.</summary>
    public Story Read()
    {
        var leaving = world.Click();
        StoryReports.Opened("story_started", story.Listed);
        Sound("Open");
        yield return book.MoveYTo(BookHeight, 0.6f, local: true).Eased(Ease.OutBack);
        if (bookmark == 0)
            ShowButtons();
        Begin(bookmark == 0 ? Enable_object() : OpenAtBookmark());
        yield return leaving;
        Interrupt();
        StoryReports.Closed(story.Listed, hasFinished);
    }

    protected override void OnCreated()
    {
        Object.Put("Table", new SpriteRenderer(ReaderScenery.Table), Screen.Spot(0, 0));
        Object.Put("Book", book, new Vector2(0, -Screen.Height / Screen.PixelsPerUnit));
        book.Object.Put("Lit word", lit);
        if (story.Sheet is { } sheet)
            activity = book.Object.Put("Sheet", new Activity(story.Listed, sheet, effects));
        activity?.Drawn += () => Begin(Admire());
        Object.Add(voice);
        Object.Add(effects);
        PutButtons();
        hand = FUEHand.Create(Object);
        book.Turning += OnTurning;
        book.Turned += OnTurned;
        book.Tapped += SayWordAt;
        book.IsText = place => lit.Page?.Words.Any(word => word.Area.Grown(BelowWords).Contains(place)) == true;
        GetPagesReady().Forget();
    }

    protected override void OnDestroyed() => ready.ForEach(page => page.Release());

    protected override void Update()
    {
        // Whoever draws turns no pages.
        book.Enabled = canvas.Object.IsOn = activity is not { IsOpen: true };
        if (reading != null && !book.IsTurning)
            (left.Object.IsOn, right.Object.IsOn) = (book.CanTurn(-1), book.CanTurn(1));
        lit.Page = IsOnPage && !book.IsTurning ? story.Pages[pageCounter - 1] : null;
        lit.Word =
            lit.Page == null || !voice.IsPlaying ? -1 : tapped ?? story.Narrations[pageCounter].WordAt(voice.Time);
    }

    // Whoever reads is slower than they are drawn.
    async Task GetPagesReady()
    {
        var first = Math.Max(0, bookmark - 1);
        foreach (var page in story.Pages.Skip(first).Concat(story.Pages.Take(first)))
        {
            await Workers.Run(page.Hold);
            if (IsDestroyed)
            {
                page.Release();
                return;
            }
            ready.Add(page);
        }
    }

    void Sound(string name) => effects.Overlay(sounds[name].Next().Clip);
}
