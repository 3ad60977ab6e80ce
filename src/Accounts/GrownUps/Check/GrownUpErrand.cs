namespace Corvanta.Accounts;

/// <summary>Something that waits behind the grown-up check, on a screen without a manager for it.</summary>
sealed class GrownUpErrand(Action errand, string? question) : Component, IGrownUpCheckListener
{
    public string? Question => question;

    /// <param name="question">Stands above the sum of what is asked each time, however short ago the last check was.</param>
    public static void AskFirst(Action errand, string? question = null)
    {
        // A check that was given up may have left its own errand behind.
        Constants.GROWN_UP_VERIFICATION_STATE = (int)GrownUpState.Inactive;
        ModuleRegistry
            .Instance.GetModuleOrNull<IProfileSelectionViewManager>()
            ?.OnGrownUpShownWithState(GrownUpState.Inactive);
        new StageObject("Errand").Add(new GrownUpErrand(errand, question));
        GrownUpPopup.Template.CopyWhenReady().Forget();
    }

    public void OnGrownUpCheckCancelled(int state) => Object.Destroy();

    [Operation]
    public void OnPassed()
    {
        Object.Destroy();
        errand();
    }

    protected override void OnCreated() =>
        EventMessagingBus.Register(this, nameof(OnPassed), new GrownUpPopupSubmitEvent());

    protected override void OnDestroyed() => EventMessagingBus.DeregisterAll(this);
}
