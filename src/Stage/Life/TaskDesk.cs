using System.Collections.Concurrent;

namespace Corvanta.Stage;

/// <summary>Brings awaiting tasks and the results of workers back to the game thread.</summary>
sealed class TaskDesk(bool lockStep) : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> posted = new();
    readonly ConcurrentQueue<(Task Work, Action HandOver)> working = new();

    public override void Post(SendOrPostCallback d, object? state) => posted.Enqueue((d, state));

    public override SynchronizationContext CreateCopy() => this;

    public Task<T> Track<T>(Task<T> work)
    {
        var result = new TaskCompletionSource<T>();
        working.Enqueue((work, () => result.SetFromTask(work)));
        return result.Task;
    }

    // What is started or posted during a delivery belongs to the next frame.
    public void Deliver()
    {
        for (var left = working.Count; left > 0 && working.TryDequeue(out var job); left--)
        {
            if (lockStep)
                Task.WaitAny(job.Work);
            if (job.Work.IsCompleted)
                job.HandOver();
            else
                working.Enqueue(job);
        }
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var post); left--)
            Guard.Run(static post => post.Call(post.State), post);
    }
}
