/*
 * Runs the scenes of a found bot as stories that wait for animations, sounds and camera moves in
 * turn. OnBotTap takes the stage, brings the bot close, waits for the icons, and then offers them
 * or rescues the bot at once. An offer goes on to HandleTapOnOptionRoutine or OnGameRejected. The
 * stories share the selected bot and its options through STBState and tell their ends through
 * Events. Input goes off when a bot takes the stage, and stays off until its offer is out or its
 * rescue is over.
 */
using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.MissionArea.SpotTheBot;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>The scenes of the search: a found bot offers its games, is taken up or refused, and comes back after one.</summary>
public sealed partial class BotEventHandler(BotManager manager)
{
    /// <summary>
    /// At -6, half a unit before the dark at -5.5 and half a unit behind the back button at -6.5.
    /// </summary>
    const float BotDepth = DarkOverlay.Depth - .5f;
    const float CloseUpScale = 1.35f;

    /// <summary>
    /// A living motherboard means a puzzle offer with its one game; otherwise the options given to
    /// STBState count.
    /// </summary>
    public int OptionCount => motherboard.IsAlive() ? 1 : STBState.Instance.OptionCount;

    BotConfig Config => manager.Config;

    float CameraSeconds => Config.timeToMoveBotTowardsCam;

    /// <summary>
    /// A motherboard shows its hint whatever the index; an index beyond the options hints at none
    /// of them.
    /// </summary>
    public void HintOption(int index)
    {
        motherboard.OrNone()?.ShowHint();
        STBState.Instance.Options.ElementAtOrDefault(index)?.ShowHint();
    }

    public void ShowButtons()
    {
        if (manager.ButtonUiAnimator.StateName != "MoveDown")
            manager.ButtonUiAnimator.Play("MoveDown");
    }

    public Story OnBotTap(StageObject found)
    {
        var bot = TakeTheStage(found);
        Sound.BotRun.Play();
        manager.Generator.HideBots(except: bot);
        yield return Wait.Any(bot.BotAnim.PlayTapScale(), Wait.Seconds(.4f));
        bot.Animator.Play("FlyLoop");
        yield return HopToTheMiddle(bot);

        Sound.BotRun.Stop();
        Sound.BotLocksOnUser.Play();
        CallOut(bot);
        yield return bot.BotAnim.PlayTapOnBot();

        Sound.BotWalkTowardsUser.Play();
        ComeClose(bot, Config.darkOverlaySoOnBotTap, Config.zoomCameraBy);
        yield return bot.BotAnim.PlayHesitentWalkFull();

        Sound.BotOpen.Play();
        bot.Invoke(() => Sound.BotSearch.Play(), .7f);
        bot.Animator.Play("GivesOptions");
        yield return Wait.Seconds(Config.waitBeforeIconComesOut);
        // The icons may not be ready when the bot opens. If there are still none after the wait,
        // there is nothing to offer and the bot is rescued without a game.
        yield return Wait.For(manager.GetIcons());
        if (manager.GameOptions is [])
            yield return Wait.For(RescueWithoutGame(bot));
        else
            yield return Wait.For(Offer(bot, [.. manager.GameOptions]));
    }

    public Story HandleTapOnOptionRoutine(StageObject found, StageObject option)
    {
        var (bot, chosen) = (found.Need<Bot>(), option.Need<STBOptionController>());
        var options = STBState.Instance.Options;
        manager.DarkOverlay.HideBackButton();
        foreach (var each in options)
            Report(each == chosen ? AnalyticsEventCodes.GamesChosen : AnalyticsEventCodes.GameNotChosen, each);
        options.FindAll(each => each != chosen).ForEach(each => each.Disappear());
        chosen.Selected();
        yield return Wait.For(bot.ShowAntenna());

        Sound.MechFly.Play();
        chosen.MoveToAntenna(bot.AntennaGlow.Position, front: true);
        yield return Wait.Seconds(.25f);
        BotUtils.Frame(Camera.Main.Object.Position.Y - .6f, Camera.Main.Size - .5f, Config.OptionsFlyOutDuration);
        yield return Wait.Seconds(Config.OptionsCenterOnAntennaDuration - .5f);
        yield return Wait.Seconds(Config.DelayAfterOptionsCenteredOnAntenna);

        Particles.Burst(ParticleKind.Stars, bot.AntennaGlow.Position.AsVector2());
        chosen.FadeAway();
        yield return Wait.For(bot.PowerUp());
        // The wait and the fade together fill the clip: 2 seconds with a fade of .5 wait 1.5. A
        // clip hardly longer than the fade, or shorter, still gets .4.
        yield return Wait.Seconds(Math.Max(.4f, bot.GetCurrentClipLength() - Config.durationToFadeIn));
        yield return manager.BrightOverlay.Close(Config.TransitionColor, Config.durationToFadeIn);
        // The chosen badge's place among all the options, refused ones included, because the index
        // must still match the list of offered games.
        Events.Tell<int>(nameof(OnTapOnOptionComplete), options.IndexOf(chosen));
    }

