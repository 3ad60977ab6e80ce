using Corvanta.PerfectTracingTool;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What is written in one question, and the word that is shown for it: the same, or one with that letter.</summary>
sealed record TraceWord(TraceCurriculum Written, StandardCurriculumData Shown)
{
    /// <summary>Several letters, which are also heard together.</summary>
    public bool IsLong => Written.Text.Length > 1;

    /// <summary>The letter, blend or word that is taught.</summary>
    public static TraceWord Of(Question question)
    {
        var taught = question.Wanted;
        return new(Spelt(taught), question.Parts is [{ Image: not null } word, ..] ? word : taught);
    }

    /// <summary>The whole word that shows the letter.</summary>
    public static TraceWord WholeOf(Question question)
    {
        var word = question.Parts is [var first, ..] ? first : question.Wanted;
        return new(Spelt(word), word);
    }

    static TraceCurriculum Spelt(StandardCurriculumData word) =>
        new(
            word.Text,
            word.Phonemes.Count == word.Text.Length
                ? word.Phonemes.ConvertAll(sound => sound.Audio)
                : [.. Enumerable.Repeat(word.Audio, word.Text.Length)],
            word.Audio
        );
}
