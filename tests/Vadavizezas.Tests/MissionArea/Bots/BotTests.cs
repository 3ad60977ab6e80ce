/*
 * Plays bots through taps, hops, flights and offers in a built area, and checks where they end and
 * whether a tap finds them. Each test builds its own Playground, scrolls to a bot with Visit, and
 * then taps with the Finger or calls the bot itself. Time is moved on by Step, Play and PlayUntil,
 * so the waits between the actions are part of what is checked. Playground stands in as the
 * search, and its Found list shows which bots reported a tap.
 */
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.MissionArea;

namespace Corvanta.Vadavizezas.Tests.MissionArea;

public sealed class BotTests
{
    [Fact]
    public void Taps_on_its_piece_show_a_bot_then_send_it_elsewhere_then_bring_it_out()
    {
        // The interval of 99 keeps the bot from giving itself away meanwhile, so that it is the
        // tap that switches the collider on.
        using var ground = new Playground(new() { generateAllHidden = true, glimpseInterval = new(99, 99) });
        var bot = ground.Visit(ground.Generator.Bots.ElementAt(2));
        // The first piece is remembered because TagData names another one after the hop.
        var (first, touch) = (bot.TagData!, bot.Object.Need<Collider>());
        Assert.False(touch.Enabled);

        ground.Finger.Tap(first);
        ground.Show.Play(.5f);
        Assert.True(touch.Enabled);
        Assert.Same(first, bot.TagData);

        // The bot has to be hidden again before the second tap, which is meant for the piece.
        ground.Show.PlayUntil(() => !touch.Enabled);
        ground.Finger.Tap(first);
        Assert.True(bot.IsMoving);
        // This second jump is asked for in the middle of the first. There must still be one clean
        // ending: a new piece, the old one free, and a face within the picture.
        bot.Jump(first: false);
        ground.Show.PlayUntil(() => !bot.IsMoving);
        Assert.NotSame(first, bot.TagData);
        Assert.False(first.Object.Need<SceneryPiece>().IsOccupied);
        Assert.True(Screen.Bounds.Contains(Playground.FaceOf(bot)));

        ground.Show.PlayUntil(() => !touch.Enabled);
        ground.Finger.Tap(bot.TagData!);
        ground.Show.PlayUntil(() => bot.IsGivingOption, atMost: 4);
        Assert.Equal([bot], ground.Found);
    }

    [Fact]
    public void A_hidden_bot_gives_itself_away_and_can_be_caught_at_it()
    {
        using var ground = new Playground(new() { generateAllHidden = true });
        var bot = ground.Visit(ground.Generator.Bots.First());
        // Nothing is tapped before this, so the collider can only come on through the bot's own
        // glimpse.
        ground.Show.PlayUntil(() => bot.Object.Need<Collider>().Enabled, atMost: 6);
        ground.Show.Play(.8f);
        ground.Finger.Tap(Playground.FaceOf(bot));
        Assert.Equal([bot], ground.Found);
    }

    [Fact]
    public void A_bot_leans_no_further_than_the_piece_that_is_shaken()
    {
        using var ground = new Playground(new() { generateAllHidden = true });
        var hideout = new Hideout(ground.Visit(ground.Generator.Bots.First()).TagData!);
        // The lean is measured against the angle at rest, which need not be zero. The bound is
        // checked on each of the 50 frames, since a look at the end would miss an overshoot in
        // between.
        var upright = hideout.Lean;
        hideout.Shake(twice: true);
        for (var frame = 0; frame < 50; frame++)
        {
            ground.Show.Step();
            Assert.InRange(hideout.Lean - upright, -6, 6);
        }
    }

    /// <summary>
    /// The two moments cut the hop right after its start and well into it.
    /// </summary>
    [Theory]
    [InlineData(.05f)]
    [InlineData(.6f)]
    public void A_bot_whose_hop_was_cut_short_by_an_offer_can_be_found_afterwards(float secondsIntoTheHop)
    {
        using var ground = new Playground();
        var (hopper, other) = (ground.Visit(ground.Generator.Bots.First()), ground.Generator.Bots.Last());
        hopper.Jump(first: true);
        ground.Show.Play(secondsIntoTheHop);
        // The offer is made for the other bot, so the hopper is among those hidden while it is
        // still moving.
        ground.Generator.HideBots(other);
        ground.Show.Play(1);
        ground.Generator.ShowBots();
        ground.Show.Play(1);
        // Six bots need six pieces. A hop that kept its old piece as well as the new one would
        // make seven, and one that lost its piece would leave five.
        Assert.Equal(6, Find.All<SceneryPiece>().Count(piece => piece.IsOccupied));
        // FaceOf looks at the piece and not at the bot, so the tap succeeds only if the hopper
        // really sits in the piece that it claims.
        ground.Finger.Tap(Playground.FaceOf(hopper));
        Assert.Equal([hopper], ground.Found);
    }

    [Fact]
    public void A_waiting_bot_points_at_its_games_at_once_and_then_ever_more_seldom_until_one_is_chosen()
    {
        using var ground = new Playground();
        var bot = ground.Visit(ground.Generator.Bots.First());
        ground.Finger.Tap(bot);
        ground.Show.Play(65);
        bot.StopOptionScaf();
        ground.Show.Play(30);
        // The gaps are 10, 12, 12 and 23 seconds. A further gap of 23 would give a hint at second
        // 81, within the 30 seconds played after the stop, so the list also proves that the
        // pointing has ended.
        Assert.Equal([1, 11, 23, 35, 58], ground.Hints.Where(hint => hint.Option == 1).Select(hint => hint.Second));
    }

