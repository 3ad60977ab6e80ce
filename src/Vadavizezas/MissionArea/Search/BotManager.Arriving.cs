using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using Store = Corvanta.Vadavizeza.Curriculum.VadavizezasProgressionDataUtility;

namespace Corvanta.Dovodizudud.BotSystem;

// The two ways into the area: from home, and back from a game.
public sealed partial class BotManager
{
    STBSaveData? saveData;

    /// <summary>What the first bot does as a visit begins.</summary>
    public enum FirstScreen
    {
        Nothing,
        Jump,
        OpenToHide,
        Peek,
    }

    public FirstScreen firstScreen { get; set; }

    public bool ComingBackFromGame { get; private set; }

    /// <summary>The record of the game that the child comes from. It is answered only once.</summary>
    public static STBSaveData? GetSaveData() =>
        MissionAreaManager.GetTransitionState() == TransitionStates.FromHomeRoom ? null : STBSaveData.Take();

    /// <summary>The scenery stands.</summary>
    public void OnInit() => StartRoutine(Arrive());

    public void InitializationComplete(STBSaveData? record)
    {
        ComingBackFromGame = record != null;
        StartRoutine(record == null ? BeginVisit() : ComeBack(record, IsWon(record)));
    }

    public void FirstScreenBehaviour()
    {
        var bot = Generator.FindBotsOnScreen(pickLeft: true);
        if (firstScreen == FirstScreen.Peek)
            bot?.StartPeek();
        else if (
            firstScreen == FirstScreen.Jump
            || (firstScreen == FirstScreen.OpenToHide && bot?.State == BotState.OPEN)
        )
            bot?.Jump(first: true);
        InputController.EnableInput();
        BotEventHandler.Events.Raise(nameof(BotEventHandler.OnFirstScreenBehaviourComplete));
    }

    /// <summary>The bot that offered the game, in its colour: a rescued one if the game was won.</summary>
    public StageObject LoadLastSelectedBot(STBSaveData record, bool isWon)
    {
        var template = (isWon, record.lastPickedBot?.scatterBotType == ScatterbotType.Puzzle) switch
        {
            (true, true) => config.collectedPuzzleBotToInit,
            (true, false) => config.collectedBotToInit,
            (false, true) => config.puzzleBotToInit,
            (false, false) => config.botToInit,
        };
        var bot = template.Copy(Object);
        BotFigure.Paint(bot, record.lastPickedBot?.botIndex ?? 0);
        return bot;
    }

    public bool IsCurrentCollectedAPuzzleBot() =>
        saveData?.lastPickedBot is { } last
            ? last.scatterBotType == ScatterbotType.Puzzle
            : SelectedBot is { IsPuzzleBot: true };

    bool IsWon(STBSaveData record) =>
        !config.testRejection
        && (config.testForceCompletion || DataSystem.GetIsLastPlayedGameCompleted(record.gameName));

    Story Arrive()
    {
        // The scene that the child comes from stays a moment longer, and with it its camera and its game's data.
        while (Scenes.IsLoaded(MissionAreaLoader.TempScene) || Scenes.IsLoaded(HomeRoom.HomeRoomScene.SceneName))
            yield return Wait.Frame;
        StartRoutine(FadeOverlay());
        InitializationComplete(saveData = GetSaveData());
    }

    Story BeginVisit()
    {
        if (!config.testFirstScreen)
            firstScreen = (FirstScreen)RandomGenerator.Range(0, Enum.GetValues<FirstScreen>().Length);
        Generator.FirstView = Camera.Main.Object.Position.X + IntroManager.WayIn;
        Generator.InitializeBots(fromGame: false);
        StartRoutine(Generator.ManageFirstScreen(firstScreen == FirstScreen.OpenToHide));
        LoadIcons(comingFromHomeRoom: true);
        yield return Wait.For(intro.HandleIntroEvent(FirstScreenBehaviour));
        TimeOutCanBeShown = true;
        BotEventHandler.Events.Raise(nameof(BotEventHandler.OnIntroComplete));
    }

    Story ComeBack(STBSaveData record, bool isWon)
    {
        var bot = STBState.Instance.SelectedBot = LoadLastSelectedBot(record, isWon);
        InputController.DisableInput();
        scroller.DisableScrolling();
        Scaf.SetScaf(false);
        Generator.HideBots(null);
        StartRoutine(
            isWon ? EventHandler.HandleGameCompleteEvent(bot, record) : EventHandler.HandleBotReturn(bot, record)
        );
        // A full pouch leads home.
        if (!Store.Load<PouchData>().IsFull)
            LoadIcons(comingFromHomeRoom: false);
        yield return Wait.For(intro.HandleComingBackFromGameEvent());
        BotEventHandler.Events.Raise(nameof(BotEventHandler.OnIntroComplete));
    }
}
