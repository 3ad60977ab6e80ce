using Corvanta.Dovodizudud.BotSystem;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.MissionArea.Pouch;

// What the timeline calls.
public partial class MAPouchTimelineController
{
    const float CloseUp = 4;
    const float JumpReadyHeight = 2.2f;
    const float JumpStrength = 1;

    public void MoveCameraToBot() => BotUtils.Frame(new Vector2(bot.Object.Position.X, .3f), CloseUp, 1);

    public void MoveCameraBack() => BotUtils.Frame(Object.Position.AsVector2(), Camera.UsualSize, .6f);

    public void TransformBot()
    {
        rewards.SetBot(bot.Object).TransformBot(GameWon);
        var stars = Object.Put(
            "Stars",
            new Particles(ParticleKind.Stars with { Burst = 26, Speed = (7, 12) }) { Order = 10 }
        );
        stars.Play();
        stars.Object.DestroyAfter(2);
        OnDressed();
    }

    public void BotJumpUp()
    {
        bot.JumpTo(shownAt + new Vector2(0, JumpReadyHeight), JumpStrength, BotCollectedTimeline.JumpTime, local: true);
        bot.ScaleTo(1.5f, BotCollectedTimeline.JumpTime);
    }

    public void BotJumpIntoPouch()
    {
        const float seconds = BotCollectedTimeline.JumpTime;
        bot.Object.SetParent(pouch.BotContainerParent);
        bot.ScaleTo(PouchedScale, seconds);
        bot.TurnTo(Slots[Slot].Lean, seconds);
        BotFigure.Somersault(bot.BotAnimator.Object, Slots[Slot].At.X > 0 ? 1 : -1, seconds);
        bot.JumpTo(PlaceOf(Slot), JumpStrength, seconds, local: true).Then(() => StartRoutine(PlayBotCelebration()));
    }

    public void TransitionToHomeRoom()
    {
        if (IsFull)
            wayHome = StartRoutine(WrapUp());
    }

    Story PlayBotCelebration()
    {
        pouch.ShowStars(Slot + 1);
        OnLanded();
        yield return Wait.Seconds(.5f);
        timeline.Track("BotAnimator").Bind(null);
        bot.BotAnimator.Controller = BotFigure.Collected;
        foreach (var (i, each) in pouchBots.Index())
            if (IsFull)
                each.BotAnimator.Play("Bot_CelebrateIntroPouch-03", from: i * .17f);
            else
                each.BotAnimator.Play(each == bot ? "Bot_Celebrate_02" : "FC_MA_Laugh");
    }

    /// <summary>What is said over the full pouch.</summary>
    protected virtual Story Praise()
    {
        yield return said;
        yield return voice.Play(lines["_wrapUpDialogue"]);
    }

    Story WrapUp()
    {
        Sound.BGM.FadeOut(.5f);
        BotUtils.Frame(Object.Position.AsVector2() + new Vector2(0, -1.2f), 3.8f, 2);
        pouch.Particles.Play();
        yield return Wait.For(Praise());
        yield return Wait.While(() => timeline.IsPlaying);
        yield return Wait.For(goHome());
        MoveCameraBack();
    }
}
