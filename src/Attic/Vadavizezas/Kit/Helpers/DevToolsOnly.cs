namespace Corvanta;

/// <summary>Switches its object off, so that a developer's aid can stay in a scene unseen.</summary>
public sealed class DevToolsOnly : Component
{
    protected override void OnCreated() => Object.IsOn = false;
}
