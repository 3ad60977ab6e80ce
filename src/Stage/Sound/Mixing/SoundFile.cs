using System.Buffers.Binary;

namespace Corvanta.Stage;

/// <summary>
/// An Ogg file of the content folder. In a copy that is given away, the beginning that most of them share is kept only
/// once: a zero and the number of that beginning stand for it.
/// </summary>
static class SoundFile
{
    static readonly Lazy<List<byte[]>> heads = new(() => ReadHeads(Path.Combine(ContentFolder.Root, "Sounds.heads")));

    public static byte[] Read(string path) =>
        File.ReadAllBytes(path) is var bytes && bytes is [0, var number, ..]
            ? [.. heads.Value[number], .. bytes.AsSpan(2)]
            : bytes;

    /// <summary>The same for its first bytes alone, as they were read from the disk.</summary>
    public static void Complete(Span<byte> start)
    {
        if (start is [0, var number, ..])
            heads.Value[number].AsSpan(0, start.Length).CopyTo(start);
    }

    static List<byte[]> ReadHeads(string file)
    {
        List<byte[]> all = [];
        for (var left = File.ReadAllBytes(file).AsSpan(); left.Length > 0; )
        {
            var end = sizeof(int) + BinaryPrimitives.ReadInt32LittleEndian(left);
            all.Add(left[sizeof(int)..end].ToArray());
            left = left[end..];
        }
        return all;
    }
}
