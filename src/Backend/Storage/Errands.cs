using System.Runtime.ExceptionServices;

namespace Corvanta.Backend.Storage;

/// <summary>
/// Whoever finds nobody at work runs the errands of all who wait. One commit then keeps them all: a slow disk would else
/// keep everybody waiting for each.
/// </summary>
sealed class Errands
{
    readonly List<Errand> waiting = [];
    bool isBusy;

    /// <summary>Returns once the errand is done, whoever has run it.</summary>
    public void Run(Errand errand, Action<List<Errand>> runAll)
    {
        List<Errand> all;
        lock (waiting)
        {
            waiting.Add(errand);
            while (isBusy && !errand.IsDone)
                Monitor.Wait(waiting);
            if (errand.IsDone)
                return;
            isBusy = true;
            all = [.. waiting];
            waiting.Clear();
        }
        runAll(all);
        lock (waiting)
        {
            all.ForEach(each => each.IsDone = true);
            isBusy = false;
            Monitor.PulseAll(waiting);
        }
    }
}

/// <summary>What one caller wants done, and what has gone wrong with it.</summary>
sealed class Errand(Action work)
{
    public Action Work => work;

    public bool IsDone { get; set; }

    public ExceptionDispatchInfo? Fault { get; set; }
}
