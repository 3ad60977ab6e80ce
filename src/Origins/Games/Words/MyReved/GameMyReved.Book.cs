using static Corvanta.Games.Words.MyReved.BookParts;
using Sounds = Corvanta.Games.Words.MyReved.RevedSounds;

namespace Corvanta.Games.Words.MyReved;

// Open: her pages, what hangs over them, and how they are turned.
public partial class GameMyReved
{
    const float GapReach = 1.5f;

    const string NextPraise = "REVED_AUDIO_COMPLETEPAGE";

    static readonly Sounds[] praises = [Sounds.complete_page1, Sounds.complete_page2, Sounds.complete_page3];

    static readonly Vector2 rackPlace = Screen.Spot(960, 150);
    static readonly Vector2 rackAway = new(0, 3.2f);

    readonly Actor head = new(Head) { Order = BookOrder + 10, HasShadow = false };
    StageObject book = null!;
    List<Leaf> leaves = [];
    List<Spread> spreads = [];
    int turned;

    void PutBook()
    {
        book = Put("Book", new SpriteRenderer(Book) { Order = BookOrder }, spine).Object;
        book.Put("Head", head.SpeaksAs("Miss Reved"));
        book.IsOn = false;
        spreads = PlanSpreads();
    }

    void OpenAtOnce()
    {
        reved.Object.IsOn = false;
        turned = spreads.FindIndex(spread => spread.Questions.Any(question => IsOpen(question)));
        world.Position = new Vector3(-PlaceOf(turned) * screenWidth, 0, 0);
        book.IsOn = true;
        leaves = Lay(spreads[turned]);
    }

    // Up through the curtains, and down between the flower pots.
    Story FlyOpen()
    {
        Sounds.transition_game.Play();
        yield return reved.MoveBy(new Vector2(0, 11), 0.9f).Eased(Ease.InBack);
        reved.Object.IsOn = false;
        yield return MoveOn(PlaceOf(0), 1.2f);
        Sounds.transition_game_2.Play();
        book.IsOn = true;
        leaves = Lay(spreads[0]);
        book.Position = new Vector3(spine + new Vector2(0, 11), 0);
        book.LocalScale = new Vector3(0.2f, 1, 1);
        yield return book.MoveTo(spine, 0.5f).Eased(Ease.InQuad);
        Sounds.book_open.Play();
        yield return book.ScaleXTo(1, 0.5f).Eased(Ease.OutBack);
    }

    Story ReadOn()
    {
        while (true)
        {
            var spread = spreads[turned];
            if (spread.Kind == Missing.Order)
                yield return Wait.For(PutInOrder(spread));
            else
                yield return Wait.For(FillGaps(spread));
            if (turned == spreads.Count - 1)
                break;
            yield return Wait.For(TurnLeaf());
        }
    }

    // The child turns it. If it waits, somebody tugs at the corner.
    Story TurnLeaf()
    {
        Say(Praise());
        var next = Lay(spreads[turned + 1]);
        var fold = PutCorner(next, PlaceOf(turned + 1));
        task = () => Wait.All(Say(Sounds.complete_page2), Tug(fold));
        yield return Offer(Wait.Until(() => fold.IsTurned), () => ShowHowToTurn(fold));
        OpenAt(next, fold);
        turned++;
    }

    /// <summary>Whoever turns it comes to these pages, and to that part of the world.</summary>
    Corner PutCorner(List<Leaf> next, int to)
    {
        var from = PlaceOf(turned);
        next[0].Breadth = 0;
        (next[0].Order, next[1].Order) = (BookOrder + 4, BookOrder + 1);
        (leaves[0].Order, leaves[1].Order) = (BookOrder + 2, BookOrder + 3);
        var place = spine + new Vector2(PageWidth, -PageHeight / 2) / Screen.PixelsPerUnit;
        var fold = Put("Corner", new Corner(), place);
        fold.Moved = share =>
        {
            var upright = MathF.Cos(MathF.PI * share);
            (leaves[1].Breadth, next[0].Breadth) = (upright, -upright);
            world.Position = new Vector3(-float.Lerp(from, to, share) * screenWidth, 0, 0);
        };
        return fold;
    }

