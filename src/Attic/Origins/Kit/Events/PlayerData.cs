namespace Corvanta.Zadarid;

/// <summary>The volumes and the highest score of a small game, kept on the device for whoever plays.</summary>
public static class PlayerData
{
    public const string SFX_VOLUME_KEY = "SFXVolume";
    public const string MUSIC_VOLUME_KEY = "MusicVolume";
    public const string HIGH_SCORE_KEY = "HighScore";

    public static float pSFXVolume => Settings.GetNumber(SFX_VOLUME_KEY, 1);

    public static float pMusicVolume => Settings.GetNumber(MUSIC_VOLUME_KEY, 1);

    public static int pHighScore => Settings.GetInt(HIGH_SCORE_KEY);

    /// <summary>Of the game that is played, or was last.</summary>
    public static ref int pScore => ref Theatre.Keep<State>().Score;

    public static void UpdateSFXVolume(float value) => Settings.SetNumber(SFX_VOLUME_KEY, value);

    public static void UpdateMusicVolume(float value) => Settings.SetNumber(MUSIC_VOLUME_KEY, value);

    public static void UpdateHighScore(int score)
    {
        pScore = score;
        Settings.SetInt(HIGH_SCORE_KEY, Math.Max(score, pHighScore));
    }

    sealed class State
    {
        public int Score;
    }
}
