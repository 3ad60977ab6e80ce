namespace Corvanta.Stage;

/// <summary>
/// Plays sounds: <c>{ start, clip }</c>, with a volume if need be. They come from the bound object's source; without
/// one, from a source of the track's own.
/// </summary>
public sealed class SoundTrack(string name, Binding? binding = null, string group = Mixer.Master) : Track(name, binding)
{
    SoundSource? own;

    /// <summary>What its sounds come from.</summary>
    public SoundSource Source => Get<SoundSource>() ?? (own ??= Player.Object.Add(new SoundSource { Group = group }));

    public void Add(float start, SoundClip clip, float volume = 1) =>
        Add(new SoundCue(start, clip) { Volume = volume });

    /// <summary>A place for a sound that is chosen in play.</summary>
    public void Add(float start, string cueName) => Add(new SoundCue(start, null) { Name = cueName });
}
