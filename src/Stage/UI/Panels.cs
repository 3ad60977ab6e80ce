namespace Corvanta.Stage;

/// <summary>Puts things on a canvas or on one another, in one line each.</summary>
public static class Panels
{
    /// <summary>Adds a child with a panel and one component, and answers that component.</summary>
    /// <param name="at">From the panel's anchor.</param>
    public static T Put<T>(this IPlaced parent, string name, Panel panel, T component, Vector2 at = default)
        where T : Component => parent.Object.Put(name, panel, at).Object.Add(component);

    /// <summary>The rectangle on its object, which must have one.</summary>
    public static Panel Panel(this IPlaced thing) => thing.Object.Need<Panel>();
}
