namespace Corvanta.AudioTool;

/// <summary>
/// One play of a configured clip. Fades and the end follow the sound itself, so that nothing is cut off that began
/// late; the delay, the callback and whoever waits follow game time, and stand still in a pause.
/// </summary>
sealed class Sounding : Beat
{
    // Lengths in the tables are rounded to hundredths.
    const float Rounding = 0.02f;

    readonly MRConfigurableAudioClip shared;
    readonly MRConfigurableAudioClip config;
    readonly Take? take;
    Action? callback;
    Playback? playback;
    float delayLeft;
    float lastHeard;
    bool wasFading;
    bool mayRepeat = true;
    bool isPaused;
    bool isDue;
    bool ended;

    public Sounding(SoundSource source, MRConfigurableAudioClip shared, Take? take, Action? callback)
    {
        (Source, this.shared, config, this.take, this.callback) = (source, shared, shared.Copy(), take, callback);
        (source.Clip, source.Volume) = (config.audio, config.volume);
        source.Group = take != null && config.audioType == MRConfigType.DIALOGUE ? take.Group : config.Group;
        source.Loops = config is { loop: true, IsFullLoop: true, delay: <= 0 };
        Theatre.Keep<AudioDesk>().Sounding.Add(this);
        BeginRound();
    }

    public SoundSource Source { get; }

    public float Length => config.GetLength();

    public override bool IsOver => ended || !Source.IsRunning;

    /// <summary>It has a use for its source: also while it waits out its delay, and while it is paused.</summary>
    public bool IsSounding => !IsOver && (playback is not { IsOver: true } || Repeats);

    bool Repeats => shared.loop && mayRepeat && config.audio is { Length: > 0 };

    float Heard => config.reverse ? playback!.Length - playback.Time : playback!.Time;

    public void Stop()
    {
        ended = true;
        playback?.Stop();
        Theatre.Keep<AudioDesk>().Sounding.Remove(this);
    }

    /// <summary>No callback and no further round will come.</summary>
    public void GiveUp(bool andStop)
    {
        (callback, mayRepeat) = (null, false);
        if (andStop)
            Stop();
    }

    public void Pause()
    {
        // What somebody else has paused is theirs to resume.
        if (!IsSounding || Source.IsPaused || Source.Group == Mixer.Music)
            return;
        isPaused = true;
        Source.Pause();
    }

    public void Unpause()
    {
        if (isPaused)
            Source.Resume();
        isPaused = false;
    }

    public void Step()
    {
        if (IsOver)
            Stop();
        else if (isPaused)
            return;
        else if (playback == null)
            WaitOutDelay(Clock.Delta);
        else
            Follow(playback);
        if (isDue && !ended && Clock.Scale > 0)
            EndRound();
    }

    void BeginRound()
    {
        (playback, delayLeft) = (null, config.delay);
        WaitOutDelay(0);
    }

    void WaitOutDelay(float passed)
    {
        // Nobody talks into a word.
        if ((delayLeft -= passed) > 0 || (take is { Kind: TakeKind.Speech } && AudioHandler.IsCurriculumPlaying()))
            return;
        Source.Time = config.reverse ? (config.audio?.Length ?? 0) - config.start : config.start;
        playback = Source.Play(config.audio);
        lastHeard = config.start;
        ShowFades(config.start);
        if (take != null)
            Speakers.Announce(take, Source, playback);
    }

    void Follow(Playback playing)
    {
        if (isDue && playing.IsOver)
            return;
        var heard = Heard;
        var cameRound = Source.Loops && lastHeard - heard > playing.Length / 2;
        var isPastStop = !Source.Loops && config.stop < playing.Length - Rounding && heard >= config.stop;
        // Stopped at its source by somebody else, it still calls back, so that nobody waits for ever.
        if (playing.IsOver && heard < Math.Min(config.stop, playing.Length) - Rounding)
            mayRepeat = false;
        if (isPastStop || (cameRound && !Repeats))
            playing.Stop();
        if (!playing.IsOver)
            ShowFades(heard);
        (isDue, lastHeard) = (isDue || cameRound || playing.IsOver, heard);
    }

    // Between the fades the volume is the game's to turn.
    void ShowFades(float heard)
    {
        var share = Math.Min(
            config.fadeInTime > config.start ? (heard - config.start) / (config.fadeInTime - config.start) : 1,
            config.fadeOutTime < config.stop ? (config.stop - heard) / (config.stop - config.fadeOutTime) : 1
        );
        if (share < 1 || wasFading)
            Source.Volume = config.volume * Math.Clamp(share, 0, 1);
        wasFading = share < 1;
    }

    void EndRound()
    {
        isDue = false;
        if (playback is { IsOver: true } && !Repeats)
            Stop();
        CallBack();
        if (!IsOver && playback is { IsOver: true } && Repeats)
            BeginRound();
        else if (playback is { IsOver: true })
            Stop();
    }

    void CallBack()
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error(new AudioToolException($"Exception in executing callback! -> {error.Message}", error), Source);
        }
    }
}
