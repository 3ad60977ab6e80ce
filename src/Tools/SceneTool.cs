/*
 * Makes rows of the debug panel that lead to scenes. Group supplies two of them, and Load goes to
 * the scene its row was given; a row keeps nothing else, so Initialize and Unload are empty.
 */
using Mirolune.DebugToolkit.Runtime.Data;
using Mirolune.DebugToolkit.Runtime.Interfaces;
using Mirolune.DebugToolkit.Runtime.UI;

namespace Corvanta.Tools;

/// <summary>A row of the debug panel that leads to a testers' scene.</summary>
sealed class SceneTool(string name, string scene) : IDebugTool
{
    [BuiltIn("Screens")]
    public static DebugToolSettings Group =>
        new(
            [new SceneTool("Testers' login", LoginScreen.SceneName), new SceneTool("Data folder", "PersistentData")],
            new(matchAny: false)
        );

    public string Name => name;

    public void Initialize(DebugToolEntry entry) { }

    public void Load() => Scenes.Load(scene);

    public void Unload() { }
}
