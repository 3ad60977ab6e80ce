namespace Corvanta.Content.Tests.Curriculum;

/// <summary>Words and sentences must come apart in the ways that games take them apart.</summary>
static class WordCheck
{
    public static IEnumerable<string> Faults(Stock stock) =>
        Stock.Accents.SelectMany(accent => Words(stock.Words(accent))).Concat(Sentences(stock));

    static IEnumerable<string> Words(List<Row> words)
    {
        foreach (var same in words.CountBy(word => word["Word"]).Where(same => same.Value > 1))
            yield return $"a word is there twice: {same.Key}";
        foreach (var word in words)
        foreach (var fault in Cutting(word).Concat(Practising(word)))
            yield return $"{fault}: {word["Word"]}";

        var sounds = words.SelectMany(word => word.Items("phoneme breakdown"));
        foreach (var name in words.SelectMany(word => word.Items("2 letter blends")).Intersect(sounds))
            yield return $"a blend and a sound share one clip: {name}";
    }

    static IEnumerable<string> Cutting(Row word)
    {
        var (text, graphemes, beats) = (word["Word"], word.Items("grapheme breakdown"), word.Items("syllable chunks"));
        if (string.Concat(graphemes) != text || string.Concat(beats) != text)
            yield return "the parts do not join to the word";
        if (word.Items("phoneme breakdown").Length != graphemes.Length)
            yield return "sounds and spellings differ in number";
        if (
            word.Number("Vocabulary No. of Letters") != text.Length
            || word.Number("Vocabulary No. of sounds") != graphemes.Length
            || word.Number("Syllables No. of sounds") != beats.Length
        )
            yield return "letters, sounds or beats are miscounted";

        var grown = graphemes.Select((_, last) => string.Concat(graphemes[..(last + 1)]));
        if (word.Items("Growing words") is { Length: > 0 } chunks && !chunks.SequenceEqual(grown))
            yield return "it does not grow sound by sound";
    }

    static IEnumerable<string> Practising(Row word)
    {
        // A q says nothing without its u.
        var sounds = word.Items("Letter Sounds").Select(letter => letter == "q" ? "qu" : letter);
        if (sounds.Except(word.Items("phoneme breakdown")).Any())
            yield return "it stands for a letter whose sound it lacks";
        if (word.Items("Phoneme segmentation - Consonant Digraphs").Except(word.Items("grapheme breakdown")).Any())
            yield return "it stands for a digraph that it lacks";
        if (!word.Items("2 letter blends").All(word["Word"].Contains))
            yield return "it stands for a blend that it lacks";
    }

    static IEnumerable<string> Sentences(Stock stock) =>
        from row in stock["sentences"]
        where $"{row["Word 1"]} {row["Word 2"]} {row["Word 3"]} {row["Word 4"]}".Trim() != row["Sentence"]
        select $"the words do not join to the sentence: {row["Sentence"]}";
}
