/*
 * Records the life of a component as lines of the form "name what", so that tests can compare the
 * order of hooks. Hooks go through the private Note, which writes the line and then runs the
 * test's callback, so whatever the callback writes comes after it. Fixed steps and knocks are
 * counted instead.
 */
namespace Corvanta.Stage.Tests;

/// <summary>Writes each hook it gets into a diary, and does what a test has asked it to do there.</summary>
sealed class Probe(string name = "", List<string>? diary = null) : Component
{
    /// <summary>
    /// Probes given the same list write into one diary, which shows their order among each other.
    /// </summary>
    public List<string> Diary { get; } = diary ?? [];

    public Action<Probe>? WhenCreated { get; init; }
    public Action<Probe>? WhenStarted { get; init; }
    public Action<Probe>? WhenUpdated { get; init; }
    public int FixedSteps { get; private set; }
    public int Knocks { get; private set; }

    public static Probe OnStage(string name = "probe") => new StageObject(name).Add(new Probe(name));

    /// <summary>
    /// The mark lets this be called by name, as CallAfter and CallEvery do in the tests.
    /// </summary>
    [Operation]
    public void Knock() => Knocks++;

    [Operation]
    public void Note(string what) => Diary.Add($"{name} {what}");

    protected override void OnCreated() => Note("created", WhenCreated);

    protected override void OnEnabled() => Note("enabled");

    protected override void OnFirstFrame() => Note("first frame", WhenStarted);

    protected override void FixedStep() => FixedSteps++;

    protected override void Update() => Note("update", WhenUpdated);

    protected override void OnDisabled() => Note("disabled");

    protected override void OnDestroyed() => Note("destroyed");

    void Note(string what, Action<Probe>? then)
    {
        Note(what);
        then?.Invoke(this);
    }
}
