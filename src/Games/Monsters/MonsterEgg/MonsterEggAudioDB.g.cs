namespace Corvanta.Games.Monsters.MonsterEggGame;

/// <summary>What eggs, nests and their owners sound like.</summary>
public enum MonsterEggAudioDB
{
    // Filled in by authoring/lines/make.
    BGM = 0,
    Victory = 1,
    BGMFairy = 2,
    VictoryFairy = 3,
    MonsterScaffolding = 4,
    EggDragScaffolding = 5,
    EggFlyBack = 6,
    EggScaffolding = 7,
    EggIntro = 8,
    EggTap = 9,
    EggLock = 10,
    EggAppear = 11,
    Correct = 12,
    Wrong = 13,
    EggHappy = 14,
    MonsterHappy = 15,
    MonsterHello = 16,
    MonsterSad = 17,
    PicturerSlideIn = 18,
    PicturerSlideOut = 19,
    MegaNestPopIn = 21,
    MegaNestPopOut = 22,
    Highlight = 23,
    TapOnMe = 24,
    Win = 25,
    EggFlyBackToBasket = 26,
    MonsterCelebrate = 27,
    EggFadeIn = 28,
    WordCompleteCelebration = 29,
}
