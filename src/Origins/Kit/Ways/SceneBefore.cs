namespace Corvanta.Zadarid;

/// <summary>Where the child was before the scene that is open now.</summary>
public static class SceneBefore
{
    /// <summary>Empty if there was none.</summary>
    public static string Name =>
        ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() is [.., var last, _] ? last : "";
}
