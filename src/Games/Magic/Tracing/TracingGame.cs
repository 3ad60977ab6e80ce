using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.PerfectTracingTool;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What the treetops, the carpet and the city share: one letter or word after another is traced.</summary>
[NeedsLesson]
abstract class TracingGame : MiniGame
{
    bool isAccurate;

    protected TracingGame(BaseAudioContainer sounds, string paper, PerfectTracingMain tracing)
        : base(sounds, paper)
    {
        Tracing = tracing;
        tracing.OnSegmentComplete += () => Analytics.QuestionInteracted();
        tracing.ThisWordIsNotTracedAccurately += Stray;
    }

    protected PerfectTracingMain Tracing { get; }

    internal List<TraceWord> Words { get; private set; } = [];

    protected override void Learn(Lesson lesson)
    {
        Words = [.. lesson.Questions.Select(Read)];
        Tracing.Options = TracingOptions.Of(lesson.Game);
        foreach (var question in lesson.Questions)
            Analytics.CreateQuestion(question, mechanic: "trace");
    }

    /// <summary>What there is to trace in a question.</summary>
    protected abstract TraceWord Read(Question question);

    /// <summary>The child's turn, until the last letter has been heard.</summary>
    protected Story Trace(TraceWord word)
    {
        isAccurate = true;
        Analytics.StartQuestion();
        yield return Ask(Tracing.InitTracing(word.Written), Invite, Demonstrate);
        Lesson.Game.ApplyMechanicUnderstood();
        if (word.IsLong || !Tracing.PlaysLetterSounds)
            yield return Wait.For(Tracing.ScaleWholeWord());
        Analytics.CompleteQuestion(Words.IndexOf(word), isAccurate ? "1" : "0");
    }

    void Stray()
    {
        isAccurate = false;
        Miss();
    }

    Beat Invite()
    {
        Lesson.Game.ApplyTutorialShown();
        return Tracing.Invite();
    }

    Beat Demonstrate() => Tracing.Demonstrate(Hand);
}
