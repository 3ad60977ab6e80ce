using Sounds = Corvanta.Games.Beetles.BeetleBotsGame.BeetleBotAudioDB;

namespace Corvanta.Games.Beetles.BeetleBotsGame;

// What a touch does, and what the child is shown.
public sealed partial class BeetleBots
{
    void Answer(BeetleBot bot)
    {
        Sounds.BeetleBotTap.Play();
        if (asked == null || bot.HasLanded)
            Tickle(bot);
        else
        {
            talk?.Stop();
            if (Judge(bot))
                return;
            pad.Paint(asked.Value);
            if (Misses == 1)
                StartRoutine(ComeAgain(bot, asked.Value));
            Name(bot.Colour);
            Sounds.Wrong.Play();
        }
    }

    // All the others have flown off. It comes round once more, so that there is still something to choose.
    Story ComeAgain(BeetleBot missed, BotColour colour)
    {
        yield return Wait.Seconds(BeforeComingAgain);
        if (asked == colour)
            missed.CircleOn();
        // "Listen to the landing place."
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        if (asked != colour)
            yield break;
        pad.Pulse();
        Name(colour);
    }

    protected override Beat? RemindOfTask()
    {
        if (asked is { } colour)
            pad.Paint(colour);
        return base.RemindOfTask();
    }

    void Tickle(BeetleBot bot)
    {
        if (!Ducking.IsAnyoneHeard())
            Name(bot.Colour);
        if (bot.HasLanded)
        {
            Sounds.Pop.Play();
            tower.Hop(bot);
        }
        else
            bot.Play("joy");
    }

    Beat Beckon(BeetleBot wanted)
    {
        pad.Pulse();
        Name(wanted.Colour);
        return wanted.Play("joy");
    }

    // All wait in the air, so that nobody gets in the way. It shows the way down, but lands only when it is called.
    Story ShowWay(BeetleBot wanted)
    {
        var swarm = Flying.FindAll(bot => !bot.IsGone);
        swarm.ForEach(bot => bot.Halt());
        yield return Hand.Tap(wanted);
        yield return wanted.DiveTo(Airfield.Touchdown + Vector2.UnitY, 1);
        pad.Pulse();
        swarm.ForEach(bot => bot.CircleOn());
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
        // Who taps again and again hears it to its end.
        if (asked is { } colour && talk is not { IsRunning: true })
            talk = StartRoutine(Again());

        Story Again()
        {
            yield return Wait.Seconds(Name(colour));
            if (Guide.MayAnswer)
                yield return Say(Sounds.Helipad_Dialogue);
        }
    }

    void Wave()
    {
        marshal.Play("hop");
        CallAgain();
    }
}
