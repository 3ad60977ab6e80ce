namespace Corvanta.Core;

/// <summary>The way to the library, which then shows every book from the first shelf on.</summary>
public sealed class LoadGameStoryBookWithCanvasFadingLoader(
    SceneReference scene,
    Rgba? fadeColor = null,
    float delay = 0
) : LoadSceneWithCanvasFadingLoader(scene, fadeColor, delay)
{
    public override void LoadScene()
    {
        GameConstantsStoryBook.SHOW_ALL_THE_STORY_BOOK_IN_WORLD = true;
        GameConstantsStoryBook.BOOK_SCROLLER_POSITION = GameConstantsStoryBook.FirstShelf;
        GameConstantsStoryBook.SHOW_ALL_THE_BOOKS_WITH_DIVIDER = true;
        base.LoadScene();
    }
}
