using Corvanta.Look;

namespace Corvanta.Dovodizudud;

/// <summary>
/// Lets the figure on its object speak: <c>yield return robin.DialogueSync(RoomAudioDB.Hello);</c>. A puppet's mouth
/// follows the voice by itself; any other mouth is an animator, which stands still in the pauses.
/// </summary>
public sealed partial class SimpleDialogueSync : Component
{
    Routine? watching;

    public event Action? DialogueSyncStarted;

    /// <summary>The voice has come to its end.</summary>
    public event Action? DialogueSyncCompleted;

    public event Action? DialogueSyncKilled;

    /// <summary>What is watched. Without one, it adds its own when it has a clip to play.</summary>
    public SoundSource? CurrentSource { get; set; }

    public bool IsSpeaking => watching is { IsRunning: true };

    /// <summary>Plays a line of a table and speaks it.</summary>
    public Beat DialogueSync<T>(T line)
        where T : struct, Enum
    {
        var said = line.Play();
        return line.GetAudioSource() is { } source ? DialogueSync(source) : said;
    }

    /// <summary>Speaks what a source is playing already.</summary>
    public Beat DialogueSync(SoundSource source)
    {
        CurrentSource = source;
        BeginTalking();
        return StartDialogueSyncRoutine();
    }

    /// <summary>Plays a clip from so many seconds into it, unless it is speaking.</summary>
    public void StartTimelineDialogueSync(SoundClip? clip, float volume = 1, float startTime = 0)
    {
        if (IsSpeaking)
            return;
        InitializeDialogueSync(clip, null, volume, startTime);
        StartDialogueSyncRoutine();
    }

    /// <summary>Cuts the voice off.</summary>
    public void StopTimelineDialogueSync()
    {
        if (IsDestroyed)
            return;
        SetTimeScaleIndependent(false);
        CurrentSource.OrNone()?.Stop();
        Talk(false);
        EndSync();
        Guard.Raise(DialogueSyncKilled, this);
    }

    /// <summary>Starts the voice and the mouth; <see cref="StartDialogueSyncRoutine"/> then watches them.</summary>
    public void InitializeDialogueSync(SoundClip? clip, SoundSource? source, float volume, float time)
    {
        var voice = CurrentSource =
            source ?? CurrentSource.OrNone() ?? Object.Add(new SoundSource { Group = Mixer.Effects });
        voice.Volume = volume;
        var playback = voice.Play(clip ?? voice.Clip);
        playback.Time = time;
        Ducking.UnderSpeech(voice, playback);
        SetTalkingTrigger("Smile");
        BeginTalking();
    }

    /// <summary>Who waits goes on when the dialogue is over, however it ends.</summary>
    public Beat StartDialogueSyncRoutine()
    {
        watching?.Stop();
        return watching = StartRoutine(Watch());
    }

    public void CompleteDialogueSync()
    {
        Talk(false);
        EndSync();
        Guard.Raise(DialogueSyncCompleted, this);
    }

    /// <summary>Stops watching, and leaves voice and mouth as they are.</summary>
    public void EndSync()
    {
        watching?.Stop();
        isMoving = false;
    }

    void BeginTalking()
    {
        Object.GetInChildren<Actor>()?.Voice = CurrentSource;
        Guard.Raise(DialogueSyncStarted, this);
        Talk(true);
    }

    Story Watch()
    {
        while (CurrentSource is { IsDestroyed: false } voice && (voice.IsPlaying || voice.IsPaused))
        {
            Measure(voice);
            yield return Wait.Frame;
        }
        CompleteDialogueSync();
    }
}
