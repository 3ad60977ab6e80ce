namespace Corvanta.Stage;

/// <summary>A text from the content: a table, a list of words.</summary>
/// <param name="Name">Its file's name without the ending.</param>
public sealed record TextFile(string Name, string Text);

/// <summary>
/// Loads content during play, for what no scene can name among its needs. What it hands out costs no memory once it is
/// forgotten, but for templates, which stay ready.
/// </summary>
public static class ContentLoader
{
    /// <summary>
    /// What is built in under this exact address, or else its file: a <see cref="SoundClip"/>, a
    /// <see cref="Texture"/> (a <see cref="Sprite"/> if one is asked for) or a <see cref="TextFile"/>. A table's
    /// ".json" may be left out. None, with a warning, if it is missing, damaged or no <typeparamref name="T"/>.
    /// </summary>
    public static async Task<T?> Load<T>(string address)
        where T : class
    {
        // The empty id belongs to default records, and is no address.
        var builtIn = address == "" ? null : BuiltIn.Find<T>(address);
        if (builtIn is Asset asset)
            await Theatre.Keep<Held>().Add(asset);
        return builtIn ?? await Workers.Run(() => Read<T>(address));
    }

    static T? Read<T>(string address)
        where T : class
    {
        try
        {
            return Decode(Locate(address)) switch
            {
                null => null,
                T wanted => wanted,
                Texture texture when typeof(T) == typeof(Sprite) => Sprite.Of(texture) as T,
                _ => throw new InvalidDataException($"It is no {typeof(T).Name}."),
            };
        }
        catch (Exception error) when (error is InvalidDataException || Files.IsDiskTrouble(error))
        {
            Log.Warning($"The content \"{address}\" cannot be loaded. {error.Message}");
            return null;
        }
    }

    static string Locate(string address) =>
        !PackageIndex.IsAddress(address) ? throw new InvalidDataException("That is no address.")
        : File.Exists(ContentFolder.PathOf(address)) ? address
        : File.Exists(ContentFolder.PathOf(address + ".json")) ? address + ".json"
        : throw new FileNotFoundException("It is missing.");

    static object? Decode(string address) =>
        Path.GetExtension(address) switch
        {
            ".ogg" => SoundClip.At(address) is { Length: > 0 } clip
                ? clip
                : throw new InvalidDataException("It is damaged."),
            // A stand-in has given its own warning.
            ".webp" or ".png" or ".jpg" => Texture.Load(ContentFolder.PathOf(address)) is { IsStandIn: false } texture
                ? texture
                : null,
            _ => new TextFile(
                Path.GetFileNameWithoutExtension(address),
                File.ReadAllText(ContentFolder.PathOf(address))
            ),
        };

    sealed class Held : IDisposable
    {
        readonly Dictionary<Asset, Task> holding = [];

        public Task Add(Asset asset)
        {
            if (!holding.TryGetValue(asset, out var hold))
                holding[asset] = hold = Task.Run(asset.Hold);
            return Workers.Run(() => hold);
        }

        public void Dispose()
        {
            foreach (var (asset, hold) in holding)
                hold.ContinueWith(
                    _ => asset.Release(),
                    default,
                    TaskContinuationOptions.OnlyOnRanToCompletion,
                    TaskScheduler.Default
                );
        }
    }
}
