using Sounds = Corvanta.Games.Beetles.CleanBotGame.CleanbotAudioDB;

namespace Corvanta.Games.Beetles.CleanBotGame;

/// <summary>A helper comes in and asks for one thing after the other. The child finds each on a line and brings it.</summary>
public abstract partial class CleaningGame(BaseAudioContainer sounds, string paper) : MiniGame(sounds, paper)
{
    // Who is coming? The camera looks, and follows the helper in.
    const float CloseUp = 3.6f;
    static readonly Vector2 atDoor = new(-2.1f, -0.7f);

    readonly List<Hanging> things = [];
    readonly List<Question> order = [];
    Hanging? asked;
    Routine? talk;
    int helperTaps;

    public override IEnumerable<Question> Taught => order;

    protected override string Mechanic => "drag";

    private protected IReadOnlyList<Hanging> Things => things;

    private protected Camera View { get; } = new();

    private protected abstract Actor Helper { get; }

    /// <summary>Where the helper stands while it asks.</summary>
    private protected abstract Vector2 HelperPlace { get; }

    /// <summary>Where it looks at what it has been brought.</summary>
    private protected abstract Vector2 CheckPlace { get; }

    private protected abstract Hanging Hang(Item word, Vector2 place);

    /// <summary>Folds the door away, or back.</summary>
    private protected abstract Tween TurnDoor(bool isOpen);

    /// <summary>Says only what is wanted.</summary>
    private protected abstract Story SayWord(Item word);

    /// <summary>Writes down what is wanted, for a child that has brought something else; or nothing any more.</summary>
    private protected virtual void Write(Item? word) { }

    /// <summary>The helper compares what it has been brought with its word.</summary>
    private protected virtual Story Check(Item word)
    {
        yield break;
    }

    /// <summary>What becomes of the right thing, for which the child is praised. So many have been brought before.</summary>
    private protected abstract Story TakeCareOf(Hanging thing, int number);

    /// <summary>
    /// The same for what was brought at an earlier visit: there it is. What the child still has to do with it, it finds on
    /// the line.
    /// </summary>
    private protected abstract void PutAway(Hanging thing, int number);

    private protected abstract Story Celebrate();

    /// <summary>By the name that the sound has in the table of the robot.</summary>
    private protected abstract void Ring(Sounds sound);

    private protected abstract Beat Speak(Sounds line);

    private protected abstract void FadeOut(Sounds sound);

    protected override void Learn(Lesson lesson)
    {
        foreach (var (place, word) in lesson.Wanted.Index())
        {
            var hook = WashingLine.Hook(place, lesson.Questions.Count);
            var thing = Put($"Thing {word.Text}", Hang(word, hook), hook);
            thing.Object.LocalScale = default;
            thing.Touched += Name;
            thing.Offered += Take;
            Put("Peg", new SpriteRenderer(WashingLine.Peg) { Order = 4 }, hook);
            things.Add(thing);
        }
        order.AddRange(Draw(() => GameUtils.ShuffleList(lesson.Questions)));
        foreach (var (number, question) in Done.Index())
        {
            PutAway(ThingOf(question), number);
            Helper.Object.Position = new Vector3(HelperPlace, 0);
        }
    }

    protected override Story Play()
    {
        Ring(Sounds.BGM);
        yield return Enter();
        if (things is [])
        {
            Log.Warning("There is nothing to clean.", this);
            Back.OnBackToMissionArea();
            yield break;
        }
        yield return Wait.For(ComeIn());
        foreach (var (number, question) in Done.Index())
            if (ThingOf(question) is { IsKept: false } left)
            {
                // Nothing is to be brought before this one is clean.
                Guide.Note(Moment.Task);
                yield return left.FlyTo(CheckPlace);
                yield return Wait.For(TakeCareOf(left, number));
            }
        if (Due.Any())
            yield return Guide.Say(Moment.Task);

        foreach (var (number, question) in NumberedQuestions)
        {
            var thing = ThingOf(question);
            yield return Wait.For(Fetch(thing));
            if (number == 0)
                Analytics.RecordTapsForScreen1();
            Right();
            yield return thing.FlyTo(CheckPlace);
            yield return Wait.For(Check(question.Wanted));
            Ring(Sounds.CorrectAnswer);
            yield return Wait.For(TakeCareOf(thing, number));
        }

        Helper.Play("ask");
        if (IsPraiseEarned)
            yield return Speak(Sounds.ProgrammeComplete);
        yield return Wait.For(Celebrate());
        Finish();
    }

    /// <summary>Tapped, it says only the word, and the next time the whole request.</summary>
    private protected void Repeat()
    {
        Ring(Sounds.ClickTap);
        Helper.Play("ask");
        // Who taps again and again hears it to its end.
        if (asked != null && talk is not { IsOver: false } && Guide.MayRead)
            talk = StartRoutine(Request(asked.Means, isWhole: ++helperTaps % 2 == 0));
    }

    // Its eyes and arms follow what is carried.
    protected override void Update()
    {
        base.Update();
        if (things.Find(thing => thing.Dragged) is { } carried)
        {
            Helper.LookAt(carried.Middle);
            if (Helper.Doing != "reach")
                Helper.Play("reach");
        }
        else if (Helper.Doing == "reach")
        {
            Helper.Gaze = default;
            Helper.Play("idle");
        }
    }

    Story ComeIn()
    {
        foreach (var thing in Left)
        {
            Ring(Sounds.Popup);
            thing.Unfold();
            yield return Wait.Seconds(0.16f);
        }
        if (Done is [])
            yield return Wait.For(Greet());
    }

    Story Greet()
    {
        Ring(Sounds.ElevatorOpen);
        var usual = View.Size;
        View.Object.MoveTo(atDoor, 0.6f).Eased(Ease.InOutSine);
        View.ZoomTo(CloseUp, 0.6f).Eased(Ease.InOutSine);
        yield return TurnDoor(isOpen: true);
        Ring(Sounds.ArmFixBack);
        Helper.Play("sweep");
        View.Object.MoveTo(Vector2.Zero, 1.5f).Eased(Ease.InOutSine);
        View.ZoomTo(usual, 1.5f).Eased(Ease.InOutSine);
        yield return Helper.MoveTo(HelperPlace, 1.5f).Eased(Ease.InOutSine);
        Ring(Sounds.ElevatorClose);
        TurnDoor(isOpen: false);
        Helper.Play("idle");
        Ring(Sounds.CartoonSlide);
        Helper.Play("ask");
        yield return Speak(Sounds.HelpCleanBot);
    }

    // Nothing can be brought before the child has heard the whole word.
    Story Fetch(Hanging thing)
    {
        foreach (var other in Left)
            other.Rest();
        yield return Wait.For(Request(thing.Means, isWhole: true));
        (helperTaps, asked) = (0, thing);
        foreach (var other in Left)
            other.Ready();
        PulseAll();
        yield return Offer(thing.Means, Left, PulseAll, () => Show(thing));
        foreach (var other in Left.Where(other => other != thing))
            other.Rest();
        asked = null;
        Hush();
        Write(null);
    }

    Story Request(Item word, bool isWhole)
    {
        if (isWhole)
        {
            Helper.Play("ask");
            yield return Speak(Sounds.CleanbotWants);
        }
        yield return Wait.For(SayWord(word));
    }

    void Hush()
    {
        talk?.Stop();
        FadeOut(Sounds.CleanbotWants);
    }

    Hanging ThingOf(Question question) => things.Find(thing => thing.Means == question.Wanted)!;

    IEnumerable<Hanging> Left => things.Where(thing => !thing.IsKept);
}
