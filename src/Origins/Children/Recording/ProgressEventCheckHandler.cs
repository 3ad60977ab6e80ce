using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ProgressionSystem.Impl;

/// <summary>Shows how new points fly into the key.</summary>
public interface IZoreCollectionEventView
{
    /// <summary>After a level-up it may go on to the key itself, and then never comes back.</summary>
    void ShowPointCollectionProgress(PointCollectionResponse response, Action ended);
}

/// <summary>Looks at what the child has done when a world screen opens again, and gives and shows what it has earned.</summary>
public sealed class ProgressEventCheckHandler : Component
{
    const float SecondsToTheExplanation = 3;

    public required IZoreCollectionEventView ZoreCollectionEventView { get; init; }

    /// <summary>Told after the very first points; none where the scene goes on with a story of its own.</summary>
    public LoadSceneWithCanvasFadingLoader? FirstZoreCollectedComic { get; init; } =
        new(new SceneReference("FirstZoreComic"), BLUE);

    /// <summary>Sends the child to other activities when there are no new points.</summary>
    public PellixFinchOnProgressEventCheck? PellixFinch { get; init; }

    /// <summary>It waits for its owner to hand it an answer.</summary>
    public bool IsManual { get; init; }

    /// <summary>The screen goes on.</summary>
    public CallList OnResumeWithoutEvent { get; init; } = [];

    /// <summary>Pellix tells what zore are, once in a child's life.</summary>
    public CallList ZoreCollectionDialogue { get; init; } = [];

    /// <summary>The child has seen the comic that follows its very first points.</summary>
    public static bool HasToldOfZore =>
        Settings.GetInt(FirstZoreCollection) == 1 && !Rewards.Stories.IsFirstZoreStoryAvailable;

    static string FirstZoreCollection => $"FirstZoreCollection{Constants.USER_CHILD_PROFILE_ID}";

    /// <summary>
    /// What has come of the child's activities since the last time. Before the story has begun, that is nothing. What a level
    /// gives is given at once, however long it takes to show it.
    /// </summary>
    public static EventResponse Ask()
    {
        if (!Progression.HasLoadedData || !Progression.IsStarted)
            return EventResponse.EmptyResponse;
        var response = Progression.EventCheck();
        if (response is PointCollectionWithLevelUpResponse reached)
            LevelUp.ProcessRewards(reached.LevelUpRewards);
        return response;
    }

    public Story CheckNow() => HandleProgressResponse(Ask());

    /// <summary>Ends when the screen may go on. After the first points of all the child leaves for a comic.</summary>
    public Story HandleProgressResponse(EventResponse response)
    {
        if (response is TryOtherActivitiesResponse && PellixFinch != null)
            yield return Wait.For(PellixFinch.TryOtherActivitiesDialogue());
        if (response is PointCollectionResponse points)
        {
            var comic =
                Settings.GetInt(FirstZoreCollection) == 0 && Progression.CurrentLevel == 0
                    ? FirstZoreCollectedComic
                    : null;
            if (comic != null)
            {
                CallAfter(nameof(Explain), SecondsToTheExplanation);
                Report(points);
            }
            var hasEnded = false;
            ZoreCollectionEventView.ShowPointCollectionProgress(points, () => hasEnded = true);
            yield return Wait.Until(() => hasEnded);
            if (comic != null)
            {
                Rewards.Stories.SetFirstZoreStoryAvailable();
                Settings.SetInt(FirstZoreCollection, 1);
                comic.LoadScene();
                yield break;
            }
            Report(points);
        }
        OnResumeWithoutEvent.Run(this);
    }

    protected override void OnFirstFrame()
    {
        if (!IsManual)
            StartRoutine(Check());
    }

    static void Report(PointCollectionResponse points) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesPsPointsCollection?.Invoke(points.Info.PointsAfter);

    Story Check()
    {
        yield return Wait.EndOfFrame;
        if (Constants.LAUNCH_WORLD_SCREEN)
            yield return Wait.For(CheckNow());
        else
            OnResumeWithoutEvent.Run(this);
    }

    [Operation]
    void Explain() => ZoreCollectionDialogue.Run(this);
}
