using System.Collections;

namespace Corvanta.Stage;

/// <summary>
/// What a button or a signal sets off, in order: <c>Clicked = { Ring, new Call(door, "Open", 2) }</c>. Each entry is
/// guarded by itself.
/// </summary>
public sealed class CallList : IEnumerable<Action>, IOwnState
{
    Action? entries;

    public void Add(Action action) => entries += action;

    public void Add(Call call) => entries += call.Make;

    public void Remove(Action action) => entries -= action;

    public void Clear() => entries = null;

    public void Run(object? source = null) => Guard.Raise(entries, source);

    /// <inheritdoc cref="Call.Faults"/>
    public IEnumerable<string> Faults() =>
        this.Select(entry => entry.Target).OfType<Call>().SelectMany(call => call.Faults());

    public IEnumerator<Action> GetEnumerator() => (entries?.GetInvocationList() ?? []).Cast<Action>().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
