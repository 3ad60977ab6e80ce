/*
 * Gives a pouch its bot and moves it. PutFigure copies a template into the slot and sets its
 * animator to the shared chart; until then Bot is null and a move ends at once. The moves differ
 * mainly in the two slot heights and the chart states they hand to Act, which keeps one Acting
 * routine per pouch, so a new move replaces the one under way.
 */
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Look;
using static Corvanta.Dovodizudud.Hammock.HammockAudioHandler;

namespace Corvanta.Dovodizudud.Hammock;

// The bot that sits in it. Each move begins in the call, and can be waited for.
public sealed partial class Pouch
{
    /// <summary>
    /// Local heights of the slot; from sunk to risen it climbs 0.7.
    /// </summary>
    const float Sunk = -0.8f;
    const float Risen = -0.1f;

    /// <summary>
    /// One chart serves all pouches. It is folded together from the pairs, and a state name handed
    /// to Act has to stand among them.
    /// </summary>
    static readonly StateChart moves = (
        ((string State, string Motion)[])
            [
                ("Empty", "idle"),
                ("Idle", "bob"),
                ("AllInOne", "peek-wave"),
                ("PopUpOnly", "land"),
                ("PopDown", "land"),
                ("MexicanWave", "hop"),
                ("LookSideStart", "peek-about"),
                ("LookSideIdle", "look-about"),
                ("LookSideEnd", "wiggle"),
                ("Ooh", "surprise"),
                ("YayStart", "cheer"),
                ("YayEnding", "dance"),
            ]
    ).Aggregate(new StateChart(), (chart, each) => chart.State(each.State, BotFigure.Clip(each.Motion)));

    /// <summary>None while the pouch is empty.</summary>
    public Animator? Bot { get; private set; }

    /// <summary>
    /// The order belongs to the sorting group above the animator. While the pouch is empty this is
    /// null, and setting or raising the order does nothing.
    /// </summary>
    SortingGroup? Figure => Bot?.Object.GetInParents<SortingGroup>();

    public void PutFigure(bool isPuzzleBot)
    {
        var figure = (isPuzzleBot ? MACollectableBot.PuzzleTemplate : MACollectableBot.Template).Copy(BotSlot);
        BotFigure.Paint(figure, Object.SiblingIndex);
        Bot = figure.Need<MACollectableBot>().BotAnimator;
        Bot.Controller = moves;
        Bot.Object.Need<Actor>().HasShadow = false;
        // Or-ing keeps a mark made earlier by SetAsPuzzleBot; putting in a plain figure does not
        // take it away.
        IsPuzzleBot |= isPuzzleBot;
    }

    public void UpdateBotSpriteOrder(int value) => Figure?.Order += value;

    public void SetBotSpriteOrder(int value) => Figure?.Order = value;

    public void BotEmpty() => Act(Sunk, Sunk, "Empty");

    public Beat BotPopUp() => Act(Risen, Sunk, "AllInOne");

    /// <summary>
    /// Equal heights keep the bot up when the states are over.
    /// </summary>
    public Beat BotIdle() => Act(Risen, Risen, "PopUpOnly", "Idle");

    public Beat BotCelebrate(bool ending) => Act(Risen, Risen, ending ? "YayEnding" : "YayStart");

    public Beat BotPopDown() => Act(Sunk, Sunk, "PopDown");

    public Beat BotLookSide() => Act(Risen, Risen, "PopUpOnly", "LookSideStart");

    public Beat BotLookSideIdle() => Act(Risen, Risen, "LookSideIdle");

    public Beat BotStopLookSide() => Act(Risen, Sunk, "LookSideEnd", "PopDown");

    public Beat BotWave(VariableSettings settings)
    {
        Clips.Bot_MexicanWave.Play();
        // The number swells beside the wave; the returned beat covers only the bot.
        NumberScale(settings);
        return Act(Risen, Sunk, "MexicanWave");
    }

    public Beat BotAmazed()
    {
        // The clip is common to all pouches, so several bots amazed together do not start it over
        // one another.
        if (!Clips.Bot_Ooh.IsPlaying())
            Clips.Bot_Ooh.Play();
        return Act(Risen, Sunk, "Ooh");
    }

    /// <summary>It gives up what it was doing; who waited for that goes on.</summary>
    Routine Act(float height, float heightAfter, params string[] states)
    {
        // Without this, two routines would pull the same slot to different heights.
        StopRoutine(nameof(Acting));
        return StartRoutine(Acting(height, heightAfter, states));
    }

    Story Acting(float height, float heightAfter, string[] states)
    {
        if (Bot == null)
            yield break;
        // This slide is not waited for, so the first state plays during the rise. States follow
        // one another, and only then does the slot go to its second height. BotStopLookSide, for
        // instance, goes to -0.1, plays LookSideEnd and PopDown, then starts towards -0.8; the
        // beat is over when that last slide begins, not when it ends.
        BotSlot.MoveYTo(height, 0.25f, local: true).Eased(Ease.OutBack);
        foreach (var state in states)
            yield return Bot.Play(state);
        BotSlot.MoveYTo(heightAfter, 0.25f, local: true);
    }
}
