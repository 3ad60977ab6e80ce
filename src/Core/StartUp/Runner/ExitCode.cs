namespace Mirolune.Bootstrap.Runtime.Data;

/// <summary>How a start-up step has ended.</summary>
public enum ExitCode
{
    Success,
    Failure,
}
