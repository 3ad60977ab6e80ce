namespace Corvanta.Dovodizudud.PellixRobin.Button;

/// <summary>All that Robin says as a hologram.</summary>
public static class PellixRobinButtonAudioDB
{
    public enum AudioEvent
    {
        // Filled in by authoring/lines/make.
        ButtonTap = 1,
        ButtonTransition = 2,
        RobinGreeting = 3,
        ButtonRevert = 4,
        RobinAutoScroll = 5,
        RobinThermalCamera = 6,
        Robin2BotsFound = 7,
        RobinEncouragement1 = 8,
        RobinEncouragement2 = 9,
        RobinEncouragementSpl1 = 10,
        RobinEncouragementSpl2 = 11,
        RobinComedy1 = 12,
        RobinComedy2 = 13,
        RobinComedySpl1 = 14,
        RobinComedySpl2 = 15,
        ARButton_2_0 = 16,
        ARButton_07_0 = 17,
        ARButton_08_0 = 18,
        ARButton_13_0 = 19,
        ARButton_14_0 = 20,
        ARButton_15_0 = 21,
        ARButton_19_0 = 22,
        ARButton_22_0 = 23,
        ARButton_03_0 = 24,
        ARButton_04_0 = 25,
        ARButton_05_0 = 26,
        ARButton_10_0 = 27,
        ARButton_06_0 = 28,
        ARButton_09_0 = 29,
        ARButton_12_0 = 30,
        ARButton_20_0 = 31,
        ARButton_11_0 = 32,
        ARButton_21_0 = 33,
        ARButton_18_0 = 34,
        ARButton_23_0 = 35,
        ARButton_01_0 = 36,
        SFX_RobinArmMovement = 37,
    }
}
