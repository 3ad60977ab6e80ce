/*
 * Checks that a pretend child can play a game to its end by its cues, in the manner of its temper,
 * and that it says why when it cannot. Some tests let it play Picnic and read the diary; others
 * put a few cards into an empty scene, where a tap that loads "Empty" again brings the end.
 * LetPlay runs a whole play and returns its seconds, or throws when the child is stuck. Tests that
 * must act during the play start the child themselves and step the show.
 */
namespace Corvanta.Stage.Tests;

public sealed class PretendChildTests
{
    /// <summary>
    /// The quiet child's least time follows from Picnic: 3 seconds of opening and three requests
    /// with a hint after 8 seconds each make 3 + 3 × 8 = 27.
    /// </summary>
    [Theory]
    [InlineData(Temper.Clever, 5, 12)]
    [InlineData(Temper.Quiet, 27, 36)]
    public void The_clever_child_answers_at_once_and_the_quiet_one_after_each_hint(Temper temper, int least, int most)
    {
        using var show = OpenPicnic(out var picnic);

        var seconds = show.LetPlay(temper);

        // Neither temper may leave a trace of a blunder: a "wrong", "purr" or "dropped" would
        // break the equality.
        Assert.Equal(["ring", "right", "packed", "drawn"], picnic.Diary);
        Assert.InRange(seconds, least, most);
    }

    [Fact]
    public void The_clumsy_child_makes_every_blunder_leaves_the_door_alone_and_gets_there()
    {
        // Blunders depend on the seed, so twenty plays are gathered and judged together.
        var diaries = new List<List<string>>();
        for (var seed = 0; seed < 20; seed++)
        {
            using var show = OpenPicnic(out var picnic, seed);
            show.LetPlay(Temper.Clumsy);
            diaries.Add(picnic.Diary);
        }

        // Intersect keeps the diary's order and drops repeats, so this demands a drop before the
        // drawing in each play, and no "left", which the door would write.
        Assert.All(diaries, diary => Assert.Equal(["dropped", "drawn"], diary.Intersect(["dropped", "drawn", "left"])));
        // Not always: a stray tap may ring the bell by luck.
        Assert.InRange(diaries.Count(diary => diary.Contains("wrong")), 15, 20);
        Assert.Contains(diaries, diary => diary.Contains("purr"));
        // A second "ring" before "packed" is a tap on the bell beyond the one that was needed, and
        // one such play among the twenty is enough.
        Assert.Contains(diaries, diary => diary.TakeWhile(line => line != "packed").Count(line => line == "ring") > 1);
    }

    [Fact]
    public void The_same_seed_gives_the_same_play()
    {
        // The string holds both the seconds and the diary, so a difference in either one would
        // show.
        Assert.Equal(Play(seed: 5), Play(seed: 5));
        Assert.NotEqual(Play(seed: 5), Play(seed: 6));

        static string Play(int seed)
        {
            using var show = OpenPicnic(out var picnic, seed);
            return $"{show.LetPlay(Temper.Clumsy)} {string.Join(' ', picnic.Diary)}";
        }
    }

    [Theory]
    [InlineData(Temper.Clever, "covered", "bell (tap, wanted) is covered by veil.")]
    [InlineData(Temper.Clumsy, "covered", "bell (tap, wanted) is covered by veil.")]
    [InlineData(Temper.Quiet, "covered", "A hint pointed at bell.")]
    [InlineData(Temper.Quiet, "no hints", "It waits for a hint. It has done nothing.")]
    [InlineData(Temper.Clever, "faded", "bell (tap, wanted) is not drawn.")]
    [InlineData(Temper.Clever, "far away", "bell (tap, wanted) is off the screen.")]
    [InlineData(Temper.Clever, "no collider", "bell (tap, wanted) cannot be touched.")]
    [InlineData(Temper.Clever, "no basket", "apple (drag to basket, wanted) has nowhere to go.")]
    [InlineData(Temper.Clever, "deaf slate", "Its last deed: slate (trace, wanted)")]
    public void A_child_that_cannot_go_on_says_where_and_why(Temper temper, string fault, string report)
    {
        using var show = OpenPicnic(out var picnic);
        // Opening the scene has already run Cast, so the cards can be spoilt here, while Play is
        // still in its three seconds of opening. Each line below either does its own fault or sets
        // the harmless value.
        var bell = Find.Named("bell")!;
        // The veil gets the bell's x of -6 and so lies over it.
        if (fault == "covered")
            Card.At("veil", x: -6);
        picnic.GivesHints = fault != "no hints";
        bell.Need<Card>().Colour = fault == "faded" ? Rgba.Clear : Rgba.White;
        // The bell goes from x -6 to -10, which is off the screen.
        bell.Position -= new Vector3(fault == "far away" ? 4 : 0, 0, 0);
        bell.Need<Collider>().Enabled = fault != "no collider";
        Find.Named("basket")!.IsOn = fault != "no basket";
        // The last component is the Slate, since Play adds the trace cue later. Without its Update
        // no stroke is kept, so HasPassed stays false however well the child draws.
        Find.Named("slate")!.Components[^1].Enabled = fault != "deaf slate";

        var stuck = Assert.Throws<TimeoutException>(() => show.LetPlay(temper)).Message;

        Assert.Contains("child is stuck in Picnic: nothing has moved on", stuck);
        Assert.Contains(report, stuck);
    }

