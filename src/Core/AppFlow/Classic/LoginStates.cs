namespace Zadarid.AppFlow.States;

// The classic login announces its progress with these; they have no controllers.

public sealed class StartRegisterNewUserState : IAppFlowState;

public sealed class EndRegisterNewUserState : IAppFlowState;

public sealed class NewUserState : IAppFlowState;

public sealed class LoginExistingUserState : IAppFlowState;

public sealed class LoginCachedUserState : IAppFlowState;
