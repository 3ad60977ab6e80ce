using System.Reflection;
using System.Reflection.Metadata.Ecma335;

namespace Corvanta.Look;

/// <summary>The assemblies of ours, opened as they are needed. What others wrote is known by name only.</summary>
sealed class CodeLibrary
{
    readonly Dictionary<string, CodeFile> files = [];

    /// <summary>None if it is not ours.</summary>
    public CodeFile? Find(AssemblyName assembly)
    {
        var name = assembly.Name!;
        if (!name.StartsWith("Corvanta."))
            return null;
        if (!files.TryGetValue(name, out var file))
            files[name] = file = new CodeFile(this, Assembly.Load(assembly).Location);
        return file;
    }

    /// <summary>None if it is not ours.</summary>
    public Symbol? Find(MemberInfo member) =>
        Find(member.Module.Assembly.GetName()) is { } file
            ? new Symbol(file, MetadataTokens.EntityHandle(member.MetadataToken))
            : null;

    public Symbol Get(MemberInfo member) => Find(member) ?? throw new ArgumentException($"{member} is not ours.");
}
