/*
 * Plays the scenes of the puzzle bot, whose badge is a motherboard instead of a row of options.
 * OnPuzzleBotTap raises it as an offer; a tap on it covers the stage and tells the choice, while a
 * refusal goes through RefusePuzzle to PuzzleBotReject. After a game, PuzzleBotReturn and
 * GameSuccessPuzzleBot raise a new motherboard, stow it, and send the bot away or into the pouch.
 * These stories share the motherboard field, so RaiseMotherboard must have run before one of them
 * rejects, celebrates or stows it.
 */
using Corvanta.MissionArea.SpotTheBot;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

// The puzzle bot, whose one game is to be put together again.
public sealed partial class BotEventHandler
{
    const float MotherboardHeight = 2;

    PuzzleBotOptionController? motherboard;

    public Story OnPuzzleBotTap(StageObject found)
    {
        var bot = TakeTheStage(found);
        Sound.PuzzleBotSlidingUp.Play();
        yield return HopToTheMiddle(bot);
        Sound.PuzzleBotOpen.Play();
        yield return bot.BotAnim.PlayTapOnBot();

        ComeClose(bot, Config.darkOverlaySoOnPuzzleBotTap, Config.zoomCameraByPuzzleBot);
        yield return bot.Animator.Play("Hesitant_End");
        bot.Animator.Play("GivesOptions");
        yield return Wait.Seconds(.3f);
        yield return Wait.For(manager.GetIcons());
        if (manager.GetGamesToPlay() is [])
        {
            yield return Wait.For(RescueWithoutGame(bot));
            yield break;
        }

        LookUpAtTheMotherboard(Config.optionsFlyOutDuration);
        manager.DarkOverlay.ShowBackButton();
        Sound.TapOnPuzzleBot.Play();
        yield return RaiseMotherboard(bot, 1);
        // Input has been off since TakeTheStage and comes back only now that the motherboard has
        // arrived. Without a game, the rescue turns it on instead.
        InputController.EnableInput();
    }

    public Story HandleTapOnPuzzleOptionRoutine(StageObject option)
    {
        Sound.TapOnPuzzleBot.Stop();
        Sound.MotherboardTap.Play();
        Sound.Tap.Play();
        option.Need<PuzzleBotOptionController>().PlayOnTap();
        manager.DarkOverlay.HideBackButton();
        BotUtils.Frame(MotherboardHeight, 1.5f, 2);
        // The wait and the fade add up to one second: with a fade of .4, the cover begins to close
        // after .6.
        yield return Wait.Seconds(1 - Config.durationToFadeIn);
        yield return manager.BrightOverlay.Close(Config.TransitionColor, Config.durationToFadeIn);
        // A puzzle offer has at most one game, so the index is 0.
        Events.Tell<int>(nameof(OnTapOnOptionComplete), 0);
    }

    /// <summary>After a puzzle that was left unfinished.</summary>
    public Story PuzzleBotReturn(StageObject found)
    {
        Sound.PuzzleBotSad.Play();
        LookUpAtTheMotherboard(.3f);
        yield return RaiseMotherboard(found.Need<Bot>(), .3f);
        yield return Wait.For(PuzzleBotReject(found));
        DataSystem.SetPuzzleBotRejection(true);
    }

    /// <summary>It puts its badge away and rolls off.</summary>
    public Story PuzzleBotReject(StageObject found)
    {
        var bot = found.Need<Bot>();
        manager.DarkOverlay.Hide(CameraSeconds);
        Sound.PuzzleBotLeave.Play();
        bot.StartRoutine(bot.PuzzleLeave());
        yield return Wait.For(motherboard!.PlayOnRejection());
        BotUtils.Frame(0, Camera.Main.Size, 1);
        yield return StowMotherboard(bot);
        yield return Wait.For(bot.Motherboard_In());

        bot.StartRoutine(bot.Motherboard_Running());
        yield return bot.MoveXTo(-10, 1).Eased(Ease.InQuad);
        BotUtils.AutoResetZoomCamera(CameraSeconds + 1);
        Sound.SFX_GameReturnZoomOut.Play();
        // As long as the camera takes to come back; only then do the buttons return and the bot
        // get destroyed.
        yield return Wait.Seconds(CameraSeconds + 1);
        Dismiss(bot);
    }

    /// <summary>A longer celebration, in which the puzzle bot shows its mended badge before it is rescued.</summary>
    public Story GameSuccessPuzzleBot(StageObject found)
    {
        var bot = found.Need<Bot>();
        Sound.PuzzleBotHappy.Play();
        bot.StartRoutine(bot.Motherboard_Happy());
        yield return RaiseMotherboard(bot, .3f);
        yield return Wait.For(motherboard!.PlayOnSuccess());
        yield return StowMotherboard(bot);
        yield return Wait.For(bot.Motherboard_HappyIn());
        yield return Wait.For(RescueWithoutGame(bot));
    }

    Story RefusePuzzle(Bot bot)
    {
        Sound.TapOnPuzzleBot.Stop();
        Sound.PuzzleBotSad.Play();
        // Recorded before the bot rolls off, so the refusal stands even if its departure is cut
        // short.
        DataSystem.SetPuzzleBotRejection(true);
        yield return Wait.For(PuzzleBotReject(bot.Object));
        Events.Raise(nameof(OnPuzzleBotRejectionComplete));
    }

    // Up, and back a little, or the bot would lose its feet.
    void LookUpAtTheMotherboard(float seconds) =>
        BotUtils.Frame(
            Config.cameraMoveUpOptionsFlyOut,
            Camera.UsualSize + Config.zoomCameraByPuzzleBot + Config.cameraZoomOptionsFlyOut,
            seconds
        );

    Sequence RaiseMotherboard(Bot bot, float seconds)
    {
        motherboard = BotUtils.GetGameOptionsForPuzzleBot(manager.Object);
        motherboard.UpdateOrder(Config.botPuzzleSoOptionOnRejection);
        // It starts at the antenna, one unit before the bot, at a depth of -7.
        motherboard.Object.Position = bot.AntennaGlow.Position with { Z = BotDepth - 1 };
        return motherboard.MoveTo(new Vector2(0, MotherboardHeight), seconds).With(motherboard.ScaleTo(1, seconds));
    }

    /// <summary>
    /// Shrinking takes a second but the wait only .8, so the caller goes on while a little of the
    /// badge is left. It is destroyed once it has shrunk, and OptionCount then stops counting it.
    /// </summary>
    Beat StowMotherboard(Bot bot)
    {
        motherboard!.MoveTo(bot.AntennaGlow.Position.AsVector2(), 1);
        motherboard!.ScaleTo(0, 1).Then(motherboard!.Object.Destroy);
        return Wait.Seconds(.8f);
    }
}
