using Corvanta.Look.Worlds.Travel;
using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>
/// Baby turtles hatch today. Shelly dives for seaweed for their party, led by the child's finger; and at each clam she
/// finds the word that belongs to its picture.
/// </summary>
[Scene("GameTurtleSwim")]
[Habits(Habit.KeepsMoving)]
public sealed partial class GameTurtleSwim : WordGame
{
    const int QuestionsOfFirstGrade = 5;
    const int LastDive = 5;
    const int WeedsOfDive = 10;

    const string RollsGathered = "Rolls";
    const int WeedsOfLesson = 5;
    const float ToFirstWeed = 8.5f;
    const float ToWeedsOfLesson = 6.4f;
    const float ToPlants = 7.6f;
    const float ToClam = 26;
    const float InView = 3.2f;

    readonly Camera view = new();
    readonly Sea sea = new();
    readonly Counter counter = new();
    readonly SpriteRenderer water = new(Reef.Water);
    readonly Sayer sayer = new();
    readonly Turtle turtle;
    readonly Friends friends;
    readonly Weeds weeds;
    readonly Steering onWater;
    Steering onHer = null!;
    Clam? clam;
    List<WordBubble> bubbles = [];
    WordBubble? tapped;
    Routine? explaining;
    bool isAsking;
    bool isTold;
    int clams;

    public GameTurtleSwim()
        : base("TurtleSwim", new AudioDB<Sounds>())
    {
        turtle = new(sea) { Attracted = Attract };
        weeds = new(turtle, counter);
        friends = new(turtle);
        onWater = new(turtle, () => Hand.Acts) { Pressed = Greet };
    }

    protected override float TimeToThink => Patience.Reading;

    protected override int MissesBeforeLeavingOne => MissesBeforePointing;

    protected override IEnumerable<Asset> Needs =>
        [
            Reef.Sheet,
            Shore.Sheet,
            TurtlePuppets.Shelly,
            TurtlePuppets.Octopus,
            TurtlePuppets.Baby,
            ZoreParts.Sheet,
            GuidingPellix.AtStart,
        ];

    /// <summary>The clams show pictures, and the bubbles words. Off, it is the other way round; nothing does that yet.</summary>
    public bool Mode { get; set; } = true;

    /// <summary>A child's first level is short.</summary>
    protected override int LevelLength =>
        Math.Min(Level.Questions.Count, Grade == 1 ? QuestionsOfFirstGrade : int.MaxValue);

    // Who stands where, back to front.
    protected override void Cast()
    {
        Guide.TakesHoldingForWaiting = true;
        Put("Camera", view, new Vector2(0, Shore.Height)).Object.Tag = Camera.MainTag;
        Put("Water", water, Reef.Corner).With(onWater);
        Put("Sea", sea);
        Put("Weeds", weeds);
        Put("Friends", friends);
        Put("Sayer", sayer);
        Put("Counter", counter, Reef.CounterPlace);
        if (HasDone(RollsGathered))
            counter.Rolls = int.Parse(Recall(RollsGathered));
        counter.Gathered = rolls => Note(RollsGathered, $"{rolls}");
        PutShore();
        onHer = new(turtle, () => Hand.Acts, isOnHer: true);
        Put("Turtle", turtle, Shore.Resting).With(onHer);
    }

    // What happens.
    protected override Story Play()
    {
        Sounds.ShoreAir.Play();
        yield return Enter();
        yield return Wait.For(Dive());
        Reunite();
        Sounds.Music.Play();
        yield return Wait.For(IsFirstVisit ? LearnToSteer() : SetOff());
        foreach (var question in Questions)
        {
            yield return Wait.For(SwimOn(Answered == LevelLength - 1 ? LastDive : Answered));
            yield return Wait.For(Seek(question));
            Right();
            yield return Wait.For(Feed(question.Wanted));
        }
        yield return Wait.For(GoAshore());
        yield return Wait.For(WakeBabies());
        yield return Wait.For(FallAsleep());
        Finish();
    }

