namespace Corvanta.Dovodizudud.SyllableCollider;

/// <summary>What the word machine plays.</summary>
public static class SyllableColliderAudioDB
{
    public enum Clips
    {
        // Filled in by authoring/lines/make.
        Audio_BGM = 1,
        Syllable_Collider_CorrectAnswerPopVersion3 = 2,
        Syllable_Collider_CorrectAnswerChimeVersion1 = 3,
        Genie_In_the_Lamp_FlyBack = 4,
        Robo_Repeat_LockIn = 5,
        Fantasy_MagicBurstFast = 6,
        SFX_Tap = 7,
        SFX_Hiccup = 8,
        SFX_Stone = 9,
    }
}
