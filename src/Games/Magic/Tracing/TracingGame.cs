using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.PerfectTracingTool;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What the treetops, the carpet and the city share: one letter or word after another is traced.</summary>
[NeedsLesson]
abstract class TracingGame : MiniGame
{
    readonly string builtIn;
    bool isAccurate;

    /// <param name="builtIn">The table of the <see cref="BuiltInWords"/>.</param>
    protected TracingGame(BaseAudioContainer sounds, string paper, PerfectTracingMain tracing, string builtIn)
        : base(sounds, paper)
    {
        (Tracing, this.builtIn) = (tracing, builtIn);
        tracing.OnSegmentComplete += () => Analytics.QuestionInteracted();
        tracing.ThisWordIsNotTracedAccurately += Stray;
    }

    protected PerfectTracingMain Tracing { get; }

    internal List<TraceWord> Words { get; private set; } = [];

    /// <summary>Who stands by, and watches the line grow.</summary>
    protected abstract Actor Companion { get; }

    protected override void Learn(Lesson lesson)
    {
        Tracing.Options = TracingOptions.Of(lesson.Game);
        Words = [.. lesson.Questions.Select(Read)];
        foreach (var question in lesson.Questions)
            Analytics.CreateQuestion(question, mechanic: "trace");
        if (Words.Count == 0)
            TakeBuiltInWords();
    }

    protected override void Update()
    {
        if (Tracing.Segment != null)
            Companion.LookAt(Tracing.Marker.Object.Position.AsVector2());
        else
            Companion.Gaze = default;
    }

    /// <summary>What there is to trace in a question.</summary>
    protected abstract TraceWord Read(Question question);

    /// <summary>The child's turn, until it has heard what it has written.</summary>
    protected Story Trace(TraceWord word)
    {
        isAccurate = true;
        Analytics.StartQuestion();
        yield return Ask(StartRoutine(TraceAndHear(word)), Invite, Demonstrate);
        Lesson.Game.ApplyMechanicUnderstood();
        Analytics.CompleteQuestion(Words.IndexOf(word), isAccurate ? "1" : "0");
    }

    Story TraceAndHear(TraceWord word)
    {
        yield return Tracing.InitTracing(word.Written);
        if (word.IsLong || !Tracing.PlaysLetterSounds)
            yield return Wait.For(Tracing.ScaleWholeWord());
    }

    void TakeBuiltInWords()
    {
        Log.Warning("The lesson has nothing to trace.", this);
        Words = BuiltInWords.Of(builtIn);
        foreach (var word in Words)
            Analytics.CreateQuestion(word.Written.Text, distractors: "", noOfDistractors: 0, mechanic: "trace");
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
