using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid.LostCompass;

/// <summary>A comic that a level has brought.</summary>
public abstract class StoryComic(int number, params Sprite[] places) : PictureStory($"StoryComic{number}", places)
{
    protected sealed override void GoOn()
    {
        Rewards.Stories.MarkStoryComplete();
        ProfileSceneSelector.LaunchProfileScene();
    }
}
