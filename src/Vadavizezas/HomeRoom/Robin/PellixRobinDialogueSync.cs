namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Robin's voice. His mouth follows it, his arms keep it company, and each line ends the one before it.</summary>
public sealed class PellixRobinDialogueSync(Animator robin) : Component
{
    PellixRobinAudioDB.NAME? line;
    Beat? speech;
    string? manner;

    public PellixRobinAudioDB.NAME? LastLine { get; private set; }

    public bool IsTalking => speech is { IsOver: false };

    /// <summary>Of the line of his table that he is saying.</summary>
    public float SecondsLeft =>
        IsTalking && line?.GetAudioSource() is { Clip: { } clip } source ? clip.Length - source.Time : 0;

    public Beat NormalTalkingEnumSync(PellixRobinAudioDB.NAME clip) => Say(clip, RobinMoves.NormalTalk);

    public Beat HappyTalkingEnumSync(PellixRobinAudioDB.NAME clip) => Say(clip, RobinMoves.HappyTalk);

    public Beat VictoryTalkingEnumSync(PellixRobinAudioDB.NAME clip) => Say(clip, RobinMoves.VictoryTalk);

    /// <summary>A month, a day or a number of <see cref="PellixRobinAudio"/>.</summary>
    public Beat Say(SoundEntry word)
    {
        Hush();
        return speech = AudioHandler.DialogueSource?.Play(word) ?? Wait.Frame;
    }

    public void Hush()
    {
        line?.Stop();
        AudioHandler.DialogueSource?.Stop();
        Rest();
    }

    protected override void Update()
    {
        if (speech is { IsOver: true })
            Rest();
    }

    Beat Say(PellixRobinAudioDB.NAME clip, string gesture)
    {
        Hush();
        robin.Set(manner = gesture, true);
        line = LastLine = clip;
        return speech = clip.Play();
    }

    void Rest()
    {
        if (manner != null)
            robin.Set(manner, false);
        (line, speech, manner) = (null, null, null);
    }
}
