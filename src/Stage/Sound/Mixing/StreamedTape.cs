using NVorbis;

namespace Corvanta.Stage;

/// <summary>Decodes a stretch at a time, on the thread that reads it. Each voice has one of its own.</summary>
sealed class StreamedTape(SoundFormat format, byte[] ogg) : Tape(format, new short[Stretch * format.Channels])
{
    const int Stretch = 4096;

    // In seconds.
    const int LongestLastPage = 6;

    readonly float[] decoded = new float[Stretch * format.Channels];
    VorbisReader? reader;
    int first = -Stretch;
    bool broken;

    public override Vector2 this[int frame]
    {
        get
        {
            if (frame < 0 || frame >= Format.Frames || broken)
                return default;
            if (frame < first || frame >= first + Stretch)
                broken = !TryDecode(frame / Stretch * Stretch);
            return broken ? default : Stored(frame - first);
        }
    }

    public static Tape DecodeAll(SoundFormat format, byte[] ogg)
    {
        using var reader = Open(ogg);
        var samples = new short[format.Frames * format.Channels];
        var stretch = new float[Stretch * format.Channels];
        var done = 0;
        for (
            int read;
            (read = reader.ReadSamples(stretch, 0, Math.Min(stretch.Length, samples.Length - done))) > 0;
            done += read
        )
            Convert(stretch.AsSpan(0, read), samples.AsSpan(done));
        return done > samples.Length - stretch.Length ? new Tape(format, samples) : throw new InvalidDataException();
    }

    static VorbisReader Open(byte[] ogg) => new(new MemoryStream(ogg), closeOnDispose: true);

    bool TryDecode(int from)
    {
        try
        {
            if (reader == null || from != first + Stretch)
                WindTo(from);
            first = from;
            decoded.AsSpan(reader!.ReadSamples(decoded, 0, decoded.Length)).Clear();
            Convert(decoded, Samples);
            return true;
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            return false;
        }
    }

    // The decoder cannot seek to the very start or into the last page, so these are reached by reading on.
    void WindTo(int frame)
    {
        var landing = Math.Min(frame, (Format.Frames - LongestLastPage * Format.Rate) / Stretch * Stretch);
        if (reader == null || landing <= 0)
            reader = Open(ogg);
        if (landing > 0)
            reader.SeekTo(landing);
        for (var at = Math.Max(0, landing); at < frame; at += Stretch)
            reader.ReadSamples(decoded, 0, decoded.Length);
    }
}
