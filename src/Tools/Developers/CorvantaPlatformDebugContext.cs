using Mirolune.DebugToolkit.Runtime.Interfaces;

namespace Corvanta.DevTools;

/// <summary>Where the child who is playing belongs to one half of the game: "Zadarid" or "Dovodizudud".</summary>
public sealed class CorvantaPlatformDebugContext(string _platform = "") : IDebugContext
{
    readonly IUserDataService? _userDataService = ModuleRegistry.Instance.GetModuleOrNull<IUserDataService>();

    public bool SatisfiesCondition(IDebugContextData? condition) =>
        _userDataService?.CurrentChild is { } child && child.CurrentPlatform == _platform;
}
