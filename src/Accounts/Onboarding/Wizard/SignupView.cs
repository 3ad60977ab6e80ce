using Corvanta.MicPermission;

namespace Corvanta.Onboarding.Muc;

/// <summary>The pages of the sign-up in their turn: the accents, then the form and the closing page in Pellix's room.</summary>
public sealed class SignupView : Component
{
    const float SecondsToRead = 10;

    readonly SlidingPage page;
    readonly SlidingPage room;
    readonly SignupOrLoginView _signupOrLoginView;
    readonly AccentSelectionView _accentSelectionView;
    readonly LastMissionView _lastMissionView;
    readonly ProgressStars _progressSlider;
    IRegistrationViewManager _manager = null!;

    SignupView(SlidingPage page, SignupOrLoginView welcome)
    {
        (this.page, _signupOrLoginView) = (page, welcome);
        _accentSelectionView = AccentSelectionView.Put(page, ReturnToInitialState);
        room = SlidingPage.Put(page, "Room", SlidingPage.Right);
        room.PutScenery(StudyScenery.Room);
        var form = SlidingPage.Put(room, "Form", SlidingPage.Above);
        _lastMissionView = LastMissionView.Put(room);
        Bubble = new SpeechBubble(room);
        room.PutPicture("Counter", StudyScenery.Counter, at: Canvas.Spot(1618, 1090));
        MainButton = room.PutTextButton("NEXT", Canvas.Spot(1618, 1090), role: CueRole.GrownUp, width: 400);
        MainButton.Interactable = false;
        MainButton.Object.Add(new Poke(OnMainButtonPoked));
        Form = form.Object.Add(new CreateProfileView(form, this, ExistingEmailUsedView.Put(room)));
        page.PutScenery(StudyScenery.Valance).Catches = false;
        _progressSlider = new ProgressStars(page);
    }

    public CreateProfileView Form { get; }

    public SpeechBubble Bubble { get; }

    /// <summary>It first makes the account, and then starts the game.</summary>
    public Button MainButton { get; }

    static ISignupFueManager Guidance => ModuleRegistry.Instance.GetModule<ISignupFueManager>();

    static ISignupLoginAudioManager Audio => ModuleRegistry.Instance.GetModule<ISignupLoginAudioManager>();

    public static SignupView Put(Canvas canvas, SignupOrLoginView welcome)
    {
        var page = SlidingPage.Put(canvas, "Sign-up", SlidingPage.Right);
        return page.Object.Add(new SignupView(page, welcome));
    }

    public void SetViewManager(IRegistrationViewManager manager) => _manager = manager;

    /// <summary>Slides over the first screen, with the accents.</summary>
    public void Open()
    {
        _signupOrLoginView.OnStateChange(null);
        room.Hide();
        _progressSlider.Show(0);
        page.TransitIn().Then(() => _signupOrLoginView.Object.IsOn = false);
        _accentSelectionView.Ask();
    }

    public void ReturnToInitialState()
    {
        page.TransitOut();
        Audio.PlaySlideOutSfx();
        _signupOrLoginView.ReturnToInitialState();
        Guidance.ResetFue();
    }

    public void OnAccentSelected(string accent)
    {
        if (!page.IsIn)
            return;
        room.TransitIn().Then(_accentSelectionView.Page.Hide);
        Form.Page.Show();
        _progressSlider.Show(Form.HasAvatar ? 2 : 1);
        Guidance.OnAccentSelected(accent);
        Audio.PlaySlideOutSfx();
    }

    public void OnAvatarSelected(int id)
    {
        Form.OnAvatarSelected(id);
        GoOnFromPicture();
    }

    public void OnPhotoTaken(ChildPhoto photo)
    {
        Form.OnPhotoTaken(photo);
        GoOnFromPicture();
    }

    public void OnUnAcceptableProfileValues()
    {
        MainButton.Interactable = false;
        Guidance.OnUnAcceptableProfileValues();
    }

    public void OnAcceptableProfileValues()
    {
        MainButton.Interactable = true;
        Guidance.OnAcceptableProfileValues();
    }

    public void OnRegisterButtonPressed()
    {
        MainButton.Interactable = false;
        Guidance.OnRegisterButtonPressed();
    }

    public void OnAccountCreationFailed() => Form.OnAccountCreationFailed();

    public void OnExistingEmailUsed() => Form.OnExistingEmailUsed();

    public void OnExistingEmailClosed() => Form.OnExistingEmailClosed();

    public void OnAccountCreated() => AskToListen().Forget(this);

    // Once it has been called, the child may be alone when a game wants to listen.
    async Task AskToListen()
    {
        if (Microphone.Names.Count > 0 && !MicPermissionHandler.HasUserAuthorization)
        {
            Guidance.OnMicrophoneWanted();
            await MicPermissionHandler.RequestUserAuthorizationAsync();
        }
        CallTheChild();
    }

    void CallTheChild()
    {
        Form.Page.TransitOut();
        Audio.PlaySlideOutSfx();
        Bubble.Say(LastMissionView.Invitation.Text);
        Bubble.Speaker.Play("cheer");
        _lastMissionView.Open(SecondsToRead);
        _progressSlider.Show(3);
        Guidance.OnAccountCreated();
        MainButton.Object.GetInChildren<TextRenderer>()!.Text = "LET'S GO!";
        MainButton.Clicked.Clear();
        MainButton.Clicked.Add(OnLetsGoButtonClicked);
        MainButton.ColourIn(SecondsToRead);
        CallAfter(nameof(OfferToGo), SecondsToRead);
    }

    void GoOnFromPicture()
    {
        _progressSlider.Show(2);
        Guidance.OnAvatarSelected();
    }

    // Whoever types on means the field that it was in. That field is checked as if it had been left.
    void OnMainButtonPoked()
    {
        if (MainButton.Interactable || !Form.Page.IsIn)
            return;
        var typing = Control.Focused as TextField;
        typing?.Unfocus();
        Guidance.OnNextTappedTooEarly();
        typing?.Focus();
    }

    [Operation]
    void OfferToGo()
    {
        MainButton.Interactable = true;
        MainButton.Focus();
        MainButton.PunchScale(.1f, .6f, vibrato: 4);
    }

    void OnLetsGoButtonClicked()
    {
        OnRegisterButtonPressed();
        Bubble.Speaker.Play("cheer");
        _lastMissionView.TransitionOut();
        _manager.OnSignupFlowComplete();
    }
}
