using System.Numerics;
using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Vadavizeza.TimeOut;

namespace Corvanta.Game.Tests;

public sealed class ChalkboardTests : IDisposable
{
    static readonly Vector2[] corners = [new(-5, -3.3f), new(5, -3.3f), new(5, 3.3f)];

    readonly AtHome home = new();

    public ChalkboardTests() => home.ComeIn();

    static FeatherPaint Canvas => Find.First<FeatherPaint>(includeInactive: true)!;

    static string Drawing => BlackBoardUtils.FileOfDrawing();

    public void Dispose() => home.Dispose();

    [Fact]
    public void Chalk_follows_the_quickest_finger_without_gaps_and_the_duster_wipes_only_what_it_passes()
    {
        home.ZoomIn<BlackBoardFeature>();

        Sweep(corners);
        Assert.All(
            Along(corners[0], corners[1]).Concat(Along(corners[1], corners[2])),
            place => Assert.True(HasChalk(place), $"{place}")
        );

        home.Tap(Canvas.brushes[^1]);
        Sweep(corners[0], corners[1]);
        Assert.DoesNotContain(Along(corners[0], corners[1]), HasChalk);
        Assert.All(Along(new(5, -2), corners[2]), place => Assert.True(HasChalk(place), $"{place}"));
    }

    [Fact]
    public void The_heel_of_the_hand_that_draws_takes_neither_duster_nor_chalk()
    {
        home.ZoomIn<BlackBoardFeature>();
        Sweep(corners);
        var (chalk, dabs) = (Canvas.curRidav, Canvas.mudData.Count);
        var (finger, heel) = (new Finger(home.Show, 1), new Finger(home.Show, 2));

        heel.Press(Canvas.brushes[^1]);
        finger.Press(Aim.World(-3, 1));
        finger.MoveTo(Aim.World(0, 1), 9);
        heel.Release();
        heel.Press(Canvas.brushes[3]);
        finger.MoveTo(Aim.World(3, 1), 9);
        finger.Release();
        heel.Release();

        Assert.Same(chalk, Canvas.curRidav);
        Assert.True(Canvas.mudData.Count > dabs);

        // The duster reaches the board from its frame, too.
        home.Tap(Canvas.brushes[^1]);
        heel.Press(Canvas.brushes[3]);
        finger.Drag(Aim.World(-5.8f, 2), Aim.World(-5.8f, -2));
        heel.Release();
        Assert.Same(Canvas.brushes[^1], Canvas.curRidav);
    }

    [Fact]
    public void Who_holds_the_board_at_its_edge_or_draws_on_from_there_does_not_close_it()
    {
        home.ZoomIn<BlackBoardFeature>();
        var (finger, thumb) = (new Finger(home.Show, 1), new Finger(home.Show, 2));

        finger.Drag(Aim.World(7.7f, 1), Aim.World(0, 1));
        finger.Press(Aim.World(0, 1));
        finger.MoveTo(Aim.World(3, 1), 9);
        thumb.Tap(Aim.World(-7.7f, 0));
        finger.Release();
        thumb.Press(Aim.World(7.7f, -1));
        finger.Drag(Aim.World(5, 1), Aim.World(3, 1));
        thumb.Release();
        finger.Press(Canvas.brushes[1]);
        thumb.Press(Aim.World(-7.7f, 0));
        finger.Release();
        home.Show.Play(2);
        thumb.Release();
        home.Show.Play(1);
        Assert.NotNull(Find.First<CloseUp>());

        // A whole hand comes down beside it, whatever the other one holds.
        foreach (var held in new[] { 1, Canvas.brushes.Count - 1 })
        {
            home.ZoomIn<BlackBoardFeature>();
            home.Tap(Canvas.brushes[held]);
            finger.Press(Aim.World(-6.7f, 0.5f));
            thumb.Tap(Aim.World(-7.7f, 0));
            finger.Release();
            home.Show.Play(1);
            Assert.Null(Find.First<CloseUp>());
        }
    }

    [Fact]
    public void A_stroke_may_begin_beside_the_board()
    {
        home.ZoomIn<BlackBoardFeature>();

        Sweep(new(6.7f, 3.3f), new(-5, 3.3f));

        Assert.All(Along(new(5, 3.3f), new(-5, 3.3f)), place => Assert.True(HasChalk(place), $"{place}"));
        Assert.True(Find.First<BlackBoardZoomedIn>()!.IsOpen);
    }

    [Fact]
    public void Each_chalk_draws_in_its_own_colour()
    {
        home.ZoomIn<BlackBoardFeature>();
        foreach (var chalk in Canvas.brushes.SkipLast(1))
        {
            home.Tap(chalk);
            Sweep(corners);
            var drawn = Canvas.mudData[^1].col;
            Assert.Equal(
                chalk.Object.Child(0).Need<SpriteRenderer>().Sprite!.Name,
                $"chalk #{drawn.r:X2}{drawn.g:X2}{drawn.b:X2}"
            );
        }
    }

