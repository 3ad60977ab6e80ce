/*
 * Gets a child's progress ready on entry, picks the scene to go to, and offers static calls that
 * lead out again with a code. As a scene, Play stores a forced code if there is one, starts
 * BeginTransitionIntoVadavizezas and waits for it. That method loads records and tables in order
 * and ends in GotoNextScreen, which decides from the stored code and the loaded records, and so
 * must come last. If the entry fails, Play returns to profile selection.
 */
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Platform.TransitionBetOriginAndVadavizeza;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Dovodizudud.OriginsVadavizezasTransitionType;

namespace Corvanta.Dovodizudud;

/// <summary>The newer half's door. As its first scene it gets the child's progress ready; its statics lead out again.</summary>
[Scene(VadavizezaToOriginTransition.FirstScene)]
[NeedsHandOver]
public sealed class OriginsTransitions : Storyboard
{
    public const string PREF_FOUNDIES_ORIGINS_TRANSITION = VadavizezaToOriginTransition.FBetOTransition;
    public const string SCENENAME_FOUNDIES_ORIGINS_TRANSITION = VadavizezaToOriginTransition.SceneName;

    /// <summary>Takes the place of the stored code.</summary>
    public OriginsVadavizezasTransitionType ForceTransition { get; init; } = None;

    /// <summary>
    /// The cast checks nothing: a stored number without a name in the enum matches no case and so
    /// leads to the usual entry.
    /// </summary>
    public static OriginsVadavizezasTransitionType GetTransitionType() =>
        (OriginsVadavizezasTransitionType)Settings.GetInt(PREF_FOUNDIES_ORIGINS_TRANSITION);

    public static async Task BeginTransitionIntoVadavizezas()
    {
        // Cleared first, so that the steps below do not work with records cached earlier.
        VadavizezasProgressionDataUtility.ClearCache();
        DataSystem.InitUser();
        SoundSwitches.ApplyBoth();
        // Awaited before GotoNextScreen loads the records, so that the scene is chosen from synced
        // progress.
        await VadavizezasProgressionDataUtility.SyncLocalDataWithServer();
        await DataSystem.InitializePlatformFlowData();
        await DataHandler.Instance.BuildOnTrial();
        OEDataUtility.Initialize();
        GotoNextScreen();
    }

    /// <summary>A code that says nothing about entering counts as the usual entry.</summary>
    public static void GotoNextScreen()
    {
        var code = GetTransitionType();
        var opening = OpeningExperienceSaveData.GetInstance();
        var isNew = opening.IsInOpeningExperience();
        var place = VadavizezasProgressionDataUtility.Load<CurriculumState>().CurrentIndex;
        Log.Info($"Go to next Screen \n{code}\n{isNew}\n{place}");
        // The order decides. The code for the locked screen beats everything; then comes a day
        // that is too late, then the bundle screen, then the usual entry. Only a new child on its
        // first day is spared the second case; on a later day it is sent to bed too, even in the
        // middle of the opening experience. PutToBed answers which bedroom follows: true gives the
        // locked screen, false the tucking in.
        if (code == LaunchTimeOutLockedScreen)
            LoadScene(TImeOutLockedScreen.SceneName);
        else if (!(isNew && opening.IsOnFirstDay()) && Countdown.instance is { IsTooLate: true } day)
            LoadScene(day.PutToBed() ? TImeOutLockedScreen.SceneName : HomeRoomTimeOutHandler.SceneName);
        else if (Settings.GetInt(VadavizezaToOriginTransition.ShowBundleScreen) == 1)
            LoadScene("AddressablesScreen");
        else
            LaunchVadavizezas();
    }

    public static void LaunchVadavizezas()
    {
        // Reads the record itself, so it can be called without going through GotoNextScreen.
        if (OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
            LaunchOpeningExperience();
        else
            LoadScene("FrontDoor");
    }

    public static void LaunchOpeningExperience() => LoadScene(OEDataUtility.GetNextSceneToPlayInOpeningExperience());

    public static void ShowOpeningExperience() => LaunchOpeningExperience();

    public static void EnsureOpeningExperienceIsComplete() => OEDataUtility.EnsureOpeningExperienceIsComplete();

    /// <inheritdoc cref="Intermission.GoOnTo"/>
    public static void LoadScene(string sceneName) => Intermission.GoOnTo(sceneName);

    public static void BeginTransitionToOriginsAfterVadavizezasComplete() =>
        VadavizezaToOriginTransition.Begin((int)VadavizezaComplete);

    public static void BeginTransitionToProfileSelection() => VadavizezaToOriginTransition.Begin((int)GoBackToProfile);

    protected override void Cast() => Object.Add(new Intermission());

    protected override Story Play()
    {
        // Must be stored before the entry starts, because GotoNextScreen reads the code from the
        // settings. None leaves the stored code as it is.
        if (ForceTransition != None)
            Settings.SetInt(PREF_FOUNDIES_ORIGINS_TRANSITION, (int)ForceTransition);
        // The task is kept in a variable so that its outcome can be read after the wait.
        var entry = BeginTransitionIntoVadavizezas();
        entry.Forget(this);
        yield return Wait.For(entry);
        if (entry.IsFaulted)
            VadavizezaToOriginTransition.TransitBetweenVadavizezaAndOrigin((int)GoBackToProfile);
    }
}
