using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Travels.WordRace.OriginAudioDataBatRacer;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>
/// The child's racer carries a word, and each gate has three openings. The one that belongs to the word makes it fast, and
/// it leaves a rival behind.
/// </summary>
public abstract partial class RaceGame : WordGame
{
    const float BetweenGates = 19;
    const float BoostSeconds = 1.5f;
    const float SecondsOfJolt = 0.35f;
    const float OutOfSight = 11;

    // After so many wrong gates the hand leads the racer to where its word belongs.
    const int MostTries = 3;

    readonly RaceLook look;
    readonly List<Rival> rivals = [];
    readonly List<Rival> field = [];
    readonly Gate gate;
    List<Card> cards = [];
    Garage garage = null!;
    Road road = null!;
    Sign sign = null!;
    Racer? racer;
    Routine? helping;
    Figure spectator = null!;
    int chosen;
    int place;
    int? lastLane;

    private protected RaceGame(string name, RaceLook look)
        : base(name, new AudioDB<Sounds>(look.Name)) => (this.look, gate) = (look, new Gate(look));

    protected override float TimeToThink => Patience.Reading;

    protected override IEnumerable<Asset> Needs => [look.Sheet, RaceParts.Sheet, GuidingPellix.AtStart];

    // Who stands where, back to front.
    protected override void Cast()
    {
        Guide.TakesHoldingForWaiting = true;
        Guide.Add(Moment.Again, "AgainHeld", () => IsHeldAtGate, isAlone: true);
        var rider = Put("Rider");
        road = Put(
            "Road",
            new Road(look.Ground, rider)
            {
                Entered = Decide,
                IsLed = () => Hand.IsShowing || Guide.LetsWatch || Hand.Acts && Guide.IsHinting,
            }
        );
        road.Object.Put("Gate", gate).Object.Put("Lamps", new Lamps(road));
        road.Object.Put("Wayside", new Wayside(gate, look.Tree));
        sign = rider.Put("Sign", new Sign(road, SayWord), new Vector2(0, 3));
        if (HasDone(ChosenRacer))
            PutRacers(int.Parse(Recall(ChosenRacer)));
        else
            garage = Put("Garage", new Garage(look));
    }

    // What happens.
    protected override Story Play()
    {
        // The first word may have been shown to it.
        Guide.Add(Moment.Right, "RightFound", () => !IsFirstVisit);
        Sounds.ChoosingMusic.Play();
        yield return Enter();
        yield return Wait.For(ChooseRacer());
        yield return Wait.For(Start());
        StartRoutine(SpeakOfLettingGo());
        foreach (var question in Questions)
        {
            yield return Wait.For(DriveTo(question));
            Right();
            yield return Wait.For(Leave(question));
        }
        yield return Wait.For(CrossLine());
        Finish();
    }

    Story DriveTo(Question question)
    {
        Meet(Answered);
        cards = [.. Arrange(question).Select(PutCard)];
        var wanted = cards.Find(card => card.Means == question.Wanted)!;
        (gate.RightLane, lastLane) = (wanted.Lane, wanted.Lane);
        BringGate(question.Wanted.Text);
        if (IsFirstVisit)
        {
            HelpBy(ReadingOut(question));
            NameTask(() => HelpBy(Explaining(wanted)));
        }
        yield return Ask(question.Wanted, cards, () => SpellOut(question), () => ShowWay(wanted));
        helping?.Stop();
        UpdateFueStatus();
    }

    Card PutCard(Item means, int lane) => Put("Card", new Card(road, gate, lane, means, look.IsForReading));

    // The right one is never where the last one was.
    List<Item> Arrange(Question question)
    {
        List<Item> answers = [question.Wanted, .. question.Others.Take(Course.Lanes - 1)];
        int[] free = [.. Enumerable.Range(0, answers.Count).Where(lane => lane != lastLane)];
        var lane = IsFirstVisit || free.Length == 0 ? answers.Count / 2 : Chance.Pick(free);
        (answers[0], answers[lane]) = (answers[lane], answers[0]);
        return answers;
    }

    void BringGate(string word)
    {
        gate.StandAt(road.Travelled + BetweenGates);
        road.Approach(gate);
        sign.Show(word);
        Sounds.CardsCome.Play();
        cards.ForEach(card => card.Come());
    }

    // The racer is in the gate.
    void Decide(int lane)
    {
        var card = cards.MinBy(card => Math.Abs(card.Lane - lane))!;
        // The hand has led it there.
        if (Guide.LetsWatch && card.Lane == gate.RightLane)
            Bring(card);
        else if (!Judge(card))
            Collide(card);
    }

    void Collide(Card card)
    {
        // A word cannot be heard.
        if (!look.IsForReading)
            card.Means.Audio.PlayCurriculum();
        card.Shake();
        racer!.Swerve();
        road.Bump(1.2f);
        Sounds.Bump.Play();
        if (Misses == 1)
            ChangePlace(1);
        PutLatecomers();
        StartRoutine(ComeAgain(AskedNow!));
        if (Misses >= MostTries)
            HelpBy(Leading(cards.Find(other => other.Lane == gate.RightLane)!));
    }

