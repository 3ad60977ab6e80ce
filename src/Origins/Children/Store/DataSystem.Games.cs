namespace Corvanta.OriginDataSystem;

// The record of the game that is being played. Every change is saved at once.
public static partial class DataSystem
{
    /// <summary>None until a game was named: a tester may open its scene by itself.</summary>
    public static ref Data.Game? currentGameData => ref Kept.Of<Data.Game?>(null);

    static Data.Game CurrentGame => currentGameData ?? throw new InvalidOperationException("No game was chosen.");

    static Data.Grade GradeOfGame => CurrentGame.GetGradeDataForCurrentGradeIndex();

    public static void SetCurrentGameData(string gameName) =>
        currentGameData = DataSystemUtility.LoadGameData(gameName);

    public static Data.Game? GetCurrentGameData() => currentGameData;

    /// <summary>The record of a game that is not being played.</summary>
    public static Data.Game LoadCurrentGameData(string gameName) => DataSystemUtility.LoadGameData(gameName);

    public static void SaveCurrentGameData() => SaveCurrentGameData(CurrentGame.Name);

    public static void SaveCurrentGameData(string gameName) => DataSystemUtility.SaveGameData(gameName, CurrentGame);

    /// <summary>The child has begun this game, in whatever grade.</summary>
    public static bool HasPlayed(string gameName) =>
        DataSystemUtility.LoadGameData(gameName).GradeList.Exists(grade => grade.Started > 0);

    /// <summary>It climbs by itself, and the child has not begun the level that comes now.</summary>
    public static bool HasNewLevel(string gameName) =>
        IsThisGameStemGame(gameName)
        && DataSystemUtility.LoadGameData(gameName).GetGradeDataForCurrentGradeIndex().Started == 0;

    /// <summary>The game was played to its end once more.</summary>
    public static void SaveGameSession()
    {
        GradeOfGame.Completed++;
        SaveCurrentGameData();
    }

    /// <summary>Makes room for this many questions in the current grade.</summary>
    public static void AddQuestionInQuestionListForCurrentGradeInGameData(int count)
    {
        while (GradeOfGame.QuestionList.Count < count)
            GradeOfGame.QuestionList.Add(new());
        SaveCurrentGameData();
    }

    public static Data.Question GetCurrentQuestionFormQuestionListForCurrentGradeInGameData() =>
        GradeOfGame.QuestionList[GradeOfGame.CurrentQuestion];

    /// <summary>Notes the answer. A right one leads to the next question, and after the last to the first.</summary>
    public static void UpdateCurrentQuestionInQuestionListForCurrentGradeInGameData(string name, bool right)
    {
        var question = GetCurrentQuestionFormQuestionListForCurrentGradeInGameData();
        question.Name = name;
        if (right)
        {
            question.Completed++;
            GradeOfGame.CurrentQuestion = (GradeOfGame.CurrentQuestion + 1) % GradeOfGame.QuestionList.Count;
        }
        else
            question.WrongAttempts++;
        SaveCurrentGameData();
    }
}
