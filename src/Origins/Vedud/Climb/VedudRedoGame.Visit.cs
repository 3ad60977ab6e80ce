using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Origin.VedudRedo;

// Where the child comes from, what is kept of its visit, and what is told of it.
public sealed partial class VedudRedoGame
{
    readonly double startedAt = Clock.Time;
    bool isGameCompleted;

    static bool IsFromMapRoom => Settings.GetInt(Constants.VEDUD_COMING_FROM_MAPROOM) == 1;

    internal static string WayBack => IsFromMapRoom ? Headquarters : ChildProfileSelectionStateController.SceneName;

    static string GradeSuffix => $"{Constants.USER_CHILD_PROFILE_ID}{DataSystem.CurrentGrade}";

    protected override void OnCreated()
    {
        clouds.TakeOver();
        DataSystem.IsComingFromProfileSelection = false;
        Settings.SetInt(Constants.VEDUD_COMPLETED + GradeSuffix, 0);
        Settings.SetInt(Constants.VEDUD_SKIP + GradeSuffix, 0);
        Settings.SetInt(Constants.VEDUD_VISITED, 1);
        Settings.SetInt(Constants.VEDUD_PLAYED_IN_ONBOARDING, 1);
        PauseMenuController.OnSkip += Skip;
    }

    protected override void OnCompleted() => isGameCompleted = true;

    protected override void OnDestroyed()
    {
        PauseMenuController.OnSkip -= Skip;
        if (!isGameCompleted)
            Voices.Kept.Clear();
        Response.Prepare(isAbout: false).Forget();
        Report("game_ended", hasEnded: true);
    }

    // He stays away from the map room until the next grade.
    void Skip()
    {
        if (IsFromMapRoom)
            Settings.SetInt(Constants.VEDUD_SKIP + GradeSuffix, 1);
        Report(AnalyticsSystemEventsConstantOrigins.VedudSkipPressed);
        way.Leave();
    }

    void Report(string name, bool hasEnded = false)
    {
        var child = ModuleRegistry.Instance.GetModule<IUserDataService>().CurrentChild;
        var properties = new Dictionary<string, object?>
        {
            ["name"] = name,
            ["game"] = "Vedud",
            ["current_platform"] = child?.CurrentPlatform,
            ["grade"] = AnalyticsSystemManager.GetGradeAccordingToOriginsBucket(),
            ["age"] = child?.age,
        };
        if (hasEnded)
        {
            properties["duration"] = (float)(Clock.Time - startedAt);
            properties["ps_points"] = 0;
            properties["completed"] = isGameCompleted ? 1 : 0;
        }
        AnalyticsSystemManager.LogAnalyticsPropertiesSpecialGame?.Invoke(properties);
    }
}
