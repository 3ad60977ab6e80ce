/*
 * Turns a play into one run of its call list; stopping does nothing, and CheckWiring passes on the
 * list's faults.
 */
namespace Corvanta;

/// <summary>Makes its calls.</summary>
public sealed class EventPlayable : PlayableReference
{
    public CallList Event { get; } = [];

    public override void Play() => Event.Run(this);

    public override void Stop() { }

    protected override IEnumerable<string> CheckWiring() => Event.Faults();
}
