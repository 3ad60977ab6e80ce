namespace Corvanta.MissionArea;

/// <summary>What a tester has chosen for a child's trips.</summary>
public class MissionAreaSettings : VadavizezasProgressionBase
{
    public AreaDifficulties Difficulty;
    public bool PortalLeftAligned;
    public bool ForceSelectArea;
    public int SelectedAreaIndex;
}
