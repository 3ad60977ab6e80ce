/*
 * Plays the arrival of one rescued bot, from lowering the hammock to the celebration that is due.
 * HandleBotCollected finds the new pouch from the number of bots in the trip's record, and asks
 * the saved event stack whether a milestone is reached. FlyIn seats the bot, and Wave,
 * PointAtTheLast or Celebrate follows if one is due. Taps are shut out by isBusy throughout, and
 * stay shut out after the last bot.
 */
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
    public Story HandleBotCollected(Bot bot) => HandleBotCollected((pouch, sparkle) => FlyIn(bot, pouch, sparkle));

    /// <param name="flyIn">Seats the bot in its pouch, and says on the way when that may light up.</param>
    public Story HandleBotCollected(Func<Pouch, Action, Story> flyIn)
    {
        // At least 1 and at most the number of pouches, so that total - 1 is a valid index even if
        // the record is empty or overfull.
        var total = Math.Clamp(GetTotalBotsCollected(), 1, Pouches.Count);
        // With six pouches the events come at 3, 5 and 6 bots. The step is saved here, before
        // anything is shown, and one arrival takes one step at most.
        var reached = VadavizezasProgressionDataUtility
            .Load<HammockBotsCollectedEventStack>()
            .EvaluateEventStack(Pouches.Count, total);
        // A look-out still running would tuck the hammock away and clear isBusy in the middle of
        // the arrival.
        StopRoutine(nameof(ShowTheBots));
        isBusy = true;
        if (reached == Events.AllCollected)
            Object.Parent!.MoveBy(new(0, -0.5f));

        yield return Tuck(away: false);
        var pouch = Pouches[total - 1];
        yield return Wait.For(flyIn(pouch, LightUp));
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
        // A full hammock stays lowered and deaf to taps, as the way home begins.
        isBusy = reached == Events.AllCollected;

        void LightUp() => StartRoutine(pouch.HandlePouchOnCollection(VariableSettings, reached, total));
    }

    Story FlyIn(Bot bot, Pouch pouch, Action sparkle)
    {
        var (settings, hasArrived) = (VariableSettings, false);
        if (bot.IsPuzzleBot)
        {
            pouch.SetAsPuzzleBot();
            // The pouch is marked first so that the count includes it: the first puzzle bot is
            // saved under 1, which is where SeatBots begins to read.
            Settings.SetInt(PuzzleKey(Pouches.Count(each => each.IsPuzzleBot)), Pouches.IndexOf(pouch));
        }
        Clips.Bot_IntoHammock.Play();
        bot.MoveToPouch(
            pouch.BotSlot.Position,
            settings.pouchBotSoBeforeJump,
            settings.pouchBotSoAfterJump,
            arrived: () => hasArrived = true,
            sparkle
        );
        bot.Object.SetParent(pouch.BotSlot);
        bot.TurnTo(0, settings.BotMovingToPouchTime).With(bot.ScaleTo(1, settings.BotMovingToPouchTime));
        yield return Wait.Until(() => hasArrived);
        // The flyer gives way to a figure in the pouch. Seat makes pouch.Bot, so the painting must
        // follow it, and the flyer is switched off last so that no gap is seen.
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
        // The waves start 0.3 seconds apart, so three bots begin at about 0, 0.3 and 0.6. Only the
        // last wave is waited for.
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
        // The highlight runs beside this story, which waits a set time and not for its end.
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
