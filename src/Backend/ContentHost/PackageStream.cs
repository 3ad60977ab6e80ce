using System.Text;

namespace Corvanta.Backend.ContentHost;

/// <summary>
/// A package, put together while it is read: its index, then the files that the index names, straight from where they
/// lie. The index has a line "SIZE tab ADDRESS" for each file and ends with an empty line.
/// </summary>
sealed class PackageStream : Stream
{
    readonly byte[] index;
    readonly string[] paths;

    // Where each file begins, and last of all where the package ends.
    readonly long[] starts;

    public PackageStream(byte[] index, string folder)
    {
        var lines = Encoding.UTF8.GetString(index).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        (this.index, paths, starts) = (index, new string[lines.Length], new long[lines.Length + 1]);
        starts[0] = index.Length;
        foreach (var (i, cells) in lines.Select(line => line.Split('\t')).Index())
            (paths[i], starts[i + 1]) = (Path.Join(folder, cells[1]), starts[i] + long.Parse(cells[0]));
    }

    public override bool CanRead => true;
    public override bool CanSeek => true;
    public override bool CanWrite => false;
    public override long Length => starts[^1];
    public override long Position { get; set; }

    public static byte[] IndexOf(IEnumerable<(string Address, long Size)> files) =>
        Encoding.UTF8.GetBytes(string.Concat(files.Select(file => $"{file.Size}\t{file.Address}\n")) + "\n");

    public override int Read(Span<byte> buffer)
    {
        if (Position >= Length || buffer.IsEmpty)
            return 0;
        var count = Position < index.Length ? ReadIndex(buffer) : ReadFile(buffer);
        Position += count;
        return count;
    }

    public override int Read(byte[] buffer, int offset, int count) => Read(buffer.AsSpan(offset, count));

    public override long Seek(long offset, SeekOrigin origin) =>
        Position =
            offset
            + origin switch
            {
                SeekOrigin.Begin => 0,
                SeekOrigin.Current => Position,
                _ => Length,
            };

    public override void Flush() { }

    public override void SetLength(long value) => throw new NotSupportedException();

    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();

    int ReadIndex(Span<byte> buffer)
    {
        var count = (int)Math.Min(buffer.Length, index.Length - Position);
        index.AsSpan((int)Position, count).CopyTo(buffer);
        return count;
    }

    int ReadFile(Span<byte> buffer)
    {
        var found = Array.BinarySearch(starts, Position);
        var i = found >= 0 ? found : ~found - 1;
        // Empty files begin where the next one does.
        while (starts[i + 1] == Position)
            i++;
        using var file = File.OpenHandle(paths[i]);
        var room = buffer[..(int)Math.Min(buffer.Length, starts[i + 1] - Position)];
        return RandomAccess.Read(file, room, Position - starts[i]) is > 0 and var count
            ? count
            : throw new IOException("A file has shrunk since it was packed.");
    }
}
