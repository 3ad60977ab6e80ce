using Corvanta.Onboarding.AppFlow.Controller;

namespace Corvanta.Origin.VedudRedo;

// Where the child comes from, and what is told of its visit.
public abstract partial class SpeechGame
{
    const string Headquarters = ProfileSceneSelector.HQ;

    readonly double startedAt = Clock.Time;
    CloudTransitionHandlerInUICanvas clouds = null!;
    bool isGameCompleted;

    /// <summary>The map room's, or the choice of children.</summary>
    public static string WayBack => IsFromMapRoom ? Headquarters : ChildProfileSelectionStateController.SceneName;

    protected static bool IsFromMapRoom => Settings.GetInt(Constants.VEDUD_COMING_FROM_MAPROOM) == 1;

    protected BackToWorld Way { get; private set; } = null!;

    protected override IEnumerable<Asset> CommonNeeds =>
        [.. base.CommonNeeds, VedudPuppet.Front, .. CloudTransitionHandlerInUICanvas.Needs];

    protected sealed override WayOut CastHalf(Canvas buttons)
    {
        Put("Volumes", new ChildsVolumes());
        Put("Microphone", Mic).With(music);
        clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
        Way = BackToWorld.PutOn(buttons, clouds);
        Way.LeadsTo = WayBack;
        Hand.Speaks = false;
        return Way;
    }

    protected override void OnCreated()
    {
        clouds.TakeOver();
        Settings.SetInt(Constants.VEDUD_PLAYED_IN_ONBOARDING, 1);
        Report("game_started");
    }

    protected override void OnDestroyed()
    {
        Response.Prepare(isAbout: false).Forget();
        Report("game_ended", hasEnded: true);
    }

    protected override void OnCompleted() => isGameCompleted = true;

    protected Beat Enter()
    {
        if (!Mic.IsDeaf)
            Response.Prepare(isAbout: true).Forget(this);
        return clouds.ClearCloud();
    }

    protected void Report(string name, bool hasEnded = false)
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
