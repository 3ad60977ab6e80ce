using Corvanta.Game.Tests;
using Corvanta.Zadarid;

namespace Corvanta.Games.Words.MyReved;

public sealed class GameMyRevedTests
{
    const string Saved = "GameSavedDataMyReved.xml";

    [Fact]
    public void Whoever_has_filled_a_book_before_begins_at_once()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameMyReved", saved: Saved);

        game.Show.LetPlay(Temper.Clumsy);

        Assert.Equal((true, 6), (InGame.IsWon, InGame.Answered));
    }

    [Fact]
    public void Who_comes_back_finds_the_book_open_where_it_was()
    {
        using var game = new GameRehearsal();
        var (leaf, cards) = OpenBeforePictures(game, answered: 2);
        new Finger(game.Show).Drag(cards.Find(card => card.Means == leaf.Question!.Wanted)!, leaf.Gap);
        game.Show.Play(1);

        game.Show.Open("GameMyReved");
        game.Show.PlayUntil(() => Find.All<Card>().Count > 0);

        var asked = Find.All<Leaf>().FindAll(other => other.Gap.Need<SpriteRenderer>().Enabled);
        Assert.Equal([-1], asked.Select(other => other.Side));
    }

    /// <summary>Also one that the page beside it is still waiting for.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void Another_picture_is_tried_out_and_goes_home(int answered)
    {
        using var game = new GameRehearsal();
        var (leaf, cards) = OpenBeforePictures(game, answered);
        var beside = Find.All<Leaf>().Find(each => each.Side < 0)!;
        // Once that has its picture, it hangs there no more.
        var other = cards.Find(card => card.Means == beside.Question!.Wanted);
        Assert.Equal(answered == 2, other != null);
        other ??= cards.Find(card => card.Means != leaf.Question!.Wanted)!;
        var home = other.Place;

        new Finger(game.Show).Drag(other, leaf.Gap);
        Assert.Equal((1, answered), (Constants.WRONG_ANSWER, InGame.Answered));
        game.Show.Play(6);

        Assert.Equal(0, Vector2.Distance(home, other.Place), 2);
    }

    [Fact]
    public void Who_has_a_better_idea_need_not_hear_the_first_one_to_its_end()
    {
        using var game = new GameRehearsal();
        var (leaf, cards) = OpenBeforePictures(game, answered: 3);
        var other = cards.Find(card => card.Means != leaf.Question!.Wanted)!;
        var home = other.Place;
        var finger = new Finger(game.Show);

        finger.Drag(other, leaf.Gap);
        game.Show.Play(0.5f);
        finger.Drag(cards.Find(card => card.Means == leaf.Question!.Wanted)!, leaf.Gap);
        game.Show.Play(1);

        Assert.Equal((1, 4), (Constants.WRONG_ANSWER, InGame.Answered));
        Assert.Equal(0, Vector2.Distance(home, other.Place), 2);
    }

    [Fact]
    public void Where_the_right_picture_waits_for_the_other_page_to_be_read_no_other_is_tried()
    {
        using var game = new GameRehearsal();
        var (right, cards) = OpenBeforePictures(game, answered: 2);
        var left = Find.All<Leaf>().Find(leaf => leaf.Side < 0)!;
        var other = cards.Find(card => card.Means != left.Question!.Wanted && card.Means != right.Question!.Wanted)!;

        foreach (var (card, leaf) in new[] { (AnswerTo(left), left), (AnswerTo(right), right), (other, right) })
        {
            new Finger(game.Show).Drag(card, leaf.Gap);
            game.Show.Play(0.3f);
        }

        // Who is called away now finds both.
        Assert.Equal((0, 4, null), (Constants.WRONG_ANSWER, InGame.Answered, other.DropTarget));
        game.Show.PlayUntil(() => Find.First<Corner>() != null, atMost: 20);

        Card AnswerTo(Leaf leaf) => cards.Find(card => card.Means == leaf.Question!.Wanted)!;
    }

    [Fact]
    public void A_page_is_read_to_its_end_before_the_other_is_tried_out()
    {
        using var game = new GameRehearsal();
        var (right, cards) = OpenBeforePictures(game, answered: 2);
        var left = Find.All<Leaf>().Find(leaf => leaf.Side < 0)!;
        var finger = new Finger(game.Show);
        finger.Drag(cards.Find(card => card.Means == left.Question!.Wanted)!, left.Gap);
        game.Show.Play(0.2f);

        finger.Drag(
            cards.Find(card => card.Means != left.Question!.Wanted && card.Means != right.Question!.Wanted)!,
            right.Gap
        );

        List<Leaf> read = [];
        game.Show.PlayUntil(
            () =>
            {
                read.AddRange(new[] { left, right }.Where(leaf => IsRead(leaf) && read.LastOrDefault() != leaf));
                return read.Contains(right) && !IsRead(right);
            },
            atMost: 20
        );
        Assert.Equal([left, right], read);
        // Whoever listens for reminders does not know that the word of the first page was none.
        game.Show.Take(Severity.Error);

        static bool IsRead(Leaf leaf) =>
            leaf.Sentence!.Spots.Any(spot =>
                spot != leaf.Sentence.Subject
                && spot.Object.Child("Word")!.Need<TextRenderer>().Colour == Look.Paper.Colour.Coral
            );
    }

    [Fact]
    public void A_leaf_that_is_let_go_early_falls_back_and_takes_the_world_along()
    {
        using var game = new GameRehearsal();
        var (leaf, cards) = OpenBeforePictures(game, answered: 3);
        var finger = new Finger(game.Show);
        finger.Drag(cards.Find(card => card.Means == leaf.Question!.Wanted)!, leaf.Gap);
        game.Show.PlayUntil(() => Find.First<Corner>() != null);
        game.Show.Play(0.3f);
        var (corner, world) = (Find.First<Corner>()!, Find.Named("World")!);
        var (home, before) = (corner.Object.Position, world.Position.X);

        finger.Press(corner);
        finger.MoveTo(Aim.World(home.X - 2, home.Y), 10);
        Assert.True(world.Position.X < before - 1);
        finger.Release();
        game.Show.Play(1);

        Assert.Equal((before, false), (world.Position.X, corner.IsTurned));
    }

    // Older children lose all but one word.
    [Theory]
    [InlineData("ice")]
    [InlineData("rainbow")]
    [InlineData("scooter")]
    [InlineData("kitchen")]
    public void A_sentence_stays_on_its_page(string about)
    {
        const float margin = 0.2f;
        using var show = new Rehearsal();
        var subject = new Item(about, null, null, null);
        foreach (
            var text in (string[])
                [$"The {about} made me smile.", $"I can draw the {about}.", $"I ran with the {about}."]
        )
        {
            var words = text.TrimEnd('.').Split(' ').ToList();
            foreach (var kept in Enumerable.Range(0, words.Count).Where(place => words[place] != about))
            {
                List<int> loose = [.. Enumerable.Range(0, words.Count).Where(place => place != kept)];

                var leaf = new StageObject("Page")
                    .Add(new Leaf(1, 0))
                    .ShowSentence(new Question(subject, [], []), text, loose);

                var middle = BookParts.PageWidth / 2 / Screen.PixelsPerUnit;
                Assert.All(
                    leaf.Sentence!.Spots,
                    spot =>
                        Assert.InRange(Math.Abs(spot.Object.Position.X - middle) + spot.Width / 2, 0, middle - margin)
                );
            }
        }
    }

    static (Leaf Right, List<Card>) OpenBeforePictures(GameRehearsal game, int answered)
    {
        game.OpenAgain("GameMyReved", answered: answered, saved: Saved);
        game.Show.PlayUntil(() => Find.All<Card>().Count > 0);
        game.Show.Play(1);
        return (Find.All<Leaf>().Find(leaf => leaf.Side > 0)!, Find.All<Card>());
    }

    [Fact]
    public void A_sentence_is_told_as_it_was_and_is_open_until_it_reads_like_that()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameMyReved", answered: 5, saved: Saved);
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3);
        var read = game.Show.Heard();
        game.Show.Play(3);

        new Finger(game.Show).Tap(Find.Named("Listen")!);
        game.Show.Play(8);
        Assert.Equal(read, game.Show.Heard().Skip(read.Count));

        // One is right, and the others have changed places.
        var cards = Find.All<Card>();
        var gaps = cards.ConvertAll(card => card.DropTarget!);
        foreach (var (card, gap) in cards.Zip([gaps[0], gaps[2], gaps[1]]))
        {
            new Finger(game.Show).Drag(card, gap);
            game.Show.Play(1);
        }
        game.Show.Play(8);
        Assert.Equal((1, 5), (Constants.WRONG_ANSWER, InGame.Answered));

        // Who is called away finds them so.
        var hanging = Hanging();
        game.Show.Open("GameMyReved");
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3);
        game.Show.Play(2);
        Assert.Equal(hanging, Hanging());
        game.Show.LetPlay(Temper.Clever);

        static IEnumerable<(string, double)> Hanging() =>
            [.. Find.All<Card>().Select(card => (card.Means.Text, Math.Round(card.Place.X, 1))).Order()];
    }

    [Fact]
    public void For_a_child_that_has_gone_one_word_is_hung_up_and_no_other()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameMyReved", answered: 5, saved: Saved);
        game.Show.PlayUntil(() => Find.All<Card>().Count == 3);

        game.Show.PlayUntil(() => Clock.Scale == 0, atMost: 400);

        Assert.Single(Find.All<Leaf>().SelectMany(leaf => leaf.Sentence?.Spots ?? []), spot => spot.Laid != null);
    }

    [Fact]
    public void She_misses_words_where_words_hang_and_pictures_where_there_are_pictures()
    {
        using var game = new GameRehearsal();
        game.OpenAgain("GameMyReved", answered: 1, saved: Saved);
        var claims = new Claims(
            game.Show,
            ("Drag the right word", () => Find.All<Card>().TrueForAll(IsWritten)),
            ("A word is missing", () => Find.All<Card>().TrueForAll(IsWritten)),
            ("Which picture belongs", () => !Find.All<Card>().Exists(IsWritten)),
            ("A picture is missing", () => !Find.All<Card>().Exists(IsWritten))
        );

        game.Show.LetPlay(Temper.Clever, until: () => InGame.Answered == 4);

        claims.Check();

        static bool IsWritten(Card card) => card.Object.AllInChildren<TextRenderer>() is [_, ..];
    }
}
