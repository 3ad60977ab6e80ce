using System.Globalization;
using Item = Corvanta.Dovodizudud.StandardCurriculumData;
using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>The child picks a bug and drives it along a winding way, from one right leaf to the next.</summary>
public abstract class BugGame : MiniGame
{
    const float CloseUp = 5.4f;

    static readonly BugKind[] choices = [BugKind.Dotted, BugKind.Striped, BugKind.Hearted];

    // The camera shows more of the way that lies before the bug.
    static readonly Vector2 Ahead = new(0, 1.6f);

    readonly Dressing dressing;
    readonly Dictionary<Cell, Leaf> leaves = [];
    readonly List<Bug> bugs = [];
    readonly TextRenderer letter = new("", 1)
    {
        Order = 31,
        Align = Align.Centre,
        Level = Level.Middle,
        Colour = Colour.Coral,
    };
    Camera view = null!;
    Maze maze = null!;
    Question question = null!;
    IReadOnlyList<Item> course = [];
    IReadOnlyList<Item> wrong = [];
    int eaten;
    Bug bug = null!;
    Bug friend = null!;
    SpriteRenderer bubble = null!;
    int misses;

    private protected BugGame(Dressing dressing, string paper)
        : base(new AudioDB<Sounds>(dressing.Sounds), paper) => this.dressing = dressing;

    protected override IEnumerable<Asset> Needs => [dressing.Sheet, BugProps.Sheet, BugHead.Front];

    private protected Camera View => view;

    /// <summary>What lies on the right leaves, in the order of the way.</summary>
    private protected abstract IReadOnlyList<Item> CourseOf(Question question);

    /// <summary>What lies beside the way.</summary>
    private protected virtual IReadOnlyList<Item> WrongOf(Question question) => question.Others;

    /// <summary>What is read at the end.</summary>
    private protected abstract Item WordOf(Question question);

    protected override void Cast()
    {
        view = Put("Camera", new Camera { Size = CloseUp });
        view.Object.Tag = Camera.MainTag;
        view.Object.Put(
                "Ground",
                new SpriteRenderer(dressing.Ground) { Order = -10 },
                Screen.Spot(0, 0) * CloseUp / Camera.UsualSize
            )
            .Sized(CloseUp / Camera.UsualSize)
            .With(Sparkling(Sounds.SFX_Tap));
    }

    protected override void Learn(Lesson lesson)
    {
        question = lesson.Questions[0];
        course = CourseOf(question);
        wrong = WrongOf(question);
        maze = Maze.Of(course.Count, wrong.Count);
        Put("Road", new Road(maze, dressing));
        foreach (var (step, item) in maze.Leaves.Zip(course))
            Lay(maze.Way[step], item, isRight: true);
        foreach (var (branch, other) in maze.Branches.Zip(wrong))
            Lay(branch[0], other, isRight: false);
        friend = Put("Friend", new Bug(BugKind.Friend, dressing), maze.Way[^1].Place);
        foreach (var (place, kind) in choices.Index())
            bugs.Add(Put($"Bug {kind}", new Bug(kind, dressing), ChoicePlace(place)).Sized(1.5f));
        bubble = Put("Bubble", new SpriteRenderer(BugProps.Bubble) { Order = 30 });
        bubble.Object.Put("Letter", letter, new Vector2(0, 1));
        bubble.Object.LocalScale = default;
        Register(question);
    }

    protected override Story Play()
    {
        Sounds.SFX_Menu.Play();
        Sounds.SFX_Ambience.Play();
        Sounds.SFX_BugWalk.Play();
        Sounds.SFX_BugWalk.FadeVolume(0, 0);
        yield return Enter();
        yield return Wait.For(Choose());
        yield return Wait.For(FlyOverTheWay());

        yield return Wait.For(Begin());
        Analytics.StartQuestion();
        bug.SetOut(maze);
        bug.Touched += () => Asked.Audio.PlayCurriculum();
        bug.Arrived += Reach;
        StartRoutine(Introduce());
        foreach (var step in maze.Leaves)
        {
            var leaf = leaves[maze.Way[step]];
            bug.Want(leaf.Object);
            yield return Ask(Wait.Until(() => leaf.IsEaten), () => Show(leaf));
        }
        Analytics.RecordTapsForScreen1();
        CompleteLast();
        Complete();

        yield return Wait.For(GoHome());
        yield return Wait.For(Celebrate());
        yield return Wait.For(ShowWord());
        Finish();
    }

