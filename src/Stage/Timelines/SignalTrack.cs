namespace Corvanta.Stage;

/// <summary>
/// Calls at moments: <c>{ time, "Operation" }</c>, with an argument if need be, or <c>{ time, method }</c>. Marked
/// operations are those of the bound component or object; unbound, of the player's object.
/// </summary>
public sealed class SignalTrack(string name, Binding? binding = null) : Track(name, binding ?? "")
{
    public void Add(float time, string operation, object? argument = null) =>
        Add(new ByName(time, operation, argument) { Name = operation });

    public void Add(float time, Action call) => Add(new Direct(time, call));

    sealed class ByName(float time, string operation, object? argument) : TrackCue(time)
    {
        Call? Call => Track.Get<IPlaced>() is { } target ? new Call(target, operation, argument) : null;

        protected internal override IEnumerable<string> CheckWiring() => Call?.Faults() ?? [];

        protected override void OnEntered(float time) => Call?.Make();
    }

    sealed class Direct(float time, Action call) : TrackCue(time)
    {
        protected override void OnEntered(float time) => call();
    }
}
