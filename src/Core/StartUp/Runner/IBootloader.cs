namespace Mirolune.Bootstrap.Runtime.Interfaces;

/// <summary>One step of the start-up.</summary>
public interface IBootloader
{
    Task<ExitCode> Load();
}

/// <summary>A step that is passed over in silence unless it is available.</summary>
public interface IDebugBootloader : IBootloader
{
    bool IsAvailable();
}
