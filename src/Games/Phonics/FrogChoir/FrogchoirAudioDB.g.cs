namespace Corvanta.Dovodizudud.Frogchoir;

/// <summary>What the choir plays, apart from its words.</summary>
public static class FrogchoirAudioDB
{
    public enum NAME
    {
        // Filled in by authoring/lines/make.
        BGM = 0,
        iceBlockLock = 1,
        iceBlockSlide = 2,
        Tap = 3,
        Cheer = 4,
        Bubble = 5,
        SealPop = 6,
        Transition = 7,
        CorrectArctic = 8,
        Wave = 9,
        Victory = 10,
        Burst = 11,
        TapOnMe = 12,
        Switch = 13,
        SealCheer = 14,
        SplashBig = 15,
        Merge = 16,
        Flip = 17,
        CrabUp = 18,
        CrabWalk = 19,
        BarrelBreak = 20,
        CatOutro = 21,
        SealHappy = 22,
        SealDancing = 23,
        LiftUp = 24,
        LiftDown = 25,
        RoboInstruct = 26,
        ShutterOpen = 27,
        MechanicalShake = 28,
        BillBoardDown = 29,
        BlocksFadeIn = 30,
        FlyBack = 32,
        LargeBoxUp = 33,
        LargeBoxDown = 34,
        HighlightSilhouette = 35,
        BlockDrag = 36,
        BoxSparks = 37,
        BubbleTap = 38,
        BoardDown = 39,
        Bounce = 49,
        Hiding = 50,
        InBubble = 51,
        WhichWord = 52,
        NobodyThere = 53,
    }
}
