using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

public static partial class Data
{
    /// <summary>A word, as it is spoken and cut up in one accent.</summary>
    public sealed class WordData
    {
        public string Word = "";

        [JsonPropertyName("Vocabulary Difficulty")]
        public GameCellData VocabularyDifficulty = new();

        [JsonPropertyName("Vocabulary No. of Letters")]
        public string VocabularyNoOfLetters = "";

        [JsonPropertyName("Vocabulary No. of sounds")]
        public string VocabularyNoOfSounds = "";

        [JsonPropertyName("Letter Sounds")]
        public GameCellData LetterSounds = new();

        [JsonPropertyName("2 letter blends")]
        public GameCellData _2LetterBlends = new();

        [JsonPropertyName("Phoneme Segmentation - short vowels")]
        [JsonConverter(typeof(PhonemeSegmentationDataJsonConverter))]
        public GameCellData PhonemeSegmentationShortVowels = new();

        [JsonPropertyName("Phoneme segmentation - Consonant Digraphs")]
        [JsonConverter(typeof(PhonemeSegmentationDataJsonConverter))]
        public GameCellData PhonemeSegmentationConsonantDigraphs = new();

        [JsonPropertyName("grapheme breakdown")]
        [JsonConverter(typeof(CurriculumCellDataJsonConverter))]
        public GameCellData GraphemeBreakdown = new();

        [JsonPropertyName("phoneme breakdown")]
        [JsonConverter(typeof(CurriculumCellDataJsonConverter))]
        public GameCellData PhonemeBreakdown = new();

        [JsonPropertyName("Growing words")]
        [JsonConverter(typeof(CurriculumCellDataJsonConverter))]
        public GameCellData GrowingWords = new();

        [JsonPropertyName("Syllables No. of sounds")]
        public string SyllablesNoOfSounds = "";

        [JsonPropertyName("syllable chunks")]
        [JsonConverter(typeof(CurriculumCellDataJsonConverter))]
        public GameCellData SyllableChunks = new();

        /// <summary>At which most children say it by themselves.</summary>
        [JsonNumberHandling(JsonNumberHandling.AllowReadingFromString)]
        public int Age;

        /// <summary>Words whose pictures could answer for its own.</summary>
        [JsonPropertyName("Look-alikes")]
        public GameCellData LookAlikes = new();
    }
}
