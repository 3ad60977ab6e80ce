/*
 * Checks the order in which scenes are built, announced and ended, and what becomes of held loads,
 * surviving objects, broken scenes and the assets they need. Scenes are written into a rehearsal
 * as a name, a cast and the needs to be loaded for it. Probes in the casts write into one shared
 * diary, so the order of hooks and notices can be compared line by line. Counted is an asset that
 * records its loads and can be made to fail.
 */
namespace Corvanta.Stage.Tests;

public sealed class SceneTests
{
    readonly List<string> diary = [];

    [Fact]
    public void A_scene_opens_in_one_frame_and_its_own_listeners_hear_of_it_first()
    {
        using var show = new Rehearsal();
        // This listener signs up before the scene exists, yet must be told after the one that the
        // probe adds while it is being created.
        Scenes.Loaded += scene => diary.Add($"outsider hears of {scene.Name}");
        show.Write(
            "Pond",
            () =>
            {
                new StageObject("a").Add(
                    new Probe("a", diary) { WhenCreated = a => Scenes.Loaded += _ => a.Note("hears") }
                );
                new StageObject("b").Add(new Probe("b", diary));
            }
        );

        show.Open("Pond");

        string[] hooks = ["a created", "a enabled", "b created", "b enabled"];
        string[] notices = ["a hears", "outsider hears of Pond"];
        // One opening gives all these lines: both objects are created and enabled, then the
        // notices go out, and only then come the first frames and updates.
        Assert.Equal([.. hooks, .. notices, "a first frame", "b first frame", "a update", "b update"], diary);
    }

    [Fact]
    public void A_held_scene_does_not_exist_for_ten_minutes_and_blocks_no_other()
    {
        using var show = WithScenes("Pond", "Hill", "Menu");
        show.Open("Pond");
        // The load prepares the scene but waits for Activate before building it.
        var held = Scenes.LoadInBackground("Hill", LoadMode.Additive, hold: true);

        // Twice 300 seconds are the ten minutes, with another scene opened between them while the
        // load is held.
        show.Play(300);
        show.Open("Menu", LoadMode.Additive);
        show.Play(300);

        // A held load stands at 0.9 and is not over.
        Assert.Equal((0.9f, false), (held.Progress, held.IsOver));
        Assert.Null(Find.Named("Hill", includeInactive: true));
        Assert.DoesNotContain(diary, line => line.StartsWith("Hill"));
        held.Activate();
        show.Step();
        // Hill comes last because it was activated last, though its load was asked for before
        // Menu's. Additive loads leave Pond the active scene.
        Assert.Equal(["Pond", "Menu", "Hill"], Scenes.All.Select(scene => scene.Name));
        Assert.Equal("Pond", Scenes.Active.Name);
    }

    [Fact]
    public void A_restart_ends_the_old_scene_wholly_and_drops_held_loads_before_the_new_one_is_built()
    {
        using var show = WithScenes("Hill");
        var routines = new List<Routine>();
        // Runs whenever a frog is created, so the restart adds a second routine on the new scene's
        // holder.
        void StartOnHolder(Probe _) => routines.Add(Scenes.HolderOf("Pond").Start(Forever()));
        show.Write("Pond", () => new StageObject("frog").Add(new Probe("frog", diary) { WhenCreated = StartOnHolder }));
        show.Open("Pond");
        var held = Scenes.LoadInBackground("Hill", LoadMode.Additive, hold: true);
        Scenes.Unloaded += _ => diary.Add($"unloaded, frog found: {Find.Named("frog") != null}");
        Scenes.Loaded += _ => diary.Add("loaded");
        // Drops the lines of the first opening, so that the restart begins at index 0.
        diary.Clear();

        show.Open("Pond");

        string[] ending = ["frog disabled", "frog destroyed", "unloaded, frog found: False"];
        // The old frog is gone before Unloaded is raised, and the new one is made after that.
        // Later lines, such as the first frame, are cut off.
        Assert.Equal([.. ending, "frog created", "frog enabled", "loaded"], diary[..6]);
        Assert.True(held.Failed);
        // The first routine would wait for ever, so it can have ended only with the old scene's
        // holder.
        Assert.Equal([false, true], routines.Select(routine => routine.IsRunning));
    }

