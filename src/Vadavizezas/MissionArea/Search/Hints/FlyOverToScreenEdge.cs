using Corvanta.Dovodizudud.BotSystem;

namespace Corvanta.MissionArea.SpotTheBot;

/// <summary>Helps a child who keeps pulling at an end: first a bot waves it back, later the area scrolls to one.</summary>
public sealed class FlyOverToScreenEdge(BotManager search)
{
    bool hasShownScaf;

    /// <param name="dragLeft">It is the left end.</param>
    public void OnScreenEdgeEvent(bool dragLeft)
    {
        if (STBState.Instance.SelectedBot != null)
            return;
        if (hasShownScaf)
        {
            SpotTheBotAudioDB.NAME.Edge2.Play();
            search.StartRoutine(ScrollToClosestBot(dragLeft));
            return;
        }
        hasShownScaf = true;
        var view = Camera.Main.View;
        ShowScaf(new(view.Centre + new Vector2((dragLeft ? 1 : -1) * view.Width / 4, 0), 0));
    }

    public void ShowScaf(Vector3 place)
    {
        if (search.Generator.GetRandomBot() is { } bot)
            search.StartRoutine(bot.MoveBotToEdge(place));
    }

    public Story ScrollToClosestBot(bool dragLeft)
    {
        var (shouldScroll, amount, time) = STBGameUtils.GetScrollDataToClosestBot(dragLeft);
        if (!shouldScroll)
            yield break;
        // The scenery moves the other way than the view.
        yield return search.Utils.AutoScrollWorldBy(search.Base.Position.X - amount, time / 3);
        yield return Wait.Seconds(.5f);
        search.Scaf.DoScafImmediately();
    }
}
