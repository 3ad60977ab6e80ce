namespace Corvanta.Games.Toybox.ShapeBoxGame;

/// <summary>What the hungry box and its gems sound like.</summary>
public enum ShapeBoxAudioDB
{
    // Filled in by authoring/lines/make.
    BGMusic = 1,
    Tap = 2,
    Pop = 3,
    HandPop = 4,
    Snapping = 5,
    ShapeMoveTowardsBox = 6,
    Explosion = 7,
    Popup = 8,
    Popdown = 9,
    BoxTurn = 10,
    Blast = 11,
    Wrong = 12,
    EndingBoxSpin = 13,
    ShapeSparkle_Loop = 14,
    IntroCameraZoomOut = 15,
    GemScaleUp = 16,
    Rumble = 17,
}
