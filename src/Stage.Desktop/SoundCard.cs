using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Corvanta.Stage.Desktop;

/// <summary>
/// Feeds the machine's sound device from the theatre's loudspeaker. Without a device the game is silent, until there is one.
/// </summary>
sealed unsafe class SoundCard : IDisposable
{
    const int Frames = 512;

    // With less, Linux crackles on two processors while the pictures of a new room are cut out. A Mac queues several
    // portions of this size, and would be heard late.
    static readonly int FramesAhead = OperatingSystem.IsLinux() ? 2048 : 512;

    // To ask in vain takes a millisecond or two.
    const double SecondsBetweenQuestions = 5;

    SDL_AudioStream* stream;
    GCHandle<Loudspeaker> loudspeaker;
    bool isInUse;
    double askedAt = Clock.RealTime;

    public SoundCard()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{FramesAhead}");
        Open();
        if (stream == null)
            Log.Info("There is no sound device here, so the game plays silently.");
    }

    static bool IsThere
    {
        get
        {
            using var devices = SDL_GetAudioPlaybackDevices();
            return devices?.Count > 0;
        }
    }

    public static SDL_AudioSpec Floats(int rate, int channels) =>
        new()
        {
            format = SDL_AudioFormat.SDL_AUDIO_F32LE,
            freq = rate,
            channels = channels,
        };

    /// <summary>To be called in every frame: speakers are switched on late, and a sound server is started anew.</summary>
    public void LookForDevice()
    {
        if (Clock.RealTime - askedAt < SecondsBetweenQuestions)
            return;
        askedAt = Clock.RealTime;
        // SDL notices a new device, but no Linux sound server after the first has gone.
        if (IsThere ? stream != null : !OperatingSystem.IsLinux())
            return;
        Dispose();
        Open();
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        stream = null;
        loudspeaker.Dispose();
        Loudspeaker.Disconnect();
        if (isInUse)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        isInUse = false;
    }

    void Open()
    {
        isInUse = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        var format = Floats(Loudspeaker.Rate, Loudspeaker.Channels);
        if (isInUse)
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
        if (stream == null)
            return;
        loudspeaker = new GCHandle<Loudspeaker>(Loudspeaker.Connect());
        SDL_SetAudioStreamGetCallback(stream, &Feed, GCHandle<Loudspeaker>.ToIntPtr(loudspeaker));
        SDL_ResumeAudioStreamDevice(stream);
    }

    // On SDL's sound thread.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Feed(nint loudspeaker, SDL_AudioStream* stream, int bytesWanted, int bytesInAll)
    {
        const int samples = Frames * Loudspeaker.Channels;
        var buffer = stackalloc float[samples];
        for (; bytesWanted > 0; bytesWanted -= samples * sizeof(float))
        {
            GCHandle<Loudspeaker>.FromIntPtr(loudspeaker).Target.Fill(new Span<float>(buffer, samples));
            SDL_PutAudioStreamData(stream, (nint)buffer, samples * sizeof(float));
        }
    }
}
