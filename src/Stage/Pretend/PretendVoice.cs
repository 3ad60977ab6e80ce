namespace Corvanta.Stage;

/// <summary>A microphone for runs without a room: it hears the same words each time that it is opened, after a breath.</summary>
public sealed class PretendVoice(SoundClip words) : IDevices<IRecording>
{
    const float Breath = 0.4f;

    /// <summary>Somebody listens to it.</summary>
    public bool IsOn { get; private set; }

    public IReadOnlyList<string> Names => ["Pretend voice"];

    public IRecording? Open(string name)
    {
        IsOn = true;
        return new Recording(this, words);
    }

    sealed class Recording(PretendVoice voice, SoundClip words) : IRecording
    {
        readonly double openedAt = Clock.UnscaledTime;
        Tape? tape;
        int heard;

        public int Read(Span<float> samples)
        {
            var due = (int)((Clock.UnscaledTime - openedAt) * Microphone.Rate) - heard;
            var count = Math.Clamp(due, 0, samples.Length);
            for (var i = 0; i < count; i++, heard++)
                samples[i] = At((float)heard / Microphone.Rate - Breath);
            return count;
        }

        public void Dispose() => voice.IsOn = false;

        // Opened once: a long one would be decoded from its start for each sample.
        float At(float second)
        {
            tape ??= words.OpenTape();
            return tape != null && second >= 0 ? tape[(int)(second * tape.Format.Rate)].X : 0;
        }
    }
}
