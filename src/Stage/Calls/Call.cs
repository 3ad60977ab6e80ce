using System.Reflection;

namespace Corvanta.Stage;

/// <summary>
/// A marked operation by name, with at most one fixed argument. Its target is whoever has the operation, or a
/// <see cref="StageObject"/>, of whose components all that have it are called.
/// </summary>
public sealed record Call(object? Target, string Operation, object? Argument = null) : IOwnState
{
    /// <summary>Why it cannot be made: for <see cref="Component.CheckWiring"/>.</summary>
    public IEnumerable<string> Faults()
    {
        if (Target == null)
            yield return $"The call of \"{Operation}\" has no target.";
        else if (Receivers().Count == 0)
            yield return $"{Target} has no marked operation {Operation}({Argument?.GetType().Name}).";
    }

    /// <summary>Guarded. A destroyed target is not called; a story that comes back is started on its component.</summary>
    public void Make()
    {
        if (Target is IMortal { IsDestroyed: true })
            return;
        var receivers = Receivers();
        if (receivers.Count == 0)
            Log.Error(Faults().First());
        foreach (var receiver in receivers)
            Guard.Run(Invoke, receiver, receiver.Owner);
    }

    void Invoke((object Owner, MethodInfo Method) receiver)
    {
        var (owner, method) = receiver;
        var answer = method.Invoke(
            owner,
            BindingFlags.DoNotWrapExceptions,
            null,
            Argument == null ? [] : [Argument],
            null
        );
        if (answer is Story story && owner is Component component)
            component.StartRoutine(story);
        else if (answer is Task task)
            task.Forget(owner);
    }

    List<(object Owner, MethodInfo Method)> Receivers()
    {
        object[] owners = Target switch
        {
            null => [],
            StageObject stageObject => [.. stageObject.Components],
            _ => [Target],
        };
        var receivers = new List<(object, MethodInfo)>();
        foreach (var owner in owners)
            if (Operations.Fitting(owner.GetType(), Operation, Argument) is { } method)
                receivers.Add((owner, method));
        return receivers;
    }
}
