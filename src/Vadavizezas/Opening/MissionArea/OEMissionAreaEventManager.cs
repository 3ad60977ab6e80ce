/*
 * Starts a mission area from the saved checkpoint and leads home after the last bot. The first
 * frame starts the music and a routine that waits for the game table, then splits the checkpoint
 * with TurnAt into a bot and a step. That pair chooses the first or second area, which sets the
 * collected bots and the standing place before the cover opens. TimelineStateMachine plays the
 * states and finally raises LastGameCompleted, whose handler closes the cover and opens the
 * wrap-up room.
 */
using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.Scatterbots;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.TimelineStateMachine;

namespace Corvanta.Dovodizudud.OpeningExperience.MissionArea;

/// <summary>Begins a visit to one of the two areas where the child has stopped, and ends the last one.</summary>
public sealed class OEMissionAreaEventManager(OEMissionAreaBindings Bindings, PaperCover cover) : Component
{
    const float MusicVolume = 0.3f;
    const float LongestWaitForGames = 3;

    /// <summary>
    /// Set only when the saved checkpoint says that the sixth game has been played; otherwise null,
    /// and GoHome opens the room without it.
    /// </summary>
    SceneLoad? wayHome;

    /// <summary>True fades the music out, false brings it back.</summary>
    public static event Action<bool>? FadeOutBGM
    {
        add => Events.Of<Action<bool>?>(null) += value;
        remove => Events.Of<Action<bool>?>(null) -= value;
    }

    /// <summary>True stops the music, false begins it again.</summary>
    public static event Action<bool>? StopBGM
    {
        add => Events.Of<Action<bool>?>(null) += value;
        remove => Events.Of<Action<bool>?>(null) -= value;
    }

    /// <summary>All six bots are in the pouch.</summary>
    public static event Action? LastGameCompleted
    {
        // Subscribers are kept in Events, from which TimelineStateMachine raises this by name on
        // reaching its last state.
        add => Events.Of<Action?>(null) += value;
        remove => Events.Of<Action?>(null) -= value;
    }

    public required OEMissionArea1 OeMissionArea1 { get; init; }
    public required OEMissionArea2_Screen3 OeMissionArea2Screen3 { get; init; }
    public required MeadowWalk Walk { get; init; }
    public required ScatterbotEntries Entries { get; init; }
    public required OEGameOptionsController Options { get; init; }

    OEMAVariableSettings VariableSettings => Bindings.OemaVariableSettings;

    public static void CheckAndLoadOEMissionAreaManager()
    {
        var isLoaded = Scenes.IsLoaded(OEMissionAreaManager.SceneName);
        Log.Info($"Manager scene {isLoaded}");
        if (!isLoaded)
            Bundles.SceneManager.LoadScene(OEMissionAreaManager.SceneName, LoadMode.Additive);
    }

    /// <summary>Back to the pouch exactly those bots that have been collected.</summary>
    public static void ResetPouch()
    {
        var pouch = new PouchData();
        pouch.AddBot(ScatterbotType.Round, OpeningExperienceSaveData.GetInstance().BotsCollected.Count);
        VadavizezasProgressionDataUtility.Save(pouch);
    }

    public void ReturnToHomeroom() => StartRoutine(GoHome());

    protected override void OnCreated()
    {
        if (!DataSystem.IsUserInitialized())
            DataSystem.InitializeDummyUser().Forget(this);
        Bindings.camera.Size = VariableSettings.CameraSizeGeneral;
        CheckAndLoadOEMissionAreaManager();
    }

    protected override void OnEnabled()
    {
        FadeOutBGM += OnFadeOutBGM;
        StopBGM += OnStopBGM;
        LastGameCompleted += ReturnToHomeroom;
    }

    protected override void OnFirstFrame()
    {
        if (VariableSettings.SelectEvent)
        {
            // Must come before the routine below, which reads the checkpoint to choose the area.
            OEDataUtility.SetupSaveData(VariableSettings.StartEvent);
            NeedsNewcomerAttribute.WinGamesBefore(VariableSettings.StartEvent);
        }
        OEMAAudioDB.AudioEvent.BGM_OEMissionArea.Play();
        OpeningExperienceCommonAudioDB.Clips.SFX_AmbientSummerDay.Play();
        StartRoutine(WaitForGameDataToInitializeAndRun());
    }

    protected override void OnDisabled()
    {
        FadeOutBGM -= OnFadeOutBGM;
        StopBGM -= OnStopBGM;
        LastGameCompleted -= ReturnToHomeroom;
    }

