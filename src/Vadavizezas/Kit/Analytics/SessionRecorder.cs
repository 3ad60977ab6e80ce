namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>Counts the taps and the time of one game, and writes them into a record with the game's questions.</summary>
public abstract class SessionRecorder<TRecord, TCounts> : Component
    where TRecord : SessionRecordHolder
    where TCounts : Dovodizudud.SessionAnalytics, new()
{
    public TCounts SessionAnalytics { get; } = new();

    /// <summary>Copies the questions and the duration into the record when the scene ends.</summary>
    public bool AutoRecordOnSceneUnload { get; set; } = true;

    /// <summary>A question's index is its place here.</summary>
    public List<Data.Question> Questions { get; } = [];

    /// <summary>Without one, nothing is recorded or reported.</summary>
    public TRecord? AnalyticsData { get; set; }

    protected static int Now => Dovodizudud.SessionAnalytics.Now;

    public void RecordTapsForScreen1() => AnalyticsData?.SetTapsForScreen1(SessionAnalytics.ScreenTapCount);

    public void RecordScreenTap() => SessionAnalytics.ScreenTapCount++;

    public void RecordLegitimateTap()
    {
        AnalyticsData?.SetDurationFirstLegitimateTap(SessionAnalytics.GameTime);
        InputController.OnObjectTapped -= RecordLegitimateTap;
    }

    public void RecordQuestions() => Questions.ForEach(question => AnalyticsData?.SetQuestion(question));

    public void RecordGameDuration() => AnalyticsData?.SetDurationOverall(SessionAnalytics.GameTime);

    protected override void OnCreated()
    {
        InputController.OnObjectTapped += RecordLegitimateTap;
        InputController.OnScreenTapped += RecordScreenTap;
    }

    protected override void OnDestroyed()
    {
        InputController.OnObjectTapped -= RecordLegitimateTap;
        InputController.OnScreenTapped -= RecordScreenTap;
        if (!AutoRecordOnSceneUnload)
            return;
        RecordQuestions();
        RecordGameDuration();
    }

    /// <summary>Marks it as completed, and answers it.</summary>
    protected Data.Question Complete(int index, int? manuallyTrackedTime)
    {
        var question = Questions[index];
        question.QuestionCompleted = 1;
        question.DurationPerQuestionFirstGameCompletion =
            manuallyTrackedTime ?? Now - SessionAnalytics.QuestionStartTime;
        return question;
    }
}
