using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Impl;
using Mirolune.DebugToolkit.Runtime.Interfaces;
using Mirolune.DebugToolkit.Runtime.UI;

namespace Corvanta.Dovodizudud.Utilities.Debugging;

/// <summary>Opens the panel that marks a new child's games as won up to a chosen one.</summary>
public sealed class OpeningExperienceGameSelectDebugTool : IDebugTool
{
    StageObject? _instance;

    [BuiltIn("Opening experience")]
    public static DebugToolSettings Group =>
        new([new OpeningExperienceGameSelectDebugTool()], new(matchAny: true, new RegexDebugContextData("^OE_")));

    public string Name => "Select Game";

    /// <summary>The panel stays open from scene to scene, and a new row's first click shows it anew.</summary>
    public void Initialize(DebugToolEntry entry)
    {
        if (_instance.IsAlive())
            entry.StartRoutine(SwitchOffSoon(entry));
    }

    public void Load()
    {
        _instance = _instance.OrNone() ?? DebugToolFactory.Instantiate(this, OpeningExperienceGameSelectPanel.Template);
        _instance.IsOn = true;
    }

    public void Unload() => DebugToolFactory.Destroy(this, _instance.OrNone());

    static Story SwitchOffSoon(DebugToolEntry entry)
    {
        yield return Wait.RealSeconds(0.1f);
        entry.UpdateToggleState(false);
    }
}
