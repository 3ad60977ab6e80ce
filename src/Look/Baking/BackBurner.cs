using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Corvanta.Look;

/// <summary>
/// A thread for work that has time: it does one thing after the other, and only when nobody else wants the processor.
/// </summary>
sealed partial class BackBurner
{
    // Of 19. There a thread gets a tenth of what another gets.
    const int Patience = 10;

    readonly ConcurrentQueue<Action> waiting = new();
    int left;

    /// <summary>Nothing waits behind what it is doing.</summary>
    public bool IsAtLast => Volatile.Read(ref left) == 1;

    /// <summary>It does not keep the program from ending.</summary>
    public void Add(Action work)
    {
        waiting.Enqueue(work);
        if (Interlocked.Increment(ref left) == 1)
            new Thread(WorkOff) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();
    }

    void WorkOff()
    {
        // Here .NET leaves a thread's priority alone, and this call changes only that of the calling thread.
        if (OperatingSystem.IsLinux())
            _ = BeNice(Patience);
        do
        {
            if (waiting.TryDequeue(out var work))
                Guard.Run(work);
        } while (Interlocked.Decrement(ref left) > 0);
    }

    [LibraryImport("libc", EntryPoint = "nice")]
    private static partial int BeNice(int more);
}
