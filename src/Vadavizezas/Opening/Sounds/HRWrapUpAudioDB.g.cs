namespace Corvanta.Dovodizudud.OpeningExperience.HRWrapUp;

/// <summary>What Robin says when all six bots are home.</summary>
public static class HRWrapUpAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        OE_HR_WrapUp_1 = 1,
        OE_HR_WrapUp_2 = 2,
        OE_HR_WrapUp_3 = 3,
    }
}
