namespace Corvanta.Core;

/// <summary>The grown-up check, and the pages for grown-ups that open in a browser.</summary>
public static class GrownUpGate
{
    const int EditProfile = 1;
    const int DeleteProfile = 2;
    const float SecondsToClose = .5f;

    static IGrownUpPopupView? Check => Find.First<IGrownUpPopupView>();

    extension(ProfileHandlingBackendMethods backEnd)
    {
        /// <summary>Opens the check. Passed, it sends a <see cref="GrownUpPopupSubmitEvent"/>.</summary>
        /// <param name="state">What it leads to.</param>
        public static void GrwonUpVerificationState(int state)
        {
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
                Open().Forget();
        }

        public static void GrownUpSubmitClicked() => Check?.Close();

        public static void CancelGrownUpPopUp()
        {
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
            backEnd.StartRoutine(CancelOnceClosed());
        }
    }

    // A room need not have it ready. Who has left the room meanwhile does not meet it in the next one.
    static async Task Open()
    {
        var room = Scenes.Active;
        var config = ModuleRegistry.Instance.GetModule<IGlobalConfigProvider>().GetConfig<TrainerConfigData>();
        if (config?.GrownUpVerificationPopupPrefab is not { } template)
            return;
        await template.CopyWhenReady(wanted: () => Check == null && Scenes.Active == room);
        if (Check == null)
            CancelGrownUpPopUp();
    }

    static Story CancelOnceClosed()
    {
        yield return Wait.RealSeconds(SecondsToClose);
        CancelGrownUpPopUp();
    }
}
