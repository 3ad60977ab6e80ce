using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Animals.SeaTurtle.OriginAudioDataTurtleSwim;

namespace Corvanta.Games.Animals.SeaTurtle;

/// <summary>
/// Baby turtles hatch today. Shelly dives for seaweed for their party, led by the child's finger; and at each clam she
/// finds the word that belongs to its picture.
/// </summary>
[Scene("GameTurtleSwim")]
public sealed partial class GameTurtleSwim : InGame
{
    const int QuestionsOfFirstGrade = 5;
    const int LastDive = 5;
    const int WeedsOfDive = 10;
    const float ToFirstWeed = 8.5f;
    const float ToClam = 26;

    readonly Camera view = new();
    readonly Sea sea = new();
    readonly Counter counter = new();
    readonly SpriteRenderer water = new(Reef.Water);
    readonly Turtle turtle;
    readonly Weeds weeds;
    readonly Steering onWater;
    Steering onHer = null!;
    Clam? clam;
    List<WordBubble> bubbles = [];
    Routine? explaining;
    bool isAsking;
    bool isTold;

    public GameTurtleSwim()
        : base("TurtleSwim", new AudioDB<Sounds>())
    {
        turtle = new(sea) { Attracted = Attract };
        weeds = new(turtle, counter);
        onWater = new(turtle, () => Hand.Acts);
    }

    protected override IEnumerable<Asset> Needs =>
        [
            Reef.Sheet,
            Shore.Sheet,
            TurtlePuppets.Shelly,
            TurtlePuppets.Octopus,
            TurtlePuppets.Baby,
            GuidingPellix.AtStart,
        ];

    /// <summary>A child's first level is short.</summary>
    protected override int LevelLength =>
        Math.Min(Level.Questions.Count, Constants.CURRENT_LEVEL == 1 ? QuestionsOfFirstGrade : int.MaxValue);

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Camera", view, new Vector2(0, Shore.Height)).Object.Tag = Camera.MainTag;
        Put("Water", water, Reef.Corner).With(onWater);
        Put("Sea", sea);
        Put("Weeds", weeds);
        Put("Counter", counter, Reef.CounterPlace);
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
        Sounds.Music.Play();
        yield return Wait.For(IsFirstVisit ? LearnToSteer() : SetOff());
        foreach (var question in Questions)
        {
            yield return Wait.For(SwimOn(Answered == LevelLength - 1 ? LastDive : Answered));
            yield return Wait.For(Find(question));
            Right();
            yield return Wait.For(Feed(question.Wanted));
        }
        Complete();
        yield return Wait.For(GoAshore());
        yield return Wait.For(WakeBabies());
        yield return Wait.For(FallAsleep());
        Finish();
    }

    protected override void Update()
    {
        foreach (var bubble in bubbles)
        {
            if (!bubble.IsThere || Vector2.Distance(turtle.Nose, bubble.Place) > WordBubble.Reach)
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

    /// <summary>She waits for the finger that leads her.</summary>
    Story SetOff()
    {
        Guide.IsHeldBack = true;
        onHer.Role = CueRole.Wanted;
        Say(Sounds.PressMe);
        yield return Offer(
            Wait.Until(() => turtle.Leads > 0),
            () =>
            {
                Say(Sounds.PressMe);
                return Lead(turtle.Nose + new Vector2(0.4f, 2.4f));
            }
        );
        FallSilent();
        onHer.Role = CueRole.Toy;
        Guide.IsHeldBack = false;
    }

    // A child's first visit: up, and down, for a bite each.
    Story LearnToSteer()
    {
        Guide.IsHeldBack = true;
        yield return ShowFuePellix(Sounds.Hello);
        foreach (var (words, height) in new[] { (Sounds.Higher, 2.7f), (Sounds.Lower, -1.7f) })
        {
            var weed = weeds.Sow(sea.Drift, new Vector2(0.4f, height));
            onHer.Goal = weed;
            yield return Teach(words, Wait.Until(() => weed.IsDestroyed), () => Lead(weed.Position.AsVector2()));
        }
        onHer.Goal = null;
        yield return Say(Sounds.Munched);
        Guide.IsHeldBack = false;
    }

    // Through the weeds, and past somebody new, to the next clam.
    Story SwimOn(int dive)
    {
        var light = Reef.Light[dive % Reef.Light.Length];
        sea.Light(light, 4);
        water.TintTo(light, 4);
        clam?.Object.DestroyAfter(6);
        clam = sea.Drift.Put("Clam", new Clam(), Reef.ClamPlace + new Vector2(sea.Travelled + ToClam, 0));
        weeds.Sow(sea.Drift, sea.Travelled + ToFirstWeed, WeedsOfDive);
        Sounds.Faster.Play();
        StartRoutine(Meet(dive));
        yield return sea.Swim(ToClam);
        Sounds.Slower.Play();
    }

    Story Find(Question question)
    {
        turtle.GoHome();
        yield return Wait.For(clam!.Open(question.Wanted));
        var places = Reef.BubblePlaces.OrderBy(_ => Chance.Value).ToArray();
        bubbles = [];
        foreach (var (number, word) in question.Answers(others: places.Length - 1).Index())
        {
            clam.Octopus.Play("blow");
            yield return Wait.Seconds(0.55f);
            bubbles.Add(Put("Bubble", new WordBubble(word, places[number]), clam.Mouth));
            bubbles[^1].Touched = bubble => turtle.SwimTo(bubble.Place);
            StartRoutine(bubbles[^1].Rise());
        }
        var wanted = bubbles.Find(bubble => bubble.Means == question.Wanted)!;
        yield return Tell(question.Wanted);
        (isAsking, onHer.Goal) = (true, wanted.Object);
        if (IsFirstVisit)
            ((IChoice)wanted).Show(Help.PointOut);
        if (!isTold)
            Guide.Say(Moment.Task);
        isTold = true;
        yield return Offer(question.Wanted, bubbles, () => Explain(question), () => Lead(wanted.Place));
        (isAsking, onHer.Goal) = (false, null);
        UpdateFueStatus();
    }

    Vector2? Attract(Vector2 finger) =>
        bubbles.Find(bubble => bubble.IsThere && Vector2.Distance(finger, bubble.Place) < WordBubble.Reach)?.Place;

    Beat Lead(Vector2 place) => Hand.Trace(turtle, [turtle.Nose - new Vector2(0.7f, 0), place], move: HandMoves.Drag);

    // Until she has said it, or the child has decided.
    Beat Explain(Question question)
    {
        clam!.Object.PunchScale(0.04f, 0.5f, vibrato: 3);
        var mine = explaining = StartRoutine(SayMore(question));
        return Wait.While(() => mine.IsRunning);
    }

    /// <summary>How the word begins; and to who has erred twice, the whole word.</summary>
    Story SayMore(Question question)
    {
        var call = clam!.Object.Add(Cue.Hint());
        var (line, more) =
            Misses > 1
                ? (Sounds.GlowingBubble, question.Wanted.Audio)
                : (Sounds.StartsWith, question.Wanted.Phonemes.FirstOrDefault()?.Audio ?? question.Wanted.Audio);
        try
        {
            yield return Say(line);
            yield return Wait.Seconds(more.PlayCurriculum() + 0.3f);
        }
        finally
        {
            call.Destroy();
        }
    }

    void Decide(WordBubble bubble)
    {
        explaining?.Stop();
        FallSilent();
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
        clam.Close();
        Particles.Burst(ParticleKind.Stars, clam.Picture);
        Guide.Praise();
        yield return Wait.Seconds(0.6f);
    }
}
