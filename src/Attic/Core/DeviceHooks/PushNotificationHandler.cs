/*
 * Shows a card with an allow and a decline button on its first frame, and reports the showing and
 * the answer to analytics. Both buttons end in PushNotificationPrefSelected, which counts a
 * refusal, moves the login on and destroys the popup's object. The card's texts come from the same
 * sound table that the template is given.
 */
using Corvanta.AnalyticsSystem.Zadarid;
using Corvanta.Look.Widgets;

namespace Corvanta.Core;

/// <summary>Asks the grown-up about notifications, notes the answer, and lets the classic login go on.</summary>
public sealed class PushNotificationHandler : Component
{
    /// <summary>
    /// Goes up by one at each refusal; an acceptance leaves it as it is.
    /// </summary>
    const string TimesDeclined = "CheckedForNotification";

    static readonly SoundTable words = SoundTable.Named(nameof(PushNotificationHandler));

    [BuiltIn("PushNotificationPopup")]
    public static Template Template { get; } =
        new("PushNotificationPopup", made => made.Add(new PushNotificationHandler()), Widget.Kit, words);

    public static void PushNotificationAnalyticsEvents(string eventName) =>
        AnalyticsSystemManager.LogAnalyticsPropertiesSpecialGame?.Invoke(new() { ["name"] = eventName });

    public void PushNotificationPrefSelected(bool pref)
    {
        if (!pref)
            Settings.SetInt(TimesDeclined, Settings.GetInt(TimesDeclined) + 1);
        PushNotificationAnalyticsEvents(
            pref ? "pushnotificationpermission_given" : "pushnotificationpermission_denied"
        );
        GoOnWithTheLogin(ModuleRegistry.Instance);
        Object.Destroy();
    }

    protected override void OnFirstFrame()
    {
        PushNotificationAnalyticsEvents("pushnotificationpopup_shown");
        var card = NoticeCard.Show(words["text"].Text, "", words["allow"].Text, words["decline"].Text);
        card.Confirmed.Add(() => PushNotificationPrefSelected(true));
        card.Declined.Add(() => PushNotificationPrefSelected(false));
    }

    static void GoOnWithTheLogin(ModuleRegistry modules)
    {
        // Without a user name the login screen is copied in, and a missing config or prefab is
        // passed over. With one, authentication starts only while there is a connection, and
        // nothing here waits for it.
        if (Constants.USER_NAME == "")
            modules.GetModule<IGlobalConfigProvider>().GetConfig<TrainerConfigData>()?.CanvasLoginScreenPrefab?.Copy();
        else if (GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
            ProfileHandlingBackendMethods.Authenticate().Forget();
    }
}
