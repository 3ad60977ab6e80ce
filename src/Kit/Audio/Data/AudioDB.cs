namespace Corvanta.AudioTool.Data;

/// <summary>The <see cref="SoundTable"/> of an enum: for a scene's needs, and for its <see cref="AudioHandler"/>.</summary>
/// <param name="look">In a game with several looks, whose takes are heard.</param>
/// <param name="table">Needed only if neither the enum nor the class around it is named like the table.</param>
public sealed class AudioDB<T>(string? look = null, string? table = null) : BaseAudioContainer
    where T : struct, Enum
{
    readonly SoundTable sounds = SoundTable.Named(table ?? (typeof(T).DeclaringType ?? typeof(T)).Name);

    public override string Name => sounds.Name;

    public override Type ContainerType => typeof(T);

    public override List<ConfigMap> AudioList => [.. sounds.Entries.Select(Map)];

    protected override void Load() => sounds.Hold();

    protected override void Unload() => sounds.Release();

    ConfigMap Map(SoundEntry entry, int index)
    {
        var take = entry.TakesFor(look)[0].InAccent(Accents.Current);
        var config = new MRConfigurableAudioClip
        {
            name = entry.Name,
            speed = 1,
            loop = take.Loop,
        };
        return new ConfigMap(entry.Value ?? index, config.Load(take)) { Entry = entry, Look = look };
    }
}
