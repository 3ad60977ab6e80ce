namespace Corvanta.Zadarid.Platform.OX;

/// <summary>
/// Runs the steps on an object, at most one a frame, until one names no other. It begins at the first, or at the one
/// that was saved for the child.
/// </summary>
/// <param name="stateContainer">The object that the steps are on.</param>
public sealed class StateFlowController(StageObject stateContainer, string firstStateName) : Component
{
    readonly List<IState> controllerManagingStates = [];
    IState? currentState;

    /// <summary>The attribute that holds the name of the saved step.</summary>
    public string? SavedStateNameAttribute { get; init; }

    public bool StartMachineOnInitiate { get; init; }

    public bool IsMachineRunning { get; private set; }

    IEnumerable<IState> States => stateContainer.AllInChildren<FlowState>();

    public void StartStateMachine()
    {
        var saved = SavedStateNameAttribute == null ? "" : OpeningExperienceServices.Recall(SavedStateNameAttribute);
        if ((GetState(saved) ?? GetState(firstStateName)) is not { } first)
            return;
        IsMachineRunning = true;
        TransitState(first);
    }

    /// <summary>What a step has begun goes on.</summary>
    public void PauseStateMachine() => IsMachineRunning = false;

    /// <summary>From the beginning: a step that was interrupted may have lost its listeners.</summary>
    public void ResumeStateMachine() => StartStateMachine();

    /// <summary>Whoever waits for this story is told.</summary>
    public void StopStateMachine()
    {
        IsMachineRunning = false;
        foreach (var waiting in controllerManagingStates.AsEnumerable().Reverse().ToList())
            waiting.Exit();
    }

    public void UpdateStateMachine()
    {
        if (currentState is not { IsDone: true } done)
            return;
        if (GetState(done.GetNextStateName()) is { } next)
            TransitState(next);
        else
            StopStateMachine();
    }

    public void Register(IState state)
    {
        if (controllerManagingStates.Contains(state))
            Log.Warning("State is already registered.", this);
        else
            controllerManagingStates.Add(state);
    }

    public void Deregister(IState state) => controllerManagingStates.Remove(state);

    protected override void OnFirstFrame()
    {
        if (StartMachineOnInitiate)
            StartStateMachine();
    }

    protected override void Update()
    {
        if (IsMachineRunning)
            UpdateStateMachine();
    }

    IState? GetState(string name) => States.FirstOrDefault(state => state.GetStateName() == name);

    void TransitState(IState state)
    {
        currentState = state;
        state.Enter();
        state.Execute();
    }
}
