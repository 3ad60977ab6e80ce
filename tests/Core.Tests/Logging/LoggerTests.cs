using Mirolune.MRLogLibrary.Impl.Providers;

namespace Corvanta.Core.Tests;

public sealed class LoggerTests
{
    [Theory]
    [InlineData(LogLevel.Log, LogLevel.Log, "Info <color=red>Look</color>")]
    [InlineData(LogLevel.Log, LogLevel.Warning, null)]
    [InlineData(LogLevel.Warning | LogLevel.Error, LogLevel.Warning, "Warning <color=red>Look</color>")]
    [InlineData(LogLevel.Warning | LogLevel.Error, LogLevel.Error, "Error <color=red>Look</color>")]
    [InlineData(LogLevel.Warning | LogLevel.Error, LogLevel.Exception, null)]
    [InlineData(LogLevel.Warning, LogLevel.Warning | LogLevel.Error, null)]
    [InlineData(LogLevel.All, LogLevel.Exception, "Error InvalidOperationException: Look")]
    public void A_line_passes_if_the_mask_has_all_its_bits(LogLevel mask, LogLevel level, string? expected)
    {
        using var show = new Rehearsal();
        MRLogger.AddProvider<ConsoleLoggerProvider>(mask);

        MRLogger.Log("Look", level, "red");

        Assert.Equal(expected, show.Lines.Select(line => $"{line.Severity} {line}").SingleOrDefault());
        show.Take(Severity.Error);
    }

    [Fact]
    public void A_provider_is_attached_only_once()
    {
        using var show = new Rehearsal();

        Assert.True(MRLogger.AddProvider<ConsoleLoggerProvider>(LogLevel.All));
        Assert.False(MRLogger.AddProvider<ConsoleLoggerProvider>(LogLevel.All));
        MRLogger.RemoveProvider<ConsoleLoggerProvider>();
        MRLogger.Log("Nobody listens.");

        Assert.Equal(
            $"Provider {typeof(ConsoleLoggerProvider).FullName} already added.",
            Assert.Single(show.Lines).Text
        );
    }
}
