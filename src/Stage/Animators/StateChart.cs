namespace Corvanta.Stage;

/// <summary>
/// An animator's controller: its states, the first of which it starts in, each followed by the ways out of it. It
/// never changes, so one chart serves any number of animators.
/// <code>
/// static readonly StateChart Door = new StateChart()
///     .State(Shut).On("Knock", to: "Open")
///     .State(Open).When("Locked", true, to: "Shut", blend: 0.2f)
///     .Triggered(Rattle).Then("Shut");
/// </code>
/// </summary>
public sealed record StateChart
{
    public IReadOnlyList<AnimatorState> States { get; private init; } = [];

    Transition[] Transitions { get; init; } = [];

    /// <summary>The state being written; none after <see cref="FromAny"/>.</summary>
    string? From { get; init; }

    /// <summary>States that are only ever played by name.</summary>
    public static StateChart Of(params AnimationClip[] clips) =>
        clips.Aggregate(new StateChart(), (chart, clip) => chart.State(clip));

    /// <summary>A state with the name of its clip.</summary>
    public StateChart State(AnimationClip clip) => State(clip.Name, clip);

    /// <summary>Without a clip it moves nothing, and is at its end at once.</summary>
    public StateChart State(string name, AnimationClip? clip = null) =>
        Find(name) == null
            ? this with
            {
                States = [.. States, new AnimatorState(name, clip)],
                From = name,
            }
            : throw new ArgumentException($"Two states are called \"{name}\".");

    /// <summary>A state that the trigger of its name leads to from any state.</summary>
    public StateChart Triggered(AnimationClip clip, float blend = 0) => Triggered(clip.Name, clip, blend);

    /// <inheritdoc cref="Triggered(AnimationClip, float)"/>
    public StateChart Triggered(string name, AnimationClip? clip, float blend = 0) =>
        FromAny().On(name, to: name, blend).State(name, clip);

    /// <summary>The ways that follow lead out of any state, and are tried before a state's own.</summary>
    public StateChart FromAny() => this with { From = null };

    /// <summary>At the end of the clip; of its first pass, if it loops.</summary>
    public StateChart Then(string to, float blend = 0) => Way(new(From, to, blend) { AtEnd = true });

    public StateChart On(string trigger, string to, float blend = 0) => Way(new(From, to, blend) { Trigger = trigger });

    public StateChart When(string name, bool value, string to, float blend = 0) =>
        Way(new(From, to, blend)).And(name, value);

    public StateChart When(string name, int value, string to, float blend = 0) =>
        Way(new(From, to, blend)).And(name, value);

    public StateChart WhenAbove(string name, float limit, string to, float blend = 0) =>
        Way(new(From, to, blend)).And(animator => animator.Number(name) > limit);

    /// <summary>A further condition for the way written last.</summary>
    public StateChart And(string name, bool value) => And(animator => animator.Bool(name) == value);

    /// <inheritdoc cref="And(string, bool)"/>
    public StateChart And(string name, int value) => And(animator => animator.Int(name) == value);

    /// <summary>The state's speed is multiplied by this number of the animator, once that is set.</summary>
    public StateChart PacedBy(string number) => Amend(state => state with { SpeedNumber = number });

    public StateChart Entered(Action<Animator> hook) => Amend(state => state with { Entered = state.Entered + hook });

    public StateChart Left(Action<Animator> hook) => Amend(state => state with { Left = state.Left + hook });

    public AnimatorState? Find(string name) => States.FirstOrDefault(state => state.Name == name);

    public bool HasTrigger(string name) => Array.Exists(Transitions, way => way.Trigger == name);

    /// <summary>Why it cannot be played on this object: for <see cref="Component.CheckWiring"/>.</summary>
    public IEnumerable<string> Faults(StageObject target) =>
        Transitions
            .Where(way => Find(way.To) == null)
            .Select(way => $"There is no state \"{way.To}\" to go to from {way.From ?? "any state"}.")
            .Concat(States.SelectMany(state => state.Clip?.Faults(target) ?? []))
            .Distinct();

    /// <summary>The first open way; one that is asked for goes before one that merely waits for the clip's end.</summary>
    internal Transition? WayFor(Animator animator)
    {
        Transition? best = null;
        foreach (var way in Transitions)
            if ((best == null || Rank(way) < Rank(best)) && way.IsOpenTo(animator))
                best = way;
        return best;

        static int Rank(Transition way) => (way.AtEnd ? 2 : 0) + (way.From == null ? 0 : 1);
    }

    StateChart Way(Transition way) => this with { Transitions = [.. Transitions, way] };

    StateChart And(Predicate<Animator> condition) =>
        Transitions is [.. var earlier, var last]
            ? this with
            {
                Transitions = [.. earlier, last with { Conditions = [.. last.Conditions, condition] }],
            }
            : throw new InvalidOperationException("A condition follows a way.");

    StateChart Amend(Func<AnimatorState, AnimatorState> change) =>
        From != null
            ? this with
            {
                States = [.. States.SkipLast(1), change(States[^1])],
            }
            : throw new InvalidOperationException("This follows a state.");
}
