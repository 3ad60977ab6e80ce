namespace Corvanta.Dovodizudud;

/// <summary>Sends the sounds of the timeline on its object through the group of effects, unless they have a group.</summary>
public sealed class MixerCompatibilityEnforcer : Component
{
    public void Run()
    {
        foreach (var track in Object.Need<TimelinePlayer>().Timeline.OfType<SoundTrack>())
        {
            if (track.Source.Group != Mixer.Master)
                continue;
            track.Source.Group = Mixer.Effects;
            Log.Info($"Audio track type {nameof(SoundSource)}");
        }
    }

    protected override void OnFirstFrame() => Run();
}
