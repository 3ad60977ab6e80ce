namespace Corvanta.MissionArea.FIMA;

/// <summary>The sounds with which Robin's button is introduced.</summary>
public static class FIMAAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        FIMA_06 = 1,
        RobinButtonTap = 2,
        RobinButtonAppear = 3,
    }
}
