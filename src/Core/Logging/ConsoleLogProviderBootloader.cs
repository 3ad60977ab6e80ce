using Mirolune.MRLogLibrary.Impl.Providers;

namespace Mirolune.MRLogLibrary.Runtime.Bootloaders;

/// <summary>The start-up step from which on the lines of <see cref="MRLogger"/> reach the stage's log.</summary>
public sealed class ConsoleLogProviderBootloader(LogLevel logLevel = LogLevel.All) : IBootloader
{
    public Task<ExitCode> Load()
    {
        MRLogger.AddProvider<ConsoleLoggerProvider>(logLevel);
        return BootstrapExtensions.SuccessTask;
    }
}
