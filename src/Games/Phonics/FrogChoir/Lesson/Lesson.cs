using static Corvanta.Dovodizudud.FrogChoir.FrogChoirManager;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>What the curriculum has sent, as words that the choir can sing.</summary>
public sealed class Lesson
{
    const int FewestParts = 2;
    const int MostParts = 4;

    /// <param name="listData">The numbers of all runs, or the growing chunks of all words, one after another.</param>
    public Lesson(GameData game, List<StandardCurriculumData> standardData, List<StandardCurriculumData> listData)
    {
        GameData = game;
        Grows = Mentions(game.Competency, "growing");
        curriculumType =
            Mentions(game.Competency, "syllables") || game.SkillContains("audio only") ? CurriculumType.SYLLABLES
            : Grows || Mentions(game.Competency, "phonem") ? CurriculumType.PHONEMES
            : CurriculumType.NUMBER;

        var listed = new Queue<StandardCurriculumData>(listData);
        foreach (var item in standardData)
        {
            var word = IsBlending ? Spell(item, listed) : Count(item, listed);
            if (CanBeBuilt(word))
                Words.Add(word);
            else
                Log.Warning(
                    $"Wrong data! \"{word.word}\" is skipped: its parts are [{string.Join(", ", word.phonemes)}]."
                );
        }
    }

    public GameData GameData { get; }

    public CurriculumType curriculumType { get; set; }

    public List<WordData> Words { get; } = [];

    /// <summary>Each new part is blended with those before it.</summary>
    public bool Grows { get; }

    /// <summary>Its parts make a word, which is revealed and sung whole. Numbers do not.</summary>
    public bool IsBlending => curriculumType != CurriculumType.NUMBER;

    /// <summary>Otherwise a block is known by its sound alone.</summary>
    public bool ShowsText => curriculumType != CurriculumType.SYLLABLES && !Mentions(GameData.Content, "audio to");

    static bool Mentions(string text, string piece) => text.Contains(piece, StringComparison.OrdinalIgnoreCase);

    WordData Spell(StandardCurriculumData item, Queue<StandardCurriculumData> chunks)
    {
        var word = new WordData(item.Text, item.Audio, item.Image);
        foreach (var part in item.Phonemes)
        {
            if (!Grows && part.Text == "")
                word.combineAudioLetters.Add(part.Audio);
            else
                word.AddPart(part.Text, part.Audio);
            if (Grows)
                word.combineAudioLetters.Add(chunks.TryDequeue(out var chunk) ? chunk.Audio : null);
        }
        return word;
    }

    // A run takes no more numbers than it has, so that a faulty one does not spoil those after it.
    static WordData Count(StandardCurriculumData item, Queue<StandardCurriculumData> numbers)
    {
        var run = new WordData(item.Text.Replace(' ', ','), item.Audio, item.Image);
        var length = run.word.Split(',').Length;
        while (run.phonemes.Count < length && numbers.TryDequeue(out var number))
            run.AddPart(number.Text, number.Audio);
        return run;
    }

    bool CanBeBuilt(WordData word) =>
        word.phonemes.Count is >= FewestParts and <= MostParts
        && string.Join(IsBlending ? "" : ",", word.phonemes).Equals(word.word, StringComparison.OrdinalIgnoreCase);
}
