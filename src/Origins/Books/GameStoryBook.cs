using Corvanta.HQ;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.ProgressionSystem.LostCompass;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.StoryBooks;

/// <summary>The library, and the book that a child takes from it.</summary>
[Scene(SceneName)]
[NeedsTraveller]
public sealed class GameStoryBook : Room
{
    public const string SceneName = "GameStoryBook";

    ZoreCollectionView zore = null!;
    StoryBook? book;

    protected override IEnumerable<Asset> Needs =>
        [
            .. InGameLibraryScreen.Needs,
            .. InGameStoryBook.Needs,
            .. ZoreCollectionEventView.Needs,
            .. ZoreCollectionView.Needs,
        ];

    internal override float? Rest => book == null ? base.Rest : RestOverWork;

    protected override void Cast()
    {
        Put("Volumes", new ChildsVolumes());
        var check = Put(
            "Event check",
            new ProgressEventCheckHandler
            {
                IsManual = true,
                ZoreCollectionEventView = Put("Zore", new ZoreCollectionEventView()),
            }
        );
        zore = check.Object.Add(new ZoreCollectionView(check));
    }

    protected override Story Play()
    {
        DataSystem.SetCurrentActivityPerformed(DataSystem.ACTIVITY_BOOK);
        StoryReports.Opened("libraryscreen_visited");
        var library = Put("Library", new InGameLibraryScreen());
        yield return Wait.For(library.Choose(taken => book = taken));
        if (book == null)
        {
            yield return Wait.For(zore.CheckForZoreProgressEventAndResolve());
            LoadNextSceneWithCanvasFade(ProfileSceneSelector.HQ, BLUE);
            yield break;
        }
        // Under the table, its books could still be tapped.
        library.Object.Destroy();
        var reader = Put("Reader", new InGameStoryBook(book));
        yield return Wait.For(reader.Read());
        LoadNextSceneWithCanvasFade(StoryBookDummyLoading.SceneName, BLUE);
    }

    protected override void OnDestroyed() => book?.Release();
}
