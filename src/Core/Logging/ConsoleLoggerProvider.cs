/*
 * Writes the lines that MRLogger hands on to the stage's log, after a check against the mask kept
 * by the base class. The level picks the log's method; an exception line is wrapped in an
 * exception object and goes without its colour.
 */
using Mirolune.MRLogLibrary.Abs;
using StageLog = Corvanta.Stage.Log;

namespace Mirolune.MRLogLibrary.Impl.Providers;

/// <summary>Writes to the stage's log.</summary>
public sealed class ConsoleLoggerProvider : DefaultLoggerProvider
{
    public override Task Log(string message, LogLevel level, string? colour)
    {
        if (!LogLevelSupported(level))
            return Task.CompletedTask;
        if (level == LogLevel.Exception)
            StageLog.Error(new InvalidOperationException(message));
        else if (level == LogLevel.Error)
            StageLog.Error(ColorizeMessage(message, colour));
        else if (level == LogLevel.Warning)
            StageLog.Warning(ColorizeMessage(message, colour));
        else
            StageLog.Info(ColorizeMessage(message, colour));
        return Task.CompletedTask;
    }

    internal static string ColorizeMessage(string message, string? colour) =>
        string.IsNullOrEmpty(colour) ? message : $"<color={colour}>{message}</color>";

    /// <summary>
    /// Every bit of the level must be in the mask. With a mask of 5, Error (2) leaves 2 and is
    /// dropped; Log (0) leaves nothing and passes.
    /// </summary>
    bool LogLevelSupported(LogLevel level) => (level & ~LogLevels) == 0;
}
