namespace Corvanta.Stage;

/// <summary>
/// The theatre's log, open to every thread. A warning is for what the game gets over, such as a broken file; an error
/// is a fault of ours, and fails the test or the run in which it happens.
/// </summary>
public static class Log
{
    /// <summary>Every line, on the thread that wrote it.</summary>
    public static event Action<LogLine> Written
    {
        add => Theatre.Current.Logbook.Written += value;
        remove => Theatre.Current.Logbook.Written -= value;
    }

    /// <summary>Switched off, only errors are written.</summary>
    public static bool Enabled
    {
        get => Theatre.Current.Logbook.Enabled;
        set => Theatre.Current.Logbook.Enabled = value;
    }

    public static void Info(string text, object? source = null) => Write(Severity.Info, text, source);

    public static void Warning(string text, object? source = null) => Write(Severity.Warning, text, source);

    public static void Error(string text, object? source = null) => Write(Severity.Error, text, source);

    public static void Error(Exception error, object? source = null)
    {
        var component = (source as Routine)?.Source ?? source;
        var isMadeUpFor = (component as Component)?.Object.Scene.Storyboard?.MakesUpFor(error) == true;
        Write(
            isMadeUpFor ? Severity.Warning : Severity.Error,
            $"{error.GetType().Name}: {error.Message}",
            source,
            error
        );
    }

    static void Write(Severity severity, string text, object? source, Exception? error = null)
    {
        var line = new LogLine(severity, text, source?.ToString(), error);
        if (Theatre.CurrentOrNone is { } theatre)
            theatre.Logbook.Write(line);
        else
            Console.Error.WriteLine(line);
    }
}

sealed class Logbook
{
    readonly Lock pen = new();

    public event Action<LogLine>? Written;

    public bool Enabled { get; set; } = true;

    public void Write(LogLine line)
    {
        if (!Enabled && line.Severity != Severity.Error)
            return;
        lock (pen)
            Written?.Invoke(line);
    }
}
