using Corvanta.Game.Tests;

namespace Corvanta.Games.Beetles.CleanBotGame;

public sealed class CleanBotTests
{
    [Fact]
    public void Each_question_is_written_down_by_its_word()
    {
        using var game = new GameRehearsal();
        game.Open("Clean Bot");

        game.Show.LetPlay(Temper.Clever);

        var board = Find.First<CleaningGame>()!;
        Assert.Equal(
            board.Lesson.Wanted.Select(word => word.Text).Order(),
            board.Analytics.Questions.Select(question => question.QuestionText).Order()
        );
    }

    [Theory]
    [InlineData("Clean Bot")]
    [InlineData("Holiday Bot")]
    public void Without_words_it_leads_back(string scene)
    {
        using var game = new GameRehearsal();
        game.Show.Open(scene);

        game.Show.PlayUntil(() => Find.First<CleaningGame>()!.Back.IsLeaving, atMost: 5);

        Assert.Single(game.Show.Take(Severity.Warning));
    }

    [Fact]
    public void Nothing_can_be_brought_before_its_word_has_been_said()
    {
        using var game = new GameRehearsal();
        game.Open("Clean Bot");
        game.Show.PlayUntil(() => Find.First<CleaningGame>()!.Guide.HasSaid(Moment.Task));
        var finger = new Finger(game.Show);

        while (Find.All<Hanging>().TrueForAll(thing => thing.Role == CueRole.Toy))
        {
            finger.Drag(Find.All<Hanging>()[0].Handle, Aim.World(-4, -1));
            game.Show.Play(0.3f);
        }
        game.Show.LetPlay(Temper.Clever);

        Assert.All(Find.First<CleaningGame>()!.Analytics.Questions, question => Assert.Equal("1", question.Accuracy));
    }

    [Theory]
    [InlineData("Clean Bot")]
    [InlineData("Holiday Bot")]
    public void What_is_not_asked_for_yet_sleeps_from_the_right_answer_on(string scene)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        var board = Find.First<CleaningGame>()!;
        game.Show.LetPlay(
            Temper.Clever,
            until: () => board.Analytics.Questions.Exists(each => each.QuestionCompleted == 1)
        );
        game.Show.Play(0.1f);

