using System.Buffers.Binary;

namespace Corvanta.Stage;

/// <summary>A frame is one sample for each channel; the rate is frames a second.</summary>
sealed record SoundFormat(int Rate, int Channels, int Frames)
{
    const int LongestPage = 65307;
    const int LastPageFlag = 4;

    public static SoundFormat Of(string path) => Mp3.Is(path) ? Mp3.FormatOf(path) : OfOgg(path);

    /// <summary>From the first and the last page alone: setting up a decoder would cost the game thread a millisecond.</summary>
    static SoundFormat OfOgg(string path)
    {
        using var file = File.OpenHandle(path);
        var size = RandomAccess.GetLength(file);
        Span<byte> head = stackalloc byte[44];
        Span<byte> tail = stackalloc byte[(int)Math.Min(size, LongestPage)];
        RandomAccess.Read(file, head, 0);
        SoundFile.Complete(head);
        RandomAccess.Read(file, tail, size - tail.Length);
        var lastPage = tail[tail.LastIndexOf("OggS\0"u8)..];
        var format = new SoundFormat(
            BinaryPrimitives.ReadInt32LittleEndian(head[40..]),
            head[39],
            checked((int)BinaryPrimitives.ReadInt64LittleEndian(lastPage[6..]))
        );
        var isWhole = head[29..].StartsWith("vorbis"u8) && (lastPage[5] & LastPageFlag) != 0;
        return isWhole && format is { Rate: > 0, Channels: 1 or 2, Frames: > 0 }
            ? format
            : throw new InvalidDataException();
    }
}
