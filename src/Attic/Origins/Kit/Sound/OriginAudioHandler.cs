namespace Corvanta.Zadarid;

/// <summary>
/// Plays entries of the sound tables across changes of scene: a few effects at a time, and one each of everything else.
/// The games have players of their own; this one is for what outlasts its scene.
/// </summary>
public sealed class OriginAudioHandler : Component
{
    public const int SFX = 0;
    public const int DIALOGUE = 1;
    public const int CURRICULUM = 2;
    public const int MUSIC = 3;

    const int EffectsAtATime = 4;

    static readonly string[] groups =
    [
        AudioMixerHandler.Effects,
        AudioMixerHandler.Dialogues,
        AudioMixerHandler.Dialogues,
        AudioMixerHandler.Music,
    ];

    readonly SoundSource[][] sources =
    [
        [.. Enumerable.Range(0, EffectsAtATime).Select(_ => new SoundSource())],
        [new()],
        [new()],
        [new()],
    ];

    [BuiltIn("OriginAudioHandler")]
    public static Template Template { get; } = new("OriginAudioHandler", made => made.Add(new OriginAudioHandler()));

    public static OriginAudioHandler? originAudioHandler => Find.First<OriginAudioHandler>();

    public void PlayAudio(SoundEntry sound) =>
        PlayAudio(
            sound,
            sound.Takes[0].Kind switch
            {
                TakeKind.Effect => SFX,
                TakeKind.Music => MUSIC,
                _ => DIALOGUE,
            }
        );

    /// <summary>In place of what its category is playing. An effect too many is dropped.</summary>
    public void PlayAudio(SoundEntry sound, int category)
    {
        var source = category == SFX ? Array.Find(sources[SFX], IsFree) : sources[category][0];
        source?.Play(sound);
        source?.Group = groups[category];
    }

    public Beat PlayAudioWithDelay(float seconds, SoundEntry sound, int category) =>
        Tween.Rest(this, seconds).Then(() => PlayAudio(sound, category));

    public void StopAudio(int category) => Array.ForEach(sources[category], source => source.Stop());

    protected override void OnCreated()
    {
        Object.Survive();
        foreach (var source in sources.SelectMany(category => category))
            Object.Add(source);
        PauseMenuController.OnPause += Pause;
    }

    protected override void OnDestroyed() => PauseMenuController.OnPause -= Pause;

    static bool IsFree(SoundSource source) => !source.IsPlaying && !source.IsPaused;

    void Pause(bool begins)
    {
        foreach (var source in sources.SelectMany(category => category))
            if (begins)
                source.Pause();
            else
                source.Resume();
    }
}
