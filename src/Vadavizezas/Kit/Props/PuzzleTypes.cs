namespace Corvanta;

/// <summary>How a puzzle's picture is cut.</summary>
public enum PuzzleTypes
{
    JIGSAW_PUZZLE,
    SQUARE_PUZZLE,
    CUSTOM_PUZZLE,
    PLAIN_PUZZLE,
    STRIPS_PUZZLE,
    CUSTOM_STRIPS_PUZZLE,
}

/// <summary>What a puzzle's board shows before its pieces lie on it.</summary>
public enum BGTypes
{
    BOARD_BG_ONLY,
    WHITE_SILHOUETTES,
    SILHOUETTES_WITH_PUZZLE_IMAGE,
    IMAGE_BG_ONLY,
    BLACK_AND_WHITE,
}

/// <summary>What a piece does when it is put down.</summary>
public enum PieceBehaviours
{
    NONE,
    SNAPPING,
    ALLOW_WRONG_PIECE_LOCK,
}
