using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Everybody and everything on the meadow that the stories of the first trip need.</summary>
public sealed class OEMissionAreaBindings : Component
{
    public required OEMAVariableSettings OemaVariableSettings { get; init; }
    public BotConfig BotConfig { get; init; } = new();

    public required Camera camera { get; init; }
    public required MissionAreaManager MissionAreaManager { get; init; }
    public required BackgroundScroller BackgroundScroller { get; init; }
    public ScreenSegmenter ScreenSegmenter => MissionAreaManager.ScreenSegmenter;

    /// <summary>The places beyond which the area does not scroll.</summary>
    public required StageObject LeftScrollEdge { get; init; }

    /// <inheritdoc cref="LeftScrollEdge"/>
    public required StageObject RightScrollEdge { get; init; }

    public required Actor Pellix { get; init; }
    public required Actor Robin { get; init; }
    public required Actor Rurizu { get; init; }

    /// <summary>Robin, whom a child may tickle.</summary>
    public required OEInteractableObject RobinInteractable { get; init; }

    /// <summary>The bot that has its turn: the first one in the first area, and in the second each of the others.</summary>
    public required OEInteractableObject RurizuCloneInteractable { get; init; }

    public required FourPouches Pouches { get; init; }

    /// <summary>From where a hammock may hang down.</summary>
    public required StageObject HammockParent { get; init; }
}
