/*
 * Members sit in a list in joining order, and a dictionary keyed by reference finds each one's
 * seat. Leaving only blanks the seat, since an open walk counts by index; gaps are closed later,
 * when no walk is open.
 */
namespace Corvanta.Stage;

/// <summary>
/// Those who take part in something, in the order they joined. It may change during a walk: who leaves is passed
/// over, who joins waits for the next walk.
/// </summary>
public sealed class Roster<T>
    where T : class
{
    readonly List<T?> seats = [];
    readonly Dictionary<T, int> seatOf = new(ReferenceEqualityComparer.Instance);
    int walkers;

    public int Count => seatOf.Count;

    public void Add(T member)
    {
        // Closes gaps once more than half the seats are empty: with 2 members, 4 seats stay but 5
        // shrink to 2.
        if (seats.Count > 2 * Count)
            CloseGaps();
        if (seatOf.TryAdd(member, seats.Count))
            seats.Add(member);
    }

    public void Remove(T member)
    {
        if (seatOf.Remove(member, out var seat))
            seats[seat] = null;
    }

    public Walk GetEnumerator()
    {
        if (seats.Count > 2 * Count)
            CloseGaps();
        return new Walk(this);
    }

    void CloseGaps()
    {
        if (walkers > 0)
            return;
        seats.RemoveAll(member => member == null);
        for (var seat = 0; seat < seats.Count; seat++)
            seatOf[seats[seat]!] = seat;
    }

    public struct Walk : IDisposable
    {
        readonly Roster<T> roster;
        readonly int end;
        int seat = -1;

        internal Walk(Roster<T> roster)
        {
            this.roster = roster;
            // Whoever joins during the walk sits at or beyond this, out of its reach.
            end = roster.seats.Count;
            roster.walkers++;
        }

        public readonly T Current => roster.seats[seat]!;

        public bool MoveNext()
        {
            while (++seat < end)
                if (roster.seats[seat] != null)
                    return true;
            return false;
        }

        /// <summary>
        /// Without this the count of walkers stays up and no gap is closed again; foreach calls it
        /// even after a break.
        /// </summary>
        public readonly void Dispose() => roster.walkers--;
    }
}
