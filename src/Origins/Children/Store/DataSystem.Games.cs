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

    /// <summary>What a game keeps in a record of its own, for the child's other devices too. Change it, and save it at once.</summary>
    public static T GetRecord<T>()
        where T : class, new() => Records.GetGameData<T>();

    public static void SaveRecord<T>(T record)
        where T : class, new() => Records.Save(record);

    public static void SaveCurrentGameData() => SaveCurrentGameData(CurrentGame.Name);

    public static void SaveCurrentGameData(string gameName) => DataSystemUtility.SaveGameData(gameName, CurrentGame);

    /// <summary>The child has begun this game, in whatever grade.</summary>
    public static bool HasPlayed(string gameName) =>
        DataSystemUtility.LoadGameData(gameName).GradeList.Exists(grade => grade.Started > 0);

    /// <summary>It climbs by itself, and the child has not begun the level that comes now.</summary>
    public static bool HasNewLevel(string gameName) =>
        IsThisGameStemGame(gameName)
        && DataSystemUtility.LoadGameData(gameName).GetGradeDataForCurrentGradeIndex().Started == 0;

    /// <summary>The level was won once more, and begins anew.</summary>
    public static void SaveGameSession()
    {
        GradeOfGame.Completed++;
        GradeOfGame.CurrentQuestion = 0;
        GradeOfGame.Notes.Clear();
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

    /// <summary>
    /// Notes the answer. Those that were right stand first, in the child's order; after the last one it begins anew.
    /// </summary>
    public static void UpdateCurrentQuestionInQuestionListForCurrentGradeInGameData(string name, bool right)
    {
        var (questions, next) = (GradeOfGame.QuestionList, GradeOfGame.CurrentQuestion);
        var place = PlaceOf(name, questions, next);
        var question = questions[place];
        question.Name = name;
        if (right)
        {
            question.Completed++;
            (questions[place], questions[next]) = (questions[next], question);
            GradeOfGame.CurrentQuestion = (next + 1) % questions.Count;
        }
        else
            question.WrongAttempts++;
        SaveCurrentGameData();
    }

    // A new question takes a place that nothing stands in, if there is one.
    static int PlaceOf(string name, List<Data.Question> questions, int from)
    {
        var own = questions.FindIndex(from, question => question.Name == name);
        var free = questions.FindIndex(from, question => question is { Completed: 0, WrongAttempts: 0 });
        return own >= 0 ? own
            : free >= 0 ? free
            : from;
    }
}
