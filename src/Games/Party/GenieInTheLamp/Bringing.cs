using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>Somebody asks for one of a few things, and the child brings it to him.</summary>
/// <param name="look">Whose takes of the sounds are heard; none for the genie's.</param>
public abstract class Bringing(string? look, string paper) : MiniGame(new AudioDB<Sounds>(look), paper)
{
    const int MostThings = 4;
    const float IntoHands = 0.2f;

    readonly List<Answer> answers = [];
    Routine? telling;
    Answer wanted = null!;

    public override IEnumerable<Question> Taught => Lesson.InTurn();

    protected override string Mechanic => "drag";

    protected override float TimeToThink => Lesson.GuiseOfAnswers == Guise.Text ? Patience.Reading : base.TimeToThink;

    private protected LetterColours Colours { get; } = new();

    private protected IReadOnlyList<Answer> Answers => answers;

    private protected abstract Host Host { get; }

    /// <summary>What he wants, for all to see.</summary>
    private protected abstract Emblem Wish { get; }

    /// <summary>The papers that the things are printed on, and where they begin.</summary>
    private protected abstract (Sprite Sheet, Sprite Glow) Paper { get; }

    private protected abstract Vector2 Origin { get; }

    /// <summary>For a word or a picture.</summary>
    private protected virtual float RoomOnPaper => 1.6f;

    private protected virtual Answer Wrap(Item item, Emblem emblem) => new(item, emblem, Paper);

    protected override void Learn(Lesson lesson) => Colours.Take(lesson.Colours);

    /// <summary>He asks for something, and the things appear.</summary>
    private protected abstract Story Demand(Question question, bool isFirst);

    /// <summary>It is the right one.</summary>
    private protected abstract Story Receive(Answer answer, int number);

    /// <summary>It is another one, and nobody minds.</summary>
    private protected abstract Beat Wonder(Answer answer);

    /// <summary>Before he asks for the next one.</summary>
    private protected virtual Story TakeBreak(int number)
    {
        yield break;
    }

    private protected Story AskForAll()
    {
        foreach (var (number, question) in NumberedQuestions)
        {
            LayOut(question);
            using (InputController.Disabled)
                yield return Wait.For(Demand(question, isFirst: number == 0));

            answers.ForEach(answer => answer.Wake());
            yield return Offer(question.Wanted, answers, Shimmer, () => Hand.Drag(wanted, HandsOf(Host)));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            Right();

            using (InputController.Disabled)
            {
                yield return wanted.Object.MoveTo(HandsOf(Host), IntoHands);
                yield return Wait.For(Receive(wanted, number));
            }
            answers.ForEach(answer => answer.Object.Destroy());
            answers.Clear();
            if (number < Agenda.Count - 1)
                yield return Wait.For(TakeBreak(number));
        }
    }

    /// <summary>One after another, so that the child looks at each.</summary>
    private protected Beat Shimmer() => StartRoutine(Shimmering());

    /// <summary>What he says when he is touched: once at a time, and never while he is busy.</summary>
    private protected void Tell(Story words)
    {
        telling?.Stop();
        Excuse();
        telling = StartRoutine(words);
    }

    /// <summary>His own words, and the next time the guide's.</summary>
    private protected Beat Regret() =>
        Misses % 2 == 0 ? Guide.Say(Moment.Miss) : Say(Sounds.Dialogue_GenieWrong, insteadOf: Moment.Miss);

    void LayOut(Question question)
    {
        var items = question.Answers(MostThings - 1);
        var letters = items.Max(item => item.Text.Length);
        foreach (var item in items)
        {
            var emblem = new Emblem(Colours, RoomOnPaper, Answer.Order + 2) { Letters = letters };
            var answer = Put($"Answer {item.Text}", Wrap(item, emblem), Origin);
            emblem.Show(item, Lesson.GuiseOfAnswers, Lesson.IsColourCoded);
            answer.Object.LocalScale = default;
            answer.DropTarget = Host.Hands;
            answer.Lifted += () => Lift(answer);
            answer.LetGo += PutDown;
            answer.Sleep();
            answers.Add(answer);
        }
        wanted = answers.Find(answer => answer.Means == question.Wanted)!;
    }

    void Lift(Answer answer)
    {
        telling?.Stop();
        Host.Watch(answer.Object);
        Sounds.SFX_DragGlow.Play();
    }

    void PutDown()
    {
        Host.Watch(null);
        Sounds.SFX_DragGlow.FadeOut(0.2f);
    }

    // First both are heard, the thing and what he wants.
    protected override Story Refuse(CarriedAnswer answer)
    {
        Guide.Note(Moment.Miss);
        yield return answer.Object.MoveTo(HandsOf(Host), IntoHands);
        yield return answer.Read();
        yield return Wish.Read();
        yield return Wonder((Answer)answer);
        if (Misses == 1)
            yield return Wish.Read();
    }

    protected override Story SendHome(CarriedAnswer answer)
    {
        yield return answer.FlyHome();
        yield return Wait.All([.. answers.Where(other => other.Help == Help.StepBack).Select(other => other.Vanish())]);
    }

    static Vector2 HandsOf(Host host) => host.Hands.Position.AsVector2();

    Story Shimmering()
    {
        foreach (var answer in answers.Where(answer => answer.Object.IsOn).OrderBy(answer => answer.Object.Position.X))
        {
            Sounds.SFX_ScaleUp.Play();
            answer.Pulse();
            yield return Wait.Seconds(0.35f);
        }
    }
}
