using Corvanta.ServerSystem;
using Flow = Corvanta.ProfileToGameFlow.ProfileToGameFlow;

namespace Corvanta.Services.PlatformData;

/// <summary>Notes the child's half at the moment it is selected. In a game without a classic half, that is the newer one.</summary>
public sealed class PlatformDataService : IPlatformDataService
{
    readonly IUserDataService _userDataService = ModuleRegistry.Instance.GetModule<IUserDataService>();

    public string? CurrentPlatform { get; private set; }

    public void OnChildProfileSelected()
    {
        var child = _userDataService.CurrentChild;
        if (child?.CurrentPlatform == Constants.PLATFORM_ORIGIN && Flow.ClassicHalf == null)
            UpdateCurrentPlatform.BringHome(child).Forget(this);
        CurrentPlatform = child?.CurrentPlatform;
    }
}
