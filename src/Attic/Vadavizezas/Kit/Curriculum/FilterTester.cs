namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A notation, a text to try it on, and what came of that.</summary>
public sealed class FilterTester
{
    public IGameFilter Filter = new NullGameFilter();
    public string CellData = "";
    public int InterfaceIndex;
    public GameCellData FilteredData = new();
}

/// <summary>The notation in which every cell is empty.</summary>
public sealed class NullGameFilter : IGameFilter
{
    public GameCellData ProcessCell(string cellData) => new();
}
