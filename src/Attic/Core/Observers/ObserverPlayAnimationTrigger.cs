using Corvanta.Base;

namespace Corvanta.Core;

/// <summary>Fires a trigger of the given animator, or of its own object's.</summary>
public sealed class ObserverPlayAnimationTrigger(string trigger, Animator? animator = null)
    : ObserverComponent<StageObject>
{
    public override void OnNext(StageObject value) => animator?.Fire(trigger);

    protected override void OnCreated() => animator ??= OwnPartner<Animator>("Animator");
}
