/*
 * Plays changes of scene behind a paper cover, including double taps, pauses, failed loads and
 * waiting loaders. The constructor writes a few empty scenes, opens the first and subscribes to
 * the loader's four events, each of which adds a line to one list. Most tests start a change, play
 * some seconds and compare that list with the expected order. The others look at the cover itself,
 * or at which scene the flags choose.
 */
using static Corvanta.Core.LoadSceneWithCanvasFading;

namespace Corvanta.Core.Tests;

public sealed class TransitionTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.Started();
    readonly List<string> heard = [];

    public TransitionTests()
    {
        foreach (var name in (string[])["A", "B", "C", "FrontDoor", "PellixIntroduction"])
            Show.Write(name, () => { });
        Show.Open("A");
        Loader.Transitioning += () => heard.Add("begin");
        Loader.SceneLoading += name => heard.Add($"loading {name}");
        // The active scene is noted as well, so a load that failed can be told by a line such as
        // "HomeRoom in A".
        Loader.SceneLoaded += name => heard.Add($"{name} in {Scenes.Active}");
        Loader.Transitioned += () => heard.Add("end");
    }

    static ISceneLoader Loader => ModuleRegistry.Instance.GetModule<ISceneLoader>();

    Rehearsal Show => game.Show;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("B")]
    [InlineData("A")]
    [InlineData("FrontDoor")]
    public void The_scene_changes_once_and_unseen_even_in_a_pause_and_after_a_double_tap(string scene)
    {
        var before = Scenes.Active;
        // This is checked inside the event, at the very moment of the change, when the old and the
        // new scene could be seen.
        Scenes.Loaded += _ => Assert.True(Find.First<PaperCover>()!.IsClosed);
        // With the clock's scale at zero, a transition that ran on scaled time would never end.
        Clock.Scale = 0;

        LoadNextSceneWithCanvasFade(scene, delay: 0.5f, fadeColor: BLUE);
        // The second tap comes after 0.45 s, still within the delay of 0.5 s, when nothing has
        // begun yet.
        Show.Play(0.45f);
        LoadNextSceneWithCanvasFade(scene);
        Assert.Empty(heard);
        Show.Play(2);

        Assert.Equal(["begin", $"loading {scene}", $"{scene} in {scene}", "end"], heard);
        // For the case "A" the name alone would not tell whether the scene was opened anew, so the
        // object is compared too.
        Assert.NotSame(before, Assert.Single(Scenes.All));
        Assert.Null(Find.First<PaperCover>());
        Assert.Equal(["A", scene], ModuleRegistry.Instance.GetModule<ISceneHistory>().GetHistoryStack()[^2..]);
    }

    [Fact]
    public void A_loader_waits_for_the_running_transition_and_goes_only_once()
    {
        LoadNextSceneWithCanvasFade("B");
        var toC = new LoadSceneWithCanvasFadingLoader("C");
        toC.LoadScene();
        toC.LoadScene();
        // This one is asked for while C is already waiting, and leaves no trace in the list.
        new LoadSceneWithCanvasFadingLoader("B").LoadScene();
        Show.Play(4);

        Assert.Equal(["begin", "loading B", "B in B", "end", "begin", "loading C", "C in C", "end"], heard);
    }

    [Fact]
    public void A_failed_load_uncovers_the_old_scene_and_the_next_one_works()
    {
        var before = Scenes.Active;
        LoadNextSceneWithCanvasFade("Nowhere");
        Show.Play(1.5f);

        // The old scene is still there and the cover is gone, yet the loader must also be ready
        // again. The scene is therefore written now, and the same call has to succeed.
        Assert.Single(Show.Take(Severity.Error));
        Assert.Equal((before, false, null), (Scenes.Active, Loader.IsInTransition, Find.First<PaperCover>()));
        Show.Write("Nowhere", () => { });
        LoadNextSceneWithCanvasFade("Nowhere");
        Show.PlayUntil(() => Scenes.IsLoaded("Nowhere"), atMost: 1);
    }

    [Fact]
    public void A_visual_that_fails_leaves_no_transition_hanging()
    {
        Assert.Throws<InvalidOperationException>(() => Show.Finish(Loader.LoadSceneWithTransition("B", new Torn())));

        Assert.False(Loader.IsInTransition);
        // The visual fails after the beginning was announced, so the end must be announced too,
        // with no loading in between.
        Assert.Equal(["begin", "end"], heard);
    }

    [Fact]
    public void A_scene_of_the_packages_that_fails_is_tried_once_more_from_the_popup()
    {
        var content = new Fickle();
        Show.Write("HomeRoom", () => { }, content);
        LoadNextSceneWithCanvasFade("HomeRoom");
        Show.Play(2);
        Assert.Single(Show.Take(Severity.Error));
        Assert.Equal(["begin", "loading HomeRoom", "HomeRoom in A", "end"], heard);

        content.IsMissing = false;
        // Counting starts only now, so the 1 stands for the opening from the popup alone.
        var openings = 0;
        Scenes.Loaded += _ => openings++;
        new Finger(Show).Tap(Find.Named("Try again")!);
        Show.Play(2);

        Assert.Equal(("HomeRoom", 1), (Scenes.Active.Name, openings));
    }

    [Fact]
    public void Paper_hides_every_corner_and_takes_the_touches_until_it_has_gone()
    {
        // The bell lies in the middle of the screen, behind the cover. It must be out of reach
        // while the paper is closed and be the front object again afterwards.
        var bell = new StageObject("Bell").Add(new BoxCollider { Size = new(2, 2) }).Object;
        var cover = new StageObject("Cover").Add(new PaperCover(BLUE));
        using var bare = Capture.OfScreen();

        Show.Finish(cover.Close(0.4f).AsTask());

        using var covered = Capture.OfScreen();
        // These are the outermost pixels of a screen of 1920 by 1200. Each must differ from the
        // bare picture and be clearly blue, with more than twice as much blue as red.
        foreach (var (x, y) in ((int, int)[])[(0, 0), (1919, 0), (0, 1199), (1919, 1199)])
            Assert.True(covered[x, y] != bare[x, y] && covered[x, y].B > 2 * covered[x, y].R);
        Assert.Same(cover.Object, Picking.Front(Screen.Size / 2)?.Object);
        Show.Finish(cover.Open(0.4f).AsTask());
        Assert.Same(bell, Picking.Front(Screen.Size / 2)?.Object);
    }

    /// <summary>
    /// The introduction goes before the world, and the world before the game scene. Selected world
    /// 2 leads to "WorldCanada", and with both flags off the current game scene "B" is next.
    /// </summary>
    [Theory]
    [InlineData(true, true, "PellixIntroduction")]
    [InlineData(false, true, "WorldCanada")]
    [InlineData(false, false, "B")]
    public void The_loading_pause_leads_where_the_flags_say(bool introduction, bool world, string next)
    {
        Show.Write("WorldCanada", () => { });
        (Constants.LAUNCH_PELLIX_INTRODUCTION, Constants.LAUNCH_WORLD_SCREEN) = (introduction, world);
        (Constants.CURRENT_SELECTED_WORLD, Constants.CURRENT_GAME_SCENE) = (2, "B");
        Show.Open(Loading.SceneName);

        Assert.InRange(Show.PlayUntil(() => Scenes.IsLoaded(next)), 120, 125);
        Show.PlayUntil(() => Find.First<PaperCover>() == null, atMost: 1);
    }

    sealed class Torn : ITransitionStrategy
    {
        public ISceneTransitionVisual InstantiateVisual() => throw new InvalidOperationException();
    }

    sealed class Fickle : Asset
    {
        /// <summary>
        /// Missing at first; once a test sets it to false, the next Load succeeds.
        /// </summary>
        public bool IsMissing { get; set; } = true;

        public override string Name => "fickle";

        protected override void Load()
        {
            if (IsMissing)
                throw new IOException("It is not there.");
        }

        protected override void Unload() { }
    }
}
