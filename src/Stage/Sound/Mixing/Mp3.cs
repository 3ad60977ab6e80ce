using NLayer;

namespace Corvanta.Stage;

/// <summary>What a server's books are read aloud in. Our own sounds are all Ogg.</summary>
static class Mp3
{
    public static bool Is(string path) => path.EndsWith(".mp3", StringComparison.OrdinalIgnoreCase);

    public static SoundFormat FormatOf(string path)
    {
        using var file = new MpegFile(path);
        return FormatOf(file);
    }

    /// <summary>Always all of it, as a page is short.</summary>
    public static Tape Decode(SoundFormat format, byte[] mp3)
    {
        using var file = new MpegFile(new MemoryStream(mp3));
        var decoded = new float[format.Frames * format.Channels];
        for (int done = 0, read; (read = file.ReadSamples(decoded, done, decoded.Length - done)) > 0; )
            done += read;
        return new Tape(format, Tape.ToShorts(decoded));
    }

    static SoundFormat FormatOf(MpegFile file) =>
        new(file.SampleRate, file.Channels, checked((int)(file.Length / sizeof(float) / file.Channels)));
}
