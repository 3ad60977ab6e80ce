namespace Corvanta.Onboarding.Scripts.Appflow.Events;

/// <summary>The parent has chosen to log in.</summary>
public sealed class LoginButtonClickedEvent : IAppFlowEvent;
