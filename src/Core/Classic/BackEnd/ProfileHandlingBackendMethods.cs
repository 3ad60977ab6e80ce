namespace Corvanta.Core;

/// <summary>
/// The classic back end: under this name the classic half speaks of parents and children to the server. What it can do
/// stands in the files beside this one, each of which extends it by one thing.
/// </summary>
public sealed class ProfileHandlingBackendMethods : ModuleComponent<ProfileHandlingBackendMethods>
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Constants.PATH_AT_CREATE_FILE = Folders.Data + "/";
    }
}
