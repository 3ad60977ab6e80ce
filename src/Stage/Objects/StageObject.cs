namespace Corvanta.Stage;

/// <summary>Anything in a scene: a name, a place, children, and components that say what it is and does.</summary>
public sealed partial class StageObject : IPlaced
{
    // Replaced, never changed, so that a walk over them is a snapshot for nothing.
    Component[] components = [];
    List<Asset>? held;
    bool isOn = true;
    bool assembling;

    /// <summary>A new object in its parent's place; without a parent, at the centre of the active scene.</summary>
    public StageObject(string name, StageObject? parent = null)
        : this(name, parent, assembling: false) { }

    StageObject(string name, StageObject? parent, bool assembling)
    {
        if (parent is { IsDestroyed: true })
            throw new InvalidOperationException($"{name} cannot be put into {parent}, which is destroyed.");
        Name = name;
        Theatre = Theatre.Current;
        Scene = parent?.Scene ?? Theatre.Director.Receiving;
        Layer = parent?.Layer ?? 0;
        this.assembling = assembling;
        Link(parent);
        IsActive = ShouldBeActive;
    }

    public string Name { get; set; }

    public string? Tag { get; set; }

    /// <summary>From 0 to 31: cameras and queries choose by it. A new object starts on its parent's.</summary>
    public int Layer { get; set; }

    public Scene Scene { get; private set; }

    /// <summary>Its own switch. Off, it and all below it are not drawn, found, hit or updated.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            RefreshActivity();
        }
    }

    /// <summary>It and all its parents are switched on, in an open scene.</summary>
    public bool IsActive { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>In the order they were added.</summary>
    public ReadOnlySpan<Component> Components => components;

    StageObject IPlaced.Object => this;

    internal Theatre Theatre { get; }

    /// <summary>
    /// Builds an object with all that belongs to it, and only then lets its components hear that they exist: their
    /// creation hooks find each other.
    /// </summary>
    public static StageObject Assemble(string name, StageObject? parent, Action<StageObject> build)
    {
        var made = new StageObject(name, parent, assembling: true);
        try
        {
            build(made);
        }
        catch
        {
            made.Destroy();
            throw;
        }
        // A scene that is being built checks everything at its end.
        if (made.Scene.IsLoaded && !made.IsInsideAssembly)
            made.ReportWiring();
        made.assembling = false;
        made.RefreshActivity();
        return made;
    }

    /// <summary>On an active object the creation and enabled hooks run inside this call.</summary>
    public T Add<T>(T component)
        where T : Component
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        component.AttachTo(this);
        components = [.. components, component];
        Theatre.Director.Rearranged();
        component.OnAttached();
        component.Refresh();
        return component;
    }

    /// <summary>Adds a child with one component, and answers that component.</summary>
    public T Put<T>(string name, T component, Vector2 at = default)
        where T : Component => new StageObject(name, this) { LocalPosition = new Vector3(at, 0) }.Add(component);

    /// <summary>Its first component of this class or interface.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
            if (component is T wanted)
                return wanted;
        return null;
    }

    /// <summary>Like <see cref="Get{T}"/>, for what must be there.</summary>
    public T Need<T>()
        where T : class => Get<T>() ?? throw new InvalidOperationException($"{this} has no {typeof(T).Name}.");

    /// <summary>Looks here first, then upwards.</summary>
    public T? GetInParents<T>()
        where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>Looks here first, then downwards in hierarchy order.</summary>
    public T? GetInChildren<T>(bool includeInactive = false)
        where T : class => AllInChildren<T>(includeInactive).FirstOrDefault();

    /// <summary>Here and below, in hierarchy order.</summary>
    public List<T> AllInChildren<T>(bool includeInactive = false)
        where T : class
    {
        var found = new List<T>();
        AddAllTo(found, includeInactive);
        return found;
    }

    // Somebody asks for it in every frame, of hundreds of objects.
    internal void AddAllTo<T>(List<T> found, bool includeInactive)
        where T : class
    {
        foreach (var component in components)
            if (component is T part)
                found.Add(part);
        foreach (var child in children)
            if (includeInactive || child.isOn)
                child.AddAllTo(found, includeInactive);
    }

    /// <summary>Keeps an asset loaded for as long as this object lives, whatever becomes of its scene.</summary>
    public void Hold(Asset asset)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        asset.Hold();
        (held ??= []).Add(asset);
    }

    /// <summary>
    /// It and all below it count as none at once and leave child lists and look-ups; their destroyed hooks run at the
    /// end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        var family = Family(includeInactive: true);
        foreach (var member in family)
            (member.IsDestroyed, member.IsActive) = (true, false);
        Siblings.Remove(this);
        Theatre.Director.Rearranged();
        foreach (var member in family)
        {
            foreach (var component in member.components)
                component.Destroy();
            member.held?.ForEach(asset => asset.Release());
        }
    }

    /// <summary>Like <see cref="Destroy"/>, with the destroyed hooks inside the call.</summary>
    public void DestroyNow()
    {
        var all = AllInChildren<Component>(includeInactive: true);
        Destroy();
        all.ForEach(component => component.RunDestroyed());
    }

    /// <summary>Destroys it after so much game time.</summary>
    public void DestroyAfter(float seconds) => Theatre.Keep<DelayedCalls>().Add(this, Destroy, seconds);

    /// <summary>The scene's name and the path in it.</summary>
    public override string ToString() => $"{Scene.Name}/{Path}";

    // A destroyed object keeps its components, so that their last hooks still find each other.
    internal void Drop(Component component)
    {
        if (IsDestroyed)
            return;
        components = Array.FindAll(components, other => other != component);
        Theatre.Director.Rearranged();
    }

    internal void ReportWiring()
    {
        foreach (var component in AllInChildren<Component>(includeInactive: true))
            Guard.Run(Report, component, component);

        static void Report(Component component)
        {
            foreach (var fault in component.CheckWiring())
                Log.Error(fault, component);
        }
    }

    internal void RefreshActivity()
    {
        if (MarkActivity())
            CallDueHooks();
    }

    /// <summary>All flags change before any hook runs. False if nothing changed.</summary>
    internal bool MarkActivity()
    {
        if (IsActive == ShouldBeActive)
            return false;
        IsActive = !IsActive;
        foreach (var child in children)
            child.MarkActivity();
        return true;
    }

    internal void CallDueHooks()
    {
        foreach (var member in Family(includeInactive: true))
        foreach (var component in member.components)
            component.Refresh();
    }

    bool ShouldBeActive => isOn && !assembling && !IsDestroyed && (Parent?.IsActive ?? Scene.IsLoaded);

    bool IsInsideAssembly => Parent is { } parent && (parent.assembling || parent.IsInsideAssembly);
}
