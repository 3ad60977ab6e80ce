namespace Corvanta.Games.Town.WordPop;

/// <summary>How the game is played next, for the length of a run. Its menu sets it.</summary>
public static class GameConstantsRevoVer
{
    public const int ONE_PLAYER = 1;
    public const int TWO_PLAYER = 2;

    /// <summary>Another way at each stage.</summary>
    public const int RANDOM = 0;
    public const int WORD_TO_PIC = 1;
    public const int PIC_TO_WORD = 2;
    public const int AUDIO_TO_PIC = 3;
    public const int AUDIO_TO_WORD = 4;

    public const int UI_CONTROLL_LEFT_SIDE = 1;
    public const int UI_CONTROLL_RIGHT_SIDE = 2;

    public static ref int NO_OF_PLAYER => ref Kept.Of(TWO_PLAYER);

    /// <summary>How words are asked and answered.</summary>
    public static ref int CURRICULUM_TYPE => ref Kept.Of(RANDOM);

    /// <summary>Where a single child plays.</summary>
    public static ref int UI_CONTROLL_SIDE => ref Kept.Of(UI_CONTROLL_LEFT_SIDE);

    /// <summary>Who plays: 0 on the left, 1 on the right.</summary>
    internal static int[] Sides => NO_OF_PLAYER == TWO_PLAYER ? [0, 1] : [UI_CONTROLL_SIDE - 1];

    static State Kept => Theatre.Keep<State>();

    sealed class State : Pigeonholes;
}
