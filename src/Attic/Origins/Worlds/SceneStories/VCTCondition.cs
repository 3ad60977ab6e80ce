namespace Corvanta.WorldScreens.VCT;

/// <summary>Something that a <see cref="PersistentFSM"/> waits for.</summary>
public abstract class VCTCondition : Component
{
    public virtual bool Check() => false;
}

/// <summary>Something that a <see cref="PersistentFSM"/> does.</summary>
public abstract class VCTBehaviour : Component
{
    public virtual void Execute() { }
}

static class OwnComponents
{
    /// <summary>What was named, or else the component of this kind on its own object.</summary>
    public static T Or<T>(this T? named, Component owner)
        where T : Component =>
        named
        ?? owner.Object.Get<T>()
        ?? throw new InvalidOperationException($"{typeof(T).Name} reference not set in {owner.Object.Name}");
}
