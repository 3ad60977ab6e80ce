using Corvanta.Dovodizudud.AnalyticsSystem;

namespace Corvanta.Vadavizeza;

/// <summary>The way back to the mission area, or to wherever a game of the newer half was opened from.</summary>
public sealed class BackButton(Button button, Cover fadeInTransition) : WayOut(button, fadeInTransition), IWayBack
{
    /// <summary>A setting: 1 while the game was launched from the testers' screen.</summary>
    public const string QAKey = "QA";

    /// <summary>A setting: 1 while the game was launched from the testers' list of the opening experience.</summary>
    public const string OpeningQAKey = "OpeningExperienceQA";

    /// <summary>The button is shown in the opening experience too.</summary>
    public bool ForceEnable { get; set; }

    /// <summary>The opening experience goes on as if the game had been completed.</summary>
    public bool IsGameSkipped { get; set; }

    static IOutdoors Outdoors => BuiltIn.Need<IOutdoors>();

    static bool IsInOpeningExperience => OpeningExperienceSaveData.GetInstance().IsInOpeningExperience();

    /// <summary>In the upper left corner of a canvas.</summary>
    public static BackButton PutOn(Canvas canvas, Cover cover) =>
        PutOn(canvas, button => new BackButton(button, cover));

    [Operation]
    public static void JumpToPreviousScene(string sceneName) => Bundles.SceneManager.LoadScene(sceneName);

    /// <summary>Tells the first day's trip that a game is being left, completed or not.</summary>
    [Operation]
    public static void PreloadNextScene() => Outdoors.PreloadNextScene();

    /// <summary>Tells the first day's trip that a game is being left, and counts as played.</summary>
    [Operation]
    public static void PreloadNextSceneForSkippedGame() => Outdoors.PreloadNextSceneForSkippedGame();

    /// <summary>Goes on with the first day's trip.</summary>
    [Operation]
    public static void LoadOEMissionArea() => Outdoors.LoadOEMissionArea();

    /// <inheritdoc cref="WayOut.Leave"/>
    [Operation]
    public void OnBackToMissionArea() => Leave();

    // Were the child sent out of the opening experience, it would meet the same empty game at every return.
    void IWayBack.OnBackToMissionArea()
    {
        IsGameSkipped = IsInOpeningExperience;
        Leave();
    }

    protected override void OnCreated()
    {
        if (!DataSystem.IsUserInitialized())
            DataSystem.InitializeDummyUser().Forget();
        if (IsInOpeningExperience && !ForceEnable)
            DisableButton();
    }

    protected override void OnFirstFrame() => StartRoutine(Preload());

    protected override Action GetReady()
    {
        if (IsGameSkipped)
            PreloadNextSceneForSkippedGame();
        else
            PreloadNextScene();
        Action goBack = IsGameSkipped ? LoadOEMissionArea : Outdoors.ReturnFromGame;
        return () =>
        {
            // What the child has just done may have been judged on the way out.
            Find.First<AnalyticsHandler>()?.TriggerGameQuestionEvents();
            goBack();
        };
    }

    Story Preload()
    {
        yield return Wait.Frame;
        Outdoors.PreloadMissionArea();
        IsGameSkipped = false;
    }
}