    [Fact]
    public void A_kicked_bot_without_a_free_piece_stays_in_the_open()
    {
        using var ground = new Playground();
        var bot = ground.Visit(ground.Generator.Bots.First());
        bot.OpenAirFirstScreen();
        ground.Show.Play(3);
        // Pieces of a hundredth of their size offer no place to hide. They shrink after the three
        // seconds, when the bot has already come out.
        Find.All<SceneryPiece>().ForEach(piece => piece.Object.LocalScale = new(.01f));
        bot.JumpToOffScreenObjects();
        ground.Show.Play(1);
        // The tap goes to the bot itself, because FaceOf would point at a piece.
        ground.Finger.Tap(bot);
        Assert.Equal([bot], ground.Found);
    }

    [Fact]
    public void A_bot_that_has_beckoned_from_the_edge_is_back_in_its_piece()
    {
        using var ground = new Playground();
        var bot = ground.Visit(ground.Generator.Bots.First());
        var home = bot.TagData;
        var beckoning = bot.StartRoutine(bot.MoveBotToEdge(new(7, 0, 0)));
        // Reaching the edge is checked on its own. Otherwise a bot that never left its piece would
        // pass the rest.
        ground.Show.PlayUntil(() => bot.Object.Position.X > 6.99f, atMost: 3);
        ground.Show.PlayUntil(() => beckoning.IsOver, atMost: 10);
        Assert.Same(home, bot.TagData);
        ground.Finger.Tap(Playground.FaceOf(bot));
        Assert.Equal([bot], ground.Found);
    }

    [Fact]
    public void A_bot_that_waves_from_the_edge_can_be_caught()
    {
        using var ground = new Playground();
        var bot = ground.Visit(ground.Generator.Bots.First());
        bot.StartRoutine(bot.MoveBotToEdge(new(4, 0, 0)));
        ground.Show.PlayUntil(() => bot.Animator.StateName == "EdgeScreen", atMost: 6);
        ground.Show.Play(.3f);
        // The bot is away from its piece here, so it is tapped where it stands.
        ground.Finger.Tap(bot);
        Assert.Equal([bot], ground.Found);
    }

    [Fact]
    public void A_flight_into_a_pouch_sparkles_and_then_ends_behind_its_front()
    {
        using var ground = new Playground();
        var (bot, calls) = (ground.Visit(ground.Generator.Bots.First()), new List<string>());
        bot.MoveToPouch(
            new(5, 3, 0),
            sortOrder: 30,
            finalOrder: 20,
            () => calls.Add("arrived"),
            () => calls.Add("sparkle")
        );
        ground.Show.Play(3);
        // The sparkle comes before the arrival, although its callback is handed over last.
        Assert.Equal(["sparkle", "arrived"], calls);
        Assert.Equal(0, Vector3.Distance(new(5, 3, 0), bot.Object.Position), .01f);
        // The flight is given order 30 and the end 20, so a bot left at its flying order fails
        // here.
        Assert.Equal(20, bot.Object.Need<SortingGroup>().Order);
    }

    [Fact]
    public void A_running_bot_is_gone_within_seconds_however_slow_its_tuning()
    {
        // With a speed of zero the runner would stay for good if nothing but the tuning moved it.
        // It must still be on screen after 2 seconds and gone after 5, which leaves the batch of
        // six.
        using var ground = new Playground(new() { speedForRunningBot = new(0, 0) });
        ground.Generator.InitARunningBot();
        ground.Show.Play(2);
        Assert.True(BotGenerator.IsOnScreen(Find.Named("Area")!.AllInChildren<Bot>()[^1].Object.Position));
        ground.Show.Play(3);
        Assert.Equal(6, Find.All<Bot>().Count);
    }

    [Fact]
    public void A_tap_catches_a_running_bot()
    {
        using var ground = new Playground();
        ground.Generator.InitARunningBot();
        // The runner is not listed in Bots, so taking the batch away leaves just it. Single fails
        // if there is none or more than one.
        var runner = Find.All<Bot>().Except(ground.Generator.Bots).Single();
        ground.Show.Play(1.2f);
        ground.Finger.Tap(runner);
        Assert.Equal([runner], ground.Found);
    }

    [Fact]
    public void The_puzzle_bot_makes_way_for_new_bots_when_the_child_drags_on()
    {
        using var ground = new Playground(new() { showPuzzleBot = true });
        ground.Generator.OnGameSuccessEventCompleted();
        var patch = Find.All<Bot>().Single(bot => bot.IsPuzzleBot);
        ground.Show.PlayUntil(() => patch.IsInteractable, atMost: 4);
        Assert.True(BotGenerator.IsOnScreen(patch.Object.Position));
        // The finger pulls 500 pixels to the left, which is what sends the puzzle bot off.
        ground.Finger.Drag(new Vector2(1400, 1000), new Vector2(900, 1000));
        ground.Show.Play(3);
        Assert.Equal(1, ground.PuzzleBotsLeft);
        // Comparing whole sets shows both that the puzzle bot is gone and that no bot exists
        // outside the new batch. Order does not matter.
        Assert.Equal(ground.Generator.Bots.ToHashSet(), Find.All<Bot>().ToHashSet());
        ground.Finger.Tap(ground.Visit(ground.Generator.Bots.First()));
        Assert.Single(ground.Found);
    }

    [Fact]
    public void Bots_that_wait_to_be_found_make_no_garbage()
    {
        using var ground = new Playground(new() { generateAllPlain = true });
        ground.Visit(ground.Generator.Bots.First());
        // The first seconds may allocate while things settle, so they are played before the
        // measuring begins.
        ground.Show.Play(5);
        Assert.Equal(0, Garbage.Of(() => ground.Show.Step(30)));
    }
}
