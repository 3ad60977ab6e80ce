namespace Corvanta.Stage.Desktop;

/// <summary>The machine's microphones, looked for anew at each question: they are plugged in and out.</summary>
sealed unsafe class Microphones : IDevices<IRecording>
{
    public IReadOnlyList<string> Names => Devices().ConvertAll(device => device.Name);

    public IRecording? Open(string name)
    {
        // Until the recording ends, the sound card cannot begin anew without it.
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        var format = SoundCard.Floats(Microphone.Rate, channels: 1);
        var stream = Devices().Find(device => device.Name == name) is { Name: not null } found
            ? SDL_OpenAudioDeviceStream(found.Id, &format, null, 0)
            : null;
        if (stream != null && SDL_ResumeAudioStreamDevice(stream))
            return new Recording(stream);
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return null;
    }

    static List<(SDL_AudioDeviceID Id, string Name)> Devices()
    {
        var found = new List<(SDL_AudioDeviceID, string)>();
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return found;
        using var ids = SDL_GetAudioRecordingDevices();
        for (var index = 0; index < ids?.Count; index++)
            found.Add((ids[index], SDL_GetAudioDeviceName(ids[index]) ?? $"Microphone {index + 1}"));
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return found;
    }

    sealed class Recording(SDL_AudioStream* opened) : IRecording
    {
        SDL_AudioStream* stream = opened;

        public int Read(Span<float> samples)
        {
            fixed (float* into = samples)
                return Math.Max(0, SDL_GetAudioStreamData(stream, (nint)into, samples.Length * sizeof(float)))
                    / sizeof(float);
        }

        public void Dispose()
        {
            // The window closes before the theatre, and SDL has then destroyed its streams.
            if (stream != null && SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) != 0)
            {
                SDL_DestroyAudioStream(stream);
                SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            }
            stream = null;
        }
    }
}
