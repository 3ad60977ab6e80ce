using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace Corvanta.Stage;

/// <summary>
/// Something that takes time and memory to get ready: a sheet of pictures, a sound. It is loaded while anybody holds
/// it. Assets may be static and shared by theatres, so holding is safe on any thread.
/// </summary>
public abstract class Asset
{
    readonly Lock turn = new();
    int holders;

    /// <summary>For one that comes from a file, the file's name without its ending.</summary>
    public abstract string Name { get; }

    /// <summary>It and all that it consists of.</summary>
    public IEnumerable<Asset> WithContents => Contents.SelectMany(each => each.WithContents).Prepend(this);

    public bool IsLoaded => Volatile.Read(ref holders) > 0;

    /// <summary>What it consists of, always the same. Asked on workers.</summary>
    protected virtual IEnumerable<Asset> Contents => [];

    /// <summary>Loads it if nobody holds it yet, which belongs on a worker. Each call wants one <see cref="Release"/>.</summary>
    public void Hold()
    {
        lock (turn)
        {
            if (holders == 0)
                Load();
            holders++;
        }
    }

    public void Release()
    {
        lock (turn)
        {
            if (holders == 0)
                throw new InvalidOperationException($"{Name} is released more often than held.");
            if (--holders == 0)
                Unload();
        }
    }

    public override string ToString() => Name;

    /// <summary>Holds all of them, side by side; if one fails, none.</summary>
    protected internal static void HoldAll(IReadOnlyCollection<Asset> assets, Action? oneDone = null)
    {
        var held = new ConcurrentBag<Asset>();
        try
        {
            Parallel.ForEach(
                // One at a time: some take a hundred times as long as others.
                Partitioner.Create(assets, EnumerablePartitionerOptions.NoBuffering),
                // Beside a scene that plays, half of them are enough; each further thread takes memory of its own.
                new ParallelOptions
                {
                    MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / (SceneLoad.HasTime ? 2 : 1)),
                },
                asset =>
                {
                    asset.Hold();
                    held.Add(asset);
                    oneDone?.Invoke();
                }
            );
        }
        catch (AggregateException failures)
        {
            foreach (var asset in held)
                asset.Release();
            ExceptionDispatchInfo.Throw(failures.InnerExceptions[0]);
        }
    }

    /// <summary>A broken file is no reason to fail: log one warning and stand in for it.</summary>
    protected virtual void Load() => HoldAll([.. Contents]);

    protected virtual void Unload()
    {
        foreach (var each in Contents)
            each.Release();
    }
}
