/*
 * Sends what happens in a game, from its start through tutorial and questions to its end. The
 * start sets off a timer under the child and the game's name, and the end stops it to get the
 * duration, so the two must agree on both. Start, tutorial and mechanic events go out under the
 * child who is playing now, while questions and end take their child from the record. The About,
 * Difficulties and End helpers lay out the facts, which the senders splice into their property
 * lists.
 */
using Codes = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsEventCodes;
using Keys = Corvanta.Dovodizudud.AnalyticsSystem.AnalyticsKeyConstants;

namespace Corvanta.Dovodizudud.AnalyticsSystem;

// The events of a game. The game itself calls none of these, but its AnalyticsHandler and AnalyticsExtensions.
public sealed partial class AnalyticsManager
{
    public void AnalyticsGameEvent_GameStared(SessionData game)
    {
        Send(Codes.GameStarted, [Identity.DeviceType, .. About(game)]);
        // A second start of the same game by the same child replaces the timer, so the duration
        // counts from the latest start.
        timers.CreateAndStartTrackerForEvent(Own(Who, game.Game));
    }

    public void AnalyticsGameEvent_TutorialShown(SessionData game) =>
        Send(
            Codes.TutorialShown,
            [(Keys.Game, game.Game), (Keys.Pillars, game.Pillars), .. Difficulties(game), Identity.DeviceType]
        );

    public void AnalyticsGameEvent_MechanicUnderstood(SessionData game) =>
        Send(Codes.MechanicUnderstood, [(Keys.Pillars, game.Pillars), .. About(game), Identity.DeviceType]);

    /// <summary>An event for each question, all in one batch.</summary>
    public void AnalyticsGameEvent_GameQuestion(Data.AnalyticsData record, IEnumerable<Data.Question> questions)
    {
        var (who, game) = (Identity.Of(record), record.SessionData);
        // SendBatch adds no usual properties, so they are put in here, once for all questions.
        Property[] start =
        [
            .. who.Usual,
            (Keys.Game, game.Game),
            (Keys.Pillars, game.Pillars),
            (Keys.Subjects, game.Subject),
        ];
        SendBatch(
            who,
            questions.Select(each => EventTable.Of(Codes.GameQuestion, [.. start, .. About(each), Identity.DeviceType]))
        );
    }

    public void AnalyticsGameEvent_GameEnded(Data.AnalyticsData record)
    {
        var who = Identity.Of(record);
        // Zero if no timer runs for this child and game, as on a second call. Halves round to the
        // even number: 2.5 seconds give 2, and 3.5 give 4.
        var seconds = (int)MathF.Round(timers.GetAndStopTrackerForEvent(Own(who, record.SessionData.Game)));
        Send(who, Codes.GameEnded, End(record, seconds));
        // The question about the opening experience names no child, so it is asked only while the
        // record's child and email are still the playing ones.
        if (who == Who && OpeningExperienceSaveData.GetInstance().IsInOpeningExperience())
            AnalyticsEvent_OpeningExperienceGameEnded(record, seconds);
    }

    public void AnalyticsEvent_OpeningExperienceGameEnded(Data.AnalyticsData record, float duration) =>
        Send(Identity.Of(record), Codes.OpeningExperienceGameEnded, End(record, duration));

    static Property[] About(SessionData game) =>
        [
            (Keys.Game, game.Game),
            (Keys.Theme, game.Theme),
            (Keys.Pillars, game.Pillars),
            (Keys.Subjects, game.Subject),
            (Keys.Competencies, game.Competency),
            (Keys.Skills, game.Skill),
            (Keys.GameFunction, game.GameFunction),
            .. Difficulties(game),
            (Keys.Vocabulary, game.Vocabulary),
        ];

    static Property[] Difficulties(SessionData game) =>
        [
            (Keys.GameplayDifficulty, game.GameplayDifficulty),
            (Keys.DistractorDifficulty, game.DistractorDifficulty),
            (Keys.VocabularyDifficulty, game.VocabularyDifficulty),
        ];

    static Property[] About(Data.Question question) =>
        [
            (Keys.QuestionText, question.QuestionText),
            (Keys.Mechanic, question.Mechanic),
            (Keys.NoOfDistractors, question.NoOfDistractors),
            (Keys.QuestionCompleted, question.QuestionCompleted),
            (Keys.Attempts, question.Attempts),
            (Keys.DurationPerQuestion, question.DurationPerQuestionFirstGameCompletion),
            (Keys.Accuracy, question.Accuracy),
        ];

    /// <summary>
    /// The list is complete in itself and goes to the Send that prepends nothing. It spells out the
    /// usual properties because the grade in who.Usual has no upper limit, while the one here has.
    /// </summary>
    static Property[] End(Data.AnalyticsData record, object duration)
    {
        var who = Identity.Of(record);
        // GetChildGrade gives "0" or a number from "1" to "26", so the parse finds a number.
        // Below, "f" stays 6, while "g", which is 7, is reported as "0".
        var grade = int.Parse(AnalyticsUtils.GetChildGrade(who.Child));
        return
        [
            who.Profile,
            Identity.Session,
            who.Age,
            Identity.Platform,
            Identity.DeviceType,
            .. About(record.SessionData),
            (Keys.GameCompletions, record.GameCompletion),
            (Keys.BotCollected, record.BotCollected),
            (Keys.Duration, duration),
            (Keys.DurationGameCompletion, record.DurationGameCompletion),
            (Keys.DurationFirstLegitimateTap, record.DurationFirstLegitimateTap),
            (Keys.TapsScreen1, record.TapsForScreen1),
            new(Keys.Grade, grade <= 6 ? grade : "0"),
        ];
    }
}
