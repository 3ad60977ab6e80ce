using System.Text.Json;
using System.Text.Json.Serialization;
using Corvanta.Stage;

namespace Corvanta.Content.Tests.Lines;

/// <summary>An entry of a sound table, read strictly: a field that content/README.md does not tell of is a fault.</summary>
sealed record Entry(string Name, Take[] Takes, int? Value = null, string? Picture = null)
{
    static readonly JsonSerializerOptions Strictly = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
    };

    public static IReadOnlyDictionary<string, Entry[]> Tables { get; } =
        Directory
            .EnumerateFiles(ContentFolder.PathOf("SoundTables"))
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file), Read);

    static Entry[] Read(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<Entry[]>(File.ReadAllText(file), Strictly)!;
        }
        catch (JsonException fault)
        {
            throw new FormatException($"{file}: {fault.Message}", fault);
        }
    }
}

/// <summary>One way in which an entry is heard or shown.</summary>
sealed record Take
{
    public static readonly string[] Accents = ["uk", "aus"];

    public string? Kind { get; init; }
    public string? Look { get; init; }
    public string? Speaker { get; init; }
    public string? Text { get; init; }
    public string? Address { get; init; }
    public double Seconds { get; init; }
    public bool Loop { get; init; }
    public IReadOnlyList<double>? Starts { get; init; }
    public Take? Uk { get; init; }
    public Take? Aus { get; init; }

    public IEnumerable<Take> InAllAccents() => new[] { this, Uk, Aus }.OfType<Take>();

    public Take WithoutSeconds() =>
        this with
        {
            Seconds = 0,
            Starts = null,
            Uk = Uk?.WithoutSeconds(),
            Aus = Aus?.WithoutSeconds(),
        };
}
