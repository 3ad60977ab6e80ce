namespace Corvanta.Onboarding.Muc;

/// <summary>The first screen: two signs on a bough at dawn.</summary>
public sealed class SignupOrLoginView : AView<SignupOrLoginModel, SignupOrLoginController>, IStateView
{
    public const string LOGINBUTTONCLICKED = "LoginButtonClicked";
    public const string SIGNUPBUTTONCLICKED = "SignupButtonClicked";

    const float _startupAnimationDelay = 1.3f;

    static readonly SoundTable words = SoundTable.Named(nameof(SignupOrLoginView));

    readonly IStateViewRegistry? _stateViewRegistry = ModuleRegistry.Instance.GetModuleOrNull<IStateViewRegistry>();
    readonly DawnChorus _birds;
    readonly SlidingPage signs;

    // As Pellix speaks of them.
    readonly Button[] buttons;

    SignupOrLoginView(Panel page)
    {
        page.PutScenery(WelcomeScenery.Dawn);
        signs = SlidingPage.Put(page, "Signs", SlidingPage.Above);
        buttons =
        [
            PutSign("_signupButton", WelcomeScenery.NewHere, Canvas.Spot(440, 630), CueRole.GrownUp, OnSignupButton),
            PutSign("_loginButton", WelcomeScenery.AtHome, Canvas.Spot(1480, 600), CueRole.Exit, OnLoginButton),
        ];
        _birds = DawnChorus.Put(page);
    }

    static ISignupLoginAudioManager Audio => ModuleRegistry.Instance.GetModule<ISignupLoginAudioManager>();

    public static SignupOrLoginView Put(Canvas canvas)
    {
        var page = canvas.Object.Put("Welcome", Panel.Whole());
        return page.Object.Add(new SignupOrLoginView(page));
    }

    public void OnSignupButton() => Choose(SIGNUPBUTTONCLICKED);

    public void OnLoginButton() => Choose(LOGINBUTTONCLICKED);

    /// <summary>The signs go up: for the login or, without a state, for the sign-up.</summary>
    public void OnStateChange(IAppFlowState? state)
    {
        CancelCalls();
        StopAllRoutines();
        Audio.StopSpeaking();
        signs.TransitOut();
        _birds.FlyOut();
        if (state != null)
            _birds.StepAside();
    }

    [Operation]
    public void ReturnToInitialState()
    {
        Object.IsOn = true;
        signs.TransitIn();
        _birds.FlyIn();
        StopAllRoutines();
        StartRoutine(Invite());
        // With its controller, which a scene that was opened by itself has not had yet.
        MainFlow.SwitchTo(new SignupLoginState(), new SignupLoginStateController());
    }

    protected override void OnInit() => _stateViewRegistry?.AddViewForState(this, typeof(OnboardingLoginState));

    protected override void OnCreated()
    {
        base.OnCreated();
        CallAfter(nameof(ReturnToInitialState), _startupAnimationDelay);
    }

    protected override void OnDestroyed()
    {
        _stateViewRegistry?.RemoveViewForState(this, typeof(OnboardingLoginState));
        base.OnDestroyed();
    }

    Button PutSign(string name, Sprite picture, Vector2 at, CueRole role, Action choose)
    {
        var word = words[name].Text;
        var sign = signs.PutPictureButton(word, picture, new(430, 460), at, role);
        sign.Face!.PutLabel(word, new(0, -166), size: 68);
        sign.Face!.LocalAngle = Math.Sign(at.X);
        sign.Face.TurnTo(-Math.Sign(at.X), 2.2f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        sign.Clicked.Add(choose);
        return sign;
    }

    // A child that has come first cannot read the signs.
    Story Invite()
    {
        var (lines, turn) = (words["invitation"].Takes, 0);
        _birds.PointAt(buttons[0]);
        return new Waiting().Forever(speaks =>
        {
            if (!speaks)
                return;
            var line = turn++ % lines.Count;
            Audio.Speak(lines[line], null);
            // The last one only calls a grown-up.
            if (line >= buttons.Length)
                return;
            _birds.PointAt(buttons[line]);
            buttons[line].PunchScale(.12f, 1.2f, vibrato: 4);
        });
    }

    void Choose(string label)
    {
        if (!signs.IsIn)
            return;
        Audio.PlaySlideOutSfx();
        EventMessagingBus.SendMessage(new LabeledEvent(label), SimpleMessage.Instance);
    }
}
