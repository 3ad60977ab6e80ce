namespace Mirolune.MRLogLibrary.Enums;

/// <summary>The level of a line, or a mask of levels. <see cref="Log"/> passes every mask.</summary>
[Flags]
public enum LogLevel
{
    Log = 0,
    Warning = 1,

    /// <summary>A fault of ours: it fails the test or the run. What the game gets over is a warning.</summary>
    Error = 2,
    Exception = 4,
    All = Warning | Error | Exception,
}