    protected override void Update()
    {
        // A bubble that was tapped dances on, and she goes after it.
        if (turtle.IsLed)
            tapped = null;
        if (tapped is { IsAwake: true })
            turtle.GoAfter(tapped.Place);
        foreach (var bubble in bubbles)
        {
            if (!bubble.IsAwake || Vector2.Distance(turtle.Nose, bubble.Place) > WordBubble.Reach)
                continue;
            if (!isAsking || turtle.IsShown || Attract(turtle.Finger) != bubble.Place)
                bubble.Nudge();
            else
            {
                Decide(bubble);
                return;
            }
        }
    }

    // She waits for the finger that leads her.
    Story SetOff()
    {
        Guide.IsHeldBack = true;
        onHer.Role = CueRole.Wanted;
        if (!turtle.IsLed)
            Say(Sounds.PressMe);
        yield return Offer(
            Wait.Until(() => turtle.Leads > 0),
            () =>
            {
                Say(Sounds.PressMe);
                return Lead(turtle.Nose + new Vector2(0.4f, 2.4f));
            }
        );
        onHer.Role = CueRole.Toy;
        Guide.IsHeldBack = false;
    }

    // A child's first visit: up to a row of weeds, and down to the plants. What she misses swims by.
    Story LearnToSteer()
    {
        Guide.IsHeldBack = true;
        yield return ShowFuePellix(Sounds.Hello);
        foreach (var (words, height) in new[] { (Sounds.Higher, Reef.Rows[0]), (Sounds.Lower, Reef.Tips) })
        {
            var first = sea.Travelled + ToWeedsOfLesson;
            if (height == Reef.Tips)
                weeds.Plant(sea.Drift, first);
            else
                for (var weed = 0; weed < WeedsOfLesson; weed++)
                    weeds.Sow(sea.Drift, new Vector2(first + Weeds.Between * weed, height));
            var leads = turtle.Leads;
            onHer.Role = CueRole.Wanted;
            yield return Teach(
                words,
                Wait.Until(() => turtle.IsLed || turtle.Leads > leads),
                () => ShowHowToLead(height)
            );
            onHer.Role = CueRole.Toy;
            yield return sea.Swim(ToWeedsOfLesson + Weeds.Between * WeedsOfLesson, Sea.Gentle);
        }
        if (weeds.Eaten > 0)
            yield return Say(Sounds.Munched);
        Guide.IsHeldBack = false;
    }

    // Before the weeds are there: they are for the child.
    Beat ShowHowToLead(float height) => Lead(new Vector2(turtle.Nose.X + 0.5f, height));

    // Through the weeds, and past somebody new, to the next clam.
    Story SwimOn(int dive)
    {
        Light(Reef.Light[dive % Reef.Light.Length], 4);
        clam?.Object.DestroyAfter(6);
        clam = sea.Drift.Put("Clam", new Clam(sayer), Reef.ClamPlace + new Vector2(sea.Travelled + ToClam, 0));
        weeds.Sow(sea.Drift, sea.Travelled + ToFirstWeed, WeedsOfDive);
        weeds.Plant(sea.Drift, sea.Travelled + ToPlants);
        Sounds.Faster.Play();
        StartRoutine(Meet(dive));
        var swimming = sea.Swim(ToClam);
        yield return Wait.Until(() => sea.Left < InView);
        if (clams++ == 0)
            Announce(Sounds.ClamComes);
        yield return swimming;
        Sounds.Slower.Play();
    }

    void Light(Rgba light, float seconds)
    {
        sea.Light(light, seconds);
        water.TintTo(light, seconds);
    }

