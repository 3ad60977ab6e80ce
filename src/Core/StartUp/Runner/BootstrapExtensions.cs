namespace Mirolune.Bootstrap.Runtime.Extensions;

/// <summary>Answers for steps that have nothing to wait for, and the colours of their lines.</summary>
public static class BootstrapExtensions
{
    public static Task<ExitCode> SuccessTask { get; } = ExitCode.Success.AsTask();

    public static Task<ExitCode> FailureTask { get; } = ExitCode.Failure.AsTask();

    public static Task<ExitCode> AsTask(this ExitCode code) => Task.FromResult(code);

    public static string AsColor(this ExitCode code) => code == ExitCode.Success ? "green" : "red";
}
