namespace Corvanta.Zadarid;

/// <summary>The sounds of a small game: one piece of music, and as many effects at a time as it has channels.</summary>
public sealed class AudioManager(SoundClip music, int channels = 4) : Component
{
    const float MusicVolume = 2 / 3f;

    readonly SoundSource mBgMusicChannel = new(music)
    {
        Group = Mixer.Music,
        Loops = true,
        Volume = MusicVolume,
    };
    readonly SoundSource mAudioSource = new() { Group = Mixer.Effects };
    readonly List<SoundSource> mSfxChannels =
    [
        .. Enumerable.Range(0, channels).Select(_ => new SoundSource { Group = Mixer.Effects }),
    ];

    /// <summary>A looping effect has begun: whoever wants to end it keeps its channel.</summary>
    public static event Action<SoundSource>? _onSfxStarted
    {
        add => Theatre.Keep<State>().Started += value;
        remove => Theatre.Keep<State>().Started -= value;
    }

    public static AudioManager? pInstance => Find.First<AudioManager>();

    public void PlayInGameBGM() => mBgMusicChannel.Play(music);

    /// <summary>Not heard while all channels are busy.</summary>
    public void PlaySound(SoundClip clip, bool loop = false)
    {
        if (mSfxChannels.Find(channel => !channel.IsPlaying) is not { } free)
            return;
        free.Loops = loop;
        free.Play(clip);
        if (loop)
            Guard.Raise(Theatre.Keep<State>().Started, free, this);
    }

    public void PlayOneShot(SoundClip clip) => mAudioSource.Overlay(clip);

    public static void StopChannel(SoundSource? channel) => channel?.Stop();

    public void UpdateMusicVolume(float value) => mBgMusicChannel.Volume = value > 0 ? MusicVolume : 0;

    public void UpdateSFXVolume(float value) => mSfxChannels.ForEach(channel => channel.Volume = value > 0 ? 1 : 0);

    public void ResetAudio()
    {
        mBgMusicChannel.Stop();
        mSfxChannels.ForEach(channel => channel.Stop());
    }

    protected override void OnCreated()
    {
        Object.Add(mBgMusicChannel);
        Object.Add(mAudioSource);
        mSfxChannels.ForEach(channel => Object.Add(channel));
    }

    sealed class State
    {
        public Action<SoundSource>? Started { get; set; }
    }
}
