using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Corvanta.Stage.Desktop;

/// <summary>Feeds the machine's sound device from the theatre's loudspeaker. Without a device the game is silent.</summary>
sealed unsafe class SoundCard : IDisposable
{
    const int Frames = 512;

    readonly SDL_AudioStream* stream;
    GCHandle<Loudspeaker> loudspeaker;

    public SoundCard()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{Frames}");
        var format = Floats(Loudspeaker.Rate, Loudspeaker.Channels);
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
        if (stream == null)
        {
            Log.Info("There is no sound device here, so the game plays silently.");
            return;
        }
        loudspeaker = new GCHandle<Loudspeaker>(Loudspeaker.Connect());
        SDL_SetAudioStreamGetCallback(stream, &Feed, GCHandle<Loudspeaker>.ToIntPtr(loudspeaker));
        SDL_ResumeAudioStreamDevice(stream);
    }

    public static SDL_AudioSpec Floats(int rate, int channels) =>
        new()
        {
            format = SDL_AudioFormat.SDL_AUDIO_F32LE,
            freq = rate,
            channels = channels,
        };

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        loudspeaker.Dispose();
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
