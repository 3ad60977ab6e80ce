using Corvanta.Dovodizudud.BotSystem;
using Corvanta.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using Corvanta.Vadavizeza.EyeExercise;

namespace Corvanta.Dovodizudud;

/// <summary>
/// Plays the newer half by itself, trip after trip, until an error is logged. It finds bots and chooses by the pretend
/// child's hand, ends each game as soon as it has opened, and leaves all other scenes to a pretend child.
/// </summary>
/// <param name="Canvas">Shown while a game is being left.</param>
public sealed partial class HardcodedFlowLiveAutomator(StageObject Canvas, TextRenderer Text) : Component
{
    const float SecondsToScroll = .5f;

    readonly PretendHand hand = new();
    readonly float usualRest = EyeExercises.EYE_EXERCISE_TIME_DURATION;
    PretendChild? child;
    Bot? _bot;
    bool _skipped;
    volatile bool hasFailed;

    /// <summary>The share of games that are won; the others are left.</summary>
    public float GameSuccessRate { get; set; } = .5f;

    /// <summary>The share of offers that are turned down.</summary>
    public float GameSkipRate { get; set; }

    public bool IsPlaying { get; private set; }

    static bool IsInMissionArea => Scenes.Active.Name == MissionAreaManager.SceneName;

    static bool IsSearching =>
        IsInMissionArea && InputController.InputAvailable && STBState.Instance.SelectedBot == null;

    static bool IsGameOpen =>
        !IsInMissionArea && Find.First<BackButton>() != null && Find.First<AnalyticsSystem.AnalyticsHandler>() != null;

    static bool HasOffer =>
        IsInMissionArea && InputController.InputAvailable && STBState.Instance.SelectedBot != null && Offer is not [];

    static List<Component> Offer => [.. STBState.Instance.Options, .. Find.All<PuzzleBotOptionController>()];

    public void StartAutomation()
    {
        Stop();
        (IsPlaying, hasFailed, BackButton.IsAutomating) = (true, false, true);
        EyeExercises.EYE_EXERCISE_TIME_DURATION = float.MaxValue;
        StartRoutine(StartAutomationInternal());
    }

    protected override void OnEnabled() => Log.Written += OnLog;

    protected override void Update()
    {
        PrepareDebugPanel();
        if (hasFailed)
            Stop();
    }

    protected override void OnDisabled()
    {
        Log.Written -= OnLog;
        Stop();
    }

    // On any thread.
    void OnLog(LogLine line) => hasFailed |= line.Severity == Severity.Error;

    void Stop()
    {
        StopAllRoutines();
        child.OrNone()?.Object.Destroy();
        (IsPlaying, BackButton.IsAutomating, Canvas.IsOn) = (false, false, false);
        EyeExercises.EYE_EXERCISE_TIME_DURATION = usualRest;
    }

    Story StartAutomationInternal()
    {
        while (true)
        {
            // A run goes on for longer than any child may play.
            Countdown.instance?.ResetCountDown();
            yield return Wait.For(FindMissionAreaDependencies());
            yield return Wait.For(LaunchGame());
            if (_skipped)
                continue;
            // A game that will not open brings the search back.
            yield return Wait.Until(() => IsGameOpen || IsSearching);
            if (IsGameOpen)
                yield return Wait.For(PlayGame());
        }
    }

    Story FindMissionAreaDependencies()
    {
        while (!IsSearching || (_bot = ChooseBot()) == null)
            yield return IsInMissionArea ? Wait.Frame : Wait.For(ReturnToMissionArea());
    }

    Story ReturnToMissionArea()
    {
        child = PretendChild.Start(Temper.Clever, scene: null);
        yield return Wait.Until(() => IsInMissionArea || child.IsDestroyed);
        if (child.Stuck != null)
            Log.Error(child.Stuck);
        child.OrNone()?.Object.Destroy();
    }

    // A puzzle bot comes into view by itself, and the others wait for it. Of those, one out of sight is the better test.
    static Bot? ChooseBot()
    {
        var bots = Find.All<Bot>();
        return bots.Find(bot => bot.IsPuzzleBot)
            ?? bots.FindAll(bot => !BotUtils.IsOnScreen(bot.Object.Position)).Random()
            ?? bots.Random();
    }

    Story LaunchGame()
    {
        var search = Find.First<BotManager>()!;
        _skipped = true;
        if (!_bot!.IsPuzzleBot)
            yield return search.Utils.AutoScrollWorldBy(
                search.Base.Position.X - _bot.Object.Position.X,
                SecondsToScroll
            );
        yield return hand.Tap(_bot.Object);
        // A bot that hopped away, or had nothing to offer, leaves the child searching.
        yield return Wait.Until(() => HasOffer || IsSearching);
        if (!HasOffer)
            yield break;
        yield return 1.AsDelay();
        _skipped = RandomGenerator.Range(0f, 1) <= GameSkipRate;
        yield return hand.Tap(_skipped ? Find.Named("Search/Back")! : Offer.Random().Object);
    }

    Story PlayGame()
    {
        var (game, isWon) = (Scenes.Active, RandomGenerator.Range(0f, 1) <= GameSuccessRate);
        if (isWon)
            CompleteGame();
        else
            SkipGame();
        (Text.Text, Canvas.IsOn) = (isWon ? "COMPLETED" : "SKIPPED", true);
        yield return Wait.Until(() => Scenes.Active != game);
        Canvas.IsOn = false;
    }

    static void CompleteGame()
    {
        Find.First<AnalyticsSystem.AnalyticsHandler>()!.CompleteGame();
        SkipGame();
    }

    static void SkipGame() => Find.First<BackButton>()!.OnBackToMissionArea();
}
