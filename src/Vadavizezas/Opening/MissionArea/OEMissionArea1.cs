/*
 * Plays the opening steps of the first bot's area, from the arrival to the bot's game offer. Run
 * sets up the scroll edges and the hiding bot, then lets TimelineStateMachine load the saved
 * state. The intro leads to PouchShown, HandleFindTheFirstBot to Bot01Tappable and the search to
 * Bot01Tapped, each by setting that state as its last act. HandleFirstBotTapped leaves this to
 * GameOptionsController, which moves the machine on itself.
 */
using Corvanta.Dovodizudud.AnalyticsSystem;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.TimelineStateMachine.GameState;

namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>The first bot's area: the company arrives, and one bush giggles.</summary>
public sealed class OEMissionArea1(
    OEMissionAreaBindings bindings,
    MeadowWalk walk,
    Travellers company,
    ScatterbotEntries entries,
    OEMissionAreaBotTransitionController transition,
    OEGameOptionsController GameOptionsController
) : Component
{
    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_1);

    static TimelineStateMachine Machine => TimelineStateMachine.Instance!;

    static AnalyticsManager Analytics => AnalyticsManager.Instance;

    public Story Run()
    {
        Initialize();
        Machine.LoadSavedGameState();
        yield break;
    }

    public void Initialize()
    {
        // The edges are worked out half a second later, from the positions at that moment.
        OEMAUtils.SetScreenEdges(bindings, bindings.LeftScrollEdge, bindings.RightScrollEdge, delay: 0.5f);
        entries.Hide(0);
    }

    public Story HandleMissionIntro()
    {
        // Whoever begins anew chooses anew.
        Settings.Delete(TimelineStateMachine.PouchColor);
        Analytics.AnalyticsEventVideos("mission_area_intro");
        // Input is still off when this story ends; FourPouches.PouchAppear switches it on again.
        InputController.DisableInput();
        yield return Wait.For(FCZero_Intro());
        Analytics.AnalyticsEventVideos("mission_area_intro", ended: true);
        Machine.SetCurrentState(PouchShown);
    }

    public Story HandleFindTheFirstBot()
    {
        Analytics.AnalyticsEventVideos("handle_first_bot");
        company.Play("idle");
        yield return Wait.Frame;
        Analytics.AnalyticsEventVideos("handle_first_bot", ended: true);
        Machine.SetCurrentState(Bot01Tappable);
    }

    /// <summary>The bush shakes and giggles. A child who does not tap it need not.</summary>
    public Story HandleFirstBotTapable()
    {
        var (bot, isTapped) = (transition.Figure, false);
        // Attached before input is switched on, so that no early tap is lost, and removed once
        // input is off.
        bot.Touch.OnTapped += NoteTap;
        InputController.EnableInput();
        MeadowView.ShowSearch();
        company.Say(lines["Scatterbot0_Scaffolding.1"]);
        company.Pellix.Play("point");
        yield return Wait.For(entries.LetFind(() => isTapped, lines["Scatterbot0_Scaffolding.1"]));
        InputController.DisableInput();
        OEMAAudioDB.AudioEvent.BotHint.Stop();
        bot.Touch.OnTapped -= NoteTap;
        // If the search ended without a tap on the bot, isTapped is still false and the event is
        // sent with auto: true.
        if (AnalyticsUtils.IsFirstTime("", AnalyticsEventCodes.FirstBotTap))
            Analytics.AnalyticsOnboardingEvent(AnalyticsEventCodes.FirstBotTap, wantsAuto: true, auto: !isTapped);
        Machine.SetCurrentState(Bot01Tapped);

        void NoteTap(StageObject tapped) => isTapped = true;
    }

    public Story HandleFirstBotTapped()
    {
        yield return Wait.For(GameOptionsController.GiveGameOptions(0));
        yield return Wait.For(GameOptionsController.HandleBotTapToShowOption());
    }

    /// <summary>All look at the one bush that giggles.</summary>
    public Story PlayFindingFCZero()
    {
        // The place of bot 0 is at x = -2.5 * 14.5 = -36.25, and its hideout is the piece nearest
        // to -36.25 + 3.4 = -32.85.
        var bush = FirstMeadow.HideoutOf(0, bindings.MissionAreaManager).GetCenter();
        MeadowView.ShowSearch();
        transition.Figure.Shake(twice: true);
        Particles.Burst(ParticleKind.Leaves, bush);
        company.LookAt(bush);
        company.Pellix.Play("surprise");
        yield return company.Say(lines["FCZero_Intro.2"]);

        company.Robin.Play("lookright");
        // The bot peeks out while the line is spoken and slips back after it, so it is hidden
        // again when the search begins.
        transition.Figure.Slide(.45f, .4f);
        yield return company.Say(lines["FCZero_Intro.3"]);
        transition.Figure.Slide(0, .3f);
    }

    // From close by to the whole meadow.
    Story FCZero_Intro()
    {
        MeadowView.ShowFaces();
        // Starts 13 units to the left of the first place, at x = -49.25, so that GoTo has a walk
        // of 13 / pace seconds to show.
        walk.StandAt(FirstMeadow.XOf(0) - 13);
        yield return Wait.For(walk.GoTo(FirstMeadow.XOf(0)));

        MeadowView.ShowAll(1.4f);
        company.Pellix.Play("cheer");
        yield return company.Say(lines["FCZero_Intro.1"]);
        yield return Wait.For(PlayFindingFCZero());
    }
}
