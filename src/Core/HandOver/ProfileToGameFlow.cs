using Corvanta.Onboarding;
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;
using Corvanta.ServerSystem;
using Zadarid.Managers.GameTable;
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.ProfileToGameFlow;

/// <summary>Hears that a child was chosen, tells the whole game who it is, and sends it on its way.</summary>
public sealed class ProfileToGameFlow : Component
{
    public const string CogsScreen = "OriginCogsScreen";
    public const string ClassicBeginning = "Comic1_Update";

    static readonly LoadSceneWithCanvasFadingLoader downloader = new(
        Dovodizudud.Addressables.VadavizezasCogsScreen.SceneName,
        BLUE
    );

    int selections;

    /// <summary>To be sent once the child is the current one.</summary>
    public static IEvent ChildProfileSelected => new LabeledEvent(EmbEvents.CHILDPROFILESELECTED);

    /// <summary>None in a game without it: then nobody is moved there.</summary>
    public static IClassicHalf? ClassicHalf => ModuleRegistry.Instance.GetModuleOrNull<IClassicHalf>();

    /// <summary>Makes <see cref="Constants"/> and the classic records those of the current child, and opens nothing.</summary>
    public static ChildProfileData TakeInChild()
    {
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        var child = family.CurrentChild ?? throw new InvalidOperationException("No child is selected.");
        if (Constants.USER_CHILD_PROFILE_ID != child.profID)
            Constants.ForgetChild();
        Constants.USER_CHILD_PROFILE_ID = child.profID;
        Constants.CURRENT_LEVEL = child.level;
        StemGameTable.SaveStemGameData(family);
        ClassicHalf?.LoadChild(child.profID, child.level);
        Countdown.instance?.ResetForProfileChanged();
        return child;
    }

    public static void LaunchOrigins() => CheckMapRoomToLaunch();

    public static void CheckMapRoomToLaunch()
    {
        if (ClassicHalf is not { } half)
            LoadNextSceneWithCanvasFade(ClassicBeginning, BLUE);
        else if (half.GetOXCompleted())
            half.LaunchProfileScene();
        else
            half.LaunchOXScene();
    }

    [Operation]
    public static void LaunchVadavizezas(bool fromKidsOnlyScreen)
    {
        Constants.LAUNCH_WORLD_SCREEN = false;
        Settings.SetInt(VadavizezaToOriginTransition.ShowBundleScreen, 0);
        VadavizezaToOriginTransition.TransitBetweenVadavizezaAndOrigin(
            fromKidsOnlyScreen
                ? VadavizezaToOriginTransition.LAUNCH_THEMESONG
                : VadavizezaToOriginTransition.LAUNCH_FRONTDOOR
        );
    }

    [Operation]
    public void OnChildProfileSelected() => HandOver(++selections).Forget(this);

    protected override void OnCreated()
    {
        Object.Survive();
        PauseMenuController.GameLost += GoBackToSelection;
        EventMessagingBus.Register(this, nameof(OnChildProfileSelected), ChildProfileSelected);
        EventMessagingBus.Register(
            typeof(ProfileToGameFlow),
            nameof(LaunchVadavizezas),
            new LabeledEvent("LaunchVadavizezas")
        );
    }

    protected override void OnDestroyed()
    {
        EventMessagingBus.DeregisterAll(this);
        EventMessagingBus.DeregisterAll(typeof(ProfileToGameFlow));
        PauseMenuController.GameLost -= GoBackToSelection;
    }

    static void GoBackToSelection() =>
        VadavizezaToOriginTransition.Begin(VadavizezaToOriginTransition.GO_BACK_TO_PROFILE_SELECTION_SCREEN);

    static void Enter(ChildProfileData child, string? half)
    {
        var seesKidsOnlyScreen = child.launchKidOnlyScreen == 1;
        if (seesKidsOnlyScreen && child.world == 1 && MoveToKidsOnlyScreenCommand.Screen != null)
        {
            Constants.CURRENT_SELECTED_WORLD = 1;
            AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeOut, 1);
            ModuleRegistry
                .Instance.GetModule<IDelayedCommandManager>()
                .ExecuteAfterDelay(new MoveToKidsOnlyScreenCommand(), 0);
        }
        else if (half == Constants.PLATFORM_ORIGIN)
            LaunchOrigins();
        else
            LaunchVadavizezas(seesKidsOnlyScreen);
    }

    async Task HandOver(int selection)
    {
        var modules = ModuleRegistry.Instance;
        await modules.GetModule<IProfileManager>().ChildrenInStep();
        if (selection != selections)
            return;
        var child = TakeInChild();
        modules.GetModule<IGameTableManager>().FetchTables().Forget(this);
        var half = modules.GetModule<IPlatformDataService>().CurrentPlatform;
        var lacksPackages = half == Constants.PLATFORM_VADAVIZEZA && await Catalog.BundleDownloadRequired();
        // Somebody has chosen again while the catalogue was fetched.
        if (selection != selections)
            return;
        if (lacksPackages)
            downloader.LoadScene();
        else if (
            half == Constants.PLATFORM_ORIGIN
            && child.level >= 2
            && ClassicHalf?.ShouldDownloadResourceForBucketGrading() == true
        )
            LoadNextSceneWithCanvasFade(CogsScreen, BLUE);
        else
            Enter(child, half);
    }
}
