namespace Corvanta.Stage;

/// <summary>Moves all playing sounds on, frame by frame.</summary>
sealed class SoundDesk
{
    readonly HashSet<SoundClip> reported = [];
    Loudspeaker? connected;

    public SoundDesk() => Theatre.Current.On(FrameStage.Sound, Step);

    public Roster<Playback> Playing { get; } = new();

    /// <summary>None without a device, and none while it hangs.</summary>
    public Loudspeaker? Loudspeaker { get; private set; }

    public MixerBoard Board { get; } = new();

    public Loudspeaker Connect() => Loudspeaker = connected ??= new Loudspeaker();

    public void Disconnect()
    {
        connected = null;
        GoOnUnheard();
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
        if (connected?.IsListenedTo() == true)
            Loudspeaker = connected;
        else if (Loudspeaker != null)
            GoOnUnheard();
        foreach (var playback in Playing)
            playback.Step();
    }

    void GoOnUnheard()
    {
        Loudspeaker = null;
        foreach (var playback in Playing)
            playback.LeaveLoudspeaker();
    }
}
