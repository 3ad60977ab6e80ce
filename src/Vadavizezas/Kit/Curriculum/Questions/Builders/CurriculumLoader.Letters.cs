/*
 * Builds question content that joins letters or numbers with words, clips, pictures and colours.
 * GetPlumData makes one item for each letter, and GetOliveData takes that result and gathers the
 * sounds to be written. GetPeachData fills two sides instead, through Sides and Side, and picks
 * their content by whether the game takes words or is about maths. Texts and their colours are
 * matched by index, so both must keep the same order.
 */
using static Corvanta.Vadavizeza.Curriculum.Mappings.Audio;

namespace Corvanta.Vadavizeza.Curriculum;

// Letters, with words that show them.
public sealed partial class CurriculumLoader
{
    /// <summary>Plum: letters or blends, each with as many words as its units have in brackets.</summary>
    public Data.Phonemes GetPlumData(GameData game, List<string>? set, List<string>? subset)
    {
        var letters = DataSystem.GetDataWithVocabulary(game, set, subset: null).texts ?? throw NoContent(game);
        // The swapped units and the count of one go into a copy, as the letters above were drawn
        // with the game's own units and GetOliveData still reads that game afterwards.
        var oneQuestion = game.Copy();
        oneQuestion.CurriculumUnits.SwapSubData();
        oneQuestion.NumberOfQuestions.SetCurrentData("1");
        return new(letters.ConvertAll(WithWords));

        Phoneme WithWords(string letter)
        {
            // Words without a flashcard go before any list is built from them. This keeps words,
            // pictures and colours in step and lets the picture lookup below rely on a result, but
            // a letter may end up with fewer words than were drawn.
            var words = DataUtility
                .GetWordsByText(oneQuestion, letter, isBlend: game.Competency.Contains("Blends"), subset)
                .FindAll(word => Flashcard(word) != null);
            return new()
            {
                wordText = letter,
                wordAudio = Clip(letter, letter.Length == 1 ? Phonemes : LetterBlends),
                phonemeTextList = words,
                phonemeAudioList = Clips(words, WholeWords),
                phonemeImageList = words.ConvertAll(word => Flashcard(word)!),
                phonemeColorList = words.ConvertAll(word => GetLetterColors(letter, word, Skill(game), Base(game))),
            };
        }
    }

    /// <summary>Olives: a plum, and in one list the sounds of all letters that are to be written.</summary>
    public (Data.Phonemes items, List<SoundClip> letters) GetOliveData(
        GameData game,
        List<string>? set,
        List<string>? subset
    )
    {
        var plum = GetPlumData(game, set, subset);
        // Writing takes the first word of each item, and an item that has lost all its words adds
        // nothing. Otherwise the letter or blend itself is written.
        var written = game.HasSkill("Phoneme Segmentation Writing")
            ? plum.phonemes.SelectMany(item => item.phonemeTextList.Take(1))
            : plum.phonemes.Select(item => item.wordText);
        return (plum, Clips(written.SelectMany(LettersOf), Phonemes));
    }

    /// <summary>Peach: words and their letters, or the words for numbers and those numbers, as <see cref="Dynamic.PeachData"/>.</summary>
    public Dynamic GetPeachData(GameData game, List<string>? set, List<string>? subset)
    {
        var (letters, words) = ContentOf(game, set, subset);
        if (TakesWords(game))
            return Sides(words, LettersInWords(game, letters, words), letters);
        if (!IsMaths(game))
            return Sides([], [], letters: words);
        // Repeats are dropped before the words are looked up, so "3, 3, 5" gives two entries on
        // both sides. A number without a word keeps its place with an empty text.
        var numbers = words.Distinct().ToList();
        return Sides(numbers.ConvertAll(number => DataUtility.GetNumberWord(number) ?? ""), [], numbers);
    }

    /// <summary>
    /// Each word is marked with the letter at its own index: "a" with "cat" gives base, skill,
    /// base. A list of letters shorter than the words does not throw.
    /// </summary>
    static List<List<string>> LettersInWords(GameData game, List<string> letters, List<string> words) =>
        [
            .. words.Select(
                (word, index) => GetLetterColors(letters.ElementAtOrDefault(index) ?? "", word, Skill(game), Base(game))
            ),
        ];

    Dynamic Sides(List<string> words, List<List<string>> wordColours, List<string> letters) =>
        new((Side(words, wordColours), Side(letters, [])), "Data");

    ImageAudioText Side(List<string> texts, List<List<string>> colours) =>
        new(
            texts,
            colours,
            Clips(texts, NumbersNormal, LetterBlends, Phonemes, SightWordsNormal, WholeWords),
            resourceLoader.LoadSprites(texts, Mappings.Images.Flashcards, Mappings.Images.Numbers)
        );
}
