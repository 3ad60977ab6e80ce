using Corvanta.Game.Tests;
using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

public sealed class EnergyGirlTests
{
    /// <summary>No lesson has such words.</summary>
    [Fact]
    public void A_word_of_two_sounds_is_flown_free_like_any_other()
    {
        using var game = new Flying();
        game.Manager.CurrentData.ForEach(word => word.Phonemes = word.Phonemes[..2]);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal(2, game.Path.Set.Count);
        Assert.All(game.Manager.Analytics.Questions, question => Assert.Equal(1, question.QuestionCompleted));
    }

    [Fact]
    public void Words_without_a_loop_are_left_out_and_with_none_the_game_leaves()
    {
        using var game = new Flying([Word("a", "a"), Word("stamp", "s", "t", "a", "m", "p")]);

        game.Show.PlayUntil(() => game.Manager.Back.IsLeaving);

        Assert.Equal(2, game.Show.Take(Severity.Warning).Count(line => line.Contains("no loop")));
    }

    [Theory]
    [InlineData(28, 28, 0)]
    [InlineData(70, 110, 1)]
    public void Let_go_past_the_bound_she_finishes_the_segment(float letGoAt, float restsAt, int segment)
    {
        using var game = new Flying().OnTheLoop();

        game.LetGoAt(letGoAt);
        game.Show.Play(0.6f);

        Assert.Equal((restsAt, segment), (game.Girl.TotalAmountMoved, game.Girl.CurrentMoveSegment));
        Assert.Equal(segment == 0 ? BallLook.Idle : BallLook.Complete, game.Path.CurriculumBalls[0].Look);
        Assert.True(InputController.InputAvailable);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    public void A_lantern_on_which_she_was_let_go_is_lit_also_for_who_comes_back(int frames)
    {
        using var game = new GameRehearsal();
        var path = Open().GameElements;
        var finger = new Finger(game.Show);

        finger.Press(Camera.Main.ToScreen(path.PlaceAt(0)));
        finger.MoveTo(Camera.Main.ToScreen(path.PlaceAt(path.Set.MiddleOf(0))), frames);
        finger.Release();
        game.Show.Play(2);
        Assert.Equal(BallLook.Complete, path.CurriculumBalls[0].Look);

        game.Restart();
        var again = Open();
        Assert.Equal(1, again.EnergyGirl.CurrentMoveSegment);
        Assert.Equal(BallLook.Complete, again.GameElements.CurriculumBalls[0].Look);

        GameEventManager Open()
        {
            EveryChildTests.Open(game, "Energy Girl", 0);
            game.Show.PlayUntil(() => InputController.InputAvailable);
            return Find.First<GameEventManager>()!;
        }
    }

    [Fact]
    public void For_a_child_that_has_gone_she_is_led_to_one_lantern_only()
    {
        using var game = new Flying().OnTheLoop();

        game.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);

        Assert.Equal(1, game.Girl.CurrentMoveSegment);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_tap_however_slow_flies_her_to_the_next_lantern_and_in_later_rounds_all_the_way(float seconds)
    {
        using var game = new Flying().OnTheLoop();

        game.Finger.Press(game.Grip);
        game.Show.Play(seconds);
        game.Finger.Release();
        game.Show.PlayUntil(() => InputController.InputAvailable);
        Assert.Equal((110, 1), (game.Girl.TotalAmountMoved, game.Girl.CurrentMoveSegment));
        // Who leaves now has not refused the game.
        Assert.True(game.Manager.Bookmark.HasTried);

        game.Girl.KnowsTheWay = true;
        game.Finger.Tap(game.Grip);
        game.Show.PlayUntil(() => game.Path.InTransition, atMost: 6);
    }

    [Fact]
    public void From_lantern_to_lantern_the_sounds_of_the_word_are_seen_and_heard_in_order()
    {
        using var game = new Flying().OnTheLoop();
        var sounds = game.Manager.CurrentData[0].Phonemes;
        game.Show.Take(Severity.Info);

        for (var flown = 0; flown < sounds.Count; flown++)
        {
            game.Show.PlayUntil(() => InputController.InputAvailable);
            Assert.Equal(sounds[flown].Text, game.Path.CurriculumBalls[flown].Text.Plain);
            game.Finger.Tap(game.Grip);
            game.Show.Play(0.5f);
            var heard = game.Show.Take(Severity.Info).Last(line => line.Contains("Curriculum: "));
            Assert.EndsWith($": {sounds[flown].Audio!.Name}", heard);
        }
    }

    [Fact]
    public void Finishing_the_last_segment_alone_keeps_the_gate_shut_for_the_replay()
    {
        using var game = new Flying().OnTheLoop();
        game.Girl.CurrentMoveSegment = 2;

        game.LetGoAt(330);
        game.Show.Play(1);

        Assert.True(game.Path.InTransition);
        Assert.False(InputController.InputAvailable);
    }

    [Theory]
    [InlineData(-70, true, true)]
    [InlineData(-72, false, false)]
    [InlineData(15, false, true)]
    public void She_follows_at_once_but_not_backwards_or_too_fast(float pixels, bool flies, bool staysOpen)
    {
        using var game = new Flying().OnTheLoop();

        game.Finger.Press(game.Grip);
        game.Finger.MoveTo(game.Grip + new Vector2(pixels, 0));

        Assert.Equal((flies, staysOpen), (game.Girl.TotalAmountMoved > 0, InputController.InputAvailable));
        game.Show.PlayUntil(() => InputController.InputAvailable, atMost: 6);
    }

    // What it lags behind its finger, a pointer makes up for when that lifts.
    [Fact]
    public void A_short_flick_is_no_faster_than_the_finger()
    {
        using var game = new Flying().OnTheLoop();
        var (start, step) = (game.Grip, new Vector2(-44, 0));

        game.Finger.Press(start);
        game.Finger.MoveTo(start + 2 * step, frames: 2);
        Input.Feed(new PointerMove(start + 3 * step));
        Input.Feed(new PointerUp(start + 3 * step));
        game.Show.Step();

        Assert.True(game.Girl.SuccessfullyDragged);
        Assert.False(Sounds.SFX_Woosh.IsPlaying());
    }

    [Fact]
    public void Who_pulls_where_she_no_longer_is_hears_her_call()
    {
        using var game = new Flying().OnTheLoop();

        game.Finger.Drag(game.Path.CurriculumBalls[1], game.Path.CurriculumBalls[2]);

        game.Show.PlayUntil(() => Sounds.Dialogue_HelpMeFly.IsPlaying(), atMost: 5);
    }

    [Fact]
    public void Who_trembles_while_it_flies_her_has_not_lost_her()
    {
        using var game = new Flying().OnTheLoop();
        // She says what there is to do.
        game.Show.Play(5);
        game.Show.Take(Severity.Info);

        game.Finger.Press(game.Grip);
        foreach (var (degrees, frames) in new[] { (30, 15), (26, 1), (45, 10) })
            game.Finger.MoveTo(Camera.Main.ToScreen(game.Path.PlaceAt(degrees)), frames);
        game.Show.Play(3);

        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => line.Contains(" Imani: "));
    }

