/*
 * Plays the finger game in rehearsal and checks what a child would see, touch and be asked. Each
 * test has a rehearsal of its own, lets time pass with Play, PlayUntil or LetPlay, and then
 * asserts. The game and its hands are looked up on the stage, so a scene has to be open first. The
 * last test opens none, and checks only how the next show is chosen from the stored list.
 */
using Corvanta.Game.Tests;
using Corvanta.Games.Monsters.MonsterFingerGame.Shows;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

public sealed class MonsterFingerTests
{
    // In virtual pixels.
    const int FarOut = 40;

    static MonsterFinger Game => Find.First<MonsterFinger>()!;

    /// <summary>
    /// The endings 1 to 8 are the numbers that Show.Of tells apart, so every show is played once,
    /// with scenes, lessons and tempers spread over them.
    /// </summary>
    [Theory]
    [InlineData("Monster Finger", "Phoneme Segmentation", Temper.Clever, 1)]
    [InlineData("Monster Finger", "Phoneme Segmentation", Temper.Clumsy, 2)]
    [InlineData("Monster Finger", "Phoneme Segmentation", Temper.Quiet, 3)]
    [InlineData("Monster Finger", "Letter Blends 1", Temper.Clumsy, 4)]
    [InlineData("Monster Finger", "Letter Blends 2", Temper.Quiet, 5)]
    [InlineData("Alien Finger", "Counting Out", Temper.Clever, 6)]
    [InlineData("Alien Finger", "Counting Out", Temper.Clumsy, 7)]
    [InlineData("Alien Finger", "Counting Out", Temper.Quiet, 8)]
    public void Each_of_the_eight_shows_comes_to_its_end(string scene, string competency, Temper temper, int ending)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, row => row.Competency == competency);
        Game.EndingIndex = ending;

        game.Show.LetPlay(temper);

        // The same texts in the same order as the lesson wants them, so a question left out,
        // doubled or swapped fails.
        var questions = Game.Analytics.Questions;
        Assert.Equal(Game.Lesson.Wanted.Select(item => item.Text), questions.Select(question => question.QuestionText));
        Assert.All(questions, question => Assert.Equal(1, question.QuestionCompleted));
    }

    [Fact]
    public void A_double_tap_wakes_one_finger_and_a_later_one_the_next()
    {
        using var game = new GameRehearsal();
        game.Open("Monster Finger");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Game.Guide.Phase == Moment.First);
        var hand = Find.All<Hand>()[0];
        finger.Tap(hand.Object);
        game.Show.Play(1.5f);

        // Three taps so far, yet just one finger may be up. The four seconds give a second one,
        // wrongly woken, time to rise and be counted.
        finger.Tap(hand.Object);
        finger.Tap(hand.Object);
        game.Show.Play(4);
        Assert.Equal(1, hand.Fingers.Count(each => each.IsUp));

        finger.Tap(hand.Object);
        game.Show.Play(1);
        Assert.Equal(2, hand.Fingers.Count(each => each.IsUp));
    }

    [Fact]
    public void A_hand_is_touched_at_the_tips_of_its_fingers_too()
    {
        using var game = new GameRehearsal();
        game.Open("Monster Finger");
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Hand>().Exists(hand => hand.IsOpen));
        var hand = Find.All<Hand>().Find(hand => hand.IsOpen)!;
        var isTouched = false;
        // Listens from here on only, since LetPlay may have touched the hand before.
        hand.Touched += _ => isTouched = true;

        var tip = hand.Fingers[0].Tip;
        new Finger(game.Show).Tap(Aim.World(tip.X, tip.Y));

        Assert.True(isTouched);
    }

    [Fact]
    public void A_hand_that_is_awake_reads_from_left_to_right()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Monster Finger", row => row.Competency == "Phoneme Segmentation");
        var finger = new Finger(game.Show);
        game.Show.PlayUntil(() => Find.All<Hand>().Exists(hand => hand.Role == CueRole.Wanted));
        var hand = Find.All<Hand>().First(hand => hand.Role == CueRole.Wanted);
        // The 1.5 seconds keep two taps from being taken for a double tap, which wakes only one
        // finger.
        while (hand.Fingers.Any(each => !each.IsUp))
        {
            finger.Tap(hand.Object);
            game.Show.Play(1.5f);
        }

        // Sorted by where the tips are and not by the order of the list, so it is the text on the
        // screen that is read.
        var written = hand
            .Fingers.OrderBy(each => each.Tip.X)
            .SelectMany(each => each.Object.AllInChildren<TextRenderer>());
        Assert.Equal(hand.Question.Parts.Select(part => part.Text), written.Select(text => text.Plain));
    }

    [Fact]
    public void Nobody_sees_how_many_fingers_will_be_counted()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Alien Finger");
        game.Show.PlayUntil(() => Find.All<Hand>().Exists(hand => hand.Role == CueRole.Wanted));

        var fingers = Find.All<Hand>().SelectMany(hand => hand.Fingers);
        // Holds for a finger that is not drawn at all, and for one no wider than 1.
        Assert.All(fingers, finger => Assert.False(Sight.Drawn(finger.Object) is { Size.X: > 1 }));
    }

    [Fact]
    public void As_many_fingers_stick_out_of_a_hand_as_it_has_counted()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Alien Finger");
        // TrueForAll is true for an empty list too, so the pattern asks for at least one hand.
        game.Show.LetPlay(Temper.Clever, until: () => Find.All<Hand>() is [_, ..] all && all.TrueForAll(IsOpen));
        game.Show.Play(0.5f);

        foreach (var hand in Find.All<Hand>())
        {
            var body = hand.Object.Child("Body")!;
            // A part sticks out if its box does not fit into that of the palm, grown by FarOut:
            // taking it in then gives a larger box. The palm itself fits, and is not counted.
            var palm = Sight.Drawn(body.Child("Palm")!)!.Value.Grown(FarOut);
            Assert.Equal(
                hand.Question.Parts.Count,
                body.Children.Count(part => Sight.Drawn(part) is { } drawn && palm.Including(drawn) != palm)
            );
        }

        static bool IsOpen(Hand hand) => hand.IsOpen;
    }

    [Fact]
    public void A_testers_menu_holds_the_game_until_play_is_pressed()
    {
        using var game = new GameRehearsal();
        game.Open("Monster Finger");
        var menu = new StageObject("Menu").Add(new Menu(Game, new Toggle(isOn: true), new Toggle(isOn: false)));
        game.Show.Play(5);
        Assert.DoesNotContain(Find.All<Hand>(), hand => hand.Role == CueRole.Wanted);

        menu.StartGame();

        game.Show.PlayUntil(() => Find.All<Hand>().Exists(hand => hand.Role == CueRole.Wanted), atMost: 6);
    }

    /// <summary>
    /// After 1 to 6 only 7 or 8 is left, and a 7 is stored as "1|2|3|4|5|6|7|". After seven shows
    /// the list starts anew with the next one alone. "what?" and 9 are dropped, while 3 is kept and
    /// cannot come again.
    /// </summary>
    [Theory]
    [InlineData("", "12345678", "")]
    [InlineData("1|2|3|4|5|6|", "78", "1|2|3|4|5|6|")]
    [InlineData("1|2|3|4|5|6|7|", "12345678", "")]
    [InlineData("3|what?|9|", "1245678", "3|")]
    public void No_show_comes_again_before_seven_were_seen(string seen, string possible, string kept)
    {
        using var show = new Rehearsal();
        Settings.SetText("END_INDEX", seen);

        var next = MonsterFinger.NextShow();

        Assert.Contains($"{next}", possible);
        Assert.Equal($"{kept}{next}|", Settings.GetText("END_INDEX"));
    }
}