    void Lay(Cell cell, Item item, bool isRight) =>
        leaves[cell] = Put($"Leaf {item.Text}", new Leaf(item, dressing, isRight), cell.Place);

    static Vector2 ChoicePlace(int place) => new((place - 1) * 5.2f, 0.4f);

    // Three wait on the lawn before the way. The others run off.
    Story Choose()
    {
        foreach (var each in bugs)
        {
            each.Touched += () => bug ??= each;
            each.Play("hello");
            Sounds.SFX_MenuScaleUp.Play();
            each.PunchScale(0.15f, 0.5f, vibrato: 4);
            yield return Wait.Seconds(0.25f);
        }
        bugs.ForEach(each => each.Role = CueRole.Wanted);
        yield return Offer(Wait.Until(() => bug != null), () => Hand.Tap(bugs[1]));
        bugs.ForEach(each => each.Role = CueRole.Toy);
        Sounds.SFX_Tap.Play();
        Sounds.SFX_Menu.FadeOut(0.6f);
        Sounds.SFX_WipeDown.Play();
        foreach (var other in bugs.Where(other => other != bug))
            other.MoveBy(new Vector2(other.Object.Position.X < bug!.Object.Position.X ? -14 : 14, 2), 1);
        bug!.Play("hello");
        Sounds.SFX_WipeOff.Play();
        bug.ScaleTo(1, 0.8f);
        yield return bug.MoveTo(Vector2.Zero, 0.8f);
        foreach (var other in bugs.Where(other => other != bug))
            other.Object.Destroy();
        Sounds.Audio_BGM.Play();
    }

    // From the friend at the other end, back to the bug.
    Story FlyOverTheWay()
    {
        Sounds.SFX_CameraFlying.Play();
        yield return view.Object.MoveTo(friend.Object.Position.AsVector2(), 1.6f).Eased(Ease.InOutSine);
        Sounds.SFX_BugWaving.Play();
        yield return friend.Play("hello");
        yield return view.Object.MoveTo(bug.Object.Position.AsVector2() + Ahead, 1.6f).Eased(Ease.InOutSine);
        Sounds.SFX_CameraFlying.FadeOut(0.3f);
        StartRoutine(Follow());
    }

    Story Follow()
    {
        while (true)
        {
            var here = view.Object.Position.AsVector2();
            var wanted = bug.Object.Position.AsVector2() + Ahead;
            view.Object.Position = new Vector3(Vector2.Lerp(here, wanted, Math.Min(1, 2.5f * Clock.Delta)), 0);
            yield return Wait.Frame;
        }
    }

    Story Introduce()
    {
        yield return Say(Sounds.LetterDriveIntro, insteadOf: Moment.Task);
        yield return Demand();
    }

    // The bug thinks of its letter, and says it.
    Routine Demand()
    {
        return StartRoutine(Demanding());

        Story Demanding()
        {
            letter.Text = Asked.Text;
            bubble.Object.Position = bug.Object.Position + new Vector3(0.8f, 1.5f, 0);
            Sounds.SFX_SpeechBubbleAppear.Play();
            yield return bubble.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
            yield return Wait.Seconds(Asked.Audio.PlayCurriculum() + 0.6f);
            Sounds.SFX_SpeechBubbleDisappear.Play();
            yield return bubble.ScaleTo(0, 0.25f).Eased(Ease.InBack);
        }
    }

    void Reach(Cell cell)
    {
        if (!leaves.TryGetValue(cell, out var leaf) || leaf.IsEaten)
            return;
        bug.IsBusy = true;
        StartRoutine(leaf.IsRight ? Eat(leaf) : Refuse(leaf, cell));
    }

    Story Eat(Leaf leaf)
    {
        Analytics.QuestionInteracted();
        Sounds.SFX_EatLeaf.Play();
        Sounds.SFX_BugCorrect.Play();
        leaf.Say();
        yield return bug.Play("munch");
        leaf.BeEaten();
        Collect(eaten++, leaf);
        bug.Rest();
        bug.IsBusy = false;
    }

