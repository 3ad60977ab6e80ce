using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.ProfileToGameFlow;
using static Corvanta.Core.LoadSceneWithCanvasFading;
using Flow = Corvanta.ProfileToGameFlow.ProfileToGameFlow;

namespace Corvanta.Accounts;

/// <summary>
/// Before a child's first game: the grown-up steps back, and the child takes over. Who comes here from the newer half is
/// alone, and hears where it goes.
/// </summary>
public sealed class KidsOnlyScreen : Component
{
    const int Order = 100;
    const float SecondsToPulse = 9;

    static readonly SoundTable sounds = SoundTable.Named(nameof(KidsOnlyScreen));

    // Made while the paper is closed: the scene over which this screen comes does not have its pictures.
    static readonly Template stage = new("Fort", made => made.Add(new Canvas { Order = Order }), BlanketFort.Needs);

    readonly PaperCover cover = new(Colour.Teal);
    readonly SoundSource voice = new();
    readonly SoundSource pulse = new();
    BlanketFort fort = null!;
    bool isLeaving;

    [BuiltIn("CanvasKidOnlyScreen")]
    public static Template Template { get; } =
        new("CanvasKidOnlyScreen", made => made.Add(new KidsOnlyScreen()), PaperCover.Needs);

    static bool PlaysClassicHalf =>
        ModuleRegistry.Instance.GetModule<IPlatformDataService>().CurrentPlatform == Constants.PLATFORM_ORIGIN;

    // Only who has just signed up is thanked. On any other day, the child is alone.
    static string Greeting =>
        PlaysClassicHalf ? "to the big world"
        : Scenes.IsLoaded(SignupLoginStateController.SceneName) ? "_accentAudioData"
        : "hint";

    /// <summary>An only child at its very beginning has nowhere to go back to.</summary>
    static bool HasWayBack =>
        Household.Children is not [{ launchKidOnlyScreen: 1, world: 1 } only]
        || GameConstantsTrainer
            .GRADE_LEVELS.Split(',')
            .ElementAtOrDefault(int.TryParse(only.difficulty, out var grade) ? grade : 0) != $"{only.level}";

    public static void LaunchComic1()
    {
        if (ModuleRegistry.Instance.GetModuleOrNull<IClassicHalf>() is { } half)
            half.LaunchOXScene();
        else
            LoadNextSceneWithCanvasFade(Flow.ClassicBeginning, BLUE);
    }

    [Operation]
    public static void LaunchLoadingScene()
    {
        ReportNarrative();
        LoadNextSceneWithCanvasFade(PellixIntroduction.SceneName, WHITE);
    }

    [Operation]
    public static void LaunchPellixRobinIntroduction() =>
        EventMessagingBus.SendMessage(new LabeledEvent("LaunchVadavizezas"), SimpleMessage.Instance);

    /// <summary>Into the child's half, at once.</summary>
    public void LaunchNextScreen()
    {
        if (!GoOn())
            return;
        NeverAgain();
        if (PlaysClassicHalf)
            LaunchComic1();
        else
            LaunchPellixRobinIntroduction();
    }

    /// <summary>The longer way into the classic half, by Pellix's flight.</summary>
    public void LaunchPellixIntroduction()
    {
        if (!GoOn())
            return;
        if (!PlaysClassicHalf)
            NeverAgain();
        CallAfter(PlaysClassicHalf ? nameof(LaunchLoadingScene) : nameof(LaunchPellixRobinIntroduction), 1);
    }

    /// <summary>The selection is opened anew, since whoever chose this child has gone.</summary>
    public void BackFromKidsOnly()
    {
        if (Leave())
            MainFlow.SwitchTo(new ChildProfileSelectionState(), new ChildProfileSelectionStateController());
    }

    protected override void OnFirstFrame()
    {
        Object.Add(voice);
        Object.Add(pulse);
        Object.Put("Cover", cover);
        StartRoutine(Play());
    }

    internal static void ReportNarrative() =>
        AnalyticsSystemManager.LogAnalyticsPropertiesVideoEvents?.Invoke(PellixIntroduction.Narrative, false, 0, null);

    static void NeverAgain() =>
        ProfileHandlingBackendMethods.UpdateLaunchKidsOnlyScreenVariableForChildProfile("0").Forget();

    Story Play()
    {
        yield return cover.Close(PaperCover.Seconds);
        var coming = stage.CopyWhenReady(wanted: () => !IsDestroyed);
        yield return Wait.For(coming);
        Build(coming.Result!);
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeIn, .3f);
        yield return cover.Open(PaperCover.Seconds);
        CallAfter(nameof(Pulse), SecondsToPulse, unscaled: true);
        fort.Pellix.Play("wave");
        if (PlaysClassicHalf || Household.Children.Count == 1)
        {
            yield return voice.Play(sounds[Greeting]);
            yield return Wait.Seconds(3);
        }
        yield return Wait.Seconds(1);
        fort.StartRipple();
        yield return Wait.For(new Waiting().Forever(Invite));
    }

    void Invite(bool speaks)
    {
        if (!speaks)
            return;
        fort.Pellix.Play("point");
        voice.Play(sounds["hint"]);
    }

    void Build(StageObject page)
    {
        var heading = PlaysClassicHalf ? "heading, to the big world" : "heading";
        fort = new BlanketFort(page, SoundTable.Named("KidsOnlyScreen.texts")[heading].Text);
        (fort.Pellix.Voice, fort.Back.Object.IsOn) = (voice, HasWayBack);
        fort.Next.Clicked.Add(PlaysClassicHalf ? LaunchPellixIntroduction : LaunchNextScreen);
        fort.Back.Clicked.Add(BackFromKidsOnly);
    }

    [Operation]
    void Pulse()
    {
        pulse.Play(sounds["_pulseSfx"]);
        fort.Next.ScaleTo(1.1f, .75f).Eased(Ease.InOutSine).ThereAndBack().Forever();
    }

    bool GoOn()
    {
        if (!Leave())
            return false;
        Constants.LAUNCH_PELLIX_INTRODUCTION = true;
        fort.Pellix.Play("cheer");
        return true;
    }

    bool Leave()
    {
        if (isLeaving)
            return false;
        StopAllRoutines();
        CancelCalls();
        voice.Stop();
        pulse.Stop();
        fort.StopRipple();
        AudioMixerHandler.instance.FadeAudio(FadeEffect.fadeOut, 1);
        return isLeaving = true;
    }
}
