/*
 * Turns rows of the word table into items that hold a word, its pieces, a clip list for the pieces
 * and their colours. The public methods choose the rows and the way of cutting: by sounds, growing
 * chunks, syllables or letters. Apart from blends, which are built directly, the cuts all end in
 * InPieces, which adds the word's own clip and picture. Colours are worked out beforehand, one for
 * each character of the text that is coloured, and handed through unchanged.
 */
using static Corvanta.Vadavizeza.Curriculum.Mappings.Audio;
using WordData = Corvanta.Vadavizeza.Curriculum.Data.WordData;

namespace Corvanta.Vadavizeza.Curriculum;

// Words that are cut into pieces.
public sealed partial class CurriculumLoader
{
    /// <summary>Banana: words by their sounds.</summary>
    public Data.Phonemes GetPhonemeData(GameData game, List<string>? set)
    {
        var words = DataSystem.GetPhonemesData(game, set);
        // The whole list goes along with each word, because some skills mark a sound that all the
        // words share.
        var items = words.ConvertAll(word => Cut(word, ColoursBySkill(game, word, words)));
        // This can only follow the cutting, since InPieces is what looks up the picture. Words
        // without one are dropped, so there may be fewer items than words drawn.
        if (game.Competency == "Growing Words")
            items.RemoveAll(item => item.wordSprite == null);
        return new(items);

        // The competency alone decides the cut, while the skill decides the colours. A competency
        // that is not named here gets the longer list of InSoundsAndBeginnings.
        Phoneme Cut(WordData word, List<string>? colours) =>
            game.Competency switch
            {
                "Growing Words" => InChunks(word, colours),
                "Phoneme Segmentation" or "Phoneme Blends" or "Phonemic Awareness" => InSounds(word, colours),
                "Word Copying" or "Flashcard To Word Writing" => InSounds(word, colours),
                _ => InSoundsAndBeginnings(word, colours),
            };
    }

    /// <summary>Mango: words by their syllables or, where the game asks for none, by their sounds.</summary>
    public Data.Phonemes GetSyllablesData(GameData game, List<string>? set)
    {
        return new(
            game.SyllableNumberOfSounds.HasOptions()
                ? DataUtility
                    .GetSyllables(game, compareSyllables: true, set)
                    .ConvertAll(word => InSyllables(word, Vowels(word, word.SyllableChunks)))
                : DataUtility
                    .GetPhonemes(game, set)
                    .ConvertAll(word => InSounds(word, Vowels(word, word.GraphemeBreakdown)))
        );

        // Vowels are matched to pieces by place, so the pieces given here must be the same cell
        // that the item is cut by. For "rab", "bit" with "a", "i", the a of the first piece and
        // the i of the second are marked.
        List<string> Vowels(WordData word, GameCellData pieces) =>
            GetVowelColorsByText(Pieces(pieces), Pieces(word.PhonemeSegmentationShortVowels), Skill(game), Base(game));
    }

    /// <summary>Guava: words as they grow ("c", "ca", "cat"), and beside them their sounds.</summary>
    public (Data.Phonemes growing, Data.Phonemes sounds) GrowingWordsData(GameData game, List<string>? set)
    {
        var words = DataSystem.GetPhonemesData(game, set);
        // Both lists come from the same words in the same order, so an index means the same word
        // in each. Dropping words from one alone would break the pairs.
        return (
            new(words.ConvertAll(word => InChunks(word, colours: null))),
            new(words.ConvertAll(word => InSounds(word, GetLetterColors(word.Word, Base(game)))))
        );
    }

    /// <summary>Orange: blends by their letters, with the picture of some word that has the blend in it.</summary>
    public Data.Phonemes GetLetterBlendsData(GameData game, List<string>? set) =>
        new(
            ContentOf(game, set, subset: null)
                .Texts.ConvertAll(blend => new Phoneme
                {
                    wordText = blend,
                    wordAudio = Clip(blend, LetterBlends),
                    wordSprite = WordWith(blend) is { } word ? Flashcard(word) : null,
                    phonemeTextList = LettersOf(blend),
                    phonemeAudioList = Clips(LettersOf(blend), Phonemes),
                    phonemeColorList = [GetLetterColors(blend, Base(game), Skill(game))],
                })
        );

    // "raincoat" has the letters of "at", but not its sound.
    static string? WordWith(string blend) =>
        DataUtility.words.WordData.FindAll(row => row._2LetterBlends.OptionExists(blend)).Random()?.Word
        ?? DataSystem.GetSimilarText(blend);

