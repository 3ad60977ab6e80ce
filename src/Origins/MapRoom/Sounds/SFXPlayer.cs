namespace Corvanta.MapRoom;

/// <summary>Plays the room's effects by their names: <c>SFXPlayer.Play("Tap")</c>.</summary>
public sealed class SFXPlayer : Component
{
    const int Sources = 8;

    public static readonly SoundTable audioDB = SoundTable.Named("MapRoom.AudioDB.listSFX");

    readonly List<SoundSource> listAS = [];

    /// <summary>None outside the room.</summary>
    public static SFXPlayer? Instance => Find.First<SFXPlayer>();

    /// <inheritdoc cref="PlaySFX"/>
    public static float Play(string name, bool loop = false) => Instance?.PlaySFX(name, loop) ?? 0;

    /// <summary>On the first source that is free; with none, it is dropped. Answers its length, and 0 for an unknown name.</summary>
    public float PlaySFX(string name, bool loop = false, float volume = 1, float pitch = 1)
    {
        if (audioDB.Find(name)?.Next() is not { } take)
            return 0;
        if (listAS.Find(source => !source.IsPlaying) is { } free)
        {
            (free.Loops, free.Volume, free.Pitch, free.Group) = (loop, volume, pitch, take.Group);
            free.Play(take.Clip);
        }
        return take.Seconds;
    }

    public bool CheckIfPlaying(string name) => Playing(name) != null;

    public void Stop(string name) => Playing(name)?.Stop();

    /// <param name="mute">They go on without being heard.</param>
    public void StopAll(bool mute)
    {
        foreach (var source in listAS.Where(source => source.IsPlaying))
            if (mute)
                source.Volume = 0;
            else
                source.Stop();
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < Sources; i++)
            listAS.Add(Object.Add(new SoundSource()));
    }

    SoundSource? Playing(string name) =>
        audioDB.Find(name) is { } entry
            ? listAS.Find(source => source.IsPlaying && entry.Takes.Any(take => take.Clip == source.Clip))
            : null;
}
