namespace Mirolune.MRLogLibrary.Interfaces;

/// <summary>A place where the lines of <see cref="MRLogger"/> go.</summary>
public interface ILoggerProvider
{
    internal void SetLogLevels(LogLevel mask);

    /// <summary>Writes the line or drops it, before it returns.</summary>
    Task Log(string message, LogLevel level, string? colour);
}
