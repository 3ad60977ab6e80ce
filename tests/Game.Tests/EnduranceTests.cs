using System.Diagnostics;
using System.Runtime.InteropServices;
using Corvanta.Stage.Desktop;
using Corvanta.Vadavizeza.TimeOut;

namespace Corvanta.Game.Tests;

/// <summary>These read the whole process's memory, so nothing else runs beside them.</summary>
[CollectionDefinition(DisableParallelization = true)]
[Collection(typeof(EnduranceTests))]
public sealed class EnduranceTests
{
    const int Megabyte = 1024 * 1024;

    readonly ITestOutputHelper output;

    public EnduranceTests(ITestOutputHelper output)
    {
        this.output = output;
        // As the program does, before anything else.
        Allocator.GiveBackLargeBlocks();
    }

    [Fact]
    public void Scene_changes_leave_no_object_and_no_handle_behind()
    {
        // A hundred changes and more pass until every class has been needed, and has brought its pictures and sounds.
        var (early, late) = ChangeScenes(measuredFirstAt: 130, changes: 230);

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

    [Fact(Explicit = true)]
    public void Twelve_hours_of_play_leave_nothing_behind_and_the_next_start_is_as_quick()
    {
        List<Use> uses = [];
        List<ScratchFolder> disks = [];
        using (var home = new FamilyHome())
        {
            Web.Carrier = PlainCarrier();
            for (var day = 1; day <= 24; day++)
            {
                // Half an hour a day is what a parent allows who changes nothing.
                home.LetPlay((Temper)(day % 2), until: () => Scenes.IsLoaded(HomeRoomTimeOutHandler.SceneName));
                home.LetPlay(Temper.Clever, until: () => Scenes.IsLoaded("ChildProfileSelectionScn"));
                home.Show.Play(3);
                home.Show.Take(Severity.Info);
                uses.Add(Measure($"{day / 2f} hours"));
                if (day is 2 or 24)
                    disks.Add(PulledPlug.Pull());
                Clock.Skip(TimeSpan.FromDays(1));
            }
        }
        // In the first hours there are still games that it meets for the first time, and they bring their tables.
        AssertSteady(uses[^8..^4], uses[^4..], mostHeap: Megabyte / 4);
        // Time depends on who else is using the machine; memory does not.
        var starts = disks.ConvertAll(AllocatedByStart);
        output.WriteLine($"A start allocates {string.Join(" and then ", starts)} bytes");
        Assert.InRange(starts[1], 0, 1.1 * starts[0]);
    }

    [Fact(Explicit = true)]
    public void Eight_hours_through_all_scenes_of_both_halves_leave_nothing_behind()
    {
        const int Rounds = 4;
        List<Use> uses = [];
        var scenes = AskedScenes.Among(App.Game.Repertoire.Names).Select(row => row.Data).ToList();
        var seconds = 8 * 3600f / Rounds / scenes.Count;
        using var game = new GameRehearsal();
        using var painter = new Painter();
        Web.Carrier = PlainCarrier();
        for (var round = 0; round < Rounds; round++)
        {
            foreach (var (index, scene) in scenes.Index())
                Visit(scene, (Temper)((round + index) % 3));
            game.Open("_Empty");
            game.Show.Play(3);
            game.Show.Take(Severity.Info);
            uses.Add(Measure($"{round + 1} rounds"));
        }
        // Some pictures are drawn after a map that is kept once it is there.
        AssertSteady(uses[..2], uses[2..], mostHeap: 16 * Megabyte);

        void Visit(string scene, Temper temper)
        {
            game.Open(scene);
            var child = PretendChild.Start(temper, Scenes.Active);
            for (var second = 0; second < seconds && !child.IsDestroyed; second++)
            {
                game.Show.Play(1);
                painter.Photograph(64, 40).Dispose();
            }
            child.Object.OrNone()?.Destroy();
        }
    }

    // A rehearsal's own notes on each call would count as a leak, and so would connections that wait for the next call.
    static SocketsHttpHandler PlainCarrier() => new() { UseProxy = false, PooledConnectionLifetime = TimeSpan.Zero };

    static void AssertSteady(List<Use> early, List<Use> late, long mostHeap)
    {
        Check(use => use.Heap, mostHeap);
        Check(use => use.Resident, 16 * Megabyte);
        Check(use => use.Handles, 4);
        Check(use => use.Threads, 4);
        Check(use => use.Timers, 1);
        Check(use => use.Tweens, 1);
        Check(use => use.Objects, 1);

        // All go up and down with what was played last. Only a leak lifts even the lowest of the last hours.
        void Check(Func<Use, long> measure, long most) =>
            Assert.InRange(late.Min(measure) - early.Max(measure), long.MinValue, most);
    }

    static long AllocatedByStart(ScratchFolder disk)
    {
        var before = GC.GetTotalAllocatedBytes();
        using var game = new GameRehearsal(found: disk);
        game.PlayToFirstScreen();
        return GC.GetTotalAllocatedBytes() - before;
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
                early = Measure($"{change} changes");
        }
        return (early!, Measure($"{changes} changes"));
    }

    Use Measure(string stretch)
    {
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Allocator.GiveBackAll();
        using var process = Process.GetCurrentProcess();
        var use = new Use(
            GC.GetTotalMemory(forceFullCollection: true),
            process.WorkingSet64,
            process.HandleCount,
            process.Threads.Count,
            Timer.ActiveCount,
            Theatre.Keep<TweenDesk>().Running.Count,
            Find.Objects().Count
        );
        output.WriteLine($"After {stretch}: {use}");
        return use;
    }

    sealed record Use(long Heap, long Resident, int Handles, int Threads, long Timers, int Tweens, int Objects);
}
