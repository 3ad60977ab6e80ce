namespace Corvanta;

/// <summary>Sets off a list of calls when a pointer comes down on its collider.</summary>
public sealed class OnPointerClickHelper : Component, IPressed
{
    public CallList OnEventClick { get; } = [];

    void IPressed.OnPressed(Pointer pointer) => OnEventClick.Run(this);

    protected override IEnumerable<string> CheckWiring() => OnEventClick.Faults();
}
