namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>What the hands that count and spell sound like.</summary>
public enum MonsterFingerAudioDB
{
    // Filled in by authoring/lines/make.
    bgm = 0,
    victory = 1,
    hintFinger = 2,
    fingerUp = 3,
    handPopout = 4,
    handIntro = 5,
    handTap = 6,
    handWave = 7,
    handJazz = 8,
    cameraZoom = 9,
    correct = 10,
    leafPoof = 11,
    bgmAlien = 12,
    victoryAlien = 13,
    handJazzAlien = 14,
    fingerUpAlien = 15,
    fingerOutAlien = 16,
    handIntro2 = 17,
    NumberScaleUp = 19,
    MonstersCelebration = 20,
    ScaleUp = 21,
    MonstersCelebration2 = 22,
    MonstersCelebration3 = 23,
    MonstersCelebration4 = 24,
    MonstersCelebration5 = 25,
    MonstersCelebration6 = 26,
    MonstersCelebration7 = 27,
    MonstersCelebration8 = 28,
}
