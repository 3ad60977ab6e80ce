namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>What the drum, the cloud and the fairy say and play.</summary>
public static class SyllabeatAudioData
{
    public enum NAME
    {
        // Filled in by authoring/lines/make.
        Tap = 0,
        BGM = 1,
        Drum = 2,
        PopIn = 3,
        PopOut = 4,
        Slide = 5,
        SpinIn = 6,
        SpinOut = 7,
        WipeOff = 8,
        HarpWin = 9,
        Ending = 10,
        Victory = 11,
        TapOnMe = 12,
        Intro = 13,
        Outro = 14,
        MagicSparkles = 16,
        CloudEnabled = 17,
        Correct = 18,
        Transition1 = 19,
        Transition2 = 20,
        Transition3 = 21,
        DrumShake = 23,
        BallsMerge = 24,
        CloudBurst = 25,
        GoodJob1 = 26,
        GoodJob2 = 27,
        GoodJob3 = 28,
        Note = 29,
        Cymbal = 30,
        Concert = 31,
        Boing = 32,
        CatchMe = 33,
        Sneeze = 34,
        BlessYou = 35,
        TooBig = 36,
        LastCloud = 37,
        Jam = 38,
    }
}
