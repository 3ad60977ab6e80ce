namespace Corvanta.Games.Town.StampingCrab;

/// <summary>All that hops, thuds and splashes on the beach.</summary>
public enum StampSounds
{
    // Filled in by authoring/lines/make.
    BallBounces = 0,
    BallFlies = 1,
    CrabThrowsAll = 2,
    CrabThrows = 4,
    SoundedOut = 8,
    Stamps = 9,
    PicturesGo = 10,
    PicturesCome = 11,
    BallSlides = 12,
    BallUp = 13,
    CoachHops = 14,
    Whistle = 15,
    PictureDone = 16,
    BlindRolls = 17,
    CrabsCheer = 18,
    CrabsWonder = 19,
    CrabWalks = 20,
    Wave = 21,
    DriftsOff = 22,
    CoachLaughs = 23,
    CoachLeaps = 24,
    CrabPoints = 25,
    WordCalls = 26,
    BallRolls = 27,
    Touch = 28,
    BallDrops = 29,
    BallBonks = 30,
    Music = 31,
    LettersSlip = 32,
    StampsInWater = 33,
}
