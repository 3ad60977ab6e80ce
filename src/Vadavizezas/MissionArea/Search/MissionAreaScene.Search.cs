/*
 * Puts the search into the area and ties it to the scroller, buttons, intro and scroll hint.
 * CastSearch makes the BotManager first, since the fly-over, the scroller and the hint's busy
 * check all use it. Introduce only sets up a first visit; its handler runs when the intro
 * completes and needs the search by then.
 */
using Corvanta.Dovodizudud.BotSystem;
using Corvanta.MissionArea.FIMA;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

// Joins the search to the area.
public sealed partial class MissionAreaScene
{
    BotManager search = null!;

    void CastSearch()
    {
        var config = new BotConfig { showPuzzleBot = Settings.GetInt(BotManager.ShowPuzzleBotKey) == 1 };
        search = Put("Search", new BotManager(config, scroller, intro, buttons, cover, wayHome));
        var wayToTheDoor = Put("Way To The Door", new UIInputHandler(scroller));
        buttons.Back.Clicked.Add(wayToTheDoor.OnBackButtonTapped);
        ends.HelpWanted += new FlyOverToScreenEdge(search).OnScreenEdgeEvent;
        intro.OnIntroComplete += () => scrollHint.StartRoutine(scrollHint.HandleScaffolding());
        scroller.Sought = search.NearestBot;
        scrollHint.IsChildBusy = () => search.IsGivingOptions() || search.IsBotInView() || wayToTheDoor.IsAtTheDoor;
    }

    // On the child's first visit, before the search begins.
    void Introduce(RobinButtonInMissionAreaHandler robin)
    {
        var introduction = FIMATimelines.Put(Object, buttons, robin);
        introduction.Completed = () =>
        {
            VadavizezasProgressionDataUtility.Save(new FIMASaveData { FIMAShown = true });
            search.Scaf.SetScaf(true);
            scrollHint.Pause = false;
        };
        intro.OnIntroComplete += () =>
        {
            // A child coming back from a game gets Robin's button at once and no introduction. The
            // visit is recorded as introduced in Completed, so an introduction that is broken off
            // is not saved here.
            robin.Button.IsOn = search.ComingBackFromGame;
            if (search.ComingBackFromGame)
                return;
            search.Scaf.SetScaf(false);
            // The child is to tap Robin's picture, and not to drag the land behind it.
            scrollHint.Pause = true;
            introduction.StartRoutine(introduction.HandleFIMAStart());
        };
    }
}
