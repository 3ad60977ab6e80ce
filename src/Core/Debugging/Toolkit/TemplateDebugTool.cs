namespace Mirolune.DebugToolkit.Runtime.Impl;

/// <summary>A tool that keeps one copy of a template on stage while it is switched on.</summary>
public sealed class TemplateDebugTool(string name, Template template) : IDebugTool
{
    StageObject? copy;

    public string Name => name;

    public void Initialize(DebugToolEntry entry) { }

    public void Load() => copy = copy.OrNone() ?? DebugToolFactory.Instantiate(this, template);

    public void Unload() => DebugToolFactory.Destroy(this, copy);
}
