namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>What Pellix says on a child's first visit.</summary>
public enum PellixLines
{
    // Filled in by authoring/lines/make.
    SFX_PellixFUEPopUp = 1,
    Dialogue_PellixFUE = 2,
    SFX_PellixFUEPopDown = 3,
    Dialogue_PellixSong = 4,
    Dialogue_PellixTemple = 5,
}
