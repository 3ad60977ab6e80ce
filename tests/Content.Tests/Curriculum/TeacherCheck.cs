using System.Text.RegularExpressions;
using SkiaSharp;

namespace Corvanta.Content.Tests.Curriculum;

/// <summary>What is said must be what stands there: a word and its beats, a chunk and its sounds, a number, a colour.</summary>
static class TeacherCheck
{
    const string Vowels = "[aæɐɑɒɔeɛəɜiɪoʊuʉʌɝɚː]";

    // Its z is an s, and its o is that of "or".
    static readonly string[] irregular = ["pretzel", "orange"];

    /// <summary>As wide as a child takes them: degrees of the colour wheel. The rest are told by their lightness.</summary>
    static readonly Dictionary<string, (float From, float To)> hues = new()
    {
        ["red"] = (-15, 15),
        ["yellow"] = (42, 65),
        ["green"] = (80, 160),
        ["blue"] = (195, 240),
        ["purple"] = (260, 300),
        ["pink"] = (310, 350),
        ["brown"] = (10, 35),
    };

    static readonly string[] once =
    [
        "numbers",
        "shapes",
        "colors",
        "coins",
        "rhymes",
        "sightwords",
        "sentences",
        "puzzlebackgrounds",
    ];

    public static IEnumerable<string> Faults(Stock stock) =>
        [
            .. Names(stock),
            .. SpokenInTwoWays(stock),
            .. Stock.Accents.SelectMany(accent => Words(stock, accent)),
            .. from row in stock["numbers"]
            where row["Word"] != Truth.Numbers[row.Number("Number")]
            select $"that is not its word: {row}",
            .. from row in stock["numbers"]
            where
                row["Type"]
                != (
                    row.Number("Number") < 10 ? "Ones"
                    : row.Number("Number") < 20 ? "Teens"
                    : "Tens"
                )
            select $"it is of another kind: {row}",
            .. stock["shapes"].Where(row => row["Audio"] != row["Shape"]).Select(row => $"it has another name: {row}"),
            .. from table in once
            from same in stock[table].CountBy(row => row.Values.First())
            where same.Value > 1
            select $"it is there twice in {table}: {same.Key}",
            .. stock["colors"].Where(row => !IsColour(row)).Select(row => $"that is not that colour: {row}"),
        ];

    // Letters, chunks and beats have no words of their own.
    static IEnumerable<string> Names(Stock stock) =>
        from clip in stock.Script
        where Regex.IsMatch(clip["Address"], "/(Whole Words|Sight Words|Maths|Coins)/")
        let name = clip["Address"].Split('/')[^1]
        let word = int.TryParse(name, out var number) ? Truth.Numbers[number] : name
        where clip["Text"] != word
        select $"{clip["Address"]} says \"{clip["Text"]}\"";

    static IEnumerable<string> SpokenInTwoWays(Stock stock) =>
        from word in stock.Script.GroupBy(clip => (clip["Accent"], clip["Text"]))
        where Truth.Numbers.Concat(Truth.Colours).Concat(Truth.Shapes).Contains(word.Key.Item2)
        where word.Select(clip => Plain(clip["Ipa"])).Distinct().Count() > 1
        select $"it is spoken in two ways: {string.Join(", ", word.Select(clip => clip["Address"]))}";

    static IEnumerable<string> Words(Stock stock, string accent)
    {
        var spoken = stock
            .Script.Where(clip => clip["Accent"] == accent)
            .DistinctBy(clip => clip["Address"])
            .ToDictionary(clip => clip["Address"], clip => Plain(clip["Ipa"]));
        foreach (var word in stock.Words(accent).Where(word => !irregular.Contains(word["Word"])))
        {
            var (whole, beats) = (Said($"Whole Words/{word["Word"]}"), word.Items("syllable chunks").Length);
            var sounds = word.Items("phoneme breakdown").Select(Sound).ToList();
            if (beats > 1 && Single(Beats(word["Word"], beats)) != Single(whole))
                yield return $"its beats do not make it in {accent}: {word}";
            // Vowels are often swallowed, and only Americans speak every r.
            if (beats > 1 && accent == "US" && Consonants(string.Concat(sounds)) != Consonants(whole))
                yield return $"its sounds do not make it in {accent}: {word}";
            foreach (var (last, chunk) in word.Items("Growing words").SkipLast(1).Index())
                if (Said($"Growing Word Chunks/{chunk}") != string.Concat(sounds.Take(last + 1)))
                    yield return $"it grows by other sounds than its own in {accent}: {word}";
            foreach (var letters in word.Items("Letter Sounds").Concat(word.Items("2 letter blends")))
                if (!whole.Contains(Sound(letters)))
                    yield return $"\"{letters}\" is not heard in it in {accent}: {word}";
        }

        string Said(string clip) => spoken.GetValueOrDefault($"Curriculum{accent}/Literacy/{clip}", "?");
        string Sound(string letters) => Said($"{(letters.Length == 1 ? "Phonemes" : "Letter Blends")}/{letters}");
        string Beats(string word, int count) =>
            string.Concat(Enumerable.Range(1, count).Select(beat => Said($"Syllables/{word}{beat}")));
    }

    // Stress, length and breath differ between a sound alone and the same in its word.
    static string Plain(string ipa) => Regex.Replace(ipa, "[ˈˌː ʰ]|ə\u0306", "");

    // Both beats of "apple" have its p.
    static string Single(string ipa) => Regex.Replace(ipa, @"(dʒ|tʃ|[^aeiou])\1", "$1");

    static string Consonants(string ipa) => Regex.Replace(Regex.Replace(ipa, "[ɝɚ]", "ɹ"), Vowels, "");

    static bool IsColour(Row row)
    {
        SKColor.Parse(row["Hexcode"]).ToHsl(out var hue, out var saturation, out var light);
        var name = row["ColorName"].ToLowerInvariant();
        return row["AudioName"] == name
            && name switch
            {
                "black" => light < 25,
                "white" => light > 90,
                "brown" => IsWithin(hues[name]) && light is > 20 and < 45,
                _ => IsWithin(hues[name]) && saturation > 25 && light is > 35 and < 80,
            };

        bool IsWithin((float From, float To) range) =>
            (hue >= range.From && hue <= range.To) || (hue - 360 >= range.From && hue - 360 <= range.To);
    }
}
