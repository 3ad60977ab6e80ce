using Corvanta.Dovodizudud.Scatterbots;
using Corvanta.MissionArea;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>While the child does nothing, a bot in view gives itself away; if there is none, one runs past.</summary>
public sealed class BotScaf(BotConfig config, BotGenerator generator) : Component
{
    static readonly Sound[] words =
    [
        Sound.ScatterbotNearby,
        Sound.FinalBot,
        Sound.FirstBotTapScaffolding,
        Sound.BotRanPast,
    ];

    Routine? hinting;
    Beat? runnersRest;
    bool isAllowed = true;
    int count;
    int runners;

    /// <summary>Somebody else is calling the child.</summary>
    public Func<bool>? IsChildBusy { get; set; }

    /// <summary>Switched on, it waits anew.</summary>
    public void SetScaf(bool on)
    {
        isAllowed = on;
        if (!on)
            Array.ForEach(words, each => each.Stop());
        WaitAnew();
    }

    /// <summary>Without the first half of the wait.</summary>
    public void DoScaf() => HintAfter(0);

    public void DoScafImmediately()
    {
        if (isAllowed && generator.FindBotsOnScreen(pickLeft: false) is { } bot)
            StartRoutine(bot.DoScafFirst());
    }

    /// <summary>In a new view the hints begin with the gentlest again.</summary>
    public void OnScrollFinished()
    {
        (count, runners) = (0, 0);
        WaitAnew();
    }

    public void OnElementTapped(StageObject element) => WaitAnew();

    protected override void OnEnabled()
    {
        BotEventHandler.OnFirstScreenBehaviourComplete += OnScrollFinished;
        BackgroundScroller.OnUserScrollCompleted += OnScrollFinished;
        ElementInputHandler.OnElementTapped += OnElementTapped;
        BotEventHandler.OnPuzzleBotIntro += OnPuzzleBotIntro;
    }

    protected override void OnDisabled()
    {
        BotEventHandler.OnFirstScreenBehaviourComplete -= OnScrollFinished;
        BackgroundScroller.OnUserScrollCompleted -= OnScrollFinished;
        ElementInputHandler.OnElementTapped -= OnElementTapped;
        BotEventHandler.OnPuzzleBotIntro -= OnPuzzleBotIntro;
    }

    void OnPuzzleBotIntro() => StartRoutine(PointOutPuzzleBot());

    // It is none of the hidden ones, whose hints rest while it waits.
    Story PointOutPuzzleBot()
    {
        yield return Wait.Seconds(config.botMoveDuration + config.idleTime);
        while (Find.All<Bot>().Find(bot => bot is { IsPuzzleBot: true, IsInteractable: true }) is { } waiting)
        {
            yield return Wait.For(waiting.DoScafFirst());
            yield return Wait.Seconds(config.idleTimeRepeat);
        }
    }

    void WaitAnew() => HintAfter(config.idleTime);

    void HintAfter(float seconds)
    {
        hinting?.Stop();
        hinting = isAllowed ? StartRoutine(Scaf(seconds)) : null;
    }

    // It never ends by itself: a child who has missed one hint needs the next.
    Story Scaf(float timeToLook)
    {
        // With no bot in view there is nothing to look for.
        if (generator.FindBotsOnScreen(pickLeft: false) != null)
            yield return Wait.Seconds(timeToLook);
        yield return Wait.Seconds(Math.Max(config.idleTime, Patience.Thinking - timeToLook));
        for (var signs = 1; ; signs++)
        {
            if (InputController.InputAvailable && IsChildBusy?.Invoke() != true && !Countdown.IsTooLateToInvite)
                yield return Wait.For(Hint());
            yield return Wait.Seconds(
                signs < Patience.Remarks ? config.idleTimeRepeat + config.idleTime : Patience.BetweenBreaths
            );
        }
    }

    Story Hint()
    {
        var bot = generator.FindBotsOnScreen(pickLeft: false);
        if (bot is { IsInteractable: true })
        {
            Speak();
            yield return Wait.For(count++ == 0 ? bot.DoScafFirst() : bot.DoScafSecond());
        }
        else if (bot == null && runnersRest is not { IsOver: false })
        {
            generator.InitARunningBot();
            if (runners++ < Patience.Remarks - 1)
                Sound.BotRanPast.Play();
            runnersRest = Wait.RealSeconds(config.runningBotIdleTimeRepeat);
        }
    }

    // The later hints are silent: some children just like to look.
    void Speak()
    {
        if (count == 1)
            Sound.FirstBotTapScaffolding.Play();
        else if (count == 0)
            (
                VadavizezasProgressionDataUtility.Load<PouchData>().Count == PouchData.Capacity - 1
                    ? Sound.FinalBot
                    : Sound.ScatterbotNearby
            ).Play();
    }
}
