/*
 * Settles once what lies on the beach and where, and brings out the part of it that a question
 * needs. Scatter makes the pieces on first use; BringTrash and BringAll leave out those noted as
 * brought, and LayOut turns the rest into loads for the vacuum to shoot. TakeUp does the opposite,
 * and gives a bin back what was noted for it. Number links a piece, its load and its note, so it
 * must stay the same for the whole level.
 */
namespace Corvanta.Games.Codes.Rubbish;

// What lies on the beach. Whoever is called away finds the same things in the same places, and in the bins what it had
// brought there.
public sealed partial class TidyIsland
{
    IReadOnlyList<Piece>? pieces;

    /// <summary>
    /// Needs questions to be filled already, which reading Taught does.
    /// </summary>
    IReadOnlyList<Piece> Pieces =>
        pieces ??= Draw(() => Scatter([.. questions!.Where(question => !question.IsForZovo)]));

    // The child has brought it to a bin of this question.
    static string Bringing(int number, IslandQuestion question) => $"{question.Id} {number}";

    /// <summary>
    /// The note goes under the question being asked, which need not be the one the piece was
    /// scattered for. With isIn false it is withdrawn, and the piece will be laid out again.
    /// </summary>
    void NoteBringing(Load load, bool isIn = true)
    {
        var deed = Bringing(load.Number, (IslandQuestion)AskedNow!);
        if (isIn)
            Note(deed);
        else
            Forget(deed);
    }

    Story BringTrash(IslandQuestion question) =>
        LayOut(Pieces.Where(piece => piece.Question == question && !HasDone(Bringing(piece.Number, question))), Drop);

    // What is counted is there for all questions that are left.
    Story BringAll(CountingQuestion asked)
    {
        // A piece may have been brought under another question than its own, so the notes of all
        // finished ones are searched, and those of the one asked now.
        IslandQuestion[] questions = [.. Done.Cast<IslandQuestion>(), asked];
        return LayOut(
            Pieces.Where(piece => !questions.Any(question => HasDone(Bringing(piece.Number, question)))),
            DropIntoCount
        );
    }

    // What it had in its mouth when the child was called away.
    Story TakeUp(TalkingBin bin, CountingQuestion question)
    {
        var held = Pieces.Where(piece => HasDone(Bringing(piece.Number, question))).ToList();
        if (held.Count == 0)
            yield break;
        // The mouth is read only after the bin has come to its place.
        yield return bin.Arrival;
        foreach (var piece in held)
        {
            var load = PutLoad(piece, DropIntoCount);
            // PutLoad has listed it as lying about and switched it off. Here it belongs to the
            // bin, so both are undone.
            loads.Remove(load);
            load.Object.IsOn = true;
            load.Object.Position = new Vector3(bin.Mouth, 0);
            load.Lie(bin.Mouth);
            bin.Keep(load);
        }
    }

    Story LayOut(IEnumerable<Piece> lying, Func<Load, bool> dropped)
    {
        // PutLoad creates things, so the list is made at once: a lazy sequence would run it again
        // at each pass.
        var all = lying.Select(piece => (PutLoad(piece, dropped), piece.Spot)).ToList();
        if (all.Count > 0)
            yield return Wait.For(vacuum.Shoot(all));
    }

    Load PutLoad(Piece piece, Func<Load, bool> dropped)
    {
        var load =
            piece.Pile == null
                ? new Load(piece.Trash) { Size = SizeOfTrash, Number = piece.Number }
                : new Load(piece.Trash, piece.Pile) { Number = piece.Number };
        load.Dropped = dropped;
        Put(piece.Trash.Name, load).Object.IsOn = false;
        loads.Add(load);
        return load;
    }

    static List<Piece> Scatter(List<IslandQuestion> questions)
    {
        // Zip ends with the shorter side. With 12 spots, questions of 5 and 4 things lay all 9;
        // whatever exceeded the spots would be left out.
        var counted = questions
            .OfType<CountingQuestion>()
            .SelectMany(question => Enumerable.Repeat(question, question.Lying))
            .Zip(GameUtils.ShuffleList(Beach.Around), (question, spot) => Lay(question, question.Trash, spot));
        IEnumerable<Piece> all =
        [
            .. questions.OfType<SortingQuestion>().SelectMany(ScatterSorted),
            .. questions.OfType<PilesQuestion>().SelectMany(ScatterPiles),
            .. counted,
        ];
        // Numbered last and across all questions, so no two pieces share a number: 3 sorted
        // things, 2 piles and 4 counted ones get 0 to 8.
        return [.. GameUtils.ShuffleList(all).Select((piece, number) => piece with { Number = number })];
    }

    static IEnumerable<Piece> ScatterSorted(SortingQuestion question) =>
        question
            .Wishes.SelectMany(wish => Enumerable.Repeat(wish.Value, wish.Amount))
            .Zip(
                GameUtils.ShuffleList(Beach.Behind),
                (value, spot) => Lay(question, value, spot, [.. question.Wishes.Select(wish => wish.Value)])
            );

    /// <summary>
    /// Without a decoy the appended null is dropped by OfType, so three piles make three pieces,
    /// and four with a decoy.
    /// </summary>
    static IEnumerable<Piece> ScatterPiles(PilesQuestion question) =>
        question
            .Piles.Append(question.Decoy)
            .OfType<Heap>()
            .Zip(
                GameUtils.ShuffleList(Beach.Trays),
                (heap, spot) => Lay(question, heap.Trash, spot) with { Pile = heap.Size }
            );

    static Piece Lay(IslandQuestion question, string value, Vector2 spot, params string[] beside) =>
        new(question, Flotsam.Any(value, beside), spot);

    /// <param name="Question">That for which it is brought.</param>
    sealed record Piece(IslandQuestion Question, Trash Trash, Vector2 Spot)
    {
        /// <summary>Its place among all of the level.</summary>
        public int Number { get; init; }

        /// <summary>
        /// How many things the pile has; null for a single thing, by which PutLoad chooses the kind
        /// of load.
        /// </summary>
        public int? Pile { get; init; }
    }
}
