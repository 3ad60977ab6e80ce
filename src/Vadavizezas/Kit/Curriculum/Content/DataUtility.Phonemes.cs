using WordData = Corvanta.Vadavizeza.Curriculum.Data.WordData;

namespace Corvanta.Vadavizeza.Curriculum;

// Words by their sounds.
public abstract partial class DataUtility
{
    const int AnySound = -1;
    const int FirstSound = 0;
    const int SecondSound = 1;
    const int LastSound = 2;
    const int GroupAttempts = 100;

    public static List<WordData> GetPhonemes(GameData game, List<string>? set)
    {
        var sounds = CurriculumRules.GetNumberOfSounds(game.VocabularyNumberOfSounds);
        return GetWords(game, row => Admits(set, row.Word) && sounds.Contains(row.VocabularyNoOfSounds));
    }

    /// <summary>Words that suit the game's skill. An empty list of sounds admits none.</summary>
    public static List<WordData> GetPhonemes(
        GameData game,
        List<string> letters,
        List<string> sounds,
        List<string>? set
    )
    {
        var suits = SuitsSkill(game, set);
        var chosen = GetWords(game, row => sounds.Contains(row.VocabularyNoOfSounds) && suits(row));
        if (SharedSoundOf(game) is { } position)
            chosen = GroupOf(chosen, position, game.NumberOfQuestions.GetCurrentDataNumeric());
        return chosen.FindAll(row => Admits(letters, row.VocabularyNoOfLetters));
    }

    /// <summary>Those words that share a sound with one picked by chance: the first (0), second (1), last (2) or any (-1).</summary>
    public static List<WordData> GetPhonemes(List<WordData> words, int index) =>
        words.Random() is { } picked && SoundsAt(picked, index).Random() is { } sound
            ? words.FindAll(word => SoundsAt(word, index).Contains(sound))
            : [];

    static Func<WordData, bool> SuitsSkill(GameData game, List<string>? set)
    {
        if (game.HasSkill("Short Vowels"))
            return row =>
                Fits(row)
                && !row.PhonemeSegmentationShortVowels.Equals("")
                && (Admits(set, row.PhonemeSegmentationShortVowels) || Admits(set, row.Word));
        if (game.HasSkill("Consonant Digraphs"))
            return row =>
                Fits(row)
                && row.PhonemeSegmentationConsonantDigraphs.HasOptions()
                && Admits(set, row.PhonemeSegmentationConsonantDigraphs);
        if (game.HasSkill("PhonemeIsolationMiddle"))
            return row => Fits(row) && HasSounds(row) && row.VocabularyNoOfSounds == "3";
        if (game.HasSkill("Phoneme Blend Creation"))
            return row =>
                Fits(row)
                && Admits(set, row.Word)
                && (game.Competency == "Growing Words" ? row.GrowingWords : row._2LetterBlends).HasOptions();
        var anyDifficulty = SharedSoundOf(game) == null && !game.VocabularyDifficulty.HasOptions();
        return row => (anyDifficulty || Fits(row)) && HasSounds(row);

        bool Fits(WordData row) => FitsDifficulty(game, row);

        bool HasSounds(WordData row) => !row.PhonemeBreakdown.Equals("") && Admits(set, row.Word);
    }

    static int? SharedSoundOf(GameData game) =>
        game.HasSkill("PhonemeSubstitutionBeginning") ? FirstSound
        : game.HasSkill("PhonemeSubstitutionMiddle") ? SecondSound
        : game.HasSkill("PhonemeSubstitutionEnd") ? LastSound
        : game.SkillContains("PhonemeSubstitution") || game.HasSkill("CommonSoundsIdentification") ? AnySound
        : null;

    // Where no group is large enough, the largest that turned up has to do.
    static List<WordData> GroupOf(List<WordData> words, int position, int wanted)
    {
        var largest = GetPhonemes(words, position);
        for (var attempt = 1; attempt < GroupAttempts && largest.Count < wanted; attempt++)
            if (GetPhonemes(words, position) is var group && group.Count > largest.Count)
                largest = group;
        return largest;
    }

    static List<string> SoundsAt(WordData word, int position) =>
        (position, word.PhonemeBreakdown.GetOptions("")) switch
        {
            (FirstSound, [var first, ..]) => [first],
            (SecondSound, [_, var second, ..]) => [second],
            (LastSound, [.., var last]) => [last],
            (AnySound, { } all) => all,
            _ => [],
        };
}
