namespace Corvanta.Managers.DelayedCommand.Impl;

/// <inheritdoc cref="IDelayedCommandManager"/>
public sealed class DelayedCommandManager : ModuleComponent<IDelayedCommandManager>, IDelayedCommandManager
{
    public static Template Template { get; } =
        new("DelayedCommandManager", made => made.Add(new DelayedCommandManager()));

    public void ExecuteAfterDelay(IDelayedCommand command, float duration) => StartRoutine(Execute(command, duration));

    static Story Execute(IDelayedCommand command, float duration)
    {
        yield return Wait.Seconds(duration);
        command.Execute();
    }
}
