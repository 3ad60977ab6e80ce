namespace Corvanta.Games.Magic.Tracing;

/// <summary>What the carpet and the city say and play.</summary>
public enum WordTraceAudioDB
{
    // Filled in by authoring/lines/make.
    Tap = 0,
    LetterComplete = 2,
    MagicFly = 3,
    MagicParticle = 4,
    MagicWin = 5,
    PopIn = 6,
    PopOut = 7,
    ZoomIn = 8,
    ZoomOut = 9,
    Instruct1 = 10,
    Intro = 11,
    Outro = 12,
    Outro2 = 13,
    Trace_Next = 14,
    Main = 15,
    Victory = 16,
    BoardScale = 17,
    Instruct_LetterBlend = 18,
}
