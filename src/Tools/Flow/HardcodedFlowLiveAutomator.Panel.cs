/*
 * Connects the automator to the debug helper's controls: the button starts a run, and each slider
 * sets a rate and its label.
 */
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud;

// The panel from which it is started, and on which its rates are set.
public sealed partial class HardcodedFlowLiveAutomator
{
    HardcodedFlowDebugHelper? _hardcodedFlowDebugHelper;

    void PrepareDebugPanel()
    {
        // Update calls this every frame, so a live helper ends it early and no handler is added
        // twice.
        if (_hardcodedFlowDebugHelper.IsAlive() || Find.First<HardcodedFlowDebugHelper>() is not { } panel)
            return;
        _hardcodedFlowDebugHelper = panel;
        panel.AutomateFlowButton.Clicked.Add(StartAutomation);
        Bind(panel.CompleteGameSlider, panel.CompleteGameText, GameSuccessRate, rate => GameSuccessRate = rate);
        Bind(panel.SkipGamesSlider, panel.SkipGamesText, GameSkipRate, rate => GameSkipRate = rate);
    }

    static void Bind(Slider slider, TextRenderer text, float rate, Action<float> set)
    {
        slider.Changed += now =>
        {
            set(now);
            Write(now);
        };
        slider.Value = rate;
        // Written directly, so the label is right even if setting the value raises no change; .5
        // gives "50%".
        Write(rate);

        void Write(float now) => text.Text = $"{MathF.Round(now * 100)}%";
    }
}
