using System.Globalization;
using Sounds = Corvanta.Games.Beetles.BeetleBotsGame.BeetleBotAudioDB;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

/// <summary>
/// Beetles are called down by their colours, one after the other, and then draw a rainbow together. The colours are the
/// game's own, whatever the lesson brings.
/// </summary>
[Scene("BeetleBots")]
public sealed class BeetleBots() : MiniGame(new AudioDB<Sounds>(), Colour.Lilac)
{
    static readonly BotColour[] order =
    [
        BotColour.Green,
        BotColour.Blue,
        BotColour.Yellow,
        BotColour.Red,
        BotColour.Purple,
    ];

    readonly Rainbow rainbow = new();
    readonly Helipad pad = new();
    readonly Actor marshal = new(Robin.Front);
    readonly List<BeetleBot> bots = [];
    BotColour? asked;
    Routine? shown;
    Routine? talk;
    int misses;

    protected override IEnumerable<Asset> Needs => [Airfield.Sheet, BeetlePuppet.Front, Robin.Front, BotColours.Names];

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
        foreach (var colour in order)
        {
            bots.Add(Put($"Bot {colour}", new BeetleBot(colour), Airfield.Above(bots.Count)));
            bots[^1].Touched += Answer;
        }
    }

    protected override Story Play()
    {
        Sounds.BGMusic.Play();
        Sounds.Ambient.Play();
        yield return Enter();
        yield return Wait.For(FlyIn());

        foreach (var (number, colour) in order.Index())
        {
            Analytics.CreateQuestion(colour.Word, "", 0, "tap");
            Analytics.StartQuestion();
            yield return Wait.For(BringDown(colour, Airfield.ParkingSpot(number)));
            Analytics.CompleteQuestion(number, (1f / (1 + misses)).ToString(CultureInfo.InvariantCulture));
        }

        Complete();
        yield return Wait.Seconds(1.2f);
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

    Story BringDown(BotColour colour, Vector2 parkingSpot)
    {
        var wanted = bots.Find(bot => bot.Colour == colour)!;
        misses = 0;
        Sounds.HelipadScale.Play();
        yield return pad.Call(colour);
        talk = StartRoutine(Call(colour));
        Flying.ForEach(bot => bot.Role = CueRole.Wrong);

        asked = colour;
        yield return Ask(wanted.Tap(), () => Beckon(wanted), () => shown = StartRoutine(ShowWay(wanted)));
        asked = null;
        shown?.Stop();
        Analytics.QuestionInteracted();
        yield return Wait.For(Land(wanted));
        wanted.RunTo(parkingSpot);
        foreach (var (bot, round) in Rounds())
            bot.Circle(round);
    }

    // The first time, Robin tells what it is all about.
    Story Call(BotColour colour)
    {
        marshal.Play("point");
        if (colour == order[0])
            yield return Say(Sounds.TapOnColorBot, insteadOf: Moment.Task);
        Name(colour);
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
        bot.Role = CueRole.Toy;
        var landing = bot.Land();
        Flying.ForEach(other => other.Play("salute"));
        yield return landing;
    }

    void Answer(BeetleBot bot)
    {
        Sounds.BeetleBotTap.Play();
        talk?.Stop();
        if (bot.Colour == asked)
            return;
        Name(bot.Colour);
        if (bot.HasLanded)
            Sounds.Pop.Play();
        if (bot.HasLanded || asked == null)
            bot.Play(bot.HasLanded ? "hop" : "joy");
        else
            StartRoutine(SendAway(bot));
    }

    // Only the one that is called stays in the air.
    Story SendAway(BeetleBot tapped)
    {
        Miss();
        misses++;
        var others = Flying.FindAll(bot => bot.Colour != asked && !bot.IsGone);
        Sounds.Wrong.Play();
        tapped.Halt();
        yield return tapped.Play("wonder");
        others.ForEach(bot => bot.Leave());
    }

    Beat Beckon(BeetleBot wanted)
    {
        pad.Pulse();
        Name(wanted.Colour);
        return wanted.Play("joy");
    }

    // It shows the way down, but lands only when it is called.
    Story ShowWay(BeetleBot wanted)
    {
        wanted.Halt();
        yield return Hand.Tap(wanted.Face);
        yield return wanted.DiveTo(Airfield.Touchdown + Vector2.UnitY, 1);
        pad.Pulse();
        wanted.Circle(2);
    }

    // The name of a colour comes at once, and nobody talks over it.
    static float Name(BotColour colour)
    {
        Sounds.TapOnColorBot.FadeOut(0.15f);
        Sounds.Helipad_Dialogue.FadeOut(0.15f);
        return colour.Say();
    }

    void CallAgain()
    {
        Sounds.Helipad_Tap.Play();
        talk?.Stop();
        if (asked is { } colour)
            talk = StartRoutine(Again());

        Story Again()
        {
            yield return Wait.Seconds(Name(colour));
            yield return Say(Sounds.Helipad_Dialogue);
        }
    }

    Story DrawRainbow()
    {
        Sounds.Move.Play();
        bots.ForEach(bot => bot.TakeOff());
        marshal.Play("cheer");
        yield return Wait.All([.. bots.Select(bot => bot.DiveTo(Rainbow.Start(bot.Colour), 1.3f))]);
        Sounds.Rainbow.Play();
        yield return Wait.All([.. bots.Select(rainbow.Draw)]);
    }

    Story Parade()
    {
        foreach (var bot in bots.OrderByDescending(bot => bot.Colour))
        {
            StartRoutine(Arrive(bot));
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.Seconds(1);
        Sounds.Move.Stop();
        Sounds.Correct.Play();
        Particles.Burst(ParticleKind.Confetti, Airfield.Pad + new Vector2(0, 3));
        marshal.Play("cheer");
        bots.ForEach(bot => bot.Play("cheer"));
        Sounds.BGMusic.FadeOut(1);
        Sounds.Ambient.FadeOut(1);
        yield return Wait.Seconds(1.2f);
    }

    static Story Arrive(BeetleBot bot)
    {
        bot.Object.ScaleTo(1, 1);
        yield return bot.DiveTo(Airfield.Parade((int)bot.Colour), 1);
        Sounds.Collect.Play();
        yield return bot.Land();
    }

    void Wave()
    {
        Sounds.Tap.Play();
        marshal.Play("hop");
    }

    List<BeetleBot> Flying => bots.FindAll(bot => !bot.HasLanded);

    // Whoever is further to the left gets a round further to the left, so that nobody crosses another's way.
    List<(BeetleBot Bot, int Round)> Rounds()
    {
        int[] rounds = [.. Enumerable.Range(0, Airfield.Rounds)];
        rounds.Shuffle();
        var flying = Flying.OrderBy(bot => bot.Object.Position.X).ToList();
        return [.. flying.Zip(rounds.Take(flying.Count).Order())];
    }
}
