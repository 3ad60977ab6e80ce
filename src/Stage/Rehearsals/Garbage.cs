namespace Corvanta.Stage;

/// <summary>For tests of what must cost no memory frame after frame.</summary>
public static class Garbage
{
    /// <summary>
    /// The bytes that this thread allocates in a piece of work: the least of five runs, since a collection that another
    /// test sets off makes the runtime's count jump.
    /// </summary>
    public static long Of(Action work) =>
        Enumerable
            .Range(0, 5)
            .Min(_ =>
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                work();
                return GC.GetAllocatedBytesForCurrentThread() - before;
            });
}
