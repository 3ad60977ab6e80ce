using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Codes.RobotRoo.RobotRooAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// A kangaroo dances, and its robot dances what the child lays out in blocks: also what is out of place, and then it
/// overdoes it. At night, a bilby says numbers instead.
/// </summary>
[Scene("ZoraZovezOdu")]
[Habits(Habit.TellsMore)]
public sealed partial class DanceGame : CodeGame
{
    const float Size = 1.24f;
    const float RackSize = 1.04f;

    static readonly AudioDB<RobotRooKangarooAudioDB> rooLines = new();
    static readonly AudioDB<RobotRooBilbyAudioDB> bilbyLines = new();

    readonly StartButton start = new();
    readonly Toy robotToy;
    Actor dancer = null!;
    Actor robot = null!;
    SpriteRenderer outback = null!;
    DanceRow row = null!;
    Beat? askingToWake;
    bool hasArrived;
    bool hasRun;
    List<int> lastDance = [];
    int extraSteps;

    public DanceGame()
        : base("RobotRoo", new AudioDB<Sounds>()) => (Start, robotToy) = (start, new Toy(AskRobot));

    protected override IEnumerable<Asset> Needs =>
        [
            IsNight ? Outback.Night : Outback.Day,
            Outback.Rack,
            BoardParts.Sheet,
            IsNight ? Hoppers.Bilby : Hoppers.Roo,
            HasRobotOfBilby ? RollingRobot.Bilby : RollingRobot.Roo,
            IsNight ? bilbyLines : rooLines,
            .. PellixNeeds,
            // The last dance has its steps, also after numbers.
            .. Steps.Entries.Concat(Dances.Entries).Concat(mishaps.Entries).Select(ClipOf).Distinct(),
        ];

    List<Levels> Rows => field ??= CurriculumData.Of(DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade);

    // The day goes on with each code.
    static Rgba Light => Outback.Lights[Math.Min(Answered, Outback.Lights.Count - 1)];

    bool IsNight => Rows is [{ Character: not "Kangaroo" }, ..];

    bool HasRobotOfBilby => Rows is [{ Robot: not "Kangaroo" }, ..];

    bool IsDance => Rows is [{ Competency: "Dancing" }, ..];

    // Who stands where, back to front.
    protected override void Cast()
    {
        dancer = new Actor(IsNight ? Hoppers.Bilby : Hoppers.Roo) { Order = 30, FacesLeft = true };
        robot = new Actor(HasRobotOfBilby ? RollingRobot.Bilby : RollingRobot.Roo) { Order = 31 };
        Put("Lines", new AudioHandler(IsNight ? bilbyLines : rooLines));
        PutPellixLines();
        var scenery = IsNight ? Outback.NightScenery : Outback.DayScenery;
        outback = Put("Outback", new SpriteRenderer(scenery), Outback.Corner);
        outback.With(Sparkling(Sounds.Tap)).Colour = Light;
        Put("Dancer", dancer.SpeaksAs(IsNight ? "Bilby" : "Roo"), Outback.Offstage)
            .Sized(Size)
            .With(new Toy(AskDancer))
            .With(Cue.Hint().While(() => IsShowing));
        Put("Robot", robot, Outback.Offstage).Sized(Size).With(robotToy);
        Put("Start", start, Outback.Start).Object.IsOn = false;
        start.Turned = isAwake =>
        {
            if (isAwake)
                Sounds.PlayEnabled.Play();
        };
        Guide.Add(Moment.Again, "AgainGrey", () => IsBuilding && row.HasWrong, isAlone: true);
    }

    protected override void PlayMusic() => Sounds.BGM_Main.Play();

    private protected override IReadOnlyList<CodeQuestion> Invent() =>
        [.. Rows.Select((row, index) => row.GetQuestion(index + 1))];

    private protected override Story Present(CodeQuestion question)
    {
        code = question.Code;
        outback.TintTo(Light, 3);
        var isNew = IsFirstVisit;
        if (!hasArrived)
            yield return Wait.For(HopIn());
        hasArrived = true;
        if (!isNew && !IsKnown)
            yield return SayLine(Chance.Pick([Line.Challenge1, Line.Challenge2, Line.Challenge3]));
        if (!IsKnown)
            yield return ShowAgain();
        if (isNew)
        {
            yield return Wait.For(RollIn());
            yield return Wait.For(WakeRobot());
            yield return SayLine(Line.Controller, insteadOf: Moment.Task);
        }
        Row = row = Put("Rack", new DanceRow(question, IsDance ? dancer.Puppet : null), Outback.Below).Sized(RackSize);
        (row.BlockTouched, row.PlaceTouched) = (Try, AskPlace);
        row.Laid = _ => Sounds.Lock.Play();
        row.Strayed = OnStrayed;
        row.CoverRight();
        yield return Wait.For(BringRack());
    }

    Story BringRack()
    {
        Sounds.ControlUp.Play();
        (dancer.Gaze, robot.Gaze) = (new(0.6f, -0.8f), new(-0.6f, -0.8f));
        yield return row.MoveTo(Outback.Board, 0.5f).Eased(Ease.OutBack);
        start.PopUp();
        row.Pulse();
    }

