namespace Mirolune.EventHandling;

/// <summary>The answer to a send. Unless a listener has a delay, it is complete when the send returns.</summary>
public sealed class AwaitableMessage
{
    public bool IsCompleted { get; internal set; }

    public async Task Wait()
    {
        while (!IsCompleted)
            await Corvanta.Stage.Wait.Frame;
    }
}
