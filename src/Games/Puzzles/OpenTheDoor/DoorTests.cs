using Corvanta.Game.Tests;
using Corvanta.Look;
using Mirolune.DebugToolkit.Runtime.Data;

namespace Corvanta.Dovodizudud.OpenTheDoor;

public sealed class DoorTests : IDisposable
{
    readonly GameRehearsal game = new();

    Finger Finger => field ??= new(game.Show);

    static DoorGame Game => Find.First<DoorGame>()!;

    static Slate Slate => Find.First<Slate>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_letter_of_a_word_has_a_box_of_its_own_and_the_sound_comes_with_its_last_letter()
    {
        game.OpenLesson(
            "Hero Door",
            row => row.Stage == "F",
            set: ["ship"],
            change: row => row.VocabularyNumberOfSounds.SetCurrentData("3")
        );

        var steps = Step.Of(Game.Lesson.Questions[0], isWord: true);

        Assert.Equal(["s", "h", "i", "p"], steps.Select(step => step.Text));
        Assert.Equal([false, true, true, true], steps.Select(step => step.Sound != null));
    }

    [Theory]
    [InlineData("Open The Door", "Letter Writing")]
    [InlineData("Knight Door", "Number Writing")]
    [InlineData("Hero Door", "Word Copying")]
    public void Beside_the_slate_stands_what_is_to_be_written_and_says_so(string scene, string competency)
    {
        game.OpenLesson(scene, row => row.Competency == competency);
        game.Show.PlayUntil(() => Game.Guide.HasSaid(Moment.First));
        var stone = Game.Stones[^1];
        Finger.Tap(stone);
        game.Show.PlayUntil(IsWaiting);
        var (wanted, clue) = (stone.Question.Wanted, Find.First<Clue>()!);

        var crests = clue.Object.Children.Count(child => child.Name == "Crest");
        if (clue.IsCounted)
        {
            Assert.Equal(wanted.Text, $"{crests}");
            return;
        }
        Assert.Equal(wanted.Text, string.Concat(clue.Object.AllInChildren<TextRenderer>().Select(text => text.Plain)));
        if (wanted.Image != null)
            Assert.Contains(wanted.Image, clue.Object.AllInChildren<SpriteRenderer>().Select(paper => paper.Sprite));
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        game.Show.Take(Severity.Info);
        Finger.Tap(clue);
        game.Show.Play(1);
        Assert.Contains(game.Show.Take(Severity.Info), line => line.EndsWith($"Curriculum: {wanted.Audio!.Name}"));
    }

    [Fact]
    public void After_three_other_letters_the_hand_writes_it_and_the_next_stone_has_hints_too()
    {
        game.OpenLesson("Open The Door", row => row.Competency == "Letter Writing", set: ["b", "d"]);
        game.Show.PlayUntil(() => Game.Guide.HasSaid(Moment.First));
        Finger.Tap(Game.Stones[0]);

        for (var i = 0; i < 3; i++)
        {
            game.Show.PlayUntil(IsWaiting);
            Scribble();
            game.Show.PlayUntil(() => !Slate.HasInk);
        }

        game.Show.PlayUntil(() => Game.Stones[0].IsAwake);
        Assert.True(Game.Guide.HasSaid(Moment.Miss));
        Assert.Equal("0", Game.Analytics.Questions[Game.Stones[0].Number].Accuracy);
        game.Show.PlayUntil(() => Game.Hand.IsShowing, atMost: 80);
    }

    [Fact]
    public void Who_writes_another_number_again_and_again_hears_three_times_how_it_is_done()
    {
        BeginToWrite("Knight Door", "Number Writing", "4");

        for (var errors = 0; errors < 30 && !Game.Hand.Acts; errors++)
        {
            game.Show.PlayUntil(() => IsWaiting() || Game.Hand.Acts);
            Draw(WritingModel.Of("7")[0]);
            game.Show.PlayUntil(() => !Slate.HasInk || Game.Hand.Acts);
        }

        var takes = Guide.TableOf("Knight Door")!.Find("MissWithDots")!.Takes;
        Assert.InRange(
            game.Show.Lines.Count(line => takes.Any(take => line.Text.Contains(take.Text!))),
            1,
            Patience.Remarks
        );
    }

    [Fact]
    public void Who_only_draws_keeps_its_drawing_and_the_hand_writes_the_letter_beside_it()
    {
        BeginToWrite("Hero Door", "Word Copying", "sun");

        var drawn = 0;
        for (; drawn < 60 && !Slate.IsRight; drawn++)
        {
            Finger.Drag(OnSlate((-1, -1)), OnSlate((1, 1 - 0.1f * (drawn % 10))));
            for (var frame = 0; frame < 2 * Clock.FramesPerSecond && !Slate.IsRight; frame++)
                game.Show.Step();
        }

        Assert.Equal((true, 0), (Slate.IsRight, Game.Bookmark.Notes.Open!.Misses));
        Assert.True(Slate.Object.AllInChildren<PaperLine>().Count > drawn);
        game.Show.Play(0.2f);
        Assert.NotEqual("cheer", Find.Named("Host")!.Need<Actor>().Doing);
    }

