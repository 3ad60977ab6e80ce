using Corvanta.Game.Tests;

namespace Corvanta.Games.Beetles.BugDriveGame;

public sealed class BugDriveTests
{
    [Fact]
    public void As_many_right_leaves_lie_on_the_way_as_the_lesson_asks()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Bug Drive", change: row => row.NumberOfQuestions.SetCurrentData("3"));

        var asked = Find.First<BugGame>()!.Lesson.Questions[0];
        Assert.Equal(3, Find.All<Leaf>().Count(leaf => leaf.Means == asked.Wanted));

        game.Show.LetPlay(Temper.Clever);
        var question = Assert.Single(Find.First<BugGame>()!.Analytics.Questions);
        Assert.Equal($"{asked},{asked.Parts[0].Text}", question.QuestionText);
    }

    [Theory]
    [InlineData("Bug Drive")]
    [InlineData("Bug Drive Oceans")]
    public void When_the_bug_speaks_of_two_more_there_are_two(string scene)
    {
        const string line = "bug-drive-two-leaves-left";
        using var game = new GameRehearsal();
        game.OpenLesson(scene);
        HashSet<int> left = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        Assert.Equal([2], left);

        void Look()
        {
            var wanted = $"{Find.First<BugGame>()?.AskedNow}";
            foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                if (playback.Clip?.Name.StartsWith(line) == true && playback.Time < 0.5f)
                    left.Add(Find.All<Leaf>().Count(leaf => !leaf.IsEaten && leaf.Means.Text == wanted));
        }
    }

    [Theory]
    [InlineData("Bug Drive")]
    [InlineData("Bug Drive Oceans")]
    [InlineData("Bug Drive Space")]
    public void The_bug_thinks_of_what_it_wants_and_that_shines_in_the_last_word(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene);
        var played = Find.First<BugGame>()!;
        var taught = played.Lesson.Questions[0].Wanted;
        HashSet<string> shining = [];
        HashSet<string> faults = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Guessing);

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        Assert.Equal([taught.Text], shining);

        void Look()
        {
            if (played.IsChoosing && Find.Named("Bubble") is { LocalScale.Y: > 0.5f } bubble)
                if (bubble.Child("Letter")!.Get<TextRenderer>()!.Plain is var thought && thought != played.Sought!.Text)
                    faults.Add($"The bug thinks of \"{thought}\", and wants \"{played.Sought.Text}\".");
            if (Find.Named("Card")?.Child("Word")?.Get<TextRenderer>() is { } word)
                foreach (var playback in Theatre.Keep<SoundDesk>().Playing)
                    if (playback.Clip == taught.Audio && playback.Time < 0.1f)
                        shining.Add(string.Concat(word.Plain.Where((_, place) => word.ColourOf(place) != word.Colour)));
            shining.Remove("");
        }
    }

    [Fact]
    public void The_sounds_of_a_word_stand_in_their_order_in_space()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Bug Drive Space");
        var sounds = Find.First<BugGame>()!.Taught.Select(question => question.Wanted.Text).ToList();
        HashSet<string> faults = [];
        Theatre.Current.On(FrameStage.EndOfFrame, Look);

        game.Show.LetPlay(Temper.Clever);

        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Look()
        {
            foreach (var bar in Find.All<SoundBar>())
            foreach (var (place, slot) in bar.Object.Children.OrderBy(slot => slot.LocalPosition.X).Index())
            foreach (var sound in slot.AllInChildren<TextRenderer>())
                if (sound.Plain != sounds[place])
                    faults.Add($"\"{sound.Plain}\" is in place {place} of {string.Join(' ', sounds)}.");
        }
    }

    [Fact]
    public void A_bug_can_be_taken_by_its_belly_where_it_has_eaten()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Bug Drive Oceans");
        var (show, finger) = (game.Show, new Finger(game.Show));
        var bug = Choose(show);
        show.PlayUntil(() => bug.DropTarget != null);
        bug.GoTo(CellOf(bug.DropTarget!));
        show.PlayUntil(() => Find.All<Leaf>().Exists(leaf => leaf.IsEaten) && !bug.IsBusy);

        var belly = bug.Object.Position;
        finger.Press(Aim.World(belly.X, belly.Y));
        finger.MoveTo(Aim.World(belly.X, belly.Y + 1), frames: 10);

        Assert.True(bug.Dragged);
    }

    [Fact]
    public void The_two_bugs_are_seen_on_their_planet()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Bug Drive Space");
        game.Show.LetPlay(Temper.Clever);

        var film = Find.First<SpaceFilm>()!.Object;
        var pair = Find.All<Bug>().FindAll(bug => bug.Object.Parent == film);

        Assert.Equal(2, pair.Count);
        Assert.All(pair, bug => Assert.True(DrawOrder.Compare(bug.Object, film.Child("Sky")!) > 0));
    }

    // In space each sound is a question, and the others are not to blame.
    [Theory]
    [InlineData("Bug Drive")]
    [InlineData("Bug Drive Space")]
    public void A_bug_that_comes_to_a_wrong_leaf_steps_back_and_goes_on(string scene)
    {
        using var game = new GameRehearsal();
        game.OpenLesson(scene, change: row => row.GameFunction.SetCurrentData("T"));
        var show = game.Show;
        var asked = Find.First<BugGame>()!.Taught.Select(question => question.Wanted.Text).ToList();
        var wrong = CellOf(Find.All<Leaf>().Find(each => !asked.Contains(each.Means.Text))!.Object);
        var bug = Choose(show);
        show.PlayUntil(() => bug.DropTarget != null);

        show.PlayUntil(() =>
        {
            if (!bug.IsBusy)
                bug.GoTo(wrong);
            return bug.At == wrong;
        });
        show.PlayUntil(() => !bug.IsBusy);

        Assert.NotEqual(wrong, bug.At);
        show.LetPlay(Temper.Clever);
        var questions = Find.First<BugGame>()!.Analytics.Questions;
        Assert.Equal("0.67", Assert.Single(questions, question => question.Accuracy != "1").Accuracy);
    }

    [Fact]
    public void A_swipe_ends_where_the_way_forks_and_two_taps_lead_no_further()
    {
        using var game = new GameRehearsal();
        game.OpenLesson("Bug Drive");
        var (show, finger) = (game.Show, new Finger(game.Show));
        var bug = Choose(show);
        show.LetPlay(Temper.Clever, until: () => bug.Fork != null && !bug.IsBusy);
        var (fork, leaf) = (bug.Fork!.Value, bug.DropTarget!.Position);

        finger.Press(bug.Object);
        finger.MoveTo(Aim.World(leaf.X, leaf.Y), frames: 10);
        show.Play(3);
        Assert.Equal(fork, bug.At);
        finger.Release();
        show.Play(1);
        Assert.Equal(fork, bug.At);

        // Who listens once more has chosen no way.
        finger.Tap(bug.Object);
        show.Play(1);
        finger.Tap(bug.Object);
        show.Play(2);
        Assert.Equal(fork, bug.At);

        finger.Press(bug.Object);
        finger.MoveTo(Aim.World(leaf.X, leaf.Y), frames: 10);
        finger.Release();
        show.PlayUntil(() => bug.At == CellOf(bug.DropTarget!), atMost: 3);
    }

    static Bug Choose(Rehearsal show)
    {
        show.PlayUntil(() => Find.All<Bug>().Exists(each => each.Role == CueRole.Wanted));
        var bug = Find.All<Bug>().Find(each => each.Role == CueRole.Wanted)!;
        new Finger(show).Tap(bug.Object);
        return bug;
    }

    static Cell CellOf(StageObject thing)
    {
        var place = thing.Position / Cell.Size;
        return new Cell((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
    }
}
