namespace Corvanta.Stage;

/// <summary>
/// Plays a <see cref="StateChart"/> on its object: <c>yield return door.Fire("Open");</c>. What it is told acts in
/// the animation stage of the same frame; until then it answers with the old state. Disabled, it leaves the pose to
/// code and keeps its place; hidden, it forgets all and begins anew.
/// </summary>
public sealed partial class Animator : Component
{
    StateChart? controller;
    StateChart? lastHeld;
    Visit? visit;
    (AnimatorState State, float From)? request;
    Outcome? outcome;

    public Animator(StateChart? controller = null) => Controller = controller;

    /// <summary>With the state's name.</summary>
    public event Action<string>? StateEntered;

    public event Action<string>? StateLeft;

    /// <summary>Taken off, the pose stays and waits end. Whichever is put on starts in its first state.</summary>
    public StateChart? Controller
    {
        get => controller;
        set
        {
            if (ReferenceEquals(value, controller))
                return;
            var isNew = value != null && !ReferenceEquals(value, lastHeld);
            (controller, lastHeld) = (value, value ?? lastHeld);
            BeginAnew();
            if (isNew && IsRunning)
                foreach (var fault in CheckWiring())
                    Log.Error(fault, this);
        }
    }

    public float Speed { get; set; } = 1;

    /// <summary>
    /// With a weight it is a layer over the animators added before it: 0 leaves their pose as it is, 1 puts its own in
    /// place of it, and -1 goes as far the other way. Puppets' motions know no layers.
    /// </summary>
    public float? Weight { get; set; }

    /// <summary>It goes on while the game is paused.</summary>
    public bool Unscaled { get; set; }

    /// <summary>None without a controller.</summary>
    public AnimatorState? State => visit?.State ?? (controller?.States is [var first, ..] ? first : null);

    public string? StateName => State?.Name;

    /// <summary>The length of the present state's clip, in seconds.</summary>
    public float StateLength => State?.Length ?? 0;

    /// <summary>Passes played in this state: it stops at 1 in a single play, and counts on in a loop.</summary>
    public float Progress => visit?.Progress ?? 0;

    /// <summary>
    /// Sets a trigger, which stays set until a way uses it. Who waits goes on when the state that follows has been
    /// played <paramref name="until"/> that share, or is left, or the animator stops playing.
    /// </summary>
    public Beat Fire(string trigger, float until = 1)
    {
        if (controller == null)
            return Wait.Frame;
        if (!controller.HasTrigger(trigger))
            return Refuse($"There is no trigger \"{trigger}\".");
        triggers.Add(trigger);
        return Played(until);
    }

    /// <summary>Goes to a state, at a share of its length. It is waited for like <see cref="Fire"/>.</summary>
    public Beat Play(string state, float from = 0, float until = 1)
    {
        if (controller == null)
            return Wait.Frame;
        if (controller.Find(state) is not { } found)
            return Refuse($"There is no state \"{state}\".");
        request = (found, from);
        return Played(until);
    }

    /// <summary>The wait of <see cref="Fire"/> by itself: for whichever state it is in after its next step.</summary>
    public Beat Played(float until = 1) => new StateWait(this, outcome ??= new Outcome(), until);

    /// <summary>The length of a clip of its controller, by the clip's name or its state's.</summary>
    public float ClipLength(string name)
    {
        var state = controller?.States.FirstOrDefault(each => each.Clip?.Name == name) ?? controller?.Find(name);
        if (state == null)
            Log.Warning($"There is no clip \"{name}\".", this);
        return state?.Length ?? 0;
    }

    /// <summary>One step by hand, now, whatever the clock says.</summary>
    public void Advance(float seconds)
    {
        var expected = outcome;
        outcome = null;
        TakeWay();
        expected?.Settle(visit);
        visit?.Advance(seconds * Speed * Pace(visit.State), Weight);
    }

    internal void Step() => Advance(Unscaled ? Clock.UnscaledDelta : Clock.Delta);

    protected internal override IEnumerable<string> CheckWiring() => controller?.Faults(Object) ?? [];

    protected override void OnEnabled() => Theatre.Keep<AnimationDesk>().Animators.Add(this);

    protected override void OnDisabled()
    {
        Theatre.Keep<AnimationDesk>().Animators.Remove(this);
        if (Object.IsActive && !IsDestroyed)
            return;
        bools.Clear();
        numbers.Clear();
        BeginAnew();
    }

    void TakeWay()
    {
        var asked = request;
        request = null;
        if (asked is var (state, from))
            Enter(state, from, blend: 0);
        else if (visit == null && State is { } first)
            Enter(first, from: 0, blend: 0);
        // A state that is asked for at its end still shows that end for one frame.
        if (controller?.WayFor(this) is not { } way || (asked != null && way.AtEnd))
            return;
        if (way.Trigger != null)
            triggers.Remove(way.Trigger);
        if (controller.Find(way.To) is { } next)
            Enter(next, from: 0, way.Blend);
    }

    void Enter(AnimatorState state, float from, float blend)
    {
        var chart = controller;
        Leave();
        if (!ReferenceEquals(chart, controller) || !Object.IsActive)
            return;
        visit = new Visit(state, Object, from, blend);
        Guard.Raise(state.Entered, this, this);
        Guard.Raise(StateEntered, state.Name, this);
    }

    void Leave()
    {
        if (visit is not { } left)
            return;
        visit = null;
        left.End();
        if (IsDestroyed || Object.IsDestroyed)
            return;
        Guard.Raise(left.State.Left, this, this);
        Guard.Raise(StateLeft, left.State.Name, this);
    }

    void BeginAnew()
    {
        outcome?.Settle(null);
        (outcome, request) = (null, null);
        triggers.Clear();
        Leave();
    }

    Beat Refuse(string reason)
    {
        Log.Error(reason, this);
        return Wait.Frame;
    }
}