    void OpenAt(List<Leaf> next, Corner fold)
    {
        fold.Moved!(1);
        fold.Object.Destroy();
        leaves.ForEach(leaf => leaf.Object.Destroy());
        leaves = next;
    }

    Beat Tug(Corner fold)
    {
        children[2].BeSurprised();
        fold.Tug();
        return Wait.Seconds(1);
    }

    Beat ShowHowToTurn(Corner fold) => Hand.Drag(fold, fold.Goal);

    // They take turns, also from one visit to the next. The first speaks of two pages, which a single sentence does not fill.
    Sounds Praise()
    {
        var turn = Settings.GetInt(NextPraise) % praises.Length;
        if (turn == 0 && spreads[turned].Kind == Missing.Order)
            turn++;
        Settings.SetInt(NextPraise, turn + 1);
        return praises[turn];
    }

    bool IsOpen(Question question) => !Done.Contains(question);

    static int PlaceOf(int spread) => Math.Min(spread, places.Length - 1) + 1;

    internal static int WidestOf(IEnumerable<string> words, float size) =>
        FittingWidth(words.Max(word => new TextRenderer(word, size).Width));

    // In pairs: two words, two pictures, and then two sentences, one after the other.
    List<Spread> PlanSpreads()
    {
        var texts = Draw(() => WriteStory(Level.Questions));
        return
        [
            .. Level
                .Questions.Chunk(2)
                .SelectMany(
                    (pair, number) =>
                        number < 2
                            ? [new Spread((Missing)number, pair, texts)]
                            : pair.Select(question => new Spread(Missing.Order, [question], texts))
                ),
        ];
    }

    List<Leaf> Lay(Spread spread)
    {
        var laid = LayEmpty(spreads.IndexOf(spread));
        if (spread.Kind is Missing.Order or Missing.Nothing)
        {
            var question = spread.Questions[0];
            laid[0].ShowPicture(question.Wanted);
            var text = spread.TextOf(question);
            if (spread.Kind == Missing.Nothing)
                laid[1]
                    .ShowSentence(question, text, Draw(() => WordsToLose(text, question.Wanted, 0))[..1], WidestWord);
            else
            {
                var number = spreads.IndexOf(spread) - spreads.FindIndex(each => each.Kind == Missing.Order);
                var loose = Draw(() => WordsToLose(text, question.Wanted, number));
                laid[1].ShowSentence(question, text, loose);
            }
        }
        else
        {
            var width = WidestOf(Level.Questions.Select(question => question.Wanted.Text), Leaf.TextSize);
            foreach (var (leaf, question) in laid.Zip(spread.Questions))
            {
                if (spread.Kind == Missing.Word)
                    leaf.AskForWord(question, spread.TextOf(question), width);
                else
                    leaf.AskForPicture(question, spread.TextOf(question));
                if (!IsOpen(question))
                    leaf.Complete();
            }
        }
        laid.ForEach(leaf => leaf.Order = BookOrder + 1);
        return laid;
    }

    List<Leaf> LayEmpty(int spread) =>
        [.. new[] { -1, 1 }.Select(side => book.Put("Page", new Leaf(side, 2 * spread + side + 1)))];

    /// <summary>One sentence for each word, and as few as possible of the same kind.</summary>
    static Dictionary<Question, string> WriteStory(IReadOnlyList<WordPair> questions)
    {
        var used = new HashSet<string>();
        var story = new Dictionary<Question, string>();
        foreach (var question in questions)
        {
            var kinds = question["ChallengeSentence"].Split('|').ToList();
            kinds.Shuffle();
            var kind = kinds.Find(used.Add) ?? kinds[0];
            story[question] = kind.Replace("~", question.Wanted.Text) + ".";
        }
        return story;
    }

    enum Missing
    {
        Word,
        Picture,
        Order,
        Nothing,
    }

    /// <summary>Two pages that lie open together.</summary>
    sealed record Spread(Missing Kind, IReadOnlyList<Question> Questions, Dictionary<Question, string> Texts)
    {
        public string TextOf(Question question) => Texts[question];
    }
}
