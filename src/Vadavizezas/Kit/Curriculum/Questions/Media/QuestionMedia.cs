using System.Collections;
using System.Collections.Concurrent;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>
/// Question data only names its pictures and sounds. They are decoded as needs of the scene that asks the questions, so
/// an offer that is refused, or a distractor that is rejected, costs no memory.
/// </summary>
public static class QuestionMedia
{
    static Album Kept => Theatre.Keep<Album>();

    /// <summary>All that must be loaded before this data is shown or played.</summary>
    public static List<Asset> Of(params IEnumerable<Dictionary<string, Dynamic>?> data) =>
        [.. data.SelectMany(each => In(each?.Values)).Distinct()];

    /// <summary>The same sprite for the same address. It has no pixels until somebody holds its file.</summary>
    internal static Sprite PictureAt(string address)
    {
        var file = Kept.ByAddress.GetOrAdd(address, static address => new PictureFile(address));
        Kept.BySprite.TryAdd(file.Sprite, file);
        return file.Sprite;
    }

    internal static object ForWorker() => Kept;

    static IEnumerable<Asset> In(object? value) =>
        value switch
        {
            Dynamic list => In(list.val),
            SoundClip clip => [clip],
            Sprite sprite when Kept.BySprite.TryGetValue(sprite, out var file) => [file],
            ICollection items => items.Cast<object?>().SelectMany(In),
            _ => [],
        };

    sealed class Album
    {
        public ConcurrentDictionary<string, PictureFile> ByAddress { get; } = [];
        public ConcurrentDictionary<Sprite, PictureFile> BySprite { get; } = [];
    }
}
