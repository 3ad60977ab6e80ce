using System.Globalization;
using Corvanta.Dovodizudud.BotSystem;

namespace Corvanta.MissionArea;

/// <summary>For a tester's panel: starts a child's lessons again, at a chosen row if wanted.</summary>
public sealed class HardcodedFlowDebugHelper(BotConfig config, TextField flowIndexInput, Toggle forceFlowToggle)
    : Component
{
    [Operation]
    public static void GoToQAScreen() => Scenes.Load("QAScreen");

    /// <summary>What is no whole number changes nothing.</summary>
    [Operation]
    public void ResetFlow()
    {
        var index = 0;
        if (flowIndexInput.Text != "" && !int.TryParse(flowIndexInput.Text, CultureInfo.InvariantCulture, out index))
            return;
        (config.forceFlowIndex, config.flowIndex) = (forceFlowToggle.IsOn, Math.Max(0, index));
        DataSystem.ResetPlatformFlowData();
        if (config.forceFlowIndex)
            DataSystem.SetCurriculumIndex(config.flowIndex);
    }
}
