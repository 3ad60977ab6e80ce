using System.IO.Compression;
using Corvanta.PictureBooks;
using Corvanta.Zadarid.StoryBooks;

namespace Corvanta.Origins.Tests.Books;

public sealed class ReadingTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily(6);

    static PageTurner Book => Find.First<PageTurner>()!;

    static int LastPage => Bookshelf.Find(StoryBookDummyLoading.LastRead)!.Pages.Count;

    public void Dispose() => game.Dispose();

    public static TheoryData<string> AllBooks => [.. Bookshelf.Books.Select(book => book.Folder)];

    [Theory]
    [MemberData(nameof(AllBooks))]
    public void What_is_read_is_what_stands_on_the_page(string folder)
    {
        var listed = BookTable.Read("").Single(book => book.Folder == folder);
        var recordings = SoundTable.Named($"StoryBook.{listed.Id}.Audio").Entries;
        string[] texts = [listed.Name, .. Bookshelf.Find(folder)!.Pages.Select(page => page.Text)];
        Assert.Equal(texts.Select(Letters), recordings.Select(recording => Letters(recording.Text)));
    }

    [Fact]
    public void A_book_hops_while_its_title_is_read_and_the_flag_of_its_country_hangs_there()
    {
        game.Open(GameStoryBook.SceneName);
        game.Show.PlayUntil(() => Find.First<BookScroller>() is { IsOpen: true });
        var icons = Find.All<BookIcon>();
        var flags = Find.All<SpriteRenderer>().FindAll(paper => paper.Sprite?.Name.StartsWith("flag ") == true);
        Assert.All(
            icons,
            icon =>
                Assert.Equal(
                    $"flag {icon.Book.World}",
                    flags.MinBy(flag => Vector2.Distance(PlaceOf(flag), PlaceOf(icon)))!.Sprite!.Name
                )
        );

        for (var title = 0; title < 2; title++)
        {
            var told = game.Show.Lines.Count;
            game.Show.PlayUntil(() => game.Show.Lines.Skip(told).Any(IsRead));
            game.Show.Play(0.1f);
            Assert.EndsWith(
                Letters(icons.MaxBy(icon => Math.Abs(icon.Object.LocalAngle))!.Book.Name),
                Letters(game.Show.Lines.Last(IsRead).Text)
            );
        }

        static Vector2 PlaceOf(IPlaced thing) => thing.Object.Position.AsVector2();
        static bool IsRead(LogLine line) => line.Text.Contains("Storyteller: ");
    }

    static string Letters(string text) => string.Concat(text.ToLowerInvariant().Where(char.IsLetter));

    [Theory]
    [MemberData(nameof(AllBooks))]
    public void No_word_is_swallowed_by_the_binding_or_cut_off(string folder)
    {
        const float rim = 0.1f;
        foreach (var page in new PrintedBook(Bookshelf.Find(folder)!).Pages)
        foreach (var (text, area) in page.Words)
            Assert.True(
                Box.Around(default, BookPage.Size).Grown(-rim).Contains(area.Min)
                    && Box.Around(default, BookPage.Size).Grown(-rim).Contains(area.Max)
                    && Math.Min(Math.Abs(area.Min.X), Math.Abs(area.Max.X)) > rim
                    && area.Min.X > 0 == area.Max.X > 0,
                $"\"{text}\" of {page.Name}"
            );
    }

    [Fact]
    public void Red_letters_sound_as_their_book_says()
    {
        var sounds = "a=a ar=ɑː ck=k dr=dɹ ee=iː igh=I ng=ŋ o=ɒ oo=uː s=s sh=ʃ u=ʌ"
            .Split(' ')
            .ToDictionary(pair => pair.Split('=')[0], pair => pair.Split('=')[1]);
        using var dictionary = new StreamReader(
            new GZipStream(
                File.OpenRead(Path.GetFullPath("../authoring/voice/text/dictionary/uk.txt.gz", ContentFolder.Root)),
                CompressionMode.Decompress
            )
        );
        var said = dictionary.ReadToEnd().Split('\n').ToLookup(line => line.Split(' ')[0]);

        Assert.Empty(
            from book in Bookshelf.Books
            from page in book.Pages
            from word in page.Text.Split(' ', '|')
            // A letter by itself is called by its name.
            where Letters(word).Length > 1 && book.FindHunted(word, 0) >= 0
            where said[Letters(word)].Any(line => !line.Split(' ', 2)[1].Contains(sounds[book.Hunted]))
            select $"{book.Folder}: {word}"
        );
    }

    [Fact]
    public void A_leaf_follows_the_finger_and_goes_on_or_falls_back()
    {
        OpenBook();
        var finger = new Finger(game.Show);
        Turn(finger, 1700, 1500, expected: 0);
        Turn(finger, 1350, 700, expected: 1);
        Turn(finger, 1700, 1650, expected: 1);
        Turn(finger, 1700, 500, expected: 2);
        Turn(finger, 250, 900, expected: 1);
    }

    [Fact]
    public void Each_word_lights_up_once_in_its_turn_and_a_tapped_one_alone()
    {
        OpenBook();
        Find.First<InGameStoryBook>()!
            .Object.AllInChildren<Button>()
            .Find(button => button.Object.Name == "listen")!
            .Clicked.Run(null);
        game.Show.PlayUntil(() => Book is { Card: 1, IsTurning: false });
        var (lit, seen) = (Find.First<LitWord>()!, new List<int>());
        game.Show.PlayUntil(() =>
        {
            if (seen.LastOrDefault(-1) != lit.Word)
                seen.Add(lit.Word);
            return seen is [.., > 0, -1];
        });
        Assert.Equal([.. Enumerable.Range(0, lit.Page!.Words.Count), -1], seen.SkipWhile(word => word < 0));

        new Finger(game.Show).Tap(On(lit.Page.Words[2]));
        game.Show.PlayUntil(() => lit.Word == 2);
        game.Show.PlayUntil(() => lit.Word != 2);
        Assert.Equal(-1, lit.Word);

        // A leaf that falls back has its page read again.
        new Finger(game.Show).Drag(At(1700, 700), At(1620, 700));
        game.Show.PlayUntil(() => lit.Word == 0);
        Assert.Equal(1, Book.Card);
    }

    [Theory]
    [InlineData(1)] // On the right
    [InlineData(3)] // On the left
    public void Whoever_follows_the_words_with_a_finger_is_read_the_page_to_its_end(int card)
    {
        OpenBook();
        TurnTo(card);
        var lit = Find.First<LitWord>()!;
        var words = lit.Page!.Words;
        game.Show.PlayUntil(() => lit.Word == 1);

        new Finger(game.Show).Drag(On(words[0]), On(words[^1]));
        game.Show.Play(0.1f);

        Assert.InRange(lit.Word, 1, words.Count - 1);
        game.Show.PlayUntil(() => lit.Word == words.Count - 1);
        Assert.Equal(card, Book.Card);
    }

    [Theory]
    [InlineData(-1)] // Before the first word
    [InlineData(1)]
    public void A_page_is_read_on_from_the_word_that_is_tapped(int word)
    {
        OpenBook();
        Book.Turn(1);
        var lit = Find.First<LitWord>()!;
        game.Show.PlayUntil(() => lit.Page != null && lit.Word == word);

        new Finger(game.Show).Tap(On(lit.Page!.Words[2]));

        game.Show.PlayUntil(() => lit.Word == 2);
        game.Show.PlayUntil(() => lit.Word == lit.Page.Words.Count - 1);
    }

    [Fact]
    public void A_book_opens_where_the_child_left_it_and_at_its_cover_once_it_was_read()
    {
        OpenBook();
        TurnTo(2);

        OpenBook();
        game.Show.PlayUntil(() => Book is { Card: 2, IsTurning: false });
        Assert.True(Find.First<InGameStoryBook>()!.readittome);
        var listed = BookTable.Read("").Single(book => book.Folder == StoryBookDummyLoading.LastRead);
        while (!listed.IsRead)
            Turn(1);

        OpenBook();
        Assert.Equal(0, Book.Card);
    }

    [Fact]
    public void Who_wants_to_be_read_to_is_not_asked_again()
    {
        OpenBook();
        var (finger, again) = (new Finger(game.Show), Sight.Centre(Find.Named("again")!));
        finger.Tap(Find.Named("listen")!);
        game.Show.Play(0.3f);

        finger.Tap(again);

        game.Show.PlayUntil(() => Book is { Card: 1, IsTurning: false });
        Assert.True(Find.First<InGameStoryBook>()!.readittome);
    }

    [Theory]
    [InlineData("listen")]
    [InlineData("look")]
    public void A_book_that_was_read_to_its_last_page_opens_at_its_cover(string choice)
    {
        OpenBook();
        Find.First<InGameStoryBook>()!
            .Object.AllInChildren<Button>()
            .Find(button => button.Object.Name == choice)!
            .Clicked.Run(null);
        game.Show.PlayUntil(() => Book is { Card: 1, IsTurning: false });
        TurnTo(LastPage);
        game.Show.Play(12);

        OpenBook();
        game.Show.Play(2);

        Assert.Equal(0, Book.Card);
    }

    [Fact]
    public void What_a_child_draws_on_the_sheet_is_there_when_it_comes_back()
    {
        OpenBook();
        TurnTo(LastPage + 1);
        var finger = new Finger(game.Show);
        finger.Tap(Find.First<Activity>()!);
        game.Show.Play(1);
        finger.Drag(At(800, 500), At(1100, 700));
        game.Show.Play(0.1f);
        var drawn = Lines();
        Assert.Single(drawn);

        game.Restart();
        OpenBook();
        TurnTo(LastPage + 1);

        Assert.Equal(drawn, Lines());

        // Each quick tap takes back a line.
        finger = new Finger(game.Show);
        finger.Tap(Find.First<Activity>()!);
        game.Show.Play(1);
        finger.Drag(At(800, 700), At(1100, 500));
        var undo = Find.All<Button>().Single(button => button.Object.Name == ReaderScenery.Undo.Name);
        foreach (var left in (int[])[1, 0])
        {
            finger.Tap(undo);
            game.Show.Play(0.1f);
            Assert.Equal(left, Lines().Count);
        }

        static List<string> Lines() =>
            [
                .. Find.First<Activity>()!
                    .Object.AllInChildren<PaperLine>()
                    .Select(line => $"{line.Colour} {string.Join(' ', line.Points)}"),
            ];
    }

    [Fact]
    public void The_sheet_does_not_hover_over_the_leaf_that_is_turned_back()
    {
        OpenBook();
        TurnTo(LastPage + 1);
        var sheet = Find.First<Activity>()!.Object;
        Assert.True(sheet.IsActive);
        Book.Turn(-1);
        Assert.False(sheet.IsActive);
    }

    [Fact]
    public void A_book_earns_once_however_often_its_last_leaf_is_turned()
    {
        OpenBook();
        var listed = BookTable.Read("").Single(book => book.Folder == StoryBookDummyLoading.LastRead);
        while (!listed.IsRead)
            Turn(1);
        Turn(-1);
        Turn(1);
        Corvanta.ProgressionSystem.ProgressionSystem.EventCheck();

        Assert.Equal(1, Corvanta.ProgressionSystem.ProgressionSystem.CurrentPoints);
    }

    [Fact]
    public void A_tap_on_a_page_counts_where_it_came_down_also_when_the_finger_slips()
    {
        OpenBook();
        TurnTo(2);
        List<Vector2> taps = [];
        Book.Tapped += taps.Add;

        foreach (var (x, y) in ((int, int)[])[(0, 0), (0, 40), (0, 90), (-50, 0)])
        {
            new Finger(game.Show).Drag(At(1300, 700), At(1300 + x, 700 + y));
            game.Show.Play(0.5f);
        }

        Assert.Equal((4, 2), (taps.Count, Book.Card));
        Assert.Single(taps.Distinct());
    }

    void TurnTo(int card)
    {
        while (Book.Card < card)
            Turn(1);
    }

    void Turn(int way)
    {
        game.Show.PlayUntil(() => Book.CanTurn(way) && !Book.IsTurning);
        Book.Turn(way);
        game.Show.PlayUntil(() => !Book.IsTurning);
        game.Show.Play(0.5f);
    }

    void OpenBook()
    {
        game.Open(GameStoryBook.SceneName);
        game.Show.PlayUntil(() => Find.First<BookScroller>() is { IsOpen: true });
        // Small hands slip.
        var book = Sight.Centre(Find.First<BookIcon>()!.Object);
        new Finger(game.Show).Drag(book, book + new Vector2(60, 30));
        game.Show.PlayUntil(() => Find.First<InGameStoryBook>() != null);
        game.Show.Play(2);
    }

    void Turn(Finger finger, float from, float to, int expected)
    {
        finger.Drag(At(from, 700), At(to, 600));
        game.Show.PlayUntil(() => !Book.IsTurning);
        Assert.Equal(expected, Book.Card);
    }

    static Aim On((string Text, Box Area) word)
    {
        var place = Book.Object.ToWorld(new Vector3(word.Area.Centre, 0));
        return Aim.World(place.X, place.Y);
    }

    static Aim At(float x, float y)
    {
        var place = Screen.Spot(x, y);
        return Aim.World(place.X, place.Y);
    }
}
