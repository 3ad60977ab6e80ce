using System.Diagnostics;
using Corvanta.ArtApp;

namespace Corvanta.Origins.Tests.ArtStudio;

/// <summary>These read the whole process's memory, so nothing else runs beside them.</summary>
[CollectionDefinition(DisableParallelization = true)]
[Collection(typeof(EnduranceTests))]
public sealed class EnduranceTests(ITestOutputHelper output) : IDisposable
{
    const int Fingers = 4;
    const int Megabyte = 1024 * 1024;

    readonly GameRehearsal game = GameRehearsal.WithFamily(4);
    readonly Random dice = new(1);

    public static TheoryData<string> Rooms =>
        [
            .. Course
                .All.Select(course => course.Name)
                .Where(name => Environment.GetEnvironmentVariable("SCENES")?.Split(',').Contains(name) != false),
        ];

    public void Dispose() => game.Dispose();

    /// <summary>Each minute takes as long, and leaves as much memory, as the one before.</summary>
    [Theory(Explicit = true)]
    [MemberData(nameof(Rooms))]
    public void Ten_minutes_of_scribbling_with_four_fingers_are_as_light_as_one(string room)
    {
        game.Open(room);
        var technique = Find.First<Technique>()!;
        game.Show.PlayUntil(() => !technique.IsClosed);
        List<(double Usual, double Slow, double Processor, long Heap, long Resident)> minutes = [];
        for (var minute = 0; minute < 10; minute++)
        {
            var frames = new List<double>();
            var worked = Environment.CpuUsage.TotalTime;
            for (var stroke = 0; frames.Count < 60 * Clock.FramesPerSecond; stroke++)
            {
                if (technique.Tools[stroke * 5 % technique.Tools.Count] is { IsEraser: false } tool)
                    technique.Take(tool);
                Scribble(technique, frames);
            }
            frames.Sort();
            game.Show.Take(Severity.Info);
            using var process = Process.GetCurrentProcess();
            minutes.Add(
                (
                    frames[frames.Count / 2],
                    frames[frames.Count * 99 / 100],
                    // Of all threads, for each frame. It says the same on a busy machine.
                    (Environment.CpuUsage.TotalTime - worked).TotalMilliseconds / frames.Count,
                    GC.GetTotalMemory(forceFullCollection: true),
                    process.WorkingSet64
                )
            );
            output.WriteLine($"{room}, minute {minute + 1}: {minutes[^1]}");
        }
        Assert.InRange(minutes[^3..].Min(minute => minute.Heap) - minutes[2].Heap, long.MinValue, 2 * Megabyte);
        Assert.InRange(minutes[^3..].Min(minute => minute.Usual), 0, 2 * minutes[2].Usual + 0.5);
    }

    /// <summary>Whenever the plug is pulled, the disk holds the picture as it was before that stroke, or after it.</summary>
    [Theory(Explicit = true)]
    [InlineData("UND_Mud", ArtFiles.Painted)]
    [InlineData("AUS_Dot", ArtFiles.Listed)]
    public void A_hundred_pulled_plugs_take_at_most_the_last_stroke(string room, string extension)
    {
        game.Open(room);
        var technique = Find.First<Technique>()!;
        game.Show.PlayUntil(() => !technique.IsClosed);
        var file = ArtFiles.Unfinished(Course.Find(room)!, Course.Activity, extension);
        var folder = Theatre.Current.Options.StateFolder;
        byte[] before = [];
        for (var pull = 0; pull < 100; pull++)
        {
            var moment = dice.Next(400);
            ScratchFolder? disk = null;
            var pulling = new Thread(() =>
            {
                Thread.Sleep(moment);
                disk = PulledPlug.Copy(folder);
            });
            pulling.Start();
            Scribble(technique, []);
            pulling.Join();
            using var kept = disk!;
            var after = File.ReadAllBytes(file);
            var found = Path.Combine(kept.Path, Path.GetRelativePath(folder, file));
            var left = File.Exists(found) ? File.ReadAllBytes(found) : [];
            Assert.True(
                left.SequenceEqual(before) || left.SequenceEqual(after),
                $"The plug was pulled after {moment} ms."
            );
            before = after;
        }
    }

    void Scribble(Technique technique, List<double> frames)
    {
        var places = Enumerable.Range(0, Fingers).Select(_ => Somewhere()).ToArray();
        for (var finger = 0; finger < Fingers; finger++)
            Input.Feed(new PointerDown(On(technique, places[finger]), finger));
        Step(frames);
        for (var frame = 0; frame < 40; frame++)
        {
            for (var finger = 0; finger < Fingers; finger++)
            {
                places[finger] = Vector2.Clamp(
                    places[finger] + new Vector2(dice.Next(-60, 61), dice.Next(-60, 61)),
                    new(20),
                    new(1000)
                );
                Input.Feed(new PointerMove(On(technique, places[finger]), finger));
            }
            Step(frames);
        }
        for (var finger = 0; finger < Fingers; finger++)
            Input.Feed(new PointerUp(On(technique, places[finger]), finger));
        // The picture is written now, for which only a rehearsal waits.
        game.Show.Step(6);
    }

    void Step(List<double> frames)
    {
        var begun = Stopwatch.GetTimestamp();
        game.Show.Step();
        frames.Add(Stopwatch.GetElapsedTime(begun).TotalMilliseconds);
    }

    Vector2 Somewhere() => new(dice.Next(60, 960), dice.Next(60, 960));

    static Vector2 On(Technique technique, Vector2 pixel)
    {
        var place = technique.Object.ToWorld(new Vector3(technique.Page.PlaceOf(pixel), 0));
        return Aim.World(place.X, place.Y).Pixels;
    }
}
