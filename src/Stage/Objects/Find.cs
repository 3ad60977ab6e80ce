namespace Corvanta.Stage;

/// <summary>Looks through all loaded scenes in hierarchy order; at active objects only, unless asked.</summary>
public static class Find
{
    /// <summary>By name, or by a slash path that may begin at any depth; with a leading slash, at a root.</summary>
    public static StageObject? Named(string path, bool includeInactive = false) =>
        StageObject.Follow(
            path.StartsWith('/') ? [.. Roots] : Objects(includeInactive),
            path.TrimStart('/'),
            includeInactive
        );

    public static StageObject? Tagged(string tag) => Objects().Find(candidate => candidate.Tag == tag);

    /// <summary>The first component of a class or interface.</summary>
    public static T? First<T>(bool includeInactive = false)
        where T : class =>
        Objects(includeInactive).Select(each => each.Get<T>()).FirstOrDefault(found => found != null);

    public static List<T> All<T>(bool includeInactive = false)
        where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            if (includeInactive || root.IsActive)
                root.AddAllTo(found, includeInactive);
        return found;
    }

    public static List<StageObject> Objects(bool includeInactive = false) =>
        [.. Roots.Where(root => includeInactive || root.IsActive).SelectMany(root => root.Family(includeInactive))];

    static IEnumerable<StageObject> Roots => Theatre.Current.Director.AllRoots;
}
