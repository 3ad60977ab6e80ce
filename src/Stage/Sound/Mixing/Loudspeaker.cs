using System.Runtime.InteropServices;

namespace Corvanta.Stage;

/// <summary>
/// Mixes all that plays into buffers, for whoever has a sound device to fill. Sounds take their time whether or not
/// anybody has connected one.
/// </summary>
public sealed class Loudspeaker
{
    public const int Rate = 48000;
    public const int Channels = 2;

    // Above this, peaks are rounded off and not cut.
    const float Knee = 0.8f;

    // In frames. A device that works wants a buffer in each, or in every few.
    const int LongestPause = Clock.FramesPerSecond / 2;

    readonly Lock orders = new();
    readonly List<Voice> voices = [];
    readonly List<(Voice Voice, VoiceOrders Orders, bool Dismissed)> mixing = [];
    int pause;

    internal Loudspeaker() { }

    /// <inheritdoc cref="Mixer.Hold"/>
    internal bool IsHeld { get; set; }

    /// <summary>The current theatre's. Sounds that are playing already come in where they are.</summary>
    public static Loudspeaker Connect() => Theatre.Keep<SoundDesk>().Connect();

    /// <summary>Nobody fills its buffers any more. What plays goes on unheard, until somebody connects it again.</summary>
    public static void Disconnect() => Theatre.Keep<SoundDesk>().Disconnect();

    /// <summary>Fills a buffer with the next samples, left and right in turn. For one thread, which may be any.</summary>
    public void Fill(Span<float> samples)
    {
        Volatile.Write(ref pause, 0);
        samples.Clear();
        mixing.Clear();
        lock (orders)
            foreach (var voice in voices)
                mixing.Add(
                    (voice, voice.Orders with { IsPaused = voice.Orders.IsPaused || IsHeld }, voice.IsDismissed)
                );
        foreach (var (voice, wanted, dismissed) in mixing)
            if (!voice.MixInto(MemoryMarshal.Cast<float, Vector2>(samples), wanted, dismissed))
                lock (orders)
                    voices.Remove(voice);
        foreach (ref var sample in samples)
            if (Math.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((Math.Abs(sample) - Knee) / (1 - Knee)), sample);
    }

    /// <summary>
    /// To be asked once a frame. A device that hangs wants no more samples, and is not to play at once, when it goes on, all
    /// that it has missed.
    /// </summary>
    internal bool IsListenedTo()
    {
        if (Interlocked.Increment(ref pause) <= LongestPause)
            return true;
        lock (orders)
            voices.Clear();
        return false;
    }

    internal void Order(Voice voice, VoiceOrders wanted)
    {
        lock (orders)
        {
            if (voice.Orders.Take != wanted.Take && !voices.Contains(voice))
                voices.Add(voice);
            voice.Orders = wanted;
        }
    }

    internal void Dismiss(Voice voice)
    {
        lock (orders)
            voice.IsDismissed = true;
    }
}