    /// <summary>
    /// The skill is put in lower case before it is compared, so a new entry here must be written in
    /// lower case to be found. A skill that is not listed gives null, which InPieces turns into an
    /// empty list of colours.
    /// </summary>
    static List<string>? ColoursBySkill(GameData game, WordData word, List<WordData> all)
    {
        var sounds = Pieces(word.PhonemeBreakdown);
        return game.Skill.ToLowerInvariant() switch
        {
            "phoneme blend creation" or "phonemic awareness audio only" => GetLetterColors(word.Word, Base(game)),
            "short vowels" => GetVowelColors(word.Word, Skill(game), Base(game)),
            "phonemeisolationbeginning" => Isolated(0),
            "phonemeisolationmiddle" => Isolated(1),
            "phonemeisolationend" => Isolated(sounds.Count - 1),
            "commonsoundsidentification" or "phonemesubstitutionbeginning" => Shared(),
            "phonemesubstitutionmiddle" or "phonemesubstitutionend" => Shared(),
            "consonant digraphs" => GetConsonantDigraphsColors(
                word.Word,
                Pieces(word.PhonemeSegmentationConsonantDigraphs),
                Highlights(game)[..2],
                Base(game)
            ),
            "splittingphonemes" => GetSplittingPhonemesColors(sounds, [.. Highlights(game), Base(game)]),
            _ => null,
        };

        // Colours are counted by the characters of the sounds, not of the word. For "sh", "i", "p"
        // and index 0 the answer is skill, skill, base, base.
        List<string> Isolated(int index) => GetIsolationColors(sounds, index, Skill(game), Base(game));

        // The shared sound is sought over all the words: "c", "a", "t" and "c", "a", "n" share "c"
        // and "a", and the first of them wins. If nothing is shared, the word stays in the base
        // colour.
        List<string> Shared() => GetCommonPhonemeColors(sounds, FindCommonPhoneme(all), Skill(game), Base(game));
    }

    /// <summary>
    /// The texts are the written graphemes, but the clips are named by the spoken phonemes, so the
    /// two cells must be cut at the same places for them to match.
    /// </summary>
    Phoneme InSounds(WordData word, List<string>? colours) =>
        InPieces(word, Pieces(word.GraphemeBreakdown), Sounds(Pieces(word.PhonemeBreakdown)), colours);

    Phoneme InSoundsAndBeginnings(WordData word, List<string>? colours)
    {
        // Both lists are lengthened by the same step, plain pieces first and segments after them,
        // so that the added texts and clips line up as the plain ones do.
        return InPieces(word, Extended(word.GraphemeBreakdown), Sounds(Extended(word.PhonemeBreakdown)), colours);

        static List<string> Extended(GameCellData cell) =>
            [.. Pieces(cell), .. DataSystem.GetPhonemeSegments(Pieces(cell))];
    }

    Phoneme InChunks(WordData word, List<string>? colours)
    {
        var chunks = Pieces(word.GrowingWords);
        return InPieces(word, chunks, Clips(chunks, GrowingWords, LetterBlends, WholeWords), colours);
    }

    Phoneme InSyllables(WordData word, List<string> colours)
    {
        var syllables = Pieces(word.SyllableChunks);
        // The number in the table decides here, not the count of chunks. "rabbit" with 2 asks for
        // "rabbit1" and "rabbit2"; below 2, the clip of the whole word is used.
        var areNumbered = GameCellData.NumberIn(word.SyllablesNoOfSounds) >= 2;
        var names = syllables.Select((_, index) => areNumbered ? $"{word.Word}{index + 1}" : word.Word);
        return InPieces(word, syllables, Clips(names, Syllables, WholeWords), colours);
    }

    /// <summary>
    /// The picture may be null, and GetPhonemeData relies on that to drop words. Colours are
    /// wrapped as a single list for the whole word, not one list for each piece.
    /// </summary>
    Phoneme InPieces(WordData word, List<string> pieces, List<SoundClip> clips, List<string>? colours) =>
        new()
        {
            wordText = word.Word,
            wordAudio = Clip(word.Word, WholeWords),
            wordSprite = Flashcard(word.Word),
            phonemeTextList = pieces,
            phonemeAudioList = clips,
            phonemeColorList = colours == null ? [] : [colours],
        };

    List<SoundClip> Sounds(List<string> names) => Clips(names, Phonemes, LetterBlends);
}
