using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Vadavizeza.TimeOut;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.TimelineStateMachine.GameState;

namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>
/// Knows what follows what on the first trip. Whatever it enters is saved as the checkpoint before it is played, so that
/// a child who stops there finds it again.
/// </summary>
public sealed partial class TimelineStateMachine : Component
{
    Routine? playing;

    /// <summary>The newest; none before the first trip.</summary>
    public static ref TimelineStateMachine? Instance => ref Theatre.Keep<State>().Of<TimelineStateMachine?>(null);

    /// <summary>The setting that holds the playing child's colour.</summary>
    public static string PouchColor => MAPouchGroup.ColourKey + DataSystem.ChildId;

    public required OEMissionArea1 _oeMissionArea1 { get; init; }
    public required FourPouches Pouches { get; init; }
    public required ScatterbotEntries Entries { get; init; }
    public required OEGameOptionsController gameOptionsController { get; init; }
    public required OeMissionAreaCollectionPouchHandler Collection { get; init; }

    public GameState currentState { get; private set; }

    /// <summary>Saves the state and plays what belongs to it. The present one is not entered twice.</summary>
    public void SetCurrentState(GameState state)
    {
        if (state == currentState)
            return;
        Log.Info($"Setting State : {state}");
        currentState = state;
        OECheckpointController.Instance.SaveCheckpointOnServer((int)state);
        Play(state);
    }

    /// <summary>One step on from the checkpoint.</summary>
    public void UpdateCurrentState() =>
        SetCurrentState((GameState)(OECheckpointController.Instance.GetSavedCheckpoint() + 1));

    /// <summary>Goes on where the child has stopped.</summary>
    public void LoadSavedGameState()
    {
        var saved = (GameState)OECheckpointController.Instance.GetSavedCheckpoint();
        SetCurrentState(saved < MissionAreaIntro ? MissionAreaIntro : saved);
    }

    protected override void OnCreated() => Instance = this;

    void Play(GameState state)
    {
        if (state >= LastGameCompleted)
        {
            Log.Info("LastGameCompletion");
            OEMissionAreaEventManager.Events.Raise(nameof(OEMissionAreaEventManager.LastGameCompleted), this);
            return;
        }
        // The one before has said what comes next, and has nothing more to say.
        var before = playing;
        playing = null;
        var story = StartRoutine(StoryOf(state));
        // One that moves on in its first step has a successor already.
        playing ??= story;
        before?.Stop();
    }

    Story StoryOf(GameState state) =>
        state switch
        {
            MissionAreaIntro => _oeMissionArea1.HandleMissionIntro(),
            PouchShown => HandlePouchShown(),
            PouchSelection => HandlePouchSelection(),
            FindingFirstBot => _oeMissionArea1.HandleFindTheFirstBot(),
            Bot01Tappable => _oeMissionArea1.HandleFirstBotTapable(),
            Bot01Tapped => _oeMissionArea1.HandleFirstBotTapped(),
            _ => TurnAt(state) switch
            {
                (var bot, BotStep.Entry) => HandleScatterBotEntry(bot),
                (_, BotStep.Tappable) => gameOptionsController.HandleBotTappableState(),
                (_, BotStep.Tapped) => HandleBotTapped(),
                (_, BotStep.GameSelected) => gameOptionsController.HandleOptionTapState(),
                var (bot, _) => HandleGameCompleted(bot),
            },
        };

    Story HandlePouchShown()
    {
        // The colour is saved first. If the power went just then, the child has chosen all the same.
        if (!Settings.Has(PouchColor))
            yield return Wait.For(Pouches.PouchAppear());
        SetCurrentState(PouchSelection);
    }

    Story HandlePouchSelection()
    {
        if (!Settings.Has(PouchColor))
            yield return Wait.For(Pouches.PouchIdle());
        if (Pouches.currentPouchSelected != null)
        {
            OECheckpointController.Instance.SaveCheckpointOnServer((int)FindingFirstBot);
            yield return Wait.For(Pouches.PouchUIGive());
        }
        SetCurrentState(FindingFirstBot);
    }

    Story HandleScatterBotEntry(int bot)
    {
        // It hides until tomorrow.
        if (!OpeningExperienceSaveData.GetInstance().IsOnFirstDay() && TimeOut.EndsTheDayWhenLate())
            yield break;
        yield return Wait.For(Entries.Enter(bot));
        SetCurrentState(StateOf(bot, BotStep.Tappable));
    }

    Story HandleBotTapped()
    {
        yield return Wait.For(gameOptionsController.PopulateGameOptionData());
        yield return Wait.For(gameOptionsController.HandleBotTapToShowOption());
    }

    // The collection itself has no state on the way: a child who stops in it sees it once more.
    Story HandleGameCompleted(int bot)
    {
        InputController.DisableInput();
        yield return Wait.For(Collection.Collect(bot));
        SetCurrentState(bot + 1 < OpeningExperienceSaveData.Bots ? StateOf(bot + 1, BotStep.Entry) : LastGameCompleted);
    }

    sealed class State : Pigeonholes;
}
