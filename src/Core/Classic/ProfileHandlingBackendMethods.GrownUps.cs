/*
 * Opens, closes and cancels the popup that holds an action back for a grown-up, and opens web
 * pages. The reason for a check is kept in Constants.GROWN_UP_VERIFICATION_STATE; the open popup
 * is looked up afresh each time, not stored. Giving up, or being offline, ends in
 * CancelGrownUpPopUp, which tells the listeners.
 */
namespace Corvanta.Core;

// The grown-up check, and the pages that open in a browser.
public sealed partial class ProfileHandlingBackendMethods
{
    const int EditProfile = 1;
    const int DeleteProfile = 2;
    const float SecondsToClose = .5f;

    static TrainerConfigData Screens =>
        ModuleRegistry.Instance.GetModule<IGlobalConfigProvider>().GetConfig<TrainerConfigData>()!;

    static IGrownUpPopupView? Check => Find.First<IGrownUpPopupView>();

    /// <summary>Opens the check. Passed, it sends a <see cref="GrownUpPopupSubmitEvent"/>.</summary>
    /// <param name="state">What it leads to.</param>
    public static void GrwonUpVerificationState(int state)
    {
        // Comes first, because GrownUps cancels at once when offline, and the listeners are then
        // given this value.
        Constants.GROWN_UP_VERIFICATION_STATE = state;
        GrownUps();
    }

    public static void GrownUps()
    {
        if (!GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE)
        {
            ModuleRegistry.Instance.GetModule<INetworkCheckManager>().ShowInternetConnectionPopup(null);
            CancelGrownUpPopUp();
        }
        else if (Check == null)
            Screens.GrownUpVerificationPopupPrefab?.Copy();
    }

    public static void GrownUpSubmitClicked() => Check?.Close();

    [Operation]
    public static void CancelGrownUpPopUp()
    {
        // Read before the reset, or listeners would get 0. States 1 and 2 survive a cancel; 3, for
        // example, becomes 0.
        var state = Constants.GROWN_UP_VERIFICATION_STATE;
        if (state is not (EditProfile or DeleteProfile))
            Constants.GROWN_UP_VERIFICATION_STATE = 0;
        Find.All<IGrownUpCheckListener>().ForEach(listener => listener.OnGrownUpCheckCancelled(state));
    }

    public static void Help() => Device.OpenLink(GameSettings.Current.HelpPage);

    public static void ButtonCallbackShowPrivacyPolicy() => Device.OpenLink(GameSettings.Current.PrivacyPage);

    public static void ButtonCallbackShowTerms() => Device.OpenLink(GameSettings.Current.TermsPage);

    public void GrownUpCancelClicked()
    {
        if (Check is not { } check)
            return;
        check.Close();
        // Runs half a second after Close, in unscaled time; the state is read then, not at the
        // click.
        CallAfter(nameof(CancelGrownUpPopUp), SecondsToClose, unscaled: true);
    }
}
