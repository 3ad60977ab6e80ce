namespace Corvanta.Stage;

/// <summary>All that is drawn on its object and below sorts as one, and is tinted, masked and clipped as one.</summary>
public class SortingGroup : Sortable
{
    /// <summary>Nothing of it shows beyond this box, which is given in its object's own space and stays upright.</summary>
    public virtual Box? Clip { get; set; }

    /// <summary>
    /// Its tree lies on the screen, over all cameras and outside any group above it: positions there are virtual
    /// pixels from the lower left.
    /// </summary>
    public virtual bool IsOnScreen => false;

    /// <summary>Back to front, as of the last sorting.</summary>
    internal List<Sortable> Members { get; } = [];

    internal bool WasOnScreen { get; set; }

    /// <summary>The group that this one sorts in.</summary>
    internal SortingGroup? Outer => IsOnScreen ? null : Around(Object.Parent);

    /// <summary>The nearest running group on an object or above it.</summary>
    internal static SortingGroup? Around(StageObject? member)
    {
        for (; member != null; member = member.Parent)
            foreach (var component in member.Components)
                if (component is SortingGroup { IsRunning: true } group)
                    return group;
        return null;
    }
}