    [Fact]
    public void A_stroke_is_on_the_disk_at_once_and_comes_back_until_a_week_has_passed()
    {
        home.ZoomIn<BlackBoardFeature>();
        Sweep(corners);
        home.Show.Play(0.2f);
        MudData[] drawn = [.. Canvas.mudData];

        Assert.True(Files.Exists(Drawing));
        Assert.Equal(drawn, RecordXml.Read<AllMudData>(File.ReadAllText(Drawing))!.data);

        home.StartAgain(later: TimeSpan.FromDays(6));
        home.ComeIn();
        Assert.Equal(drawn, Canvas.mudData);
        Assert.True(HasChalk(corners[1]));

        home.StartAgain(later: TimeSpan.FromDays(7));
        home.ComeIn();
        Assert.False(Files.Exists(Drawing));
    }

    [Fact]
    public void A_damaged_drawing_gives_way_to_a_built_in_one_and_an_unreadable_date_deletes_nothing()
    {
        home.Show.Finish(Files.Save(Drawing, "<AllMud"));
        Settings.SetText(HomeRoomSettings.LAST_SAVED_TIME, "4.1.2027");

        home.ComeIn();

        Assert.Single(home.Show.Take(Severity.Warning));
        Assert.True(Canvas.HasPlacedSomethingOnCanvas);
        Assert.True(Files.Exists(Drawing + ".damaged"));
    }

    [Fact]
    public void An_idle_child_hears_one_hint_and_back_pressed_on_and_on_closes_the_board_before_it_leads_out()
    {
        home.ZoomIn<BlackBoardFeature>();
        var until = Clock.Time + 35;
        Assert.Contains("chalkboard-hint", Assert.Single(home.ListenUntil(() => Clock.Time > until)).Name);

        Aim back = AtHome.Room.backButtons.worldSpaceBackButton;
        for (var pause = 0f; pause < 0.9f; pause += 0.2f)
        {
            home.Tap(back);
            home.Show.Play(pause);
        }
        home.Show.Play(3);

        Assert.True(Scenes.IsLoaded(HomeRoomScene.SceneName) && InputController.InputAvailable);
        Assert.Null(Find.First<CloseUp>());
        Assert.True(Canvas.Object.IsActive);

        // Who still goes on wants to leave.
        home.ZoomIn<BlackBoardFeature>();
        for (var tap = 0; tap < 9; tap++)
        {
            home.Tap(back);
            home.Show.Play(0.6f);
        }
        home.Show.PlayUntil(() => !Scenes.IsLoaded(HomeRoomScene.SceneName));
    }

    [Fact]
    public void Nobody_is_invited_to_draw_at_bedtime()
    {
        home.ZoomIn<BlackBoardFeature>();
        home.Show.Play(4);

        TimeOut.EndTheDay();

        Assert.DoesNotContain(
            home.ListenUntil(() => Scenes.IsLoaded(HomeRoomTimeOutHandler.SceneName)),
            clip => clip.Name.Contains("chalkboard-hint")
        );
    }

    [Fact]
    public void The_first_visit_greets_and_the_sketches_begin_again_even_after_the_last_drawing_of_all()
    {
        Assert.Equal(15, Settings.GetInt(HomeRoomSettings.SKETCH_INDEX_PREF));
        Settings.SetInt("LastSketch", 19);

        BlackBoardFeature.SetCanvas(HomeRoomSettings.Usual, DataSystem.Session + 3);

        Assert.Equal(0, Settings.GetInt(HomeRoomSettings.SKETCH_INDEX_PREF));
        Assert.All(
            Enumerable.Range(0, 20).SelectMany(number => ChalkboardActivityData.Drawing(number).data),
            dab => Assert.True(Canvas.LocalBounds.Contains(new(dab.pos.x, dab.pos.y)), $"{dab}")
        );
    }

    static IEnumerable<Vector2> Along(Vector2 from, Vector2 to) =>
        Enumerable.Range(0, 201).Select(step => Vector2.Lerp(from, to, step / 200f));

    // Chalk has pits, so a few pixels across and along are asked.
    static bool HasChalk(Vector2 place) =>
        Enumerable.Range(0, 25).Any(i => Canvas.ShowsPaintAt(place + 0.012f * new Vector2(i % 5 - 2, i / 5 - 2)));

    /// <summary>One frame from each place to the next.</summary>
    void Sweep(params Vector2[] places)
    {
        var finger = new Finger(home.Show);
        var aims = places.Select(place => Camera.Main.ToScreen(Canvas.Object.ToWorld(new Vector3(place, 0)))).ToList();
        finger.Press(aims[0]);
        aims.ForEach(aim => finger.MoveTo(aim));
        finger.Release();
        home.Show.Step();
    }
}
