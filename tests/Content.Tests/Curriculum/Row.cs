namespace Corvanta.Content.Tests.Curriculum;

/// <summary>One row of a table: its cells by their columns.</summary>
sealed class Row : Dictionary<string, string>
{
    const string Nothing = "#";

    /// <summary>What a cell lists: a,b or a/b.</summary>
    public string[] Items(string column) => this[column] is "" or Nothing ? [] : this[column].Split(',', '/');

    public int Number(string column) => int.TryParse(this[column], out var number) ? number : -1;

    public bool Shares(Row other, params string[] columns) => columns.All(column => this[column] == other[column]);

    /// <summary>Enough to find it by.</summary>
    public override string ToString() => string.Join('|', Values.Take(7));
}
