using System.Text.Json.Serialization;

namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>A number and its word.</summary>
public sealed class NumberData
{
    public string Number = "";
    public string Word = "";
    public string Type = "";
}

/// <summary>Words that rhyme: "cat/hat/bat".</summary>
public sealed class RhymeData
{
    public string RhymingWords = "";
    public string Difficulty = "";
}

/// <summary>A word that is learnt whole.</summary>
public sealed class SightWordData
{
    [JsonPropertyName("Sight Word")]
    public string Word = "";

    [JsonPropertyName("Sight Words Difficulty")]
    public string Difficulty = "";

    [JsonPropertyName("Sight Words No. of Letters")]
    public string NumberOfLetters = "";
}

/// <summary>A sentence of up to four words.</summary>
public sealed class SentenceData
{
    public string Sentence = "";

    public string Difficulty = "";

    [JsonPropertyName("Word 1")]
    public string Word1 = "";

    [JsonPropertyName("Word 2")]
    public string Word2 = "";

    [JsonPropertyName("Word 3")]
    public string Word3 = "";

    [JsonPropertyName("Word 4")]
    public string Word4 = "";

    public GameCellData Groups = new();

    public List<string> GetWords() =>
        [.. new[] { Word1, Word2, Word3, Word4 }.Where(word => !string.IsNullOrEmpty(word))];
}

/// <summary>A shape, and what it is good for.</summary>
public sealed class ShapesData
{
    public string Shape = "";

    public GameCellData Difficulty = new();

    public string Even = "";

    [JsonPropertyName("Shape Drawing")]
    public string ShapeDrawing = "";

    public string Audio = "";
}

/// <summary>A coin, by its value.</summary>
public sealed class CoinData
{
    public string Coin = "";
}

/// <summary>A picture for a jigsaw.</summary>
public sealed class PuzzleBackgroundData
{
    public string Name = "";
    public string Difficulty = "";
    public string Source = "";
    public string BackgroundGenerated = "";
}
