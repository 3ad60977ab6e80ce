using System.Text.RegularExpressions;

namespace Corvanta.Content.Tests.Curriculum;

/// <summary>Whatever a row can make a game ask for must be there, under that name, and in the index.</summary>
static class MediaCheck
{
    const string Vowels = "aæɐɑɒɔeɛəɜiɪoʊuʉʌ";
    const string Ipa = $"^[ˈˌ {Vowels}ɝɚbdðfɡhjklmnŋpɹsʃtvwzʒθːʰ\u0306]+$";
    const string RThatEndsAVowel = $"[ɝɚ]|[{Vowels}ː]ɹ(?![ˈˌ ]*[{Vowels}])";

    // The trace of a vowel, which b cannot do without, bears a breve.
    const string FullVowel = $"[{Vowels}](?!\u0306)";

    // Stress, length and such a trace: a sound alone differs in them from the same in its word.
    const string Stretching = "[ˈˌː ʰ]|ə\u0306";

    public static IEnumerable<string> Faults(Stock stock)
    {
        var scripted = stock.Script.Select(clip => clip["Address"] + ".ogg").ToList();
        var needed = Clips(stock).Select(clip => clip + ".ogg").Union(Pictures(stock).Select(name => name + ".webp"));
        var stray = stock.Files.Where(file => !file.EndsWith(".webp")).Except(scripted);
        var unindexed = stock.Files.Except(stock.Index).Concat(stock.Index.Except(stock.Files));
        return
        [
            .. needed.Union(scripted).Except(stock.Files).Select(file => $"missing: {file}"),
            .. stray.Select(file => $"no table asks for {file}"),
            .. unindexed.Select(file => $"the index is stale: {file}"),
            .. stock.Script.Where(clip => clip["Accent"] != "").SelectMany(Speech),
            .. Rhymes(stock),
            .. Stock.Accents.SelectMany(accent => SoundedOut(stock, accent)),
        ];
    }

    static IEnumerable<string> Clips(Stock stock) =>
        [
            .. Stock.Accents.SelectMany(accent => Spoken(stock, accent).Select(clip => $"Curriculum{accent}/{clip}")),
            .. stock["coins"].Select(row => $"Curriculum/Coins/{row["Coin"]}"),
            .. from row in stock["sentences"]
            from clip in row["Sentence"].Split(' ').Append(row["Sentence"])
            select $"CurriculumSentences/{row["Groups"]}/{row["Sentence"]}/{clip}",
        ];

    static IEnumerable<string> Spoken(Stock stock, string accent) =>
        [
            .. "abcdefghijklmnopqrstuvwxyz".SelectMany(letter =>
                new[] { $"Literacy/Alphabets/{letter}", Sound($"{letter}") }
            ),
            .. stock.Words(accent).SelectMany(ClipsOfAWord),
            .. stock["rhymes"].SelectMany(row => row.Items("RhymingWords")).Select(WholeWord),
            .. stock["sightwords"].Select(row => $"Literacy/Sight Words/Normal/{row["Sight Word"]}"),
            .. stock["numbers"].Select(row => $"Maths/Numbers/Normal/{row["Number"]}"),
            .. stock["shapes"].Select(row => $"Maths/Shapes/{row["Audio"]}"),
            .. stock["colors"].Select(row => $"Maths/Colors/{row["AudioName"]}"),
        ];

    static IEnumerable<string> ClipsOfAWord(Row word)
    {
        var beats = word.Items("syllable chunks").Length;
        return
        [
            WholeWord(word["Word"]),
            .. word.Items("phoneme breakdown").Concat(word.Items("2 letter blends")).Select(Sound),
            .. word.Items("Growing words").SkipLast(1).Select(chunk => $"Literacy/Growing Word Chunks/{chunk}"),
            .. Enumerable.Range(1, beats > 1 ? beats : 0).Select(beat => $"Literacy/Syllables/{word["Word"]}{beat}"),
        ];
    }

    static string WholeWord(string word) => $"Literacy/Whole Words/{word}";

    static string Sound(string name) => $"Literacy/{(name.Length == 1 ? "Phonemes" : "Letter Blends")}/{name}";

    static IEnumerable<string> Pictures(Stock stock) =>
        [
            .. Stock.Accents.SelectMany(stock.Words).Select(row => $"CurriculumImages/Flashcards/{row["Word"]}"),
            .. stock["puzzlebackgrounds"].Select(row => $"CurriculumImages/{row["Source"]}/{row["Name"]}"),
            .. stock["shapes"].Select(row => $"CurriculumImages/Special/Shapes/{row["Shape"]}"),
            .. stock["coins"].Select(row => $"CurriculumImages/Special/Coins/{row["Coin"]}"),
            .. stock["sets"]
                .Where(row => row["Competency"].StartsWith("Number Recognition"))
                .SelectMany(SetCheck.Everything)
                .Select(number => $"CurriculumImages/Numbers/{number}"),
        ];

    static IEnumerable<string> Speech(Row clip)
    {
        var ipa = clip["Ipa"];
        if (!Regex.IsMatch(ipa, Ipa))
            yield return $"not IPA: {clip}";
        if (clip["Accent"] != "US" && Regex.IsMatch(ipa, RThatEndsAVowel))
            yield return $"an r that this accent does not speak: {clip}";
        if (Regex.IsMatch(clip["Address"], "/Phonemes/[^aeiou]$") && Regex.IsMatch(ipa, FullVowel))
            yield return $"a vowel behind a letter's sound: {clip}";
    }

    // Whoever sounds out a word of one beat hears that word. In longer ones, vowels are often swallowed.
    static IEnumerable<string> SoundedOut(Stock stock, string accent)
    {
        var spoken = stock
            .Script.Where(clip => clip["Accent"] == accent)
            .ToLookup(clip => clip["Address"], clip => Regex.Replace(clip["Ipa"], Stretching, ""));
        return from word in stock.Words(accent)
            where word.Items("syllable chunks").Length == 1
            let sounds = word.Items("phoneme breakdown").SelectMany(name => SpokenAs(Sound(name)))
            where string.Concat(sounds) != string.Concat(SpokenAs(WholeWord(word["Word"])))
            select $"its sounds do not make it in {accent}: {word}";

        IEnumerable<string> SpokenAs(string clip) => spoken[$"Curriculum{accent}/{clip}"];
    }

    // They are short words, and sound the same from their vowel on.
    static IEnumerable<string> Rhymes(Stock stock)
    {
        var endings = stock.Script.ToLookup(
            clip => clip["Address"],
            clip => Regex.Match(clip["Ipa"], $"[{Vowels}].*").Value
        );
        return from accent in Stock.Accents
            from family in stock["rhymes"]
            let words = family.Items("RhymingWords").Select(word => $"Curriculum{accent}/{WholeWord(word)}")
            where words.SelectMany(word => endings[word]).Distinct().Count() > 1
            select $"these do not rhyme in {accent}: {family}";
    }
}
