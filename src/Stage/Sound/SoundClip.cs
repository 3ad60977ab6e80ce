using System.Collections.Concurrent;

namespace Corvanta.Stage;

/// <summary>
/// An Ogg Vorbis file, or an MP3 that came from outside. Most of what a scene could say is not said in it: so a short one is
/// decoded by a worker when it is first heard, and starts a frame late. A long one is decoded while it plays. One that was
/// not even among a scene's needs is read then, too.
/// </summary>
public sealed class SoundClip : Asset
{
    const float LongestDecoded = 15;

    static readonly ConcurrentDictionary<(string Path, bool Whole), SoundClip> known = new();

    readonly string? address;
    readonly bool whole;
    string? path;
    SoundFormat? format;
    volatile Func<Tape>? openTape;
    volatile byte[]? undecoded;

    /// <summary>A clip of samples from -1 to 1; with two channels, left and right in turn.</summary>
    public SoundClip(string name, ReadOnlySpan<float> samples, int rate, int channels = 1)
    {
        (Name, whole, format) = (name, true, new SoundFormat(rate, channels, samples.Length / channels));
        var tape = new Tape(format, Tape.ToShorts(samples));
        openTape = () => tape;
    }

    SoundClip(string address, string path, bool whole) =>
        (Name, this.address, this.path, this.whole) = (Path.GetFileNameWithoutExtension(path), address, path, whole);

    public override string Name { get; }

    /// <summary>In seconds, known without loading it; 0 if the file is missing or broken.</summary>
    public float Length => Format is { } known ? (float)known.Frames / known.Rate : 0;

    /// <summary>As far as is known before it is decoded.</summary>
    internal bool CanBeHeard => undecoded != null || openTape != null;

    internal bool IsDecoded => undecoded == null;

    /// <summary>Why it cannot be played.</summary>
    internal string? Fault { get; private set; }

    internal bool IsStreamed => !whole && Length > LongestDecoded && !Mp3.Is(path!);

    // Asked again for as long as it fails: the file may be on its way.
    SoundFormat? Format => format ??= Attempt(() => SoundFormat.Of(path!));

    /// <summary>The same object for the same file.</summary>
    /// <param name="address">In the content folder, as in "Effects/tap.ogg", or a full path.</param>
    /// <param name="whole">Decoded however long it is, as <see cref="SoundSource.ReadSpectrum"/> needs.</param>
    public static SoundClip At(string address, bool whole = false) =>
        known.GetOrAdd(
            (ContentFolder.PathOf(address), whole),
            static (key, address) => new SoundClip(address, key.Path, key.Whole),
            address
        );

    /// <summary>
    /// Several loaded clips as one, each from its moment on: they keep time to the sample, however late a frame comes. One
    /// that cannot be played is silent.
    /// </summary>
    /// <param name="parts">With their moments, in seconds.</param>
    public static SoundClip Of(string name, IEnumerable<(SoundClip? Clip, double At)> parts)
    {
        List<(Tape Tape, double At)> tapes = [];
        foreach (var (clip, at) in parts)
            if (clip?.OpenTape() is { } tape)
                tapes.Add((tape, at));
        var rate = tapes.Count == 0 ? Loudspeaker.Rate : tapes.Max(part => part.Tape.Format.Rate);
        var samples = new float[
            Loudspeaker.Channels
                * tapes.Select(part => FrameAt(part.At) + FramesOf(part.Tape.Format)).DefaultIfEmpty(1).Max()
        ];
        foreach (var (tape, at) in tapes)
        {
            var pace = (double)tape.Format.Rate / rate;
            var place = Loudspeaker.Channels * FrameAt(at);
            for (var frame = 0; frame < FramesOf(tape.Format); frame++)
            {
                var before = (int)(frame * pace);
                var heard = Vector2.Lerp(tape[before], tape[before + 1], (float)(frame * pace - before));
                samples[place++] += heard.X;
                samples[place++] += heard.Y;
            }
        }
        return new SoundClip(name, samples, rate, Loudspeaker.Channels);

        int FrameAt(double at) => (int)Math.Round(at * rate);
        int FramesOf(SoundFormat format) => (int)((long)format.Frames * rate / format.Rate);
    }

    /// <summary>None while it is not loaded, or if it is damaged.</summary>
    internal Tape? OpenTape()
    {
        Decode();
        return openTape?.Invoke();
    }

    /// <summary>If that is still to be done. It belongs on a worker, and the clip has to be held.</summary>
    internal void Decode()
    {
        if (undecoded is not { } file)
            return;
        openTape = Attempt(() => Prepare(Format!, file));
        undecoded = null;
    }

    protected override void Load()
    {
        if (address == null)
            return;
        // A package may have come or gone since the clip was named.
        var now = ContentFolder.PathOf(address);
        if (now != path)
            (path, format) = (now, null);
        if (Format == null)
            return;
        undecoded = Attempt(() => SoundFile.Read(now));
        if (whole || IsStreamed)
            Decode();
    }

    protected override void Unload()
    {
        if (path != null)
            (openTape, undecoded) = (null, null);
    }

    Func<Tape> Prepare(SoundFormat known, byte[] file)
    {
        if (IsStreamed)
            return () => new StreamedTape(known, file);
        var tape = Mp3.Is(path!) ? Mp3.Decode(known, file) : StreamedTape.DecodeAll(known, file);
        return () => tape;
    }

    // The decoder answers damage with all kinds of exceptions.
    T? Attempt<T>(Func<T> read)
        where T : class
    {
        try
        {
            var result = read();
            Fault = null;
            return result;
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            Fault = error is FileNotFoundException or DirectoryNotFoundException ? "It is missing." : "It is damaged.";
            return null;
        }
    }
}
