namespace Corvanta.Kit;

/// <summary>What is heard of a <see cref="WritingSheet"/>.</summary>
public enum PenSound
{
    /// <summary>Until it <see cref="Rests"/>.</summary>
    Writes,
    Rests,

    /// <summary>The sheet calls for a finger.</summary>
    Calls,
    EraserComes,
    EraserGoes,
    Erases,
}
