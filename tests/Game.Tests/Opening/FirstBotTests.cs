/*
 * Plays the first mission areas up to single moments: choosing a pouch, finding a bot, and being
 * offered a game again. Progress is read in two places, the current state of the running
 * TimelineStateMachine and the checkpoint in the save, and both use the same numbers, which is why
 * they are cast and compared. Instance and GameState come in through the static using. Tests that
 * begin later in the story set the checkpoint before they open the scene.
 */
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.MissionArea.SpotTheBot;
using static Corvanta.Dovodizudud.OpeningExperience.MissionArea.TimelineStateMachine;

namespace Corvanta.Game.Tests;

public sealed class FirstBotTests
{
    [Fact]
    public void Nobody_chooses_a_colour_for_a_child_that_has_gone()
    {
        using var game = new GameRehearsal();
        game.Open(OEDataUtility.OE_MISSIONAREA_1);
        // Instance may be null while the scene is starting. The comparison is then false, and the
        // wait simply goes on.
        game.Show.PlayUntil(() => Instance?.currentState == GameState.PouchSelection);
        game.Show.Play(10 * 60);
        Assert.Equal(GameState.PouchSelection, Instance!.currentState);

        var finger = new Finger(game.Show);
        finger.Tap(Aim.World(0, -4));
        game.Show.Play(5);
        finger.Tap(Find.First<FourPouches>()!.Of("yellow").Object);
        game.Show.PlayUntil(() => Instance.currentState > GameState.PouchSelection, atMost: 20);

        Assert.Equal("yellow", Settings.GetText(PouchColor));
    }

    [Fact]
    public void A_pouch_can_be_taken_before_anybody_has_asked_for_it()
    {
        using var game = new GameRehearsal();
        TakeRedPouchUnasked(game);
        game.Show.PlayUntil(() => Instance!.currentState > GameState.PouchSelection, atMost: 8);

        Assert.Equal("red", Settings.GetText(PouchColor));
        // The pouch was tapped before the question, so the question must not be spoken afterwards
        // either.
        Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains("Which pouch"));
    }

    [Fact]
    public void Who_had_taken_its_pouch_when_the_plug_was_pulled_is_not_asked_for_another()
    {
        using var game = new GameRehearsal();
        TakeRedPouchUnasked(game);
        // The choice has to be in the save by now, because the scene is opened again below and can
        // know of it only from there.
        Assert.Equal((int)GameState.PouchShown, OpeningExperienceSaveData.GetInstance().checkPoint);

        game.Open(OEDataUtility.OE_MISSIONAREA_1);
        game.Show.PlayUntil(
            () =>
            {
                // This is checked each time the condition is asked, so a red pouch that shows up
                // even for a moment on the way to the first bot fails the test. Pouches that do
                // not exist yet count as not shown.
                Assert.False(Find.First<FourPouches>()?.Of("red").Object.IsActive ?? false);
                return Instance?.currentState == GameState.Bot01Tappable;
            },
            atMost: 20
        );
        Assert.Equal("red", Settings.GetText(PouchColor));
    }

    /// <summary>
    /// The numbers are the bot's entry, some words of the line spoken about it, and the point to
    /// tap, measured from the hiding piece or from the bot itself.
    /// </summary>
    [Theory]
    [InlineData(OpeningExperienceEventType.Bot03Entry, "two feet", 0, 2.2f)]
    [InlineData(OpeningExperienceEventType.Bot06Entry, "very quiet", 1.2f, 1.3f)]
    public void The_leaf_or_flower_that_hides_a_bot_answers_on_all_its_paper(
        OpeningExperienceEventType entry,
        string said,
        float x,
        float y
    )
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(OEDataUtility.OE_MISSIONAREA_2));
        OEDataUtility.SetCheckpoint(entry);
        game.Show.Open(OEDataUtility.OE_MISSIONAREA_2);
        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains(said)));
        game.Show.Play(8);
        var bot = Find.First<HidingBot>()!;
        // A bot that is inside its hiding place is tapped relative to that piece, any other
        // relative to its own object. ToWorld turns the offset into the place on the stage that
        // the finger needs.
        var place = (bot.IsInside ? bot.Piece : bot.Object).ToWorld(new Vector3(x, y, 0));
        new Finger(game.Show).Tap(Aim.World(place.X, place.Y));
        // The state right after the entry is not enough. It must have gone past that one almost at
        // once, which only an answered tap can bring about in so short a time.
        game.Show.PlayUntil(() => (int)Instance!.currentState > (int)entry + 1, atMost: 1);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_child_has_time_to_find_the_first_bot_by_itself_and_need_not(bool taps)
    {
        using var game = new GameRehearsal();
        game.Open(OEDataUtility.OE_MISSIONAREA_1);
        game.Show.PlayUntil(() => Instance?.currentState == GameState.PouchSelection);
        // Jumps over the choice of a pouch, which this test does not need.
        Instance!.SetCurrentState(GameState.Bot01Tappable);
        game.Show.Play(60);
        Assert.Equal(GameState.Bot01Tappable, Instance.currentState);

        if (taps)
            new Finger(game.Show).Tap(Find.First<HidingBot>()!.Piece);
        // A tap must work within 0.2. Without one the bot still waits at 60 and has been found by
        // 105, the sum of both waits, so the help comes somewhere between the two.
        game.Show.Play(taps ? 0.2f : 45);

        Assert.Equal(GameState.Bot01Tapped, Instance.currentState);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_comes_back_from_a_game_is_offered_it_and_not_taken_there_at_once(bool taps)
    {
        using var game = new GameRehearsal();
        game.Show.Finish(Scenes.Prepare(OEDataUtility.OE_MISSIONAREA_1));
        QuickGame.PutOn(game.Show, static () => true);
        OEDataUtility.SetCheckpoint(OpeningExperienceEventType.Game01Selected);
        game.Show.Open(OEDataUtility.OE_MISSIONAREA_1);
        game.Show.PlayUntil(() => Offered() != null);
        // The offer must stand for this long without starting the game by itself.
        game.Show.Play(30);
        Assert.Equal(GameState.Game01Selected, Instance!.currentState);

        if (taps)
            new Finger(game.Show).Tap(Offered()!.Object);
        // Without a tap the game is started for the child in the end, so that case gets a longer
        // limit.
        game.Show.PlayUntil(
            () => OpeningExperienceSaveData.GetInstance().checkPoint > (int)GameState.Game01Selected,
            atMost: taps ? 20 : 90
        );

        // Options may be on the stage and inactive. Null means that none is shown yet.
        static STBOptionController? Offered() => Find.All<STBOptionController>().Find(option => option.Object.IsActive);
    }

    /// <summary>
    /// Taps the red pouch as soon as the yellow one is showing and a short moment has passed, which
    /// is before the question is spoken. It returns right after the tap, and the callers play on
    /// from there.
    /// </summary>
    static void TakeRedPouchUnasked(GameRehearsal game)
    {
        game.Open(OEDataUtility.OE_MISSIONAREA_1);
        game.Show.PlayUntil(() => Find.First<FourPouches>()?.Of("yellow").Object.IsActive ?? false);
        game.Show.Play(0.5f);
        new Finger(game.Show).Tap(Find.First<FourPouches>()!.Of("red").Object);
    }
}
