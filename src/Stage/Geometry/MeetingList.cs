namespace Corvanta.Stage;

/// <summary>Two colliders together, as one of them sees it.</summary>
readonly record struct Meeting(Collider Own, Collider Other);

/// <summary>Meetings in the order in which they were found, each once, and where the two touch.</summary>
sealed class MeetingList
{
    readonly List<(Meeting Meeting, Vector2 Point)> found = [];
    readonly HashSet<Meeting> known = [];

    public int Count => found.Count;

    public (Meeting Meeting, Vector2 Point) this[int index] => found[index];

    public void Add(Collider own, Collider other, Vector2 point = default)
    {
        if (known.Add(new Meeting(own, other)))
            found.Add((new Meeting(own, other), point));
    }

    public bool Contains(Meeting meeting) => known.Contains(meeting);

    public void RemoveAt(int index)
    {
        known.Remove(found[index].Meeting);
        found.RemoveAt(index);
    }

    public void Clear()
    {
        found.Clear();
        known.Clear();
    }
}
