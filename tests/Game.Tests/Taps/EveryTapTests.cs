using System.Collections.Concurrent;
using Corvanta.Look.Cast;
using Corvanta.Tools;

namespace Corvanta.Game.Tests;

/// <summary>Whatever a child taps, and whoever is speaking: it sees or hears an answer within a tenth of a second.</summary>
public sealed class EveryTapTests
{
    static readonly IEnumerable<string> developersScenes = Repertoire
        .Of(typeof(GamePlayer).Assembly, typeof(CastParade).Assembly)
        .Names;

    [Fact]
    public void Every_tap_is_answered_at_once() => AssertAnswers([2, 15], columns: 2, rows: 1);

    [Fact(Explicit = true)]
    public void Every_tap_is_answered_at_once_at_any_time_and_place() =>
        AssertAnswers([1.2f, 3, 6, 10, 20, 40, 50, 70], columns: 4, rows: 3);

    static void AssertAnswers(float[] seconds, int columns, int rows)
    {
        var moments =
            from scene in App.Game.Repertoire.Names.Except(developersScenes)
            from second in seconds
            select (Scene: scene, Second: second);
        ConcurrentBag<string> silences = [];
        Parallel.ForEach(
            Partitioner.Create(moments, EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
            moment =>
            {
                foreach (var silence in Silences(moment.Scene, moment.Second, columns, rows))
                    silences.Add($"{moment.Scene} after {moment.Second} s: {silence}");
            }
        );
        Assert.True(silences.IsEmpty, string.Join('\n', silences.Order()));
    }

    static List<string> Silences(string scene, float second, int columns, int rows)
    {
        using var untouched = new Twin(scene, second);
        var spots = Spot.InSight(columns, rows);
        var usual = untouched.After(null);
        return DiffersAfter(null)
            ? ["it does not play alike twice"]
            : spots.FindAll(spot => !DiffersAfter(spot)).ConvertAll(spot => $"no answer from {spot}");

        bool DiffersAfter(Spot? tapped)
        {
            using var twin = new Twin(scene, second);
            return twin.After(tapped).DiffersFrom(usual);
        }
    }
}
