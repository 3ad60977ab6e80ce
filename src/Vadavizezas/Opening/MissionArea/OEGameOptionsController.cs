/*
 * Prepares a bot's game offer, waits for a tap on it and starts the chosen game. GiveGameOptions
 * starts Prepare once, which makes the badges, hides them and preloads the first game.
 * HandleBotTapToShowOption shows the badges, waits and moves TimelineStateMachine on;
 * HandleOptionTapState then finds the choice, stores it and leaves for the game, or goes on
 * without one. The fields preloaded and gameAhead belong together: the second is the room for the
 * first, and null until that game has been initialized.
 */
using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>
/// Lets a bot offer its game, and takes the child there. The badge is drawn and the game loads while the bot is still
/// hiding. Without a game that can be played, the way goes on as if it had been.
/// </summary>
public sealed class OEGameOptionsController(
    OEMissionAreaBotTransitionController transition,
    FUEHand hand,
    PaperCover cover,
    Travellers company
) : Component
{
    const float ForcedTapDelay = 0.2f;
    /// <summary>
    /// In seconds, and for each wait by itself: once for the badges, and again for the game behind
    /// the closed cover.
    /// </summary>
    const float LongestPreparation = 10;

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_1);

    readonly OEBotTransitionTimelineController badges = new();
    readonly OEGameDataController games = new();
    readonly STBOptionManager optionManager = new(new STBVariableSettings());
    /// <summary>
    /// Set by the first GiveGameOptions and kept, so later calls wait for the same offer and change
    /// only currentBotIndex.
    /// </summary>
    Task? preparing;
    StageObject? icons;
    OEGameData? preloaded;
    RoomAhead? gameAhead;
    bool _optionTapped;

    /// <summary>The present offer.</summary>
    public List<OEGameData> currentGameData { get; private set; } = [];

    /// <summary>Whose offer it is: so many bots were collected before.</summary>
    public int currentBotIndex { get; private set; }

    /// <summary>For the bot with this number, counted from 0. It may be called ahead of time, and again.</summary>
    public Story GiveGameOptions(int bot)
    {
        currentBotIndex = bot;
        if (preparing == null)
            (preparing = Prepare()).Forget(this);
        yield return Wait.Any(Wait.For(preparing), Wait.Seconds(LongestPreparation));
    }

    /// <summary>
    /// As bots count from 0, the number of collected ones is the number of the next: with two
    /// collected it is 2, the third bot.
    /// </summary>
    public Story PopulateGameOptionData() =>
        GiveGameOptions(OpeningExperienceSaveData.GetInstance().BotsCollected.Count);

    /// <summary>A bot that the child does not tap counts as tapped.</summary>
    public Story HandleBotTappableState()
    {
        transition.PlayIdle();
        yield return Wait.Seconds(ForcedTapDelay);
        if (AnalyticsUtils.IsFirstTime("", AnalyticsEventCodes.FirstBotTap))
            AnalyticsManager.Instance.AnalyticsOnboardingEvent(AnalyticsEventCodes.FirstBotTap, wantsAuto: true);
        transition.Figure.Touch.ForceTapByCode();
    }

    /// <summary>The bot comes out and holds up its game. Over when that has been tapped.</summary>
    public Story HandleBotTapToShowOption()
    {
        AnalyticsManager.Instance.AnalyticsEvent_OpeningExperienceBotTapped(currentBotIndex);
        yield return Wait.For(transition.PlayBotTap());
        // With no badges the pattern does not match and the state moves on at once;
        // HandleOptionTapState then deals with the missing offer.
        if (badges.GameOptionParent is [var first, ..])
        {
            yield return Wait.For(transition.HoldUp(badges.GameOptionParent));
            yield return Wait.For(WaitForOptionTap(first));
        }
        TimelineStateMachine.Instance!.UpdateCurrentState();
    }

    /// <summary>
    /// The badge flies into the bot's curl, and the game begins. Who comes back to it is offered it once more.
    /// </summary>
    public Story HandleOptionTapState()
    {
        // After a restart nothing may have been prepared yet. If the offer is already there, this
        // adds no real wait.
        yield return Wait.For(PopulateGameOptionData());
        if (ChosenOption() is not { } chosen)
        {
            yield return Wait.For(GoOnWithoutGame());
            yield break;
        }
        // Prepare leaves the badges switched off, so an inactive one has not been held up in this
        // visit: the bot is set up again and the tap asked for once more.
        if (!chosen.Object.IsActive)
        {
            transition.SetupTransition(currentBotIndex);
            yield return Wait.For(transition.HoldUp([chosen]));
            yield return Wait.For(WaitForOptionTap(chosen));
        }
        badges.GameOptionParent.FindAll(option => option != chosen).ForEach(option => option.Disappear());
        // Must come before SaveCheckpoint, which takes the preloaded entry. The choice is stored
        // before the badge flies, so stopping during the flight does not lose it.
        PreloadGameScene(chosen.Game);
        SaveCheckpoint(preloaded!);
        yield return Wait.For(HandleTapOnOptionRoutine(chosen));
        AnalyticsManager.Instance.AnalyticsEvent_OpeningExperienceGameChosen(currentBotIndex, chosen.Game);
        yield return Wait.For(GoToGame());
    }

    public Story HandleTapOnOptionRoutine(STBOptionController option)
    {
        if (AnalyticsUtils.IsFirstTime("", AnalyticsEventCodes.FirstGameSelected))
        {
            Log.Info($"first Game Selected : {option.Game}");
            AnalyticsManager.Instance.AnalyticsOnboardingEvent(
                AnalyticsEventCodes.FirstGameSelected,
                game: option.Game
            );
        }
        yield return Wait.For(transition.PlayOptionTap(option));
    }

    protected override void OnCreated()
    {
        Object.Add(badges);
        Object.Add(games);
        Object.Add(optionManager);
    }

    async Task Prepare()
    {
        currentGameData = games.GetGamesToPlay();
        icons = new StageObject("Icons", Object);
        var options = await optionManager.GetGameOptionsAsync(currentGameData.ConvertAll(game => game.Game), icons);
        // The component may be destroyed during the await, and its badges must then be left alone.
        if (IsDestroyed)
            return;
        options.ForEach(option => option.Object.IsOn = false);
        badges.SetGameOptionParent(options);
        // A guess, to gain time: if the child picks another game, HandleOptionTapState switches
        // the preload to that one.
        if (options is [var first, ..])
            PreloadGameScene(first.Game);
    }

    /// <summary>
    /// Replaces the game being loaded, unless it is the same one. If A was loading and B is chosen,
    /// preloaded becomes B and gameAhead null; a late GetReady for A then finds that preloaded is
    /// no longer its own entry and does nothing.
    /// </summary>
    void PreloadGameScene(string game)
    {
        if (preloaded?.Game == game)
            return;
        var chosen = preloaded = currentGameData.Find(row => row.Game == game)!;
        gameAhead = null;
        OEGameDataController.InitializeGameToPlay(chosen, GetReady);

        void GetReady()
        {
            if (preloaded != chosen || IsDestroyed)
                return;
            gameAhead = new RoomAhead(game);
            gameAhead.GetReady();
        }
    }

    Story WaitForOptionTap(STBOptionController option)
    {
        // This can run twice for one offer, and an old tap would end the second wait at once.
        _optionTapped = false;
        STBInputHandler.OnTappedOption += OnTappedOption;
        transition.Figure.Touch.OnTapped += PointOut;
        try
        {
            InputController.EnableInput();
            transition.SayWhatToDo();
            yield return Wait.For(
                new Waiting(() => company.IsTalking).For(
                    () => _optionTapped,
                    Patience.Untouched,
                    () => OnTappedOption(option.Object),
                    Wiggle,
                    ShowHand
                )
            );
        }
        finally
        {
            // The event is static, so a handler left on it would go on reacting to taps after this
            // wait.
            STBInputHandler.OnTappedOption -= OnTappedOption;
            transition.Figure.Touch.OnTapped -= PointOut;
            hand.Hide();
        }

        // Who taps the bot means its game.
        void PointOut(StageObject bot)
        {
            SpotTheBotAudioDB.NAME.Tap.Play();
            transition.Hint(option);
        }

        void Wiggle(bool speaks)
        {
            if (speaks)
                company.Say(lines["OptionIdle.2"]);
            transition.Hint(option);
        }

        void ShowHand(bool speaks)
        {
            if (speaks)
                company.Say(lines["OptionIdle.3"]);
            hand.Tap(option, touched: option.ShowHint2);
        }
    }

    /// <summary>
    /// Notes only that a badge was tapped, not which. ChosenOption finds that out: first from the
    /// selection in badges, then from the last game recorded for this mission area, then by taking
    /// the first on offer.
    /// </summary>
    void OnTappedOption(StageObject option) => _optionTapped = true;

    // After a restart nothing is tapped, but the child has chosen.
    STBOptionController? ChosenOption() =>
        badges.GetSelectedGameOption()
        ?? badges.GameOptionParent.Find(option =>
            option.Game == OEBotRewardHandling.GetAllTheGamesPlayedInThisMissionArea().LastOrDefault()?.GameSelected
        )
        ?? badges.GameOptionParent.FirstOrDefault();

    void SaveCheckpoint(OEGameData chosen)
    {
        OEBotRewardHandling.AddCurrentSelectedGameForCurrentMissionAreaData(chosen.Game);
        OEDataUtility.Change(progress =>
            (progress.LastPickedGame, progress.LastSelectedBot) = (
                OEGameDataController.GetGameOrder(chosen),
                currentBotIndex
            )
        );
    }

    Story GoToGame()
    {
        // The cover closes first, so the wait for the room happens behind it. If the room is not
        // there in time, a new one is made from the game's name.
        yield return cover.Close(PaperCover.Seconds);
        yield return Wait.Any(Wait.Until(() => gameAhead != null), Wait.Seconds(LongestPreparation));
        if (Find.First<OEMissionAreaManager>() is { } manager)
            manager.GoToGame(gameAhead ?? new RoomAhead(preloaded!.Game), cover);
        else
            OriginsTransitions.BeginTransitionToProfileSelection();
    }

    /// <summary>
    /// Stands in for GoToGame when there is no badge: the cover closes in the same way, but events
    /// then ask for a mission area instead of a game.
    /// </summary>
    Story GoOnWithoutGame()
    {
        yield return cover.Close(PaperCover.Seconds);
        OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.PreloadMissionAreaForSkippedGame), this);
        OEMissionAreaManager.Events.Raise(nameof(OEMissionAreaManager.LoadMissionArea), this);
    }
}
