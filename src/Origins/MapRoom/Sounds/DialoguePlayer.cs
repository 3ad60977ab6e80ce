namespace Corvanta.MapRoom;

/// <summary>What Pellix says in the room, one line at a time, and the room's music.</summary>
public sealed class DialoguePlayer : Component
{
    const float MusicVolume = 0.6f;
    const float FadeSeconds = 0.2f;

    public static readonly SoundTable audioDB = SoundTable.Named("MapRoom.AudioDB.listDialogue");

    readonly SoundSource audioSource = new();
    readonly SoundSource audioSourceAmbient = new() { Loops = true };

    /// <summary>None outside the room.</summary>
    public static DialoguePlayer? Instance => Find.First<DialoguePlayer>();

    public bool IsPlaying => audioSource.IsPlaying;

    /// <summary>Pellix's mouth follows it.</summary>
    public SoundSource Voice => audioSource;

    /// <inheritdoc cref="PlayDialogue"/>
    public static float Say(string name) => Instance?.PlayDialogue(name) ?? 0;

    /// <summary>Unless somebody speaks. Answers its length, and 0 if it is not heard. "South Africa" finds "SouthAfrica".</summary>
    public float PlayDialogue(string name)
    {
        if (audioSource.IsPlaying || Vodo.IsSpeaking)
        {
            Log.Info("<color=red>Can't play Dialogue! Audio Source is busy!</color>");
            return 0;
        }
        if ((audioDB.Find(name) ?? audioDB.Find(name.Replace(" ", "")))?.Next() is not { } take)
            return 0;
        audioSource.Play(take);
        return take.Seconds;
    }

    public void StopDialogue() => audioSource.Stop();

    public void StopAmbient() => audioSourceAmbient.Stop();

    public void PlayAmbient() => PlayMusic("Ambient");

    /// <summary>While the globe is locked.</summary>
    public void PlayBossLoop() => PlayMusic("BossLoop");

    /// <summary>The talking robot wants to be heard: all others fall silent.</summary>
    public void OnVedudTapped()
    {
        audioSourceAmbient.FadeTo(0, FadeSeconds);
        audioSource.FadeTo(0, FadeSeconds).Then(() => audioSource.IsMuted = true);
    }

    protected override void OnCreated()
    {
        Object.Add(audioSource);
        Object.Add(audioSourceAmbient);
    }

    void PlayMusic(string name)
    {
        if (SFXPlayer.audioDB.Find(name)?.Next() is not { } take)
            return;
        (audioSourceAmbient.Group, audioSourceAmbient.Volume) = (take.Group, MusicVolume);
        audioSourceAmbient.Play(take.Clip);
    }
}
