/*
 * Runs its call list at each announced value, whatever the value is, and passes on the list's
 * faults as its own.
 */
using Corvanta.Base;

namespace Corvanta.Core;

/// <summary>Sets off a list of calls.</summary>
public sealed class ObserverSignalEvent : ObserverComponent<StageObject>
{
    public CallList OnSignal { get; } = [];

    public override void OnNext(StageObject value) => OnSignal.Run(this);

    protected override IEnumerable<string> CheckWiring() => OnSignal.Faults();
}
