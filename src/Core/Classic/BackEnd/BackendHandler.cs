namespace Corvanta.Core;

/// <summary>Holds the one back end that every classic screen uses. A second holder destroys itself.</summary>
public sealed class BackendHandler(ProfileHandlingBackendMethods backEnd) : Component
{
    public static BackendHandler instance => ModuleRegistry.Instance.GetModule<BackendHandler>();

    public ProfileHandlingBackendMethods profileHandler => backEnd;

    protected override void OnCreated()
    {
        if (!ModuleRegistry.Instance.RegisterModuleIfNone(this))
            Object.Destroy();
    }

    protected override void OnDestroyed() => ModuleRegistry.Instance.UnregisterModuleIfRegistered(this);
}
