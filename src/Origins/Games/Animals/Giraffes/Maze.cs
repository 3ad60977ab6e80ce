namespace Corvanta.Games.Animals.GiraffesGame;

/// <summary>The ways through one treetop. They fork but never meet again, so that a single way leads to each card.</summary>
sealed class Maze
{
    // A card lies at each c, and + is a fork, a corner or an end.
    static readonly string[][] plans =
    [
        ["c c   c    ", "| |   |    ", "+-+   +-+-c", "  |   | |  ", "  +-+-+ +-+", "  |   |   |", "+-+   c   c"],
        ["c-+   +-+-c", "  |   |    ", "+-+-+-+ c  ", "  |     |  ", "  + c-+-+-c", "  |   |    ", "+-+-+-+-c  "],
        ["c-+-+ c-+  ", "    |   |  ", "c-+ +-+-+-c", "  | |      ", "  +-+-+-+  ", "  |   | |  ", "+-+   c +-c"],
    ];

    readonly List<(int Column, int Row)> places = [];

    Maze(string[] plan)
    {
        for (var row = 0; row < plan.Length; row += 2)
        for (var column = 0; column < plan[row].Length; column += 2)
            if (plan[row][column] != ' ')
            {
                if (plan[row][column] == 'c')
                    Cards.Add(places.Count);
                places.Add((column / 2, row / 2));
            }
        foreach (var (i, (column, row)) in places.Index())
        {
            if (2 * column + 1 < plan[2 * row].Length && plan[2 * row][2 * column + 1] == '-')
                Ways.Add((i, places.IndexOf((column + 1, row))));
            if (2 * row + 1 < plan.Length && plan[2 * row + 1][2 * column] == '|')
                Ways.Add((i, places.IndexOf((column, row + 1))));
        }
    }

    public static IReadOnlyList<Maze> All { get; } = [.. plans.Select(plan => new Maze(plan))];

    /// <summary>The places where a giraffe can come in from below.</summary>
    public static IReadOnlyList<int> Entries { get; } = [0, 1];

    public List<int> Cards { get; } = [];

    public List<(int From, int To)> Ways { get; } = [];

    /// <summary>Of all forks, corners and ends, in pixels from the upper left.</summary>
    public IReadOnlyList<Vector2> Places => [.. places.Select(place => Treetop.Crossing(place.Column, place.Row))];

    public int Entry(int column) => places.IndexOf((column, places.Max(place => place.Row)));
}
