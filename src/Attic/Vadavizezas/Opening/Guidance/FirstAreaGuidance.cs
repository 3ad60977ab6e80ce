using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.MissionArea;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.TimelineStateMachine.GameState;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>
/// Invites a child to drag the hills, and to tap the first bot: in words, then with the hand. It goes on all the same if
/// the child does neither.
/// </summary>
public sealed class FirstAreaGuidance(
    OEMissionAreaBindings Bindings,
    Travellers company,
    OEScaffoldingHandController ScaffoldingHandController
) : Component
{
    const float PanSeconds = 1;

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_1);

    bool isAnswered;

    BackgroundScroller Scroller => Bindings.BackgroundScroller;

    public static List<OEGameData> GetFirstGames() => [new() { Game = OEGameDataController.GAME_BEETLEBOTS }];

    /// <summary>A child who has met the first bot, but not played with it, meets it again.</summary>
    public static void AdjustOpeningExperienceCheckpointsForSmoothTimelineTransition()
    {
        if (OECheckpointController.Instance.GetSavedCheckpoint() is >= (int)Bot01Tappable and <= (int)Game01Selected)
            OECheckpointController.Instance.SaveCheckpointOnServer((int)PouchSelection);
    }

    /// <summary>From wherever the hills are to the first bot, which shows itself only then.</summary>
    public Story ScrollToFCZero()
    {
        OEMAAudioDB.AudioEvent.SFX_FirstCameraPan.Play();
        ShowShyOnes(false);
        MeadowView.ShowAll(PanSeconds);
        yield return Wait.For(Scroller.ScrollToPositionInDuration(-FirstMeadow.XOf(0), PanSeconds));
        ShowShyOnes(true);

        void ShowShyOnes(bool isOn) => Bindings.RurizuClone.IsOn = Bindings.Rurizu.Object.IsOn = isOn;
    }

    public Story PlayerInteractionScrolling()
    {
        isAnswered = false;
        BackgroundScroller.ShouldPerformUserScroll = OnAboutToScroll;
        Bindings.RobinInteractable.OnTapped += RobinTickleRoutine;
        Scroller.EnableScrolling();
        InputController.EnableInput();
        var patience = StartRoutine(WaitAndRunFindFirstBot());
        yield return Wait.For(WaitAndRunMAIntroScaffolding());
        patience.Stop();
        InputController.DisableInput();
        Scroller.DisableScrolling();
        Bindings.RobinInteractable.OnTapped -= RobinTickleRoutine;
        BackgroundScroller.ShouldPerformUserScroll = null;
    }

    public Story WaitForBotTapInput()
    {
        isAnswered = false;
        Bindings.RurizuCloneInteractable.OnTapped += NoteTap;
        InputController.EnableInput();
        yield return Wait.For(WaitAndRunRurizuCloneTapScaffolding());
        InputController.DisableInput();
        Bindings.RurizuCloneInteractable.OnTapped -= NoteTap;

        void NoteTap(StageObject tapped) => isAnswered = true;
    }

    [Operation]
    public void ForceTapByCodeInOpeningExperience() => Bindings.RurizuCloneInteractable.ForceTapByCode();

    // To begin is enough: the story moves the hills itself.
    bool OnAboutToScroll()
    {
        isAnswered |= Scroller.GetScrollSpeeds().Foreground < 0;
        return false;
    }

    // He laughs at every tickle. This one costs him his count, too.
    void RobinTickleRoutine(StageObject robin)
    {
        if (!company.IsSpeaking("Pellix"))
            company.Say(lines["MissionAreaIntro_Scaffolding_1.1"]);
    }

    Story WaitAndRunFindFirstBot()
    {
        yield return Wait.Seconds(OEMAVariableSettings.MissionAreaFindFirstBotTimer);
        isAnswered = true;
    }

    Story WaitAndRunMAIntroScaffolding()
    {
        yield return Answer(OEMAVariableSettings.MissionAreaIntroScaffTimer1);
        if (!isAnswered)
            company.Say(lines["MissionAreaIntro_Scaffolding_2.1"]);
        yield return Answer(OEMAVariableSettings.MissionAreaIntroScaffTimer2);
        if (!isAnswered)
        {
            // Two cannot drag the same hills.
            InputController.DisableInput();
            yield return Wait.For(
                ScaffoldingHandController.ShowScaffoldingHandScroll(Bindings.Robin, amount: -5, seconds: 2)
            );
            InputController.EnableInput();
        }
        yield return Answer(OEMAVariableSettings.MissionAreaIntroScaffAutoProgressionDelay);
    }

    Story WaitAndRunRurizuCloneTapScaffolding()
    {
        yield return Answer(OEMAVariableSettings.RurizuCloneTapTimer1);
        if (!isAnswered)
        {
            Bindings.RurizuClone.Need<HidingBot>().Shake(twice: true);
            yield return company.Say(lines["FCZero_Intro.2"]);
            company.Say(lines["Scatterbot0_Scaffolding.1"]);
        }
        yield return Answer(OEMAVariableSettings.RurizuCloneTapTimer2);
        if (!isAnswered)
            ScaffoldingHandController.ShowScaffoldingHandTapOnBot(Bindings.RurizuCloneInteractable);
        yield return Answer(OEMAVariableSettings.RurizuCloneTapAutoDelay);
    }

    // While Robin laughs, nobody gives hints.
    Beat Answer(float seconds) =>
        Wait.Any(
            Wait.Until(() => isAnswered),
            Wait.All(Wait.Seconds(seconds), Wait.While(() => company.IsSpeaking("Robin")))
        );
}
