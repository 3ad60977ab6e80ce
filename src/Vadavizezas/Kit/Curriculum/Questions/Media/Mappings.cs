/*
 * Turns a family of sounds or pictures into the folder where its files lie. ResourceLoader sets
 * its own beginning before that folder and the wanted name after it, then looks the whole path up
 * in the index. The families are tried in the order in which the caller names them, not in the
 * order of the enums.
 */
namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The families of the curriculum's sounds and pictures. Each has a folder.</summary>
public static class Mappings
{
    public enum Audio
    {
        Alphabets,
        Phonemes,
        LetterBlends,
        WholeWords,
        SightWordsNormal,
        SightWordsSlow,
        Syllables,
        GrowingWords,
        NumbersNormal,
        NumbersSlow,
        Shapes,
        Colors,
        Coins,
        Sentences,
    }

    public enum Images
    {
        Flashcards,
        Numbers,
        PuzzleBackgrounds,
    }

    public enum Defaults
    {
        UNDEFINED,
    }

    /// <summary>
    /// Gives only the middle of an address: accent "us", family WholeWords and name "cat" become
    /// "Curriculumus/Literacy/Whole Words/cat". A new family needs its line here, since a value
    /// without one throws.
    /// </summary>
    internal static string FolderOf(Audio family) =>
        family switch
        {
            Audio.Alphabets => "Literacy/Alphabets",
            Audio.Phonemes => "Literacy/Phonemes",
            Audio.LetterBlends => "Literacy/Letter Blends",
            Audio.WholeWords => "Literacy/Whole Words",
            Audio.SightWordsNormal => "Literacy/Sight Words/Normal",
            Audio.SightWordsSlow => "Literacy/Sight Words/Slow",
            Audio.Syllables => "Literacy/Syllables",
            Audio.GrowingWords => "Literacy/Growing Word Chunks",
            Audio.NumbersNormal => "Maths/Numbers/Normal",
            Audio.NumbersSlow => "Maths/Numbers/Slow",
            Audio.Shapes => "Maths/Shapes",
            Audio.Colors => "Maths/Colors",
            Audio.Coins => "Coins",
            Audio.Sentences => "Sentences",
            _ => throw new ArgumentOutOfRangeException(nameof(family)),
        };

    /// <summary>
    /// Works as for sounds, but under another beginning and without an accent:
    /// "CurriculumImages/Flashcards/cat".
    /// </summary>
    internal static string FolderOf(Images family) =>
        family switch
        {
            Images.Flashcards => "Flashcards",
            Images.Numbers => "Numbers",
            Images.PuzzleBackgrounds => "Special/PuzzleBackgrounds",
            _ => throw new ArgumentOutOfRangeException(nameof(family)),
        };
}
