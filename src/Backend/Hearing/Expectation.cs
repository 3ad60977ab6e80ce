using System.Text.RegularExpressions;

namespace Corvanta.Backend.Hearing;

/// <summary>What a child has been asked, and so what it may say.</summary>
/// <param name="Words">Each of them is right.</param>
sealed partial record Expectation(IReadOnlyList<string> Words, bool IsSentence)
{
    const int Hints = 12;
    const int PiecesOfWord = 8;
    const int PiecesOfSentence = 16;

    static readonly string[] otherWords =
    [
        .. "Cat Sun Book Ship Apple Dog Ball Fish Tree House Car Bird Milk Shoe Frog Star Bed Hand Moon Cake".Split(
            ' '
        ),
    ];

    static readonly string[] otherSentences =
    [
        "It's a dog",
        "I don't know",
        "Jump",
        "I like cake",
        "The cat is sleeping",
        "I see a bird",
        "One two three",
        "My mum and my dad",
        "A B C D",
        "I want to play",
        "We went to the park",
        "It's a big red ball",
        "He is happy",
    ];

    const StringSplitOptions tidily = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;

    // A number is heard as a figure.
    static readonly string[] numbers =
    [
        .. "zero one two three four five six seven eight nine ten eleven twelve".Split(' '),
    ];

    public int Longest => IsSentence ? PiecesOfSentence : PiecesOfWord;

    /// <param name="question">"cat+kitten", or a sentence. A question is no answer to itself.</param>
    /// <param name="kind">As the game calls it: "WORD_EASY".</param>
    public static Expectation Of(string question, string kind)
    {
        var isSentence = !kind.StartsWith("IMAGE") && !kind.StartsWith("WORD") && kind != "Tutorial";
        return new(kind is "QUESTION" or "Picture_Description" ? [] : question.Split('+', tidily), isSentence);
    }

    /// <summary>The expected words among others of their kind, neither first nor last.</summary>
    public string ToHints()
    {
        var expected = Words.Take(Hints / 2).ToList();
        var others = (IsSentence ? otherSentences : otherWords)
            .Except(expected, StringComparer.OrdinalIgnoreCase)
            .ToList();
        var place = 1 + expected.Sum(word => word.Length) % (Hints - expected.Count - 1);
        var hints = others.Take(Hints - expected.Count).ToList();
        hints.InsertRange(place, expected.Select(word => $"{char.ToUpperInvariant(word[0])}{word[1..]}"));
        return string.Join(". ", hints) + ".";
    }

    /// <summary>
    /// What was heard, once and without marks and noises. What sounds like an expected word is spelt like it: "peace" may
    /// well be "peas".
    /// </summary>
    public string Spell(string heard)
    {
        var sentences = Noises().Replace(heard, "").Split(['.', '!', '?', ','], tidily);
        var sounds = sentences.Select(SoundOf).ToList();
        return Words.FirstOrDefault(word => sounds.Exists(said => Holds(said, SoundOf(word))))
            ?? sentences.FirstOrDefault("");
    }

    // "It's a cat" names a cat.
    static bool Holds(string[] said, string[] word) =>
        word.Length > 0
        && Enumerable.Range(0, said.Length).Any(start => said.Skip(start).Take(word.Length).SequenceEqual(word));

    static string[] SoundOf(string words) => [.. words.Split([' ', '-'], tidily).Select(SoundOfWord)];

    static string SoundOfWord(string word)
    {
        var sound = string.Concat(word.ToLowerInvariant().Where(char.IsLetterOrDigit));
        return int.TryParse(sound, out var number) && number < numbers.Length ? numbers[number] : sound;
    }

    [GeneratedRegex(@"\[[^\]]*\]?|\([^)]*\)?|\*[^*]*\*?|♪")]
    private static partial Regex Noises();
}
