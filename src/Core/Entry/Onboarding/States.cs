namespace Corvanta.Onboarding.AppFlow.State;

/// <summary>A parent chooses between signing up and logging in.</summary>
public sealed class SignupLoginState : IAppFlowState;

/// <summary>The family chooses who plays.</summary>
public sealed class ChildProfileSelectionState : IAppFlowState;
