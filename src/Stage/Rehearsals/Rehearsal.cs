using System.Collections.Immutable;

namespace Corvanta.Stage;

/// <summary>
/// A theatre for a test: no window, a clock that the test advances, a folder of its own. An error that was logged and
/// not taken fails the test at its end. Such tests are not <c>async</c>: they wait with <see cref="Finish(Task)"/>.
/// </summary>
public sealed class Rehearsal : IDisposable
{
    // Other threads write, too, while a test reads.
    ImmutableList<LogLine> lines = [];
    readonly ScratchFolder? ownFolder;

    /// <param name="stateFolder">Given, it is left as it is: a second rehearsal in it is a restart.</param>
    public Rehearsal(Repertoire? repertoire = null, string? stateFolder = null, int seed = 1, DateTime? startsAt = null)
    {
        ownFolder = stateFolder == null ? new ScratchFolder() : null;
        Theatre = new Theatre(
            new TheatreOptions(stateFolder ?? ownFolder!.Path)
            {
                Repertoire = repertoire ?? new Repertoire(),
                Seed = seed,
                StartsAt = startsAt ?? new DateTime(2027, 1, 4, 10, 0, 0),
                LockStep = true,
            }
        );
        Log.Written += line => ImmutableInterlocked.Update(ref lines, all => all.Add(line));
    }

    public Theatre Theatre { get; }

    /// <summary>What has been logged and not taken.</summary>
    public IReadOnlyList<LogLine> Lines => lines;

    /// <summary>The disk acts as if only so many bytes were left; none makes it itself again.</summary>
    public long? RoomOnDisk
    {
        get => Theatre.Scribe.PretendedRoom;
        set => Theatre.Scribe.PretendedRoom = value;
    }

    /// <summary>Adds a scene written on the spot. It takes the place of a real one.</summary>
    public void Write(string name, Action cast, params Asset[] needs) =>
        Theatre.Options.Repertoire.Replace(name, () => new Sketch(cast, needs));

    /// <summary>Loads a scene and plays its first frame.</summary>
    public Scene Open(string name, LoadMode mode = LoadMode.Single)
    {
        var load = Scenes.Load(name, mode);
        Step();
        return load.Scene ?? throw new InvalidOperationException(load.Error);
    }

    public void Step(int frames = 1)
    {
        for (var frame = 0; frame < frames; frame++)
            Theatre.Step();
    }

    public void Play(float seconds) => Step((int)MathF.Round(seconds * Clock.FramesPerSecond));

    /// <summary>Plays until the condition holds, and answers how many frames that took.</summary>
    /// <exception cref="TimeoutException">It did not within so many seconds of play.</exception>
    public int PlayUntil(Func<bool> condition, float atMost = 60)
    {
        var frames = 0;
        for (; !condition(); frames++)
        {
            if (frames >= atMost * Clock.FramesPerSecond)
                throw new TimeoutException(
                    $"Still waiting after {atMost} s. Last lines:\n{string.Join('\n', lines.TakeLast(8))}"
                );
            Theatre.Step();
        }
        return frames;
    }

    /// <summary>Plays until the task has ended; its failure is thrown here.</summary>
    public void Finish(Task task)
    {
        PlayUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    /// <inheritdoc cref="Finish(Task)"/>
    public T Finish<T>(Task<T> task)
    {
        Finish((Task)task);
        return task.Result;
    }

    /// <summary>Takes the lines of one severity out of the log: the test expected them.</summary>
    public List<string> Take(Severity severity)
    {
        var taken = lines.FindAll(line => line.Severity == severity);
        ImmutableInterlocked.Update(ref lines, all => all.RemoveAll(line => line.Severity == severity));
        return [.. taken.Select(line => line.ToString())];
    }

    public void Dispose()
    {
        Theatre.Dispose();
        ownFolder?.Dispose();
        var errors = lines.Where(line => line.Severity == Severity.Error).ToList();
        if (errors.Count > 0)
            throw new InvalidOperationException($"Errors were logged:\n{string.Join('\n', errors)}", errors[0].Error);
    }

    sealed class Sketch(Action cast, Asset[] needs) : Storyboard
    {
        protected internal override IEnumerable<Asset> Needs => needs;

        protected internal override void Cast() => cast();
    }
}
