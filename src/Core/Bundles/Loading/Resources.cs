using System.Text.Json;

namespace Corvanta.Bundles;

/// <summary>Content by address: tables, templates, pictures and sounds. Callbacks come on the game thread.</summary>
public static class Resources
{
    static List<object?> Handed => Theatre.Keep<Tally>().Handed;

    /// <summary>Reads a table as a stored record. One that is missing or damaged gives a warning and no callback.</summary>
    public static Task Load<T>(string path, Action<T> callback) => LoadTable(path, RecordJson.Read<T>, callback);

    /// <summary>Like <see cref="Load"/>, with <see cref="GeneralJson"/>. Its converters run on a worker.</summary>
    public static Task LoadDeserialze<T>(string path, Action<T> callback) =>
        LoadTable(path, GeneralJson.Read<T>, callback);

    /// <summary>The callback gets whatever <see cref="ContentLoader.Load"/> finds: on failure, none.</summary>
    public static Task LoadAsset(string path, Action<object?> callback) => LoadAsset<object>(path, callback);

    /// <inheritdoc cref="LoadAsset(string, Action{object})"/>
    public static async Task LoadAsset<T>(string path, Action<T?> callback)
        where T : class
    {
        var start = Clock.RealTime;
        var asset = await ContentLoader.Load<T>(path);
        Handed.Add(asset);
        callback(asset);
        Log.Info($"LoadAsset {path} : {(int)((Clock.RealTime - start) * 1000)}");
    }

    /// <summary>All clips of a label with this folder anywhere in their address. If there are none, no callback.</summary>
    public static async Task LoadAll(string path, string label, Action<List<SoundClip>> callback)
    {
        Log.Info($"LoadAll {path}");
        Log.Info($"LoadAudioClips {path}");
        if (await Packages.AddressesOf(label) is not { } addresses)
        {
            Log.Warning($"No content has the label \"{label}\".");
            callback([]);
            return;
        }
        var inFolder = addresses.FindAll(address => address.Contains(path + "/"));
        if (inFolder.Count == 0)
            return;
        var clips = (await Task.WhenAll(inFolder.Select(ContentLoader.Load<SoundClip>))).OfType<SoundClip>().ToList();
        if (clips.Count < inFolder.Count)
            Log.Warning("Failed to load audio clips.");
        Handed.AddRange(clips);
        callback(clips);
    }

    /// <summary>Reports how much of what was asked for since the last check is missing or gone by now.</summary>
    public static void CheckLoadedResources()
    {
        var missing = Handed.Count(each =>
            each is null or IMortal { IsDestroyed: true } or Texture { IsDisposed: true }
        );
        if (missing > 0)
            Log.Warning($"Total Resources Requested : {Handed.Count}\nTotal Resources Not Loaded : {missing}");
        Handed.Clear();
    }

    static async Task LoadTable<T>(string path, Func<string, T?> read, Action<T> callback)
    {
        if (await ContentLoader.Load<TextFile>(path) is not { } file)
            return;
        T table;
        try
        {
            table = await Workers.Run(() => read(file.Text) ?? throw new JsonException("It is empty."));
        }
        catch (JsonException error)
        {
            Log.Warning($"The table \"{path}\" cannot be read. {error.Message}");
            return;
        }
        callback(table);
    }

    sealed class Tally
    {
        public List<object?> Handed { get; } = [];
    }
}
