namespace Corvanta.Stage;

/// <summary>Moves all playing sounds on, frame by frame.</summary>
sealed class SoundDesk
{
    readonly HashSet<SoundClip> reported = [];

    public SoundDesk() => Theatre.Current.On(FrameStage.Sound, Step);

    public Roster<Playback> Playing { get; } = new();

    public Loudspeaker? Loudspeaker { get; set; }

    public MixerBoard Board { get; } = new();

    public void Disconnect()
    {
        Loudspeaker = null;
        foreach (var playback in Playing)
            playback.LeaveLoudspeaker();
    }

    /// <summary>Says once what is wrong with a clip, however often it is played.</summary>
    public void Report(SoundClip clip, SoundSource source)
    {
        if (clip.Fault is { } fault && reported.Add(clip))
            Log.Warning($"The sound \"{clip.Name}\" cannot be played. {fault}", source);
    }

    void Step()
    {
        Board.Step();
        foreach (var playback in Playing)
            playback.Step();
    }
}
