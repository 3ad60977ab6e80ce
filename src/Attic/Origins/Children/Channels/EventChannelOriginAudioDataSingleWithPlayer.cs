namespace Corvanta.Zadarid.Utilities.Events;

/// <summary>
/// Plays an entry of a sound table wherever the child is, and tells who listens. Its player belongs to the scene, and is
/// made anew in the next one.
/// </summary>
public sealed class EventChannelOriginAudioDataSingleWithPlayer : EventChannel<SoundEntry>
{
    SoundSource? player;

    public override void Raise(SoundEntry param1)
    {
        if (player is not { IsDestroyed: false })
            player = new StageObject("OriginAudioPlayer").Add(new SoundSource());
        player.Play(param1);
        base.Raise(param1);
    }
}

public sealed class EventChannelListenerOriginAudioDataSingle : EventChannelListener<SoundEntry>;
