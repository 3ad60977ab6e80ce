namespace Corvanta.Stage;

// Parents and children.
public sealed partial class StageObject
{
    readonly List<StageObject> children = [];

    public StageObject? Parent { get; private set; }

    /// <summary>A snapshot: children may come and go during a walk over it.</summary>
    public IReadOnlyList<StageObject> Children => [.. children];

    public int ChildCount => children.Count;

    /// <summary>The names from its root down to it, with slashes between.</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>Its place among its parent's children, or among the roots of its scene.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (!Siblings.Remove(this))
                return;
            Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
            Theatre.Director.Rearranged();
        }
    }

    /// <summary>Its number in a walk over all scenes, parents before children: what is later is drawn in front.</summary>
    internal int HierarchyOrder
    {
        get
        {
            Theatre.Director.Renumber();
            return field;
        }
        private set;
    }

    public StageObject Child(int index) => children[index];

    /// <summary>The object at a slash path below this one, active or not.</summary>
    public StageObject? Child(string path) => Follow(children, path, includeInactive: true);

    /// <summary>It and all below it, parents before children; without the switched-off ones below, unless asked.</summary>
    public List<StageObject> Family(bool includeInactive = false)
    {
        var family = new List<StageObject>();
        Gather(this);
        return family;

        void Gather(StageObject member)
        {
            family.Add(member);
            foreach (var child in member.children)
                if (includeInactive || child.isOn)
                    Gather(child);
        }
    }

    /// <summary>True for the object itself too.</summary>
    public bool IsWithin(StageObject other) => this == other || (Parent?.IsWithin(other) ?? false);

    /// <summary>Makes it the last child of another object, in that one's scene; with none, a root of its own scene.</summary>
    public void SetParent(StageObject? parent, bool keepWorldPlace = true)
    {
        if (parent != null && (parent.IsDestroyed || parent.IsWithin(this)))
            throw new InvalidOperationException($"{this} cannot be put into {parent}.");
        if (parent != Parent)
            Move(parent, parent?.Scene ?? Scene, keepWorldPlace);
    }

    /// <summary>Makes it a root of another scene, where it stands.</summary>
    public void MoveToScene(Scene scene) => Move(null, scene, keepWorldPlace: true);

    /// <summary>Lets it and all below it outlive every scene.</summary>
    public void Survive() => MoveToScene(Theatre.Director.Survivors);

    internal static StageObject? Follow(List<StageObject> candidates, ReadOnlySpan<char> path, bool includeInactive)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var candidate in candidates)
        {
            if (!name.SequenceEqual(candidate.Name) || !(includeInactive || candidate.IsActive))
                continue;
            if ((slash < 0 ? candidate : Follow(candidate.children, path[(slash + 1)..], includeInactive)) is { } found)
                return found;
        }
        return null;
    }

    internal void Number(ref int next)
    {
        HierarchyOrder = next++;
        foreach (var child in children)
            child.Number(ref next);
    }

    List<StageObject> Siblings => Parent?.children ?? Scene.RootList;

    void Link(StageObject? parent)
    {
        Parent = parent;
        Siblings.Add(this);
        Theatre.Director.Rearranged();
    }

    void Move(StageObject? parent, Scene scene, bool keepWorldPlace)
    {
        if (IsDestroyed)
            return;
        var (position, rotation, scale) = (Position, Rotation, Scale);
        Siblings.Remove(this);
        if (scene != Scene)
            Family(includeInactive: true).ForEach(member => member.Scene = scene);
        Link(parent);
        Moved();
        if (keepWorldPlace)
            (Position, Rotation, Scale) = (position, rotation, scale);
        RefreshActivity();
    }
}
