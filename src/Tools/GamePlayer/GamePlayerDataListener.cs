namespace Corvanta.Tools;

/// <summary>Opens any game by its name, with the first options of its first row and no set.</summary>
public sealed class GamePlayerDataListener : Component
{
    const string Locker = " #Locker";

    GameFilter filter = new();
    Task ready = Task.CompletedTask;

    /// <summary>The first choice at each step, and the last game function.</summary>
    public static GameFilter GetDummyFilter()
    {
        var filter = new GameFilter { Pillar = DataSystem.Pillars[0], GameFunction = DataSystem.GameFunctions[^1] };
        DataSystem.FilterByPillar(filter);
        filter.Subject = DataSystem.Subjects[0];
        DataSystem.FilterBySubject(filter);
        filter.Stage = DataSystem.Stages[0];
        DataSystem.FilterByStage(filter);
        filter.Competency = DataSystem.Competencies[0];
        DataSystem.FilterByCompetency(filter);
        filter.Skill = DataSystem.Skills[0];
        return filter;
    }

    /// <summary>These games are nothing without their colours.</summary>
    public static void TempForceValidDataForGames(GameData game)
    {
        if (game.Game is "Monster's Egg F&F2" or "Frog Choir" or "Bug Drive Space")
            game.ColorCode.SetCurrentData("on");
    }

    public static void PrintGame(GameData game) => Log.Info(game.ToString());

    /// <summary>Fixed values for trying two games by hand.</summary>
    public static void SetSpecificGameData(GameData game)
    {
        if (game.Game == "GM Jump Cities")
            game.NumberOfQuestions.SetCurrentData("4");
        if (game.Game != "Short Circuit")
            return;
        game.Pillar = "Literacy";
        game.Subject = "Reading";
        game.Stage = "G";
        game.Template = "Banana";
        (game.Competency, game.Skill) = ("Phoneme Blends", "Phoneme Blend Creation");
        game.GameFunction.SetCurrentData("T");
        game.NumberOfQuestions.SetCurrentData("5");
        game.CurriculumUnits.SetCurrentData("5");
        game.LetterCase.SetCurrentData("U");
        game.VocabularyDifficulty.SetCurrentData("Easy");
        game.VocabularyNumberOfSounds.SetCurrentData("3");
        game.NumberOfLetters.SetCurrentData("3");
        game.DistractorDifficulty.SetCurrentData("Medium");
        game.DistractorNumber.SetCurrentData("2");
        game.ColorCode.SetCurrentData("on");
    }

    public void LoadGame(string name) => PlayGame(name).Forget(this);

    /// <summary>Without a row of that name, everything stays as it is.</summary>
    /// <param name="name">The scene's, which may be the game's with " #Locker" after it.</param>
    public async Task PlayGame(string name)
    {
        await ready;
        if (DefaultGameDataUtility.GetDefaultGame(name.Replace(Locker, ""), filter) is not { } game)
            return;
        TempForceValidDataForGames(game);
        PrintGame(game);
        await DataHandler.Instance.SetGame(game, null, null, null, null, (_, _, _) => { });
        _ = Scenes.LoadInBackground(name);
    }

    protected override void OnCreated() => (ready = Prepare()).Forget(this);

    async Task Prepare()
    {
        await DataSystem.InitializeDummyUser();
        DataSystem.InitializeGamesData();
        DataSystem.FilterGames(filter = GetDummyFilter(), isPuzzleBot: false);
    }
}
