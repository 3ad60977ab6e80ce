namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>What the pieces and their bot sound like.</summary>
public static class PuzzlebotAudioDB
{
    public enum NAME
    {
        // Filled in by authoring/lines/make.
        Tap = 1,
        CorrectPiece = 2,
        Ending = 3,
        Placed = 4,
        Flyback = 5,
        Locked = 6,
        Wrong = 7,
        BGM = 8,
        Victory = 9,
        PuzzlePieceComingOnConvey0rBelt = 10,
        VisualHint = 11,
        PieceFlyBackToTray = 12,
        CorrectPieceGlow = 13,
        WrongPieceTurningRed = 14,
        TrayConveyorBeltMovement = 15,
        CorrectAnswerHighlight = 16,
        OutlineFadeOutAtTheEnd = 17,
        RedWrongPiece = 18,
        PuzzleBotWaiting = 19,
        BotHop = 20,
    }
}
