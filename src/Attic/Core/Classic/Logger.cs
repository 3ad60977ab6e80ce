namespace Corvanta.Core;

/// <summary>Silences the log, but for errors, for the rest of the run.</summary>
public sealed class Logger : Component
{
    protected override void OnCreated() => Log.Enabled = false;
}
