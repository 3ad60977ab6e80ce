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

    static void AssertAnswers(float[] moments, int columns, int rows)
    {
        ConcurrentBag<string> silences = [];
        Parallel.ForEach(
            Partitioner.Create(
                App.Game.Repertoire.Names.Except(developersScenes),
                EnumerablePartitionerOptions.NoBuffering
            ),
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
            scene => new Twins(scene, moments, columns, rows).FindSilences().ForEach(silences.Add)
        );
        Assert.True(silences.IsEmpty, string.Join('\n', silences.Order()));
    }
}