    [Fact]
    public void She_waits_by_a_finger_that_rests_and_has_not_lost_it()
    {
        using var game = new Flying().OnTheLoop();

        game.Finger.Press(game.Grip);
        game.Finger.MoveTo(Camera.Main.ToScreen(game.Path.PlaceAt(40)), frames: 15);
        game.Show.Play(3);

        Assert.InRange(game.Girl.TotalAmountMoved, 40, 55);
        Assert.False(game.Girl.IsAstray);
    }

    [Fact]
    public void A_tapped_lantern_says_its_sound_but_not_while_she_is_flown()
    {
        using var game = new Flying().OnTheLoop();
        var lanterns = game.Path.CurriculumBalls;

        game.Finger.Tap(lanterns[1]);
        Assert.True(AudioHandler.IsCurriculumPlaying());
        game.Finger.Press(game.Grip);
        game.Finger.MoveTo(game.Grip - new Vector2(40, 0));
        new Finger(game.Show, id: 1).Tap(lanterns[2]);
        game.Show.Play(0.1f);

        Assert.Equal(1, lanterns[2].Object.LocalScale.X);
    }

    [Fact]
    public void After_a_stray_tap_hint_and_hand_still_come_and_leave_her_at_the_start()
    {
        using var game = new Flying().OnTheLoop();
        game.Finger.Tap(Aim.World(0, 0));

        game.Show.PlayUntil(() => game.Path.ShowsGuides, atMost: 60);
        game.Show.PlayUntil(() => game.Girl.TotalAmountMoved > 105, atMost: 60);
        game.Show.PlayUntil(() => game.Girl.TotalAmountMoved == 0, atMost: 5);

        Assert.Equal((0, 0), (game.Girl.TotalAmountMoved, game.Girl.CurrentMoveSegment));
        Assert.Equal(BallLook.Idle, game.Path.CurriculumBalls[0].Look);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 60)]
    [InlineData(20, 0)]
    [InlineData(20, 60)]
    public void Who_begins_while_it_is_shown_how_is_not_thrown_back(float shown, float pixels)
    {
        using var game = new Flying().OnTheLoop();
        game.Show.PlayUntil(() => game.Manager.Hand.IsShowing, atMost: 90);
        game.Show.PlayUntil(() => game.Girl.TotalAmountMoved >= shown, atMost: 20);

        game.Finger.Drag(game.Grip, game.Grip - new Vector2(pixels, 0));
        var flown = game.Girl.TotalAmountMoved;
        game.Show.Play(8);

        Assert.InRange(game.Girl.TotalAmountMoved, Math.Max(flown, 1), 360);
        Assert.False(game.Manager.Guide.IsHeldBack);
    }

    [Fact]
    public void A_child_who_has_flown_gets_hints_but_never_the_hand()
    {
        using var game = new Flying().OnTheLoop();
        game.Finger.Drag(game.Grip, game.Grip - new Vector2(60, 0));

        for (var hint = 0; hint < 2; hint++)
        {
            game.Show.PlayUntil(() => game.Path.ShowsGuides || game.Manager.Hand.IsShowing, atMost: 60);
            Assert.False(game.Manager.Hand.IsShowing);
            game.Show.PlayUntil(() => !game.Path.ShowsGuides);
        }
    }

    [Fact]
    public void The_letters_of_one_sound_light_up_together()
    {
        using var game = new Flying();
        var (reveal, ship) = (game.Manager.Reveal, Word("ship", "sh", "i", "p"));
        ship.Phonemes.ForEach(phoneme => phoneme.Audio = game.Manager.CurrentData[0].Audio);
        var showing = reveal.StartRoutine(reveal.Show(ship));
        List<string> lit = [];

        for (; !showing.IsOver; game.Show.Step())
            lit.Add(string.Concat(reveal.Pieces.Where(IsSwollen).Select(piece => piece.Plain)));

        Assert.Equal(["sh", "i", "p"], lit.Where(letters => letters != "").Distinct());

        static bool IsSwollen(TextRenderer letter) => letter.Object.LocalScale.X > 1.05f;
    }

    [Fact]
    public void The_halves_of_a_blend_join_and_its_picture_grows()
    {
        var blend = Word("sw", "s", "w");
        using var game = new Flying([blend], competency: "Early LETTER Blends 2");
        var reveal = game.Manager.Reveal;
        var showing = reveal.StartRoutine(reveal.Show(blend));
        var (left, right) = (reveal.Pieces[0], reveal.Pieces[1]);
        Assert.True(Gap() > 0.5f);

        game.Show.PlayUntil(() => showing.IsOver);

        Assert.Equal(0, Gap(), 0.01f);
        Assert.Equal(1, reveal.Picture.LocalScale.X, 0.01f);

        float Gap() => right.Object.LocalPosition.X - left.Object.LocalPosition.X - (left.Width + right.Width) / 2;
    }

    static StandardCurriculumData Word(string text, params string[] sounds) =>
        new(text, null, null, null) { Phonemes = [.. sounds.Select(sound => new StandardPhonemeData(sound, null))] };

    /// <summary>The game with words of three sounds, unless it is given others.</summary>
    sealed class Flying : IDisposable
    {
        readonly GameRehearsal game = new();

        public Flying(List<StandardCurriculumData>? words = null, string competency = "")
        {
            game.Open("Energy Girl");
            (Manager, Finger) = (Find.First<GameEventManager>()!, new Finger(Show));
            if (words != null)
                Manager.PrepareCurriculum(
                    new Lesson(
                        new GameData { Competency = competency },
                        [.. words.Select(word => new Question(word, [], []))]
                    )
                );
        }

        public GameEventManager Manager { get; }

        public Finger Finger { get; }

        public Rehearsal Show => game.Show;

        public EnergyGirl Girl => Manager.EnergyGirl;

        public GameElements Path => Manager.GameElements;

        public Vector2 Grip => Camera.Main.ToScreen(Girl.Place);

        public Flying OnTheLoop()
        {
            Show.PlayUntil(() => !Path.InTransition);
            return this;
        }

        public void LetGoAt(float degrees)
        {
            Finger.Press(Grip);
            Girl.FlyTo(degrees);
            Finger.Release();
        }

        public void Dispose() => game.Dispose();
    }
}
