/*
 * Stages the return of the last read book to the shelf. Cast lays out all the covers as the
 * library shows them at the page last open, and remembers the matching book and its place there;
 * Play lets Pellix throw that book home, then fades to the library scene. If no listed folder
 * equals LastRead, the flight is left out and the rest still plays.
 */
using Corvanta.PictureBooks;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>Between a book and the library: Pellix throws the book back into its place on the shelf.</summary>
[Scene(SceneName)]
[NeedsClassicChild]
public sealed class StoryBookDummyLoading : Storyboard
{
    public const string SceneName = "StoryBookLoading";

    const string SelectedStory = nameof(SelectedStory);
    const float FlyingSeconds = 0.9f;

    static readonly Vector2 pellixPlace = Screen.Spot(1700, 1220);

    readonly Actor pellix = new(Pellix.Front) { Order = 10 };
    SpriteRenderer? book;
    Vector2 home;

    /// <summary>The folder of the book that was read last.</summary>
    public static string LastRead
    {
        get => Settings.GetText(SelectedStory);
        set => Settings.SetText(SelectedStory, value);
    }

    protected override IEnumerable<Asset> Needs => [LibraryScenery.Sheet, Covers.Sheet, Pellix.Front];

    protected override void Cast()
    {
        Put("Attic", new SpriteRenderer(LibraryScenery.Attic), Screen.Spot(0, 0));
        // Pages are one screen wide. With LastPage at 2, all covers move two screen widths to the
        // left.
        var shift = new Vector2(BookScroller.LastPage * Screen.Width / Screen.PixelsPerUnit, 0);
        foreach (var (place, listed) in BookTable.Read(GameConstantsTrainer.CURRENT_WORLD_NAME).Index())
        {
            var shown = Put(
                listed.Folder,
                new SpriteRenderer(Covers.Of(listed.Folder) ?? Covers.Blank),
                LibraryScenery.PlaceOf(place) - shift
            );
            // The shelf place must be noted here, before the book is moved down to Pellix below.
            if (listed.Folder == LastRead)
                (book, home) = (shown, shown.Object.Position.AsVector2());
        }
        Put("Pellix", pellix, pellixPlace).Sized(1.5f);
        pellix.Play("away");
        if (book != null)
            (book.Order, book.Object.Position) = (11, new Vector3(pellixPlace - new Vector2(0, 5), 0));
    }

    protected override Story Play()
    {
        pellix.Play("pop");
        if (book != null)
        {
            yield return book.MoveTo(pellixPlace + new Vector2(-1.2f, 2), 0.5f).Eased(Ease.OutBack);
            // Not waited for: the turn lasts as long as the jump, so both end together.
            book.TurnBy(-360, FlyingSeconds);
            yield return book.JumpTo(home, 1.6f, FlyingSeconds);
            book.PunchScale(0.12f, 0.4f, vibrato: 3);
        }
        Object.Add(Cue.End());
        // The fade begins before the cheer, which plays into it.
        LoadNextSceneWithCanvasFade(GameStoryBook.SceneName, BLUE);
        yield return pellix.Play("cheer");
    }
}
