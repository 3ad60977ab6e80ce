namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Finds company for a game that would be offered alone.</summary>
static class SecondGame
{
    /// <summary>From the next row that has a fresh game. The child moves on past that row.</summary>
    public static GameData? FromLaterRow(GameData first)
    {
        DataUtility.IgnoredIndices.Add(DataSystem.CurriculumIndex);
        var game = Borrow(first, DataUtility.IgnoredIndices);
        DataSystem.SavePlatformFlow();
        return game;
    }

    /// <summary>
    /// From this row or the nearest before it, or failing that after it; a fresh one, if there is any. The child stays where
    /// it is.
    /// </summary>
    public static GameData? FromNearestRow(GameData first, int row) =>
        Nearest(first, row, Shortlist.IsFresh) ?? Nearest(first, row, static _ => true);

    static GameData? Nearest(GameData first, int row, Predicate<GameData> fits)
    {
        var flow = DataSystem.Flow;
        foreach (var lesson in flow.Take(row + 1).Reverse().Concat(flow.Skip(row + 1)).Select(FlowLesson.Of))
        {
            var others = lesson.Playable.FindAll(game => Shortlist.IsAnother(first, game) && fits(game));
            if (others.Count > 0)
                return lesson.Prepare(Shortlist.LeastPlayed(others)[0]);
        }
        return null;
    }

    static GameData? Borrow(GameData first, List<int> ignored)
    {
        for (var row = DataSystem.CurriculumIndex + 1; row < DataSystem.Flow.Count; row++)
        {
            if (ignored.Contains(row))
                continue;
            var lesson = FlowLesson.Of(DataSystem.Flow[row]);
            var fresh = lesson.InTable.FindAll(game => game.Game != first.Game && Shortlist.IsFresh(game));
            if (fresh.Count == 0)
                continue;
            // Looking further for a scene that is built, or for another game, could carry the child over whole stages.
            if (
                fresh.FindAll(game => FlowLesson.IsBuilt(game) && Shortlist.IsAnother(first, game)).Random()
                is not { } second
            )
                return null;
            ignored.Add(row);
            DataSystem.SetCurriculumIndex(row + 1);
            return lesson.Prepare(second);
        }
        return null;
    }
}
