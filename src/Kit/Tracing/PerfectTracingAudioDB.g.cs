namespace Corvanta.PerfectTracingTool;

/// <summary>What is heard while a letter is traced.</summary>
public enum PerfectTracingAudioDB
{
    // Filled in by authoring/lines/make.
    BugJiggle = 0,
    BugWalk = 1,
    Tracing = 2,
    IconAppear = 3,
    IconDisappear = 4,
    IconTapOnMe = 5,
    LetterComplete = 6,
    SegmentComplete = 7,
    Tap = 8,
    Victory = 9,
    DotAppearing = 10,
    DotScaling = 11,
    CameraMovement = 13,
    CameraZoomOut = 14,
    CameraZoomIn = 15,
    WordAppear = 16,
}