    [Fact]
    public void A_moving_thing_is_caught_by_the_corner_that_shows_while_the_game_is_paused()
    {
        using var show = OpenEmpty();
        var bee = Card.At("bee").Add(new Tappable { Role = CueRole.Wanted, Tapped = { () => Scenes.Load("Empty") } });
        // The wing is a child of the bee and flies with it, hiding one corner. A tap there would
        // reach the toy and not end the play.
        Card.At("wing", 0.5f, 0.5f, bee.Object).Add(Cue.Tap(CueRole.Toy));
        // Unscaled keeps the bee moving though the clock's scale is set to 0 next.
        bee.Object.MoveXTo(6, 2).ThereAndBack().Forever().Unscaled();
        Clock.Scale = 0;

        Assert.InRange(show.LetPlay(Temper.Clever), 0.5f, 2);
    }

    [Fact]
    public void The_curious_child_touches_nothing_that_only_flies_past_what_it_asks()
    {
        using var show = OpenEmpty();
        List<string> touched = [];
        Card.At("bell", x: 3).Add(new Tappable { Role = CueRole.Wanted, Tapped = { () => Scenes.Load("Empty") } });
        // Cloud and bird share a place, but the bird is there in one frame of four: its y runs
        // through 0, 3, 6 and 9.
        foreach (var x in (int[])[-6, -3, 0])
        {
            Card.At("cloud", x).Add(new Tappable { Tapped = { () => touched.Add("cloud") } });
            var bird = Card.At("bird", x)
                .Add(new Tappable { Role = CueRole.Wrong, Tapped = { () => touched.Add("bird") } });
            show.Theatre.On(
                FrameStage.Tweens,
                () => bird.Object.LocalPosition = new Vector3(x, Clock.Frame % 4 * 3, 0)
            );
        }

        show.LetPlay(Temper.Curious);

        // At least one cloud must have been touched, so a child that touches nothing but the bell
        // fails too.
        Assert.Equal(["cloud"], touched.Distinct());
    }

    [Theory]
    [InlineData(Temper.Quiet, "nothing has moved on")]
    [InlineData(Temper.Clever, "no end has come")]
    public void A_scene_that_is_busy_for_ever_does_not_keep_it_for_ever(Temper temper, string reason)
    {
        using var show = OpenEmpty();
        var bubble = Card.At("bubble").Add(Cue.Tap());
        var child = PretendChild.Start(temper, Scenes.Active);
        (child.LongestWait, child.LongestPlay) = (10, 30);

        // From 0 to 31 makes 32 seconds, which goes past both limits. Renewing the bubble in each
        // pass keeps the scene from running out of things to tap.
        for (var second = 0; second <= 31; second++)
        {
            bubble.Renew();
            show.Play(1);
        }

        Assert.Contains(reason, child.Stuck);
    }

    [Fact]
    public void The_quiet_child_remembers_a_hand_that_pointed_while_nothing_could_be_touched()
    {
        using var show = OpenEmpty();
        // With its caster off, nothing can be touched. It is turned on only after the hand has
        // gone, so the child must act on a hint it can no longer see.
        var gate = new StageObject("gate").Add(new ColliderCaster { Enabled = false });
        var door = Card.At("door").Add(new Tappable { Role = CueRole.Exit, Tapped = { () => Scenes.Load("Empty") } });
        var hand = Card.At("hand", x: 3).Add(Cue.Hint(at: door.Object));
        var child = PretendChild.Start(Temper.Quiet, Scenes.Active);

        show.Play(2);
        hand.Object.Destroy();
        gate.Enabled = true;
        show.Play(2);

        Assert.True(child.IsDone);
    }

    [Theory]
    [InlineData(Temper.Clumsy)]
    [InlineData(Temper.Quiet)]
    public void The_parent_fills_each_field_once_and_then_sends_the_form(Temper temper)
    {
        using var show = OpenEmpty();
        Card.At("send", y: -3).Add(new Tappable { Role = CueRole.GrownUp, Tapped = { () => Scenes.Load("Empty") } });
        // The name stands above the town, and the town's text begins with a space, so the joined
        // text shows the order as well as the count: a field filled twice or left out would change
        // "Zoë Leeds".
        Card.At("name", y: 3).Add(Cue.Type("Zoë"));
        Card.At("town").Add(Cue.Type(" Leeds"));
        var typed = "";
        // Typing is gathered in each frame's update while LetPlay runs, since it could not be read
        // back afterwards from the input of the last frame.
        show.Theatre.On(
            FrameStage.Update,
            () => typed += string.Concat(Input.Typing.OfType<TextTyped>().Select(each => each.Text))
        );

        show.LetPlay(temper);

        Assert.Equal("Zoë Leeds", typed);
    }

    [Fact]
    public void While_it_plays_the_window_keeps_its_keys_but_not_its_mouse()
    {
        using var show = OpenEmpty();
        var window = new InputQueue();
        // The window must be the source before the child starts, because that is what has to be in
        // place again once the child's object is destroyed.
        Input.Source = window;
        var child = PretendChild.Start(Temper.Quiet, scene: null);

        window.Add(new PointerDown(Vector2.One));
        window.Add(new KeyDown(Key.Escape));
        show.Step();
        // Both events were queued before the same step: the key comes through as Back, and the
        // press does not.
        Assert.True(Input.BackPressed && !Input.IsPressed);

        child.Object.Destroy();
        Assert.Same(window, Input.Source);
    }

    static Rehearsal OpenPicnic(out Picnic picnic, int seed = 1)
    {
        var show = new Rehearsal(new Repertoire().Add("Picnic", () => new Picnic()), seed: seed);
        // The game object exists only once the scene is open, so Find must come after this.
        show.Open("Picnic");
        picnic = Find.First<Picnic>()!;
        return show;
    }

    static Rehearsal OpenEmpty()
    {
        var show = new Rehearsal();
        // An empty cast lets a test put in its own cards, and the name lets a tap load the scene
        // again.
        show.Write("Empty", () => { });
        show.Open("Empty");
        return show;
    }
}