    // The pouch and the list of collected bots follow from the checkpoint, so that no bot is ever lost or doubled.
    static void CountBots(int collected)
    {
        // A count of 3 gives the list 0, 1, 2, and 0 gives an empty one. The list is written first
        // because ResetPouch reads its length.
        OEDataUtility.Change(progress => progress.BotsCollected = [.. Enumerable.Range(0, collected)]);
        ResetPouch();
    }

    void OnFadeOutBGM(bool isOut)
    {
        var music = OEMAAudioDB.AudioEvent.BGM_OEMissionArea;
        if (isOut)
        {
            // Paused only when the fade has ended, as an immediate pause would cut the music off.
            music.FadeVolume(0, VariableSettings.DurationOfBGMFade, () => music.GetAudioSource()?.Pause());
            return;
        }
        music.GetAudioSource()?.Resume();
        music.FadeVolume(MusicVolume, VariableSettings.DurationOfBGMFade);
    }

    void OnStopBGM(bool isStopped)
    {
        if (isStopped)
            OEMAAudioDB.AudioEvent.BGM_OEMissionArea.Stop();
        else
            OEMAAudioDB.AudioEvent.BGM_OEMissionArea.Play();
    }

    Story WaitForGameDataToInitializeAndRun()
    {
        // Without the table, the bots come without games.
        yield return Wait.Any(
            Wait.Until(() => DataSystem.GetOpeningExperienceGameData().Count > 0),
            Wait.Seconds(LongestWaitForGames)
        );
        SelectAndRunEvent();
        cover.Open(PaperCover.Seconds);
    }

    void SelectAndRunEvent()
    {
        OEBotRewardHandling.AddCurrentMissionAreaData(0, 0);
        // Checkpoint 8, Game01Selected, gives bot 0 and step 3, so the first area runs; 9,
        // Game01Completed, gives step 4 and goes to the second. Checkpoints before PouchSelection
        // give bot 0 with a negative step and stay in the first.
        var (bot, step) = TurnAt((GameState)OECheckpointController.Instance.GetSavedCheckpoint());
        if (bot == 0 && step < BotStep.GameCompleted)
            StartRoutine(RunMissionArea1Event());
        else
            RunMissionArea2Screen3Event(bot, step);
    }

    Story RunMissionArea1Event()
    {
        CountBots(0);
        AnalyticsManager.Instance.OnHomeRoomEnded();
        AnalyticsManager.Instance.OnMissionAreaEnter();
        Walk.StandAt(FirstMeadow.XOf(0));
        StartRoutine(Options.GiveGameOptions(0));
        yield return Wait.For(OeMissionArea1.Run());
    }

    void RunMissionArea2Screen3Event(int bot, BotStep step)
    {
        // A completed game counts its own bot: Game02Completed is bot 1 at step 4 and gives two
        // bots, while Bot02Tapped gives one.
        var isPlayed = step >= BotStep.GameCompleted;
        StartRoutine(OeMissionArea2Screen3.Run());
        CountBots(isPlayed ? bot + 1 : bot);
        // No further bot follows the sixth, so the room loads during the collection but is held
        // back until GoHome activates it.
        if (isPlayed && bot == OpeningExperienceSaveData.Bots - 1)
            wayHome = Bundles.SceneManager.LoadSceneAsync(
                OEDataUtility.OE_HOMEROOMWRAPUP,
                LoadMode.Single,
                null,
                activateOnLoad: false
            );
        else
            StartRoutine(Options.PopulateGameOptionData());
        // At Entry the walk to the new bot is still to come, so the company stands at the previous
        // one. Bot 0 at Entry goes to the first area, so the index does not fall below 0.
        Walk.StandAt(FirstMeadow.XOf(step == BotStep.Entry ? bot - 1 : bot));
        if (!isPlayed)
            Entries.Hide(bot);
        // Comes last because it starts playing the saved state, which relies on the count and
        // places set above.
        TimelineStateMachine.Instance!.LoadSavedGameState();
    }

    Story GoHome()
    {
        yield return cover.Close(PaperCover.Seconds);
        cover.OpenOnNextScene();
        // If the room opens, this scene and its story end here.
        if (wayHome != null)
            yield return wayHome.Activate();
        // Reached when no room was loaded ahead, or when activating it did not open it.
        Intermission.GoOnTo(OEDataUtility.OE_HOMEROOMWRAPUP);
    }

    internal static Pigeonholes Events => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
