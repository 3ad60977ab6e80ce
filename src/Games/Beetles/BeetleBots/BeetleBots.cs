using Sounds = Corvanta.Games.Beetles.BeetleBotsGame.BeetleBotAudioDB;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>
/// Beetles are called down by their colours, one after the other, and then draw a rainbow together. The colours are the
/// game's own, whatever the lesson brings.
/// </summary>
[Scene("BeetleBots"), NeedsLesson]
[Habits(Habit.TellsMore)]
public sealed partial class BeetleBots : MiniGame
{
    /// <summary>The smallest swarm that leaves a choice.</summary>
    public const int MINIMUM_NO_OF_BOTS = 3;

    static readonly BotColour[] order =
    [
        BotColour.Green,
        BotColour.Blue,
        BotColour.Yellow,
        BotColour.Red,
        BotColour.Purple,
    ];

    // From left to right, so that the place never tells which one is called next.
    static readonly BotColour[] swarm =
    [
        BotColour.Yellow,
        BotColour.Purple,
        BotColour.Green,
        BotColour.Red,
        BotColour.Blue,
    ];

    const float BeforeComingAgain = 3;

    // Until a beetle that has landed is off the landing place.
    const float UntilPadIsFree = 0.5f;

    // However many come, the first colour and the last stay the same.
    readonly BotColour[] called = [.. order[..(NO_OF_BOTS - 1)], order[^1]];
    readonly Rainbow rainbow;
    readonly Helipad pad = new();
    readonly BeetleTower tower = new();
    readonly Actor marshal = new(Robin.Front);
    readonly List<BeetleBot> bots = [];
    BotColour? asked;
    Routine? shown;
    Routine? talk;

    public BeetleBots()
        : base(new AudioDB<Sounds>(), Colour.Lilac) => rainbow = new Rainbow(called);

    /// <summary>How many beetles come. Only the <see cref="BeetleBotMenu"/> changes it, until the program ends.</summary>
    public static int NO_OF_BOTS
    {
        get => Theatre.Keep<Kept>().Of(order.Length);
        set => Theatre.Keep<Kept>().Of(order.Length) = Math.Clamp(value, MINIMUM_NO_OF_BOTS, order.Length);
    }

    /// <summary>Each colour is asked among those that are still in the air.</summary>
    public override IEnumerable<Question> Taught =>
        called.Select((colour, i) => new Question(colour.Item, [], [.. called[(i + 1)..].Select(other => other.Item)]));

    // A wrong one takes all others along.
    protected override int MissesBeforePointing => 1;

    protected override int MissesBeforeLeavingOne => 1;

    protected override IEnumerable<Asset> Needs =>
        [Airfield.Sheet, Helipad.Sheet, BeetlePuppet.Front, Robin.Front, BotColours.Names];

    protected override void Cast()
    {
        Put("Sky", new SpriteRenderer(Airfield.Sky), Airfield.Corner).With(Sparkling(Sounds.Tap));
        Put("Rainbow", rainbow);
        foreach (var hook in Airfield.CloudHooks)
            Put("Cloud", new SpriteRenderer(Airfield.Cloud), hook)
                .With(new Toy(() => Sounds.MovingTowardHelipad.Play()) { Swings = true });
        Put("Field", new SpriteRenderer(Airfield.Field), Airfield.Corner);
        Put("Windsock", new SpriteRenderer(Airfield.Windsock), Airfield.SockPole)
            .With(new Toy(() => Sounds.MovingTowardHelipad.Play()));
        Put("Pad", pad, Airfield.Pad).Touched += CallAgain;
        Put("Robin", marshal.SpeaksAs("Robin"), Airfield.Marshal).Sized(1.05f).With(new Toy(Wave));
        Put("Tower", tower);
        foreach (var colour in swarm.Intersect(called))
        {
            bots.Add(Put($"Bot {colour}", new BeetleBot(colour, SizeInSwarm), Airfield.Above(bots.Count)));
            bots[^1].Touched += Answer;
        }
    }

    protected override void Learn(Lesson lesson)
    {
        foreach (var colour in called.Take(Done.Count))
        {
            var bot = bots.Find(bot => bot.Colour == colour)!;
            bot.Land();
            tower.Take(bot);
            Tweens.Of(bot.Object).Complete();
        }
    }

    protected override Story Play()
    {
        Sounds.BGMusic.Play();
        Sounds.Ambient.Play();
        yield return Enter();
        yield return Wait.For(FlyIn());

        foreach (var (number, _) in NumberedQuestions)
            yield return Wait.For(BringDown(called[number]));

        pad.Clear();
        yield return Wait.Seconds(1.6f);
        yield return Wait.For(DrawRainbow());
        yield return Wait.For(Parade());
        Finish();
    }

    Story FlyIn()
    {
        marshal.Play("wave");
        Sounds.Move.Play();
        foreach (var (bot, round) in Rounds())
        {
            bot.Circle(round);
            yield return Wait.Seconds(0.25f);
        }
        yield return Wait.Seconds(1.2f);
        bots.ForEach(bot => bot.Play("salute"));
        yield return Wait.Seconds(0.6f);
    }

    Story BringDown(BotColour colour)
    {
        var wanted = bots.Find(bot => bot.Colour == colour)!;
        marshal.Play("point");
        // The first time, Robin tells what it is all about.
        if (colour == called[0])
            yield return Say(Sounds.TapOnColorBot, insteadOf: Moment.Task);
        Sounds.HelipadScale.Play();
        // The first one is only said, until the child needs more.
        if (colour != called[0])
            pad.Paint(colour);
        yield return pad.Call(colour);
        yield return Wait.Seconds(Name(colour));

        asked = colour;
        yield return Ask(wanted.Means, Flying, () => Beckon(wanted), () => shown = StartRoutine(ShowWay(wanted)));
        Right();
        pad.Paint(colour);
        asked = null;
        shown?.Stop();
        yield return Wait.For(Land(wanted));
        pad.Bump();
        tower.Take(wanted);
        foreach (var (bot, round) in Rounds())
            bot.Circle(round);
        yield return Wait.Seconds(UntilPadIsFree);
    }

    Story Land(BeetleBot bot)
    {
        bot.Halt();
        Sounds.Correct.Play();
        Name(bot.Colour);
        Flying.ForEach(other => other.LookAt(bot.Object.Position.AsVector2()));
        yield return bot.Play("joy");
        Sounds.MovingTowardHelipad.Play();
        yield return bot.DiveTo(Airfield.Touchdown, 0.85f);
        Sounds.Collect.Play();
        pad.Bump();
        var landing = bot.Land();
        Flying.ForEach(other => other.Play("salute"));
        yield return landing;
    }

    // Where there are fewer, each is larger.
    float SizeInSwarm => 1 + 0.14f * (order.Length - called.Length);

    List<BeetleBot> Flying => bots.FindAll(bot => !bot.HasLanded);

    // Whoever is further to the left gets a round further to the left, so that nobody crosses another's way, and as far
    // from the others as can be. The tower grows on the right, and needs room.
    List<(BeetleBot Bot, int Round)> Rounds()
    {
        var flying = Flying.OrderBy(bot => bot.Object.Position.X).ToList();
        var last = Airfield.Rounds - 1 - (bots.Count - flying.Count + 1) / 2;
        if (flying is [var only])
            return [(only, Chance.Range(0, last + 1))];
        return [.. flying.Select((bot, i) => (bot, (int)MathF.Round(i * last / (flying.Count - 1f))))];
    }

    sealed class Kept : Pigeonholes;
}
