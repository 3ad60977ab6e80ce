/*
 * Keeps the running sortables in lists for painting: one for the world, one for the screen, and
 * one inside each group. Adding or removing a member empties those lists, and the next Sort fills
 * them again through Regroup before it orders each one, so Sort has to run before they are read. A
 * group stands as a single member in its outer list, while its own members are sorted apart.
 */
namespace Corvanta.Stage;

/// <summary>Everybody who is drawn, in groups, back to front.</summary>
sealed class Lineup
{
    readonly Director director = Theatre.Current.Director;
    readonly Roster<Sortable> running = new();
    readonly List<SortingGroup> groups = [];
    int arrangement = -1;

    /// <summary>What cameras see.</summary>
    public List<Sortable> World { get; } = [];

    /// <summary>The groups that lie over all cameras.</summary>
    public List<Sortable> OnScreen { get; } = [];

    public List<Mask> Masks { get; } = [];

    public void Add(Sortable member)
    {
        running.Add(member);
        Disband();
    }

    public void Remove(Sortable member)
    {
        running.Remove(member);
        Disband();
    }

    public void Sort()
    {
        // A group whose IsOnScreen has changed since the last regrouping belongs in another list,
        // though nothing was added or removed.
        if (arrangement != director.Arrangement || groups.Exists(static group => group.IsOnScreen != group.WasOnScreen))
            Regroup();
        Sort(World);
        Sort(OnScreen);
        foreach (var group in groups)
            Sort(group.Members);
    }

    // From one frame to the next the order hardly ever changes.
    static void Sort(List<Sortable> members)
    {
        var inOrder = true;
        for (var i = 0; i < members.Count; i++)
        {
            var member = members[i];
            // Layer, order and z may have changed since the last frame, so the key is made anew;
            // only the seat is kept from Regroup.
            member.Key = SortKey.Of(member, member.Object, member.Key.Seat);
            inOrder = inOrder && (i == 0 || members[i - 1].Key.CompareTo(member.Key) <= 0);
        }
        if (!inOrder)
            members.Sort(static (a, b) => a.Key.CompareTo(b.Key));
    }

    // At once, since a theatre that is never painted must not keep those who have left.
    void Disband()
    {
        arrangement = -1;
        foreach (var group in groups)
            group.Members.Clear();
        groups.Clear();
        World.Clear();
        OnScreen.Clear();
    }

    void Regroup()
    {
        Disband();
        arrangement = director.Arrangement;
        foreach (var member in running)
        {
            var roots = World;
            member.Key = member.Key with { Seat = SeatOf(member) };
            if (member is SortingGroup group)
            {
                groups.Add(group);
                (group.Group, group.WasOnScreen) = (group.Outer, group.IsOnScreen);
                roots = group.IsOnScreen ? OnScreen : World;
            }
            else
                member.Group = SortingGroup.Around(member.Object);
            (member.Group?.Members ?? roots).Add(member);
        }
    }

    /// <summary>
    /// Decides between several sortables on one object when the rest of their keys is equal: the
    /// later component is in front.
    /// </summary>
    static int SeatOf(Sortable member) => member.Object.Components.IndexOf(member, ReferenceEqualityComparer.Instance);
}
