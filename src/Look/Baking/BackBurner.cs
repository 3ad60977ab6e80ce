using System.Runtime.InteropServices;

namespace Corvanta.Look;

/// <summary>A thread for work that has time: it runs when nobody else wants the processor.</summary>
static partial class BackBurner
{
    // Of 19. There a thread gets a tenth of what another gets.
    const int Patience = 10;

    /// <summary>It does not keep the program from ending.</summary>
    public static void Run(Action work) =>
        new Thread(() =>
        {
            // Here .NET leaves a thread's priority alone, and this call changes only that of the calling thread.
            if (OperatingSystem.IsLinux())
                _ = BeNice(Patience);
            Guard.Run(work);
        })
        {
            IsBackground = true,
            Priority = ThreadPriority.Lowest,
        }.Start();

    [LibraryImport("libc", EntryPoint = "nice")]
    private static partial int BeNice(int more);
}
