/*
 * Follows the ways into and out of a mission area: home through the door, over to a game and back,
 * and the introductions at the start. Scenes are written under the names the code loads, some of
 * them made to throw, and Open tells which ones are loaded afterwards. LeaveFor shuts the cover
 * and hands a held load to the loader. The way back is then asked for by events, first to preload
 * and then to load.
 */
using Corvanta.MissionArea;
using Corvanta.MissionArea.FIMA;

namespace Corvanta.Vadavizezas.Tests;

public sealed class AreaWaysTests : IDisposable
{
    readonly Outing outing = new();

    Rehearsal Show => outing.Show;

    static string Open => string.Join(' ', Scenes.All);

    public void Dispose() => outing.Dispose();

    [Fact]
    public void The_door_shuts_again_behind_a_child_that_only_looked_and_leads_home_at_the_second_tap()
    {
        // Taken at the start, because leaving for home must destroy this very loader.
        var loader = MissionAreaLoader.Instance;
        Show.Write("HomeRoom", () => { });
        outing.Finger.Tap(outing.Door);
        Show.Play(2);
        Assert.True(outing.Door.Interactable.isDoorOpen);
        // Nobody taps again, so the door falls shut by itself.
        Show.Play(10);
        Assert.False(outing.Door.Interactable.isDoorOpen);

        // The first tap opens the door again and the second one goes through it.
        outing.Finger.Tap(outing.Door);
        outing.Finger.Tap(outing.Door);

        Show.PlayUntil(() => Open == "HomeRoom", atMost: 4);
        Assert.Equal(TransitionStates.FromMissionArea, MissionAreaManager.GetTransitionState());
        Assert.True(loader.IsDestroyed);
    }

    [Fact]
    public void Behind_a_child_who_turns_to_something_else_the_door_shuts_and_gives_the_camera_back()
    {
        outing.Scroller.MoveToPosition(outing.X + 4);
        outing.Finger.Tap(outing.Door);
        Show.Play(2);
        // The ground was moved by 4, and with the door open the camera stands at 4 as well.
        Assert.Equal(4, Camera.Main.Object.Position.X, 0.01f);

        // A touch away from the door. The camera must be back at 0 once the door has shut.
        outing.Finger.Tap(Screen.Size * new Vector2(0.2f, 0.9f));
        Show.Play(13);

        Assert.False(outing.Door.Interactable.isDoorOpen);
        Assert.Equal(0, Camera.Main.Object.Position.X);
    }

    [Fact]
    public void If_home_will_not_open_the_child_plays_on_here()
    {
        Show.Write("HomeRoom", () => throw new IOException("Damaged."));
        outing.Finger.Tap(outing.Door);
        outing.Finger.Tap(outing.Door);
        // Input comes back only when the failed journey has been undone, so this is the moment to
        // look.
        Show.PlayUntil(() => InputController.InputAvailable, atMost: 6);

        // The failed load leaves two errors and also warnings, which are taken here as expected.
        Assert.Equal(2, Show.Take(Severity.Error).Count);
        Show.Take(Severity.Warning);
        // All that leaving changes has to be put back: the cover is fully open and the camera has
        // its usual size.
        Assert.Equal(("MissionArea", 1, Camera.UsualSize), (Open, outing.Cover.Opening, Camera.Main.Size));
        Assert.False(outing.Door.IsLeaving);
    }

    [Fact]
    public void The_area_makes_way_for_a_game_and_comes_back_alone()
    {
        Show.Write("Game", () => { });
        Show.Write("PauseMenu", () => { });
        LeaveFor("Game");
        Assert.Equal(("TempScene Game", "Game"), (Open, Scenes.Active.Name));
        // The area's cover must go with it, or it would lie over the game.
        Assert.Empty(Find.All<Cover>());

        Show.Open("PauseMenu", LoadMode.Additive);
        // Asked for twice on purpose. The second request must not bring a second area.
        MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.PreloadMissionArea));
        MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.PreloadMissionArea));
        Show.Play(1);
        // Preloading only prepares: the area stays out until the load event.
        Assert.False(Scenes.IsLoaded("MissionArea"));
        MissionAreaLoader.Events.Raise(nameof(MissionAreaLoader.LoadMissionArea));
        Show.Step(2);
        // The game, the scene in between and the pause menu opened over the game are all gone.
        Assert.Equal("MissionArea", Open);
        Assert.NotNull(outing.Manager.Area);
    }

    [Fact]
    public void A_game_that_will_not_open_brings_the_area_back()
    {
        Show.Write("Game", () => throw new IOException("Damaged."));
        LeaveFor("Game");
        Assert.Single(Show.Take(Severity.Error));
        Assert.Equal("MissionArea", Open);
        // A cover left shut would hide the area that has come back.
        Assert.DoesNotContain(Find.All<Cover>(), cover => cover.IsClosed);
    }

    [Fact]
    public void The_intro_slides_past_the_door_and_waits_for_the_bots()
    {
        var (arePlaced, isOver) = (false, false);
        var intro = new StageObject("Intro").Add(new IntroManager(outing.Scroller) { AreBotsPlaced = () => arePlaced });
        intro.StartRoutine(intro.HandleIntroEvent(() => isOver = true));
        Show.Play(5);
        Assert.Equal(-10, outing.Door.Object.Position.X, 0.01f);
        // The slide is over and the door has its picture, but the intro may not end before the
        // bots are placed.
        Assert.True(outing.Door.IsDoorSprite && !isOver);

        arePlaced = true;
        Show.Step();
        Assert.True(isOver);
    }

    [Fact]
    public void Robins_button_is_introduced_once_whether_the_child_taps_or_not()
    {
        var completed = 0;
        new StageObject("Sounds").Add(new AudioHandler(new AudioDB<FIMAAudioDB.Clips>()));
        var buttons = new ButtonPanel(new StageObject("Canvas").Add(new Canvas()));
        var first = new StageObject("First").Add(
            new FIMAController(buttons, Part(), Part(TimelineEnd.Hold), Part()) { Completed = () => completed++ }
        );
        // Nobody taps in this test. After 60 seconds the button can still be used, and by 95 the
        // sequence has gone on by itself and shut the input again.
        first.StartRoutine(first.HandleFIMAStart());
        Show.Play(60);
        Assert.True(InputController.InputAvailable);
        Show.Play(35);
        Assert.False(InputController.InputAvailable);

        // The sequence waits for this call before its last part. Completion is then told once and
        // input is open.
        first.ContinueFIMASequence();
        Show.Play(8);
        Assert.Equal((1, true), (completed, InputController.InputAvailable));

        // Every part lasts at least one second, and the one made with Hold stays at its end
        // instead of stopping.
        static TimelinePlayer Part(TimelineEnd end = TimelineEnd.Stop) =>
            new StageObject("Part").Add(new TimelinePlayer(new Timeline("Part", end, atLeast: 1)));
    }

    void LeaveFor(string game)
    {
        outing.Cover.Shut();
        // The load is held, so the game is ready in the background but does not open until the
        // loader lets it.
        var leaving = MissionAreaLoader.Instance.StartLoadingGame(
            Scenes.LoadInBackground(game, LoadMode.Additive, hold: true)
        );
        Show.PlayUntil(() => !leaving.IsRunning, atMost: 3);
    }
}
