using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>A game in which one big thing is tapped: once for each beat or sound of a word, or as often as a number says.</summary>
/// <param name="look">Whose takes of the sounds are heard.</param>
public abstract class BeatGame(string look, string paper) : MiniGame(new AudioDB<Sounds>(look), paper)
{
    Routine? telling;
    bool hasTapped;
    int doneBefore;

    /// <summary>What this game asks of its lesson, without questions that cannot be tapped.</summary>
    public IReadOnlyList<Question> Words { get; private set; } = [];

    private protected abstract CentralObject Central { get; }

    public override IEnumerable<Question> Taught => Words;

    // One tap too many is answered, and tells nothing of what the child knows.
    protected override float? Share(Question question) => null;

    /// <summary>Those that are still to be tapped, each with its number.</summary>
    protected IEnumerable<(int Number, Question Word)> WordsDue => Words.Index().Skip(doneBefore);

    protected override void Learn(Lesson lesson)
    {
        Words = [.. lesson.Questions.Where(IsPlayable)];
        doneBefore = Done.Count;
    }

    protected virtual bool IsPlayable(Question question) => question.Parts.Count > 0;

    /// <summary>Waits while the child taps its way through a story.</summary>
    protected Beat AskForTaps(Story answers) => Ask(StartRoutine(Awaiting(answers)), Central.Call, ShowHand);

    /// <summary>Until the next tap. One that came while the last was still being answered counts, too.</summary>
    protected Beat NextTap()
    {
        Central.Renew();
        return Wait.Until(() => Central.IsTapped);
    }

    /// <summary>The child's tap counts, and mostly the last one is the answer.</summary>
    /// <param name="tap">The first is 0.</param>
    protected void CountTap(int tap, int taps)
    {
        TakeTap();
        Hit();
        if (!hasTapped)
            Analytics.RecordLegitimateTap();
        hasTapped = true;
        if (tap < taps - 1)
            Note(Tapping(tap));
        else
            OnLastTap();
    }

    /// <summary>This tap came at an earlier visit.</summary>
    protected bool HasCounted(int tap) => HasDone(Tapping(tap));

    /// <summary>Each brings the child further, whether it is asked a question or not.</summary>
    protected void TakeTap()
    {
        telling?.Stop();
        FallSilent();
        Central.TakeTap();
        Advance();
    }

    /// <summary>Whoever taps while it is still being told what to do has understood, and hears no more of it.</summary>
    protected void Begin(int number, Story told)
    {
        Guide.Note(Moment.Task);
        Begin(Words[number]);
        telling = StartRoutine(told);
    }

    /// <summary>
    /// A figure says what there is to do. The second time the guide does, in words of its own, and to whoever comes back.
    /// </summary>
    protected Beat Introduce(int number) =>
        !HasBegun ? Say(Sounds.Intro)
        : number == 1 || number == doneBefore ? Guide.Say(Moment.Task)
        : Wait.Frame;

    protected virtual void OnLastTap() => CompleteWord();

    protected void CompleteWord()
    {
        if (Done.Count == 0)
            Analytics.RecordTapsForScreen1();
        Right();
    }

    string Tapping(int tap) => $"Tap {tap} of {Done.Count}";

    Story Awaiting(Story answers)
    {
        Central.TakeTap();
        Central.IsAwaited = true;
        yield return Wait.For(answers);
        Central.IsAwaited = false;
    }

    Beat ShowHand() => Hand.Tap(Central.Object.Child("Middle") ?? Central.Object);
}
