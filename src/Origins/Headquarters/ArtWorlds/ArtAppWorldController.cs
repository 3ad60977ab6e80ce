using Corvanta.ArtApp;
using Corvanta.Look.Widgets;
using Corvanta.ProgressionSystem.Impl;
using Corvanta.ProgressionSystem.LostCompass;
using static Corvanta.Core.LoadSceneWithCanvasFading;
using Rewards = Corvanta.OriginDataSystem.Rewards;

namespace Corvanta.HQ.ArtAppWorld;

/// <summary>The art of the countries that the child has reached, nine to a page.</summary>
[Scene(SceneName)]
[NeedsTraveller(19)]
public sealed class ArtAppWorldController : Room
{
    const string SceneName = "ArtAppWorldMenu";
    const int THUMB_PER_PAGE = 9;
    const int InARow = 3;
    const string ArtApp = "_Menu";
    const float TurningSeconds = 0.4f;
    const float PageWidth = 16;

    static readonly SoundTable sounds = SoundTable.Named("HQ.sounds");
    static readonly Vector2 besideTheShelves = Screen.Spot(150, 1290);

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly List<ArtWorld> worlds = [];
    readonly PellixInHQ pellix = new();
    ZoreCollectionView zore = null!;
    readonly List<StageObject> thumbnails = [];
    StageObject pages = null!;
    HQBackButton back = null!;
    Button left = null!;
    Button right = null!;
    int page;

    protected override IEnumerable<Asset> Needs =>
        [
            ArtWorld.Sheet,
            Widget.Kit,
            sounds,
            .. PellixInHQ.Needs,
            .. ZoreCollectionEventView.Needs,
            .. ZoreCollectionView.Needs,
        ];

    static int Level =>
        Progression.IsInitialized && Progression.HasLoadedData && Progression.IsStarted
            ? Rewards.LevelReached
            : throw new InvalidOperationException("ProgressionSystem is not ready to be used!");

    static bool HasJustPainted => SceneBefore.Name == ArtApp;

    int Pages => (worlds.Count - 1) / THUMB_PER_PAGE + 1;

    /// <summary>Where the family has painted least; of several, the newest.</summary>
    int Meant { get; set; }

    /// <summary>Its canvas, or the arrow that leads there.</summary>
    StageObject WayToMeant =>
        Meant / THUMB_PER_PAGE is var there && there == page ? thumbnails[Meant]
        : there > page ? right.Object
        : left.Object;

    protected override void Cast()
    {
        Put("Studio", new SpriteRenderer(ArtWorld.Studio), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", HQRotationController.NewMusic());
        Object.Add(effects);
        pages = Put("Pages");
        worlds.AddRange(ArtWorld.All.TakeWhile(world => world.ProgressLevel <= Level));
        foreach (var (index, world) in worlds.Index())
            thumbnails.Add(PutThumbnail(index, world));
        Meant = Enumerable.Range(0, worlds.Count).Reverse().MinBy(index => Exhibition.CountOf(worlds[index].World));
        Put("Pellix", pellix, besideTheShelves).Sized(0.8f);
        var buttons = Put("Buttons", new Canvas { Order = PlayedGame.ButtonsOrder });
        back = HQBackButton.PutOn(buttons);
        back.OnHandleClick += GoBack;
        left = buttons.PutRoundButton(Sign.Back, Canvas.Spot(104, 640), Colour.Teal, CueRole.Toy);
        right = buttons.PutRoundButton(Sign.Next, Canvas.Spot(1816, 640), Colour.Teal, CueRole.Toy);
        left.Clicked.Add(() => Turn(-1));
        right.Clicked.Add(() => Turn(1));
        ShowArrows();
        var check = Put(
            "Event check",
            new ProgressEventCheckHandler
            {
                IsManual = true,
                ZoreCollectionEventView = Put("Zore", new ZoreCollectionEventView()),
            }
        );
        zore = check.Object.Add(new ZoreCollectionView(check));
    }

    protected override Story Play()
    {
        AnalyticsSystemManager.LogAnalyticsPropertiesArtAppMenuScreenVisited?.Invoke();
        if (!HasJustPainted)
            thumbnails[Meant].Need<Tappable>().Role = CueRole.Wanted;
        yield return pellix.PopIn();
        if (!HasJustPainted)
            yield return pellix.PlayDialog(SceneName);
        // Who has come to paint is not sent home.
        (string, Action)[] calls = HasJustPainted
            ? [("Home", back.Call), ("Newest art", CallToNewest)]
            : [("Newest art", CallToNewest)];
        yield return Wait.For(pellix.Call(calls));
    }

    void CallToNewest()
    {
        WayToMeant.ScaleBy(1.15f, 0.3f).Eased(Ease.InOutSine).ThereAndBack().Times(4);
        if (!HasJustPainted)
            pellix.PointAt(WayToMeant);
    }

    StageObject PutThumbnail(int index, ArtWorld world)
    {
        var (sheet, place) = (index / THUMB_PER_PAGE, index % THUMB_PER_PAGE);
        var spot = Screen.Spot(480 + place % InARow * 480, 290 + place / InARow * 320);
        var thumbnail = pages
            .Put(world.World, new SpriteRenderer(world.Image), spot + new Vector2(sheet * PageWidth, 0))
            .Object;
        thumbnail.Add(new Tappable { Role = CueRole.Exit }).Tapped.Add(() => Open(thumbnail, world));
        return thumbnail;
    }

    void Open(StageObject thumbnail, ArtWorld world)
    {
        Tweens.Of(thumbnail).Complete();
        thumbnail.PunchScale(0.1f, 0.4f);
        effects.Play(sounds["StepAudio"]);
        GameConstantsTrainer.CURRENT_WORLD_NAME = world.World;
        LoadNextSceneWithCanvasFade(ArtApp, BLUE);
    }

    void Turn(int by)
    {
        if (Tweens.Of(pages).Count > 0)
            return;
        page += by;
        ShowArrows();
        effects.Play(sounds["ArtAppMenuArrow"]);
        pages.MoveXTo(-page * PageWidth, TurningSeconds).Eased(Ease.InOutSine);
    }

    void ShowArrows()
    {
        (left.Object.IsOn, right.Object.IsOn) = (page > 0, page < Pages - 1);
        foreach (var arrow in (Button[])[left, right])
            arrow.Object.Need<Cue>().Role =
                arrow.Object == WayToMeant && !HasJustPainted ? CueRole.Wanted : CueRole.Toy;
    }

    void GoBack()
    {
        // Once: new points are counted only the first time, and need their time to be seen.
        back.IsEnabled = false;
        StartRoutine(DoZoreCollectionAndGoBackToHQ());
    }

    Story DoZoreCollectionAndGoBackToHQ()
    {
        var hadComic = Rewards.Stories.IsFirstZoreStoryAvailable;
        yield return Wait.For(zore.CheckForZoreProgressEventAndResolve());
        // The very first points lead to their comic instead.
        if (Rewards.Stories.IsFirstZoreStoryAvailable == hadComic)
            LoadNextSceneWithCanvasFade(ProfileSceneSelector.HQ, BLUE);
    }
}
