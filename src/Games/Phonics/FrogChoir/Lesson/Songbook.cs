using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>A lesson as words that the choir can sing.</summary>
public sealed class Songbook
{
    const int FewestParts = 2;
    const int MostParts = 4;

    public Songbook(Lesson lesson)
    {
        var row = lesson.Game;
        Grows = Mentions(row.Competency, "growing");
        curriculumType =
            Mentions(row.Competency, "syllables") || row.SkillContains("audio only") ? CurriculumType.SYLLABLES
            : Grows || Mentions(row.Competency, "phonem") ? CurriculumType.PHONEMES
            : CurriculumType.NUMBER;
        ShowsText = curriculumType != CurriculumType.SYLLABLES && !Mentions(row.Content, "audio to");

        var written = lesson.Questions.Select(question => new WordData(question, isNumber: !IsBlending)).ToList();
        Words = written.FindAll(CanBeBuilt);
        foreach (var word in written.Except(Words))
            Log.Warning($"Wrong data! \"{word.word}\" is skipped: its parts are [{string.Join(", ", word.phonemes)}].");
    }

    public CurriculumType curriculumType { get; set; }

    public List<WordData> Words { get; }

    /// <summary>Each new part is blended with those before it.</summary>
    public bool Grows { get; }

    /// <summary>Its parts make a word, which is revealed and sung whole. Numbers do not.</summary>
    public bool IsBlending => curriculumType != CurriculumType.NUMBER;

    /// <summary>Otherwise a block is known by its sound alone.</summary>
    public bool ShowsText { get; }

    /// <summary>
    /// Sounds that the word does not have, for who has to find one of its own by ear. What shares letters with that may sound
    /// the same, and is taken only where there is nothing better.
    /// </summary>
    public IEnumerable<StandardPhonemeData> OthersFor(WordData word, StandardPhonemeData sought) =>
        Words
            .SelectMany(other => other.Parts.AsEnumerable().Reverse())
            .Where(part => word.Parts.TrueForAll(own => own.Text != part.Text))
            .DistinctBy(part => part.Text)
            .OrderBy(part => part.Text.Intersect(sought.Text).Count());

    static bool Mentions(string text, string piece) => text.Contains(piece, StringComparison.OrdinalIgnoreCase);

    bool CanBeBuilt(WordData word) =>
        word.phonemes.Count is >= FewestParts and <= MostParts
        && string.Join(IsBlending ? "" : ",", word.phonemes).Equals(word.word, StringComparison.OrdinalIgnoreCase);
}
