namespace Corvanta.Core;

/// <summary>An outside service that collects what went wrong.</summary>
public interface ICrashReports
{
    /// <summary>Whether a failure that nobody caught is reported as a crash.</summary>
    bool UncaughtIsFatal { get; set; }

    void Start(string projectId);

    /// <summary>Something that the game got over.</summary>
    void Report(string message);
}

sealed class CrashReportsStandIn : ICrashReports
{
    const string Name = "Crash reports";

    public bool UncaughtIsFatal { get; set; }

    public void Start(string projectId) => Outside.Note(Name, "started");

    public void Report(string message) => Outside.Note(Name, message);
}
