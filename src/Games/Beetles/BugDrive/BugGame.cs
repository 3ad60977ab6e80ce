using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

/// <summary>The child picks a bug and drives it along a winding way, from one right leaf to the next.</summary>
[Habits(Habit.AsksOnTheWay)]
public abstract partial class BugGame : MiniGame
{
    const float CloseUp = 5.4f;
    const int Turns = 2;
    const int CardOrder = 70;

    // From a junction to the leaf beside it, between the bug and what is written there.
    const float ArrowPlace = 0.48f;

    // The camera shows more of the way that lies before the bug. In the end there is room for a card above it.
    static readonly Vector2 onTheWay = new(0, 1.6f);
    static readonly Vector2 atHome = new(-0.6f, 3.5f);

    readonly Dressing dressing;
    readonly LetterColours colours = new();
    readonly Dictionary<Cell, Leaf> leaves = [];
    readonly List<TurnArrow> turnArrows = [];
    readonly List<Bug> bugs = [];
    readonly TextRenderer letter = new("", 1) { Order = 31 };
    Camera view = null!;
    Vector2 ahead;
    Routine? following;
    Maze maze = null!;
    Road road = null!;
    Question question = null!;
    IReadOnlyList<Item> course = [];
    IReadOnlyList<Item> wrong = [];
    Bug bug = null!;
    Bug friend = null!;
    SpriteRenderer bubble = null!;
    int eaten;

    private protected BugGame(Dressing dressing, string paper)
        : base(new AudioDB<Sounds>(dressing.Sounds), paper) => this.dressing = dressing;

    /// <summary>One way is one question.</summary>
    public override IEnumerable<Question> Taught => base.Taught.Take(1);

    protected override string Describe(Question question) => $"{question.Wanted.Text},{WordOf(question).Text}";

    protected override IEnumerable<Asset> Needs =>
        [dressing.Sheet, BugProps.Sheet, BugHead.Front, .. dressing.Ferry is { } ferry ? [ferry] : (Asset[])[]];

    private protected Camera View => view;

    private protected IReadOnlyList<Bug> Offered => bugs;

    private protected Bug Driven => bug;

    private protected Bug Friend => friend;

    private protected int Eaten => eaten;

    /// <summary>What lies on the right leaves, in the order of the way: the same on each, as often as the lesson asks it.</summary>
    private protected virtual IReadOnlyList<Item> CourseOf(Question question) =>
        [.. Enumerable.Repeat(question.Wanted, Lesson.Questions.Count)];

    // The others lie farther on.
    protected override int Chances(Question question) => question.Others.Count + 1;

    /// <summary>What lies beside the way.</summary>
    private protected virtual IReadOnlyList<Item> WrongOf(Question question) => question.Others;

    /// <summary>From the middle of a leaf to the upper edge of the screen, at least.</summary>
    private protected virtual float RoomAboveLeaf => 1;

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
        if (lesson.Questions is [])
            return;
        colours.Take(lesson.Colours);
        letter.Colour = colours.Skill1Color;
        question = lesson.Questions[0];
        course = CourseOf(question);
        wrong = WrongOf(question);
        maze = Draw(() => Maze.Of(course.Count, wrong.Count));
        eaten = maze.Leaves.Count(step => HasDone(Eating(step)));
        road = Put("Road", new Road(maze, dressing));
        foreach (var (step, item) in maze.Leaves.Zip(course))
            Lay(maze.Way[step], item);
        foreach (var (branch, other) in maze.Branches.Zip(wrong))
            Lay(branch[0], other);
        var kinds = Draw(() => GameUtils.ShuffleList(Enum.GetValues<BugKind>()));
        friend = Put("Friend", new Bug(kinds[^1], dressing), maze.Way[^1].Place);
        if (HasBegun)
            FindBug();
        else
            foreach (var (place, kind) in kinds[..^1].Index())
                bugs.Add(Put($"Bug {kind}", new Bug(kind, dressing), ChoicePlace(place)).Sized(1.5f));
        bubble = Put("Bubble", new SpriteRenderer(BugProps.Bubble) { Order = 30 });
        bubble.Object.Put("Letter", letter, new Vector2(0, 1));
        bubble.Object.LocalScale = default;
    }

    protected override Story Play()
    {
        if (!HasBegun)
            Sounds.SFX_Menu.Play();
        if (!dressing.IsSilent)
            Sounds.SFX_Ambience.Play();
        Sounds.SFX_BugWalk.Play();
        Sounds.SFX_BugWalk.FadeVolume(0, 0);
        yield return Enter();
        if (Lesson.Questions is [])
        {
            Log.Warning("There is nowhere to drive to.", this);
            Back.OnBackToMissionArea();
            yield break;
        }
        if (HasBegun)
            GoOn();
        else
        {
            yield return Wait.For(Open());
            yield return Wait.For(Choose());
            yield return Wait.For(FlyOverTheWay());
        }

        yield return Wait.For(SetOut());
        bug.SetOut(maze);
        bug.Touched += () => Asked.Audio.PlayAside();
        bug.Arrived += Reach;
        Demand();
        // One question for the whole way, or one for each leaf.
        var leavesOfEach = maze.Leaves.Count / Agenda.Count;
        foreach (var (number, _) in NumberedQuestions)
        {
            var steps = maze.Leaves.Skip(number * leavesOfEach).Take(leavesOfEach).ToList();
            foreach (var step in steps.Where(step => !HasDone(Eating(step))))
            {
                yield return Wait.For(DriveTo(step));
                Note(Eating(step));
                Analytics.RecordTapsForScreen1();
                if (step == steps[^1])
                    Right();
                yield return Wait.While(() => bug.IsBusy);
            }
        }

        yield return Wait.For(GoHome());
        yield return Wait.For(Celebrate());
        Finish(isStageEmpty: dressing.Ferry != null);
    }

    void Lay(Cell cell, Item item) =>
        leaves[cell] = Put($"Leaf {item.Text}", new Leaf(item, dressing, colours), cell.Place);

    /// <summary>Before a bug is chosen.</summary>
    private protected virtual Story Open()
    {
        yield break;
    }

    /// <summary>The bug says what it is about.</summary>
    private protected virtual Beat Greet() => Say(Sounds.LetterDriveIntro, insteadOf: Moment.Task);

    /// <summary>The bug is at the start.</summary>
    private protected virtual Story SetOut()
    {
        yield break;
    }

    /// <summary>So many were eaten before this one.</summary>
    private protected virtual void Collect(int number, Leaf leaf) { }

    /// <summary>The bug has arrived.</summary>
    private protected virtual Beat Thank() => Say(Sounds.Dialogue_BugReachedHome, insteadOf: Moment.Right);

    private protected virtual Story Celebrate()
    {
        yield return Wait.For(ShowWord());
        Guide.Say(Moment.Done);
        yield return Wait.For(Dance());
    }

    /// <summary>Nobody sees it any more.</summary>
    private protected void ClearMaze()
    {
        road.Object.Destroy();
        foreach (var leaf in leaves.Values)
            leaf.Object.Destroy();
        leaves.Clear();
    }

    // Behind the last one, it stays the last one.
    Item Asked => course.IndexBounded(eaten);

    /// <summary>Practice is not measured.</summary>
    protected override float? Share(Question question) =>
        Lesson.Game.GameFunction.Equals("P") ? null : base.Share(question);
}
