/*
 * Turns trigger calls into lines such as "gate met ball" in a list handed in by the caller, so
 * sensors sharing one list also record the order among themselves.
 */
namespace Corvanta.Stage.Tests;

/// <summary>Writes what it hears of triggers into a diary.</summary>
sealed class Sensor(List<string> diary) : Component, ITriggerEntered, ITriggerStayed, ITriggerExited
{
    public bool NotesStays { get; init; } = true;

    public Action<Collider>? WhenEntered { get; init; }

    public void OnTriggerEntered(Collider other)
    {
        diary.Add($"{Object.Name} met {other.Object.Name}");
        // Runs after the line is written, so the meeting is noted first even if the callback
        // destroys the other object.
        WhenEntered?.Invoke(other);
    }

    public void OnTriggerStayed(Collider other)
    {
        if (NotesStays)
            diary.Add($"{Object.Name} with {other.Object.Name}");
    }

    public void OnTriggerExited(Collider other) => diary.Add($"{Object.Name} left {other.Object.Name}");
}
