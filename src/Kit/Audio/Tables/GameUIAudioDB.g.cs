namespace Corvanta.Dovodizudud.GameUI;

/// <summary>The sounds of the two buttons that every game has.</summary>
public static class GameUIAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        BackButtonTap = 1,
        RobinButtonTap = 2,
    }
}
