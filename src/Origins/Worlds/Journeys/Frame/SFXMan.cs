namespace Corvanta.LoadingScreens;

/// <summary>Plays the effects of a journey, several at a time. When all its sources are busy, a sound is left out.</summary>
public sealed class SFXMan : Component
{
    const int Sources = 6;

    readonly List<SoundSource> listAS = [];

    /// <summary>The first of a scene. A later one destroys its object.</summary>
    public static SFXMan? Instance
    {
        get => Theatre.Keep<State>().Instance.OrNone();
        private set => Theatre.Keep<State>().Instance = value;
    }

    public SoundSource aSource => listAS[0];

    public bool Play(SoundClip clip, float volume = 1, bool loop = false)
    {
        if ((loop && CheckIfPlaying(clip)) || listAS.Find(source => !source.IsPlaying) is not { } idle)
            return false;
        (idle.Volume, idle.Loops) = (volume, loop);
        idle.Play(clip);
        return true;
    }

    public void Stop(SoundClip clip)
    {
        if (IsPlaying(aSource, clip))
            aSource.Stop();
        else
            listAS.FindAll(source => IsPlaying(source, clip)).ForEach(source => source.Stop());
    }

    public bool CheckIfPlaying(SoundClip clip) => listAS.Exists(source => IsPlaying(source, clip));

    protected override void OnCreated()
    {
        if (Instance != null)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        for (var i = 0; i < Sources; i++)
            listAS.Add(Object.Put("Source", new SoundSource { Group = Mixer.Effects }));
    }

    protected override void OnDestroyed()
    {
        if (Theatre.Keep<State>().Instance == this)
            Instance = null;
    }

    static bool IsPlaying(SoundSource source, SoundClip clip) => source.IsPlaying && source.Clip == clip;

    sealed class State
    {
        public SFXMan? Instance { get; set; }
    }
}
