using Corvanta.Dovodizudud.AnalyticsSystem;
using Sounds = Corvanta.Dovodizudud.RoboRepeat.RoboRepeatAudioDB.Clips;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>Everybody chatters, on the left and on the right. Two that say the same are brought together, and ride away.</summary>
[Habits(Habit.LetsChoose, Habit.KeepsMoving)]
public abstract partial class RepeatGame : MiniGame
{
    const int Most = 3;

    readonly LetterColours colours = new();
    readonly Dressing dressing;
    readonly Platform platform;
    readonly Side[] sides;
    readonly List<Chatterer> guests = [];
    readonly List<Trapeze> trapezes = [];

    private protected RepeatGame(Dressing dressing)
        : base(new AudioDB<Sounds>(), dressing.Paper)
    {
        this.dressing = dressing;
        platform = new Platform(dressing);
        sides = [new Side(platform, colours, isLeft: true), new Side(platform, colours, isLeft: false)];
        (sides[0].Other, sides[1].Other) = (sides[1], sides[0]);
    }

    /// <summary>What is asked in each: two, then up to three.</summary>
    internal List<List<Question>> Rounds { get; } = [];

    protected override IEnumerable<Asset> Needs => [dressing.Sheet, dressing.Host.Puppet];

    protected override void Cast()
    {
        dressing.Furnish(Object);
        Put("Platform", platform, Places.PlatformBelow);
        Put("Left", sides[0]);
        Put("Right", sides[1]);
        Put("Host", dressing.Host, Places.Host).With(new Greeter());
    }

    // Whoever is touched talks, and is to be understood.
    protected override void OnCreated() => InputController.OnObjectTapped += FallSilent;

    protected override void OnDestroyed() => InputController.OnObjectTapped -= FallSilent;

    public override IEnumerable<Question> Taught => Rounds.SelectMany(round => round);

    protected override string Mechanic => "drag";

    protected override int Chances(Question question) => 2;

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        var questions = lesson.Questions.DistinctBy(NameOf).ToList();
        Rounds.AddRange(
            new[] { questions.Take(Most - 1), questions.Skip(Most - 1).Take(Most) }
                .Select(round => round.ToList())
                .Where(round => round.Count > 0)
        );
        dressing.HangLamps(Object, Taught.Count());
        foreach (var question in Done)
        {
            dressing.LightLamp();
            HangUp([.. sides.Select(side => new Chatterer(question.Wanted, side, LookOf(question, side)))]);
        }
    }

    protected override Story Play()
    {
        Sounds.SFX_BGM.Play();
        yield return Enter();
        var welcome = Done is [] ? StartRoutine(dressing.Welcome()) : Wait.Frame;
        foreach (var round in Rounds.Select(round => round.FindAll(Due.Contains)).Where(round => round.Count > 0))
        {
            yield return Wait.For(BringIn(round));
            yield return welcome;
            if (Done is [])
            {
                // Whoever has tapped one already still has to hear it.
                Guide.Note(Moment.Task);
                Announce(dressing.Task, unless: () => Array.Exists(sides, side => side.Placed != null));
            }
            foreach (var _ in round)
            {
                // Who has missed its twin, and was then left alone, still waits for it.
                var open = Misses > 0 ? LeftOpen?.Wanted : null;
                var waiting = sides[0].Chatterers.FirstOrDefault(each => each.Item == open);
                if (waiting == null)
                    Begin(QuestionOf(sides[0].Chatterers[0]));
                yield return platform.Rise();
                waiting?.Board();
                yield return Offer(StartRoutine(FindTwins()), () => StartRoutine(PulseAll()), ShowOne);
                yield return Wait.For(RideAway());
            }
            if (Done.Count == Rounds[0].Count)
                Analytics.RecordTapsForScreen1();
        }
        yield return Wait.For(Celebrate());
        Finish();
    }

    Question QuestionOf(Chatterer one) => Taught.First(question => question.Wanted == one.Item);

    // Nobody comes again before all have been there. Only where it is easy, both sides look alike.
    Look LookOf(Question question, Side side)
    {
        var isEasy = Lesson.Game.GamePlayDifficulty.ToString().Contains("easy", StringComparison.OrdinalIgnoreCase);
        var round = Rounds.FindIndex(round => round.Contains(question));
        var looks = Draw(() => GameUtils.ShuffleList(dressing.Looks));
        return looks[(2 * round + (isEasy || side.IsLeft ? 0 : 1)) % looks.Count];
    }

    // On both sides the same, each in an order of its own.
    Story BringIn(List<Question> round)
    {
        using var closed = InputController.Disabled;
        foreach (var side in sides)
            side.Fill(round, LookOf(round[0], side));
        yield return Wait.All([
            platform.Rise(),
            .. sides.Select(side => side.StartRoutine(dressing.BringIn(side.Chatterers, side.IsLeft))),
        ]);
    }

    Story Celebrate()
    {
        Say(dressing.LastWords);
        trapezes.ForEach(trapeze => trapeze.Raise());
        Sounds.Robo_Repeat_MechanicalOut.Play();
        platform.Clear();
        platform.ScaleTo(dressing.PartySize, 0.5f);
        yield return platform.Rise();
        var party = Put("Party", new SortingGroup { Order = Platform.Passengers }, Places.Platform)
            .Sized(dressing.PartySize)
            .Object;
        foreach (var (pair, twins) in guests.Chunk(2).Index())
        {
            Sounds.SFX_ScaleUp.Play();
            yield return Wait.All([
                .. twins.Select(twin => party.Put("Guest", twin, dressing.PlaceOf(pair, twin.Side.IsLeft)).JumpIn()),
            ]);
        }
        yield return Wait.For(dressing.Celebrate(guests, party));
    }
}
