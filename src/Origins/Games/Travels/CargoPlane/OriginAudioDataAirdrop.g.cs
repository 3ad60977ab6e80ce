namespace Corvanta.Games.Travels.CargoPlane;

/// <summary>What is heard between the plane and the train.</summary>
public enum OriginAudioDataAirdrop
{
    // Filled in by authoring/lines/make.
    Music = 1,
    Rustle = 2,
    TrainArrives = 3,
    TrainLeaves = 4,
    TrainLimit = 5,
    Knock = 6,
    ArrowPressed = 7,
    PlaneComes = 8,
    PlaneLoops = 9,
    PlaneGoes = 10,
    Propeller = 11,
    ClothFlaps = 12,
    ParcelFalls = 13,
    ChuteOpens = 14,
    ParcelSways = 15,
    Thud = 16,
    Boing = 17,
    ParcelOpens = 18,
    ParcelWiggles = 19,
    Right = 20,
    Grumpy = 21,
    Horse = 22,
    Whee = 23,
    Hello = 24,
    PullTheTrain = 25,
    ItRolls = 26,
    OneMore = 27,
    CatchIt = 28,
    Surprise = 29,
    Sneezes = 30,
    Gust = 31,
}
