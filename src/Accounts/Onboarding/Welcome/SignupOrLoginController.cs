using Corvanta.Onboarding.Scripts.Appflow.Events;

namespace Corvanta.Onboarding.Muc;

public sealed class SignupOrLoginModel : IModel;

/// <summary>Leads from the first screen to the login or to the sign-up.</summary>
public sealed class SignupOrLoginController(IView view, IModel model)
    : AController<SignupOrLoginView, SignupOrLoginModel>(view, model)
{
    const string LaunchScreenVisited = "launchscreen_visited";

    IRegistrationViewManager? _registrationViewManager;

    public override void Init()
    {
        _registrationViewManager = ModuleRegistry.Instance.GetModuleOrNull<IRegistrationViewManager>();
        EventMessagingBus.Register(
            GetType(),
            nameof(OnLoginClicked),
            new LabeledEvent(SignupOrLoginView.LOGINBUTTONCLICKED)
        );
        EventMessagingBus.Register(
            this,
            nameof(OnSignupClicked),
            new LabeledEvent(SignupOrLoginView.SIGNUPBUTTONCLICKED)
        );
        Report.That(LaunchScreenVisited);
    }

    public override void Destroy()
    {
        EventMessagingBus.DeregisterAll(this);
        EventMessagingBus.DeregisterAll(GetType());
    }

    [Operation]
    static void OnLoginClicked() => MainFlow.Trigger(new LoginButtonClickedEvent());

    [Operation]
    void OnSignupClicked()
    {
        if (_registrationViewManager == null)
            Log.Error("Signup Login Controller : RegistrationViewManager is null");
        _registrationViewManager?.OnSignupButtonClicked();
    }
}
