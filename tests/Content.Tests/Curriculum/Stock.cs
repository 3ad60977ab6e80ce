using System.Text.Json;
using Corvanta.Stage;

namespace Corvanta.Content.Tests.Curriculum;

/// <summary>The curriculum as it lies on disk, read afresh so that a test may damage it.</summary>
sealed class Stock
{
    public static readonly string[] Accents = ["US", "UK", "AUS"];

    readonly Dictionary<string, List<Row>> tables = Table.All.ToDictionary(table => table.Name, Read);

    /// <summary>The address of each clip and picture.</summary>
    public HashSet<string> Files { get; } =
    [
        .. Directory
            .GetDirectories(ContentFolder.Root, "Curriculum*")
            .Where(folder => !folder.EndsWith("CurriculumData"))
            .SelectMany(folder => Directory.GetFiles(folder, "*.*", SearchOption.AllDirectories))
            .Select(file => Path.GetRelativePath(ContentFolder.Root, file).Replace('\\', '/')),
    ];

    public List<string> Index { get; } =
    [.. Json("CurriculumAddressDB").GetProperty("Addresses").EnumerateArray().Select(one => one.ToString())];

    /// <summary>Groups of words whose pictures look alike.</summary>
    public string[][] Twins { get; } = [.. Source("teaching/twins.txt").SelectMany(GroupsOf)];

    /// <summary>The recording script: address, words, accent and IPA of every clip.</summary>
    public List<Row> Script { get; } =
    [
        .. from line in Source("media.csv")
        let cells = line.Split(',')
        where cells[2] == "sound"
        select new Row
        {
            ["Address"] = $"{cells[0]}/{cells[1]}",
            ["Text"] = string.Join(',', cells[3..^3]),
            ["Accent"] = cells[^3],
            ["Ipa"] = cells[^2],
        },
    ];

    public List<Row> this[string table] => table == nameof(Script) ? Script : tables[table];

    public List<Row> Words(string accent) => tables[$"curriculumdata_{accent.ToLower()}"];

    // A bird is the twin of each word in "bird: crow parrot", but a crow is no parrot.
    static IEnumerable<string[]> GroupsOf(string line) =>
        line.Split(": ") is [var one, var others]
            ? others.Split(' ').Select(other => new[] { one, other })
            : [line.Split(' ')];

    static List<Row> Read(Table table)
    {
        var json = Json(table.Address);
        return (table.Member == null ? json : json.GetProperty(table.Member)).EnumerateArray().Select(RowOf).ToList();
    }

    // A cell of the wrong kind throws: positions are numbers, all else is text.
    static Row RowOf(JsonElement json)
    {
        var row = new Row();
        foreach (var cell in json.EnumerateObject())
            row.Add(cell.Name, cell.Name.EndsWith("Index") ? $"{cell.Value.GetInt32()}" : cell.Value.GetString()!);
        return row;
    }

    static JsonElement Json(string address) =>
        JsonSerializer.Deserialize<JsonElement>(File.ReadAllBytes(ContentFolder.PathOf(address + ".json")));

    static IEnumerable<string> Source(string name) =>
        File.ReadLines(Checkout.PathOf($"authoring/curriculum/{name}")).Where(line => line is [not '#', ..]);
}
