namespace Corvanta;

/// <summary>Tells a developer in the log when a skip button has come.</summary>
public sealed class Test : Component
{
    [Operation]
    public void ButtonAppearEventCall() => Log.Info("button appeared", this);
}
