namespace Mirolune.DebugToolkit.Runtime.UI;

/// <summary>One row of the debug panel: a switch that loads and unloads a tool.</summary>
public sealed class DebugToolEntry(Toggle toggle, IDebugTool tool) : Component
{
    public void Toggle(bool on)
    {
        if (on)
            tool.Load();
        else
            tool.Unload();
    }

    /// <summary>Moves the switch without telling the tool.</summary>
    public void UpdateToggleState(bool on) => toggle.SetQuietly(on);

    protected override void OnCreated()
    {
        tool.Initialize(this);
        UpdateToggleState(DebugToolFactory.IsLoaded(tool));
        toggle.Changed += Toggle;
    }
}
