using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvanta.Game.Tests;

/// <summary>These read the whole process's memory, so nothing else runs beside them.</summary>
[CollectionDefinition(DisableParallelization = true)]
[Collection(typeof(EnduranceTests))]
public sealed class EnduranceTests(ITestOutputHelper output)
{
    const int Megabyte = 1024 * 1024;

    [Fact]
    public void Scene_changes_leave_no_object_and_no_handle_behind()
    {
        var (early, late) = ChangeScenes(measuredFirstAt: 30, changes: 130);

        Assert.InRange(late.Heap - early.Heap, long.MinValue, Megabyte / 4);
        Assert.InRange(late.Handles - early.Handles, int.MinValue, 4);
    }

    [Fact(Explicit = true)]
    public void Ten_thousand_scene_changes_take_no_more_memory_than_a_thousand()
    {
        var (early, late) = ChangeScenes(measuredFirstAt: 1000, changes: 10_000);

        Assert.InRange(late.Heap - early.Heap, long.MinValue, Megabyte / 4);
        Assert.InRange(late.Resident - early.Resident, long.MinValue, 2 * Megabyte);
        Assert.InRange(late.Handles - early.Handles, int.MinValue, 4);
    }

    (Use Early, Use Late) ChangeScenes(int measuredFirstAt, int changes)
    {
        using var game = new GameRehearsal();
        using var painter = new Painter();
        var (fit, loudspeaker) = (new ScreenFit(96, 60), Loudspeaker.Connect());
        var pixels = GC.AllocateArray<int>(fit.Width * fit.Height, pinned: true);
        var sound = new float[1024];
        Use? early = null;
        for (var change = 1; change <= changes; change++)
        {
            game.Open(change % 2 == 0 ? "_Empty" : "Crowd");
            game.Show.Step(3);
            painter.Compose(fit);
            painter.Paint(Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), fit.Width * sizeof(int));
            loudspeaker.Fill(sound);
            game.Show.Take(Severity.Info);
            if (change == measuredFirstAt)
                early = Measure(change);
        }
        return (early!, Measure(changes));
    }

    Use Measure(int change)
    {
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        using var process = Process.GetCurrentProcess();
        var use = new Use(GC.GetTotalMemory(forceFullCollection: true), process.WorkingSet64, process.HandleCount);
        output.WriteLine($"After {change} changes: {use}");
        return use;
    }

    sealed record Use(long Heap, long Resident, int Handles);
}