    Story Seek(Question question)
    {
        turtle.GoHome();
        yield return Wait.For(clam!.Open(question.Wanted, isWritten: !Mode));
        var places = Reef.BubblePlaces.OrderBy(_ => Chance.Value).ToArray();
        var dance = WordBubble.Dances[Answered % WordBubble.Dances.Length];
        bubbles = [];
        foreach (var (number, word) in question.Answers(others: places.Length - 1).Index())
        {
            clam.Octopus.Play("blow");
            yield return Wait.Seconds(0.55f);
            var bubble = new WordBubble(word, places[number], isPictured: !Mode) { Dance = dance };
            bubbles.Add(Put("Bubble", bubble, clam.Mouth));
            bubbles[^1].Touched = SwimTo;
            StartRoutine(bubbles[^1].Rise());
        }
        var wanted = bubbles.Find(bubble => bubble.Means == question.Wanted)!;
        yield return Tell(question.Wanted);
        (isAsking, onHer.Goal) = (true, wanted.Object);
        if (!Mode)
            Say(Sounds.PictureOf, insteadOf: Moment.Task);
        else if (!isTold)
            Guide.Say(Moment.Task);
        isTold = true;
        yield return Offer(
            question.Wanted,
            bubbles,
            () =>
            {
                if (IsFirstVisit)
                {
                    NoteShown();
                    ((IChoice)wanted).Show(Help.PointOut);
                }
                return Explain(question);
            },
            () =>
            {
                sayer.Say(question.Wanted);
                return Lead(wanted.Place);
            }
        );
        (isAsking, onHer.Goal) = (false, null);
        UpdateFueStatus();
    }

    void SwimTo(WordBubble bubble)
    {
        tapped = bubble;
        turtle.SwimTo(bubble.Place);
    }

    // They may dance close by each other.
    Vector2? Attract(Vector2 finger) =>
        bubbles
            .Where(bubble => bubble.IsAwake && Vector2.Distance(finger, bubble.Place) < WordBubble.Reach)
            .MinBy(bubble => Vector2.Distance(finger, bubble.Place))
            ?.Place;

    Beat Lead(Vector2 place) => Hand.Trace(turtle, [turtle.Nose - new Vector2(0.7f, 0), place], move: HandMoves.Drag);

    // Until she has said it, or the child has decided.
    Routine Explain(Question question)
    {
        clam!.Object.PunchScale(0.04f, 0.5f, vibrato: 3);
        return explaining = StartRoutine(SayMore(question));
    }

    // How the word begins; and to who has erred twice, the whole word.
    Story SayMore(Question question)
    {
        var call = clam!.Object.Add(Cue.Hint());
        // Whoever touches the clam meanwhile is about to hear it.
        sayer.Enabled = false;
        var word = question.Wanted;
        var (line, more) =
            MissesNow > 1 ? (Sounds.GlowingBubble, word.Audio)
            : Mode ? (Sounds.StartsWith, word.Phonemes.FirstOrDefault()?.Audio ?? word.Audio)
            : (Sounds.PictureOf, word.Audio);
        try
        {
            yield return Say(line);
            yield return Wait.Seconds(more.PlayCurriculum() + 0.3f);
        }
        finally
        {
            call.Destroy();
            sayer.Enabled = true;
        }
    }

    void Decide(WordBubble bubble)
    {
        explaining?.Stop();
        FallSilent();
        tapped = null;
        if (Judge(bubble))
            return;
        Sounds.Wrong.Play();
        Sounds.Boing.Play();
        turtle.Bounce();
        clam!.Octopus.Play("no");
        StartRoutine(bubble.Refuse());
    }

    // The word is read, and swims to its picture; the clam closes over both.
    Story Feed(Item word)
    {
        var right = bubbles.Find(bubble => bubble.Means == word)!;
        Sounds.Right.Play();
        sayer.Enabled = false;
        foreach (var other in bubbles.Where(other => other != right))
            other.Fade();
        turtle.Actor.Play("cheer");
        turtle.GoHome();
        clam!.Octopus.Play("clap");
        (Answered % 2 == 1 ? Sounds.OctopusWoo : Sounds.OctopusClaps).Play();
        right.Burst();
        yield return Wait.Seconds(0.4f);
        yield return Guide.Finishes();
        yield return Wait.For(right.Read());
        yield return Wait.All(right.SwimTo(clam.Picture), Tell(word));
        bubbles = [];
        sayer.Enabled = true;
        clam.Close();
        Particles.Burst(ParticleKind.Stars, clam.Picture);
        PraiseChild();
        yield return Wait.Seconds(0.6f);
    }
}
