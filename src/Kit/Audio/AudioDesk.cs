namespace Corvanta.Kit;

/// <summary>What the handlers of one theatre share.</summary>
sealed class AudioDesk
{
    public AudioDesk() => Theatre.Current.On(FrameStage.DelayedCalls, Step);

    /// <summary>The oldest first.</summary>
    public List<AudioHandler> Handlers { get; } = [];

    public Roster<Sounding> Sounding { get; } = new();

    public CurriculumVoice Words { get; } = new();

    public string MasterGroup { get; set; } = Mixer.Master;

    void Step()
    {
        foreach (var sounding in Sounding)
            sounding.Step();
        Words.Step();
    }
}
