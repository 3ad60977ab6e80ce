using Corvanta.PictureBooks;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>Between a book and the library: Pellix carries the book back to its shelf.</summary>
[Scene(SceneName)]
[NeedsClassicChild]
public sealed class StoryBookDummyLoading : Storyboard
{
    public const string SceneName = "StoryBookLoading";

    const string SelectedStory = nameof(SelectedStory);

    readonly Actor pellix = new(Pellix.Front);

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
        Put("Pellix", pellix, Screen.Spot(-160, 1180)).Object.LocalScale = new Vector3(1.5f, 1.5f, 1);
        var book = pellix.Pin("armR").Put("Book", new SpriteRenderer(Covers.Of(LastRead) ?? Covers.Blank));
        book.Object.LocalScale = new Vector3(0.5f, 0.5f, 1);
    }

    protected override Story Play()
    {
        yield return pellix.WalkTo(Screen.Spot(960, 1180));
        Object.Add(Cue.End());
        LoadNextSceneWithCanvasFade(GameStoryBook.SceneName, BLUE);
        yield return pellix.WalkTo(Screen.Spot(2000, 1180));
    }
}
