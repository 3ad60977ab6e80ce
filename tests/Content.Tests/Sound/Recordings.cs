/*
 * Finds every .ogg file under the content folder and decodes them in parallel when All is first
 * read; the Lazy then hands the same array to all later callers. Readings are shared by the hash
 * of the file's bytes, so copies need no decoding of their own.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using Corvanta.Stage;

namespace Corvanta.Content.Tests.Sound;

/// <summary>A sound file; copies of one recording have the same print.</summary>
sealed record Recording(string Address, string Print, Reading? Reading);

/// <summary>Every sound file of the game, decoded once for all tests.</summary>
static class Recordings
{
    static readonly Lazy<Recording[]> Decoded = new(DecodeAll);

    public static IReadOnlyList<Recording> All => Decoded.Value;

    static Recording[] DecodeAll()
    {
        var readings = new ConcurrentDictionary<string, Reading?>();
        var paths = Directory.GetFiles(ContentFolder.Root, "*.ogg", SearchOption.AllDirectories);
        var recordings = new ConcurrentBag<Recording>();
        Parallel.ForEach(
            Partitioner.Create(paths, loadBalance: true),
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
            path =>
            {
                var file = File.ReadAllBytes(path);
                var print = Convert.ToHexString(SHA256.HashData(file));
                var address = Path.GetRelativePath(ContentFolder.Root, path).Replace('\\', '/');
                // Two threads that meet the same print at once may both decode it, but only one
                // reading is kept and both get that one.
                recordings.Add(new(address, print, readings.GetOrAdd(print, _ => Reading.Of(file))));
            }
        );
        // The bag has no order of its own; sorting by address keeps the lists of faults the same
        // from run to run.
        return [.. recordings.OrderBy(recording => recording.Address, StringComparer.Ordinal)];
    }
}
