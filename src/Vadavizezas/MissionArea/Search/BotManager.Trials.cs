using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.Dovodizudud.BotSystem;

// Short cuts for developers.
public sealed partial class BotManager
{
    /// <summary>A setting: while it is 1, a puzzle bot comes after every game.</summary>
    public const string ShowPuzzleBotKey = "ShowPuzzleBot";

    /// <summary>A label that names the area on show.</summary>
    public TextRenderer? missionAreaName { get; set; }

    public static void InitiateTimeOut() => TimeOutCanBeShown = true;

    public static void OnTimeOutDone() => Log.Info("::::::: time out done :::::: ");

    public void SetHardcodedIndexText(string index) => missionAreaName?.Text += " - index : " + index;

    public void DebugPuzzleBotIntro() => Generator.InitPuzzleBot();

    /// <summary>As if a game had just ended here. The switches of the tuning say how.</summary>
    public void DebugCollection()
    {
        STBState.CreateInstance();
        var kind = config.hammcokInitPuzzleBot ? ScatterbotType.Puzzle : ScatterbotType.Round;
        var record = new STBSaveData
        {
            gameName = "GM Jump",
            lastPickedBot = new() { scatterBotType = kind, botIndex = 1 },
        };
        record.ConvertVector3ForSerialization(Utils.GetParallaxPositions());
        StartRoutine(ComeBack(saveData = record, isWon: !config.testRejection));
    }

    /// <summary>The badge of every game in the curriculum, one after the other.</summary>
    public Story ShowAllIcons()
    {
        var games = DataSystem.AllGames.GameData.Select(row => row.Game).Except([CurriculumController.PuzzleBot]);
        foreach (var game in games)
        {
            var making = Utils.GetGameOptions([game], Object);
            yield return Wait.For(making);
            making.Result.ForEach(icon => icon.HoldBy(Object, config.botSoOnTap));
            yield return Wait.Seconds(.5f);
            making.Result.ForEach(icon => icon.DisappearWithScaleDown());
        }
    }

    protected override void Update()
    {
        if (!DevKeys.WasPressed(Key.Space) || !InputController.InputAvailable || IsGivingOptions())
            return;
        if (config is { enableHammockShortcut: true, enablePuzzleBotIntro: false })
            DebugCollection();
        else
            DebugPuzzleBotIntro();
    }
}
