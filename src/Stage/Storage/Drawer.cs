using System.Text.Json;

namespace Corvanta.Stage;

/// <summary>Values by key in one file of the settings folder. Whole numbers are written as 3, numbers as 3.0.</summary>
abstract class Drawer
{
    readonly string path;
    readonly Dictionary<string, object> values;
    bool changed;
    bool foundNoRoom;

    protected Drawer(string fileName)
    {
        path = Path.Combine(Folders.Settings, fileName);
        values = Files.Read(path, stored => Parse(Unwrap(stored))) ?? [];
        Theatre.Current.On(FrameStage.Sweep, SaveChanges);
        Theatre.Current.Closing += () =>
        {
            changed |= foundNoRoom;
            SaveChanges();
        };
    }

    public IReadOnlyList<string> Keys => [.. values.Keys.Order(StringComparer.Ordinal)];

    public object? this[string key]
    {
        get => values.GetValueOrDefault(key);
        set
        {
            if (value is float number && !float.IsFinite(number))
                throw new ArgumentException($"The setting {key} cannot be {number}.");
            changed |= !Equals(value, this[key]);
            if (value == null)
                values.Remove(key);
            else
                values[key] = value;
        }
    }

    public void Clear()
    {
        values.Clear();
        changed = true;
    }

    public async Task<bool> Save()
    {
        changed = false;
        var lines = Keys.Select(key => $"  {Quote(key)}: {Write(values[key])}");
        foundNoRoom = !await Files.Save(path, Wrap($"{{\n{string.Join(",\n", lines)}\n}}\n"));
        return !foundNoRoom;
    }

    protected abstract string Unwrap(string stored);

    protected abstract byte[] Wrap(string json);

    void SaveChanges()
    {
        if (changed)
            Save().Forget();
    }

    static string Write(object value) =>
        value switch
        {
            string text => Quote(text),
            float number when int.TryParse($"{number}", out _) => $"{number}.0",
            _ => $"{value}",
        };

    static string Quote(string text) => $"\"{JsonEncodedText.Encode(text)}\"";

    static Dictionary<string, object> Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        var parsed = new Dictionary<string, object>();
        foreach (var entry in document.RootElement.EnumerateObject())
            parsed[entry.Name] =
                entry.Value.ValueKind == JsonValueKind.String ? entry.Value.GetString()!
                : entry.Value.TryGetInt32(out var whole) ? (object)whole
                : entry.Value.GetSingle();
        return parsed;
    }
}