    [Fact]
    public void Who_has_wiped_its_letter_has_its_time_again()
    {
        BeginToWrite("Hero Door", "Word Copying", "sun");
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        game.Show.Play(9);
        Scribble();
        game.Show.Play(3);

        Finger.Tap(Find.First<Eraser>()!);
        var left = game.Show.PlayUntil(() => Ducking.IsAnyoneHeard() || Slate.Object.LocalScale.X > 1.01f);

        Assert.InRange(left / (float)Clock.FramesPerSecond, Patience.Reading, 20);
    }

    [Fact]
    public void Who_sees_what_its_number_lacks_is_left_to_look()
    {
        BeginToWrite("Knight Door", "Number Writing", "4");
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        game.Show.Play(9);
        Draw(WritingModel.Of("4")[0]);

        game.Show.PlayUntil(() => Find.Named("Slate/Model")!.Children.Any());
        var left = game.Show.PlayUntil(() => Ducking.IsAnyoneHeard() || Slate.Object.LocalScale.X > 1.01f);

        Assert.InRange(left / (float)Clock.FramesPerSecond, 7, 20);
    }

    [Fact]
    public void Who_counts_with_its_finger_is_left_to_count()
    {
        BeginToWrite("Knight Door", "Number Writing", "8");
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());

        foreach (var shield in Find.First<Clue>()!.Object.Children.Where(child => child.Name == "Crest").ToList())
        {
            Finger.Tap(shield);
            game.Show.Play(1);
            Assert.False(Ducking.IsAnyoneHeard());
        }
    }

    [Theory]
    [InlineData("Open The Door", "Letter Writing", "o")]
    [InlineData("Knight Door", "Number Writing", "3")]
    [InlineData("Hero Door", "Word Copying", "sun")]
    public void Whoever_asks_the_host_hears_what_to_write_and_finds_it_pale_once_it_was_shown(
        string scene,
        string competency,
        string text
    )
    {
        BeginToWrite(scene, competency, text);
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        game.Show.Play(1);

        Finger.Tap(Find.Named("Host")!);

        game.Show.PlayUntil(() => Ducking.IsAnyoneHeard(), atMost: 1);
        game.Show.PlayUntil(() => Find.Named("Slate/Model")!.Children.Any(), atMost: 80);
        Assert.False(Slate.IsRight);
    }

    [Fact]
    public void A_small_hand_may_rest_in_the_middle_of_a_letter()
    {
        BeginToWrite("Open The Door", "Letter Writing", "w");

        // Four strokes; after two it looks like a v.
        foreach (
            var (from, to) in new[]
            {
                ((-2f, 1f), (-1f, -1f)),
                ((-1, -1), (0, 1)),
                ((0, 1), (1, -1)),
                ((1, -1), (2, 1)),
            }
        )
        {
            Finger.Drag(OnSlate(from), OnSlate(to));
            game.Show.Play(3);
        }

        Assert.True(Slate.IsRight || Game.Stones[0].IsAwake);
        Assert.Equal(1, Game.Analytics.SessionAnalytics.QuestionInteractionCount);
    }

    [Theory]
    [InlineData("Open The Door", "Letter Writing", "l")]
    [InlineData("Open The Door", "Letter Writing", "o")]
    [InlineData("Knight Door", "Number Writing", "1")]
    public void A_tap_that_slips_is_wiped_and_a_timid_letter_counts(string scene, string competency, string text)
    {
        BeginToWrite(scene, competency, text);

        Write(size: 0.1f);
        game.Show.PlayUntil(() => !Slate.HasInk, atMost: 12);
        Assert.Equal((false, 0), (Slate.IsRight, Game.Bookmark.Notes.Open!.Misses));
        Write(size: 0.3f);
        game.Show.PlayUntil(() => Slate.IsRight, atMost: 2);

        void Write(float size)
        {
            foreach (var line in WritingModel.Of(text))
            {
                Finger.Press(OnSlate((line[0].X * size, line[0].Y * size)));
                foreach (var place in line)
                    Finger.MoveTo(OnSlate((place.X * size, place.Y * size)));
                Finger.Release();
            }
        }
    }

    [Theory]
    [InlineData("Open The Door")]
    [InlineData("Knight Door")]
    [InlineData("Hero Door")]
    public void Whoever_pounds_on_the_host_hears_it_to_its_end_and_gets_a_stone_the_third_time(string scene)
    {
        game.OpenLesson(scene, _ => true);
        game.Show.PlayUntil(() =>
            Game.Guide.HasSaid(Moment.First) && !Game.Guide.IsSpeaking && !Ducking.IsAnyoneHeard()
        );
        var host = Find.Named("Host")!;

        for (var burst = 0; burst < 3; burst++)
        {
            Assert.False(Slate.IsOpen);
            for (var tap = 0; tap < 5; tap++)
            {
                Finger.Tap(host);
                game.Show.Play(0.2f);
            }
            game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard());
        }

        game.Show.PlayUntil(IsWaiting, atMost: 5);
    }

    [Fact]
    public void The_next_ball_may_be_chosen_while_the_last_one_is_still_celebrated()
    {
        game.OpenLesson("Hero Door", row => row.Stage == "E");
        var child = PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => Find.All<Stone>().Exists(stone => stone.IsAwake));
        child.Object.DestroyNow();

        Finger.Tap(Game.Stones.Last(stone => !stone.IsAwake));

        game.Show.PlayUntil(IsWaiting, atMost: 12);
    }

    [Fact]
    public void Ten_quick_taps_on_what_is_awake_call_the_others_once()
    {
        game.OpenLesson("Hero Door", row => row.Stage == "E");
        game.Show.LetPlay(Temper.Clever, until: () => Game.Stones.Any(stone => stone.IsAwake));
        game.Show.PlayUntil(() => !Ducking.IsAnyoneHeard() && !Slate.IsOpen && InputController.InputAvailable);
        var asleep = Game.Stones.First(stone => !stone.IsAwake).Object;
        var (usual, swells, isSwollen) = (asleep.LocalScale.X, 0, false);

        for (var frame = 0; frame < 400; frame++)
        {
            if (frame < 100 && frame % 10 == 0)
                Finger.Tap(Game.Stones.First(stone => stone.IsAwake).Object);
            game.Show.Step();
            var wasSwollen = isSwollen;
            isSwollen = asleep.LocalScale.X > 1.05f * usual;
            swells += isSwollen && !wasSwollen ? 1 : 0;
        }

        Assert.Equal(1, swells);
    }

    [Fact]
    public void Whoever_is_called_away_from_a_word_goes_on_behind_its_last_letter_also_if_the_hand_wrote_one()
    {
        game.OpenLesson("Hero Door", row => row.Competency == "Word Copying");
        game.Show.LetPlay(Temper.Watching, until: () => Written() == 1);
        game.Show.LetPlay(Temper.Clever, until: () => Written() == 2);
        var begun = Game.AskedNow!;

        game.Restart();
        game.OpenLesson("Hero Door", row => row.Competency == "Word Copying");
        game.Show.PlayUntil(IsWaiting);

        Assert.Equal(Step.Of(begun, isWord: true)[2].Text, Slate.Expected);
        game.Show.LetPlay(Temper.Clever);
        Assert.Equal("0.7", Game.Analytics.Questions.Single(each => each.QuestionText == $"{begun}").Accuracy);

        static int Written() => Game.Bookmark.Notes.Deeds.Count;
    }

    [Theory]
    [InlineData("Mirror", true)]
    [InlineData("Castle", false)]
    public void A_tester_chooses_what_is_behind_the_door(string ending, bool isSomebodyAtHome)
    {
        game.OpenLesson("Open The Door", row => row.Competency == "Letter Writing", set: ["i"]);
        BuiltIn.Need<DebugToolSettings>("Endings").Tools[0].Load();
        game.Show.PlayUntil(() => Game.Guide.HasSaid(Moment.First));
        Finger.Tap(Find.Named(ending)!.GetInChildren<Button>()!);

        PretendChild.Start(Temper.Clever, Scenes.Active);
        game.Show.PlayUntil(() => Find.Named("Door/Beyond") != null);

        Assert.Equal(isSomebodyAtHome, Find.Named("Door/Duchess") != null);
    }

    void BeginToWrite(string scene, string competency, string text)
    {
        game.OpenLesson(scene, row => row.Competency == competency, set: [text]);
        game.Show.PlayUntil(() => Game.Guide.HasSaid(Moment.First));
        Finger.Tap(Game.Stones[0]);
        game.Show.PlayUntil(IsWaiting);
    }

    static bool IsWaiting() => Slate.IsOpen && !Slate.HasInk && InputController.InputAvailable;

    void Draw(Vector2[] line)
    {
        Finger.Press(OnSlate((line[0].X, line[0].Y)));
        foreach (var place in line)
            Finger.MoveTo(OnSlate((place.X, place.Y)));
        Finger.Release();
    }

    void Scribble() => Finger.Drag(OnSlate((-1, 0)), OnSlate((1, 0)));

    static Aim OnSlate((float X, float Y) place)
    {
        var middle = Slate.Object.Position.AsVector2();
        return Aim.World(middle.X + place.X, middle.Y + place.Y);
    }
}
