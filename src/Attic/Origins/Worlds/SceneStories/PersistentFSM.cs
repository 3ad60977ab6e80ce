/*
 * Runs a scene's story as a set of named states, one of which is current. On the first frame it
 * enters the stored state, or the first of the list if none is stored, and from then on each frame
 * asks the current state's checks and runs the behaviours of those that hold. Behaviours move the
 * story on by calling ChangeState, which runs the exit list of the old state and then the entry
 * list of the new one. The current name is written to the settings when the component is
 * destroyed.
 */
namespace Corvanta.WorldScreens.VCT;

/// <summary>
/// A little story in states, for a scene to be put together without code of its own. It goes on where the child left it.
/// </summary>
/// <param name="_name">Its state is kept under it.</param>
/// <param name="_states">The first one is where it begins.</param>
public sealed class PersistentFSM(string _name, params IReadOnlyList<State> _states) : Component
{
    const string _ppkeyStateConst = "PersistentFSM_State_";

    /// <summary>
    /// Empty until the first state has been entered; ChangeState, Update and OnDestroyed rely on
    /// that.
    /// </summary>
    string _currentStateName = "";

    /// <summary>None before the child has been there.</summary>
    public string? GetPersistedStateName() =>
        Settings.GetText(GeneratePersistenceKey()) is { Length: > 0 } stored ? stored : null;

    public void PersistStateName(string state) => Settings.SetText(GeneratePersistenceKey(), state);

    public State? GetStateByName(string name) => _states.FirstOrDefault(state => state.Name == name);

    /// <summary>
    /// Asking for the state that is already current does nothing, so its OnExit and OnEnter do not
    /// run again. A name that no state has throws.
    /// </summary>
    public void ChangeState(string target)
    {
        if (target == _currentStateName)
            return;
        Log.Info($"{_name} state change [{_currentStateName}]->[{target}]");
        if (GetStateByName(_currentStateName) is { OnExit.Count: > 0 } left)
        {
            Log.Info($"Executing OnExit of state {left.Name}");
            ExecuteBehaviours(left.OnExit);
        }
        var next =
            GetStateByName(target) ?? throw new InvalidOperationException($"There is no state with name {target}");
        Log.Info($"Executing OnEnter of {target}");
        ExecuteBehaviours(next.OnEnter);
        // Set only after OnEnter has run, so behaviours in that list still find the old state
        // current.
        _currentStateName = target;
    }

    public static void ExecuteBehaviours(IEnumerable<VCTBehaviour?> behaviours)
    {
        // OfType also drops null entries, so an empty slot in a list is passed over.
        foreach (var behaviour in behaviours.OfType<VCTBehaviour>())
        {
            Log.Info($"Executing {behaviour.Object.Name}");
            behaviour.Execute();
        }
    }

    /// <summary>
    /// A restored state is entered like a new one: its OnEnter runs again, while no OnExit runs as
    /// nothing was current.
    /// </summary>
    protected override void OnFirstFrame()
    {
        var stored = GetPersistedStateName();
        Log.Info(
            $"{_name} {(stored == null ? "no persisted state. Loading initial state." : "loading persisted state")}"
        );
        ChangeState(stored ?? _states[0].Name);
    }

    protected override void Update()
    {
        var before = _currentStateName;
        foreach (var (condition, behaviours) in GetStateByName(before)?.Checks ?? [])
        {
            if (condition.Check())
            {
                Log.Info($"Condition {condition.Object.Name} is true");
                ExecuteBehaviours(behaviours);
            }
            // A behaviour has changed the state, so the remaining checks belong to a state that
            // has been left. Those of the new state are first asked in the next frame.
            if (_currentStateName != before)
                return;
        }
    }

    protected override void OnDestroyed()
    {
        // Destroyed before its first state was entered: what was stored earlier must not be
        // overwritten with an empty name.
        if (_currentStateName == "")
            return;
        PersistStateName(_currentStateName);
        Log.Info($"{_name} persisting state [{_currentStateName}]");
    }

    /// <summary>
    /// A machine named "Door" is kept under "PersistentFSM_State_Door". Two machines of the same
    /// name share one stored state, and a renamed one begins afresh.
    /// </summary>
    string GeneratePersistenceKey() => _ppkeyStateConst + _name;
}

public sealed record State(string Name)
{
    public IReadOnlyList<VCTBehaviour?> OnEnter { get; init; } = [];

    public IReadOnlyList<VCTBehaviour?> OnExit { get; init; } = [];

    /// <summary>Asked in every frame, in this order.</summary>
    public IReadOnlyList<ConditionActionTuple> Checks { get; init; } = [];
}

public sealed record ConditionActionTuple(VCTCondition Condition, IReadOnlyList<VCTBehaviour?> Behaviours);
