using System.Collections.Concurrent;
using System.Text.Json;

namespace Corvanta.Kit;

/// <summary>
/// What a room says, plays and shows as text: <c>yield return voice.Play(table["Welcome"]);</c>. Among a scene's needs
/// it has its short effects ready; speech and music are loaded when they are played.
/// </summary>
public sealed class SoundTable : Asset
{
    const float LongestPreloaded = 1.5f;

    static readonly ConcurrentDictionary<string, SoundTable> known = new();

    readonly Lazy<SoundEntry[]> entries;
    SoundClip[] preloaded = [];

    SoundTable(string name) => (Name, entries) = (name, new(Read));

    public override string Name { get; }

    /// <summary>In the order of the table's enum or list.</summary>
    public IReadOnlyList<SoundEntry> Entries => entries.Value;

    /// <summary>The first entry of a name that must be there. In a table that cannot be read, it is silent.</summary>
    public SoundEntry this[string name] =>
        Find(name)
        ?? (
            Entries.Count == 0
                ? new SoundEntry(name, null, [new Take()])
                : throw new KeyNotFoundException($"The table {Name} has no entry \"{name}\".")
        );

    /// <summary>The same object for the same file of the folder SoundTables, named without its ending.</summary>
    public static SoundTable Named(string name) => known.GetOrAdd(name, static name => new SoundTable(name));

    /// <summary>The same, or none where there is no such file.</summary>
    public static SoundTable? IfThere(string name) =>
        File.Exists(ContentFolder.PathOf($"SoundTables/{name}.json")) ? Named(name) : null;

    public SoundEntry? Find(string name) => Array.Find(entries.Value, entry => entry.Name == name);

    protected override void Load()
    {
        preloaded =
        [
            .. Entries
                .SelectMany(entry => entry.Takes)
                .Where(take => take is { Kind: TakeKind.Effect, Address: not null, Seconds: <= LongestPreloaded })
                .Select(take => take.Clip)
                .Distinct(),
        ];
        HoldAll(preloaded);
    }

    protected override void Unload() => Array.ForEach(preloaded, clip => clip.Release());

    SoundEntry[] Read()
    {
        try
        {
            return GeneralJson.Read<SoundEntry[]>(File.ReadAllText(ContentFolder.PathOf($"SoundTables/{Name}.json")))
                ?? [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.Warning($"The sound table \"{Name}\" cannot be read: {error.Message}");
            return [];
        }
    }
}
