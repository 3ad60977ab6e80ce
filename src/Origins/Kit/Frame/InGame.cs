using Corvanta.Utilities.FuePellix;

namespace Corvanta.Zadarid;

/// <summary>
/// The storyboard of a game of the classic half: a <see cref="PlayedGame"/> behind clouds, with the words of the child's
/// grade and its saved game. Its story begins with <see cref="Enter"/>, asks the <see cref="Questions"/>, and ends with
/// <see cref="PlayedGame.Finish"/>.
/// </summary>
/// <param name="name">Its saved game is called after it: "GameSavedDataWormy.xml".</param>
/// <param name="sounds">Its table, as in <c>new AudioDB&lt;WormyAudioDB&gt;()</c>.</param>
/// <param name="table">Where its questions stand. Most games share theirs.</param>
[NeedsClassicChild]
public abstract partial class InGame(string name, BaseAudioContainer? sounds = null, string table = WordLevel.Shared)
    : PlayedGame(sounds)
{
    const float SecondsBeforeReport = 2;

    CloudTransitionHandlerInUICanvas clouds = null!;
    WordLevel? level;
    WordPair? asked;

    /// <summary>All that is asked in the child's grade. It is there before anybody is put on stage.</summary>
    public WordLevel Level => level ??= new(table, DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade);

    public BackToWorld Back { get; private set; } = null!;

    public GetSavedXmlData SavedGame { get; private set; } = null!;

    /// <summary>Nobody has shown the child yet how this game is played.</summary>
    public static bool IsFirstVisit => Constants.LAUNCH_FUE;

    /// <summary>So many of the grade's questions make a level.</summary>
    protected virtual int LevelLength => Level.Questions.Count;

    /// <summary>One after the other, from where the child left off. Each counts as answered when the next is asked for.</summary>
    protected IEnumerable<WordPair> Questions
    {
        get
        {
            foreach (var question in Level.Questions.Take(LevelLength).Skip(Constants.CORRECT_ANSWER).ToList())
            {
                asked = question;
                yield return question;
                Right();
            }
        }
    }

    protected sealed override IEnumerable<Asset> CommonNeeds =>
        [.. base.CommonNeeds, .. CloudTransitionHandlerInUICanvas.Needs, Level];

    protected sealed override WayOut CastHalf(Canvas buttons)
    {
        Constants.CURRENT_GAME_SCENE = OpenedAs;
        DataSystem.CURRENT_ACTIVITY = DataSystem.ACTIVITY_GAME;
        DataSystem.SetCurrentGameData(OpenedAs);
        SavedGame = new($"GameSavedData{name}.xml");
        Constants.LAUNCH_FUE = Constants.SHOW_FUE && !SavedGame.GetFueStatus();
        TakeUpLevel();
        Put("Volumes", new ChildsVolumes());
        clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
        return Back = BackToWorld.PutOn(buttons, clouds);
    }

    /// <summary>The clouds drift away. Without anything to ask they stay, and the child is taken back.</summary>
    protected Beat Enter()
    {
        if (Level.Questions.Count > 0)
            return clouds.ClearCloud();
        Log.Warning($"{OpenedAs} has no questions.");
        Back.Leave();
        return Wait.Until(() => false);
    }

    /// <summary>The question is answered, which is kept at once: a child may leave before the next one.</summary>
    protected void Right()
    {
        if (asked != null)
            Right(asked);
        asked = null;
    }

    /// <summary>For a game that asks several questions at a time.</summary>
    protected static void Right(WordPair question)
    {
        JsonParser.UpdateAnswer(question, right: true);
        AnalyticsSystemManager.LogAnalyticsPropertiesGameStepCompleted?.Invoke($"{question.Number}");
    }

    /// <summary>
    /// Pellix comes up from below, says a line of the game, and goes. The game names <see cref="GuidingPellix.AtStart"/>
    /// among its needs, or AtEnd.
    /// </summary>
    /// <param name="state">Waving, or <see cref="InGameFuePellix.PELLIX_STATE_END_FUE"/>: cheering.</param>
    protected Beat ShowFuePellix<T>(T line, int state = InGameFuePellix.PELLIX_STATE_START_FUE)
        where T : struct, Enum
    {
        if (line.GetConfig()?.audio is not { } words)
            return Say(line);
        var hasGone = false;
        InGameFuePellix.ShowFuePellix(state, words, true, 0, 1, this, () => hasGone = true);
        return Wait.Until(() => hasGone);
    }

    /// <summary>The child knows by now how the game is played.</summary>
    protected void UpdateFueStatus()
    {
        Constants.LAUNCH_FUE = false;
        SavedGame.SetString("1", GetSavedXmlData.FUE_STATUS);
    }

    protected override void OnCreated()
    {
        clouds.TakeOver();
        CallAfter(nameof(ReportStart), SecondsBeforeReport);
    }

    protected override void OnDestroyed() => AnalyticsSystemManager.LogAnalyticsPropertiesGameEnded?.Invoke();

    protected sealed override void OnMissed()
    {
        if (asked != null)
            JsonParser.UpdateAnswer(asked, right: false);
    }

    protected sealed override void OnUnderstood() =>
        AnalyticsSystemManager.LogAnalyticsPropertiesGameMechanicsUnderstood?.Invoke();

    protected sealed override void OnCompleted()
    {
        Constants.IS_CURRENT_GAME_COMPLETED = true;
        DataSystem.SaveGameSession();
        ActivityProgressRecorder.RecordMinigameCompletion(OpenedAs);
    }

    // A level that was played to its end begins anew.
    void TakeUpLevel()
    {
        var grade = DataSystem.GetCurrentGameData()!.GetGradeDataForCurrentGradeIndex();
        var questions = LevelLength;
        if (grade.CurrentQuestion < 0 || grade.CurrentQuestion >= questions)
            grade.CurrentQuestion = 0;
        DataSystem.AddQuestionInQuestionListForCurrentGradeInGameData(questions);
        (Constants.NO_OF_CHALLENGES_IN_LEVEL, Constants.CORRECT_ANSWER, Constants.WRONG_ANSWER) = (
            questions,
            grade.CurrentQuestion,
            0
        );
        (Constants.IS_CURRENT_GAME_COMPLETED, JsonParser.wrongAnswerCounter) = (false, 0);
    }

    [Operation]
    static void ReportStart() => AnalyticsSystemManager.LogAnalyticsPropertiesGameStarted?.Invoke();
}
