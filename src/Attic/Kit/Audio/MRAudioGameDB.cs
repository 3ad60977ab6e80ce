namespace Corvanta.AudioTool.Data;

/// <summary>A game's clips by name, to be tried out on any source.</summary>
public sealed class MRAudioGameDB
{
    public List<MRConfigurableAudioClip> Data { get; init; } = [];

    public string Game { get; init; } = "";

    public MRConfigurableAudioClip? GetConfigFor(string configName) => Data.Find(config => config.name == configName);

    /// <summary>For a name that it lacks, the source plays the clip that it has.</summary>
    public void Play(SoundSource source, string configName)
    {
        if (GetConfigFor(configName) is { } config)
        {
            source.Stop();
            (source.Clip, source.Pitch, source.Volume) = (config.audio, config.Pitch, config.volume);
            source.Time = config.reverse ? config.stop : config.start;
            var fadeOut = config.stop - config.fadeOutTime;
            new Sequence(source)
                .Then(
                    Tween.Over(source, config.fadeInTime - config.start, share => source.Volume = config.volume * share)
                )
                .Rest(config.fadeOutTime - config.fadeInTime)
                .Then(Tween.Over(source, fadeOut, share => source.Volume = config.volume * (1 - share)))
                .Rest(fadeOut)
                .Call(source.Stop);
        }
        source.Play();
    }
}
