namespace Corvanta.Bootstrap.AppFlow.State;

/// <summary>The first screen is being chosen: at the start, and after a logout.</summary>
public sealed class AppEntryState : IAppFlowState;

/// <summary>This version is too old to go on with. There is no way out.</summary>
public sealed class ForceUpdateState : IAppFlowState;
