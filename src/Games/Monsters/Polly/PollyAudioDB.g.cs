namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>What is heard around the parrot.</summary>
public static class PollyAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        MenuPolly = 1,
        Music = 2,
        WinMusic = 3,
        ObjectReject = 4,
        ObjectScale = 5,
        PollyPop = 6,
        PollyEating = 7,
        PollyHappy = 8,
        PollyHopIn = 9,
        PollyInterested = 10,
        PollySheepish = 11,
        PollyUnimpressed = 12,
        PollyWave = 13,
        MenuScaleUp = 20,
        PollyHopOut = 25,
        PollyRepeatLetter = 26,
        ObjectScaleTwice = 27,
        FruitBigger = 28,
        FruitEaten = 29,
        MonstersSlideDown = 30,
        CameraMoveLeft = 31,
        LettersFlyDown = 32,
        Tap = 33,
        FishMove = 35,
        FishSlideIn = 36,
        FishDisappear = 37,
        PollySheepishBlinking = 38,
        SFX_FishSlideDown = 39,
        SFX_DogSelect = 40,
        SFX_ZoomIn = 41,
        SFX_ZoomOut = 42,
        SFX_FlyBack = 43,
        SFX_Glow = 44,
        SFX_ScaleDown = 45,
        FishPlease = 46,
        MenuAgain = 47,
    }
}
