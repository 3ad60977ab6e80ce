namespace Corvanta.Games.Codes.Rubbish;

/// <summary>What a program comes to.</summary>
enum Verdict
{
    Done,

    /// <summary>Something of it is right.</summary>
    Incomplete,
    Wrong,
}

/// <summary>What Zovo is to do, as a program of one or two rows.</summary>
/// <param name="Rows">Block by block: words of his own, things, colours and numbers.</param>
/// <param name="Given">These stand on his screen already, by their sockets.</param>
/// <param name="Others">Blocks that lie ready, too.</param>
sealed record ZovoTask(
    IReadOnlyList<IReadOnlyList<string>> Rows,
    IReadOnlyList<int> Given,
    IReadOnlyList<string> Others
)
{
    public const string Loop = "loop";
    public const string Count = "count";
    public const string Into = "into";
    public const string Find = "find";
    public const string Pile = "pile";
    public const string Same = "equals";

    const int MostRows = 2;
    const int MostInPile = 11;
    const int LevelsWithOneOther = 18;

    static readonly string[] things = ["drink can", "key", "banana peel", "newspaper", "broken duck", "apple core"];
    static readonly string[] colours = ["red", "green", "blue", "purple"];

    public int Columns => Rows[0].Count;

    /// <summary>All blocks, socket by socket.</summary>
    public IReadOnlyList<string> Code => [.. Rows.SelectMany(row => row)];

    // All that mean the same, and leave what is given where it stands.
    IEnumerable<string[]> Programs =>
        from order in (IEnumerable<IReadOnlyList<string>>[])[Rows, Rows.Reverse()]
        from program in Spell(order)
        where Given.All(socket => program[socket] == Code[socket])
        select program;

    public static ZovoTask Of(IslandQuestion question)
    {
        List<IReadOnlyList<string>> rows = question switch
        {
            SortingQuestion sorting =>
            [
                .. sorting.Wishes.Take(MostRows).Select(wish => (string[])[wish.Value, Into, ColourOf(wish.Bin), Loop]),
            ],
            CountingQuestion counting => [(string[])[counting.Trash, Count, Loop]],
            PilesQuestion piles =>
            [
                .. piles.Piles.Take(MostRows).Select(pile => (string[])[Find, Pile, Same, $"{pile.Size}"]),
            ],
            _ => throw new ArgumentException($"Zovo cannot help with {question.Id}."),
        };
        List<string> code = [.. rows.SelectMany(row => row)];
        List<string> others = question switch
        {
            PilesQuestion piles => [.. OtherNumbers(piles)],
            CountingQuestion => [.. NotIn(code, things).Take(OthersAt(question.Level))],
            _ => [.. NotIn(code, things).Take(1)],
        };
        // With two rows, each colour is a decoy for the other.
        if (question is SortingQuestion && rows.Count == 1)
            others.AddRange(NotIn(code, colours).Take(1));
        return new(rows, [.. Enumerable.Range(0, code.Count).Where(question.IsGiven)], others);
    }

    static int OthersAt(int level) => level / LevelsWithOneOther + 1;

    static List<string> NotIn(IEnumerable<string> code, IEnumerable<string> all) =>
        GameUtils.ShuffleList(all.Except(code));

    // That of the pile nobody wants, and others of which there is none.
    static IEnumerable<string> OtherNumbers(PilesQuestion question)
    {
        var free = GameUtils.ShuffleList(
            Enumerable.Range(1, MostInPile).Except(question.Piles.Select(pile => pile.Size))
        );
        return free.OrderByDescending(number => number == question.Decoy?.Size)
            .Take(OthersAt(question.Level))
            .Select(number => $"{number}");
    }

    public static string ColourOf(BinType bin) =>
        bin switch
        {
            BinType.HippieGreen => "green",
            BinType.MadamPurple => "purple",
            BinType.ReliableBlue => "blue",
            _ => "red",
        };

    /// <summary>Whether a piece of Rerorore's sentence says the same as a block.</summary>
    public static bool IsMeantBy(string piece, string block) =>
        block switch
        {
            Into => piece.StartsWith("into-the"),
            Count => piece == "zovo-should-count-the",
            Find or Pile => piece.EndsWith("find-the-pile-with"),
            _ => piece == block || piece == $"into-the-{block}-funnel",
        };

    /// <param name="program">Socket by socket; none where there is no block.</param>
    public Verdict Judge(IReadOnlyList<string?> program) =>
        Programs.Any(each => each.SequenceEqual(program)) ? Verdict.Done
        : program.Any(block => block != null && Code.Contains(block)) ? Verdict.Incomplete
        : Verdict.Wrong;

    /// <summary>None if only their order is another.</summary>
    public string? Missing(IReadOnlyList<string?> program)
    {
        List<string?> there = [.. program];
        return Code.FirstOrDefault(block => !there.Remove(block));
    }

    /// <summary>It follows the child, who may say the same in another order.</summary>
    public IReadOnlyList<string> Nearest(IReadOnlyList<string?> program) =>
        Programs.MaxBy(each => each.Zip(program).Count(pair => pair.First == pair.Second))!;

    /// <summary>The next socket to be filled, and with what.</summary>
    public (int Socket, string Block)? Next(IReadOnlyList<string?> program)
    {
        var nearest = Nearest(program);
        var socket = Enumerable.Range(0, nearest.Count).FirstOrDefault(i => nearest[i] != program[i], -1);
        return socket < 0 ? null : (socket, nearest[socket]);
    }

    /// <summary>What one row of a program has him do, and whether again and again. None if it makes no sense.</summary>
    public (IReadOnlyList<string> Row, bool IsRepeated)? Understand(IReadOnlyList<string?> said)
    {
        // He does not know what is wanted: another thing, colour or number makes sense, too.
        foreach (var form in FormsOf(Rows[0]).Select(form => form.ToList()))
            if (form.Zip(said).All(pair => KindOf(pair.First) == KindOf(pair.Second)))
                return ([.. Rows[0].Select(block => said[form.IndexOf(block)]!)], true);
        return
            Rows.FirstOrDefault(row =>
                row.Contains(Loop) && FormsOf(row).Any(form => Contains(said, [.. form.Where(block => block != Loop)]))
            )
                is { } once
            ? (once, false)
            : null;
    }

    static string? KindOf(string? block) =>
        block is null or Loop or Count or Into or Find or Pile or Same ? block
        : colours.Contains(block) ? "colour"
        : int.TryParse(block, out _) ? "number"
        : "thing";

    static IEnumerable<string[]> Spell(IEnumerable<IReadOnlyList<string>> rows) =>
        rows.Aggregate(
            (IEnumerable<string[]>)
                [
                    [],
                ],
            (begun, row) => from start in begun from form in FormsOf(row) select (string[])[.. start, .. form]
        );

    // "Keys, count" is as good as "count keys", and "again and again" may stand at either end.
    static IEnumerable<IReadOnlyList<string>> FormsOf(IReadOnlyList<string> row) =>
        row.Contains(Count) ? [row, [row[1], row[0], row[2]]]
        : row.Contains(Into) ? [row, [Loop, .. row.SkipLast(1)]]
        : [row];

    static bool Contains(IReadOnlyList<string?> said, string[] part) =>
        Enumerable
            .Range(0, said.Count - part.Length + 1)
            .Any(start => said.Skip(start).Take(part.Length).SequenceEqual(part));
}
