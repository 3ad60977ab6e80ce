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

    // Decodes it, or joins its parts; none as soon as that is done.
    volatile Func<Func<Tape>>? preparation;

    /// <summary>A clip of samples from -1 to 1; with two channels, left and right in turn.</summary>
    public SoundClip(string name, ReadOnlySpan<float> samples, int rate, int channels = 1)
    {
        (Name, whole, format) = (name, true, new SoundFormat(rate, channels, samples.Length / channels));
        var tape = new Tape(format, Tape.ToShorts(samples));
        openTape = () => tape;
    }

    SoundClip(string name, SoundFormat format, Func<Func<Tape>> join) =>
        (Name, whole, this.format, preparation) = (name, true, format, join);

    SoundClip(string address, string path, bool whole) =>
        (Name, this.address, this.path, this.whole) = (Path.GetFileNameWithoutExtension(path), address, path, whole);

    public override string Name { get; }

    /// <summary>In seconds, known without loading it; 0 if the file is missing or broken.</summary>
    public float Length => Format is { } known ? (float)known.Frames / known.Rate : 0;

    /// <summary>As far as is known before it is decoded.</summary>
    internal bool CanBeHeard => preparation != null || openTape != null;

    internal bool IsDecoded => preparation == null;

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
        List<(SoundClip Clip, double At)> notes = [];
        foreach (var (clip, at) in parts)
            if (clip is { CanBeHeard: true })
                notes.Add((clip, at));
        var rate = notes.Count == 0 ? Loudspeaker.Rate : notes.Max(note => note.Clip.Format!.Rate);
        var frames = notes.Select(note => FrameAt(note.At) + FramesOf(note.Clip.Format!)).DefaultIfEmpty(1).Max();
        return new SoundClip(name, new SoundFormat(rate, Loudspeaker.Channels, frames), Join);

        Func<Tape> Join()
        {
            var samples = new float[Loudspeaker.Channels * frames];
            foreach (var (clip, at) in notes)
                if (clip.OpenTape() is { } tape)
                    Mix(tape, at, samples);
            var joined = new Tape(new(rate, Loudspeaker.Channels, frames), Tape.ToShorts(samples));
            return () => joined;
        }

        void Mix(Tape tape, double at, float[] samples)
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
        if (preparation is not { } prepare)
            return;
        openTape = Attempt(prepare);
        preparation = null;
    }

    protected override void Load()
    {
        if (address == null)
            return;
        // A package may have come or gone since the clip was named.
        var now = ContentFolder.PathOf(address);
        if (now != path)
            (path, format) = (now, null);
        if (Format is not { } known || Attempt(() => SoundFile.Read(now)) is not { } file)
            return;
        preparation = () => Prepare(known, file);
        if (whole || IsStreamed)
            Decode();
    }

    protected override void Unload()
    {
        if (path != null)
            (openTape, preparation) = (null, null);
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
