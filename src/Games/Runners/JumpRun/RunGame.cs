using System.Globalization;
using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A figure runs through its land. At a tap it leaps: onto what it looks for, or over a hurdle.</summary>
[Habits(Habit.RunsPast, Habit.WantsSeveral, Habit.StirsOthers)]
public abstract partial class RunGame : MiniGame
{
    const string Missing = "Misses";
    const float GreetingSize = 3.7f;
    const float LowerEachTime = 0.75f;

    readonly Land land;
    readonly Track track = new();

    // Behind all that is spoken of.
    readonly DarkBackground dark = new(order: 9);
    readonly Runner runner;
    readonly Plan plan;
    readonly Dictionary<string, Hunt> hunts = [];
    Camera view = null!;
    Beat flight = Wait.Frame;
    bool isUnderWay;
    bool isCalled;
    double began;
    int catches;

    private protected RunGame(Land land, Plan plan, string paper)
        : base(new AudioDB<Sounds>(land.Sounds), paper) =>
        (this.land, this.plan, runner, Pen) = (land, plan, new Runner(land.Runner, land.Speaker), new Pen(land));

    protected override IEnumerable<Asset> Needs => [land.Sheet, land.Runner, Emblem.Sheet];

    private protected Runner Runner => runner;

    private protected Track Track => track;

    private protected Pen Pen { get; }

    private protected Camera View => view;

    private protected Land Land => land;

    /// <summary>Nothing more is to be caught.</summary>
    private protected abstract bool IsDone { get; }

    /// <summary>The figure comes onto the stage, each in its own way.</summary>
    private protected abstract Story Appear();

    /// <summary>Who runs, and what it looks for.</summary>
    private protected abstract Story Introduce();

    /// <summary>Brings the next thing onto the way.</summary>
    private protected abstract Encounter SendOut(Kind kind);

    /// <summary>The figure has landed on the right one.</summary>
    /// <param name="isKnown">The child chose it, and has not landed on another one before.</param>
    private protected abstract void Keep(Token token, bool isKnown);

    /// <summary>What was caught at an earlier visit is there, one after the other.</summary>
    private protected abstract void PutAway(string item, bool isKnown);

    /// <summary>Between two meetings, while the figure runs on.</summary>
    private protected virtual Story GoOn()
    {
        yield break;
    }

    /// <summary>The figure stands on another one: it tells what it looks for.</summary>
    private protected abstract Story Explain(Token token);

    /// <summary>The same in short, for the next times.</summary>
    private protected abstract Beat Remind();

    private protected abstract Story Celebrate();

    protected override void Cast()
    {
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        land.PutScenery(Put("Scenery"), track);
        Put("Field", new Tappable { Tapped = { Tap } }, new Vector2(0, Course.TrayEdge - 5))
            .Object.Add(new BoxCollider(18, 10));
        Put("Dark", dark);
        Put("Track", track);
        Put("Runner", runner, Runner.Home).Sized(land.RunnerSize);
        runner.Touched += Tap;
    }

    protected override void Learn(Lesson lesson) => Pen.Take(lesson);

    protected override Story Play()
    {
        Sounds.BGM.Play();
        runner.Object.IsOn = false;
        for (; HasDone(Catching(catches)); catches++)
        {
            var how = Recall(Catching(catches)).Split(' ', 3);
            _ = Enum.TryParse(how[1], out Doer by);
            HuntFor(how[2]).Recall(came: int.Parse(how[0]), by);
            PutAway(how[2], isKnown: by == Doer.Child);
        }
        _ = int.TryParse(Recall(Missing), out var misses);
        plan.Misses = misses;
        yield return Enter();
        runner.Object.IsOn = true;
        Sounds.IntroSFX.Play();
        yield return Wait.For(Appear());
        if (!HasBegun)
            yield return Wait.For(Greet());
        yield return Wait.For(Introduce());
        if (!IsDone)
            yield return Wait.For(Seek());

        Complete();
        yield return Wait.For(Celebrate());
        Finish();
    }

    Story Seek()
    {
        // The first one is in sight already, and a tap anywhere sets the figure going.
        var coming = SendOut(plan.Next());
        coming.Object.Position -= new Vector3(Course.Wings - Course.Edge, 0, 0);
        coming.Touched += () => isCalled = true;
        isCalled = false;
        yield return Wait.For(AskForTap(coming, () => isCalled, runner.Paper.Pin("face")));
        Guide.Phase = Moment.Task;
        if (IsHelped)
            yield return Guide.Finishes();
        else
            Analytics.RecordLegitimateTap();
        Begin(Agenda[0]);
        began = Clock.Time;
        Back.Leaving += Record;
        SetOff();
        yield return Wait.For(Meet(coming));
        while (!IsDone)
        {
            yield return Wait.For(GoOn());
            yield return Wait.For(Meet(SendOut(plan.Next())));
        }
    }

