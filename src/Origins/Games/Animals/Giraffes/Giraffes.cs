using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Animals.GiraffesGame.GiraffesAudioDB;

namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>A monkey has thrown cards into a tree. Giraffes with growing necks fetch them, and sort them into two boxes.</summary>
[Scene("GameDuzOzo")]
[Habits(Habit.LetsChoose)]
public sealed partial class Giraffes() : WordGame("DuzOzo", new AudioDB<Sounds>(), Table)
{
    const string Table = "ScienceCategoryWordPairs";

    readonly Actor monkey = new(Herd.Monkey) { HasShadow = false };
    readonly List<Card> cards = [];
    readonly List<CategoryBox> boxes = [];
    readonly List<SpriteRenderer> snacks = [];
    Signs signs = null!;
    Maze maze = null!;
    StageObject tree = null!;
    Giraffe? giraffe;
    int grade;

    protected override bool ReportsItself => true;

    protected override IEnumerable<Asset> Needs =>
        [Treetop.Sheet, Herd.Head, Herd.Body, Herd.Monkey, GuidingPellix.AtStart, signs = new(Table, Level)];

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(Treetop.Scenery), Treetop.Corner)
            .With(Sparkling(Sounds.Leaves))
            .With(new Reins(() => giraffe, AskAgain));
        var chosen = Chance.Range(0, Maze.All.Count);
        maze = Maze.All[chosen];
        tree = Put("Tree", new SpriteRenderer(Treetop.Crowns[chosen]) { Order = 1 }, Treetop.Root).Object;
        Put("Swing", new SpriteRenderer(Treetop.Board) { Order = 2 }, Treetop.Swing);
        Put("Monkey", monkey, Treetop.Swing).With(new Toy(Tease));
        monkey.Order = 3;
        grade = DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade;
        DealCards();
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.Music.Play();
        Sounds.Meadow.Play();
        tree.LocalScale = new Vector3(1, 0, 1);
        yield return Enter();
        yield return tree.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        yield return Wait.For(ThrowCards());
        yield return Wait.For(Greet());
        var servedBefore = Served;
        foreach (var turn in Turns.For(cards.Count(card => card.Kind == boxes[0].Kind)))
            if (cards.Exists(card => card.IsInTree && card.Kind == boxes[turn].Kind))
            {
                if (Served == cards.Count / 2 && Served > servedBefore)
                    yield return Wait.For(ThrowAgain());
                yield return Wait.For(Serve(boxes[turn]));
            }
        yield return Wait.For(LeaveTogether());
        Finish(isStageEmpty: true);
    }

    void DealCards()
    {
        Dictionary<string, Kind> kinds = [];
        foreach (var question in Level.Questions)
        {
            var (id, name) = (question["Category"], question["CategoryName"]);
            if (!kinds.TryGetValue(id, out var kind))
            {
                kinds[id] = kind = new Kind(id, name);
                var side = boxes.Count % Treetop.Boxes.Length;
                boxes.Add(
                    Put(
                        $"{name} box",
                        new CategoryBox(side, kind, signs.Of(kind)) { Tapped = ShutOthers },
                        Treetop.Boxes[side]
                    )
                );
            }
            var card = Put(
                $"{question} card",
                new Card(question, kind) { Tapped = Hear, TakesMiddle = ClearMiddle },
                Treetop.Swing
            );
            cards.Add(card);
        }
    }
}
