/*
 * Opens a scene by name, after logging in and choosing a child if asked to. LoadScene takes the
 * plain way or the one through AutoLoginSilentlyAsync, and both end in Open. The static login can
 * also be called without an instance, as the developer's login card does.
 */
using Corvanta.Core;
using Corvanta.Managers.Profile;

namespace Corvanta.Base;

/// <summary>Opens a chosen scene without the family's screens, logged in if wanted.</summary>
public sealed class DirectSceneLoader(DirectSceneLoaderOptions? _options = null, bool _autoLogin = false) : Component
{
    /// <summary>In the classic half.</summary>
    public static readonly string[] MainScenes = ["HQ-3in1", "ArtAppWorldMenu"];

    public string Scene { get; set; } = "HomeRoom";

    public void LoadScene()
    {
        // Fault is null only when the options are there, which is why they can be used below
        // without a check. With a fault nothing opens; OnCreated has logged the reason.
        if (!_autoLogin)
            Open(Scene).Forget(this);
        else if (Fault == null)
            AutoLoginSilentlyAsync(_options!.Username, _options.Password, _options.ChildProfileIndex, Scene)
                .Forget(this);
    }

    /// <param name="childIndex">From 1. Answers whether the scene is being opened.</param>
    public static async Task<bool> AutoLoginSilentlyAsync(
        string username,
        string password,
        int childIndex,
        string scene
    )
    {
        var modules = ModuleRegistry.Instance;
        var login = await modules.GetModule<IProfileManager>().Login(username, password);
        var family = modules.GetModule<IUserDataService>();
        // The order matters: the family's data is looked at only after a good login. With three
        // children, 1 to 3 pass, while 0 and 4 are refused.
        if (!login.Status || childIndex < 1 || childIndex > family.UserData.AllChildProfiles.Count)
        {
            Log.Warning(login.Status ? $"There is no child {childIndex}." : "Could not get child profiles!");
            return false;
        }
        // Callers count from 1, the service from 0.
        family.OnSelectChildProfile(childIndex - 1);
        await Open(scene);
        return true;
    }

    protected override void OnCreated()
    {
        if (_autoLogin && Fault is { } fault)
            Log.Error(fault);
    }

    string? Fault =>
        _options == null ? "You need to set options to use auto login!"
        : _options.Username == "" ? "You need to set username inside bootstrapper options!"
        : _options.Password == "" ? "You need to set password inside bootstrapper options!"
        : null;

    static async Task Open(string scene)
    {
        // Preparing is awaited, but the load is merely started, so a finished Open means that the
        // scene is on its way.
        await Scenes.Prepare(scene);
        _ = Scenes.Load(scene);
    }
}
