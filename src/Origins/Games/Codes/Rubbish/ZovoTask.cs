namespace Corvanta.Games.Codes.Rubbish;

/// <summary>What a program comes to.</summary>
enum Verdict
{
    Done,

    /// <summary>It says what to do, but not "again and again".</summary>
    OnlyOnce,

    /// <summary>Something of it is right.</summary>
    Incomplete,
    Wrong,
}

/// <summary>What Zovo is to do, as a program.</summary>
/// <param name="Code">Block by block: words of his own, things, colours and numbers.</param>
/// <param name="Given">These stand on his screen already, by their places.</param>
/// <param name="Others">Blocks that lie ready, too.</param>
sealed record ZovoTask(IReadOnlyList<string> Code, IReadOnlyList<int> Given, IReadOnlyList<string> Others)
{
    public const string Loop = "loop";
    public const string Count = "count";
    public const string Into = "into";
    public const string Find = "find";
    public const string Pile = "pile";
    public const string Same = "equals";

    static readonly string[] things = ["drink can", "key", "banana peel", "newspaper", "broken duck", "apple core"];
    static readonly string[] colours = ["red", "green", "blue", "purple"];

    public static ZovoTask Of(IslandQuestion question)
    {
        List<string> code = question switch
        {
            SortingQuestion { Wishes: [var wish, ..] } => [wish.Value, Into, ColourOf(wish.Bin), Loop],
            CountingQuestion counting => [counting.Trash, Count, Loop],
            PilesQuestion piles => [Find, Pile, Same, $"{piles.Piles[0].Size}"],
            _ => throw new ArgumentException($"Zovo cannot help with {question.Id}."),
        };
        var decoy = question is PilesQuestion { Decoy: { } other } ? $"{other.Size}" : null;
        string[] others =
        [
            .. things.Where(thing => question is not PilesQuestion && thing != code[0]).Take(1),
            .. colours.Where(colour => question is SortingQuestion && colour != code[2]).Take(1),
            .. decoy == null ? (string[])[] : [decoy],
        ];
        return new(code, [.. Enumerable.Range(0, code.Count).Where(question.IsGiven)], others);
    }

    public static string ColourOf(BinType bin) =>
        bin switch
        {
            BinType.HippieGreen => "green",
            BinType.MadamPurple => "purple",
            BinType.ReliableBlue => "blue",
            _ => "red",
        };

    /// <param name="program">Socket by socket; none where there is no block.</param>
    public Verdict Judge(IReadOnlyList<string?> program) =>
        Forms.Any(form => form.SequenceEqual(program)) ? Verdict.Done
        : Forms.Any(form => Contains(program, [.. form.Where(block => block != Loop)])) ? Verdict.OnlyOnce
        : program.Any(block => block != null && Code.Contains(block)) ? Verdict.Incomplete
        : Verdict.Wrong;

    /// <summary>None if only their order is another.</summary>
    public string? Missing(IReadOnlyList<string?> program) => Code.FirstOrDefault(block => !program.Contains(block));

    /// <summary>The next socket to be filled, and with what. It follows the child, who may say the same in another order.</summary>
    public (int Socket, string Block)? Next(IReadOnlyList<string?> program)
    {
        var form = Forms.MaxBy(form => form.Zip(program).Count(pair => pair.First == pair.Second))!;
        var socket = Enumerable.Range(0, form.Count).FirstOrDefault(i => form[i] != program[i], -1);
        return socket < 0 ? null : (socket, form[socket]);
    }

    // "Keys, count" is as good as "count keys", and "again and again" may stand at either end.
    IEnumerable<IReadOnlyList<string>> Forms =>
        Code.Contains(Count) ? [Code, [Code[1], Code[0], Code[2]]]
        : Code.Contains(Into) ? [Code, [Loop, .. Code.SkipLast(1)]]
        : [Code];

    static bool Contains(IReadOnlyList<string?> program, string[] part) =>
        Enumerable
            .Range(0, program.Count - part.Length + 1)
            .Any(start => program.Skip(start).Take(part.Length).SequenceEqual(part));
}
