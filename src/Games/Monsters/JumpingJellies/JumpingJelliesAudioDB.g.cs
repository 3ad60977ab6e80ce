namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>What is heard while the jellies jump.</summary>
public static class JumpingJelliesAudioDB
{
    public enum NAME
    {
        // Filled in by authoring/lines/make.
        BGM = 0,
        BGM_Boss = 1,
        BGM_Victory = 2,
        JellyIntro1 = 3,
        BossIntro1 = 4,
        bounce = 5,
        jellyHopin = 6,
        jump = 7,
        screenSplat = 8,
        splurt = 9,
        waterSpurtLoop = 10,
        slime = 11,
        bossTap = 12,
        bossFlyin = 13,
        bossLand = 14,
        wobble = 15,
        Tap = 17,
        ZoomIn = 18,
        BossBounce = 19,
        SFX_LettersSlide = 20,
        SFX_Splat2 = 21,
        SFX_SpongeMove = 22,
        BossAgain = 23,
    }
}
