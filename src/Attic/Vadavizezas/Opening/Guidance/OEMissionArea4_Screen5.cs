using Corvanta.Dovodizudud.OpeningExperience.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>The same for the later bots, in a scene that is built for them alone.</summary>
public sealed class OEMissionArea4_Screen5(
    OEFreeExplorationController freeExplorationController,
    OEMissionAreaBotTransitionController transition
) : OEMissionArea2_Screen3(freeExplorationController, transition);
