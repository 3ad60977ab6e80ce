using Sounds = Corvanta.Games.Beetles.BeetleBotsGame.BeetleBotAudioDB;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

// What a touch does, and what the child is shown.
public sealed partial class BeetleBots
{
    void Answer(BeetleBot bot)
    {
        Sounds.BeetleBotTap.Play();
        talk?.Stop();
        if (bot.Colour == asked)
            return;
        Name(bot.Colour);
        if (bot.HasLanded)
        {
            Sounds.Pop.Play();
            tower.Hop(bot);
        }
        else if (asked == null)
            bot.Play("joy");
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

    void Wave()
    {
        Sounds.Tap.Play();
        marshal.Play("hop");
    }
}
