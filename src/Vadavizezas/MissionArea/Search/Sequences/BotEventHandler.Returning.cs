using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea.SpotTheBot;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

// After a game: into the pouch, or away.
public sealed partial class BotEventHandler
{
    /// <summary>The pouch's record has the bot within this call, whatever happens afterwards.</summary>
    public Story HandleGameCompleteEvent(StageObject bot, STBSaveData record)
    {
        SetupGameCompletionEnvironment(bot, record);
        yield return Wait.For(GameSuccess(bot, record.gameName, record.lastPickedBot?.botIndex ?? 0));
    }

    public Story HandleBotReturn(StageObject found, STBSaveData record)
    {
        SetupGameCompletionEnvironment(found, record);
        var bot = found.Need<Bot>();
        bot.InitializeOnGameComplete();
        // It must be seen before it goes.
        yield return Wait.Seconds(Config.durationToFade);
        yield return Wait.For(bot.IsPuzzleBot ? PuzzleBotReturn(found) : BotReturn(found));
        Events.Raise(nameof(OnBotLeaveComplete));
    }

    /// <summary>The place that the child left, dimmed, with the bot close before it.</summary>
    public void SetupGameCompletionEnvironment(StageObject bot, STBSaveData record)
    {
        manager.Utils.SetParallaxPositions(STBSaveData.GetVector3ParallexPositions(record.parallaxPositionsConverted));
        manager.ButtonUiAnimator.Play("MoveUp", from: 1);
        manager.DarkOverlay.Show(Config.darkOverlaySoEnvi, 0);
        Camera.Main.Size = Camera.UsualSize + Config.zoomCameraBy;
        (bot.Position, bot.LocalScale) = (new(0, -Config.posYFromCenter, BotDepth), new(CloseUpScale, CloseUpScale, 1));
        bot.Need<SortingGroup>().Order = Config.botSoOnTap;
    }

    /// <param name="game">That it was won with, if any.</param>
    public Story GameSuccess(StageObject bot, string? game, int colour)
    {
        var type = bot.Need<MACollectableBot>().IsPuzzleBot ? ScatterbotType.Puzzle : ScatterbotType.Round;
        PouchData.Rescue(type, game, colour);
        yield return Wait.For(manager.Pouch.CollectBot(bot));
        STBState.Instance.ReleaseBot();
        manager.DarkOverlay.Hide(CameraSeconds);
        yield return Wait.Seconds(CameraSeconds);
        ShowButtons();
        InputController.EnableInput();
        Events.Raise(nameof(OnGameSuccessEventComplete));
    }

    /// <summary>The bot waves and bounds away, and the light comes back.</summary>
    public Story BotReturn(StageObject found)
    {
        var bot = found.Need<Bot>();
        manager.DarkOverlay.Hide(CameraSeconds);
        bot.StartRoutine(bot.Leave());
        yield return Wait.Seconds(2);
        BotUtils.AutoResetZoomCamera(CameraSeconds);
        Sound.SFX_GameReturnZoomOut.Play();
        yield return Wait.Seconds(CameraSeconds - .4f);
        Sound.BotRun.Stop();
        Dismiss(bot);
    }

    void Dismiss(Bot bot)
    {
        ShowButtons();
        manager.Generator.RemoveBot(bot);
        STBState.Instance.ReleaseBot();
        bot.Object.Destroy();
    }

    // With no game to offer, having been found is rescue enough: the trip goes on, and it ends.
    Story RescueWithoutGame(Bot bot)
    {
        bot.StopOptionScaf();
        manager.Generator.RemoveBot(bot);
        var template = bot.IsPuzzleBot ? Config.collectedPuzzleBotToInit : Config.collectedBotToInit;
        var rescued = template.Copy(manager.Object);
        (rescued.Position, rescued.LocalScale) = (bot.Object.Position, bot.Object.LocalScale);
        BotFigure.Paint(rescued, bot.Variant);
        bot.Object.Destroy();
        manager.LoadIcons(comingFromHomeRoom: false);
        return GameSuccess(
            STBState.Instance.SelectedBot = rescued,
            bot.IsPuzzleBot ? CurriculumController.PuzzleBot : null,
            bot.Variant
        );
    }
}
