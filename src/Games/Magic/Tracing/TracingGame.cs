using Corvanta.PerfectTracingTool;

namespace Corvanta.Games.Magic.Tracing;

/// <summary>What the treetops, the carpet and the city share: one letter or word after another is traced.</summary>
[NeedsLesson]
abstract class TracingGame : MiniGame
{
    readonly string builtIn;
    List<Question> questions = [];
    int number;
    int written;

    /// <param name="builtIn">The table of the <see cref="BuiltInWords"/>.</param>
    protected TracingGame(BaseAudioContainer sounds, string paper, PerfectTracingMain tracing, string builtIn)
        : base(sounds, paper)
    {
        (Tracing, this.builtIn) = (tracing, builtIn);
        tracing.OnSegmentComplete += Hit;
        tracing.ThisWordIsNotTracedAccurately += () => Miss();
        tracing.OnGoneOnAlone += TellToPull;
        tracing.OnComeNearer += Advance;
        tracing.OnLetterTraceComplete += KeepLetter;
    }

    protected PerfectTracingMain Tracing { get; }

    internal List<TraceWord> Words { get; private set; } = [];

    /// <summary>Those that were traced, in the child's order.</summary>
    protected IEnumerable<TraceWord> WordsDone => Done.Select(question => Words[questions.IndexOf(question)]);

    /// <summary>Who stands by, and watches the line grow.</summary>
    protected abstract Actor Companion { get; }

    protected override IEnumerable<Asset> Needs => [LivingWord.Sheet, .. PerfectTracingMain.Needs];

    public override IEnumerable<Question> Taught => questions;

    protected override string Mechanic => "trace";

    protected override float TimeToThink => Patience.Reading;

    protected override void Learn(Lesson lesson)
    {
        Tracing.Options = MenuScreen.Chosen ?? TracingOptions.Of(lesson.Game);
        questions = [.. lesson.Questions];
        Words = questions.ConvertAll(Read);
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
        Begin(questions[number = Words.IndexOf(word)]);
        yield return Offer(StartRoutine(TraceAndHear(word)), Tracing.Invite, Demonstrate);
        if (!Tracing.HasGoneOnAlone)
            PraiseChild();
        Analytics.RecordTapsForScreen1();
    }

    Story TraceAndHear(TraceWord word)
    {
        written = word.Written.Text.Index().Count(letter => HasDone(Writing(letter.Index)));
        yield return Tracing.InitTracing(word.Written, written);
        if (word.IsLong || !Tracing.PlaysLetterSounds)
            yield return Wait.For(Tracing.ScaleWholeWord());
    }

    // Each letter of a word is work enough.
    void KeepLetter()
    {
        if (Tracing.Segment == null)
            Right();
        else
            Note(Writing(written++));
    }

    string Writing(int letter) => $"Letter {letter} of {number}";

    void TakeBuiltInWords()
    {
        Log.Warning("The lesson has nothing to trace.", this);
        Words = BuiltInWords.Of(builtIn);
        questions = Words.ConvertAll(word => new Question(
            new Item(word.Written.Text, word.Written.Word, null, null),
            [],
            []
        ));
    }

    Beat Demonstrate() => Tracing.Demonstrate(Hand);
}
