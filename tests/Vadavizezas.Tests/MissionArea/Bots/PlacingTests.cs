/*
 * Checks where the generator puts its bots: how a batch is spread, that a new one appears out of
 * sight, that one waits in the first view, and that each can be scrolled to, touched and seen. The
 * random seed is set before a batch is made, so a failure can be repeated from the seed in its
 * message. CheckReach does the work for one area and leans on ShareOfFaceSeen, which compares two
 * pictures of the screen.
 */
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Look;
using Corvanta.MissionArea;

namespace Corvanta.Vadavizezas.Tests.MissionArea;

public sealed class PlacingTests
{
    public static TheoryData<int> Areas => [.. Enumerable.Range(0, AreaListing.AreaNames.Count)];

    [Fact]
    public void Every_bot_of_the_first_area_can_be_scrolled_to_and_touched() => CheckReach(area: 0, seeds: 4);

    /// <summary>
    /// Explicit keeps this long run out of the usual one; it has to be asked for.
    /// </summary>
    [Theory(Explicit = true), MemberData(nameof(Areas))]
    public void Every_bot_of_every_area_can_be_scrolled_to_and_touched(int area) => CheckReach(area, seeds: 12);

    [Fact]
    public void A_batch_has_six_bots_on_six_screens_and_only_the_fifth_is_hidden()
    {
        using var ground = new Playground();
        var bots = ground.Generator.Bots.ToList();
        var screens = bots.Select(bot =>
            ground.Manager.ScreenSegmenter.GetScreenForPosition(bot.TagData!.Object.Position.X)
        );
        // The bots come in order from left to right, one to a screen, with screen 0 as the fourth.
        Assert.Equal([-3, -2, -1, 0, 1, 2], screens);
        Assert.Equal([bots[4]], bots.Where(bot => bot.State == BotState.HIDDEN));
    }

    [Fact]
    public void After_a_game_a_new_batch_takes_the_place_of_the_old_out_of_sight()
    {
        using var ground = new Playground();
        for (var game = 0; game < 6; game++)
        {
            // Each round looks at another place in the batch, so the new bots have to keep out of
            // six different views.
            ground.Visit(ground.Generator.Bots.ElementAt(game));
            ground.Generator.OnGameSuccessEventCompleted();
            ground.Show.Step();
            Assert.Equal(6, Find.All<Bot>().Count);
            Assert.Equal(6, Find.All<SceneryPiece>().Count(piece => piece.IsOccupied));
            Assert.Null(ground.Generator.FindBotsOnScreen(pickLeft: true));
        }
    }

    [Fact]
    public void A_child_from_home_meets_a_bot_in_its_first_view()
    {
        using var ground = new Playground();
        // The view has to be set before the batches are made, since they are placed by it.
        ground.Generator.FirstView = IntroManager.WayIn;
        for (var seed = 0; seed < 20; seed++)
        {
            RandomGenerator.SetSeed(seed);
            ground.Generator.InitializeBots(fromGame: false);
            Assert.Contains(ground.Generator.Bots, bot => MathF.Abs(bot.Object.Position.X - IntroManager.WayIn) < 7);
            Assert.Equal(6, ground.Generator.BotCount);
        }

        // This works on the batch of the last seed, 19, and must bring exactly one bot into the
        // open.
        ground.Generator.StartRoutine(ground.Generator.ManageFirstScreen(openToHide: true));
        ground.Show.Play(4);
        var inTheOpen = ground.Generator.Bots.Single(bot => bot.State == BotState.OPEN);
        Assert.Equal(IntroManager.WayIn, inTheOpen.Object.Position.X, 7f);
    }

    static void CheckReach(int area, int seeds)
    {
        using var ground = new Playground(new() { generateAllPlain = true }, area);
        for (var seed = 0; seed < seeds; seed++)
        {
            RandomGenerator.SetSeed(seed);
            // Odd seeds make the batch as after a game and even ones as on arrival. Four seeds
            // thus check 24 bots, half of them each way.
            ground.Generator.InitializeBots(fromGame: seed % 2 == 1);
            Assert.Equal(6, ground.Generator.BotCount);
            foreach (var bot in ground.Generator.Bots)
            {
                // The frame's leaves move faster than the scenery, and cover any place at some moment.
                var isSeen = new[] { 0f, -2, 2 }.Any(offset => ShareOfFaceSeen(ground.Visit(bot, offset)) >= .5f);
                // Any stops at the first offset that shows half the face, or ends at 2, and leaves
                // the view there. The face has to be read after that, or it would belong to
                // another view.
                var face = Playground.FaceOf(bot);
                var where = $"{bot.Object.Name} in {bot.TagData!.Object.Name}, seed {seed}, at {face}";
                Assert.True(Screen.Bounds.Grown(-70).Contains(face), $"Out of the picture: {where}");
                Assert.True(Picking.Front(face)?.Object == bot.Object, $"Out of reach: {where}");
                Assert.True(isSeen, $"Covered: {where}");
            }
        }
    }

    static float ShareOfFaceSeen(Bot bot)
    {
        var face = Box.Around(
            Camera.Main.ToScreen(bot.Animator.Object.Need<Actor>().PlaceOf("face")),
            new(40 * bot.Height)
        );
        using var with = Capture.OfScreen(face);
        // No frame is stepped between the two pictures, so nothing but the bot's own drawing can
        // differ.
        bot.Animator.Object.Need<Actor>().Enabled = false;
        using var without = Capture.OfScreen(face);
        bot.Animator.Object.Need<Actor>().Enabled = true;
        // Four values make one pixel. A pixel that changes when the bot is gone is one where it
        // was seen: 60 changed out of 100 give .6, which passes the limit of .5.
        var pixels = with.ReadPixels().Chunk(4).Zip(without.ReadPixels().Chunk(4));
        return (float)pixels.Average(pair => pair.First.SequenceEqual(pair.Second) ? 0 : 1);
    }
}
