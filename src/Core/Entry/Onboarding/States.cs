namespace Corvanta.Onboarding.AppFlow.State;

/// <summary>A parent chooses between signing up and logging in.</summary>
public sealed class SignupLoginState : IAppFlowState;

/// <summary>The family chooses who plays.</summary>
public sealed class ChildProfileSelectionState : IAppFlowState;

/// <summary>A parent logs in. It is no record, whose printed form would give the address away.</summary>
public sealed class OnboardingLoginState : IAppFlowState
{
    /// <summary>With which the form is filled in, if it shows the error.</summary>
    public string? Email { get; init; }

    public bool ShowErrorAtStart { get; init; }
}
