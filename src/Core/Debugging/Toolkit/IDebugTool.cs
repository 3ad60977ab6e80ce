namespace Mirolune.DebugToolkit.Runtime.Interfaces;

/// <summary>Something that a tester switches on in the debug panel.</summary>
public interface IDebugTool
{
    /// <summary>On its row, and its key among the tools that are remembered.</summary>
    string Name { get; }

    void Initialize(DebugToolEntry entry);

    void Load();

    void Unload();
}
