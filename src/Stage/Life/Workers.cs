namespace Corvanta.Stage;

/// <summary>
/// Work off the game thread. Its result, or its failure, arrives on the game thread at the start of a frame. A worker
/// may log, but touches nothing else of the stage.
/// </summary>
public static class Workers
{
    public static Task Run(Action work) =>
        Run(() =>
        {
            work();
            return true;
        });

    public static Task<T> Run<T>(Func<T> work) => Theatre.Current.Tasks.Track(Task.Run(work));

    /// <summary>
    /// For work that goes through static faces: there <see cref="Theatre.Keep"/> answers with what was lent, and fails
    /// for all else. Lend copies, or what nobody changes.
    /// </summary>
    public static Task<T> RunWith<T>(object[] lent, Func<T> work) => Run(() => Theatre.Lend(lent, work));

    public static Task<T> Run<T>(Func<Task<T>> work) => Theatre.Current.Tasks.Track(Task.Run(work));

    public static Task Run(Func<Task> work) =>
        Run(async () =>
        {
            await work();
            return true;
        });
}