    // "Listen for my button!" And there it is.
    Story AskForTap(Encounter coming, Func<bool> isTapped, IPlaced at)
    {
        var tap = Offer(Wait.Until(isTapped), coming.Rival == null ? Show : TellsWhich(Show));
        if (Guide.IsSpeaking && coming is Token { Rival: null } token)
        {
            yield return Wait.Any(tap, Guide.Finishes());
            if (!isTapped())
                token.Say();
        }
        yield return tap;

        Beat Show() => Invite(at);
    }

    // All is looked for on one run, and each question gets its share of the time. Who leaves has answered what it has caught.
    void Record()
    {
        var answered = Agenda.Index().Where(each => IsDone || HuntFor(each.Item.Wanted.Text).IsAnswered).ToList();
        foreach (var (number, question) in answered)
            Analytics.CompleteQuestion(
                number,
                Share(question)?.ToString(CultureInfo.InvariantCulture) ?? "",
                (int)Math.Round(Clock.Time - began) / answered.Count
            );
        Analytics.RecordTapsForScreen1();
    }

    Hunt HuntFor(string item) => hunts.TryGetValue(item, out var hunt) ? hunt : hunts[item] = new();

    // Practice is not judged, unless the hand did it all.
    protected override float? Share(Question question) =>
        HuntFor(question.Wanted.Text) is var hunt && hunt.IsByChild && Lesson.Game.GameFunction.Equals("P")
            ? null
            : hunt.Share;

    /// <summary>Low at first, and for a child that has let one pass. Who has erred is shown what is right.</summary>
    private protected Token PutToken(Item item, Kind kind)
    {
        var stand = waiting.Contains(kind) ? 0 : Chance.Range(0, land.Stands.Count);
        var token = PutAhead($"Token {item.Text}", new Token(land, item, kind, Pen, stand));
        token.IsDim = kind == Kind.Other && plan.Misses > 0;
        token.Glows = kind == Kind.Answer && plan.Misses > 1;
        return token;
    }

    /// <summary>Lower after each that the figure has run into.</summary>
    private protected Hurdle PutHurdle() =>
        PutAhead("Hurdle", new Hurdle(land.Hurdle, MathF.Pow(LowerEachTime, plan.Bumps)));

    /// <summary>Off its stand, in a bow, to where it belongs.</summary>
    private protected void Send(Token token, IPlaced goal, Action arrived)
    {
        flight = StartRoutine(Fly());

        Story Fly()
        {
            const float seconds = 0.8f;
            var free = token.TakeOff();
            var to = goal.Object.Position.AsVector2();
            free.ScaleTo(goal.Object.Scale.X * 0.7f, seconds).Eased(Ease.InQuad);
            yield return free.MoveAlong([(free.Position.AsVector2() + to) / 2 + Vector2.One, to], seconds)
                .Eased(Ease.InOutSine);
            Sounds.ButtonCollect.Play();
            Particles.Burst(ParticleKind.Stars, to);
            free.Destroy();
            arrived();
        }
    }

    /// <summary>Close to the child, before there is the whole way to be seen.</summary>
    Story Greet()
    {
        view.LookAt(Runner.Home + 2 * Vector2.UnitY, GreetingSize, 0.6f);
        runner.Play("beckon");
        yield return Say(Sounds.GM_Intro);
        Sounds.CameraZoomOut.Play();
        yield return view.LookAt(default, seconds: 0.6f);
    }

    private protected void SetOff()
    {
        isUnderWay = true;
        Sounds.Run.Play();
        runner.Run();
        track.Run();
    }

    /// <summary>Until it sets off again, a tap only makes it hop.</summary>
    private protected void Stop(float seconds)
    {
        isUnderWay = false;
        Sounds.Run.Stop();
        track.Halt(seconds);
    }

    /// <summary>All is found: a somersault, and on to the middle of the stage.</summary>
    private protected Story ComeForward()
    {
        Stop(seconds: 1);
        Sounds.CelebatoryJump.Play();
        yield return runner.Play("salto");
        yield return runner.MoveTo(Course.Middle, 0.9f).Eased(Ease.InOutSine);
        runner.Stand();
    }

    private protected virtual Sounds Song => Sounds.Victory;

    /// <summary>The last song. Whoever is there dances.</summary>
    private protected Beat Dance(params Actor[] friends)
    {
        Sounds.BGM.FadeOut(0.5f);
        Sounds.OutroSFX.Play();
        runner.Play("dance");
        foreach (var friend in friends)
            friend.Play("dance");
        Particles.Burst(ParticleKind.Confetti, runner.Object.Position.AsVector2() + 3 * Vector2.UnitY);
        return Song.Play();
    }

    // The hand shows where to tap, and the figure can hardly wait.
    Beat Invite(IPlaced at)
    {
        Sounds.TapOnMe.Play();
        runner.Play("beckon");
        return Hand.Tap(at);
    }

    /// <summary>Somewhere beyond the right edge. The ground brings it along.</summary>
    private protected T PutAhead<T>(string name, T thing, float beyond = 0)
        where T : Component
    {
        track.Object.Put(name, thing, new Vector2(Course.Wings + beyond + track.Distance, Course.Ground));
        return thing;
    }
}
