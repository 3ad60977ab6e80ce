namespace Corvanta.Stage;

/// <summary>
/// A scene as it is written: what it needs, who stands where, what happens. While the scene is open, the storyboard
/// is a component on its first object, with all the hooks of one.
/// </summary>
public abstract class Storyboard : Component
{
    /// <summary>The name under which it was opened: a storyboard can have several.</summary>
    protected internal string OpenedAs { get; internal set; } = "";

    /// <summary>Pictures, sounds and templates: loaded by workers before the curtain rises, let go after it falls.</summary>
    protected internal virtual IEnumerable<Asset> Needs => [];

    /// <summary>Puts everybody on the stage, back to front. Their hooks wait until all are there.</summary>
    protected internal abstract void Cast();

    /// <summary>For a base class of many scenes: what they all need, beside their own <see cref="Needs"/>.</summary>
    protected internal virtual IEnumerable<Asset> CommonNeeds => [];

    internal Asset[] AllNeeds => [.. Needs.Union(CommonNeeds)];

    /// <summary>For a base class of many scenes: puts what they all have on the stage, before their own cast.</summary>
    protected internal virtual void CastCommon() { }

    /// <summary>
    /// One of its calls has failed. True if it makes up for that, such as by beginning anew: then nobody is told of a fault.
    /// </summary>
    protected internal virtual bool MakesUpFor(Exception error) => false;

    /// <summary>What happens, from the first frame on.</summary>
    protected virtual Story Play()
    {
        yield break;
    }

    protected sealed override void OnFirstFrame() => StartRoutine(Play());

    /// <summary>Adds a root object with one component, and answers that component.</summary>
    protected T Put<T>(string name, T component, Vector2 at = default)
        where T : Component => Put(name, at).Add(component);

    /// <summary>Adds an empty root object.</summary>
    protected StageObject Put(string name, Vector2 at = default)
    {
        var made = new StageObject(name) { LocalPosition = new Vector3(at, 0) };
        if (made.Scene != Object.Scene)
            made.MoveToScene(Object.Scene);
        return made;
    }
}