    private protected override void OnBlockShown(Place place)
    {
        if (place.Block != null)
            Guide.Say(Moment.Again);
        else
            SayLine(place.Index == 0 ? Line.CodeHere : Line.CodeBlocks, insteadOf: Moment.Help);
    }

    protected override void AskForBlocks()
    {
        if (row.HasWrong)
            Guide.Say(Moment.Again);
        else
            SayLine(Line.CodeBlocks);
    }

    protected override void AnnounceAgain() => SayLine(Line.Again, insteadOf: Moment.Help);

    protected override Beat AskForStart(bool isAgain) => SayLine(isAgain ? Line.TapPlay : Line.RunCodeScaffolding);

    private protected override Story Rejoice(CodeQuestion question)
    {
        Sounds.PanelDown.Play();
        row.MoveTo(Outback.Below, 0.5f).Eased(Ease.InBack).Then(row.Object.Destroy);
        Sounds.Happy.Play();
        Particles.Burst(
            ParticleKind.Confetti with
            {
                Burst = 40,
            },
            (Outback.Dancer + Outback.Robot) / 2 + Vector2.UnitY
        );
        dancer.Play("cheer");
        yield return Wait.All(robot.Play("proud"), BeGlad());
    }

    // All that they have learnt today, in one go.
    protected override Story Celebrate()
    {
        const int longest = 8;
        Guide.IsHeldBack = true;
        start.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        Sounds.BGM_Main.FadeOut(0.5f);
        var all = IsDance ? Taught.Cast<CodeQuestion>().SelectMany(question => question.Code) : [2, 1, 3, 6, 7, 1];
        List<int> dance = [.. all.Take(longest)];
        Tune.Play([
            .. dance.Select((step, beat) => (ClipOf(Dances.Entries[step]), BeatAt(beat))),
            .. Ticks(dance.Count),
        ]);
        foreach (var (beat, step) in dance.Index())
        {
            yield return Tune.Reaches(BeatAt(beat));
            dancer.Play(DanceSteps.Of(step));
            robot.Play(DanceSteps.Of(step));
            Particles.Burst(ParticleKind.Stars, Outback.Dancer + new Vector2(0, 3));
            Particles.Burst(ParticleKind.Stars, Outback.Robot + new Vector2(0, 3));
        }
        yield return Tune.Reaches(BeatAt(dance.Count));
        Sounds.Victory.Play();
        robot.Play(DanceSteps.MishapOf(1));
        Particles.Burst(ParticleKind.Confetti, (Outback.Dancer + Outback.Robot) / 2 + Vector2.UnitY);
        yield return Wait.Seconds(0.5f);
        yield return dancer.Play("laugh");
        lastDance = dance;
        // Whoever has danced says so.
        Guide.Note(Moment.Done);
        yield return SayLine(Line.DanceOn);
        yield return Encore.IsOver(dancer, robot);
        dancer.Play("wave");
        robot.Play("wave");
        Guide.IsHeldBack = false;
    }

    Story HopIn()
    {
        if (IsFirstVisit)
            yield return ShowFuePellix(PellixLines.Dialogue_PellixFUE);
        else
            StartRoutine(RollIn());
        const int hops = 3;
        Sounds.Jumping.Play();
        var coming = dancer.JumpTo(Outback.Dancer, 1.6f, hops * 0.62f, hops).Eased(Ease.Linear);
        for (var hop = 0; hop < hops; hop++)
            yield return dancer.Play("bound");
        yield return coming;
        dancer.FacesLeft = false;
        if (IsFirstVisit)
            yield return Wait.All(SayLine(Line.Intro), dancer.Play("wave"));
    }

    Story RollIn()
    {
        Sounds.WheelIn.Play();
        robot.Play("roll");
        dancer.Gaze = Vector2.UnitX;
        yield return robot.MoveTo(Outback.Robot, 1.1f).Eased(Ease.OutQuad);
        Sounds.RobotStampAfterWheelIn.Play();
        robot.Play("idle");
        yield return robot.Play("brake");
        if (!IsFirstVisit)
            SwitchOn();
    }

    // The first deed of a new child.
    Story WakeRobot()
    {
        Guide.IsHeldBack = true;
        robot.Play("doze");
        askingToWake = SayLine(Line.WakeRobot);
        yield return Offer(robotToy.Tap(), () => Hand.Tap(robotToy));
        Guide.IsHeldBack = false;
        SwitchOn();
        yield return Wait.All(askingToWake, Wait.Seconds(0.6f));
        askingToWake = null;
    }

    protected override Beat? ShowTask() =>
        askingToWake == null ? base.ShowTask() : askingToWake = SayLine(Line.WakeRobot);

    void SwitchOn()
    {
        Sounds.PowerOn.Play();
        robot.Play("idle");
        robot.Play("power-on");
    }

    Beat SayLine(Line line, Moment? insteadOf = null) =>
        IsNight
            ? Say(RobotRooBilbyAudioDB.BilbyChallenge1 + (int)line, insteadOf)
            : Say(RobotRooKangarooAudioDB.RooChallenge1 + (int)line, insteadOf);
}
