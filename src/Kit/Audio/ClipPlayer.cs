namespace Corvanta.Kit;

/// <summary>Plays one entry of a table: chooses its takes, and keeps a source for each play that overlaps another.</summary>
sealed class ClipPlayer(StageObject home, ConfigMap map)
{
    readonly List<SoundSource> sources = [];
    readonly List<Sounding> plays = [];
    readonly List<Tween> fades = [];
    readonly bool hasChoice = map.Entry?.TakesFor(map.Look).Count > 1;
    Take? take;
    bool isSpent;
    float configuredPitch = map.config.Pitch;

    public int Key => map.key;

    /// <summary>With the take that sounds, or else with the one that comes next.</summary>
    public MRConfigurableAudioClip Config
    {
        get
        {
            if (Newest == null)
                ReadyTake();
            return map.config;
        }
    }

    public SoundSource Source =>
        (Newest ?? plays.LastOrDefault())?.Source ?? (sources is [var first, ..] ? first : AddSource());

    public bool IsSounding => Newest != null;

    /// <summary>It goes round and round, and has been heard.</summary>
    public bool IsKnownMusic => IsMusic && map.config.loop && plays.Count > 0;

    public bool IsMusic => map.config.audioType == MRConfigType.MUSIC;

    Sounding? Newest => plays.FindLast(static play => play.IsSounding);

    public Sounding Play(Action? callback)
    {
        // A pitch that a game has set on the source stays, unless the configured one has changed since.
        var pitch = map.config.Pitch == configuredPitch ? Source.Pitch : map.config.Pitch;
        var source = sources.Find(each => !plays.Exists(play => play.Source == each && play.IsSounding)) ?? AddSource();
        (source.Pitch, configuredPitch) = (pitch, map.config.Pitch);
        ReadyTake();
        isSpent = true;
        plays.RemoveAll(static play => play.IsOver);
        plays.Add(new Sounding(source, map.config, take, callback));
        return plays[^1];
    }

    /// <summary>It comes out of the silence, to a share of its volume.</summary>
    public void PlaySoftly(float share, float time)
    {
        Play(callback: null).Source.Volume = 0;
        Fade(share * Config.volume, time);
    }

    public void Choose(int index)
    {
        if (map.Entry is { } entry)
            Load(entry.Pick(index, map.Look));
    }

    public void Stop()
    {
        fades.Kill();
        plays.ForEach(play => play.Stop());
        sources.ForEach(source => source.Stop());
    }

    public void Dismiss()
    {
        Stop();
        sources.ForEach(source => source.Destroy());
    }

    public void Pause() => plays.ForEach(play => play.Pause());

    public void Unpause() => plays.ForEach(play => play.Unpause());

    public Tween FadeVolume(float volume, float time, Action? callback) => Then(Fade(volume, time), callback);

    public Tween FadeOut(float time, Action? callback)
    {
        var (faded, all) = (Newest, plays.ToList());
        var fade = Fade(0, time).Then(() => all.ForEach(play => play.GiveUp(andStop: play == faded)));
        return Then(fade, callback);
    }

    static Tween Then(Tween fade, Action? callback) => callback == null ? fade : fade.Then(callback);

    // A play that begins on the same source meanwhile is none of this fade's business.
    Tween Fade(float volume, float time)
    {
        var (source, faded) = (Source, Newest);
        fades.RemoveAll(static fade => fade.IsOver);
        fades.Add(Tween.Of(source, () => source.Volume, Turn, volume, time));
        return fades[^1];

        void Turn(float now)
        {
            foreach (var play in plays)
                if (play != faded && play.Source == source && play.IsSounding)
                    return;
            source.Volume = now;
        }
    }

    void ReadyTake()
    {
        if (map.Entry is not { } entry || (take != null && !(isSpent && hasChoice)))
            return;
        // With one take there is nothing to load, and what a game has changed in the configuration stays.
        if (!hasChoice)
            take = entry.Pick(0, map.Look);
        else
            Load(take == null && entry.IsLadder ? entry.Pick(0, map.Look) : entry.Next(map.Look));
    }

    void Load(Take next)
    {
        (take, isSpent) = (next, false);
        map.config.Load(next);
    }

    SoundSource AddSource()
    {
        var config = Config;
        sources.Add(
            home.Add(
                new SoundSource(config.audio)
                {
                    Volume = config.volume,
                    Pitch = config.Pitch,
                    Loops = config.loop,
                    Group = config.Group,
                }
            )
        );
        return sources[^1];
    }
}
