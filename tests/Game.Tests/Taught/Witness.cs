using Corvanta.Zadarid;

namespace Corvanta.Game.Tests;

/// <summary>Sits through a play from its first frame on, and notes what a child would miss.</summary>
sealed class Witness
{
    const int FramesBetweenLooks = Clock.FramesPerSecond / 10;

    readonly PlayedGame game;
    readonly List<Question> questions;
    readonly Teaching teaching;
    readonly Deeds deeds;
    readonly Company company;
    readonly Pointing pointing = new();
    readonly Sentences sentences = new();
    readonly double beganAt = Clock.Time;
    double endedAt;

    public Witness(PlayedGame game)
    {
        (this.game, questions, company) = (game, [.. game.Taught], new Company(game.Guide));
        teaching = new Teaching(game, questions, withPictures: game is InGame);
        deeds = new Deeds(() => (game as MiniGame)?.Analytics.SessionAnalytics.QuestionInteractionCount ?? 0);
        // Before the game hears of a press, and after all that it does in a frame.
        // To steer a worm is no answer yet.
        if (game is MiniGame)
            Theatre.Current.On(FrameStage.Tasks, deeds.Watch);
        Theatre.Current.On(FrameStage.EndOfFrame, Look);
    }

    public List<string> Report() =>
        [
            .. QuestionsNotPut(),
            .. teaching.Faults(),
            .. deeds.Faults(),
            .. company.Faults,
            .. pointing.Faults,
            .. sentences.Faults,
        ];

    void Look()
    {
        if (game.IsLeaving)
            return;
        endedAt = Clock.Time;
        teaching.Look();
        deeds.Note(teaching.IsHeard);
        sentences.Listen(game.Guide);
        pointing.Look();
        if (Clock.Frame % FramesBetweenLooks == 0)
            company.Look(teaching.IsHeard, FramesBetweenLooks * Clock.UnscaledDelta);
    }

    IEnumerable<string> QuestionsNotPut()
    {
        if (questions is [])
            yield return "There is nothing to be taught.";
        if (game is InGame && InGame.Answered < questions.Count)
            yield return $"Only {InGame.Answered} of {questions.Count} questions have been put.";
        if (game is not MiniGame newer)
            yield break;
        foreach (var (place, question) in questions.Take(game.TimesAsked).Index())
            if (newer.Analytics.Questions.ElementAtOrDefault(place) is not { QuestionCompleted: 1 } put)
                yield return $"Question {place + 1}, \"{question}\", is not put.";
            else if (put.DurationPerQuestionFirstGameCompletion >= endedAt - beganAt)
                yield return $"Question {place + 1}, \"{question}\", has been completed, but never started.";
    }
}
