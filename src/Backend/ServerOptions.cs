namespace Corvanta.Backend;

/// <summary>The back end's settings. The database and the outbox lie in <paramref name="DataFolder"/>.</summary>
public sealed record ServerOptions(string DataFolder)
{
    internal const int UsualSignUps = 300;

    /// <summary>What the content host serves. Without it there are only the probe and a default configuration.</summary>
    public string? ContentFolder { get; init; }

    /// <summary>The folder that was packed into <see cref="ContentFolder"/>: packages are served straight from it.</summary>
    public string? PackageSources { get; init; }

    /// <summary>What analytics events must carry as "x-api-key". Without it no key is asked for.</summary>
    public string? AnalyticsKey { get; init; }

    /// <summary>The "site:key" that alerts must carry as Basic authorisation. Without it alerts are off.</summary>
    public string? AlertCredential { get; init; }

    /// <summary>The work factor of new password hashes; tests lower it.</summary>
    public int PasswordIterations { get; init; } = 600_000;

    /// <summary>How long a session lasts unused.</summary>
    public TimeSpan SessionLifetime { get; init; } = TimeSpan.FromDays(30);

    /// <summary>As many as the game can show: two trains of four.</summary>
    public int ChildrenAllowed { get; init; } = 8;

    /// <summary>How many accounts may be made in an hour from one address, behind which may be a whole kindergarten.</summary>
    public int SignUpsInAnHour { get; init; } = UsualSignUps;

    /// <summary>The last bytes of a disk that take accounts and progress, but no more files and reports.</summary>
    public long Reserve { get; init; }

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Hears of the start, of refusals and of faults, on any thread. No line holds what a caller sent.</summary>
    public Action<string>? Log { get; init; }

    public string DatabaseFile => Path.Combine(DataFolder, "corvanta.db");

    /// <summary>By which a child's words are understood. It lies among the content.</summary>
    public string? SpeechModel =>
        PackageSources == null ? null : Path.Combine(PackageSources, "Speech", "tiny.en-q8_0.bin");

    /// <summary>Where the letters to parents are put, as text files with any PDF beside them.</summary>
    public string OutboxFolder => Path.Combine(DataFolder, "Outbox");
}
