namespace Corvanta.Zadarid;

// How far the child has come in the level. Whoever is called away finds it so.
public abstract partial class InGame
{
    /// <summary>So many questions of the level have been answered, today or before.</summary>
    public static int Answered => Constants.CORRECT_ANSWER;

    /// <summary>With the last right answer, whenever the child leaves.</summary>
    public static bool IsWon => Constants.IS_CURRENT_GAME_COMPLETED;

    /// <summary>What the child has answered, today or before, in its own order.</summary>
    public IReadOnlyList<Question> Done
    {
        get
        {
            List<Question> done = [];
            var open = Agenda.ToList();
            // One that nobody knows any more was asked in its turn.
            foreach (var answer in Progress.QuestionList.Take(Math.Min(Answered, open.Count)))
            {
                var place = open.FindIndex(question => ((LevelQuestion)question).Id == answer.Name);
                done.Add(open[Math.Max(0, place)]);
                open.RemoveAt(Math.Max(0, place));
            }
            return done;
        }
    }

    /// <summary>The others.</summary>
    protected sealed override IEnumerable<Question> Due
    {
        get
        {
            var done = Done;
            return Agenda.Where(question => !done.Contains(question));
        }
    }

    // Also before the game is on stage.
    Data.Grade Progress => DataSystemUtility.LoadGameData(OpenedAs).GetGradeDataForCurrentGradeIndex();

    /// <summary>
    /// What was decided when the child first came to this level, for all its visits until the level is won: "did it begin
    /// with the lesson's word?"
    /// </summary>
    /// <param name="name">Of the game's own choice.</param>
    protected string Keep(string name, Func<string> decide)
    {
        var kept = Progress.Kept;
        if (kept.TryGetValue(name, out var known))
            return known;
        kept[name] = decide();
        DataSystemUtility.SaveGameData(OpenedAs, DataSystemUtility.LoadGameData(OpenedAs));
        return kept[name];
    }

    /// <summary>The same for codes, places and all else that is drawn by chance.</summary>
    protected T Draw<T>(Func<T> draw)
    {
        _ = int.TryParse(Keep("Seed", () => $"{Chance.Range(0, int.MaxValue)}"), out var seed);
        return RandomGenerator.Replay(seed, draw);
    }

    /// <summary>
    /// For a question that takes several deeds: the child has done this one, or has undone it. A later visit asks for it by
    /// <see cref="HasDone"/>, until the level is won.
    /// </summary>
    /// <param name="deed">A name of the game's own choice.</param>
    protected void Note(string deed, bool isDone = true)
    {
        if (isDone)
            Progress.Kept[deed] = "";
        else
            Progress.Kept.Remove(deed);
        DataSystemUtility.SaveGameData(OpenedAs, DataSystemUtility.LoadGameData(OpenedAs));
    }

    protected bool HasDone(string deed) => Progress.Kept.ContainsKey(deed);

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
        if (IsWon)
            return;
        Constants.IS_CURRENT_GAME_COMPLETED = true;
        DataSystem.SaveGameSession();
        ActivityProgressRecorder.RecordMinigameCompletion(OpenedAs);
    }
}
