using Corvanta.EyeRobot;
using Corvanta.EyeRobot.Impl;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.ProgressionSystem.LostCompass;
using Corvanta.Zadarid.Passport;

namespace Corvanta.WorldScreens.Impl;

/// <summary>
/// A place that a child travels to: things that answer taps, one that opens the place's game, and Pellix, who remembers
/// the child. Each place is a storyboard of its own, which says in <see cref="Storyboard.Cast"/> what happens only there.
/// </summary>
/// <param name="picture">All that is drawn there.</param>
/// <param name="game">The scene of its game.</param>
[NeedsClassicChild]
public abstract partial class WorldScreenController(WorldPicture picture, string game)
    : Room,
        IWorldScreenController,
        ITimeOutHost
{
    static readonly SoundTable zoreLines = SoundTable.Named(nameof(ProgressEventCheckHandler));

    // It is stamped once the child has looked round.
    static readonly Later passportPaper = new(PassportParts.Sheet, PassportParts.Stamps);

    readonly Dictionary<string, WorldElement> elements = [];
    readonly PellixOnWorld pellix = new();
    readonly WorldScreenMenu menu = new();
    readonly CloudTransitionHandlerInUICanvas clouds = new();
    readonly SoundSource narrator = new();
    readonly SoundSource happenings = new() { Group = Mixer.Effects };
    readonly SoundSource background = new() { Group = Mixer.Music, Loops = true };
    readonly List<FactoidObject> hidingPlaces = [];
    PlayObject playObject = null!;
    IEyeRobotService eyeRobot = null!;
    Routine? arriving;
    int transitions;

    public string WorldName => OpenedAs["World".Length..];

    public string GameName => game == "ZeridodozIntro" ? "DiviDeduruduv" : game;

    public int VisualTransitionsCount
    {
        get => transitions;
        set => transitions = Math.Max(0, value);
    }

    /// <summary>What is heard there all the time.</summary>
    protected abstract string Air { get; }

    /// <summary>Where the feet of a guest are who covers nobody: about 250 × 330 of sky or wall.</summary>
    protected abstract Vector2 FreePlace { get; }

    /// <summary>Where there is less room.</summary>
    protected virtual float SizeOfGuest => 0.95f;

    protected sealed override IEnumerable<Asset> CommonNeeds =>
        [
            picture.Sheet,
            picture.Moves,
            passportPaper,
            WorldScreenMenu.Sheet,
            CountryNameboard.Sheet,
            FactoidPopupDialog.Sheet,
            Pellix.Front,
            .. CloudTransitionHandlerInUICanvas.Needs,
            .. PellixFinchOnProgressEventCheck.Needs,
            .. ZoreCollectionEventView.Needs,
            .. PassportController.Needs.Except(passportPaper.Sheets),
            .. ApplyZorePFXToSprite.Needs,
            SoundClip.At($"Effects/{Air}.ogg"),
            .. WorldSounds.Of(OpenedAs["World".Length..]),
        ];

    static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    static ChildProfileData Child => Family.CurrentChild!;

    bool IsArriving => arriving is { IsRunning: true };

    /// <summary>A thing by its name in the drawing.</summary>
    protected WorldElement this[string name] => elements[name];

    protected sealed override void CastCommon()
    {
        ModuleRegistry.Instance.RegisterModule<IWorldScreenController>(this);
        Put("Volumes", new ChildsVolumes());
        Object.Add(silence);
        Put("BackgroundMusic", background).With(happenings).With(narrator);
        foreach (var piece in picture.Pieces)
            Place(piece);
        Put("Facts", new FactoidController(this, OpenedAs, hidingPlaces, picture));
        Put("Card", new FactoidPopupDialog());
        Put("Pellix", pellix);
        Put("Nameboard", new CountryNameboard(this, narrator));
        Put("Menu", menu);
        Put("Clouds", clouds);
    }

    protected override Story Play()
    {
        menu.VodoButton.Clicked.Add(() => LeaveBy("vodobutton_tapped"));
        menu.VodoButtonForGradeOne.Clicked.Add(() => StartRoutine(GoOnToNextWorld()));
        menu.PellixButton.Clicked.Add(CallPellix);
        VisualTransitionsCount++;
        NotePlace();
        ReportWonGame();
        yield return Wait.For(ShowPoints());
        background.Play(SoundClip.At($"Effects/{Air}.ogg"));
        yield return clouds.ClearCloud();
        VisualTransitionsCount--;
        // A journey may have led through another game, which says nothing of the one here.
        var isBack = Constants.CURRENT_GAME_SCENE == GameName;
        hasWon = isBack && Constants.IS_CURRENT_GAME_COMPLETED;
        var wasLeftPartWay = isBack && !hasWon && Constants.CORRECT_ANSWER is > 0 and < 6;
        TakeNote();
        arriving = StartRoutine(PlayPellixWelcomeMessage(wasLeftPartWay));
        // Most children come for the game, and would else wait for it among clouds.
        Bakery.Shared.BakeAhead(Scenes.NeedsOf(GameName));
    }

    protected override void OnCreated()
    {
        clouds.TakeOver();
        eyeRobot = EyeRobotService.Find();
        eyeRobot.EyeRobotSceneShown += StepBack;
        eyeRobot.EyeRobotSceneHidden += ComeBack;
    }

    protected override void OnDestroyed()
    {
        eyeRobot.AllowEyeRobot = false;
        eyeRobot.EyeRobotSceneShown -= StepBack;
        eyeRobot.EyeRobotSceneHidden -= ComeBack;
        ModuleRegistry.Instance.UnregisterModuleIfRegistered<IWorldScreenController>(this);
        // Whom its points have led away has not been here.
        if (arriving != null)
            ReportEnd();
    }

    void Place(WorldPicture.Piece piece)
    {
        var (item, poses) = piece;
        if (item.Kind == ' ')
        {
            Put("Scenery", new SpriteRenderer(poses[0]), Screen.Spot(0, 0));
            return;
        }
        var book = new Flipbook(poses, piece.Aloft);
        var thing = Put(item.Name, book, book.Foot).Object;
        if (item.Kind == 'p')
            playObject = thing.Add(new PlayObject(this));
        else if (item.Kind == 't')
        {
            var element = elements[item.Name] = thing.Add(
                WorldSounds.Element(WorldName, picture.Look, item.Name, narrator)
            );
            thing.Add(new Tappable { Tapped = { () => Select(element) } });
        }
        else
            hidingPlaces.Add(thing.Add(new FactoidObject(this)));
    }

    // What the child has earned is shown before the clouds leave. Who has reached a level goes on from here to the key.
    Story ShowPoints()
    {
        if (!Constants.LAUNCH_WORLD_SCREEN)
            yield break;
        Constants.LAUNCH_WORLD_SCREEN = false;
        var mayGoOn = false;
        var adviser = Put("Adviser", new PellixFinchOnProgressEventCheck(Screen.Spot(960, 1320)));
        adviser.Object.Add(new SortingGroup { SortingLayer = new("Advice", Cover.Layer.Rank + 1) });
        var check = new ProgressEventCheckHandler
        {
            IsManual = true,
            ZoreCollectionEventView = Put("Zore", new ZoreCollectionEventView()),
            PellixFinch = adviser,
            ZoreCollectionDialogue = { () => happenings.Play(zoreLines["_zoreCollectionDialogue"]) },
            OnResumeWithoutEvent = { () => mayGoOn = true },
        };
        yield return Wait.For(Put("Points", check).CheckNow());
        yield return Wait.Until(() => mayGoOn);
    }
}
