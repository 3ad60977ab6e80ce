using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.MissionArea;

namespace Corvanta.Vadavizeza;

/// <summary>The way back to the mission area, or to wherever a game of the newer half was opened from.</summary>
public sealed partial class BackButton(Button button, Cover fadeInTransition)
    : WayOut(button, fadeInTransition),
        IWayBack
{
    /// <summary>The button is shown in the opening experience too.</summary>
    public bool ForceEnable { get; set; }

    /// <summary>The opening experience goes on as if the game had been completed.</summary>
    public bool IsGameSkipped { get; set; }

    static bool IsInOpeningExperience => OpeningExperienceSaveData.GetInstance().IsInOpeningExperience();

    /// <summary>In the upper left corner of a canvas.</summary>
    public static BackButton PutOn(Canvas canvas, Cover cover) =>
        PutOn(canvas, button => new BackButton(button, cover));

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
        Action goBack = IsGameSkipped ? LoadOEMissionArea : ReturnFromGame;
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
        MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.PreloadMissionArea));
        IsGameSkipped = false;
    }
}
