/*
 * Keeps the mask that MRLogger sets before it adds the provider, for derived classes to test in
 * their Log.
 */
using Mirolune.MRLogLibrary.Interfaces;

namespace Mirolune.MRLogLibrary.Abs;

/// <summary>A provider that keeps its mask.</summary>
public abstract class DefaultLoggerProvider : ILoggerProvider
{
    protected LogLevel LogLevels { get; private set; }

    public abstract Task Log(string message, LogLevel level, string? colour);

    void ILoggerProvider.SetLogLevels(LogLevel mask) => LogLevels = mask;
}
