namespace Corvanta;

/// <summary>What a simulated mouse is doing. Each phase lasts at least until the next frame.</summary>
public enum SimulatedInputPhase
{
    Started,
    Moved,
    Stationary,
    Ended,
    None,
}

/// <summary>One simulated finger, as it is told to whoever asks.</summary>
public readonly record struct SimulatedTouch(
    SimulatedInputPhase Phase,
    Vector2 Position,
    int FingerId,
    float Pressure,
    float Radius
);

// For those who ask instead of listening.
public sealed partial class SimulatedInputModule
{
    const float Still = 1e-10f;

    SimulatedInputPhase _phase = SimulatedInputPhase.None;
    Vector2 _lastPosition;
    long _lastInteractedFrame;

    public Vector2 mousePosition { get; private set; }

    public int touchCount => _touchPositions.Count;

    /// <summary>Only the main button, 0, is ever pressed.</summary>
    public bool GetMouseButtonDown(int button) => button == 0 && _phase == SimulatedInputPhase.Started;

    /// <inheritdoc cref="GetMouseButtonDown"/>
    public bool GetMouseButton(int button) => button == 0 && _phase < SimulatedInputPhase.Ended;

    /// <inheritdoc cref="GetMouseButtonDown"/>
    public bool GetMouseButtonUp(int button) => button == 0 && _phase == SimulatedInputPhase.Ended;

    public SimulatedInputPhase GetTouchPhase() =>
        _phase == SimulatedInputPhase.None ? SimulatedInputPhase.Ended : _phase;

    /// <summary>Beyond the last one, a touch that is nowhere.</summary>
    public SimulatedTouch GetTouch(int index)
    {
        Log.Info($"TOuch count {touchCount} index {index}");
        return index < touchCount ? new(GetTouchPhase(), _touchPositions[index].At, index, 1, 1) : default;
    }

    public void SwitchToMovedOrStationary() =>
        _phase =
            Vector2.DistanceSquared(_lastPosition, mousePosition) < Still
                ? SimulatedInputPhase.Stationary
                : SimulatedInputPhase.Moved;

    protected override void Update()
    {
        if (Clock.Frame > _lastInteractedFrame)
            Proceed();
        _lastPosition = mousePosition;
    }

    void Proceed()
    {
        if (_phase < SimulatedInputPhase.Ended)
            SwitchToMovedOrStationary();
        else if (_phase == SimulatedInputPhase.Ended)
        {
            _phase = SimulatedInputPhase.None;
            LiftAll();
        }
    }
}
