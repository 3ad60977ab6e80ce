namespace Corvanta.Stage;

// What its ways ask about. Triggers, bools and numbers each have names of their own; a value never set is false or 0.
public sealed partial class Animator
{
    readonly HashSet<string> triggers = [];
    readonly HashSet<string> bools = [];
    readonly Dictionary<string, double> numbers = [];

    /// <summary>Set, and not yet used.</summary>
    public bool IsFired(string trigger) => triggers.Contains(trigger);

    /// <summary>Resets a trigger that no way has used yet.</summary>
    public void Withdraw(string trigger) => triggers.Remove(trigger);

    public void Set(string name, bool value)
    {
        if (value)
            bools.Add(name);
        else
            bools.Remove(name);
    }

    public void Set(string name, int value) => numbers[name] = value;

    public void Set(string name, float value) => numbers[name] = value;

    public bool Bool(string name) => bools.Contains(name);

    public int Int(string name) => (int)numbers.GetValueOrDefault(name);

    public float Number(string name) => (float)numbers.GetValueOrDefault(name);

    float Pace(AnimatorState state) => state.SpeedNumber is { } name ? (float)numbers.GetValueOrDefault(name, 1) : 1;
}
