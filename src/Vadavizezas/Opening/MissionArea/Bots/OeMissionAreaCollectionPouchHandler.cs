using Corvanta.Dovodizudud.BotReward;
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.OpeningExperience;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Dovodizudud.Scatterbots;

namespace Corvanta;

/// <summary>
/// The show after each game, with the pouch that the child has chosen: the bot gets its hat and jumps in, Robin counts.
/// After an unfinished game it jumps in as it is.
/// </summary>
public sealed class OeMissionAreaCollectionPouchHandler(Travellers company) : MAPouchTimelineController(GoHome)
{
    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_2);

    static readonly SoundClip cheer = SoundClip.At("Effects/bots-cheer.ogg");

    readonly SoundSource cheers = new(cheer) { Group = Mixer.Effects };
    int bot;
    Beat? counting;

    public static new IEnumerable<Asset> Needs =>
        [lines, cheer, .. MAPouchTimelineController.Needs, .. MAPouchGroup.All.Select(group => group.Pouch)];

    protected override int Seats => OpeningExperienceSaveData.Bots;

    protected override IReadOnlyList<RescuedBot> Bots =>
        [
            .. Enumerable
                .Range(0, bot + 1)
                .Select(number => new RescuedBot
                {
                    Game = OEBotRewardHandling.GameWonBy(number),
                    Colour = HidingBot.ColourOf(number),
                }),
        ];

    string Show => bot == 0 ? "FirstBotCollected" : $"Bot{bot + 1}Collected";

    /// <summary>For the bot with this number, counted from 0, which the pouch's record counts already.</summary>
    public Story Collect(int number)
    {
        (bot, counting) = (number, null);
        var rescued = MACollectableBot.Template.Copy(Object);
        BotFigure.Paint(rescued, HidingBot.ColourOf(bot));
        rescued.Position = new(OEMissionAreaBotTransitionController.OnStage, 0);
        rescued.LocalScale = new(OEMissionAreaBotTransitionController.CloseUp);
        yield return Wait.For(CollectBot(rescued));
        if (counting != null)
            yield return counting;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(cheers);
    }

    protected override void OnDressed()
    {
        OEBotRewardHandling.NoteCollection(bot);
        if (GameWon == null)
            return;
        company.Say(lines[$"{Show}.1"]);
        company.Play("cheer");
    }

    protected override void OnLanded()
    {
        OEBotRewardHandling.NoteCollection(bot);
        counting = company.Say(lines[GameWon == null ? $"{Show}WithIncompleteGame.1" : $"{Show}.2"]);
    }

    // All six cheer, and the child is one of them.
    protected override Story Praise()
    {
        yield return counting;
        company.Play("cheer");
        cheers.Play();
        yield return company.Say(lines["Bot6Collected.3"]);
    }

    static Story GoHome()
    {
        TimelineStateMachine.Instance!.SetCurrentState(TimelineStateMachine.GameState.LastGameCompleted);
        yield return Wait.Until(() => false);
    }
}
