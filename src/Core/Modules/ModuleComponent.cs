namespace Corvanta.Core;

/// <summary>A component that outlives scenes and is the module <typeparamref name="T"/> for as long as it exists.</summary>
public abstract class ModuleComponent<T> : Component
    where T : class
{
    protected override void OnCreated()
    {
        ModuleRegistry.Instance.RegisterModule((T)(object)this);
        Object.Survive();
    }

    // A second one was refused, and must not take the first one with it.
    protected override void OnDestroyed() => ModuleRegistry.Instance.UnregisterModuleIfRegistered((T)(object)this);
}
