using Corvanta.Look.Widgets;

namespace Corvanta.Bundles;

/// <summary>A panel of the update popup: its card hangs for as long as it is switched on.</summary>
/// <param name="later">Without it the update cannot be put off.</param>
sealed class UpdatePopup(string text, Action? later = null) : Component
{
    NoticeCard? card;

    public static Asset[] Needs => [Widget.Kit];

    public static void Build(StageObject made)
    {
        var popup = new StageObject("Popup", made) { IsOn = false };
        var checker = made.Add(new VersionUpdateChecker(popup));
        popup.Put("Forced", new UpdatePopup("Please update the game to play on.")).Object.IsOn = false;
        var offer = new UpdatePopup("Would you like it now?", checker.ButtonCallbackRemindLaterGameUpdate);
        popup.Put("Recommended", offer).Object.IsOn = false;
    }

    protected override void OnEnabled()
    {
        card = NoticeCard.Show("A new version is ready", text, "Update", later == null ? null : "Later");
        card.Stays = true;
        card.Confirmed.Add(VersionUpdateChecker.ButtonCallbackUpdateGameVersion);
        if (later != null)
            card.Declined.Add(later);
    }

    protected override void OnDisabled() => card?.Close();
}