    [Fact]
    public void Survivors_outlive_a_single_load_and_the_last_scene_cannot_be_unloaded()
    {
        using var show = WithScenes("Pond", "Hill");
        show.Open("Pond");
        var music = new StageObject("music");
        // The child is never told to survive; it must be carried along by its parent.
        _ = new StageObject("tune", music);
        music.Survive();

        show.Open("Hill");
        var unload = Scenes.Unload("Hill");
        show.Step();

        Assert.NotNull(Find.Named("music/tune"));
        Assert.True(unload.Failed);
        Assert.True(Scenes.IsLoaded("Hill"));
    }

    /// <summary>
    /// Three ways to fail: the name is unknown, the cast throws, or a need cannot be loaded.
    /// </summary>
    [Theory]
    [InlineData("Nowhere", "There is no such scene.")]
    [InlineData("Torn cast", "no frog")]
    [InlineData("Torn need", "no paper")]
    public void A_broken_scene_gives_one_line_and_leaves_the_child_where_it_was(string name, string reason)
    {
        using var show = WithScenes("Pond");
        var sound = new Counted();
        show.Write("Torn cast", () => throw new InvalidOperationException("no frog"), sound);
        show.Write("Torn need", () => { }, sound, new Counted { Fault = "no paper" });
        show.Open("Pond");

        var load = Scenes.Load(name);
        show.Step(2);

        Assert.Equal([$"The scene \"{name}\" cannot be opened: {reason}"], show.Take(Severity.Error));
        Assert.True(load.Failed);
        Assert.Equal("Pond", Assert.Single(Scenes.All).Name);
        // The sound is a need of both torn scenes, so a failed opening must let go of what it had
        // already loaded.
        Assert.False(sound.IsLoaded);
    }

    [Fact]
    public void Needs_are_loaded_off_the_game_thread_and_stay_while_a_scene_or_a_copy_holds_them()
    {
        using var show = WithScenes("Hill");
        var paper = new Counted();
        var kite = new Template("kite", _ => { }, paper);
        show.Write("Pond", () => { }, kite);
        show.Open("Pond");
        // Opening Pond again must not load the paper a second time, hence the single load expected
        // below.
        show.Open("Pond");
        var copy = kite.Copy();
        // The copy moves out of Pond's life, so after Hill opens it is the last thing that holds
        // the paper; destroying it unloads the paper at once.
        copy.Survive();
        show.Open("Hill");

        Assert.Equal((1, false, true), (paper.Loads, paper.LoadedOnGameThread, paper.IsLoaded));
        copy.Destroy();
        Assert.False(paper.IsLoaded);
    }

    /// <summary>
    /// Each scene holds a probe named after it, so a diary line tells which scene it came from.
    /// </summary>
    Rehearsal WithScenes(params string[] names)
    {
        var show = new Rehearsal();
        foreach (var name in names)
            show.Write(name, () => new StageObject("probe").Add(new Probe(name, diary)));
        return show;
    }

    static Story Forever()
    {
        yield return Wait.Until(() => false);
    }

    sealed class Counted : Asset
    {
        public override string Name => "counted";
        public string? Fault { get; init; }
        public int Loads { get; private set; }
        public bool LoadedOnGameThread { get; private set; }

        protected override void Load()
        {
            // With a fault the throw comes before the sum is stored, so a failed load is not
            // counted.
            Loads += Fault == null ? 1 : throw new IOException(Fault);
            // Once true it stays true, so one load on the game thread is enough to show.
            LoadedOnGameThread |= Theatre.Current.IsGameThread;
        }

        protected override void Unload() { }
    }
}
