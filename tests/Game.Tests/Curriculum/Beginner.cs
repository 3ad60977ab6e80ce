using Corvanta.Dovodizudud.OpeningExperience;

namespace Corvanta.Game.Tests;

/// <summary>
/// A child that knows nothing at first, and learns from real lessons. It knows what it has met four times, and has half
/// forgotten it five days later; each meeting on a later day makes that twice as long. A new word it sounds out, as well as it
/// knows the letters and has practised. What it doesn't know, it guesses.
/// </summary>
sealed class Beginner(School school, string name, string door)
{
    const int GamesADay = 5;
    const float Lesson = .25f;
    const float Practice = .1f;

    // Heard or seen, whatever the lesson asks for.
    static readonly string[] skills = ["Syllables", "Sound Matching", "Rhyming1", "Songs And Sounds", "Sequencing"];

    readonly Dictionary<string, (float Strength, int Day, float HalfLife)> known = [];
    readonly List<Attempt> attempts = [];

    /// <summary>Five games a day, until the child moves on to the other half or the days are over.</summary>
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
            for (var i = 0; i < GamesADay && !DataSystem.CheckForGraduation(); i++)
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
        var text = question.Wanted.Text;
        var isLetter = game.Competency is "Letter Sounds" or "Letter Writing";
        var isSkill = skills.Contains(game.Competency);
        var isWord = game.Pillar == "Literacy" && !isLetter && !isSkill && !game.Competency.StartsWith("Sight");
        List<string> letters = isWord
            ? [.. text.ToLowerInvariant().Where(char.IsLetter).Select(letter => $"{letter}")]
            : [];
        var thing =
            isWord || game.Competency == "Letter Sounds" ? text
            : isSkill ? game.Competency
            : $"{game.Competency.TrimEnd('1', '2', '3', ' ')} {text}";

        var strength = StrengthOf(thing, day);
        if (isWord)
            strength = Math.Max(strength, letters.Min(letter => StrengthOf(letter, day)) * StrengthOf("blending", day));
        var choices = 1 + (question.Others.Count > 0 ? Math.Min(3, question.Others.Count) : 2);
        var attempt = new Attempt(
            day,
            isLetter ? text : "",
            isWord,
            HasNewLetter: letters.Exists(letter => !known.ContainsKey(letter)),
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
/// <param name="HasNewLetter">The word has a letter that no lesson has taught yet.</param>
/// <param name="Chance">Of being right.</param>
sealed record Attempt(int Day, string Letter, bool IsWord, bool HasNewLetter, float Chance);
