using System.Globalization;
using Corvanta.Dovodizudud.BotSystem;

namespace Corvanta.MissionArea;

/// <summary>For a tester's panel: starts a child's lessons again, at a chosen row if wanted.</summary>
public sealed class HardcodedFlowDebugHelper(TextField flowIndexInput, Toggle forceFlowToggle) : Component
{
    // For whoever plays the flow by itself: he shows and reads his rates here.
    public required Slider CompleteGameSlider { get; init; }
    public required TextRenderer CompleteGameText { get; init; }
    public required Slider SkipGamesSlider { get; init; }
    public required TextRenderer SkipGamesText { get; init; }
    public required Button AutomateFlowButton { get; init; }

    [Operation]
    public static void GoToQAScreen() => Scenes.Load("QAScreen");

    /// <summary>What is no whole number changes nothing.</summary>
    [Operation]
    public void ResetFlow()
    {
        var index = 0;
        if (flowIndexInput.Text != "" && !int.TryParse(flowIndexInput.Text, CultureInfo.InvariantCulture, out index))
            return;
        var config = Find.First<BotManager>()?.Config ?? new();
        (config.forceFlowIndex, config.flowIndex) = (forceFlowToggle.IsOn, Math.Max(0, index));
        DataSystem.ResetPlatformFlowData();
        if (config.forceFlowIndex)
            DataSystem.SetCurriculumIndex(config.flowIndex);
    }
}
