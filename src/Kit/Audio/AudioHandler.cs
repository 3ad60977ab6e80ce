namespace Corvanta.AudioTool;

/// <summary>
/// Plays one table for as long as it lives: <c>Put("Sounds", new AudioHandler(sounds))</c>, and from then on
/// <c>yield return PondAudioDB.Splash.Play()</c>. Of two for one enum the newer wins, and the older one's object goes.
/// </summary>
public sealed partial class AudioHandler(BaseAudioContainer audioContainer) : Component
{
    readonly List<ClipPlayer> players = [];

    /// <summary>The group of sounds of the type <see cref="MRConfigType.MASTER"/>.</summary>
    public static string AudioMixer => Desk.MasterGroup;

    /// <summary>The voice of the curriculum, in no group that ducks or that the child can switch off.</summary>
    public SoundSource? CurriculumAudioSource { get; private set; }

    static AudioDesk Desk => Theatre.Keep<AudioDesk>();

    Type Key => audioContainer.ContainerType;

    public static void UpdateMixer(string group) => Desk.MasterGroup = group;

    /// <summary>Holds all that the enabled handlers play, except music and the voice of the curriculum.</summary>
    public static void PauseAllAudio() => EachEnabledPlayer(player => player.Pause());

    public static void UnpauseAllAudio() => EachEnabledPlayer(player => player.Unpause());

    /// <summary>Where the music has ended, what went round and round before it is heard again, softly.</summary>
    internal static void KeepMusic()
    {
        const float Share = 0.5f;
        const float Seconds = 2;
        var music = Desk.Handlers.SelectMany(handler => handler.players).Where(player => player.IsMusic).ToList();
        if (!music.Exists(player => player.IsSounding))
            music.Find(player => player.IsKnownMusic)?.PlaySoftly(Share, Seconds);
    }

    /// <summary>Falls silent, and plays another table from now on.</summary>
    public void SetContainer(BaseAudioContainer table)
    {
        var wasRegistered = Desk.Handlers.Contains(this);
        RemoveInstance();
        audioContainer = table;
        if (wasRegistered)
            Register();
    }

    /// <summary>Falls silent, and answers for its enum no longer.</summary>
    public void RemoveInstance()
    {
        Desk.Handlers.Remove(this);
        players.ForEach(player => player.Dismiss());
        players.Clear();
        CurriculumAudioSource?.Destroy();
        CurriculumAudioSource = null;
    }

    protected override void OnCreated() => Register();

    protected override void OnDestroyed() => RemoveInstance();

    static AudioHandler? Of(Type clips)
    {
        foreach (var handler in Desk.Handlers)
            if (handler.Key == clips && !handler.IsDestroyed)
                return handler;
        return null;
    }

    static void EachEnabledPlayer(Action<ClipPlayer> act) =>
        Desk.Handlers.FindAll(handler => handler.IsRunning).ForEach(handler => handler.players.ForEach(act));

    void Register()
    {
        Of(Key)?.Object.Destroy();
        Desk.Handlers.Add(this);
        players.AddRange(audioContainer.AudioList.Select(entry => new ClipPlayer(Object, entry)));
        CurriculumAudioSource = Object.Add(new SoundSource());
    }
}
