namespace Corvanta.Look.Screens;

/// <summary>
/// States of every control. Pressed lies flat, Off is pale and flat, Chosen has a marigold collar, Focus the
/// stitched ribbon.
/// </summary>
public enum ControlState
{
    Normal,
    Focus,
    Pressed,
    Off,
    Chosen,
}
