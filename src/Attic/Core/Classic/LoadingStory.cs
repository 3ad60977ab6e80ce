namespace Corvanta.Core;

/// <summary>Shows one of its object's children for each five percent: 21 tell the whole story, and fewer end early.</summary>
public sealed class LoadingStory : Component
{
    const float PercentAPicture = 5;

    int currentStoryIndex;

    public void ShowStoryForPercent(float percent)
    {
        var index = Math.Clamp((int)(percent / PercentAPicture), 0, Object.ChildCount - 1);
        if (index == currentStoryIndex)
            return;
        Object.Child(currentStoryIndex).IsOn = false;
        Object.Child(index).IsOn = true;
        currentStoryIndex = index;
    }
}
