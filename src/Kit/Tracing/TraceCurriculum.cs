namespace Corvanta.PerfectTracingTool;

/// <summary>A letter, blend or word to be traced, and what is heard with it.</summary>
/// <param name="Sounds">One for each character. A letter whose sound is missing is silent.</param>
/// <param name="Word">All of it, said when it is done.</param>
public sealed record TraceCurriculum(string Text, IReadOnlyList<SoundClip?> Sounds, SoundClip? Word = null);
