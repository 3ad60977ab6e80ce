namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>What Pellix says on a child's first visit.</summary>
public enum PellixAtTheDance
{
    // Filled in by authoring/lines/make.
    SFX_PellixFUEPopUp = 1,
    Dialogue_PellixFUE = 2,
    SFX_PellixFUEPopDown = 3,
}
