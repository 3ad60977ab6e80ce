namespace Corvanta.Stage;

public enum Severity
{
    Info,
    Warning,
    Error,
}

/// <summary>One line of the log. The source is the path of the object it concerns, if any.</summary>
public sealed record LogLine(Severity Severity, string Text, string? Source, Exception? Error)
{
    public override string ToString() => Source == null ? Text : $"{Source}: {Text}";
}
