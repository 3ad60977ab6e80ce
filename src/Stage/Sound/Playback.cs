namespace Corvanta.Stage;

/// <summary>One playing of one clip. It is over when the clip has ended or has been stopped.</summary>
public sealed class Playback : Beat
{
    // Further from the device than this, frames have been dropped, and the picture follows the sound.
    const double MostDrift = 0.12;

    // Sounds that begin closer together than this are heard as one.
    const double OneMoment = 0.1;

    readonly SoundDesk desk = Theatre.Keep<SoundDesk>();
    readonly SoundSource source;
    readonly float? overlayVolume;
    readonly float shareOfCrowd;
    readonly Task holding = Task.CompletedTask;
    Action? ended;
    Tape? tape;
    Voice? voice;
    double time;
    int take = 1;
    bool over;

    internal Playback(SoundSource source, SoundClip? clip, float from, float? overlayVolume)
    {
        (this.source, this.overlayVolume, Clip, Length) = (source, overlayVolume, clip, clip?.Length ?? 0);
        time = Math.Clamp(source.Pitch < 0 && from <= 0 ? Length : from, 0, Length);
        shareOfCrowd = MathF.Pow(1 + CountTwins(), -2);
        desk.Playing.Add(this);
        if (clip == null)
            Log.Warning("There is no clip to play.", source);
        // Another theatre may have it loaded by chance, and that must not change a run in lock step.
        else if (clip is { IsLoaded: true, IsDecoded: true } || Theatre.Current.Options.LockStep)
            clip.Hold();
        else
            holding = Workers.Run(() =>
            {
                clip.Hold();
                clip.Decode();
            });
    }

    public SoundClip? Clip { get; }

    /// <summary>The mixer's, of what plays it.</summary>
    public string Group => source.Group;

    /// <summary>The clip's, in seconds at pitch 1.</summary>
    public float Length { get; }

    /// <summary>The place in the clip, in seconds.</summary>
    public float Time
    {
        get => (float)time;
        set => (time, take) = (Math.Clamp(value, 0, Length), take + 1);
    }

    public override bool IsOver => over;

    bool Loops => source.Loops && overlayVolume == null;

    Tape? Tape => over ? null : tape ??= Clip?.OpenTape();

    /// <summary>Calls back when the clip has played to its end, never inside the play call; not if it is stopped.</summary>
    public Playback Then(Action callback)
    {
        ended += callback;
        return this;
    }

    public void Stop()
    {
        if (voice != null && !over)
            desk.Loudspeaker!.Dismiss(voice);
        End();
    }

    internal void LeaveLoudspeaker() => voice = null;

    /// <summary>The left channel's last moments, at the loudspeaker's rate.</summary>
    internal void ReadRecent(Span<float> samples)
    {
        if (!holding.IsCompleted || Tape is not { } tape)
            return;
        var pace = source.Pitch * (double)tape.Format.Rate / Loudspeaker.Rate;
        var place = time * tape.Format.Rate - samples.Length * pace;
        for (var i = 0; i < samples.Length; i++, place += pace)
        {
            var frame = (int)Math.Floor(place);
            samples[i] = float.Lerp(tape[frame].X, tape[frame + 1].X, (float)(place - frame)) * source.Volume;
        }
    }

    internal void Step()
    {
        if (!holding.IsCompleted)
            return;
        // What nobody hears need not be decoded.
        if (desk.Loudspeaker == null ? Clip?.CanBeHeard != true : Tape == null)
        {
            if (Clip != null)
                desk.Report(Clip, source);
            Finish();
            return;
        }
        if (desk.Loudspeaker is { } loudspeaker)
            Sound(loudspeaker);
        if (source.IsPaused)
            return;
        time += source.Pitch / (double)Clock.FramesPerSecond;
        if (Loops)
            time = (time % Length + Length) % Length;
        else if (source.Pitch < 0 ? time <= 0 : Clock.HasCome(Length, time))
            Finish();
    }

    // Twenty balls that land together are not twenty times as loud as one.
    int CountTwins()
    {
        var twins = 0;
        foreach (var other in desk.Playing)
            if (other.Clip == Clip && Math.Abs(other.time - time) < OneMoment)
                twins++;
        return twins;
    }

    void Sound(Loudspeaker loudspeaker)
    {
        voice ??= new Voice(tape!);
        var (playedTake, played) = voice.Place;
        if (playedTake == take && Math.Abs(played - time) > MostDrift && !Theatre.Current.Options.LockStep)
            time = played;
        var (gain, cutoff) = desk.Board.Through(source.Group);
        var volume = source.IsMuted ? 0 : source.Volume * (overlayVolume ?? 1) * shareOfCrowd;
        loudspeaker.Order(
            voice,
            new VoiceOrders(gain * volume, source.Pitch, cutoff, Loops, source.IsPaused, take, time)
        );
    }

    // The voice is a buffer or two behind and is left to run out by itself.
    void Finish()
    {
        time = Math.Clamp(time, 0, Length);
        End();
        Guard.Raise(ended, source);
    }

    void End()
    {
        if (over)
            return;
        (over, tape) = (true, null);
        desk.Playing.Remove(this);
        source.Forget(this);
        if (Clip is { } clip)
            holding.ContinueWith(
                _ => clip.Release(),
                default,
                TaskContinuationOptions.ExecuteSynchronously,
                TaskScheduler.Default
            );
    }
}
