namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>What one row of a flow has to offer: the games that can teach it, and what they are to ask.</summary>
sealed record FlowLesson(List<GameData> InTable, GameFilter Filter, List<string> Set)
{
    /// <summary>Those of its games whose scenes are built.</summary>
    public List<GameData> Playable { get; } = InTable.FindAll(IsBuilt);

    public static bool IsBuilt(GameData game) => Theatre.Current.Options.Repertoire.Contains(game.Game);

    public static FlowLesson Of(CurriculumFlowData row)
    {
        var games = DataUtility.GetGames(
            new CurriculumFlowFilter
            {
                Pillar = row.Pillar,
                Stage = row.Stage,
                Competency = row.Competency,
                Skill = row.Skill,
                GameFunction = row.GameFunction,
            }
        );
        var filter = new GameFilter
        {
            Competency = row.Competency,
            Skill = row.Skill,
            GameFunction = row.GameFunction,
            LetterCase = row.LetterCase == "" ? null : row.LetterCase,
        };
        return new(games, filter, DataUtility.GetSet(filter)?.Items(row.Set) ?? []);
    }

    public static FlowLesson Of(PuzzleBotFlowData row)
    {
        var filter = new GameFilter
        {
            Stage = row.Stage,
            Competency = row.Competency,
            Skill = row.Skill,
            GameFunction = row.GameFunction,
        };
        return new(DataUtility.GetGames(filter, isPuzzleBot: true), filter, []);
    }

    /// <summary>A copy of the game, ready to be played: nothing that is chosen later, or for another child, touches it.</summary>
    public GameData Prepare(GameData row)
    {
        var game = row.Copy();
        game.WordSet = [.. Set];
        game.PlayedCount = Shortlist.TimesCompleted(row);
        DataSystem.ChooseGameOptions(game, Filter);
        return game;
    }
}
