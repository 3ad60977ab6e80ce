namespace Corvanta.Games.Animals.PandaTowerGame;

/// <summary>Whether a pile would stand, as a builder judges it before he puts down the next block.</summary>
public static class Balance
{
    // He leaves so much to spare, in half cells.
    const float Care = 0.35f;

    const int ThinColumn = 4;

    public static bool Stands(IReadOnlyList<Placed> pile) => Stands(pile, Care);

    /// <summary>Nobody could tell whether it will stand.</summary>
    public static bool IsOnEdge(IReadOnlyList<Placed> pile) => !Stands(pile, Care) && Stands(pile, -Care);

    static bool Stands(IReadOnlyList<Placed> pile, float care)
    {
        var loads = pile.ToDictionary(
            block => block,
            block => (Weight: block.Kind.Area, Turn: block.Kind.Area * block.Centre)
        );
        foreach (var block in pile.OrderByDescending(block => block.Row))
        {
            var (weight, turn) = loads[block];
            var feet = Feet(block, pile);
            if (feet.Count == 0)
                return false;
            var (left, right, middle) = (feet.Min(foot => foot.From), feet.Max(foot => foot.To), turn / weight);
            if (middle < left + care || middle > right - care)
                return false;
            Share(weight, middle, feet, loads);
        }
        return !HasThinColumn(pile);
    }

    /// <summary>Four small blocks on top of each other, with nothing beside them.</summary>
    public static bool HasThinColumn(IReadOnlyList<Placed> pile) => ThinColumnOf(pile) != null;

    /// <summary>The blocks of that column, from below.</summary>
    public static List<Placed>? ThinColumnOf(IReadOnlyList<Placed> pile)
    {
        foreach (var foot in pile.Where(IsSmall))
        {
            List<Placed> column = [foot];
            while (
                pile.FirstOrDefault(each => IsSmall(each) && each.Column == foot.Column && each.Row == column[^1].Top)
                    is { } next
            )
                column.Add(next);
            if (column.Count >= ThinColumn && column.TrueForAll(each => IsFree(each, pile)))
                return column;
        }
        return null;
    }

    static bool IsSmall(Placed block) => block.Kind is { Shape: BlockShape.Square, Width: 1 };

    static bool IsFree(Placed block, IReadOnlyList<Placed> pile) =>
        !pile.Any(each =>
            each != block
            && each.Row < block.Top
            && each.Top > block.Row
            && (each.Right == block.Column || each.Column == block.Right)
        );

    // Where it stands, and on what; none for the ground.
    static List<(float From, float To, Placed? On)> Feet(Placed block, IReadOnlyList<Placed> pile)
    {
        if (block.Flat(block.Row) is not var (from, to))
            return [];
        if (block.Row == 0)
            return [(from, to, null)];
        return
        [
            .. pile.Where(each => each.Top == block.Row)
                .Select(each => (On: each, Top: each.Flat(each.Top)))
                .Where(each => each.Top != null)
                .Select(each =>
                    (Math.Max(from, each.Top!.Value.From), Math.Min(to, each.Top.Value.To), (Placed?)each.On)
                )
                .Where(foot => foot.Item2 - foot.Item1 > Care),
        ];
    }

    // As on a seesaw: of two who carry it, the nearer one carries more.
    static void Share(
        float weight,
        float middle,
        List<(float From, float To, Placed? On)> feet,
        Dictionary<Placed, (float Weight, float Turn)> loads
    )
    {
        var (left, right) = (feet.MinBy(foot => foot.From), feet.MaxBy(foot => foot.To));
        var (from, to) = ((left.From + left.To) / 2, (right.From + right.To) / 2);
        var share = left.On == right.On ? 1 : Math.Clamp((to - middle) / (to - from), 0, 1);
        Add(left.On, weight * share, left.On == right.On ? middle : from);
        Add(right.On, weight * (1 - share), to);

        void Add(Placed? on, float part, float at)
        {
            if (on != null)
                loads[on] = (loads[on].Weight + part, loads[on].Turn + part * at);
        }
    }
}
