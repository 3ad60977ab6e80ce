using Corvanta.Stage;
using Microsoft.VisualBasic.FileIO;

namespace Corvanta.Content.Tests.Lines;

/// <summary>A row of the table of lines.</summary>
sealed class Line(string file, Dictionary<string, string> cells)
{
    static readonly string[] Columns =
        "table,clip,value,kind,speaker,mood,text,uk,aus,effect,loop,seconds,look,note,id".Split(',');

    public static IReadOnlyList<Line> All { get; } =
    [
        .. Directory
            .EnumerateFiles(Checkout.PathOf("authoring/lines"), "*.csv", System.IO.SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal)
            .SelectMany(Read),
    ];

    public string this[string column] => cells[column];

    /// <summary>Only facts have one.</summary>
    public string Picture => cells.GetValueOrDefault("picture", "");

    public string Room => Path.GetFileNameWithoutExtension(file);
    public bool IsNewer => Path.GetFileName(Path.GetDirectoryName(file)) == "newer";
    public string Table => this["table"];
    public int? Value => this["value"] == "" ? null : int.Parse(this["value"]);
    public bool IsScreenText => this["kind"] == "screen";
    public bool IsSpoken => this["kind"] is "speech" or "voice" && this["text"] != "";
    public bool WaitsForItsSound => this["effect"].StartsWith("NEW");

    /// <summary>The addresses that its recordings have, or will have.</summary>
    public IEnumerable<string> Recordings =>
        IsSpoken ? [Recording(), .. Take.Accents.Where(accent => this[accent] != "").Select(Recording)] : [];

    public string Recording(string? accent = null) => $"Lines/{this["id"]}{(accent is null ? "" : "-")}{accent}.ogg";

    public override string ToString() => $"{Room}.csv, {Table}, {this["clip"]}";

    static IEnumerable<Line> Read(string file)
    {
        using var parser = new TextFieldParser(file) { Delimiters = [","], TrimWhiteSpace = false };
        if (parser.ReadFields() is not { } names || !names.Except(["picture"]).SequenceEqual(Columns))
            throw new FormatException($"{file} must begin with {string.Join(',', Columns)}");
        while (parser.ReadFields() is { } cells)
            yield return cells.Length == names.Length
                ? new(file, names.Zip(cells).ToDictionary())
                : throw new FormatException($"{file} has {cells.Length} cells in {string.Join(',', cells)}");
    }
}
