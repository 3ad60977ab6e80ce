/*
 * Runs the bedtime scene, in which the child taps bots to sleep and a routine finishes the evening
 * once it pauses or has tapped enough. Play subscribes to the static bot events: a tap stops the
 * waiting routine and a lift starts a new one, so patience is counted from the last lift. That
 * routine points at a bot, waits, turns input off, tucks in whoever is still awake, dims the lamp
 * and leaves for profile selection. The tap count is kept in Theatre state and set to zero when
 * Play begins.
 */
using static Corvanta.Dovodizudud.Timeout.TimeOutAudioDB;

namespace Corvanta.Vadavizeza.TimeOut;

/// <summary>Bedtime: the child tucks in as many bots as it likes, and Pellix does the rest.</summary>
[Scene(SceneName)]
[NeedsHandOver]
public sealed class HomeRoomTimeOutHandler : Bedroom
{
    public const string SceneName = "HomeRoomTimeOut";
    public const int TotalNoOfBotNeedsToTap = TimeOut.TOTAL_BOT_NEEDS_TO_BE_COLLECTED;

    // A tired child looks at each bot for a while.
    const float SecondsOfPatience = 30;

    static readonly AudioDB<NAME> sounds = new();
    static readonly NAME[] goodNights = [NAME.BotGoingToSleep, NAME.BotGoingToSleepExtra, NAME.BotGoingToSleep3];

    Routine? autoComplete;
    NAME? lastGoodNight;
    FUEHand hand = null!;

    /// <summary>By the child, in this visit.</summary>
    public static ref int NO_OF_BOT_TAPPED => ref Theatre.Keep<State>().Of(0);

    protected override IEnumerable<Asset> Needs => [sounds, Lines, FUEHand.Template];

    /// <summary>
    /// Goes by the child's taps alone: 13 are enough even if more bots are awake, and bots put to
    /// sleep by the routine do not count.
    /// </summary>
    static bool AreAllTucked => NO_OF_BOT_TAPPED >= TotalNoOfBotNeedsToTap;

    List<BotTucking> Awake => Sleepers.FindAll(bot => !bot.IsAsleep);

    public void StartAutoComplete()
    {
        // The earlier routine is stopped first, so that two never race towards the ending.
        StopAutoComplete();
        // After 12 taps the child gets 30 seconds more; from the 13th on the delay is 0.
        autoComplete = StartRoutine(AutoComplete(AreAllTucked ? 0 : SecondsOfPatience));
    }

    public void StopAutoComplete()
    {
        autoComplete?.Stop();
        // A stopped routine cannot take its pointing hand away, so it is hidden here.
        hand.Hide();
    }

    public void BotTapped()
    {
        NAME.TapOnBot.Play();
        Voice.Stop();
        // Cuts off the good night of the bot before, so that quick taps do not pile up voices.
        lastGoodNight?.Stop();
        (lastGoodNight = Chance.Pick(goodNights)).Value.Play();
        StopAutoComplete();
    }

    public void BotTappedLift() => StartAutoComplete();

    protected override void Cast()
    {
        Put("Sounds", new AudioHandler(sounds));
        hand = VadavizezaUtilities.CreateFueHand();
        hand.Speaks = false;
    }

    protected override Story Play()
    {
        NO_OF_BOT_TAPPED = 0;
        InputController.DisableInput();
        BotTucking.OnBotTapInTimeOut += BotTapped;
        BotTucking.OnBotTapLiftInTimeOut += BotTappedLift;
        NAME.BGMusic.Play();
        NAME.Ambient.Play();
        StartRoutine(Fidget());
        StartRoutine(GetUp());

        // TimeOut stored the scene's name when it placed the dusk; it decides which opening line
        // fits.
        var isFromOutdoors = Settings.GetText(TimeOut.CURRENT_SCENE_FLOW).Contains("MissionArea");
        yield return Wait.Seconds(0.7f);
        yield return Say(isFromOutdoors ? "Timeout_Assets" : "Timeout_HomeroomEnd");
        yield return Wait.Seconds(0.4f);
        // Whoever knows what to do need not hear Pellix out.
        InputController.EnableInput();
        yield return Wait.Any(Say("TuckingInScatterbot_Timeline"), Wait.Until(() => NO_OF_BOT_TAPPED > 0));
        // After a tap the lift starts the routine. Starting it here as well could let it run while
        // the finger is still down.
        if (NO_OF_BOT_TAPPED == 0)
            StartAutoComplete();
    }

    protected override void OnDestroyed()
    {
        BotTucking.OnBotTapInTimeOut -= BotTapped;
        BotTucking.OnBotTapLiftInTimeOut -= BotTappedLift;
        // The ending leaves with input turned off, and the next scene needs it back.
        InputController.EnableInput();
    }

    // Whoever has closed the lid meanwhile has a new day's time. Midnight alone ends no evening.
    static Story GetUp()
    {
        var evening = Clock.Now;
        // Both must hold. From 23:50 to 00:10 the date is new but only 20 minutes have passed, so
        // the evening goes on; at 00:51 it ends.
        yield return Wait.Until(() => Clock.Now.Date > evening.Date && Clock.Now - evening > TimeSpan.FromHours(1));
        OriginsTransitions.BeginTransitionToProfileSelection();
    }

    Story AutoComplete(float delay)
    {
        var patience = Wait.Seconds(delay);
        if (!AreAllTucked)
        {
            yield return Wait.Seconds(Patience.Thinking);
            hand.Tap(Awake[^1].Actor.Pin("face"));
        }
        yield return patience;
        // From here on a tap would reach BotTapped and stop this very routine halfway through the
        // ending.
        InputController.DisableInput();
        if (!AreAllTucked)
            yield return Wait.For(TuckInTheOthers());

        NAME.BGMusic.FadeOut(1);
        NAME.Ambient.FadeOut(1);
        yield return TurnLampDown(1.5f);
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        yield return Say("Timeout_Ending");
        Reader.Play("sleep");
        yield return Wait.Seconds(1.5f);
        OriginsTransitions.BeginTransitionToProfileSelection();
    }

    Story TuckInTheOthers()
    {
        yield return Say("Timeline_Timeout_2");
        // Awake builds a new list, so bots falling asleep inside the loop do not disturb it.
        foreach (var bot in Awake)
        {
            bot.GoToSleep();
            NAME.TapOnBot.Play();
            yield return Wait.Seconds(0.3f);
        }
    }

    Story Fidget()
    {
        // Asked afresh in each round, so bots tucked in meanwhile are left alone, and the routine
        // ends when none is awake.
        while (Awake is [_, ..] awake)
        {
            var bot = Chance.Pick(awake).Actor;
            bot.Gaze = new Vector2(Chance.Range(-1f, 1), Chance.Range(-0.3f, 0.5f));
            bot.Play(Chance.Value < 0.5f ? "hop" : "wave");
            // The fewer are awake, the calmer the room: with 15 the pause is 0.5 to 0.9 seconds,
            // with one it is 1.9 to 2.3.
            yield return Wait.Seconds(Chance.Range(0.4f, 0.8f) + 1.5f / awake.Count);
        }
    }

    Playback Say(string line) => Voice.Play(Lines[line]);

    sealed class State : Pigeonholes;
}
