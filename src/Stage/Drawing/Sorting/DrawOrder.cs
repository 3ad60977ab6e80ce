namespace Corvanta.Stage;

/// <summary>Who is in front, and where on the screen: what is picked is what is seen.</summary>
public static class DrawOrder
{
    /// <summary>
    /// Above 0 if <paramref name="a"/> is in front of <paramref name="b"/>. An object without a picture takes layer and
    /// order from its nearest parent with one, and keeps its own z.
    /// </summary>
    public static int Compare(StageObject a, StageObject b)
    {
        var byPass = PassOf(a).CompareTo(PassOf(b));
        if (byPass != 0)
            return byPass;
        var (first, second) = (Entry.Of(a), Entry.Of(b));
        while (first.Group != second.Group)
            if (Depth(first.Group) >= Depth(second.Group))
                first = Entry.Of(first.Group!);
            else
                second = Entry.Of(second.Group!);
        return first.Key.CompareTo(second.Key);
    }

    /// <summary>Whether it belongs to a group that lies over all cameras, in virtual pixels.</summary>
    public static bool IsOnScreen(StageObject member)
    {
        for (var group = SortingGroup.Around(member); group != null; group = group.Outer)
            if (group.IsOnScreen)
                return true;
        return false;
    }

    /// <summary>From the world in which it stands to virtual pixels; none if no camera shows its layer.</summary>
    public static Matrix3x2? ViewOf(StageObject member) =>
        IsOnScreen(member) ? Matrix3x2.Identity : Theatre.Keep<Cameras>().ViewOf(member);

    /// <summary>Whether a group around it cuts off this point of its world.</summary>
    public static bool IsClipped(StageObject member, Vector2 point)
    {
        for (var group = SortingGroup.Around(member); group != null; group = group.Outer)
            if (group.Clip is { } clip && !clip.Transformed(group.Object.LocalToPlane).Contains(point))
                return true;
        return false;
    }

    /// <summary>Adds to the order of a whole figure, its switched-off parts included. A group moves as one.</summary>
    public static void Shift(StageObject figure, int by)
    {
        if (figure.Get<SortingGroup>() is { Enabled: true } group)
        {
            group.Order += by;
            return;
        }
        foreach (var component in figure.Components)
            if (component is Renderer renderer)
                renderer.Order += by;
        for (var i = 0; i < figure.ChildCount; i++)
            Shift(figure.Child(i), by);
    }

    static int PassOf(StageObject member) =>
        IsOnScreen(member) ? int.MaxValue : Theatre.Keep<Cameras>().PassOf(member.Layer);

    static int Depth(SortingGroup? group) => group == null ? 0 : 1 + Depth(group.Outer);

    readonly record struct Entry(SortingGroup? Group, SortKey Key)
    {
        public static Entry Of(SortingGroup group) => new(group.Outer, SortKey.Of(group, group.Object));

        public static Entry Of(StageObject member)
        {
            var group = SortingGroup.Around(member);
            var pictured = member;
            while (pictured.Get<Renderer>() == null && pictured != group?.Object && pictured.Parent != null)
                pictured = pictured.Parent;
            return new Entry(group, SortKey.Of(pictured.Get<Renderer>(), member));
        }
    }
}
