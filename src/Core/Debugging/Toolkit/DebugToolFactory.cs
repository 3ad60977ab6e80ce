namespace Mirolune.DebugToolkit.Runtime.Impl;

/// <summary>Makes the objects of tools, and remembers which are open for the next start.</summary>
public static class DebugToolFactory
{
    public const string DebugToolkitSaveKey = "MR_DebugToolkitSaveKey";

    const string DEBUG_TOOLS_OBJECT_NAME = "Debug Tools";
    const char DEBUG_TOOL_SEPARATOR = ',';

    /// <summary>All that tools make lies below it. It outlives every scene.</summary>
    public static StageObject DebugToolsObject => Theatre.Keep<State>().Container;

    static string[] Loaded
    {
        get => Settings.GetText(DebugToolkitSaveKey).Split(DEBUG_TOOL_SEPARATOR, StringSplitOptions.RemoveEmptyEntries);
        set => Settings.SetText(DebugToolkitSaveKey, string.Join(DEBUG_TOOL_SEPARATOR, value));
    }

    public static bool IsLoaded(IDebugTool tool) => Loaded.Contains(tool.Name);

    public static StageObject Instantiate(IDebugTool tool, Template template)
    {
        Loaded = [.. Loaded.Union([tool.Name])];
        return template.Copy(DebugToolsObject);
    }

    public static void Destroy(IDebugTool tool, IPlaced? target)
    {
        target?.Object.Destroy();
        Loaded = [.. Loaded.Except([tool.Name])];
    }

    /// <summary>Loads the tools that were open when the game last ended, wherever they are offered.</summary>
    public static void Initialize(DebugToolSettingsContainer container)
    {
        foreach (var tool in container.Settings.SelectMany(group => group.Tools).Distinct().Where(IsLoaded))
            tool.Load();
    }

    sealed class State
    {
        public State() => Container.Survive();

        public StageObject Container { get; } = new(DEBUG_TOOLS_OBJECT_NAME);
    }
}
