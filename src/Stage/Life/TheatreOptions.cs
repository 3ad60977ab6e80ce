namespace Corvanta.Stage;

/// <summary>What is settled before a theatre opens.</summary>
/// <param name="StateFolder">Everything that outlasts the run lies below this folder.</param>
public sealed record TheatreOptions(string StateFolder)
{
    /// <summary>The scenes that can be opened.</summary>
    public Repertoire Repertoire { get; init; } = new();

    /// <summary>Fixes <see cref="Chance"/>; without it every run differs.</summary>
    public int? Seed { get; init; }

    /// <summary>The local date and time at which the run begins; without it, the machine's.</summary>
    public DateTime? StartsAt { get; init; }

    /// <summary>
    /// Time passes only with frames, and each frame waits for the workers: the run is as fast as the machine and the
    /// same every time.
    /// </summary>
    public bool LockStep { get; init; }
}