        Assert.All(Find.All<Hanging>(), thing => Assert.False(thing.Draggable));
        Assert.Equal(2, Find.All<Hanging>().Count(thing => thing.IsDim));
    }

    [Fact]
    public void A_thing_that_was_wrong_stays_on_the_line_and_counts_once()
    {
        using var game = new GameRehearsal();
        game.Open("Clean Bot");
        game.Show.PlayUntil(() => Find.All<Hanging>().Exists(thing => thing.Role == CueRole.Wrong));
        var wrong = Find.All<Hanging>().First(thing => thing.Role == CueRole.Wrong);
        var (x, y) = (TidyRoom.Robot.X, TidyRoom.Robot.Y + 2);

        // Caught again at once, and once more from the line.
        foreach (var pause in new[] { 0.3f, 8, 0 })
        {
            new Finger(game.Show).Drag(wrong.Handle, Aim.World(x, y));
            game.Show.Play(pause);
        }
        game.Show.LetPlay(Temper.Clever);

        Assert.Equal("0.67", Find.First<CleaningGame>()!.Analytics.Questions[0].Accuracy);
    }

    [Theory]
    [InlineData(Temper.Clever)]
    [InlineData(Temper.Guessing)]
    public void The_robot_has_a_lamp_for_each_sound_and_notes_only_what_it_wants(Temper temper)
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Clean Bot", row => row.Competency == "Phoneme Segmentation");
        var played = Find.First<CleaningGame>()!;
        HashSet<string> faults = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(temper);

        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Look()
        {
            if (played.AskedNow?.Wanted is not { } word || !played.IsChoosing)
                return;
            var lamps = Find.First<SoundLamps>()!.Object.AllInChildren<SpriteRenderer>().Count;
            if (lamps != word.Phonemes.Count)
                faults.Add($"\"{word.Text}\" has {lamps} lamps.");
            if (Find.Named("Note")!.Get<TextRenderer>()!.Plain is not "" and var note && note != word.Text)
                faults.Add($"\"{note}\" is noted, and \"{word.Text}\" is wanted.");
        }
    }

    [Fact]
    public void Who_taps_the_robot_again_and_again_hears_each_time_the_whole_word()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Clean Bot", row => row.Competency == "Phoneme Segmentation");
        game.Show.PlayUntil(() => Find.All<Hanging>().Exists(thing => thing.Role == CueRole.Wanted));
        var word = Find.First<CleaningGame>()!.AskedNow!.Wanted;
        game.Show.Play(2);
        game.Show.Take(Severity.Info);

        for (var tap = 0; tap < 12; tap++)
        {
            new Finger(game.Show).Tap(Find.Named("Robot")!);
            game.Show.Play(2.5f);
        }
        game.Show.Play(4);

        var heard = game.Show.Take(Severity.Info).Where(line => line.Contains("Curriculum: ")).ToList();
        Assert.NotEmpty(heard);
        Assert.All(
            heard.Chunk(word.Phonemes.Count),
            sounds =>
                Assert.Equal(
                    word.Phonemes.Select(phoneme => phoneme.Audio!.Name),
                    sounds.Select(line => line.Split(": ")[^1])
                )
        );
    }

    [Fact]
    public void Who_has_brought_another_number_sees_as_many_apples_as_the_elf_wants()
    {
        using var game = new GameRehearsal();
        game.Open("Holiday Bot");
        game.Show.PlayUntil(() => Find.All<Hanging>().Exists(thing => thing.Role == CueRole.Wrong));
        var (card, board) = (Find.Named("Apples")!.Get<SpriteRenderer>()!, Find.First<CleaningGame>()!);
        Assert.Null(card.Sprite);

        var wrong = Find.All<Hanging>().First(thing => thing.Role == CueRole.Wrong);
        new Finger(game.Show).Drag(wrong.Handle, Find.Named("Elf")!);
        game.Show.Play(1);

        Assert.Equal(board.AskedNow!.Wanted.Image, card.Sprite);
        Assert.NotNull(card.Sprite);
        Assert.All(
            ["Elf", "Door", "Bag", "Present"],
            name => Assert.False(Sight.Extent(card.Object).Overlaps(Sight.Extent(Find.Named(name)!)), name)
        );
    }

    [Theory]
    [InlineData("Clean Bot", "Robot")]
    [InlineData("Clean Bot", "Bucket")]
    [InlineData("Holiday Bot", "Elf")]
    [InlineData("Holiday Bot", "Bag")]
    public void Who_taps_a_thing_and_then_the_helper_or_its_basket_brings_it_if_it_is_right(string scene, string place)
    {
        using var game = new GameRehearsal();
        game.Open(scene);
        game.Show.PlayUntil(() => Find.All<Hanging>().Exists(thing => thing.Role == CueRole.Wanted));
        var (finger, board) = (new Finger(game.Show), Find.First<CleaningGame>()!);

        Tap(CueRole.Wrong);
        game.Show.Play(4);
        Assert.Equal(0, board.Analytics.SessionAnalytics.QuestionInteractionCount);

        Tap(CueRole.Wanted);
        game.Show.PlayUntil(() => board.Analytics.Questions.Exists(each => each.QuestionCompleted == 1), atMost: 5);

        void Tap(CueRole role)
        {
            finger.Tap(Find.All<Hanging>().First(thing => thing.Role == role).Object);
            game.Show.Play(2);
            finger.Tap(Find.Named(place)!);
        }
    }

    [Fact]
    public void Who_taps_a_bauble_and_then_the_tree_has_it_hung_there()
    {
        using var game = new GameRehearsal();
        game.Open("Holiday Bot");
        game.Show.LetPlay(Temper.Clever, () => Find.Named("Twig") != null);
        game.Show.Play(2);
        var bauble = Find.All<Bauble>().First(each => each.Draggable);
        var finger = new Finger(game.Show);

        finger.Tap(bauble.Object);
        game.Show.Play(2);
        // Between four twigs.
        finger.Tap(new Vector2(1310, 316));

        game.Show.PlayUntil(() => bauble.IsOnTree, atMost: 3);
    }

    [Fact]
    public void A_picture_that_is_half_clean_is_found_so_and_finished()
    {
        using var game = new GameRehearsal();
        game.Open("Clean Bot");
        game.Show.LetPlay(Temper.Clever, until: IsHalfClean);

        game.Restart().Open("Clean Bot");

        Assert.True(IsHalfClean());
        game.Show.LetPlay(Temper.Clever);
        Assert.All(Find.All<Dust>(), dust => Assert.True(dust.IsGone));

        static bool IsHalfClean() => Find.All<Dust>().Exists(dust => dust.Fluffs.Count == 3);
    }

    [Fact]
    public void Whoever_lives_in_the_dust_is_left_to_the_child_also_after_a_return()
    {
        using var game = new GameRehearsal();
        game.Open("Clean Bot");
        game.Show.LetPlay(Temper.Clever, until: IsSeen);

        game.Show.Play(7);
        Assert.True(IsSeen());

        game.Restart().Open("Clean Bot");
        game.Show.PlayUntil(() => Find.First<CleaningGame>()!.Guide.HasSaid(Moment.Paint));
        game.Show.Play(7);
        Assert.True(IsSeen());
        // Nothing is to be brought before that.
        var asking = Guide.TableOf("Clean Bot")!.Find($"{Moment.Task}")!.Takes.Select(take => take.Text!).ToList();
        Assert.DoesNotContain(game.Show.Take(Severity.Info), line => asking.Exists(line.Contains));

        static bool IsSeen() => Find.All<Dust>().Exists(dust => dust.Fluffs.Count == 1);
    }

    [Fact]
    public void Testers_choose_its_words()
    {
        using var game = new GameRehearsal();
        game.Open("CleanBotMenu");
        Find.All<Toggle>().ForEach(choice => choice.IsOn = choice.Object.Name is "hen" or "bus");

        new Finger(game.Show).Tap(Find.First<Button>()!.Object);
        game.Show.PlayUntil(() => Find.First<CleaningGame>() != null, atMost: 20);

        Assert.Equal(["BUS", "HEN"], Find.First<CleaningGame>()!.Lesson.Wanted.Select(word => word.Text).Order());
    }
}
