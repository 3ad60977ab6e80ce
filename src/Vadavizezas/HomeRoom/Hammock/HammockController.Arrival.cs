using Corvanta.Dovodizudud.BotSystem;
using static Corvanta.Dovodizudud.Hammock.HammockAudioHandler;
using static Corvanta.Dovodizudud.Hammock.HammockBotsCollectedEventStack;

namespace Corvanta.Dovodizudud.Hammock;

// A rescued bot arrives.
public sealed partial class HammockController
{
    // The sixth bot has the last celebration, and needs no other.
    const int UsualSize = 6;

    /// <summary>The way home, which begins when the full hammock has been celebrated.</summary>
    public Func<Story>? GoHome { get; set; }

    /// <summary>The pouch record must count the bot already.</summary>
    public Story HandleBotCollected(Bot bot)
    {
        var total = Math.Clamp(GetTotalBotsCollected(), 1, Pouches.Count);
        var reached = VadavizezasProgressionDataUtility
            .Load<HammockBotsCollectedEventStack>()
            .EvaluateEventStack(Pouches.Count, total);
        StopRoutine(nameof(ShowTheBots));
        isBusy = true;
        if (reached == Events.AllCollected)
            Object.Parent!.MoveBy(new(0, -0.5f));

        yield return Tuck(away: false);
        yield return Wait.For(FlyIn(bot, total, reached));
        if (total != UsualSize)
            yield return Wait.For(PopUpTogether(total));
        if (reached != Events.None)
            yield return Wait.For(
                reached switch
                {
                    Events.HalfCollected => Wave(),
                    Events.LastToCollect => PointAtTheLast(),
                    _ => Celebrate(),
                }
            );

        if (reached != Events.AllCollected)
            yield return Tuck(away: true);
        else if (GoHome != null)
            StartRoutine(GoHome());
        isBusy = reached == Events.AllCollected;
    }

    Story FlyIn(Bot bot, int total, Events reached)
    {
        var (pouch, settings, hasArrived) = (Pouches[total - 1], VariableSettings, false);
        if (bot.IsPuzzleBot)
        {
            pouch.SetAsPuzzleBot();
            Settings.SetInt(PuzzleKey(Pouches.Count(each => each.IsPuzzleBot)), total - 1);
        }
        Clips.Bot_IntoHammock.Play();
        bot.MoveToPouch(
            pouch.BotSlot.Position,
            settings.pouchBotSoBeforeJump,
            settings.pouchBotSoAfterJump,
            arrived: () => hasArrived = true,
            sparkle: () => StartRoutine(pouch.HandlePouchOnCollection(settings, reached, total))
        );
        bot.Object.SetParent(pouch.BotSlot);
        bot.TurnTo(0, settings.BotMovingToPouchTime).With(bot.ScaleTo(1, settings.BotMovingToPouchTime));
        yield return Wait.Until(() => hasArrived);
        Seat(pouch, bot.IsPuzzleBot);
        BotFigure.Paint(pouch.Bot!.Object, bot.Variant);
        bot.Object.IsOn = false;
    }

    Story PopUpTogether(int total)
    {
        (total == 1 ? Clips.Bot_Yay : Clips.Bot_YayMiddle).Play();
        yield return Wait.All([.. Filled.Select(pouch => pouch.BotPopUp())]);
    }

    Story Wave()
    {
        Clips.Multi_Bots_Peeking.Play();
        Filled.ForEach(pouch => pouch.BotIdle());
        yield return Clips.HalfFull.Play();
        foreach (var pouch in Filled)
        {
            var wave = pouch.BotWave(VariableSettings);
            if (pouch == Filled[^1])
                yield return wave;
            yield return Wait.Seconds(0.3f);
        }
    }

    Story PointAtTheLast()
    {
        Filled.ForEach(pouch => pouch.BotAmazed());
        Clips.OneMoreLeft.Play();
        yield return Wait.Seconds(VariableSettings.delayForLastHighlight);
        StartRoutine(Pouches[^1].HandleLastBotHighlight(VariableSettings));
        yield return Wait.Seconds(VariableSettings.waitAfterLastHighlight);
    }

    Story Celebrate()
    {
        Clips.Completed.Play();
        Clips.Bot_FinalYay.Play();
        yield return Wait.All([.. Filled.Select(pouch => pouch.BotCelebrate(ending: true))]);
        Clips.Particle.Play();
        Filled.ForEach(pouch => pouch.BotIdle());
        yield return Wait.Seconds(5);
    }
}
