using NVorbis;

namespace Corvanta.Content.Tests.Sound;

/// <summary>What the meter shows: LUFS of the whole and of the loudest 0.4 s, and the peak in decibels.</summary>
sealed record Reading(int Channels, double Seconds, double Whole, double Loudest, double Peak)
{
    /// <summary>One channel played on both loudspeakers has twice the power.</summary>
    public double LoudestOnBothSides => Loudest + (Channels == 1 ? 10 * Math.Log10(2) : 0);

    /// <summary>Decodes a whole file; null if it is no Ogg Vorbis, or breaks off before its end.</summary>
    public static Reading? Of(byte[] file)
    {
        try
        {
            // Left to itself the reader would hide what goes over the top.
            using var reader = new VorbisReader(new MemoryStream(file)) { ClipSamples = false };
            var meter = new Meter(reader.SampleRate, reader.Channels);
            var samples = new float[4096 * reader.Channels];
            while (reader.ReadSamples(samples, 0, samples.Length) is > 0 and var count)
                meter.Feed(samples.AsSpan(0, count));
            return IsWhole(file) && reader.ContainerWasteBits == 0 ? meter.Read() : null;
        }
        catch (Exception error) when (error is ArgumentException or InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>Whether page follows page up to one that is marked as the last.</summary>
    static bool IsWhole(ReadOnlySpan<byte> file)
    {
        const int header = 27;
        const int lastPage = 4;
        while (file.Length > header && file.StartsWith("OggS"u8) && file.Length >= header + file[header - 1])
        {
            var size = header + file[header - 1];
            foreach (var segment in file[header..size])
                size += segment;
            if (size >= file.Length)
                return size == file.Length && (file[5] & lastPage) != 0;
            file = file[size..];
        }
        return false;
    }
}
