using System.Globalization;

namespace Corvanta.Dovodizudud.AnalyticsSystem;

/// <summary>
/// Every game's scene has one. The game tells it of its questions and of its end; it counts taps and times by itself.
/// <see cref="CompleteGame"/> is how the curriculum learns that a game was completed.
/// </summary>
public sealed class AnalyticsHandler : SessionRecorder<AnalyticsData, SessionAnalytics>
{
    bool hasSentQuestions;
    bool hasSentEnd;

    /// <param name="distractors">Joined with commas.</param>
    /// <param name="mechanic">"tap", "drag", "trace" or "song".</param>
    public void CreateQuestion(string questionText, string distractors, int noOfDistractors, string mechanic) =>
        Questions.Add(
            new()
            {
                QuestionText = questionText,
                Distractors = distractors,
                NoOfDistractors = noOfDistractors,
                Mechanic = mechanic,
            }
        );

    /// <inheritdoc cref="CreateQuestion(string, string, int, string)"/>
    public void CreateQuestion(Question question, string mechanic) =>
        CreateQuestion(
            question.Wanted.Text,
            string.Join(',', question.Others.Select(other => other.Text)),
            question.Others.Count,
            mechanic
        );

    public void StartQuestion() =>
        (SessionAnalytics.QuestionStartTime, SessionAnalytics.QuestionInteractionCount) = (Now, 0);

    /// <summary>For every answer, right or wrong.</summary>
    public void QuestionInteracted() => SessionAnalytics.QuestionInteractionCount++;

    /// <summary>The next question is timed from here, unless it is started.</summary>
    public void CompleteQuestion(int index, string? accuracy = "", int? manuallyTrackedTime = null)
    {
        Complete(index, manuallyTrackedTime).Attempts = SessionAnalytics.QuestionInteractionCount;
        SessionAnalytics.QuestionStartTime = Now;
        RecordAccuracy(index, accuracy);
    }

    /// <summary>Rounds to two decimals. What is no finite number counts as none.</summary>
    public void RecordAccuracy(int index, string? accuracy) =>
        Questions[index].Accuracy =
            float.TryParse(accuracy, NumberStyles.Float, CultureInfo.InvariantCulture, out var share)
            && float.IsFinite(share)
                ? ((float)Math.Round((double)share, 2)).ToString(CultureInfo.InvariantCulture)
                : "";

    /// <param name="answeredBefore">So many of the questions were answered in earlier visits.</param>
    public void CompleteGame(int answeredBefore = 0)
    {
        AnalyticsData?.SetBotCollected(
            Questions.Count > 0 && Questions.Count(each => each.QuestionCompleted == 0) <= answeredBefore
        );
        AnalyticsData?.SetDurationGameCompletion(SessionAnalytics.GameTime);
        AnalyticsData?.SetGameCompletion(true);
        TriggerGameQuestionEvents();
    }

    public void OnGameBackButton() => AnalyticsData?.SetGameCompletion(false);

    /// <summary>Only the first call sends them.</summary>
    public void TriggerGameQuestionEvents()
    {
        if (hasSentQuestions || AnalyticsData?.GetAllData() is not { } record)
            return;
        hasSentQuestions = true;
        AnalyticsManager.Instance.AnalyticsGameEvent_GameQuestion(record, Questions);
    }

    public void SessionDataLogger()
    {
        Log.Info($"SessionData : GameTime : {SessionAnalytics.GameTime}");
        Log.Info($"SessionData : ScreenTaps : {SessionAnalytics.ScreenTapCount}");
    }

    /// <summary>Only the first call sends it; the end of the scene is the last.</summary>
    public void TriggerGameEndedEvent()
    {
        if (hasSentEnd || AnalyticsData?.GetAllData() is not { } record)
            return;
        hasSentEnd = true;
        AnalyticsManager.Instance.AnalyticsGameEvent_GameEnded(record);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        AnalyticsData = Find.First<DataHandler>()?.GetAnalyticsData();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (AutoRecordOnSceneUnload)
            SessionDataLogger();
        TriggerGameEndedEvent();
    }
}
