using Corvanta.Dovodizudud.AnalyticsSystem;

namespace Corvanta.Dovodizudud;

/// <summary>
/// Records a game in a file that outlasts the run. It reports nothing, and the curriculum does not hear of it: that takes
/// the handler that every game has.
/// </summary>
public sealed class AnalyticsHandler : SessionRecorder<Vadavizeza.Analytics.AnalyticsData, SessionAnalytics>
{
    /// <param name="distractors">Joined with commas.</param>
    public void CreateQuestion(string questionText, string distractors, int noOfDistractors) =>
        Questions.Add(
            new()
            {
                QuestionText = questionText,
                Distractors = distractors,
                NoOfDistractors = noOfDistractors,
            }
        );

    public void StartQuestion() => SessionAnalytics.QuestionStartTime = Now;

    /// <summary>The next question must be started, or its time counts from the start of the program.</summary>
    public void CompleteQuestion(int index, double accuracy, int? manuallyTrackedTime = null)
    {
        Complete(index, manuallyTrackedTime);
        SessionAnalytics.QuestionStartTime = 0;
        RecordAccuracy(index, accuracy);
    }

    /// <summary>Rounds to two decimals.</summary>
    public void RecordAccuracy(int index, double accuracy) =>
        Questions[index].AccuracyFirstGameCompletion = (float)Math.Round(accuracy, 2);

    public void CompleteGame()
    {
        AnalyticsData?.SetDurationGameCompletion(SessionAnalytics.GameTime);
        AnalyticsData?.SetGameCompletion(true);
    }
}