    // Through the next gate. Until then there is nothing to choose.
    Story Leading(Card wanted)
    {
        try
        {
            (Guide.LetsWatch, Hand.Acts) = (true, true);
            yield return Wait.For(ShowingWay(wanted));
        }
        finally
        {
            Guide.LetsWatch = false;
        }
    }

    // With a little help: how its word begins.
    Story ComeAgain(Question question)
    {
        yield return Wait.Until(() => gate.IsGone);
        BringGate(question.Wanted.Text);
        if (Misses == 1)
            HelpBy(Beginning(question));
    }

    // Through the right opening it overtakes somebody. Who was told the word keeps its place.
    Story Leave(Question question)
    {
        var right = cards.Find(card => card.Lane == gate.RightLane)!;
        right.Open();
        if (!IsHelped)
        {
            Sounds.Right.Play();
            Particles.Burst(ParticleKind.Confetti, right.Object.Position.AsVector2());
            racer!.Hop();
            road.Boost(BoostSeconds);
            Jolt();
            ChangePlace(-1);
        }
        yield return Wait.While(() => gate.IsNarrowAt(road.Rider.Position.Y));
        sign.Show(question.Wanted);
        yield return Wait.All(Tell(question.Wanted), Wait.Until(() => gate.IsGone));
        cards.ForEach(card => card.Leave());
    }

    // The whole picture leaps forward with it.
    void Jolt() =>
        Tween.Over(
            this,
            SecondsOfJolt,
            share => Camera.Main.Size = Camera.UsualSize * (1 - 0.03f * MathF.Sin(MathF.PI * share))
        );

    // Who had the child's new place takes its old one.
    void ChangePlace(int by)
    {
        var now = Math.Clamp(place + by, 1, Course.Places);
        if (rivals.Find(rival => rival.Place == now) is { } other)
            other.Place = place;
        place = now;
    }

    // Two more are in front of it now, and will soon be overtaken. They look like those who are out of sight.
    void PutLatecomers()
    {
        Figure[] looks = [spectator, rivals.MaxBy(rival => Math.Abs(rival.Place - place))!.Look];
        foreach (var (number, look) in looks.Index())
        {
            var late = new Rival(road, look, Course.Places + 1 + number, field) { PlaceOfChild = () => place };
            Put("Latecomer", late).TurnUp(OutOfSight + 6 * number, lane: 2 * number);
        }
    }

    Routine SpellOut(Question question) => HelpBy(SpellingOut(question));

    Routine ShowWay(Card wanted) => HelpBy(ShowingWay(wanted));

    // Nobody is helped any more once the gate is behind it.
    Routine HelpBy(Story story)
    {
        helping?.Stop();
        return helping = StartRoutine(story);
    }

    void SayWord() => AskedNow?.Wanted.Audio.PlayAside();

    // To a child that holds its racer before an opening, and may be waiting for it to go.
    Story SpeakOfLettingGo()
    {
        while (true)
        {
            yield return Wait.Until(() => IsHeldAtGate);
            var resting = Wait.Seconds(Patience.Thinking);
            yield return Wait.Any(resting, Wait.While(() => IsHeldAtGate));
            if (!resting.IsOver)
                continue;
            Guide.Say(Moment.Again);
            yield return Wait.While(() => road.IsHeld);
        }
    }

    // The paper hand knows that it is to let go.
    bool IsHeldAtGate => road is { IsHeld: true, Goal: not null } && !Hand.IsShowing;

    // To a child that has never raced.
    Story ReadingOut(Question question)
    {
        yield return Guide.Finishes();
        // Who waits now hears it in other words.
        Guide.Phase = Moment.Task;
        yield return Wait.For(SpellingOut(question));
        yield return Tell(question.Wanted);
    }

    // Once that child has had its time to look: where its word belongs, and how one gets there.
    Story Explaining(Card wanted)
    {
        NoteShown();
        ((IChoice)wanted).Show(Help.PointOut);
        wanted.Answer();
        yield return Wait.For(ShowingWay(wanted));
    }

    Story Beginning(Question question)
    {
        yield return Guide.Finishes();
        yield return Say(Sounds.Begins);
        var first = question.Wanted.Phonemes[0];
        sign.PointOut();
        sign.Light(0, first.Text.Length);
        yield return first.Audio.PlayInTurn();
    }

    Story SpellingOut(Question question)
    {
        sign.PointOut();
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        var place = 0;
        foreach (var piece in question.Wanted.Phonemes)
        {
            sign.Light(place, piece.Text.Length);
            place += piece.Text.Length;
            yield return piece.Audio.PlayInTurn();
        }
        sign.Light(0, 0);
        if (Misses > 1)
            yield return Tell(question.Wanted);
    }

    // From the racer, which comes along, into the opening. What the hand does itself is seen to its end.
    Story ShowingWay(Card wanted)
    {
        yield return Wait.Until(() => road is { IsWaiting: true, IsHeld: false });
        if (IsFirstVisit && !Guide.HasSaid(Moment.Help))
            Guide.Say(Moment.Help);
        var opening = new Vector2(Course.MiddleOf(wanted.Lane), gate.Object.Position.Y + 1);
        yield return Hand.Trace(
            wanted,
            [road.Rider.Position.AsVector2() + Vector2.UnitY, opening],
            move: HandMoves.Drag
        );
        yield return Wait.While(() => road.Goal != null);
    }
}
