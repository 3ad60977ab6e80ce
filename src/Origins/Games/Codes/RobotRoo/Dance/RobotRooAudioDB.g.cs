namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>Effects and music of the dance.</summary>
public enum RobotRooAudioDB
{
    // Filled in by authoring/lines/make.
    ControlDown = 1,
    ControlUp = 2,
    CorrectBlock = 3,
    PanelDown = 4,
    Lock = 5,
    Play = 6,
    PlayEnabled = 7,
    Tap = 8,
    WrongBlock = 9,
    Jumping = 10,
    PowerOn = 11,
    Victory = 12,
    WheelIn = 13,
    GlassPanel = 14,
    Highlight = 15,
    Happy = 16,
    Jiggle = 17,
    GlassTap = 18,
    ScaleUp = 19,
    CodeRead = 20,
    AntennaCommunicate = 21,
    RobotStampAfterWheelIn = 22,
    KangarooIdleWave = 23,
    BGM_Main = 24,
}
