using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta;

/// <summary>Holds the badges that a bot offers, and remembers which of them the child has tapped.</summary>
public sealed class OEBotTransitionTimelineController : Component
{
    StageObject? _selectedGameOption;

    public List<STBOptionController> GameOptionParent { get; private set; } = [];

    /// <summary>The badges of a new offer.</summary>
    public void SetGameOptionParent(List<STBOptionController> options) =>
        (GameOptionParent, _selectedGameOption) = (options, null);

    /// <summary>None before a tap.</summary>
    public STBOptionController? GetSelectedGameOption() => _selectedGameOption?.Need<STBOptionController>();

    public void SetGameOptionSelected(StageObject option) => _selectedGameOption = option;

    protected override void OnCreated() => STBInputHandler.OnTappedOption += SetGameOptionSelected;

    protected override void OnDestroyed() => STBInputHandler.OnTappedOption -= SetGameOptionSelected;
}
