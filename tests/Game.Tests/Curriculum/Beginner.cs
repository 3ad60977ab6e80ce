using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Game.Tests;

/// <summary>
/// A child that knows nothing at first, and learns from real lessons. It knows what it has met four times, and has half
/// forgotten it five days later; each meeting on a later day makes that twice as long. A new word it sounds out, as well as it
/// knows the letters and has practised. What it doesn't know, it guesses.
/// </summary>
sealed class Beginner(School school, string name, string door, int gamesADay)
{
    const float Lesson = .25f;
    const float Practice = .1f;

    // Heard or seen, whatever the lesson asks for.
    static readonly string[] skills = ["Syllables", "Sound Matching", "Rhyming1", "Songs And Sounds", "Sequencing"];

    // Lessons in which a spelling such as "ai" is taught, and not needed yet.
    static readonly string[] skillsOfSpellings = ["Consonant Digraphs", "Vowel Teams", "Magic E"];

    readonly Dictionary<string, (float Strength, int Day, float HalfLife)> known = new(
        StringComparer.OrdinalIgnoreCase
    );
    readonly List<Attempt> attempts = [];

    /// <summary>So many games each day, until the child moves on to the other half or the days are over.</summary>
    public List<Attempt> Learn(int days)
    {
        school.Enrol(name, door);
        foreach (var row in School.OpeningRows.DistinctBy(row => row.GameOrder.GetCurrentData()))
        {
            var game = OEGameDataController.WithoutChance(row);
            game.WordSet = row.Set.GetOptions("");
            Play(game, day: 0);
        }
        for (var day = 1; day <= days; day++)
        {
            for (var i = 0; i < gamesADay && !DataSystem.CheckForGraduation(); i++)
            {
                var game = Chance.Pick(DataSystem.GetGamesToPlay().games);
                DataSystem.curriculumController!.GameSceneLoaded(game.Game, isPuzzleBot: false);
                Play(game, day);
                DataSystem.curriculumController.OnGameCompletion(game.Game, isComplete: true);
            }
            // As when the bots come home.
            DataSystem.GamePlayedCount.GamesPlayed.Clear();
        }
        return attempts;
    }

    void Play(GameData game, int day)
    {
        foreach (var question in school.QuestionsOf(game).DistinctBy(question => question.Wanted.Text))
            attempts.Add(Try(game, question, day));
    }

    Attempt Try(GameData game, Question question, int day)
    {
        // A word is one also where it is written for its first letter, or laid as a pattern of sounds.
        var isWritten = game.HasSkill("Phoneme Segmentation Writing");
        var text = (isWritten ? question.Parts[0] : question.Wanted).Text;
        var isLetter = game.Competency is "Letter Sounds" or "Letter Writing" && !isWritten;
        var isSkill = skills.Contains(game.Competency) && !game.HasSkill("Sound Sequence");
        var isWord = game.Pillar == "Literacy" && !isLetter && !isSkill && !game.Competency.StartsWith("Sight");
        List<string> spellings = isWord ? [.. SpellingsOf(text).Distinct()] : [];
        if (skillsOfSpellings.Any(game.HasSkill))
            foreach (var taught in spellings.Where(spelling => spelling.Length > 1))
                Meet(taught, day, Lesson);
        var thing =
            isWord || game.Competency == "Letter Sounds" ? text
            : isSkill ? game.Competency
            : $"{game.Competency.TrimEnd('1', '2', '3', ' ')} {text}";

        var strength = StrengthOf(thing, day);
        if (isWord)
            strength = Math.Max(
                strength,
                spellings.Select(spelling => StrengthOf(spelling, day)).DefaultIfEmpty(1).Min()
                    * StrengthOf("blending", day)
            );
        var choices = 1 + (question.Others.Count > 0 ? Math.Min(3, question.Others.Count) : 2);
        var attempt = new Attempt(
            day,
            isLetter ? text : "",
            isWord ? spellings : null,
            HasNewLetter: spellings.Exists(spelling => !known.ContainsKey(spelling)),
            Chance: strength + (1 - strength) / choices
        );

        Meet(thing, day, isSkill ? Practice : Lesson);
        if (isWord)
            Meet("blending", day, Practice);
        // Who writes a letter hears it, too.
        if (game.Competency == "Letter Writing")
            Meet(text, day, Lesson);
        return attempt;
    }

    /// <summary>
    /// What has to be known to sound it out: letters, and spellings that say something else, such as "ai". In a sentence also
    /// the words that are known by their looks alone.
    /// </summary>
    static IEnumerable<string> SpellingsOf(string text) =>
        RowOf(text) is { } word
            ? word.GraphemeBreakdown.GetOptions("")!.Zip(word.PhonemeBreakdown.GetOptions("")!, SpellingOf)
        : text.Split(' ') is [_, _, ..] words
            ? words.SelectMany(one => RowOf(one) != null ? SpellingsOf(one) : [$"Sight Words {one}"])
        : text.Select(letter => $"{letter}");

    // A sentence begins with a capital.
    static Data.WordData? RowOf(string word) =>
        DataUtility.words.WordData.Find(row => row.Word.Equals(word, StringComparison.OrdinalIgnoreCase));

    // "ll" and "ck" are read like one of them, and so is "ke" at the end: its vowel tells of the e.
    static string SpellingOf(string letters, string sound) =>
        letters == $"{sound}e" || (letters == sound && (letters.Distinct().Count() == 1 || letters is "ck" or "qu"))
            ? letters[..1]
            : $"{letters} as {sound}";

    float StrengthOf(string thing, int day) =>
        known.TryGetValue(thing, out var it) ? it.Strength * MathF.Pow(2, (it.Day - day) / it.HalfLife) : 0;

    void Meet(string thing, int day, float gain)
    {
        const float first = 5;
        const float longest = 160;
        var halfLife =
            !known.TryGetValue(thing, out var it) ? first
            : it.Day < day ? Math.Min(longest, 2 * it.HalfLife)
            : it.HalfLife;
        known[thing] = (Math.Min(1, StrengthOf(thing, day) + gain), day, halfLife);
    }
}

/// <param name="Letter">That was asked for, if it was one.</param>
/// <param name="Spellings">The letters and spellings of the word that was asked for, if it was one.</param>
/// <param name="HasNewLetter">The word has a letter or a spelling that no lesson has taught yet.</param>
/// <param name="Chance">Of being right.</param>
sealed record Attempt(int Day, string Letter, List<string>? Spellings, bool HasNewLetter, float Chance);