    // It bumps, steps back, and a log closes that way.
    Story Refuse(Leaf leaf, Cell cell)
    {
        misses++;
        Miss();
        Sounds.SFX_BugHit.Play();
        bug.Play("bump");
        yield return leaf.Say();
        var back = maze.Route(cell, maze.Way[0])[0];
        yield return bug.MoveTo(back.Place, 0.5f);
        bug.StandAt(back);
        maze.Close(cell);
        Sounds.SFX_LogSliding.Play();
        var log = Put("Log", new SpriteRenderer(dressing.Barrier) { Order = 7 }, (cell.Place + back.Place) / 2);
        log.Object.LocalAngle = cell.Y == back.Y ? 90 : 0;
        log.Object.LocalScale = default;
        log.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        yield return Guide.Finishes();
        yield return Demand();
        bug.IsBusy = false;
    }

    Beat Show(Leaf leaf)
    {
        Sounds.SFX_BugDemand.Play();
        leaf.PunchScale(0.25f, 0.8f, vibrato: 4);
        return Hand.Drag(bug, leaf.Object.Position.AsVector2());
    }

    Story GoHome()
    {
        bug.Draggable = false;
        var beside = maze.Way[^2];
        bug.GoTo(beside);
        yield return Wait.Until(() => bug.At == beside);
        Sounds.SFX_BugReached.Play();
        yield return Wait.All(bug.Play("hello"), friend.Play("hello"));
        Sounds.SFX_DancingStart.Play();
        Sounds.SFX_BugDance.Play();
        Particles.Burst(ParticleKind.Confetti, friend.Object.Position.AsVector2());
        for (var turn = 0; turn < 3; turn++)
        {
            bug.JumpTo(bug.Object.Position, 0.8f, 0.5f);
            bug.TurnBy(360, 0.5f);
            friend.TurnBy(-360, 0.5f);
            yield return friend.JumpTo(friend.Object.Position, 0.8f, 0.5f);
        }
    }

    // The word in which the letter is heard.
    Story ShowWord()
    {
        var word = WordOf(question);
        var card = Put("Card", new SpriteRenderer(BugProps.Card) { Order = 40 }, view.Object.Position.AsVector2());
        if (word.Image != null)
            new StageObject("Picture", card.Object) { LocalPosition = new Vector3(0, 0.5f, 0) }.PutPicture(
                word.Image,
                3,
                order: 41
            );
        var text = new TextRenderer(word.Text, 1)
        {
            Order = 41,
            Align = Align.Centre,
            Level = Level.Middle,
            Colour = Colour.Ink,
        };
        var line = card.Object.Put("Word", text, new Vector2(0, -1.8f));
        card.Object.LocalScale = default;
        Sounds.SFX_PopUp.Play();
        yield return card.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        yield return Wait.Seconds(question.Wanted.Audio.PlayCurriculum() + 0.3f);
        yield return line.DoAudioHighlight(word.Audio, text, Colour.Coral, Colour.Cream);
        Sounds.SFX_Victory_Trimmed.Play();
        Particles.Burst(ParticleKind.Stars, card.Object.Position.AsVector2());
        yield return Wait.Seconds(1.6f);
    }

    /// <summary>One question for the whole way, unless each leaf is one.</summary>
    private protected virtual void Register(Question question) => Analytics.CreateQuestion(question, "tap");

    private protected virtual void CompleteLast() => Analytics.CompleteQuestion(0, Accuracy);

    /// <summary>The bug is at the start.</summary>
    private protected virtual Story Begin()
    {
        yield break;
    }

    /// <summary>So many were eaten before this one.</summary>
    private protected virtual void Collect(int number, Leaf leaf) { }

    /// <summary>Between the dance and the word.</summary>
    private protected virtual Story Celebrate()
    {
        yield break;
    }

    // Behind the last one, it stays the last one.
    Item Asked => course.IndexBounded(eaten);

    private protected string Accuracy =>
        Math.Clamp(1 - misses / (wrong.Count + 1f), 0, 1).ToString(CultureInfo.InvariantCulture);
}
