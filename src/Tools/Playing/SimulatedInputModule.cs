namespace Corvanta;

/// <summary>A mouse and fingers that code moves, in virtual pixels. While they are installed, those of the device rest.</summary>
public sealed partial class SimulatedInputModule : Component, IInputSource
{
    readonly InputQueue events = new();
    readonly List<(Vector2 At, int Finger)> _touchPositions = [];
    IInputSource? replaced;
    bool _down;
    bool _up;
    int lastFinger;

    public bool IsInstalled => Input.Source == this;

    /// <summary>The last thing that the mouse did was a press. Set it to press.</summary>
    public bool Down
    {
        get => _down;
        set => Turn(new PointerDown(mousePosition), SimulatedInputPhase.Started);
    }

    /// <summary>The last thing that the mouse did was a release. Set it to release.</summary>
    public bool Up
    {
        get => _up;
        set => Turn(new PointerUp(mousePosition), SimulatedInputPhase.Ended);
    }

    public void SetMousePos(float x, float y) => events.Add(new PointerMove(mousePosition = new Vector2(x, y)));

    /// <summary>Another finger comes down.</summary>
    public void AddTouch(float x, float y)
    {
        _touchPositions.Add((new(x, y), ++lastFinger));
        events.Add(new PointerDown(new(x, y), lastFinger));
    }

    /// <summary>The first finger that is exactly there is lifted.</summary>
    public void RemoveTouch(float x, float y)
    {
        var index = _touchPositions.FindIndex(touch => touch.At == new Vector2(x, y));
        if (index < 0)
            return;
        events.Add(new PointerUp(new(x, y), _touchPositions[index].Finger));
        _touchPositions.RemoveAt(index);
    }

    public void Install()
    {
        if (!IsInstalled)
            (replaced, Input.Source) = (Input.Source, this);
    }

    /// <summary>Lifts all fingers that are still down, and lets the device be heard again.</summary>
    public void Remove()
    {
        if (!IsInstalled)
            return;
        LiftAll();
        Input.Source = replaced;
        while (events.Next() is { } news)
            Input.Feed(news);
    }

    InputEvent? IInputSource.Next() => events.Next() ?? new KeysOnly(replaced).Next();

    protected override void OnDisabled() => Remove();

    void Turn(PointerEvent news, SimulatedInputPhase phase)
    {
        events.Add(news);
        (_down, _up) = (news is PointerDown, news is PointerUp);
        (_phase, _lastInteractedFrame) = (phase, Clock.Frame);
    }

    void LiftAll()
    {
        foreach (var (at, finger) in _touchPositions)
            events.Add(new PointerUp(at, finger));
        _touchPositions.Clear();
    }
}
