/*
 * Keeps the answer to whether the game is online up to date and leads the popup through its life.
 * Update counts down and starts a probe, whose result lands in the shared flag that IsConnected
 * reads. A request to show the popup stores the work to resume and fetches a popup if there is no
 * usable one. The popup's buttons come back through TryAgain and PlayOn, and hiding hands the
 * stored work out.
 */
namespace Corvanta.Managers.Network;

/// <summary>Probes the connection every few seconds of game time, and owns the no-internet popup.</summary>
public sealed class InternetManager(float internetCheckInterval = 10)
    : ModuleComponent<INetworkCheckManager>,
        INetworkCheckManager
{
    const string LoginScreen = "CanvasLoginScreen(Clone)";
    const string ProfileSelection = "CanvasProfileSelection";
    const string ContentSync = "SyncingUpdatingFolder(Clone)";

    /// <summary>
    /// Seconds left until the next probe, in spite of the name. It starts at 0, so the first Update
    /// probes at once; by default the next probe follows 10 seconds later.
    /// </summary>
    float lastCheckTime;
    ResumeAfterConnection? afterConnected;
    InternetConnectionPopup? popup;
    bool isFetchingPopup;

    public static InternetManager? instance =>
        ModuleRegistry.Instance.GetModuleOrNull<INetworkCheckManager>() as InternetManager;

    /// <summary>From a show until a hide; the popup's own close button leaves it as it is.</summary>
    public bool INETRNET_POPUP_VISIBLE { get; private set; }

    public bool IsConnected => GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE;

    public void ShowInternetConnectionPopup(ResumeAfterConnection? resume)
    {
        (INETRNET_POPUP_VISIBLE, afterConnected) = (true, resume);
        Find.All<IConnectionPopupListener>().ForEach(listener => listener.OnPopupShown());
        // A popup that is destroyed or flying out cannot serve again, so another is fetched. While
        // a fetch is under way, a second request only replaces the callback.
        if (!isFetchingPopup && popup is not { IsDestroyed: false, IsLeaving: false })
            FetchPopup().Forget(this);
    }

    public void HideInternetConnectionPopup()
    {
        INETRNET_POPUP_VISIBLE = false;
        popup.OrNone()?.Leave();
        // The callback is taken now and not after the frame, so one that a new request brings in
        // between is left for the next hide.
        StartRoutine(Resume(TakeCallback()));

        static Story Resume(ResumeAfterConnection? resume)
        {
            yield return Wait.Frame;
            resume?.Invoke();
        }
    }

    /// <summary>Goes on from the login screen to the children, without a connection.</summary>
    public void AfterHidingInternetPopup()
    {
        INETRNET_POPUP_VISIBLE = false;
        Find.Named(LoginScreen)?.Destroy();
        if (Find.Named($"{ProfileSelection}(Clone)") == null)
            BuiltIn.Find<Template>(ProfileSelection)?.Copy();
    }

    /// <summary>Runs the kept callback now.</summary>
    public void OnConnected() => TakeCallback()?.Invoke();

    protected override void OnCreated()
    {
        if (ConnectionProbe.IsHopeless)
            GameConstantsTrainer.IS_INTERNET_CONNECTION_AVAILABLE = false;
        if (instance != null)
            Log.Error("Double instance of InternetManager detected!", this);
        base.OnCreated();
    }

    protected override void OnFirstFrame() => ConnectionProbe.RecallRegion();

    protected override void Update()
    {
        lastCheckTime -= Clock.Delta;
        if (lastCheckTime > 0)
            return;
        lastCheckTime = internetCheckInterval;
        ConnectionProbe.Run().Forget(this);
    }

    // What is resumed may be "delete this child", so it is handed out only once.
    ResumeAfterConnection? TakeCallback()
    {
        (var taken, afterConnected) = (afterConnected, null);
        return taken;
    }

    async Task FetchPopup()
    {
        isFetchingPopup = true;
        var made = await InternetConnectionPopup.Template.CopyWhenReady(wanted: () => INETRNET_POPUP_VISIBLE);
        isFetchingPopup = false;
        // There may be no copy, for instance when the popup was hidden while it loaded; then the
        // field is cleared and nothing is hooked up.
        if ((popup = made?.Need<InternetConnectionPopup>()) == null)
            return;
        popup.backButtonTapped += TryAgain;
        popup.continueButtonTapped += PlayOn;
        popup.PopupNeedToConnectToInternet(true);
    }

    void TryAgain()
    {
        // Makes the next Update probe. IsConnected still holds an earlier result here, so offline
        // the popup is hidden only if no content sync is on stage. The listeners are told in
        // either case.
        lastCheckTime = 0;
        if (IsConnected || Find.Named(ContentSync) == null)
            HideInternetConnectionPopup();
        Find.All<IConnectionPopupListener>().ForEach(listener => listener.OnTryingAgain());
    }

    void PlayOn()
    {
        // Also sets the kept callback going for the next frame, though there may be no connection.
        HideInternetConnectionPopup();
        if (Find.Named(LoginScreen) != null)
            AfterHidingInternetPopup();
    }
}
