using System.Globalization;
using System.Text;

namespace Corvanta.Stage;

/// <summary>
/// The head of a package: a line "SIZE tab ADDRESS" for each file, then an empty line. The files follow in that order
/// and as they are, so nothing can unpack to more than was downloaded.
/// </summary>
static class PackageIndex
{
    const int LongestLine = 240;

    public readonly record struct Entry(string Address, long Size);

    /// <summary>Reads it, and leaves the stream at the first file.</summary>
    /// <exception cref="InvalidDataException">It is malformed, or an address leads outside the package.</exception>
    public static List<Entry> Read(Stream stream, int fileCount)
    {
        List<Entry> entries = [];
        while (ReadLine(stream) is { Length: > 0 } line)
            entries.Add(entries.Count < fileCount ? Parse(line) : throw Malformed());
        return entries.Count == fileCount ? entries : throw Malformed();
    }

    /// <summary>Whether it stays below its folder on any system, and is no hidden file.</summary>
    public static bool IsAddress(string address) =>
        address.Split('/').All(name => Folders.IsPlainName(name) && !name.StartsWith('.'));

    static Entry Parse(string line)
    {
        if (
            line.Split('\t') is not [var size, var address]
            || !long.TryParse(size, NumberStyles.None, null, out var bytes)
        )
            throw Malformed();
        return IsAddress(address)
            ? new Entry(address, bytes)
            : throw new InvalidDataException("It names a file outside its folder.");
    }

    static string ReadLine(Stream stream)
    {
        Span<byte> line = stackalloc byte[LongestLine];
        for (var length = 0; length < line.Length && stream.ReadByte() is >= 0 and var next; length++)
        {
            if (next == '\n')
                return Encoding.UTF8.GetString(line[..length]);
            line[length] = (byte)next;
        }
        throw Malformed();
    }

    static InvalidDataException Malformed() => new("Its list of files is damaged.");
}
