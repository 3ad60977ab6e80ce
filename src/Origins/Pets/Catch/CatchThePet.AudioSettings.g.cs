namespace Corvanta.CatchThePet;

/// <summary>What is heard while the new bunny is caught.</summary>
public enum CatchSounds
{
    // Filled in by authoring/lines/make.
    BunnyDance = 1,
    BunnyDisguise = 2,
    BunnyDisguise2 = 3,
    BunnyPopdown = 4,
    BunnyPopup = 5,
    BunnyRunintoHole = 6,
    BunnySillyFace = 7,
    BunnyTapOnMe = 8,
    BunnyWaving = 9,
    BunnyWin = 10,
    CatchPetMiss1 = 11,
    CatchPetMiss2 = 12,
    HQToCatchThePetAppear = 13,
    HQToCatchThePetDisappear = 14,
    ObstacleShake = 15,
    ParticleExplosion = 16,
    Countdown = 17,
    Ending1 = 18,
    Ending2 = 19,
    Ending3 = 20,
    PetAppear1 = 21,
    PetAppear2 = 22,
    PetAppear3 = 23,
    Music = 24,
    NotMe = 25,
    BunnySneeze = 26,
    Chirp = 27,
    Leap = 28,
    HopsOff = 29,
}
