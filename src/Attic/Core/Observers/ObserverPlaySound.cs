using Corvanta.Base;

namespace Corvanta.Core;

/// <summary>Plays the given source, or its own object's.</summary>
public sealed class ObserverPlaySound(SoundSource? source = null) : ObserverComponent<StageObject>
{
    public override void OnNext(StageObject value) => source?.Play();

    protected override void OnCreated() => source ??= OwnPartner<SoundSource>("AudioSource");
}