    /// <summary>
    /// Both branches end in Dismiss, which destroys the bot, so neither the listeners of
    /// OnRejectionComplete nor the callback may use it. Input is turned off here, and this story
    /// does not itself turn it on again.
    /// </summary>
    public Story OnGameRejected(StageObject found, Action callback)
    {
        var bot = found.Need<Bot>();
        InputController.DisableInput();
        Sound.Tap.Play();
        manager.DarkOverlay.HideBackButton();
        foreach (var option in STBState.Instance.Options)
        {
            Report(AnalyticsEventCodes.GameNotChosen, option);
            option.Disappear();
        }
        if (bot.IsPuzzleBot)
        {
            yield return Wait.For(RefusePuzzle(bot));
        }
        else
        {
            DataSystem.RefuseOffer();
            Sound.BotSad.Play();
            BotUtils.Frame(0, Camera.Main.Size, CameraSeconds);
            yield return Wait.For(BotReturn(found));
        }
        Events.Raise(nameof(OnRejectionComplete));
        callback();
    }

    static void Report(string code, STBOptionController option) =>
        AnalyticsManager.Instance.AnalyticsSystemEvent(code, game: option.Game);

    static void CallOut(Bot bot)
    {
        var lines = bot.Object.Put("Sound lines", new SpriteRenderer(OfferPictures.SoundLines), new(0, .8f));
        lines.ScaleTo(1.3f, .3f).Then(lines.Object.Destroy);
    }

    Bot TakeTheStage(StageObject found)
    {
        Events.Tell<StageObject>(nameof(OnTappedBot), found);
        InputController.DisableInput();
        manager.ButtonUiAnimator.Play("MoveUp");
        STBState.Instance.SelectedBot = found;
        // The layers may still be gliding.
        found.SetParent(manager.Object);
        found.WorldZ(BotDepth);
        var bot = found.Need<Bot>();
        bot.UpdateSortingOrder(Config.botSoOnTap, set: true);
        return bot;
    }

    Tween HopToTheMiddle(Bot bot)
    {
        bot.TurnTo(0, Config.rotateToZeroDuration);
        return bot.JumpTo(new Vector2(0, -Config.posYFromCenter), 1.2f, Config.moveToCenterDuration);
    }

    /// <summary>
    /// Starts the dimming, the zoom and the growth together and waits for none of them, so that the
    /// caller can play the bot's steps meanwhile.
    /// </summary>
    void ComeClose(Bot bot, int darkOrder, float zoom)
    {
        manager.DarkOverlay.Show(darkOrder, CameraSeconds);
        BotUtils.Frame(0, Camera.UsualSize + zoom, CameraSeconds);
        bot.ScaleTo(CloseUpScale, CameraSeconds);
    }

    Story Offer(Bot bot, List<STBOptionController> options)
    {
        STBState.Instance.SetOptions(options);
        AnalyticsManager.Instance.AnalyticsSystemEvent(
            AnalyticsEventCodes.GamesOffered,
            gamesOffered: string.Join('|', options.Select(option => option.Game))
        );
        STBOptionController.FlyOut(options, bot.Object, bot.AntennaGlow, Config.botSoOnTap - 1);
        // Added to the size the camera has now, so the zoom of ComeClose is kept and not replaced.
        var size = Camera.Main.Size + Config.cameraZoomOptionsFlyOut;
        BotUtils.Frame(Config.cameraMoveUpOptionsFlyOut, size, Config.optionsFlyOutDuration);
        manager.DarkOverlay.ShowBackButton();
        yield return Wait.Seconds(Config.optionsFlyOutDuration);
        InputController.EnableInput();
    }
}
