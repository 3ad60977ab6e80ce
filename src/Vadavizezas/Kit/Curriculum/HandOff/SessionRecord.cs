namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>Describes a game that is about to be played, for analytics.</summary>
static class SessionRecord
{
    public static SessionData Of(GameData game, Dictionary<string, Dynamic>? data) =>
        new()
        {
            Game = game.Game,
            ProfileId = DataSystem.ChildId,
            Theme = game.Themes,
            Stage = game.Stage,
            Pillars = game.Pillar,
            Subject = game.Subject,
            Competency = game.Competency,
            Skill = game.Skill,
            GameFunction = game.GameFunction,
            GameplayDifficulty = game.GamePlayDifficulty,
            CurriculumDifficulty = game.CurriculumDifficulty,
            DistractorDifficulty = game.DistractorDifficulty,
            VocabularyDifficulty = game.VocabularyDifficulty,
            Vocabulary = data != null && TeachesWords(game) ? string.Join(',', WordsOf(game, data) ?? []) : "",
        };

    static bool TeachesWords(GameData game) =>
        game.Pillar != "Maths" || game.SkillContains("Shape") || game.SkillContains("Colour");

    static IEnumerable<string>? WordsOf(GameData game, Dictionary<string, Dynamic> data) =>
        game.Template switch
        {
            "Apple" or "Banana" or "Cherry" or "Grape" or "Guava" or "Lemon" or "Pear" or "PineApple" =>
                data.GetValueOrDefault("List_Text")?.List_Text,
            not ("Olives" or "Peach" or "Plum") => null,
            _ when data.TryGetValue("List_List_Text", out var lists) => lists.List_List_Text?.SelectMany(words =>
                words
            ),
            _ when data.ContainsKey("List_Sub_Text") => data.GetValueOrDefault("List_Text")?.List_Text,
            _ => null,
        };
}
