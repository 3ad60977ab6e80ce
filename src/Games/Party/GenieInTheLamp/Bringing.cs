using System.Globalization;
using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>Somebody asks for one of a few things, and the child brings it to him.</summary>
/// <param name="look">Whose takes of the sounds are heard; none for the genie's.</param>
public abstract class Bringing(string? look, string paper) : MiniGame(new AudioDB<Sounds>(look), paper)
{
    const int MostThings = 4;
    const float UntilItGoesByItself = 8;

    readonly List<Answer> answers = [];
    Routine? goingByItself;
    Routine? telling;
    Answer wanted = null!;
    bool isFound;
    int misses;

    private protected LetterColours Colours { get; } = new();

    private protected IReadOnlyList<Answer> Answers => answers;

    private protected abstract Host Host { get; }

    /// <summary>What he wants, for all to see.</summary>
    private protected abstract Emblem Wish { get; }

    /// <summary>The papers that the things are printed on, and where they begin.</summary>
    private protected abstract (Sprite Sheet, Sprite Glow) Paper { get; }

    private protected abstract Vector2 Origin { get; }

    protected override void Learn(Lesson lesson)
    {
        Colours.Take(lesson.Colours);
        foreach (var question in lesson.Questions)
            Analytics.CreateQuestion(question, mechanic: "drag");
    }

    /// <summary>He asks for something, and the things appear.</summary>
    private protected abstract Story Demand(Question question, bool isFirst);

    /// <summary>It is the right one.</summary>
    private protected abstract Story Receive(Answer answer, int number);

    /// <summary>It is another one, and nobody minds.</summary>
    private protected abstract Beat Wonder(Answer answer);

    private protected Story AskForAll()
    {
        foreach (var (number, question) in Lesson.Questions.Index())
        {
            LayOut(question);
            using (InputController.Disabled)
                yield return Wait.For(Demand(question, isFirst: number == 0));

            Analytics.StartQuestion();
            yield return Offer(Wait.Until(() => isFound), Shimmer, ShowTheWay);
            Analytics.QuestionInteracted();
            Analytics.CompleteQuestion(number, Accuracy(question));
            if (number == 0)
                Analytics.RecordTapsForScreen1();

            telling?.Stop();
            using (InputController.Disabled)
                yield return Wait.For(Receive(wanted, number));
            answers.ForEach(answer => answer.Object.Destroy());
        }
        answers.Clear();
    }

    /// <summary>One after another, so that the child looks at each.</summary>
    private protected Beat Shimmer() => StartRoutine(Shimmering());

    /// <summary>What he says when he is touched: once at a time, and never while he is busy.</summary>
    private protected void Tell(Story words)
    {
        telling?.Stop();
        telling = StartRoutine(words);
    }

    /// <summary>His own words, and the next time the guide's.</summary>
    private protected Beat Regret()
    {
        if (misses % 2 == 0)
        {
            Miss();
            return Guide.Finishes();
        }
        Analytics.QuestionInteracted();
        return Say(Sounds.Dialogue_GenieWrong);
    }

    void LayOut(Question question)
    {
        (isFound, misses) = (false, 0);
        answers.Clear();
        List<StandardCurriculumData> items = [.. question.Others.Take(MostThings - 1), question.Wanted];
        items.Shuffle();
        foreach (var item in items)
        {
            var emblem = new Emblem(Colours, 1.6f, Answer.Order + 2);
            var answer = Put($"Answer {item.Text}", new Answer(emblem, Paper), Origin);
            emblem.Show(item, Lesson.GuiseOfAnswers, Lesson.IsColourCoded);
            answer.Object.LocalScale = default;
            answer.Role = item == question.Wanted ? CueRole.Wanted : CueRole.Wrong;
            answer.DropTarget = Host.Hands;
            answer.Lifted += Lift;
            answer.LetGo += _ => PutDown();
            answer.Brought += Judge;
            answers.Add(answer);
            if (item == question.Wanted)
                wanted = answer;
        }
    }

    void Lift(Answer answer)
    {
        Host.Watch(answer.Object);
        Sounds.SFX_DragGlow.Play();
    }

    void PutDown()
    {
        Host.Watch(null);
        Sounds.SFX_DragGlow.FadeOut(0.2f);
    }

    void Judge(Answer answer)
    {
        goingByItself?.Stop();
        telling?.Stop();
        if (answer == wanted)
            isFound = true;
        else
            StartRoutine(Refuse(answer));
    }

    Story Refuse(Answer answer)
    {
        using (InputController.Disabled)
        {
            misses++;
            yield return answer.Read();
            yield return Wonder(answer);
            Sounds.SFX_FlyBack.Play();
            yield return answer.FlyHome();
            Sounds.SFX_ObjectsLand.Play();
            answer.Dim();
            if (misses == 1)
                yield return Wish.Read();
            else if (misses == 2)
                wanted.Shine();
            else
                yield return Wait.All([.. answers.Where(other => other != wanted).Select(other => other.Vanish())]);
        }
        if (misses > 2)
            goingByItself = StartRoutine(GoByItself());
    }

    // Only the right one is left. After a while it sets out alone.
    Story GoByItself()
    {
        yield return Wait.Seconds(UntilItGoesByItself);
        yield return Wait.Until(() => InputController.InputAvailable);
        InteractableObject.ResetCurrentObject();
        using (InputController.Disabled)
            yield return wanted.Object.JumpTo(Host.Hands.Position, 0.8f, 0.7f);
        isFound = true;
    }

    Routine ShowTheWay() => StartRoutine(ShowingTheWay());

    // The hand carries it over, and it comes back for the child to do the same.
    Story ShowingTheWay()
    {
        try
        {
            yield return Hand.Drag(wanted, Host.Hands.Position.AsVector2(), moved: wanted.Follow);
        }
        finally
        {
            if (!isFound && !Input.IsPressed)
            {
                Sounds.SFX_FadeIn.Play();
                wanted.FlyHome();
            }
        }
    }

    Story Shimmering()
    {
        foreach (var answer in answers.Where(answer => answer.Object.IsOn).OrderBy(answer => answer.Object.Position.X))
        {
            Sounds.SFX_ScaleUp.Play();
            answer.Pulse();
            yield return Wait.Seconds(0.35f);
        }
    }

    string Accuracy(Question question) =>
        Math.Max(0, 1 - misses / (question.Others.Count + 1f)).ToString(CultureInfo.InvariantCulture);
}
