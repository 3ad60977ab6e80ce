using Corvanta.Onboarding.AppFlow.Controller;
using Corvanta.ServerSystem;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Platform.TransitionBetOriginAndVadavizeza;

/// <summary>The way into the newer half and out of it. As a scene, it acts on the code that was stored for it.</summary>
[Scene(SceneName)]
[NeedsHandOver]
public sealed class VadavizezaToOriginTransition : Storyboard
{
    public const string SceneName = "VadavizezaToOriginTransition";
    public const string FirstScene = "Vadavizezas0Scene";
    public const string ClassicJourney = "WorldToWorldLoading";

    /// <summary>The stored setting that holds the code.</summary>
    public const string FBetOTransition = "VadavizezasToOriginTransition";

    /// <summary>The stored setting that, at 1, has the newer half begin with the testers' package screen.</summary>
    public const string ShowBundleScreen = "ShowBundleScreen";

    public const int OPENINGEXPERIENCE_COMPLETE = 0;
    public const int VADAVIZEZA_COMPLETE = 1;
    public const int GO_BACK_TO_PROFILE_SELECTION_SCREEN = 2;
    public const int CHEAT_LOAD_VADAVIZEZA_SCENE = 3;
    public const int LAUNCH_FRONTDOOR = 4;
    public const int LAUNCH_THEMESONG = 5;
    public const int ContentPackageScreen = 6;
    public const int LAUNCH_TIMEOUT_LOCKEDSCREEN = 7;

    const string Selection = ChildProfileSelectionStateController.SceneName;
    const float SecondsBeforeEntering = 0.5f;

    public static ref bool CURRENT_SCENE_BELONGS_TO_VADAVIZEZA => ref Theatre.Keep<State>().Of(false);

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <summary>Stores the code and opens this scene behind a sheet of paper.</summary>
    public static void Begin(int code)
    {
        Settings.SetInt(FBetOTransition, code);
        LoadNextSceneWithCanvasFade(SceneName, BLUE);
    }

    /// <summary>Answers whether the code leads anywhere.</summary>
    public static bool TransitBetweenVadavizezaAndOrigin(int code)
    {
        switch (code)
        {
            case OPENINGEXPERIENCE_COMPLETE:
                LeaveFor(ClassicJourney);
                return true;
            case VADAVIZEZA_COMPLETE:
                Graduate().Forget();
                return true;
            case GO_BACK_TO_PROFILE_SELECTION_SCREEN:
                Constants.LAUNCH_ONLY_PROFILE_SELECTION = true;
                LeaveFor(Selection);
                return true;
            case CHEAT_LOAD_VADAVIZEZA_SCENE:
                LoadCatalog();
                return true;
            case LAUNCH_FRONTDOOR or LAUNCH_THEMESONG or LAUNCH_TIMEOUT_LOCKEDSCREEN:
                Settings.SetInt(FBetOTransition, code);
                LoadCatalog();
                return true;
            default:
                return false;
        }
    }

    public static void LoadCatalog() => Catalog.LoadCatalog(CatalogLoaded);

    public static void CatalogLoaded()
    {
        CURRENT_SCENE_BELONGS_TO_VADAVIZEZA = true;
        LoadVadavizezaFirstScene();
    }

    public static void LoadVadavizezaFirstScene()
    {
        SetVadavizezaUserdata();
        LoadNextSceneWithCanvasFade(FirstScene, BLUE, SecondsBeforeEntering);
    }

    public static void SetVadavizezaUserdata()
    {
        var child = Family.CurrentChild!;
        var user = VadavizezaUser.Load() with
        {
            Email = Family.UserData.Username,
            ChildId = child.profID,
            Bucket = child.InitialStageAssigned,
            Name = child.name,
            Accent = Catalog.ConvertAccentForVadavizezas(Family.UserData.User?.accent),
        };
        user.Save();
        Log.Info($"Set Rorovu Data {user.Bucket} - {user.Accent}");
    }

    public static void AnalyticsEvents(string eventName) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesSpecialGame?.Invoke(
            new()
            {
                ["name"] = eventName,
                ["current_platform"] = Constants.PLATFORM_ORIGIN,
                ["grade"] = 1,
                ["age"] = Family.CurrentChild!.age,
            }
        );

    protected override void Cast()
    {
        SoundSwitches.TurnOnBoth();
        Object.Add(new Intermission());
    }

    protected override Story Play()
    {
        if (!TransitBetweenVadavizezaAndOrigin(Settings.GetInt(FBetOTransition)))
            LeaveFor(Selection);
        yield break;
    }

    static void LeaveFor(string sceneName)
    {
        CURRENT_SCENE_BELONGS_TO_VADAVIZEZA = false;
        // The way out may begin in a pause menu, which is gone by now.
        Clock.Scale = 1;
        Intermission.GoOnTo(sceneName);
    }

    // The selection must not open before the child has moved, or a quick tap would lead back to the old half.
    static async Task Graduate()
    {
        var childId = Constants.USER_CHILD_PROFILE_ID;
        if (
            ProfileToGameFlow.ProfileToGameFlow.ClassicHalf != null
            && await UpdateCurrentPlatform.UpdateCurrentPlatformToServer(childId, Constants.PLATFORM_ORIGIN)
        )
        {
            await ProfileHandlingBackendMethods.UpdateLaunchKidsOnlyScreenVariableForChildProfile("1");
            AnalyticsEvents("platform_changed");
        }
        Constants.LAUNCH_ONLY_PROFILE_SELECTION = false;
        LeaveFor(Selection);
    }

    sealed class State : Pigeonholes;
}
