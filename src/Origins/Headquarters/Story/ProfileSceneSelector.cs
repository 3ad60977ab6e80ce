using Corvanta.AddressablesImplementation;
using Corvanta.Origin.LostCompass.StoryComics;
using Corvanta.PetRoom;
using Corvanta.Zadarid.Platform.OX;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Zadarid;

/// <summary>Where a child of the classic half goes on: in the story, if a part of it waits, or else in the headquarters.</summary>
public static class ProfileSceneSelector
{
    public const string HQ = Data.Headquarters;
    public const string Introduction = Data.Introduction;
    public const string StoryEnd = "LostCompassStoryEnding";
    public const string FirstZoreStory = "FirstZoreComic";

    /// <summary>Fetches first what this device or the child's grade may lack.</summary>
    public static void LaunchProfileScene() => Launch().Forget();

    /// <exception cref="InvalidOperationException">No child is loaded.</exception>
    public static void LoadProfileScene()
    {
        if (!Progression.IsInitialized || !Progression.HasLoadedData)
            throw new InvalidOperationException("Must load progression system before loading profile!");
        Progression.Debug();
        if (!Progression.IsStarted)
            Open(Introduction);
        else if (Progression.HasFinishedAllLevels)
            Open(StoryEnd);
        else if (Rewards.Stories.IsFirstZoreStoryAvailable)
        {
            Rewards.Stories.SetFirstZoreStoryComingFromMapRoom();
            Open(FirstZoreStory);
        }
        else if (Rewards.Stories.IsStoryAvailable && StoryComicDirectory.ContainsLevel(Rewards.Stories.NextStoryLevel))
            StoryComicDirectory.LoadScene(Rewards.Stories.NextStoryLevel);
        else if (PetSaveManager.IsItTimeToCatchBunny())
            CatchThePetSceneLoader.LoadSceneWithFirstBunnyRewardComicCondition();
        else
        {
            // Whoever has come so far needs no first day any more.
            new OpeningExperienceServices().SetOXCompleted();
            Open(HQ);
        }
    }

    static async Task Launch()
    {
        var missing = await AddressablesDependencyPreloader.GetPreloadSizeAsync();
        if (missing > 0 || DataSystem.ShouldDownloadResourceForBucketGrading())
            Open("ResourceCheckBeforeMapRoom");
        else
            LoadProfileScene();
    }

    static void Open(string scene) => LoadNextSceneWithCanvasFade(scene, BLUE);
}
