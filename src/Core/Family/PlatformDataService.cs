namespace Corvanta.Services.PlatformData;

/// <summary>Notes the child's half at the moment it is selected.</summary>
public sealed class PlatformDataService : IPlatformDataService
{
    readonly IUserDataService _userDataService = ModuleRegistry.Instance.GetModule<IUserDataService>();

    public string? CurrentPlatform { get; private set; }

    public void OnChildProfileSelected() => CurrentPlatform = _userDataService.CurrentChild?.CurrentPlatform;
}
