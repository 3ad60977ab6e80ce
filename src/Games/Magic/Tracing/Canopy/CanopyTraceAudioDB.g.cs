namespace Corvanta.Games.Magic.Tracing;

/// <summary>What the treetops say and play.</summary>
public enum CanopyTraceAudioDB
{
    // Filled in by authoring/lines/make.
    Leaf = 0,
    Intro = 2,
    Outro = 3,
    Main = 4,
    Victory = 5,
    BoardFallingOutOfTheTree = 6,
    Snap = 7,
    Landing = 8,
}
