namespace Corvanta.ArtApp;

/// <summary>The sounds of the tools and of the room.</summary>
public sealed class SFXHolder : Component
{
    static readonly SoundTable effects = SoundTable.Named($"ArtApp.{nameof(SFXHolder)}");
    static readonly SoundTable mud = SoundTable.Named("ArtApp.MudSFX");

    readonly SoundSource once = new() { Group = Mixer.Effects };
    readonly Dictionary<string, (SoundSource Source, int Users)> loops = [];

    public static Asset[] Needs => [effects, mud];

    public Beat Play(string name) => once.Overlay(ClipOf(name));

    public Beat Play(SoundEntry sound) => once.Overlay(sound.Next().Clip);

    /// <summary>Sounds for as long as any finger needs it.</summary>
    public void Begin(string name)
    {
        var (source, users) = loops.TryGetValue(name, out var known)
            ? known
            : (Object.Add(new SoundSource(ClipOf(name)) { Group = Mixer.Effects, Loops = true }), 0);
        if (users == 0)
            source.Play();
        loops[name] = (source, users + 1);
    }

    public void End(string name)
    {
        if (!loops.TryGetValue(name, out var loop) || loop.Users == 0)
            return;
        loops[name] = (loop.Source, loop.Users - 1);
        if (loop.Users == 1)
            loop.Source.Stop();
    }

    protected override void OnCreated() => Object.Add(once);

    static SoundClip ClipOf(string name) => (effects.Find(name) ?? mud[name]).Next().Clip;
}
