namespace Corvanta.Zadarid;

// How far the child has come in the level. Whoever is called away finds it so.
public abstract partial class InGame
{
    LevelMark? mark;
    bool hasWon;

    /// <summary>So many questions of the level have been answered, today or before.</summary>
    public static int Answered => Constants.CORRECT_ANSWER;

    /// <summary>With the last right answer, whenever the child leaves.</summary>
    public static bool IsWon => Constants.IS_CURRENT_GAME_COMPLETED;

    // Also before the game is on stage.
    protected sealed override Bookmark Bookmark => mark ??= new(this);

    Data.Grade Progress => DataSystemUtility.LoadGameData(OpenedAs).GetGradeDataForCurrentGradeIndex();

    protected sealed override string NameOf(Question question) => ((LevelQuestion)question).Id;

    void TakeUpLevel()
    {
        var questions = LevelLength;
        var progress = Progress;
        if (progress.CurrentQuestion < 0 || progress.CurrentQuestion >= questions)
            progress.CurrentQuestion = 0;
        DataSystem.AddQuestionInQuestionListForCurrentGradeInGameData(questions);
        (Constants.NO_OF_CHALLENGES_IN_LEVEL, Constants.CORRECT_ANSWER, Constants.WRONG_ANSWER) = (
            questions,
            progress.CurrentQuestion,
            0
        );
        (Constants.IS_CURRENT_GAME_COMPLETED, JsonParser.wrongAnswerCounter) = (false, 0);
    }

    void Win()
    {
        hasWon = Constants.IS_CURRENT_GAME_COMPLETED = true;
        DataSystem.SaveGameSession();
        ActivityProgressRecorder.RecordMinigameCompletion(OpenedAs);
    }

    /// <summary>Stands in the child's saved game.</summary>
    sealed class LevelMark(InGame game) : Bookmark
    {
        public override IReadOnlyList<string> Answered =>
            [.. game.Progress.QuestionList.Take(InGame.Answered).Select(answer => answer.Name)];

        // What is done after the win belongs to no later visit. The next one may be loading already.
        public override Notebook Notes => game.hasWon ? base.Notes : game.Progress.Notes;

        public override void Save() =>
            DataSystemUtility.SaveGameData(game.OpenedAs, DataSystemUtility.LoadGameData(game.OpenedAs));

        public override void Clear()
        {
            game.Progress.CurrentQuestion = 0;
            base.Clear();
            Save();
        }
    }
}
