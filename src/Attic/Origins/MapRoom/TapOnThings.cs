namespace Corvanta.MapRoom;

/// <summary>Calls whatever a scene has bound to a tap.</summary>
public sealed class TapOnThings : Component, IPressed
{
    public CallList OnTap { get; } = [];

    public void OnPressed(Pointer pointer) => OnTap.Run(this);

    protected override IEnumerable<string> CheckWiring() => OnTap.Faults();
}
