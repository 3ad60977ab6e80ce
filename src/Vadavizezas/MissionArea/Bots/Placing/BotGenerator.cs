using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.BotSystem;

/// <summary>Hides bots in the scenery, knows who is where, and decides what comes after a game.</summary>
public sealed partial class BotGenerator(
    BotConfig config,
    MissionAreaManager manager,
    BackgroundScroller scroller,
    IBotSearch search
) : Component
{
    const float AllowedHiddenShare = .2f;
    const int FirstNearScreen = -3;
    const int LastNearScreen = 2;

    readonly List<BotData> botData = [];
    List<ScreenData> tagObjectsInScreens = [];
    Bot? puzzleBot;

    /// <summary>Among the needs of its scene.</summary>
    public static IEnumerable<Asset> Needs => [Bot.Template];

    public BotConfig Config => config;

    public Curve Curve { get; } = new(config);

    public IEnumerable<Bot> Bots => botData.Select(each => each.bot);

    public int BotCount => botData.Count;

    public bool IsBotsInitialized { get; private set; }

    /// <summary>The x that a child from home will have in the middle of its first view. There it meets a bot at once.</summary>
    public float? FirstView { get; set; }

    internal IBotSearch Search => search;

    internal StageObject MidGround => manager.midLayer.Object;

    /// <summary>A new batch in the place of the old: one on each near screen, the others anywhere.</summary>
    /// <param name="fromGame">None may appear before the child's eyes.</param>
    public void InitializeBots(bool fromGame)
    {
        FindTagObjects();
        botData.ForEach(each => each.bot.Object.DestroyNow());
        botData.Clear();
        var candidates = GameUtils.ShuffleList(FreePlaces.Where(place => !fromGame || IsOutOfSight(place)));
        var near = candidates
            .Where(place => place.index is >= FirstNearScreen and <= LastNearScreen)
            .OrderByDescending(place => !fromGame && IsInFirstView(FaceIn(place)))
            .DistinctBy(place => place.index)
            .OrderBy(place => place.index);
        // The first is mostly the one that is found, and each time it should be another.
        var (count, first) = (config.initialGenerationCount, RandomGenerator.Range(0, config.initialGenerationCount));
        foreach (var place in near.Union(candidates).Take(count))
            InitBot(place, BotCount + 1).Variant = 1 + (first + BotCount) % count;
        IsBotsInitialized = true;
    }

    /// <summary>One more, out of sight, for one that has left. It shows with the others.</summary>
    public void InitABot()
    {
        // One that was caught running by was none of them.
        if (
            BotCount < config.initialGenerationCount
            && GameUtils.ShuffleList(FreePlaces.Where(IsOutOfSight)) is [var place, ..]
        )
            InitBot(place, Enumerable.Range(1, BotCount + 1).Except(Bots.Select(bot => bot.Variant)).First())
                .HideAfterGeneration();
    }

    public void InitARunningBot()
    {
        var runner = Create(config.botToInit, "BotRunning");
        runner.Variant = RandomGenerator.Range(0, config.initialGenerationCount);
        runner.MoveRunningBot();
    }

    /// <summary>For an opening in which the first bot is seen to hide: a moment after the placing it stands in the open.</summary>
    public Story ManageFirstScreen(bool openToHide)
    {
        yield return Wait.Until(() => IsBotsInitialized);
        yield return Wait.Seconds(1);
        if (openToHide)
            Bots.OrderByDescending(bot => IsInFirstView(bot.Object.Position))
                .ThenBy(bot => bot.Object.Position.X)
                .FirstOrDefault()
                ?.OpenAirFirstScreen();
    }

    public void InitPuzzleBot()
    {
        search.OnPuzzleBotIntro();
        search.SetScaf(false);
        HideBots(null);
        scroller.DisableScrolling();
        puzzleBot.OrNone()?.Object.Destroy();
        StartRoutine(BringIn(puzzleBot = Create(config.puzzleBotToInit, "PuzzleBot")));
    }

    /// <summary>After a bot has gone into the pouch, or has left after a game. A full pouch has led home before.</summary>
    public void OnGameSuccessEventCompleted()
    {
        if (config.showPuzzleBot || DataSystem.IsItTimeForAPuzzleBot())
            InitPuzzleBot();
        else
            OnNormalGameSuccess();
    }

    public void OnNormalGameSuccess()
    {
        InitializeBots(fromGame: true);
        LetTheChildSearch();
        search.OnCallEyeExercises();
    }

    public void OnPuzzleBotRejected() => this.Invoke(OnNormalGameSuccess, 2);

    /// <summary>All but this one duck.</summary>
    public void HideBots(Bot? except)
    {
        foreach (var bot in Bots.Where(bot => bot != except))
            bot.HideForCollection();
    }

    public void ShowBots()
    {
        foreach (var bot in Bots)
            bot.ShowAfterCollection();
        LetTheChildSearch();
    }

    protected override void OnEnabled()
    {
        BackgroundScroller.OnScroll += OnScrolled;
        ElementInputHandler.OnElementTapped += OnElementTapped;
    }

    protected override void OnDisabled()
    {
        BackgroundScroller.OnScroll -= OnScrolled;
        ElementInputHandler.OnElementTapped -= OnElementTapped;
    }

    void OnScrolled() => puzzleBot.OrNone()?.OnScrolled();

    void OnElementTapped(StageObject piece) => Bots.ToList().ForEach(bot => bot.OnElementTapped(piece));

    void LetTheChildSearch()
    {
        InputController.EnableInput();
        scroller.EnableScrolling();
    }

    void FindTagObjects()
    {
        tagObjectsInScreens =
        [
            .. MidGround
                .AllInChildren<SceneryPiece>()
                .Select(piece => piece.Object.Need<TagData>())
                .Where(tags => !tags.IsNone && !tags.IsNonHideable)
                .OrderBy(tags => tags.Object.Position.X)
                .Select(tags => new ScreenData(
                    manager.ScreenSegmenter.GetScreenForPosition(tags.Object.Position.X),
                    tags
                )),
        ];
        if (config.makeThemAllTransparent)
            foreach (var piece in tagObjectsInScreens.Select(place => place.tagData!))
                piece.SpriteRenderer.Colour = piece.SpriteRenderer.Colour.Alpha(.2f);
    }

    Bot InitBot(ScreenData place, int number)
    {
        var bot = Create(config.botToInit, $"Bot{number}");
        botData.Add(new(place, bot));
        var isPlain = !config.generateAllHidden && (config.generateAllPlain || IsHiddenMoreThanPlain());
        bot.AssignTagData(place.tagData!, isPlain ? BotState.PLAIN : BotState.HIDDEN);
        return bot;
    }

    Bot Create(Template template, string name)
    {
        var made = template.Copy(MidGround);
        made.Name = name;
        return made.Need<Bot>();
    }

    Story BringIn(Bot bot)
    {
        var centre = Camera.Main.Object.Position.X;
        bot.Object.Position = new(
            centre + (manager.BasePostion.X > 0 ? 1 : -1) * config.positionX,
            config.positionY,
            0
        );
        bot.UpdateSortingOrder(config.botPuzzleSoOnInit, set: true);
        yield return Wait.For(bot.TumbleIn(FindEmptyArea()));
        LetTheChildSearch();
    }

    /// <summary>A piece of scenery and the screen that it stands on; without the piece, no place.</summary>
    public readonly record struct ScreenData(int index, TagData? tagData);

    readonly record struct BotData(ScreenData screenData, Bot bot);
}
