using Corvanta.Dovodizudud.BotSystem;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

// Joins the search to the area.
public sealed partial class MissionAreaScene
{
    void CastSearch()
    {
        var config = new BotConfig { showPuzzleBot = Settings.GetInt(BotManager.ShowPuzzleBotKey) == 1 };
        var search = Put("Search", new BotManager(config, scroller, intro, buttons, cover, wayHome));
        buttons.Back.Clicked.Add(Put("Way To The Door", new UIInputHandler(scroller)).OnBackButtonTapped);
        ends.HelpWanted += new FlyOverToScreenEdge(search).OnScreenEdgeEvent;
        intro.OnIntroComplete += () => scrollHint.StartRoutine(scrollHint.HandleScaffolding());
        scroller.Sought = search.NearestBot;
        scrollHint.IsChildBusy = () => search.IsGivingOptions() || search.IsBotInView();
    }
}
